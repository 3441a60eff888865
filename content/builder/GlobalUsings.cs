global using Builder.Drawing;
global using SkiaSharp;
