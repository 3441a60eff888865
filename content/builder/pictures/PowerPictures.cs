/*
 * Lists the atlases of powers and giants, the floors, and one picture of air. Of makes each cut a
 * square and hands its painter to Powers.Paint. Sizes are multiples of Size: glows 64, giants 384,
 * paving 512.
 */
using Builder.Scenery;

namespace Builder.Pictures;

/// <summary>Light, fire, ice, wind, lightning, earth and darkness, for the effects of battles.</summary>
static class PowerPictures
{
    const int Size = 128, FramesPerSecond = 24;

    /// <summary>
    /// A strip that goes round is painted at i / Frames, so its last frame stops one step short of
    /// 1, where the first follows again. Others are shifted by 0.6 of a frame: of eight, the first
    /// is at 0.075 and the last at 0.95, which leaves out both ends.
    /// </summary>
    public static IEnumerable<Step> All =>
    [
        new Atlas("Effect/Textures/Powers/glows", Code.Scenery, () => Powers.Glows.Select(glow => Of(glow.Name, glow.Paint, Size / 2))),
        .. Powers.Sheets.Select(sheet => new Atlas($"Effect/Textures/Powers/{sheet.Key}", Code.Scenery, () => sheet.Value.Select(picture => Of(picture.Name, picture.Paint)))),
        .. Powers.Strips.Select(strip => new Atlas($"Effect/Textures/Powers/{strip.Name}", Code.Scenery, () => Enumerable.Range(0, strip.Frames).Select(i =>
            Of($"{strip.Name}{i:00}", canvas => strip.Paint(canvas, (strip.GoesRound ? i : i + 0.6f) / strip.Frames))), FramesPerSecond)),
        .. Giants.Sheets.Select(sheet => new Atlas($"Effect/Textures/Giants/{sheet.Key}", Code.Scenery, () => sheet.Value.Select(giant => Of(giant.Name, canvas => Conjured.Paint(canvas, giant.Paint), Size * 3)))),
        new Atlas("Effect/Textures/Powers/floor", Code.Scenery, () => [Of("floor", Earth.Floor, Size * 2), Of("paving", Earth.Paving, Size * 4), Of("boards", Earth.Boards, Size * 2)]),
        new Picture("Effect/Textures/air", 550, 550, Code.Scenery, Beyond.Air),
    ];

    static Cut Of(string name, Action<SKCanvas> paint, int size = Size) => new(name, size, size, (canvas, box) => Powers.Paint(canvas, box, paint), Room: 0);
}
