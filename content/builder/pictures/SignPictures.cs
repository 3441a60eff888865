using Builder.Interface;

namespace Builder.Pictures;

/// <summary>The shapes of which effects on units consist, in one picture: lights, fires, and signs of what a unit undergoes.</summary>
static class SignPictures
{
    /// <summary>Signs that states and strengthenings share with their icons: name, icon, colour, edge.</summary>
    static readonly (string Name, string Icon, string Colour, string Edge)[] Icons =
    [
        ("attack", "broadsword", "#ff6a50", "#6a1418"), ("defence", "shield", "#5aa8ff", "#142a6a"), ("speed", "wingfoot", "#7ae06a", "#145028"),
        ("aim", "target-arrows", "#ffd84a", "#6a4208"), ("force", "bright-explosion", "#c88aff", "#3a1468"), ("lock", "padlock", "#d8c8ff", "#2a1a58"),
        ("snail", "snail", "#8ac8ff", "#1a2a68"), ("broken-heart", "broken-heart", "#d86a9a", "#3a1030"), ("guard", "shield", "#8ad8ff", "#123a78"),
        ("wings", "winged-shield", "#ffe48a", "#6a4410"), ("skull", "poison-bottle", "#c88aff", "#341050"), ("blindfold", "blindfold", "#b89aff", "#1e1040"),
    ];

    public static IEnumerable<Step> All => [new CentredAtlas("Effect/Textures/signs", Code.Interface, () =>
    [
        .. Scenery.Signs.All.Select(sign => new Cut(sign.Name, sign.Size, sign.Size, (canvas, box) => Scenery.Signs.Paint(canvas, sign.Name, box), Room: 1)),
        .. Icons.Select(icon => new Cut(icon.Name, 44, 44, (canvas, box) => Kit.Icon(canvas, icon.Icon, box, SKColor.Parse(icon.Colour), SKColor.Parse(icon.Edge), 5), Room: 3)),
    ])];
}
