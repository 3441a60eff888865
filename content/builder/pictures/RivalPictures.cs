/*
 * Lists the backgrounds of the arena and the world boss, and separately the small signs for ranks,
 * places, results and battle points. All gives finished steps, each with a file of its own. Signs
 * gives only cuts, which All does not include, so its caller has to put them into an atlas.
 */
using Builder.Interface;
using Builder.Scenery;

namespace Builder.Pictures;

/// <summary>The arena and the world boss: their places, and the signs of how one did.</summary>
static class RivalPictures
{
    public static IEnumerable<Step> All =>
    [
        Picture("UI/Arena/Textures/arena_bg", 480, 800, (canvas, box) => Places.Paint(canvas, Arena.Paint, box)),
        Picture("UI/Arena/Textures/versus_bg", 480, 800, Kit.Opposed),
        Picture("UI/WorldBoss/Textures/worldboss_bg", 480, 800, (canvas, box) => Places.Paint(canvas, Remembrance.Paint, box)),
        Picture("UI/WorldBoss/Textures/worldboss_ledge", 960, 180, Kit.Ledge),
        Picture("UI/WorldBoss/Textures/Boss/worldboss_1", 560, 560, (canvas, box) => Kit.Remembered(canvas, box, "9006")),
    ];

    /// <summary>Apprentice, lamplighter, messenger, night watch, knight, keeper of a tower, of an island, light of them all.</summary>
    static readonly (string Icon, int Metal)[] Ranks =
        [("feather", 1), ("lantern-flame", 2), ("envelope", 2), ("own-moon", 3), ("checked-shield", 3), ("lighthouse", 4), ("island", 5), ("own-sun", 6)];

    /// <summary>First, second, third, then ever wider circles of places.</summary>
    static readonly (string Word, string Colour)[] Places9 =
        [("1", "#f5b52e"), ("2", "#9fb4dc"), ("3", "#d08850"), ("10", "#ee6a56"), ("20", "#b06ad0"), ("30", "#5a7ae0"), ("50", "#2fa8a0"), ("80", "#5a9c58"), ("", "#7d86a8")];

    /// <summary>
    /// Names are counted from 1 by position in the tables: "lighthouse" is sixth and becomes
    /// pvp_rank6, and the rosette with the word "10" is place-4. A new entry therefore belongs at
    /// the end, unless the later names are to shift. The colours of the rosettes are parsed inside
    /// the drawing, so a malformed one fails only when its cut is painted, not when this list is
    /// read.
    /// </summary>
    public static IEnumerable<Cut> Signs =>
    [
        .. Ranks.Select((rank, i) => new Cut($"pvp_rank{i + 1}", 72, 72, (canvas, box) => Kit.SignEmblem(canvas, box, rank.Icon, rank.Metal), Room: 2)),
        .. Places9.Select((place, i) => new Cut($"place-{i + 1}", 52, 56, (canvas, box) => Kit.Rosette(canvas, box, place.Word, SKColor.Parse(place.Colour)), Room: 4)),
        .. from grade in Enumerable.Range(1, 4) select new Cut($"result-{grade}", 200, 200, (canvas, box) => Kit.Trophy(canvas, box, grade), Room: 12),
        new("point", 24, 24, (canvas, box) => Kit.BattlePoint(canvas, box, isHeld: true), Room: 6),
        new("point-empty", 24, 24, (canvas, box) => Kit.BattlePoint(canvas, box, isHeld: false), Room: 6),
        new("row-mine", 48, 48, Kit.OwnRow, [12, 12, 12, 12]),
        new("new-record", 232, 31, (canvas, box) => Kit.Shout(canvas, box, "NEW RECORD", Tones.CoralFace), Room: 8),
        new("versus", 132, 92, (canvas, box) => Kit.Lettering(canvas, "VS", new(box.MidX, box.MidY), 88, LetterMetal.Gold), Room: 16),
    ];

    /// <summary>
    /// Adds the films to the sources of each of these pictures, on top of what the interface
    /// depends on.
    /// </summary>
    static Picture Picture(string path, int width, int height, Action<SKCanvas, SKRect> draw) => new(path, width, height, [.. Code.Interface, "builder/films"], draw);
}
