using Builder.Characters;

namespace Builder.Pictures;

/// <summary>
/// The standing picture with its expressions: "body", and "face1" to "face5", which are laid over it with the same middle
/// of the upper edge and hold only what differs. "blink0" to "blink5" and "talk0" to "talk5" lie over these, 0 over the
/// body's own face, with their pivot at that same point; who has closed eyes already has no blink.
/// </summary>
static class Illustration
{
    /// <summary>In canvas units: a story shows the body down to the knees.</summary>
    public const int Height = 960;

    const int Widest = 1200;

    /// <summary>How much smaller the pictures are that the measures are taken from, and how much larger the drawing is.</summary>
    const int Rough = 4, Detail = 2;

    static readonly Mood[] Faces = Enum.GetValues<Mood>();

    public static IEnumerable<Cut> Of(UnitLook unit)
    {
        // working out a drawing takes longer than painting it, and each is painted twice
        var drawings = Enum.GetValues<Twitch>().SelectMany(twitch => Faces.Select(mood => (mood, twitch))).ToDictionary(face => face, face => Record(unit, face.mood, face.twitch));
        var plain = Faces.Select(mood => Pixels(drawings[(mood, Twitch.None)])).ToArray();
        var body = Bounds(i => plain[0][i].Alpha > 0)!.Value;
        var half = Math.Max(-body.Left, body.Right);
        yield return FromMiddle("body", half, new(-half, 0, half, Height), Mood.Calm);

        var face = Bounds(i => plain.Any(pixels => Differ(pixels[i], plain[0][i]))) ?? new(0, 0, Rough, Rough);
        foreach (var mood in Faces.Skip(1))
            yield return FromMiddle($"face{(int)mood}", Math.Max(-face.Left, face.Right), face, mood);

        foreach (var twitch in (Twitch[])[Twitch.Blink, Twitch.Talk])
            foreach (var mood in Faces)
            {
                var moved = Pixels(drawings[(mood, twitch)]);
                if (Bounds(i => Differ(moved[i], plain[(int)mood][i])) is { } seen)
                    yield return Patch($"{twitch.ToString().ToLowerInvariant()}{(int)mood}", seen, mood, twitch);
            }

        Cut FromMiddle(string name, int reach, SKRectI seen, Mood mood) =>
            new(name, reach * 2, seen.Bottom, (canvas, box) => Draw(canvas, new(box.MidX, box.Top), seen, mood), Room: 0);

        Cut Patch(string name, SKRectI seen, Mood mood, Twitch twitch) =>
            new(name, seen.Width, seen.Height, (canvas, box) => Draw(canvas, new(box.Left - seen.Left, box.Top - seen.Top), seen, mood, twitch), Room: 0)
            {
                Pivot = [-(float)seen.Left / seen.Width, 1 + (float)seen.Top / seen.Height],
            };

        void Draw(SKCanvas canvas, SKPoint upperMiddle, SKRectI seen, Mood mood, Twitch twitch = Twitch.None)
        {
            canvas.Translate(upperMiddle.X, upperMiddle.Y);
            canvas.ClipRect(seen);
            canvas.Scale(1f / Detail);
            canvas.DrawPicture(drawings[(mood, twitch)]);
        }
    }

    /// <summary>Around the middle of the upper edge.</summary>
    static SKPicture Record(UnitLook unit, Mood mood, Twitch twitch)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new(-Widest / 2 * Detail, 0, Widest / 2 * Detail, Height * Detail), useRTree: true);
        canvas.Scale(Detail);
        unit.DrawWithFace(canvas, new(-Widest / 2, 0, Widest / 2, Height), mood, twitch);
        return recorder.EndRecording();
    }

    static bool Differ(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue) > 12;

    static SKColor[] Pixels(SKPicture drawing)
    {
        using var picture = new SKBitmap(Widest / Rough, Height / Rough);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(Widest / Rough / 2, 0);
        canvas.Scale(1f / Rough / Detail);
        canvas.DrawPicture(drawing);
        canvas.Flush();
        return picture.Pixels;
    }

    /// <summary>The rectangle around the pixels that are asked for, with a little room, seen from the middle of the upper edge.</summary>
    static SKRectI? Bounds(Func<int, bool> isIn)
    {
        const int width = Widest / Rough, height = Height / Rough;
        var (left, top, right, bottom) = (width, height, 0, 0);
        for (var i = 0; i < width * height; i++)
            if (isIn(i))
                (left, top, right, bottom) = (Math.Min(left, i % width), Math.Min(top, i / width), Math.Max(right, i % width), Math.Max(bottom, i / width));
        if (left > right)
            return null;
        return new((left - 1 - width / 2) * Rough, Math.Max(0, top - 1) * Rough, (right + 2 - width / 2) * Rough, Math.Min(height, bottom + 2) * Rough);
    }
}
