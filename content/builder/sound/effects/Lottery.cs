using static Builder.Sound.Rewards;
using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>The lantern wheel: the rarer the guest, the longer the light takes and the wider it opens.</summary>
static class Lottery
{
    public static readonly Effect[] All =
    [
        // A wooden wheel with lanterns runs, slows down and stops.
        new("lottery-roll", -5, () => Wheel() + Wind()),

        // A paper lantern lights up.
        new("lottery-common", -7, () =>
            (Noise(0.2).Band(new Line(500).To(1800, 0.15), 1).Swell(0.2).Level(-10) + Run(0.08, 0.07, "a5", "d6")).Room(0.7)),

        // A whole string of lanterns lights up.
        new("lottery-rare", -6, () =>
            (Noise(0.5).Band(new Line(400).To(4000, 0.45), 1).Swell(0.5, 0.9).Level(-9)
             + Run(0.4, 0.06, "d5", "a5", "d6", "f#6", "a6") + Sparkle(0.8, 16).Level(-11).At(0.6)).Room(1)),

        // Somebody holds their breath.
        new("lottery-breath", -13, () => Noise(0.8).Band(new Line(250).To(6000, 0.75), 0.9).Swell(0.8, 0.95)),

        // The sky is full of lanterns, and the raven calls; the chord comes half a second after the drum.
        new("lottery-legend", -6, () =>
            (Strike(Material.Skin, 58, 0.7).Level(2)
             + Horn("a4", 0.1) + Horn("e5", 0.3).At(0.11) + Horn("d5", 0.1).At(0.42) + Horn("a5", 0.8).At(0.53)
             + Chord(1, "d4", "a4", "f#5", "d6").At(0.53) + Sparkle(1, 30).Level(-9).At(0.52)).Room(1.4)),
    ];

    static Clip Wheel()
    {
        var wheel = new Clip([]);
        var (at, gap) = (0.0, 0.045);
        for (var i = 0; at < 1.95; i++, at += gap, gap *= 1.075)
            wheel += (Strike(Material.Wood, i % 4 == 0 ? 880 : 740, 0.06) + Noise(0.008, i).Band(2600).Fade(0.0005, 0, 0.007).Level(-5)).At(at);
        return wheel;
    }

    static Clip Wind() => Noise(1.9).Band(new Line(900).To(300, 1.8), 1).Tremble(new Line(11).To(2.5, 1.8), 0.6).Swell(1.9, 0.2).Level(-14);
}
