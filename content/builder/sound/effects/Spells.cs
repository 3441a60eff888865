using static Builder.Sound.Rewards;
using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>What magic does to a unit: good goes up, harm comes down.</summary>
static class Spells
{
    public static readonly Effect[] All =
    [
        // Warm water over tired hands.
        new("heal", -8, () =>
            (Run(0, 0.09, "d5", "f#5", "a5", "b5", "d6") + (Tone(Hertz("d4"), 1, Soft, 0.005) + Tone(Hertz("a4"), 1, Soft, 0.005)).Swell(1, 0.4).Level(-10)).Room(1)),

        // A belt is pulled tight, the back straightens.
        new("buff", -9, () =>
            Strike(Material.Skin, 105, 0.15).Level(-3) + Glide("d4", "d5", 0).At(0.03) + Glide("a4", "a5", -3).At(0.12) + Glide("d5", "d6", -5).At(0.21) + Sparkle(0.25, 6).Level(-14).At(0.3)),

        // The knees grow soft.
        new("debuff", -9, () =>
            (Tone(new Line(Hertz("a4")).To(Hertz("d#4"), 0.6), 0.75, Hollow) + Tone(new Line(Hertz("f4")).To(Hertz("b3"), 0.6), 0.75, Hollow).Level(-2))
                .Low(new Line(2600).To(420, 0.7)).Tremble(new Line(13).To(6, 0.7), 0.7).Fade(0.02, 0.25, 0.5)),

        // A last breath, a cloak sinks down, one feather.
        new("death", -6, () =>
            (Noise(0.5, 2).Band(new Line(1500).To(380, 0.45), 1.2).Swell(0.5, 0.2).Level(-3) + Strike(Material.Skin, 72, 0.4).At(0.38)
             + Noise(0.12, 4).Low(700).Fade(0.004, 0.01, 0.1).Level(-3).At(0.38) + Strike(Material.Bell, Hertz("d5"), 0.9).Level(-13).At(0.5)).Room(0.9)),

        // The breath comes back, and with it the morning.
        new("revive", -6, () =>
            (Noise(0.7, 2).Band(new Line(350).To(2800, 0.6), 1).Swell(0.7, 0.85).Level(-7)
             + Run(0.45, 0.08, "d4", "a4", "d5", "f#5", "a5", "d6") + Chord(0.8, "d5", "a5").Level(-5).At(0.93) + Sparkle(0.6, 10).Level(-13).At(0.9)).Room(1)),
    ];

    static Clip Glide(string from, string to, double level) =>
        Tone(new Line(Hertz(from)).To(Hertz(to), 0.12), 0.4, Soft).Fade(0.01, 0.08, 0.28).Level(level - 3);
}
