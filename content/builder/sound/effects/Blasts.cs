using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>Fire and powder, from a puff to the end of the world.</summary>
static class Blasts
{
    public static readonly Effect[] All =
    [
        // A spell goes off in the hand.
        new("puff", -5, () =>
            Noise(0.32, 2).Low(new Line(4600).To(450, 0.16)).Fade(0.0008, 0.012, 0.24).Level(2) + Strike(Material.Skin, 112, 0.2) + Strike(Material.Glass, Hertz("a5"), 0.3).Level(-14)),

        // A ball of flame bursts open.
        new("flare", -5, () =>
            Noise(0.7, 4).Band(new Line(480).To(2700, 0.07).To(650, 0.5), 0.8).Fade(0.004, 0.03, 0.5).Drive(1.5).Level(1)
            + Strike(Material.Skin, 88, 0.22) + Elements.Crackle(0.5, 14).Level(-9).At(0.08)),

        // The short deep bang in which most quarrels end.
        new("blast", -4, () =>
            (Noise(0.5, 2).Low(new Line(5200).To(240, 0.24)).Fade(0.0008, 0.02, 0.38) + Strike(Material.Skin, 66, 0.4).Level(1)
             + Tone(new Line(145).To(43, 0.18), 0.3).Fade(0.001, 0.04, 0.24)).Drive(1.8)),

        // First the bang, then everything that was in the way.
        new("explosion", -3, () =>
            (Noise(1.7, 2).Low(new Line(7500).To(170, 0.9)).Flicker(22, 0.35).Fade(0.001, 0.08, 1.3) + Strike(Material.Skin, 47, 0.8).Level(2)
             + Tone(new Line(96).To(31, 0.5), 0.9).Fade(0.002, 0.15, 0.7)).Drive(2.2).Room(1.6, 0.14)),

        // The same, two valleys away.
        new("boom", -4, () =>
            (Noise(1.6, 7).Low(new Line(850).To(120, 0.9)).Flicker(12, 0.4).Fade(0.015, 0.1, 1.3).Level(3) + Strike(Material.Skin, 45, 0.9)).Drive(1.6).Room(1.8, 0.3)),

        // A fire that has found dry wood.
        new("blaze", -7, () =>
            (Burning(2.4) + Elements.Crackle(2.1, 50).Level(-6)).Fade(0.2, 1.2, 1)),

        // What goes on burning after it.
        new("embers", -10, () => Burning(3) + Elements.Crackle(2.9, 70).Level(-4)) { IsEndless = true },

        // Deep below, something turns over.
        new("rumble", -4, () =>
            (Noise(6, 5).Low(150).Flicker(9, 0.5).Level(9) + Noise(6, 6).Band(420, 0.8).Flicker(25, 0.8).Level(-8) + Tone(38, 6, Soft).Tremble(5, 0.5).Level(-8))
                .Drive(1.3).Fade(0.25, 3.8, 1.9)) { Longest = 6 },
    ];

    static Clip Burning(double seconds) =>
        Noise(seconds).Low(700).Flicker(18, 0.6).Level(3) + Noise(seconds, 2).Band(2100, 0.8).Flicker(60, 0.8).Level(-8);
}
