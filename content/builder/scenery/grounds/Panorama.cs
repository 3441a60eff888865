namespace Builder.Scenery;

/// <summary>
/// All that lies around a battlefield, on one long strip that closes to a ring. Its middle is what the camera sees at
/// rest. Heights count from the foot of the ring, where it meets the ground.
/// </summary>
static class Panorama
{
    public const float Width = 2048, Height = 512;

    /// <summary>Units that a tile size takes, up and along.</summary>
    public const float Tile = 43;

    /// <summary>A height above the ground as a place on the strip.</summary>
    public static float At(float height) => Height - height * Tile;

    /// <summary>From the top down; the last colour reaches the ground.</summary>
    public static void Air(SKCanvas canvas, string[] colours, float[] stops) =>
        Brush.Fade(canvas, Shapes.Block(-Width, -2, Width * 3, Height + 4), [.. colours.Select(SKColor.Parse)], stops);

    /// <summary>What is drawn near one end goes on at the other.</summary>
    public static void Around(SKCanvas canvas, Action draw)
    {
        foreach (var shift in (float[])[-Width, Width, 0])
        {
            canvas.Save();
            canvas.Translate(shift, 0);
            draw();
            canvas.Restore();
        }
    }

    /// <summary>Part of a place's picture, set on the strip by the point where it stands.</summary>
    public static void Set(SKCanvas canvas, float x, float height, float scale, SKPoint foot, Action<SKCanvas> part)
    {
        canvas.Save();
        canvas.Translate(x, At(height));
        canvas.Scale(scale);
        canvas.Translate(-foot.X, -foot.Y);
        part(canvas);
        canvas.Restore();
    }

    /// <summary>A wavy edge all around, filled down to the ground: hills, fields, a far shore.</summary>
    public static SKPath Hills(float height, float swing, int waves, int seed)
    {
        var chance = new Random(seed);
        var tops = Enumerable.Range(0, waves).Select(_ => At(height + (chance.NextSingle() - 0.5f) * 2 * swing)).ToArray();
        var step = Width / waves;
        using var path = new SKPathBuilder();
        path.MoveTo(0, Height + 2);
        path.LineTo(0, (tops[^1] + tops[0]) / 2);
        for (var i = 0; i < waves; i++)
            path.QuadTo((i + 0.5f) * step, tops[i] * 2 - (tops[i] + tops[(i + 1) % waves] + tops[i] + tops[(i + waves - 1) % waves]) / 4, (i + 1) * step, (tops[i] + tops[(i + 1) % waves]) / 2);
        path.LineTo(Width, Height + 2);
        path.Close();
        return path.Detach();
    }
}
