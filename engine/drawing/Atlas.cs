/*
 * Holds the sprites cut from one texture and finds them by name. Read builds an atlas from a
 * resource file: it loads the texture, parses the JSON listing and turns each entry into a sprite
 * on that texture. Sprites keeps the order of the listing, which is the order of the frames when
 * there is a speed.
 */
using System.Text.Json;

namespace Engine;

/// <summary>Many pictures on one texture, by name. With a speed, they are the frames of a moving picture in their order.</summary>
public sealed class Atlas(IReadOnlyList<Sprite> sprites, float framesPerSecond) : EngineObject, IResourceParts
{
    /// <summary>
    /// Where names repeat, the first sprite wins here, while Sprites keeps them all; without
    /// DistinctBy, ToDictionary would throw.
    /// </summary>
    readonly Dictionary<string, Sprite> byName = sprites.DistinctBy(sprite => sprite.Name).ToDictionary(sprite => sprite.Name);

    public IReadOnlyList<Sprite> Sprites { get; } = sprites;

    /// <summary>0 when the pictures are no frames.</summary>
    public float FramesPerSecond => framesPerSecond;

    public IEnumerable<EngineObject> Parts => Sprites;

    public Sprite? this[string name] => byName.GetValueOrDefault(name);

    internal static Atlas Read(ResourceFile file)
    {
        var texture = file.LoadNeeded<Texture>();
        using var listing = JsonDocument.Parse(file.Read());
        var density = Number(listing.RootElement, "scale", 1);
        // ToArray reads the entries at once; a lazy query would run after the listing is disposed,
        // and fail.
        var sprites = listing.RootElement.GetProperty("sprites").EnumerateArray().Select(entry => ReadSprite(entry, texture, density)).ToArray();
        return new Atlas(sprites, Number(listing.RootElement, "fps", 0));
    }

    /// <summary>
    /// A border needs exactly four numbers and a pivot two; with any other count they stay at their
    /// default. An entry without a name throws.
    /// </summary>
    static Sprite ReadSprite(JsonElement entry, Texture texture, float density) => new(
        texture,
        new Vector2(Number(entry, "x", 0), Number(entry, "y", 0)),
        new Vector2(Number(entry, "w", 0), Number(entry, "h", 0)))
    {
        Name = entry.GetProperty("name").GetString()!,
        Density = density,
        Border = Numbers(entry, "border") is [var left, var top, var right, var bottom] ? new Vector4(left, top, right, bottom) : default,
        Pivot = Numbers(entry, "pivot") is [var x, var y] ? new Vector2(x, y) : default,
    };

    static float Number(JsonElement entry, string name, float otherwise) =>
        entry.TryGetProperty(name, out var value) ? value.GetSingle() : otherwise;

    static float[] Numbers(JsonElement entry, string name) =>
        entry.TryGetProperty(name, out var list) ? [.. list.EnumerateArray().Select(value => value.GetSingle())] : [];
}
