namespace Builder.Scenery;

/// <summary>Shapes in three tones with a contour of ink, from which figures are put together.</summary>
static class Contoured
{
    public static readonly SKColor Ink = SKColor.Parse("#1c1f4a");

    public static readonly Tone Cream = new("#ffffff", "#fff2d8", "#dcc0a8"), Lacquer = new("#ff9a7a", "#dc4438", "#94222e");

    public static void Cel(SKCanvas canvas, string shape, Tone tone, float shade = 6, float rim = 3, float ink = 4) => Brush.Cel(canvas, Shapes.Path(shape), tone, shade, rim, ink, Ink);

    public static void Ball(SKCanvas canvas, float x, float y, float wide, float high, Tone tone, float shade = 6, float rim = 3, float ink = 4) =>
        Brush.Cel(canvas, Shapes.Oval(x, y, wide, high), tone, shade, rim, ink, Ink);
}
