/*
 * Sets out the cuts of the screens' atlases: their names, sizes, margins and room, while the
 * drawing itself is mostly left to `Kit`. `All` pairs each atlas path with a source of cuts, and
 * `Of` wraps the pair in an `Atlas` step. That step calls the source only when it is made, so the
 * lists below are built, and the text files behind signs and states read, at that moment and not
 * when the steps are listed. Names are often put together from a number or a place in a table, so
 * reordering a table renames pictures that screens ask for.
 */
using Builder.Interface;

namespace Builder.Pictures;

/// <summary>The small pictures that screens ask for by atlas and name.</summary>
static class Atlases
{
    /// <summary>
    /// The strings after a source of cuts name what it depends on beyond the shared interface code.
    /// Signs and states read a text file, and the equipment atlas borrows its rays from
    /// `Lottery.Lights`, hence "builder/lottery". Cuts that start to read another file or to draw
    /// with code from elsewhere need it named here too, or the step's `Sources` will not tell of
    /// it.
    /// </summary>
    public static IEnumerable<Step> All(Folders folders) =>
    [
        Of("UI/Common/Atlas/CommonAtlas", () => KitParts.All),
        Of("UI/Common/Atlas/SignAtlas", () => Signs(folders), "pictures/signs.txt"),
        Of("UI/Common/Atlas/HeaderFooterAtlas", () => HeaderFooter),
        Of("UI/Common/Atlas/icon_parts_atlas", () => IconParts),
        Of("UI/Unit/Atlas/Char_list_atlas", () => UnitList),
        Of("UI/Unit/Atlas/GrowthAtlas", () => Growth),
        Of("UI/Deck/Atlas/deck_list_atlas", () => Deck),
        Of("UI/BattleResult/Atlas/ResultAtlas", () => Result),
        Of("UI/Equip/Atlas/EquipAtlas", () => Equipment, "builder/lottery"),
        Of("UI/Equip/Atlas/EquipEnchantIconAtlas", () => Enchantments),
        Of("UI/Quest/Atlas/quest_atlas", () => Quest),
        Of("UI/Arena/Atlas/ArenaAtlas", () => RivalPictures.Signs),
        Of("UI/WorldBoss/Atlas/WorldBossAtlas", () => ScoreRanks),
        Of("UI/Prefabs/CharaState/StateAtlas", () => States(folders), "pictures/states.txt"),
        Of("UI/2DDemo/Atlas/EmotionAtlas", () => Emotions),
        Of("UI/2DDemo/Atlas/StoryAtlas", () => Story),
    ];

    /// <summary>
    /// The speed stays at its default of 0, which `Atlas` turns into null and leaves out of the
    /// list: these are still pictures, not frames of an effect. The gap between pictures is the
    /// default one as well.
    /// </summary>
    static Atlas Of(string path, Func<IEnumerable<Cut>> cuts, params string[] further) => new(path, [.. Code.Interface, .. further], cuts);

    /// <summary>Each sign twice: in paper with a dark edge, and plain white to be coloured.</summary>
    static IEnumerable<Cut> Signs(Folders folders) =>
        from row in Rows.Of(folders, "signs", 2)
        from isPlain in (bool[])[false, true]
        select isPlain
            ? new Cut(row[0] + "-plain", 28, 28, (canvas, box) => Kit.Sign(canvas, row[1], box, SKColors.White), Room: 1)
            : new Cut(row[0], 36, 36, (canvas, box) => Kit.Icon(canvas, row[1], box, Palette.Paper, Tones.NightDeep, 3.5f), Room: 2);

    /// <summary>
    /// Without room, `Atlas.Paint` stretches the drawing a pixel beyond each side, so that no soft
    /// edge shows where the picture is stretched. The list gives this one as 32 by 112 pixels,
    /// while 34 by 114 are painted.
    /// </summary>
    static Cut[] HeaderFooter =>
    [
        new("home_header_base", 16, 56, (canvas, box) => Brush.Fade(canvas, Shapes.Round(box, 0), Tones.NightDeep.WithAlpha(190), Tones.NightDeep.WithAlpha(0)), Room: 0),
    ];

    /// <summary>
    /// The strips of stars grow with their number, so their width comes from `Kit.StarsWidth` with
    /// the same star size of 6 that `Kit.Stars` draws with; the two must change together. The unit
    /// cards keep the default room of 8, which counts into their borders: a margin of 12 becomes
    /// (12 + 8) * 2 = 40 pixels on each side of a picture of (72 + 16) * 2 = 176, leaving 96 to
    /// stretch.
    /// </summary>
    static Cut[] IconParts =>
    [
        new("char_rarity01", 16, 16, (canvas, box) => Kit.Star(canvas, box, "#f2f5fb", "#a9b3c8"), Room: 2),
        new("char_rarity02", 16, 16, (canvas, box) => Kit.Star(canvas, box, "#f4d0a8", "#c98a54"), Room: 2),
        new("char_rarity03", 16, 16, (canvas, box) => Kit.Star(canvas, box, "#fff0a8", "#f9b53c"), Room: 2),
        new("char_rarity04", 16, 16, (canvas, box) => Kit.Star(canvas, box, "#ffc2d8", "#f0608e"), Room: 2),
        .. from rarity in Enumerable.Range(1, 8)
           select new Cut($"char_rarity_wf_{rarity:00}", Kit.StarsWidth(rarity, 6), 12, (canvas, box) => Kit.Stars(canvas, new(box.Left, box.MidY), rarity, 6), Room: 2),
        .. from frame in ((string, Element)[])[("fire", Element.Fire), ("water", Element.Water), ("wood", Element.Wood), ("light", Element.Light), ("darkness", Element.Darkness)]
           select new Cut("battle_wf_" + frame.Item1, 72, 72, (canvas, box) => Kit.ElementCard(canvas, box, frame.Item2), [12, 12, 12, 12]),
        new("battle_wf_blank", 72, 72, Kit.BlankUnitCard, [12, 12, 12, 12]),
        new("summon-stone", 20, 20, Kit.CallingGlass, Room: 4),
        new("max", 40, 18, (canvas, box) => Kit.Mark(canvas, box, "MAX", Tones.CoralFace), Room: 4),
    ];

    /// <summary>
    /// The two favourite buttons differ only in colour, so one can take the other's place without a
    /// shift. The grounds at the end have margins of 8 around corners of 6, which keeps the round
    /// part out of what is stretched; the 0 after the margins is the room.
    /// </summary>
    static Cut[] UnitList =>
    [
        new("char_awakening01", 22, 22, (canvas, box) => Kit.Lamp(canvas, box, null), Room: 6),
        new("char_awakening02", 22, 22, (canvas, box) => Kit.Lamp(canvas, box, Palette.Gold), Room: 6),
        new("char_awakening03", 22, 22, (canvas, box) => Kit.Lamp(canvas, box, Palette.Coral), Room: 6),
        new("char_favorite_on", 44, 44, (canvas, box) => Kit.RoundButton(canvas, new(box.MidX, box.MidY), 22, "hearts", Palette.Coral)),
        new("char_favorite_off", 44, 44, (canvas, box) => Kit.RoundButton(canvas, new(box.MidX, box.MidY), 22, "hearts", SKColor.Parse("#7d8bc4"))),
        new("char_explain4", 32, 32, (canvas, box) => Brush.Fill(canvas, Shapes.Round(box, 6), SKColor.Parse("#3a4784")), [8, 8, 8, 8], 0),
        new("char_explain5", 32, 32, (canvas, box) => Brush.Fill(canvas, Shapes.Round(box, 6), SKColor.Parse("#2c3768")), [8, 8, 8, 8], 0),
    ];

    /// <summary>Discs carry the great buttons of the pages on which units grow; the rest is light.</summary>
    static Cut[] Growth =>
    [
        new("disc", 96, 96, (canvas, box) => Kit.GrowthDisc(canvas, box, isMain: false)),
        new("disc-main", 96, 96, (canvas, box) => Kit.GrowthDisc(canvas, box, isMain: true)),
        new("disc-pressed", 96, 96, (canvas, box) => Kit.GrowthDisc(canvas, box, isMain: true, Press.Pressed)),
        new("disc-disabled", 96, 96, (canvas, box) => Kit.GrowthDisc(canvas, box, isMain: true, Press.Disabled)),
        new("circle", 320, 320, Kit.GrowthCircle, Room: 0),
        new("star", 232, 232, Kit.GrowthStar, Room: 0),
        new("hold", 128, 128, Kit.HoldRing, Room: 0),
        new("ready", 136, 136, Kit.ReadyRing, Room: 0),
        new("column", 160, 320, Kit.LightColumn, Room: 0),
        new("wing", 120, 120, (canvas, box) => Kit.Sign(canvas, "feathered-wing", box, SKColors.White), Room: 0),
        new("level-up", 184, 38, (canvas, box) => Kit.Shout(canvas, box, "LEVEL UP", Tones.GoldFace), Room: 12),
        new("word-evolution", 152, 68, (canvas, box) => Kit.Shout(canvas, box, "進化", Tones.GoldFace), Room: 16),
        new("word-awakening", 152, 68, (canvas, box) => Kit.Shout(canvas, box, "覺醒", Tones.GoldFace), Room: 16),
        new("word-rebirth", 152, 68, (canvas, box) => Kit.Shout(canvas, box, "轉生", Tones.GoldFace), Room: 16),
        new("emblem-evolution", 128, 128, (canvas, box) => Kit.GrowthEmblem(canvas, box, "upgrade", Palette.Teal)),
        new("emblem-awakening", 128, 128, (canvas, box) => Kit.GrowthEmblem(canvas, box, "lantern-flame", Palette.Coral)),
        new("emblem-rebirth", 128, 128, (canvas, box) => Kit.GrowthEmblem(canvas, box, "burning-passion", SKColor.Parse("#8a5bd0"))),
        .. from steps in Enumerable.Range(0, 4)
           select new Cut($"value-{steps}", 40, 36, (canvas, box) => Kit.RaisedValue(canvas, box, steps), [12, 12, 12, 12]),
    ];

    /// <summary>
    /// Margins of [14, 0, 14, 0] are for plates that stretch sideways between fixed ends.
    /// `Atlas.Entry` adds the room to the sides that have a margin and leaves the others at 0, so
    /// the border is (14 + 4) * 2 = 36 pixels left and right, and the height stretches as a whole.
    /// `Kit.Card` wants something to draw inside: the plain frame hands it an empty action, the
    /// ace's frame its rays.
    /// </summary>
    static Cut[] Deck =>
    [
        .. from number in Enumerable.Range(1, 5)
           select new Cut($"formation_vanguard_char{number}", 32, 32, (canvas, box) => Kit.Mark(canvas, box, number.ToString(), Tones.CoralFace), Room: 4),
        .. from number in Enumerable.Range(1, 5)
           select new Cut($"formation_rearguard_char{number}", 32, 32, (canvas, box) => Kit.Mark(canvas, box, number.ToString(), Tones.TealFace), Room: 4),
        new("formation_square", 32, 32, (canvas, box) => Kit.Mark(canvas, box, "", (SKColor.Parse("#46507c"), SKColor.Parse("#3a4470"))), Room: 4),
        new("place-vanguard", 76, 112, (canvas, box) => Kit.Place(canvas, box, Palette.Coral), [16, 16, 16, 16], 4),
        new("place-rearguard", 76, 112, (canvas, box) => Kit.Place(canvas, box, Palette.Teal), [16, 16, 16, 16], 4),
        new("stand-vanguard", 68, 28, (canvas, box) => Kit.Stand(canvas, box, Palette.Coral), Room: 4),
        new("stand-rearguard", 68, 28, (canvas, box) => Kit.Stand(canvas, box, Palette.Teal), Room: 4),
        new("char_frame", 84, 128, (canvas, box) => Kit.Card(canvas, box, 3, _ => { }), [12, 12, 12, 12]),
        new("char_frame_ace", 84, 128, (canvas, box) => Kit.Card(canvas, box, 4, inside => Kit.Rays(canvas, new(inside.MidX, inside.MidY), 120, SKColors.White.WithAlpha(90))), [12, 12, 12, 12]),
        new("char_information", 64, 24, (canvas, box) => Kit.Mark(canvas, box, "", Tones.NightFace), [14, 0, 14, 0], 4),
        new("char_information_ace", 64, 24, (canvas, box) => Kit.Mark(canvas, box, "", Tones.GoldFace), [14, 0, 14, 0], 4),
    ];

    /// <summary>
    /// Names such as "star" and "level-up" occur in the growth atlas too, with other sizes. That
    /// does no harm, since a picture is asked for by atlas and name; within one atlas a name has to
    /// be unique. The full and the empty star share size and room, so that they cover each other
    /// exactly.
    /// </summary>
    static Cut[] Result =>
    [
        new("title", 376, 37, (canvas, box) => Kit.ResultTitle(canvas, box, "STAGE CLEAR"), Room: 10),
        new("title-arena", 388, 37, (canvas, box) => Kit.ResultTitle(canvas, box, "ARENA CLEAR"), Room: 10),
        new("star", 72, 72, (canvas, box) => Kit.GreatStar(canvas, box, true), Room: 12),
        new("star-empty", 72, 72, (canvas, box) => Kit.GreatStar(canvas, box, false), Room: 12),
        new("level-up", 88, 18, (canvas, box) => Kit.Shout(canvas, box, "LEVEL UP", Tones.GoldFace), Room: 6),
        new("rank-up", 152, 32, (canvas, box) => Kit.Shout(canvas, box, "RANK UP", Tones.GoldFace), Room: 8),
        new("medal", 96, 96, Kit.RankMedal),
        new("chest", 64, 56, (canvas, box) => Kit.Chest(canvas, box, false)),
        new("chest-open", 64, 56, (canvas, box) => Kit.Chest(canvas, box, true)),
    ];

    /// <summary>The highest level of a piece, and of its four enchantments together.</summary>
    const int HighestLevel = 15;

    /// <summary>
    /// Ranks count from 1 and rows from 0, both by their place in the colour tables below. A
    /// category without a colour is handed on as null, because `SKColor.Parse` would throw on it.
    /// The rows' margins are uneven: 202 of the 220 units stay fixed on the left and 12 on the
    /// right. With the room that makes 420 and 40 of 472 pixels, so only a strip of 12 stretches
    /// sideways.
    /// </summary>
    static Cut[] Equipment =>
    [
        new("equip_icon", 24, 24, (canvas, box) => Kit.Mark(canvas, box, "E", Tones.TealFace), Room: 4),
        .. RankColours.Select((colour, i) => new Cut($"rank{i + 1}", 18, 18, (canvas, box) => Kit.RankStone(canvas, box, SKColor.Parse(colour)), Room: 4)),
        .. from rarity in Enumerable.Range(1, 8)
           select new Cut($"rare{rarity}", 30, 18, (canvas, box) => Kit.StarCount(canvas, box, rarity), Room: 4),
        .. CategoryColours.Select((colour, i) => new Cut($"row{i}", 220, 84, (canvas, box) => Kit.EquipmentRow(canvas, box, colour == "" ? null : SKColor.Parse(colour)), [202, 32, 12, 12])),
        .. from number in Enumerable.Range(1, HighestLevel)
           select new Cut($"equip_success{number}", 84, 48, (canvas, box) => Kit.Digits(canvas, $"+{number}", new(box.MidX, box.MidY), 44, isGreat: true)),
        new("circle", 240, 240, Kit.ForgeCircle, Room: 0),
        new("anvil", 180, 84, Kit.Anvil, Room: 4),
        new("rays", 300, 300, Lottery.Lights.Rays, Room: 0),
        new("word-success", 150, 66, (canvas, box) => Kit.Shout(canvas, box, "成功", Tones.GoldFace), Room: 16),
        new("word-failure", 150, 66, (canvas, box) => Kit.Shout(canvas, box, "失敗", Tones.StillFace), Room: 16),
        new("word-soul", 226, 66, (canvas, box) => Kit.Shout(canvas, box, "魔裝備", Tones.GoldFace), Room: 16),
        new("word-reset", 150, 66, (canvas, box) => Kit.Shout(canvas, box, "重設", Tones.TealFace), Room: 16),
    ];

    /// <summary>Common, rare, legendary and unique, as the names are coloured.</summary>
    static readonly string[] RankColours = ["#ffffff", "#69fff6", "#ffe120", "#ff8dad"];

    /// <summary>An empty row, weapons, armour, jewels, mana stones, soul equipment.</summary>
    static readonly string[] CategoryColours = ["", "#77349d", "#3736a5", "#1c5588", "#1b733f", "#a97c12"];

    /// <summary>
    /// The place in this list gives the picture its number, from "enchant01" for the first to
    /// "enchant13" for the last, so new signs belong at the end: one put in between would rename
    /// those behind it. Hearts, sword and shield come in pairs that differ only in `Share`.
    /// </summary>
    static readonly (string Icon, string Colour, bool Share)[] EnchantmentSigns =
    [
        ("hearts", "health", false), ("hearts", "health", true), ("broadsword", "fire", false), ("broadsword", "fire", true), ("shield", "water", false), ("shield", "water", true),
        ("wingfoot", "wood", false), ("target-arrows", "light", false), ("bright-explosion", "coral", false), ("boot-prints", "teal", false),
        ("two-coins", "gold", false), ("crystal-cluster", "mana", false), ("book-aura", "diamond", false),
    ];

    /// <summary>
    /// Stages below 10 have one digit and get a mark 14 wide, the others 20. Stages 1 and 2 are
    /// teal, 3 to 15 coral. Numbers in the names have two digits, as in "enchant_stage07".
    /// </summary>
    static Cut[] Enchantments =>
    [
        new("enchantblank", 28, 28, (canvas, box) => Kit.Enchantment(canvas, box, null, Tones.NightLine, false), Room: 2),
        .. EnchantmentSigns.Select((sign, i) => new Cut($"enchant{i + 1:00}", 28, 28, (canvas, box) => Kit.Enchantment(canvas, box, sign.Icon, Palette.Named(sign.Colour), sign.Share), Room: 2)),
        .. from stage in Enumerable.Range(1, HighestLevel)
           select new Cut($"enchant_stage{stage:00}", stage < 10 ? 14 : 20, 14, (canvas, box) => Kit.Mark(canvas, box, stage.ToString(), stage < 3 ? Tones.TealFace : Tones.CoralFace), Room: 3),
    ];

    /// <summary>
    /// Both clear marks carry the same word and are told apart by their face alone, teal or night.
    /// The repeat button has two flags but three pictures, as `evenWhenLost` is drawn only together
    /// with `isOn`.
    /// </summary>
    static Cut[] Quest =>
    [
        Word("quest_status_new", "NEW", Tones.CoralFace),
        Word("quest_status_clear1", "通關", Tones.TealFace),
        Word("quest_status_clear2", "通關", Tones.NightFace),
        Word("quest_status_complete", "全破", Tones.GoldFace),
        .. from rank in ((string Name, string Word, (SKColor, SKColor) Face)[])[("common", "一般", Tones.StillFace), ("rare", "稀有", Tones.TealFace), ("legend", "傳說", Tones.GoldFace)]
           select new Cut("sale-" + rank.Name, 64, 26, (canvas, box) => Kit.Mark(canvas, box, rank.Word, rank.Face), Room: 4),
        new("floor-lock", 150, 98, Kit.FloorLock, Room: 0),
        new("map-station", 64, 48, (canvas, box) => Kit.Station(canvas, box, MapStation.Open)),
        new("map-station-locked", 64, 48, (canvas, box) => Kit.Station(canvas, box, MapStation.Locked)),
        new("map-station-last", 64, 48, (canvas, box) => Kit.Station(canvas, box, MapStation.Last)),
        new("map-route", 140, 88, Kit.Route),
        new("postcard", 180, 126, Kit.Postcard),
        new("repeat-off", 52, 52, (canvas, box) => Kit.RepeatButton(canvas, box, isOn: false, evenWhenLost: false)),
        new("repeat-on", 52, 52, (canvas, box) => Kit.RepeatButton(canvas, box, isOn: true, evenWhenLost: false)),
        new("repeat-always", 52, 52, (canvas, box) => Kit.RepeatButton(canvas, box, isOn: true, evenWhenLost: true)),
    ];

    /// <summary>
    /// Every status word gets the same size whatever its length, so that marks can be exchanged in
    /// place: with the room, (52 + 8) * 2 = 120 by (24 + 8) * 2 = 64 pixels. A longer word has to
    /// fit into the 52 units.
    /// </summary>
    static Cut Word(string name, string word, (SKColor, SKColor) face) => new(name, 52, 24, (canvas, box) => Kit.Mark(canvas, box, word, face), Room: 4);

    /// <summary>Scores of a world boss from none to SSS; every letter has three steps.</summary>
    static IEnumerable<Cut> ScoreRanks =>
        from rank in Enumerable.Range(0, 28)
        let letter = ((string[])["G", "F", "E", "D", "C", "B", "A", "S", "SS", "SSS"])[rank / 3]
        let step = rank == 27 ? "" : ((string[])["-", "", "+"])[rank % 3]
        select new Cut($"worldboss_rank{rank}", 96, 96, (canvas, box) => Kit.RankEmblem(canvas, box, letter + step, 1 + rank / 5), Room: 2);

    /// <summary>
    /// The third column sets two flags at once: "good" gives true and false, "up" true and true,
    /// "down" false and true. Any other word gives false for both, which is how a plain bad state
    /// is written. The first column becomes the name behind "state-".
    /// </summary>
    static IEnumerable<Cut> States(Folders folders) =>
        from row in Rows.Of(folders, "states", 3)
        select new Cut("state-" + row[0], 28, 28, (canvas, box) => Kit.State(canvas, box, row[1], row[2] is "good" or "up", row[2] is "up" or "down"), Room: 3);

    /// <summary>Grounds of what is said have their own size, which the story gives to their place.</summary>
    static Cut[] Story =>
    [
        new("subtitle", 448, 152, (canvas, box) => Kit.Subtitle(canvas, box, isLoud: false)),
        new("subtitle-loud", 448, 152, (canvas, box) => Kit.Subtitle(canvas, box, isLoud: true)),
        new("next-arrow", 22, 18, Kit.NextArrow, Room: 4),
        new("still-frame", 64, 64, Kit.StillFrame, [24, 24, 24, 24]),
    ];

    /// <summary>Confused, angry, sad, excited, surprised, an idea, a heart, an exclamation, a question.</summary>
    static readonly (string Icon, string Colour)[] EmotionSigns =
        [("star-swirl", "mana"), ("small-fire", "coral"), ("droplets", "water"), ("musical-notes", "rose"), ("lightning-trio", "gold"), ("light-bulb", "gold"), ("hearts", "rose"), ("own-exclamation", "coral"), ("help", "teal")];

    /// <summary>
    /// Numbers start at 3, so the nine signs run from "emotion_mark003" to "emotion_mark011". As
    /// the number follows from the place in `EmotionSigns`, their order must stay as it is.
    /// </summary>
    static IEnumerable<Cut> Emotions =>
        EmotionSigns.Select((sign, i) => new Cut($"emotion_mark{i + 3:000}", 52, 52, (canvas, box) => Kit.Emotion(canvas, box, sign.Icon, Palette.Named(sign.Colour)), Room: 6));
}
