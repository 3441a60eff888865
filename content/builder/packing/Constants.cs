/*
 * Writes one text file with a name, a space and a value on each line. `Make` joins three groups in
 * a fixed order: the colours and the sizes listed here, then the texts, which `TextTable.Read`
 * checks before it hands them over.
 */
namespace Builder.Packing;

/// <summary>What templates write by name: colours and text sizes, as in "{gold}", and the game's texts, as in "{CLOSE}".</summary>
sealed class Constants : Step
{
    /// <summary>
    /// Elements are added from the enum under their names in lower case, so a new member gets a
    /// line by itself, provided that `Palette.Of` has a colour for it.
    /// </summary>
    static readonly (string Name, SKColor Colour)[] Colours =
    [
        ("ink", Palette.Ink),
        ("night", Palette.Night), ("nightDeep", Tones.NightDeep), ("nightLight", Tones.NightLight), ("nightLine", Tones.NightLine),
        ("paper", Palette.Paper), ("paperShade", Tones.PaperShade), ("paperLine", Tones.PaperLine),
        ("gold", Palette.Gold), ("goldLight", Tones.GoldLight), ("goldDeep", Tones.GoldDeep),
        ("teal", Palette.Teal), ("tealText", Tones.TealShade), ("coral", Palette.Coral),
        ("textDark", Tones.Text), ("textQuiet", Tones.TextQuiet), ("textOnNightQuiet", Tones.TextOnNightQuiet),
        // Letters on buttons and their edges.
        ("onGold", SKColor.Parse("#4b2610")), ("onGoldEdge", SKColor.Parse("#ffe9a8")),
        ("onNight", Palette.Paper), ("onNightEdge", SKColor.Parse("#1d2450")),
        ("onCoral", SKColor.Parse("#fff6ea")), ("onCoralEdge", SKColor.Parse("#8c2c33")),
        ("onDisabled", SKColor.Parse("#e8ebf4")), ("onDisabledEdge", SKColor.Parse("#6a7089")),
        ("health", Palette.Named("health")),
        ("veil", Tones.NightDeep.WithAlpha(153)), ("listener", SKColor.Parse("#9fa6c8")),
        .. from element in Enum.GetValues<Element>() where element != Element.None select (element.ToString().ToLowerInvariant(), Palette.Of(element)),
    ];

    /// <summary>Of a unit's name, a page's title, names in rows, labels, notes and the version.</summary>
    static readonly (string Name, int Size)[] Sizes =
        [("sizeName", 36), ("sizeTitle", 21), ("sizeRow", 17), ("sizeLabel", 14), ("sizeNote", 13), ("sizeVersion", 12)];

    public override IReadOnlyList<string> Outputs => ["builtin/Constants.txt"];

    /// <summary>
    /// The table of texts is named because `Make` reads it directly, not the file that the
    /// `TextTable` step puts out.
    /// </summary>
    public override IReadOnlyList<string> Sources => ["builder/drawing", "builder/packing", TextTable.Source];

    /// <summary>
    /// Alpha is written only when it is below 255: "veil" has 153 and so ends in "99". Blank texts
    /// get no line. A text may hold spaces itself, so only the first space on a line parts name and
    /// value.
    /// </summary>
    public override void Make(Folders folders) =>
        File.WriteAllLines(folders.Output(Outputs[0]),
        [
            .. Colours.Select(entry => $"{entry.Name} #{entry.Colour.Red:x2}{entry.Colour.Green:x2}{entry.Colour.Blue:x2}{(entry.Colour.Alpha < 255 ? $"{entry.Colour.Alpha:x2}" : "")}"),
            .. Sizes.Select(entry => $"{entry.Name} {entry.Size}"),
            .. TextTable.Read(folders).Where(row => !string.IsNullOrWhiteSpace(row.Text)).Select(row => $"{row.Id} {row.Text}"),
        ]);
}
