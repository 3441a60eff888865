/*
 * Lists the two atlases of the battle screen: one joins the header's switches, the marks over
 * heads, the order of turns and the plates, the other joins digits and words. Each atlas gets a
 * function that gathers its cuts, and each cut holds a name, a size and a callback that paints
 * through Kit or Letters. Families of cuts come from queries whose parts form the names, such as
 * "order-cure-target", so changing a part renames the sprite. Switch, Letter and Word keep the
 * sizes and settings that their cuts share.
 */
using Builder.Interface;

namespace Builder.Pictures;

/// <summary>What only battles show: their header, marks over heads, plates, and large letters.</summary>
static class BattlePictures
{
    /// <summary>
    /// Stands for what belongs to neither side: the gauge frame and the turn card of a "thing".
    /// </summary>
    static readonly SKColor Quiet = SKColor.Parse("#9aa3b5");

    /// <summary>
    /// Computed anew at each access, so two reads give different Atlas objects with the same paths.
    /// </summary>
    public static IEnumerable<Step> All =>
    [
        new Atlas("UI/Battle/Atlas/BattleAtlas", Code.Interface, () => [.. Header, .. Heads, .. Order, .. Plates]),
        new Atlas("UI/Battle/Atlas/BattleLetters", Code.Interface, () => [.. Numbers, .. Words]),
    ];

    /// <summary>Each button as it looks in each of its states, in the order in which taps lead through them.</summary>
    static Cut[] Header =>
    [
        Switch("repeat-0", "cycle", "單次"),
        Switch("repeat-1", "cycle", "連戰", Palette.Teal),
        Switch("repeat-2", "cycle", "敗後再戰", Palette.Coral),
        Switch("skip-0", "next-button", "略過演出", Palette.Teal),
        Switch("skip-1", "clapperboard", "看演出"),
        Switch("auto-0", "clockwork", "手動"),
        Switch("auto-1", "clockwork", "自動", Palette.Teal),
        Switch("speed-0", "play-button", "1 倍"),
        Switch("speed-1", "play-button", "2 倍", Palette.Teal, 2),
        Switch("speed-2", "play-button", "4 倍", Palette.Teal, 3),
        Switch("menu", "own-menu", "選單"),
    ];

    /// <summary>
    /// The size is the same for each button and state, so a change of state moves nothing around
    /// it. Without a colour, lit is null. The last number is not the speed itself: "speed-2" says 4
    /// 倍 but passes 3.
    /// </summary>
    static Cut Switch(string name, string icon, string word, SKColor? lit = null, int times = 1) =>
        new(name, 52, 58, (canvas, box) => Kit.Switch(canvas, box, icon, word, lit, times));

    /// <summary>
    /// Each side gives a frame and a fill of the same 24 by 6 with the same margins, so that one
    /// fits over the other; 6 at either end leaves 12 between them. Own and thing have a different
    /// colour for each, while the enemy has coral for both. Of the aims, only "aim-can" has no
    /// icon, and it alone states no extra room.
    /// </summary>
    static IEnumerable<Cut> Heads =>
    [
        .. from side in ((string Name, SKColor Colour, SKColor Fill)[])[("own", Palette.Teal, SKColor.Parse("#5fcf80")), ("enemy", Palette.Coral, Palette.Coral), ("thing", Quiet, Palette.Gold)]
           from cut in (Cut[])
           [
               new("head-frame-" + side.Name, 24, 6, (canvas, box) => Kit.HeadGauge(canvas, box, side.Colour), [6, 0, 6, 0], 4),
               new("head-fill-" + side.Name, 24, 6, (canvas, box) => Kit.HeadGaugeFill(canvas, box, side.Fill), [6, 0, 6, 0], 4),
           ]
           select cut,
        new("aim-can", 60, 60, (canvas, box) => Kit.Aim(canvas, box, Palette.Paper, null)),
        new("aim-help", 60, 60, (canvas, box) => Kit.Aim(canvas, box, Palette.Teal, "health-normal"), Room: 16),
        new("aim-attack", 60, 60, (canvas, box) => Kit.Aim(canvas, box, Palette.Coral, "crossed-swords"), Room: 16),
        new("aim-chain", 60, 60, (canvas, box) => Kit.Aim(canvas, box, Palette.Gold, "linked-rings"), Room: 16),
        new("pointer-own", 36, 40, (canvas, box) => Kit.Pointer(canvas, box, Palette.Teal)),
        new("pointer-enemy", 36, 40, (canvas, box) => Kit.Pointer(canvas, box, Palette.Coral)),
    ];

    /// <summary>
    /// Four kinds, each with the flag false and then true, give eight arrows:
    /// "order-attack-select", "order-attack-target", "order-cure-select" and so on. The flag sets
    /// both the name's ending and what Kit.OrderArrow is told, so the two can't drift apart.
    /// "turn-thing" has the 44 by 46 of the turn cards in KitParts, but is given a colour instead
    /// of a side.
    /// </summary>
    static IEnumerable<Cut> Order =>
    [
        new("turn-light", 56, 60, Kit.TurnLight, Room: 18),
        new("turn-thing", 44, 46, (canvas, box) => Kit.TurnCard(canvas, box, Quiet)),
        new("boss-small", 18, 18, Kit.BossMark, Room: 3),
        .. from kind in ((string Name, string Icon, SKColor Colour)[])
               [("attack", "crossed-swords", Palette.Coral), ("cure", "health-normal", SKColor.Parse("#3fa862")), ("state", "upgrade", Palette.Teal), ("other", "sparkles", SKColor.Parse("#8a5bd0"))]
           from isAimedAt in (bool[])[false, true]
           select new Cut($"order-{kind.Name}-{(isAimedAt ? "target" : "select")}", 24, 26, (canvas, box) => Kit.OrderArrow(canvas, box, kind.Icon, kind.Colour, isAimedAt), Room: 6),
    ];

    /// <summary>
    /// Margins must leave something between them: "plate-own" is 96 wide with 40 at either end,
    /// which leaves 16, and "boss-frame" is 64 wide with 20 at either end, which leaves 24. The
    /// side plates have margins of 8 above and below instead, which leaves 16 of their 32.
    /// "boss-fill" and "boss-lost" differ in nothing but colour, so a change to the size or margins
    /// of one belongs in the other too. "boss" is the same drawing as "boss-small", at 48 instead
    /// of 18.
    /// </summary>
    static IEnumerable<Cut> Plates =>
    [
        new("stand-own", 64, 64, (canvas, box) => Kit.Stand(canvas, box, false), [24, 24, 24, 24]),
        new("stand-enemy", 64, 64, (canvas, box) => Kit.Stand(canvas, box, true), [24, 24, 24, 24]),
        new("command-edge", 84, 84, Kit.CommandEdge),
        new("command-ring", 84, 84, Kit.CommandRing, Room: 16),
        new("window-tip", 22, 14, Kit.WindowTip, Room: 4),
        new("goal-win", 36, 36, (canvas, box) => Kit.State(canvas, box, "crossed-swords", true, false), Room: 3),
        new("goal-lose", 36, 36, (canvas, box) => Kit.State(canvas, box, "death-skull", false, false), Room: 3),
        new("band", 480, 120, (canvas, box) => Kit.Band(canvas, box, Tones.NightLight, Tones.NightDeep, Palette.Gold, "raven")),
        new("band-danger", 480, 120, (canvas, box) => Kit.Band(canvas, box, SKColor.Parse("#8c2440"), SKColor.Parse("#33102c"), Palette.Coral, "horned-skull")),
        new("warning", 544, 14, Kit.Warning, Room: 0),
        .. from plate in ((string Name, SKColor Colour)[])[("own", Palette.Teal), ("enemy", Palette.Coral), ("other", Palette.Gold)]
           select new Cut("plate-" + plate.Name, 96, 44, (canvas, box) => Kit.CommandPlate(canvas, box, plate.Colour), [40, 0, 40, 0]),
        new("side-right", 280, 32, (canvas, box) => Kit.SidePlate(canvas, box, Palette.Teal, true), [0, 8, 0, 8], 0),
        new("side-left", 280, 32, (canvas, box) => Kit.SidePlate(canvas, box, Palette.Coral, false), [0, 8, 0, 8], 0),
        new("side-other", 280, 32, (canvas, box) => Kit.SidePlate(canvas, box, Palette.Gold, true, Palette.Night), [0, 8, 0, 8], 0),
        new("boss-frame", 64, 18, Kit.BossGauge, [20, 0, 20, 0]),
        new("boss-fill", 32, 12, (canvas, box) => Kit.BossGaugeFill(canvas, box, Palette.Coral), [10, 0, 10, 0], 2),
        new("boss-lost", 32, 12, (canvas, box) => Kit.BossGaugeFill(canvas, box, SKColor.Parse("#ffe6a0")), [10, 0, 10, 0], 2),
        new("boss", 48, 48, Kit.BossMark, Room: 6),
    ];

    /// <summary>Digits that the battle colours itself, the larger ones for numbers that end in a word.</summary>
    static IEnumerable<Cut> Numbers =>
    [
        .. from digit in Enumerable.Range(0, 10)
           select new Cut($"damage-{digit}", 30, 42, (canvas, box) => Kit.Lettering(canvas, digit.ToString(), new(box.MidX, box.MidY), 42, LetterMetal.Night, hasRim: false), Room: 6, IsCentred: true),
        .. from digit in Enumerable.Range(0, 10)
           select new Cut($"great-{digit}", 110, 156, (canvas, box) => Kit.Lettering(canvas, digit.ToString(), new(box.MidX, box.MidY), 164, LetterMetal.Night, hasRim: false), Room: 18, IsCentred: true),
        .. from unit in ((string Name, string Word)[])[("10000", "萬"), ("100000000", "億"), ("1000000000000", "兆")]
           select new Cut("unit-" + unit.Name, 92, 100, (canvas, box) => Kit.Lettering(canvas, unit.Word, new(box.MidX, box.MidY), 92, LetterMetal.Gold, hasRim: false), Room: 14, IsCentred: true),
        .. from digit in Enumerable.Range(0, 10)
           select new Cut($"number-{digit}", 12, 18, (canvas, box) => Letters.Draw(canvas, digit.ToString(), box.MidX, box.MidY, 20, SKColors.White, SKTextAlign.Center, Letters.Black, Palette.Ink, 4), Room: 2),
        new("critical", 150, 106, Kit.CriticalBurst, Room: 10, IsCentred: true),
        Word("miss", "MISS", 34, 92, LetterMetal.Steel),
        Word("cool-time", "CT-", 34, 62, LetterMetal.Night),
        .. from digit in Enumerable.Range(0, 10)
           select new Cut($"total-{digit}", 30, 44, (canvas, box) => Kit.Lettering(canvas, digit.ToString(), new(box.MidX, box.MidY), 44, LetterMetal.Coral), Room: 8),
        Word("hits", "HITS", 22, 62, LetterMetal.Night),
        Word("total-damage", "總傷害", 22, 74, LetterMetal.Gold),
    ];

    /// <summary>
    /// Each string is taken apart into characters, one cut for each. The name holds the character
    /// but not its metal or size, so a character that stood in two of these strings would give two
    /// cuts of one name; at present none repeats. "shout" is listed by hand because Letter would
    /// make it 108 wide instead of 44.
    /// </summary>
    static IEnumerable<Cut> Words =>
    [
        .. from letter in "勝利通關"
           select Letter(letter, LetterMetal.Gold),
        .. from letter in "敗北"
           select Letter(letter, LetterMetal.Steel),
        .. from letter in "首領來襲"
           select Letter(letter, LetterMetal.Coral, 84),
        new("shout", 44, 112, (canvas, box) => Kit.Lettering(canvas, "!", new(box.MidX, box.MidY), 104, LetterMetal.Gold), Room: 20),
        Word("warning", "WARNING", 30, 176, LetterMetal.Coral),
    ];

    /// <summary>
    /// The cut grows with the letter: 104 gives 108 by 112, and 84 gives 88 by 92. The width is not
    /// measured from the glyph, which suits these characters, about as wide as they are high.
    /// </summary>
    static Cut Letter(char letter, LetterMetal metal, float size = 104) =>
        new("letter-" + letter, size + 4, size + 8, (canvas, box) => Kit.Lettering(canvas, letter.ToString(), new(box.MidX, box.MidY), size, metal), Room: 20);

    /// <summary>
    /// The caller states the width, as nothing here measures the text, so a new word or size needs
    /// a new width as well. The height follows from the size: "miss" at 34 is 92 by 38. The cut is
    /// centred and has no rim, unlike those of Letter.
    /// </summary>
    static Cut Word(string name, string word, float size, float width, LetterMetal metal) =>
        new(name, width, size + 4, (canvas, box) => Kit.Lettering(canvas, word, new(box.MidX, box.MidY), size, metal, hasRim: false), IsCentred: true);
}
