using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>What a blow does. The heavier it is, the deeper and the longer.</summary>
static class Hits
{
    public static readonly Effect[] All =
    [
        // A glancing blow on leather.
        new("hit-light", -4, () => Blow(165, 0.16, 3200).Drive(3)),

        // A blow that takes the breath.
        new("hit-heavy", -4, () =>
            (Blow(92, 0.3, 2400) + Tone(new Line(120).To(44, 0.2), 0.32).Fade(0.001, 0.05, 0.26) + Rubble(0.3).Level(-15).At(0.05)).Drive(1.5)),

        // For a moment everything stands still, then it lands.
        new("critical", -3, () =>
            Weapons.Air(0.1, 1500, 6000, 5000).Level(-7)
            + (Blow(78, 0.38, 5200) + Tone(new Line(150).To(40, 0.25), 0.4).Fade(0.001, 0.06, 0.32)).Drive(1.8).At(0.09)
            + Strike(Material.Metal, 1760, 0.8).Level(-13).At(0.09) + Strike(Material.Glass, Hertz("a6"), 0.7).Level(-14).At(0.09)),

        // Steel on a shield's rim.
        new("guard", -4, () =>
            Strike(Material.Metal, 690, 0.4).Level(-3) + Strike(Material.Metal, 1130, 0.24).Level(-7) + Strike(Material.Skin, 150, 0.12) + Noise(0.02, 2).High(2500).Fade(0.0005, 0, 0.015).Level(-4)),

        // Only air.
        new("miss", -9, () => Weapons.Air(0.26, 1900, 2300, 480)),

        // Somebody lands, and not on the feet.
        new("thud", -5, () =>
            Blow(72, 0.24, 1500) + Noise(0.3, 7).Band(new Line(900).To(350, 0.25), 0.9).Fade(0.01, 0.02, 0.25).Level(-7).At(0.02)),

        // Something gives way that should have held.
        new("crack", -5, () =>
            Splinter(0, 1500) + Splinter(0.022, 2300).Level(-3) + Splinter(0.05, 1150) + Splinter(0.071, 2800).Level(-6)
            + Strike(Material.Wood, 310, 0.14) + Strike(Material.Skin, 105, 0.16).Level(-1)),

        // A wall comes down, stone by stone.
        new("crash", -4, () =>
            (Noise(1.3, 2).Low(new Line(2600).To(260, 0.8)).Flicker(45, 0.65).Fade(0.002, 0.12, 1) + Strike(Material.Skin, 50, 0.6).Level(3)).Drive(1.7) + Stones(0.9, 13).Level(-3)),
    ];

    static Clip Blow(double hertz, double seconds, double bright) =>
        Strike(Material.Skin, hertz, seconds) + Noise(seconds * 0.7, 3).Low(new Line(bright).To(300, seconds * 0.5)).Fade(0.0008, 0.006, seconds * 0.5).Level(1)
        + Noise(0.07, 4).Band(new Line(1500).To(600, 0.05), 1.2).Fade(0.001, 0.008, 0.055).Level(5); // what small speakers can play of it

    static Clip Splinter(double at, double hertz) =>
        (Noise(0.03, (int)hertz).Band(hertz, 1.4).Fade(0.0004, 0.002, 0.022).Level(4) + Strike(Material.Wood, hertz * 0.6, 0.05)).At(at);

    static Clip Stones(double seconds, int count)
    {
        var random = new Random(4);
        var stones = new Clip([]);
        for (var i = 0; i < count; i++)
            stones += (Strike(Material.Wood, 130 + 420 * random.NextDouble(), 0.1) + Noise(0.03, i).Low(1800).Fade(0.001, 0.002, 0.025))
                .Level(-10 * random.NextDouble()).At(0.06 + seconds * Math.Pow(random.NextDouble(), 1.5));
        return stones;
    }

    static Clip Rubble(double seconds) => Noise(seconds, 8).Band(1800, 1).Flicker(90, 0.8).Fade(0.01, 0.03, seconds);
}
