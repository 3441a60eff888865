namespace Builder.Packing;

/// <summary>The colours that templates write by name, as in "{gold}".</summary>
sealed class Constants : Step
{
    static readonly (string Name, SKColor Colour)[] Colours =
    [
        ("ink", Palette.Ink),
        ("night", Palette.Night), ("nightDeep", Tones.NightDeep), ("nightLight", Tones.NightLight), ("nightLine", Tones.NightLine),
        ("paper", Palette.Paper), ("paperShade", Tones.PaperShade), ("paperLine", Tones.PaperLine),
        ("gold", Palette.Gold), ("goldLight", Tones.GoldLight), ("goldDeep", Tones.GoldDeep), ("onGold", Tones.OnGold),
        ("teal", Palette.Teal), ("tealText", Tones.TealShade), ("coral", Palette.Coral),
        ("text", Tones.Text), ("textQuiet", Tones.TextQuiet), ("textOnNightQuiet", Tones.TextOnNightQuiet),
        ("health", Palette.Named("health")),
        ("veil", Tones.NightDeep.WithAlpha(153)), ("listener", SKColor.Parse("#9fa6c8")),
        .. from element in Enum.GetValues<Element>() select (element.ToString().ToLowerInvariant(), Palette.Of(element)),
    ];

    public override IReadOnlyList<string> Outputs => ["builtin/Constants.txt"];

    public override IReadOnlyList<string> Sources => ["builder/drawing", "builder/packing"];

    public override void Make(Folders folders) =>
        File.WriteAllLines(folders.Output(Outputs[0]), Colours.Select(entry => $"{entry.Name} #{entry.Colour.Red:x2}{entry.Colour.Green:x2}{entry.Colour.Blue:x2}{(entry.Colour.Alpha < 255 ? $"{entry.Colour.Alpha:x2}" : "")}"));
}
