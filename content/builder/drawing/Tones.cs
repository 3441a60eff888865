namespace Builder.Drawing;

/// <summary>The light and shade steps of the shared colours that surfaces of the interface need.</summary>
public static class Tones
{
    public static readonly SKColor NightDeep = SKColor.Parse("#161b36");
    public static readonly SKColor NightLight = SKColor.Parse("#35427a");
    public static readonly SKColor NightLine = SKColor.Parse("#5a6aa8");
    public static readonly SKColor PaperShade = SKColor.Parse("#f0e0c0");
    public static readonly SKColor PaperLine = SKColor.Parse("#d3b988");
    public static readonly SKColor GoldLight = SKColor.Parse("#ffe6a0");
    public static readonly SKColor GoldShade = SKColor.Parse("#d98f2f");
    public static readonly SKColor GoldDeep = SKColor.Parse("#8c5322");
    public static readonly SKColor TealShade = SKColor.Parse("#1d7a80");
    public static readonly SKColor CoralShade = SKColor.Parse("#c2463f");

    /// <summary>Light and shade of the faces that buttons, ribbons, tabs and badges share.</summary>
    public static readonly (SKColor Light, SKColor Shade)
        GoldFace = (SKColor.Parse("#ffd569"), SKColor.Parse("#f7b13f")),
        NightFace = (SKColor.Parse("#46569c"), SKColor.Parse("#303c72")),
        TealFace = (SKColor.Parse("#43bdb2"), SKColor.Parse("#2a938f")),
        CoralFace = (SKColor.Parse("#fb7a64"), SKColor.Parse("#df5447")),
        StillFace = (SKColor.Parse("#8f96ad"), SKColor.Parse("#7a8098"));

    /// <summary>Text: on paper, quiet text on paper, quiet text on night.</summary>
    public static readonly SKColor Text = SKColor.Parse("#2b2a45");
    public static readonly SKColor TextQuiet = SKColor.Parse("#6b5a4c");
    public static readonly SKColor TextOnNightQuiet = SKColor.Parse("#b8c3ea");
}
