using static Builder.Sound.Rewards;
using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>Equipment on the anvil.</summary>
static class Workshop
{
    public static readonly Effect[] All =
    [
        // The hammer comes down, twice.
        new("forge", -5, () => Hammer() + Hammer().Level(-3).At(0.24)),

        // The steel sings: it has taken the rune.
        new("forge-success", -6, () =>
            (Hammer().Level(-3) + Run(0.12, 0.06, "d5", "a5", "d6", "f#6", "a6") + Chord(0.8, "d5", "a5", "d6").Level(-4).At(0.42) + Sparkle(0.6, 10).Level(-13).At(0.45)).Room(1)),

        // A crack, a hiss, and another bar of steel is gone.
        new("forge-fail", -7, () =>
            Strike(Material.Metal, 560, 0.12) + Strike(Material.Wood, 240, 0.1) + Noise(0.9, 3).High(new Line(2200).To(4200, 0.6)).Flicker(120, 0.5).Fade(0.03, 0.1, 0.7).Level(-9).At(0.05)
            + Tone(new Line(Hertz("a3")).To(Hertz("d#3"), 0.4), 0.55, Hollow).Low(900).Fade(0.01, 0.12, 0.4).Level(-5).At(0.06)),
    ];

    static Clip Hammer() =>
        Strike(Material.Metal, 1180, 0.55).Level(-1) + Strike(Material.Metal, 2030, 0.3).Level(-7) + Strike(Material.Skin, 140, 0.1) + Noise(0.015, 2).High(1800).Fade(0.0005, 0, 0.012);
}
