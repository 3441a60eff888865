namespace Builder.Characters;

/// <summary>
/// One piece of a figure. It is drawn around its own joint at 0,0; Joint is where that lies in the parent's piece
/// (without a parent: from the point between the feet). The order of a list of parts is the order of drawing.
/// </summary>
public sealed record Part(string Name, string? Parent, SKPoint Joint, Action<SKCanvas> Draw)
{
    SKRect? bounds;

    /// <summary>What the drawing covers around its joint; found by looking at its pixels.</summary>
    public SKRect Bounds => bounds ??= Measure();

    SKRect Measure()
    {
        const int Half = 200;
        const float Scale = 0.25f;
        using var bitmap = new SKBitmap(Half * 2, Half * 2, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(Half, Half);
            canvas.Scale(Scale);
            Draw(canvas);
        }
        var (left, top, right, bottom) = (Half * 2, Half * 2, 0, 0);
        var pixels = bitmap.GetPixelSpan();
        for (var y = 0; y < Half * 2; y++)
            for (var x = 0; x < Half * 2; x++)
                if (pixels[(y * Half * 2 + x) * 4 + 3] > 0)
                    (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
        return right <= left ? SKRect.Empty
            : new((left - 1 - Half) / Scale, (top - 1 - Half) / Scale, (right + 1 - Half) / Scale, (bottom + 1 - Half) / Scale);
    }
}

/// <summary>Puts parts together.</summary>
static class Puppet
{
    public static void Draw(SKCanvas canvas, IReadOnlyList<Part> parts)
    {
        foreach (var part in parts)
        {
            var joint = JointOf(part);
            canvas.Save();
            canvas.Translate(joint);
            part.Draw(canvas);
            canvas.Restore();
        }

        SKPoint JointOf(Part part) => part.Parent == null ? part.Joint : JointOf(parts.First(other => other.Name == part.Parent)) + part.Joint;
    }
}
