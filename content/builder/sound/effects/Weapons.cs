using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>Weapons as they are swung or fired; what they meet has its own sound.</summary>
static class Weapons
{
    public static readonly Effect[] All =
    [
        // A blade cuts the air and sings a little.
        new("sword", -3, () =>
            Air(0.24, 700, 4200, 1500) + Strike(Material.Metal, 2350, 0.7).Fade(0.04, 0.1, 0.7).Level(-14).At(0.07)),

        // A straight thrust: the shaft hums.
        new("spear", -6, () =>
            Air(0.16, 500, 3400, 2600) + Strike(Material.Wood, 240, 0.2).Level(-5).At(0.1) + Pluck(92, 0.25, 0.2, 0.97).Low(900).Fade(0.001, 0.02, 0.2).Level(-4).At(0.1)),

        // The string is let go, the arrow is gone.
        new("bow", -3, () =>
            Pluck(165, 0.25, 0.8, 0.96).Low(new Line(5000).To(700, 0.1)).Fade(0.001, 0.01, 0.18).Level(3) + Noise(0.02, 3).Band(2200).Fade(0.0005, 0, 0.015).Level(-4)
            + Noise(0.35, 5).Band(new Line(5200).To(1900, 0.33), 5).Swell(0.34, 0.2).Level(1).At(0.03)),

        // A flintlock: the spark, the bang, the valley's answer.
        new("gun", -3, () =>
            Strike(Material.Metal, 3100, 0.05).Level(-12)
            + (Noise(0.5, 2).Low(new Line(9000).To(500, 0.22)).Fade(0.0008, 0.012, 0.3) + Strike(Material.Skin, 82, 0.25)).Drive(2.5).Room(1, 0.16).At(0.035)),

        // The staff knocks on the ground, its stone wakes.
        new("staff", -5, () =>
            (Strike(Material.Wood, 260, 0.14) + Strike(Material.Skin, 110, 0.12).Level(-4)
             + Tone(new Line(Hertz("a5")).To(Hertz("e6"), 0.4), 0.6, Soft, 0.01).Tremble(17, 0.6).Swell(0.6, 0.35).Level(-9).At(0.06)
             + Rewards.Sparkle(0.35, 7).Level(-15).At(0.15)).Room(0.7)),

        // A sleeve, then a thump.
        new("fist", -4, () =>
            Air(0.11, 350, 1500, 900).Level(-13) + Strike(Material.Skin, 125, 0.14).At(0.08) + Noise(0.05, 2).Low(1300).Fade(0.001, 0.004, 0.04).Level(-2).At(0.08)),

        // Steel through cloth and leather, with the very first sample.
        new("slash", -5, () =>
            (Noise(0.08, 3).High(2400).Fade(0.0006, 0.012, 0.07).Level(1) + Strike(Material.Skin, 185, 0.14).Level(2) + Strike(Material.Metal, 2900, 0.4).Level(-13)
             + Air(0.12, 5200, 3400, 1500).Level(-5)).Drive(3)),

        // A point goes in.
        new("stab", -5, () =>
            (Noise(0.04, 4).Band(3100, 2).Fade(0.0005, 0.004, 0.034).Level(3) + Strike(Material.Wood, 330, 0.1).Level(-1) + Strike(Material.Skin, 150, 0.14).Level(3)).Drive(3)),

        // A blade leaves its sheath.
        new("draw-blade", -9, () =>
            Noise(0.34, 6).Band(new Line(2400).To(7200, 0.3), 3).Swell(0.33, 0.85) + Strike(Material.Metal, 2700, 1.1).Fade(0.015, 0.1, 1.1).Level(-3).At(0.26)),

        // Wood and sinew under strain.
        new("draw-bow", -9, () =>
            Tone(new Line(74).To(128, 1.1), 1.2, Sharp).Band(new Line(800).To(1500, 1.1), 5).Flicker(55, 0.95).Swell(1.2, 0.85)
            + Noise(1.2, 6).Band(2600, 2).Flicker(40, 0.9).Swell(1.2, 0.9).Level(-12)),

        // The hammer is pulled back: click, and click.
        new("reload", -8, () => Click(2300) + Click(1750).Level(-2).At(0.1) + Click(2900).At(0.19)),

        // A bullet that thinks better of it.
        new("ricochet", -9, () =>
            Strike(Material.Metal, 3700, 0.09) + Tone(new Line(3300).To(1500, 0.38), 0.42, Soft).Tremble(33, 0.4).Fade(0.002, 0.02, 0.36).Level(-5)),

        // A gun that wants to stand on wheels.
        new("cannon", -3, () =>
            (Noise(1, 2).Low(new Line(7000).To(190, 0.45)).Fade(0.0008, 0.03, 0.7) + Strike(Material.Skin, 54, 0.6).Level(3)
             + Tone(new Line(115).To(36, 0.3), 0.5).Fade(0.001, 0.08, 0.4)).Drive(2.4).Room(1.3, 0.16)),
    ];

    static Clip Click(double hertz) =>
        Strike(Material.Metal, hertz, 0.045) + Strike(Material.Wood, hertz * 0.4, 0.05) + Noise(0.01, 9).Band(hertz * 1.5).Fade(0.0005, 0, 0.008).Level(-3);

    /// <summary>Something fast passes: its pitch rises as it comes and falls as it goes.</summary>
    public static Clip Air(double seconds, double from, double top, double to)
    {
        return Noise(seconds, 6).Band(Path(), 1.6).Band(Path(), 1.6).Swell(seconds, 0.55).Level(6);

        Line Path() => new Line(from).To(top, seconds * 0.55).To(to, seconds * 0.45);
    }
}
