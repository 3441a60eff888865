namespace Builder;

/// <summary>
/// One piece of a figure. It is drawn around its own joint at 0,0; Joint is where that lies in the parent's piece
/// (without a parent: from the point between the feet). The order of a list of parts is the order of drawing.
/// </summary>
public sealed record Part(string Name, string? Parent, SKPoint Joint, Action<SKCanvas> Draw)
{
    SKRect? _bounds;

    /// <summary>What the drawing covers around its joint; found by looking at its pixels.</summary>
    public SKRect Bounds => _bounds ??= Measure();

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

/// <summary>How a part is turned (degrees, clockwise) and moved from where it rests.</summary>
public readonly record struct Turn(float Degrees, float X = 0, float Y = 0);

/// <summary>Puts parts together.</summary>
static class Puppet
{
    public static void Draw(SKCanvas canvas, IReadOnlyList<Part> parts, IReadOnlyDictionary<string, Turn> turns)
    {
        var places = new Dictionary<string, SKMatrix>();
        foreach (var part in parts)
        {
            canvas.Save();
            canvas.Concat(Place(part));
            part.Draw(canvas);
            canvas.Restore();
        }

        SKMatrix Place(Part part)
        {
            if (places.TryGetValue(part.Name, out var known))
                return known;
            var turn = turns.GetValueOrDefault(part.Name);
            var place = SKMatrix.CreateTranslation(part.Joint.X + turn.X, part.Joint.Y + turn.Y).PreConcat(SKMatrix.CreateRotationDegrees(turn.Degrees));
            if (part.Parent != null)
                place = Place(parts.First(other => other.Name == part.Parent)).PreConcat(place);
            return places[part.Name] = place;
        }
    }

    /// <summary>Reads "torso 4, head -6 0 10": part, degrees, and how far it is moved.</summary>
    public static Dictionary<string, Turn> Read(string text) =>
        text.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(entry => entry.Split(' ')).ToDictionary(
            words => words[0],
            words => new Turn(float.Parse(words[1]), words.Length > 2 ? float.Parse(words[2]) : 0, words.Length > 3 ? float.Parse(words[3]) : 0));
}
