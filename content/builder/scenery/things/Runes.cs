namespace Builder.Scenery;

/// <summary>Signs and rings of magic, drawn flat around the origin; the caller lays them on the ground.</summary>
static class Runes
{
    // Made of feathers, waves, moons and towers, so that nobody reads letters in them.
    static readonly SKPath[] Signs =
    [
        Shapes.Path("M0 13 V-13 M0 -13 C9 -8 9 0 0 2 M0 -5 C7 -1 7 6 0 8"),
        Shapes.Path("M-10 5 C-7 -12 7 -12 10 5 M-4 5 C-3 -3 3 -3 4 5 M0 11 V11.2"),
        Shapes.Path("M-10 -6 C-5 -13 0 0 5 -6 L10 -9 M-10 6 C-5 -1 0 12 5 6 L10 3"),
        Shapes.Path("M0 -13 L9 0 L0 13 L-9 0 Z M0 -3 V3"),
        Shapes.Path("M5 -12 C-12 -10 -12 10 5 12 C-3 6 -3 -6 5 -12 Z M9 0 V0.2"),
        Shapes.Path("M-9 12 V-2 L-4 -2 V-12 H4 V-2 H9 V12"),
        Shapes.Path("M0 -12 V12 M-10 0 H10 M-6 -7 L6 7 M6 -7 L-6 7"),
        Shapes.Path("M-10 9 L0 -11 L10 9 M-4 9 C-4 3 4 3 4 9"),
    ];

    /// <summary>A star in two rings with signs between them.</summary>
    public static void Ring(SKCanvas canvas, float radius, SKColor colour, float strength = 1, int signs = 16, float turn = 0)
    {
        var lit = Colours.Mix(colour, SKColors.White, 0.65f).WithAlpha((byte)(255 * strength));
        void Draw(SKPath path, float width)
        {
            Brush.Line(canvas, path, colour.WithAlpha((byte)(90 * strength)), width * 3.4f);
            Brush.Line(canvas, path, lit, width);
        }
        canvas.Save();
        canvas.RotateDegrees(turn);
        Draw(Shapes.Oval(0, 0, radius, radius), radius * 0.016f);
        Draw(Shapes.Oval(0, 0, radius * 0.95f, radius * 0.95f), radius * 0.006f);
        Draw(Shapes.Oval(0, 0, radius * 0.76f, radius * 0.76f), radius * 0.01f);
        // Two squares make the eight-pointed star of the guild.
        foreach (var start in new[] { 0f, MathF.PI / 4 })
            Draw(Shapes.Polygon([.. Enumerable.Range(0, 4).Select(i => new SKPoint(MathF.Cos(start + i * MathF.PI / 2) * radius * 0.76f, MathF.Sin(start + i * MathF.PI / 2) * radius * 0.76f))]), radius * 0.007f);
        Draw(Shapes.Oval(0, 0, radius * 0.4f, radius * 0.4f), radius * 0.008f);
        for (var i = 0; i < signs; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 360f / signs);
            canvas.Translate(0, -radius * 0.855f);
            canvas.Scale(radius * 0.0056f);
            Draw(Signs[i % Signs.Length], 2.4f);
            canvas.Restore();
        }
        canvas.Restore();
    }

    public static void Flat(SKCanvas canvas, float x, float y, float flat, Action draw)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1, flat);
        draw();
        canvas.Restore();
    }
}
