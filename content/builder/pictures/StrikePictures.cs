/*
 * Lists four atlases of strips and single shapes for the effects of battles: waves, bursts, lances
 * and circles. Run and Loop make the frames of a strip, numbered from 0 without padding, and both
 * end in Still, which makes one cut. Painters draw in a field with measures of its own, and Still
 * fits that field to the cut. Run tells the painter the moment as a share of the whole, Loop only
 * the frame's number.
 */
namespace Builder.Pictures;

/// <summary>What effects of blows, shots and spells are put together from: each strip serves several of them.</summary>
static class StrikePictures
{
    static readonly string[] Sources = ["builder/drawing", "builder/pictures", "builder/scenery/strikes"];

    /// <summary>
    /// In each call the first pair of numbers is the cut's size and the second the field's. Their
    /// ratios may differ: "front" shrinks 400 by 100 to 128 by 24, which is 0.32 across but 0.24
    /// down, so its shapes come out flatter than they are painted.
    /// </summary>
    public static IEnumerable<Step> All =>
    [
        new Atlas("Effect/Textures/waves", Sources, () =>
        [
            .. Run("front", 10, 128, 24, 400, 100, Scenery.Waves.Front, isRound: true),
            .. Run("needles", 8, 112, 28, 400, 100, Scenery.Waves.Needles, isRound: true),
            Still("signs", 48, 24, 100, 100, canvas => Scenery.Waves.Signs(canvas, Scenery.Force.Charm), isRound: true),
            Still("bonds", 48, 24, 100, 100, canvas => Scenery.Waves.Signs(canvas, Scenery.Force.Energy), isRound: true),
            .. Loop("rush", 4, 40, 64, 100, 100, Scenery.Waves.Rush, isRound: true),
        ]),
        new Atlas("Effect/Textures/bursts", Sources, () =>
        [
            .. Run("star", 8, 100, 100, 206, 206, (canvas, moment) => Scenery.Bursts.Star(canvas, moment, Scenery.Force.Blow)),
            .. Run("spray", 8, 100, 100, 206, 206, (canvas, moment) => Scenery.Bursts.Spray(canvas, moment, Scenery.Force.Blow)),
            .. Run("arc", 8, 100, 100, 206, 206, Scenery.Bursts.Arc),
            .. Run("ball", 6, 80, 80, 206, 206, Scenery.Bursts.Ball),
            Still("glint", 100, 100, 206, 206, Scenery.Bursts.Glint),
            Still("shine", 40, 40, 206, 206, Scenery.Bursts.Shine),
        ]),
        new Atlas("Effect/Textures/lances", Sources, () =>
        [
            .. Run("thrust", 8, 160, 40, 400, 100, Scenery.Lances.Thrust),
            .. Run("jet", 8, 160, 40, 400, 100, Scenery.Lances.Jet),
            .. Loop("surge", 4, 160, 40, 400, 100, Scenery.Lances.Surge),
            .. Loop("beam", 4, 160, 40, 400, 100, Scenery.Lances.Beam),
            .. Loop("bolt", 3, 200, 40, 400, 100, Scenery.Lances.Bolt),
            .. Loop("pillar", 4, 120, 40, 400, 100, Scenery.Lances.Pillar),
            .. Run("hairs", 7, 160, 60, 400, 100, Scenery.Lances.Hairs),
        ]),
        new Atlas("Effect/Textures/circles", Sources, () =>
        [
            Still("seal", 120, 120, 206, 206, Scenery.MagicCircles.Seal),
            Still("blessing", 120, 120, 206, 206, Scenery.MagicCircles.Blessing),
            Still("bond", 120, 120, 206, 206, Scenery.MagicCircles.Bond),
            Still("grenade", 48, 48, 100, 100, Scenery.Grenade.Paint),
        ]),
    ];

    /// <summary>A movement from just after its first moment, in which nothing is seen, until just before its last.</summary>
    static IEnumerable<Cut> Run(string name, int frames, float width, float height, float fieldWidth, float fieldHeight, Action<SKCanvas, float> paint, bool isRound = false) =>
        Enumerable.Range(0, frames).Select(i =>
            Still($"{name}{i}", width, height, fieldWidth, fieldHeight, canvas => paint(canvas, (i + 0.6f) / frames), isRound));

    /// <summary>
    /// The painter gets 0, 1, 2 for the three frames of "bolt" and is not told how many there are,
    /// so look into it before changing a count here.
    /// </summary>
    static IEnumerable<Cut> Loop(string name, int frames, float width, float height, float fieldWidth, float fieldHeight, Action<SKCanvas, int> paint, bool isRound = false) =>
        Enumerable.Range(0, frames).Select(i => Still($"{name}{i}", width, height, fieldWidth, fieldHeight, canvas => paint(canvas, i), isRound));

    /// <param name="isRound">Its sides meet: the field begins at its upper left corner and has no room around it.</param>
    static Cut Still(string name, float width, float height, float fieldWidth, float fieldHeight, Action<SKCanvas> paint, bool isRound = false) =>
        new(name, width, height, (canvas, box) =>
        {
            // Puts the field's origin where its painter expects it. Round fields begin at the
            // upper left corner, whatever their width. Others wider than 300, such as the lances
            // with 400, begin at the middle of the left side, and narrower ones, such as the
            // bursts with 206, at the centre. A new field's width thus also chooses its origin.
            canvas.Translate(isRound || fieldWidth > 300 ? box.Left : box.MidX, isRound ? box.Top : box.MidY);
            // Comes after the shift, which is measured in units of the cut; the other way round
            // the shift would shrink too. For "thrust" both factors are 0.4, from 160 / 400 and 40
            // / 100.
            canvas.Scale(width / fieldWidth, height / fieldHeight);
            paint(canvas);
        }, Room: 0);
}
