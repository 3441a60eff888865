using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>How units get about, and the air they leave behind.</summary>
static class Moves
{
    public static readonly Effect[] All =
    [
        // A push, and the ground is gone.
        new("jump", -8, () =>
            Strike(Material.Skin, 125, 0.09) + Noise(0.24).Band(new Line(550).To(2300, 0.2), 1.2).Swell(0.23, 0.4).Level(1)),

        // Two boots, and the dust they raise.
        new("land", -6, () =>
            Strike(Material.Skin, 96, 0.15) + Strike(Material.Skin, 112, 0.12).Level(-2).At(0.035)
            + Noise(0.25, 3).Band(new Line(1300).To(500, 0.2), 0.9).Fade(0.002, 0.01, 0.2).Level(-3)),

        // Soles slide over gravel.
        new("skid", -9, () =>
            Noise(0.5, 4).Band(new Line(2700).To(1100, 0.45), 0.9).Flicker(260, 0.85).Fade(0.02, 0.12, 0.34) + Strike(Material.Skin, 105, 0.08).Level(-6)),

        // A cloak snaps, and somebody is gone.
        new("dash", -7, () =>
            Noise(0.04, 2).Low(1500).Fade(0.0008, 0.004, 0.03).Level(2) + Weapons.Air(0.32, 420, 3900, 1300)),

        // A kick that the whole field feels.
        new("leap", -5, () =>
            (Strike(Material.Skin, 62, 0.35).Level(2) + Noise(0.3, 5).Low(new Line(2400).To(250, 0.2)).Fade(0.001, 0.01, 0.22)).Drive(1.4)
            + Weapons.Air(0.42, 260, 2800, 900).At(0.03)),

        // Wind gets under the cloaks.
        new("gust", -9, () =>
            Noise(1.1).Band(new Line(340).To(1350, 0.4).To(480, 0.65), 0.9).Flicker(14, 0.5).Swell(1.1, 0.36)),

        // The same wind, round and round.
        new("whirl", -9, () =>
            Noise(2.3, 2).Band(new Line(480).To(1900, 1).To(650, 1.2), 1.4).Tremble(new Line(4).To(10, 2.2), 0.75).Swell(2.3, 0.45)),

        // Three beats of a large bird.
        new("wings", -9, () => Beat(0) + Beat(0.15) + Beat(0.3).Level(-3)),
    ];

    static Clip Beat(double at) =>
        (Noise(0.13, 7).Band(new Line(600).To(1700, 0.07).To(700, 0.06), 1).Flicker(180, 0.5).Swell(0.13, 0.4) + Strike(Material.Skin, 88, 0.07).Level(-7).At(0.03)).At(at);
}
