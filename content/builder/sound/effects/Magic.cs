using static Builder.Sound.Rewards;
using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>What magic is put together from: scenes play several of these at once, so each keeps to its own register.</summary>
static class Magic
{
    public static readonly Effect[] All =
    [
        // A word older than the language it is said in.
        new("invoke", -8, () =>
            ((Tone(Hertz("d4"), 0.9, Soft, 0.004) + Tone(Hertz("a4"), 0.9, Soft, 0.006).Level(-2) + Tone(Hertz("e5"), 0.9, Soft, 0.005).Level(-7)).Swell(0.9, 0.3).Level(-3)
             + Strike(Material.Bell, Hertz("d5"), 0.9).Level(-5) + Noise(0.6).Band(new Line(700).To(2600, 0.3).To(1200, 0.3), 1).Swell(0.6, 0.4).Level(-9)).Room(0.9)),

        // Dust in a ray of light.
        new("sparkle", -10, () => Sparkle(0.7, 15, 3).Room(0.7)),

        // For a moment it is very bright.
        new("gleam", -9, () =>
            Strike(Material.Bell, Hertz("d6"), 0.6) + Strike(Material.Glass, Hertz("a6"), 0.5).Level(-4).At(0.03) + Noise(0.3).High(3800).Swell(0.3, 0.15).Level(-13)),

        // Light runs along an edge.
        new("glint", -9, () =>
            Strike(Material.Metal, 2950, 0.8).Fade(0.012, 0.1, 0.8) + Tone(new Line(2900).To(5400, 0.1), 0.13).Swell(0.13, 0.7).Level(-11)),

        // Lines of light close into a ring.
        new("circle", -9, () =>
            (Tone(new Line(Hertz("d4")).To(Hertz("d5"), 0.75), 0.85, Soft, 0.004) + Tone(new Line(Hertz("a4")).To(Hertz("a5"), 0.75), 0.85, Soft).Level(-5))
                .Tremble(new Line(5).To(15, 0.75), 0.5).Swell(0.85, 0.8) + Strike(Material.Bell, Hertz("a5"), 0.9).Level(-6).At(0.7)),

        // Light is gathered in, faster and faster.
        new("charge", -8, () =>
            Tone(new Line(Hertz("d3")).To(Hertz("a4"), 1.4), 1.5, Sharp, 0.004).Low(new Line(280).To(3600, 1.4)).Tremble(new Line(6).To(26, 1.4), 0.6).Swell(1.5, 0.93)
            + Noise(1.5, 3).Band(new Line(500).To(5200, 1.4), 1.2).Swell(1.5, 0.93).Level(-9)),

        // A pillar of light, and somebody in it.
        new("rise", -8, () =>
            (Noise(0.9).Band(new Line(380).To(4800, 0.75), 1).Swell(0.9, 0.8).Level(-4) + Tone(new Line(Hertz("a3")).To(Hertz("a4"), 0.7), 0.9, Soft, 0.004).Swell(0.9, 0.75)
             + Strike(Material.Bell, Hertz("e6"), 0.8).Level(-9).At(0.68)).Room(0.8)),

        // White, and then the shapes come back.
        new("flash", -5, () =>
            Noise(0.55, 2).High(new Line(1500).To(3800, 0.3)).Fade(0.0015, 0.02, 0.42) + Strike(Material.Skin, 78, 0.26).Level(-1) + Strike(Material.Bell, Hertz("d6"), 0.7).Level(-9)),

        // A heart made of light beats once.
        new("pulse", -7, () =>
            Strike(Material.Skin, 92, 0.2) + Tone(new Line(Hertz("d4")).To(Hertz("a3"), 0.2), 0.34, Soft).Fade(0.004, 0.04, 0.28)),

        // A bell that nobody rings.
        new("toll", -6, () =>
            (Strike(Material.Bell, Hertz("d4"), 2) + Strike(Material.Bell, Hertz("d3"), 2.2).Level(1) + Strike(Material.Skin, 73, 0.3).Level(-5) + Strike(Material.Bell, Hertz("a4") * 1.004, 1.5).Level(-10)).Room(1.2, 0.15)),

        // Light with the weight of a river.
        new("beam", -5, () =>
            ((Tone(Hertz("a2"), 1.3, Sharp) + Tone(Hertz("a2") * 1.011, 1.3, Sharp) + Tone(Hertz("e3") * 0.996, 1.3, Sharp).Level(-3)).Low(new Line(6000).To(1100, 0.9), 1.2)
             + Noise(1.3, 4).Band(new Line(3400).To(1500, 0.9), 0.9).Level(-2)).Fade(0.006, 0.45, 0.8).Drive(1.5)),

        // The same light, and it does not stop.
        new("ray", -8, () =>
            ((Tone(Hertz("d3"), 2.4, Sharp) + Tone(Hertz("d3") * 1.009, 2.4, Sharp) + Tone(Hertz("a3") * 0.997, 2.4, Sharp).Level(-4)).Low(new Line(900).To(3200, 0.5).To(1800, 1.6), 1.4)
             + Noise(2.4, 5).Band(2600, 0.9).Level(-5)).Tremble(17, 0.35).Fade(0.12, 1.4, 0.9)),

        // A ring of air runs over the grass.
        new("shockwave", -4, () =>
            (Strike(Material.Skin, 70, 0.36).Level(2) + Noise(0.75, 3).Band(new Line(320).To(2700, 0.1).To(480, 0.5), 0.8).Fade(0.008, 0.05, 0.55)
             + Tone(new Line(170).To(52, 0.3), 0.4).Fade(0.002, 0.05, 0.32).Level(-3)).Drive(1.4)),

        // Thin, thinner, gone.
        new("vanish", -10, () =>
            Tone(new Line(Hertz("d5")).To(Hertz("d7"), 0.42), 0.48, Soft).Swell(0.48, 0.15) + Noise(0.4, 3).High(new Line(2500).To(8000, 0.35)).Swell(0.4, 0.2).Level(-9)),
    ];
}
