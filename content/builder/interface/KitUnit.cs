namespace Builder.Interface;

static partial class Kit
{
    /// <summary>A page about one unit takes its colour from the element: rays and two rings behind the figure.</summary>
    public static void UnitGround(SKCanvas canvas, SKRect box, SKColor colour)
    {
        var middle = new SKPoint(box.Left + box.Width * 0.6f, box.Top + box.Height * 0.35f);
        using var ground = Shapes.Round(box, 0);
        Brush.Fade(canvas, ground, colour.Mix(Palette.Night, 0.35f), colour.Mix(SKColors.White, 0.45f), colour.Mix(Palette.Night, 0.5f));
        Rays(canvas, new(middle.X, middle.Y + 20), 700, SKColors.White.WithAlpha(22), 16);
        using var ring = Shapes.Circle(middle, 176);
        Brush.Line(canvas, ring, SKColors.White.WithAlpha(70), 2);
        using var inner = Shapes.Circle(middle, 164);
        Brush.Line(canvas, inner, SKColors.White.WithAlpha(40), 8);
    }
}
