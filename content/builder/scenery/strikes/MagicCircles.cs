namespace Builder.Scenery;

/// <summary>Circles of magic that lie on the ground, in a field of 200 x 200 around the origin.</summary>
static class MagicCircles
{
    /// <summary>Strokes of the signs, in a field of 40 x 60 around the origin.</summary>
    static readonly string[] Signs =
    [
        "M-12 -24 L-12 24 M-12 -24 L12 -8 L-12 6", "M0 -26 L0 26 M-14 -12 L14 -22 M-14 10 L14 0",
        "M-12 -24 L12 0 L-12 24 M12 -24 L12 24", "M0 -26 L14 -8 L0 10 L-14 -8 Z M0 10 L0 26",
    ];

    public static void Sign(SKCanvas canvas, float x, float y, float size, int sign, Force force, float degrees = 0)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(size);
        var path = Shapes.Path(Signs[sign % Signs.Length]);
        Brush.Line(canvas, path, Colours.Hex(force.Ink), 17);
        Brush.Line(canvas, path, Colours.Hex(force.Edge), 10);
        Brush.Line(canvas, path, SKColors.White, 4.4f);
        canvas.Restore();
    }

    /// <summary>Two squares turned against each other: the quick circle of an attack.</summary>
    public static void Seal(SKCanvas canvas) => Paint(canvas, Force.Air, [94, 78, 36], 4, 4, 57);

    /// <summary>Two triangles under a wreath of signs: the circle that helps others.</summary>
    public static void Blessing(SKCanvas canvas) => Paint(canvas, Force.Charm, [94, 64, 26], 3, 9, 79);

    /// <summary>A star in a narrow wreath: the circle that binds.</summary>
    public static void Bond(SKCanvas canvas) => Paint(canvas, Force.Energy, [94, 60, 30], 3, 6, 77);

    static void Paint(SKCanvas canvas, Force force, float[] rings, int corners, int signs, float signsAt)
    {
        Brush.Fill(canvas, Shapes.Oval(0, 0, rings[0], rings[0]), Colours.Hex(force.Edge, 0.2f));
        using var lines = new SKPathBuilder();
        foreach (var radius in rings)
            lines.AddPath(Shapes.Oval(0, 0, radius, radius));
        for (var turn = 0; turn < 2; turn++)
            lines.AddPath(Shapes.Polygon([.. Enumerable.Range(0, corners).Select(i =>
            {
                var (sin, cos) = MathF.SinCos((i + turn * 0.5f) * MathF.Tau / corners - MathF.PI / 2);
                return new SKPoint(cos * rings[1], sin * rings[1]);
            })]));
        using var path = lines.Detach();
        Brush.Line(canvas, path, Colours.Hex(force.Ink, 0.9f), 10);
        Brush.Line(canvas, path, Colours.Hex(force.Edge), 6.4f);
        Brush.Line(canvas, path, SKColors.White, 2.8f);
        for (var i = 0; i < signs; i++)
        {
            var degrees = i * 360f / signs + 180f / signs;
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            Sign(canvas, sin * signsAt, -cos * signsAt, 0.3f, i, force, degrees);
        }
    }
}
