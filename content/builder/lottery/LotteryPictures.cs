/*
 * Lists the build steps for the lottery's pictures and joins names and sizes to the painters that
 * fill them. All yields one banner for each row of the lotteries table, the terrace, the shared
 * atlas and an atlas for each kind of box. The painters are handed over as functions, so listing
 * the steps paints nothing. Cut, Atlas and Picture get the names under which the results are kept,
 * and these must stay as they are for whatever looks them up.
 */
using Builder.Interface;
using Builder.Pictures;

namespace Builder.Lottery;

/// <summary>What the lottery's page and its presentation show.</summary>
static class LotteryPictures
{
    /// <summary>
    /// The same list of folders goes to every step here, whichever painter it uses.
    /// </summary>
    static readonly string[] Code = ["builder/drawing", "builder/characters", "builder/interface", "builder/scenery", "builder/lottery"];

    /// <summary>
    /// The terrace is painted at half scale, so its 480 by 1120 picture covers 960 by 2240 in the
    /// painter's own units.
    /// </summary>
    public static IEnumerable<Step> All(Folders folders) =>
    [
        .. Rows.Of(folders, "lotteries", 5).Select(KeyPicture),
        new Picture("UI/Gacha/Textures/terrace", 480, 1120, Code, (canvas, _) =>
        {
            canvas.Scale(0.5f);
            Terrace.Paint(canvas);
        }),
        new Atlas("UI/Gacha/Atlas/GachaAtlas", Code, () => Parts),
        Box("E051_0030_02", Boxes.Chest),
        Box("E051_0030_03", Boxes.Gift),
    ];

    /// <summary>
    /// Built anew at each reading. The buttons come from two ranks crossed with all values of
    /// Press, so a new value there adds cuts without a change here.
    /// </summary>
    static Cut[] Parts =>
    [
        Lantern("lantern-out", null),
        Lantern("lantern-bronze", Flame.Bronze),
        Lantern("lantern-silver", Flame.Silver),
        Lantern("lantern-gold", Flame.Gold),
        .. from rank in (Rank[])[Rank.Primary, Rank.Secondary]
           from press in Enum.GetValues<Press>()
           select new Cut($"draw-{rank}-{press}".ToLowerInvariant(), 120, 64, (canvas, box) => Kit.Button(canvas, box, rank, press), [24, 0, 24, 0]),
        new("ring", 400, 400, Lights.Ring, Room: 4, IsCentred: true),
        new("ring-star", 180, 180, Lights.Star, Room: 4, IsCentred: true),
        new("column", 160, 400, Lights.Column, Room: 0, IsCentred: true),
        new("flare", 320, 320, Lights.Flare, Room: 0, IsCentred: true),
        new("wave", 200, 200, Lights.Wave, Room: 0, IsCentred: true),
        new("rays", 480, 480, Lights.Rays, Room: 0, IsCentred: true),
        new("plume", 40, 40, Lights.Plume, Room: 2),
        new("rush", 240, 400, Lights.Rush, Room: 0),
    ];

    /// <summary>
    /// At a height of 136 the lantern is painted at its natural scale. A null flame gives the one
    /// that is out.
    /// </summary>
    static Cut Lantern(string name, Flame? flame) => new(name, 88, 136, (canvas, box) => OldLantern.Paint(canvas, box, flame), Room: 4, IsCentred: true);

    /// <summary>
    /// Both states come from one painter and share one size, so they can take each other's place.
    /// </summary>
    static Atlas Box(string name, Action<SKCanvas, SKRect, bool> draw) => new($"Effect/Textures/{name}", Code, () =>
    [
        new("closed", 128, 112, (canvas, box) => draw(canvas, box, false), IsCentred: true),
        new("open", 128, 112, (canvas, box) => draw(canvas, box, true), IsCentred: true),
    ]);

    /// <summary>
    /// The columns are the key for the file name, the heroes joined by plus signs, the colour's
    /// name, the note and the title. Underscores become spaces in the last two. Of a+b+lantern, a
    /// stands in the middle, b at the left and the lantern at the right.
    /// </summary>
    static Picture KeyPicture(string[] row) => new($"Banner/Textures/banner{row[0]}", 456, 400, Code, (canvas, box) =>
        KeyArt.Paint(canvas, box, row[1].Split('+'), Palette.Named(row[2]), row[3].Replace('_', ' '), row[4].Replace('_', ' ')), row);
}
