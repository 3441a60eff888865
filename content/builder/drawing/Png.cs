namespace Builder.Drawing;

/// <summary>Draws a picture and packs it as the game reads it: RGBA, straight alpha.</summary>
static class Png
{
    static readonly SKPngEncoderOptions Packing = new(SKPngEncoderFilterFlags.Sub | SKPngEncoderFilterFlags.Up, 6);

    public static byte[] Draw(int width, int height, Action<SKCanvas> draw)
    {
        // A premultiplied surface keeps its alpha channel in the file even if nothing in it is transparent.
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear(SKColors.Transparent);
        draw(surface.Canvas);
        using var pixels = surface.PeekPixels();
        using var file = pixels.Encode(Packing) ?? throw new InvalidOperationException($"A picture of {width} x {height} can't be packed.");
        return file.ToArray();
    }
}
