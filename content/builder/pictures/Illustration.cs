namespace Builder.Pictures;

/// <summary>
/// The standing picture with its expressions: "body", and "face1" to "face5", which are laid over it with the same middle
/// of the upper edge and hold only what differs.
/// </summary>
static class Illustration
{
    /// <summary>In canvas units: a story shows the body down to the knees.</summary>
    const int Height = 960, Widest = 1200;

    /// <summary>How much smaller the pictures are that the measures are taken from.</summary>
    const int Rough = 4;

    static readonly Mood[] Faces = [Mood.Happy, Mood.Angry, Mood.Sad, Mood.Amazed, Mood.Hurt];

    public static IEnumerable<Cut> Of(UnitLook unit)
    {
        var (half, face) = Measure(unit);
        yield return Part("body", half, new(-half, 0, half, Height), Mood.Calm);
        for (var i = 0; i < Faces.Length; i++)
            yield return Part($"face{i + 1}", Math.Max(-face.Left, face.Right), face, Faces[i]);

        Cut Part(string name, int reach, SKRectI seen, Mood mood) => new(name, reach * 2, seen.Bottom, (canvas, box) =>
        {
            canvas.Translate(box.MidX, box.Top);
            canvas.ClipRect(seen);
            unit.DrawWithFace(canvas, new(-Widest / 2, 0, Widest / 2, Height), mood);
        }, Room: 0);
    }

    /// <summary>Half the body's width, and where expressions change it, seen from the middle of its upper edge.</summary>
    static (int Half, SKRectI Face) Measure(UnitLook unit)
    {
        var calm = Pixels(unit, Mood.Calm);
        var body = Bounds(i => calm[i].Alpha > 0);
        var faces = Faces.Select(mood => Pixels(unit, mood)).ToArray();
        var face = Bounds(i => faces.Any(pixels => Differ(pixels[i], calm[i])));
        return (Math.Max(-body.Left, body.Right), face);
    }

    static bool Differ(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue) > 12;

    static SKColor[] Pixels(UnitLook unit, Mood mood)
    {
        using var picture = new SKBitmap(Widest / Rough, Height / Rough);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(1f / Rough);
        unit.DrawWithFace(canvas, new(0, 0, Widest, Height), mood);
        canvas.Flush();
        return picture.Pixels;
    }

    /// <summary>The rectangle around the pixels that are asked for, with a little room; a tiny one when there are none.</summary>
    static SKRectI Bounds(Func<int, bool> isIn)
    {
        const int width = Widest / Rough, height = Height / Rough;
        var (left, top, right, bottom) = (width, height, 0, 0);
        for (var i = 0; i < width * height; i++)
            if (isIn(i))
                (left, top, right, bottom) = (Math.Min(left, i % width), Math.Min(top, i / width), Math.Max(right, i % width), Math.Max(bottom, i / width));
        if (left > right)
            return new(0, 0, Rough, Rough);
        return new((left - 1 - width / 2) * Rough, Math.Max(0, top - 1) * Rough, (right + 2 - width / 2) * Rough, Math.Min(height, bottom + 2) * Rough);
    }
}
