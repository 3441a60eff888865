using System.Text.Json;
using System.Text.Json.Serialization;

namespace Builder.Pictures;

/// <summary>
/// A picture of an atlas, in canvas units. The drawing fills a rectangle of the size; the room is left free around it for
/// contour, shadow and glow. The margins (left, top, right, bottom) keep their size when the picture is stretched. One that
/// stands in the world by itself can have its middle there.
/// </summary>
sealed record Cut(string Name, float Width, float Height, Action<SKCanvas, SKRect> Draw, int[]? Margins = null, int Room = 8, bool IsCentred = false)
{
    /// <summary>The point that is placed, as a share of the size.</summary>
    public float[]? Pivot { get; init; } = IsCentred ? [0.5f, 0.5f] : null;
}

/// <summary>Many pictures in one, with the list of their places beside it. Frames of an effect have a speed.</summary>
sealed class Atlas(string path, string[] code, Func<IEnumerable<Cut>> cuts, int framesPerSecond = 0, int gap = Shelves.Gap) : Step
{
    const int Scale = 2;

    static readonly JsonSerializerOptions Format = new() { DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull, PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    public override IReadOnlyList<string> Outputs => [$"builtin/{path}.png", $"builtin/{path}.atlas.json"];

    public override IReadOnlyList<string> Sources => code;

    public override void Make(Folders folders)
    {
        var all = cuts().ToArray();
        var places = Shelves.Pack([.. all.Select(cut => new SKSizeI(Pixels(cut.Width, cut.Room), Pixels(cut.Height, cut.Room)))], out var size, gap);
        File.WriteAllBytes(folders.Output(Outputs[0]), Png.Draw(size.Width, size.Height, canvas =>
        {
            for (var i = 0; i < all.Length; i++)
                Paint(canvas, all[i], places[i]);
        }));
        var list = new SpriteList(Scale, framesPerSecond > 0 ? framesPerSecond : null, [.. all.Zip(places, Entry)]);
        File.WriteAllText(folders.Output(Outputs[1]), JsonSerializer.Serialize(list, Format));
    }

    static int Pixels(float length, int room) => (int)MathF.Ceiling((length + room * 2) * Scale);

    /// <summary>What fills its place to the edge goes on for a pixel beyond it: where it is stretched, that pixel shows a little.</summary>
    static void Paint(SKCanvas canvas, Cut cut, SKRectI place)
    {
        var whole = cut.Room > 0 ? place : SKRectI.Inflate(place, 1, 1);
        canvas.Save();
        canvas.ClipRect(whole);
        canvas.Translate(whole.Left, whole.Top);
        canvas.Scale(Scale * (float)whole.Width / place.Width, Scale * (float)whole.Height / place.Height);
        cut.Draw(canvas, new(cut.Room, cut.Room, cut.Room + cut.Width, cut.Room + cut.Height));
        canvas.Restore();
    }

    /// <summary>A side that has no margin has no room either: it is stretched as a whole.</summary>
    static SpriteEntry Entry(Cut cut, SKRectI place) => new(cut.Name, place.Left, place.Top, place.Width, place.Height,
        cut.Margins is { Length: 4 } margins ? [.. margins.Select(margin => margin == 0 ? 0 : (margin + cut.Room) * Scale)] : null, cut.Pivot);

    sealed record SpriteList(int Scale, int? Fps, SpriteEntry[] Sprites);

    sealed record SpriteEntry(string Name, int X, int Y, int W, int H, int[]? Border, float[]? Pivot);
}
