using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>The five elements, each from the one thing that everybody knows about it.</summary>
static class Elements
{
    public static readonly Effect[] All =
    [
        // A flame leaps up and crackles.
        new("fire", -5, () =>
            Noise(1).Low(new Line(300).To(2600, 0.12).To(500, 0.8)).Flicker(28, 0.6).Fade(0.07, 0.2, 0.75).Drive(1.5)
            + Crackle(0.9).Level(-7).At(0.08) + Tone(new Line(70).To(115, 0.1).To(55, 0.6), 0.7).Fade(0.05, 0.05, 0.5).Level(-5)),

        // A wave breaks over stones, bubbles rise.
        new("water", -6, () =>
            Noise(1).Band(new Line(450).To(1900, 0.22).To(650, 0.7), 0.8).Flicker(60, 0.35).Fade(0.14, 0.05, 0.8) + Bubbles(0.9, 22).Level(-5).At(0.12)),

        // A shoot breaks the ground, leaves unfold.
        new("wood", -6, () =>
            Rise(0.07, "d4", "e4", "g4", "a4", "b4", "d5") + Noise(0.9, 5).Band(new Line(1800).To(4800, 0.7), 1).Flicker(120, 0.95).Swell(0.9, 0.7).Level(-9)
            + Strike(Material.Skin, 80, 0.2).Level(-4)),

        // A ray through a window of coloured glass.
        new("light", -8, () =>
            (Rewards.Chord(0.9, "d5", "a5", "e6", "f#6").Fade(0.09, 0.3, 0.8) + Rewards.Sparkle(0.7, 18).Level(-10)
             + Noise(0.5).High(new Line(3000).To(8000, 0.4)).Swell(0.5, 0.4).Level(-19)).Room(1)),

        // Something large breathes in, and the light goes.
        new("darkness", -4, () =>
            (Tone(new Line(Hertz("d3")).To(Hertz("g#2"), 0.9), 1.2, Sharp) + Tone(new Line(Hertz("d3") * 1.012).To(Hertz("a2"), 0.9), 1.2, Sharp))
                .Low(new Line(300).To(1500, 0.4).To(160, 0.7), 2).Swell(1.2, 0.35)
            + Noise(0.5).Band(new Line(2600).To(200, 0.45), 1.5).Swell(0.5, 0.8).Level(-7) + Strike(Material.Skin, 52, 0.6).At(0.45)),
    ];

    /// <summary>Resin in burning wood.</summary>
    public static Clip Crackle(double seconds, int count = 26)
    {
        var random = new Random(5);
        var crackle = new Clip([]);
        for (var i = 0; i < count; i++)
            crackle += Noise(0.012, i).Band(1200 + 3800 * random.NextDouble(), 2).Fade(0.0004, 0, 0.009)
                .Level(-12 * random.NextDouble()).At(seconds * random.NextDouble());
        return crackle;
    }

    // A bubble's pitch rises as it shrinks on its way up.
    static Clip Bubbles(double seconds, int count)
    {
        var random = new Random(9);
        var bubbles = new Clip([]);
        for (var i = 0; i < count; i++)
        {
            var hertz = 380 + 900 * random.NextDouble();
            bubbles += Tone(new Line(hertz).To(hertz * 1.9, 0.07), 0.08).Fade(0.004, 0.01, 0.06).Level(-9 * random.NextDouble()).At(seconds * random.NextDouble());
        }
        return bubbles;
    }

    static Clip Rise(double step, params string[] notes)
    {
        var rise = new Clip([]);
        for (var i = 0; i < notes.Length; i++)
            rise += Strike(Material.Wood, Hertz(notes[i]), 0.32).At(0.04 + i * step);
        return rise;
    }
}
