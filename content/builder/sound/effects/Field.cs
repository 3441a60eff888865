using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>The world around the units.</summary>
static class Field
{
    public static readonly Effect[] All =
    [
        // The messenger calls: a short croak, a long one.
        new("raven", -7, () =>
            (Croak(0.15, 410, 470) + Croak(0.36, 520, 400).Level(1).At(0.21)).Room(1.1, 0.2)),

        // A boot in dry grass.
        new("step-grass", -9, () =>
            Noise(0.16, 4).Band(new Line(900).To(2600, 0.1), 0.9).Flicker(300, 0.8).Swell(0.15, 0.3) + Strike(Material.Skin, 95, 0.08).Level(-8)),

        // A heel on an old floor.
        new("step-stone", -6, () =>
            Strike(Material.Wood, 310, 0.05) + Noise(0.03, 2).Band(1900).Fade(0.0007, 0, 0.02) + Noise(0.08, 3).Band(3400).Fade(0.03, 0, 0.05).Level(-14)),

        // It is not pleased to see you.
        new("growl", -6, () =>
            (Tone(new Line(58).To(88, 0.3).To(52, 0.55), 0.9, Sharp) + Noise(0.9, 6).Level(-10)).Tremble(new Line(31).To(22, 0.9), 0.75).Low(new Line(500).To(1500, 0.3).To(420, 0.5), 1.6)
                .Drive(2).Swell(0.9, 0.35)),
    ];

    // A raven's throat rattles some seventy times a second; its beak lets two bands of the sound through.
    static Clip Croak(double seconds, double from, double to)
    {
        var throat = (Tone(new Line(from * 0.8).To(from * 1.1, 0.05).To(to, seconds - 0.05), seconds, Sharp) + Noise(seconds, 7).Level(-9))
            .Tremble(new Line(78).To(62, seconds), 0.75);
        return (throat.Band(1250, 3) + throat.Band(2300, 4).Level(-3) + throat.Low(700).Level(-12)).Drive(1.6).Swell(seconds, 0.25);
    }
}
