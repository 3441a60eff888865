namespace Builder.Films;

/// <summary>Pictures whose grey tells when each place is covered, the dark ones first.</summary>
static class Rule
{
    /// <summary>A wing that sweeps in from the right, feather by feather.</summary>
    public static void Wing(SKCanvas canvas, SKRect box) => Paint(canvas, box, (x, y) =>
    {
        var feather = y * 7 + x * 0.6f;
        var across = feather - MathF.Floor(feather);
        var tip = MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(across * 1.6f - 0.6f, 2)));
        return ((1 - x) + 0.16f * (1 - tip) + 0.22f * y) / 1.38f;
    });

    /// <summary>Mist that closes in from all sides at once.</summary>
    public static void Mist(SKCanvas canvas, SKRect box) => Paint(canvas, box, (x, y) =>
    {
        var cloud = Wave(x * 3.1f, y * 4.3f) * 0.5f + Wave(x * 7.3f + 2, y * 9.1f) * 0.3f + Wave(x * 15.7f, y * 21.3f + 5) * 0.2f;
        var middle = 1 - MathF.Min(1, MathF.Sqrt(MathF.Pow(x - 0.5f, 2) + MathF.Pow((y - 0.5f) * 1.2f, 2)) * 1.5f);
        return 0.5f * (0.5f + 0.5f * cloud) + 0.5f * middle;
    });

    public static void Swirl(SKCanvas canvas, SKRect box) => Paint(canvas, box, (x, y) =>
    {
        var (across, up) = (x - 0.5f, (y - 0.5f) * 5 / 3);
        var far = MathF.Sqrt(across * across + up * up);
        var turn = MathF.Atan2(up, across) / MathF.Tau * 3 + far * 3.2f;
        return 0.72f * (1 - far / 0.98f) + 0.28f * (turn - MathF.Floor(turn));
    });

    static float Wave(float x, float y) => MathF.Sin(x + 1.7f * MathF.Sin(y * 1.3f)) * MathF.Cos(y + 1.3f * MathF.Sin(x * 0.9f + 1));

    /// <summary>Places are given from the upper left, 0 to 1.</summary>
    static void Paint(SKCanvas canvas, SKRect box, Func<float, float, float> moment)
    {
        var (width, height) = ((int)box.Width, (int)box.Height);
        var pixels = new SKColor[width * height];
        for (var i = 0; i < pixels.Length; i++)
        {
            var grey = (byte)(255 * Math.Clamp(moment((i % width + 0.5f) / width, (i / width + 0.5f) / height), 0, 1));
            pixels[i] = new(grey, grey, grey);
        }
        using var picture = new SKBitmap(width, height) { Pixels = pixels };
        using var image = SKImage.FromBitmap(picture);
        canvas.DrawImage(image, box, new SKSamplingOptions(SKCubicResampler.Mitchell));
    }
}
