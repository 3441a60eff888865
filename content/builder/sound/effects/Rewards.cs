using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>What the player is given.</summary>
static class Rewards
{
    public static readonly Effect[] All =
    [
        // Coins are thin and never tuned: three that touch, no melody.
        // A few coins fall into a hand.
        new("coin", -8, () =>
            Coin(3350) + Coin(4120).Level(-2).At(0.045) + Coin(3710).Level(-5).At(0.11) + Noise(0.05, 8).Band(1600).Fade(0.002, 0, 0.04).Level(-10)),

        // The lid of a chest, and what shines inside.
        new("reward", -6, () =>
            (Strike(Material.Wood, 210, 0.16) + Noise(0.05, 3).Low(1200).Fade(0.001, 0, 0.04).Level(-3)
             + Run(0.14, 0.055, "d5", "f#5", "a5", "d6", "f#6") + Sparkle(0.7, 12).Level(-12).At(0.3)).Room(0.9)),

        // The raven's call, quick and bright, with a chord to stand on.
        new("level-up", -6, () =>
            (Horn("a4", 0.12) + Horn("e5", 0.26).At(0.11) + Horn("d5", 0.12).At(0.36) + Horn("a5", 0.6).At(0.47)
             + (Horn("d4", 0.6) + Horn("f#4", 0.6)).Level(-6).At(0.47) + Run(0.47, 0.04, "d6", "f#6", "a6", "d7").Level(-5)).Room(1.1, 0.2)),

        // A unit dissolves into light and stands there anew.
        new("evolve", -5, () =>
            (Tone(new Line(Hertz("d3")).To(Hertz("d5"), 1.2), 1.3, Sharp, 0.005).Low(new Line(250).To(5000, 1.2)).Swell(1.3, 0.92).Level(-9)
             + Noise(1.3).Band(new Line(600).To(7000, 1.2), 1).Swell(1.3, 0.94).Level(-10)
             + Chord(0.9, "d4", "a4", "d5", "f#5", "e6").At(1.22) + Run(1.22, 0.05, "a5", "d6", "e6", "a6").Level(-3)
             + Strike(Material.Skin, 68, 0.5).At(1.22)).Room(1.2)),

        // A star is pinned to the coat.
        new("star", -8, () =>
            Strike(Material.Wood, 420, 0.06) + Strike(Material.Bell, Hertz("d6"), 0.8).At(0.015) + Strike(Material.Glass, Hertz("a6"), 0.5).Level(-5).At(0.04)),

        // The guild's banner goes up, and everyone knows the tune.
        new("rank-up", -5, () =>
            (Strike(Material.Skin, 76, 0.4) + Strike(Material.Skin, 76, 0.4).At(0.5)
             + Horn("a4", 0.1) + Horn("e5", 0.3).At(0.12) + Horn("d5", 0.1).At(0.45) + Horn("a5", 0.9).At(0.57)
             + (Horn("f#4", 0.1) + Horn("a4", 0.3).At(0.12) + Horn("a4", 0.1).At(0.45) + Horn("d5", 0.9).At(0.57) + Horn("f#5", 0.9).At(0.57)).Level(-5)
             + Run(0.57, 0.05, "d6", "f#6", "a6", "d7").Level(-6) + Sparkle(0.9, 14).Level(-13).At(0.7)).Room(1.2)),
    ];

    /// <summary>Notes one after the other on plucked strings with a bell's gleam.</summary>
    public static Clip Run(double start, double step, params string[] notes)
    {
        var run = new Clip([]);
        for (var i = 0; i < notes.Length; i++)
            run += (Pluck(Hertz(notes[i]), 0.9, 0.5, 0.997).Fade(0.001, 0.05, 0.8) + Strike(Material.Bell, Hertz(notes[i]), 0.7).Level(-12)).At(start + i * step);
        return run;
    }

    public static Clip Chord(double seconds, params string[] notes)
    {
        var chord = new Clip([]);
        foreach (var note in notes)
            chord += Strike(Material.Bell, Hertz(note), seconds * 1.4) + Tone(Hertz(note), seconds, Soft, 0.003).Fade(0.03, 0.1, seconds).Level(-5);
        return chord.Level(-6);
    }

    /// <summary>A brass voice: the brighter, the louder, which is what makes brass sound like brass.</summary>
    public static Clip Horn(string note, double seconds) =>
        Tone(new Line(Hertz(note) * 0.98).To(Hertz(note), 0.03), seconds + 0.15, Sharp, 0.004)
            .Low(new Line(400).To(900 + Hertz(note) * 5, 0.05).To(500 + Hertz(note) * 2.5, seconds)).Fade(0.018, seconds, 0.16).Level(-5);

    /// <summary>Grains of light at random places, all of them from one scale.</summary>
    public static Clip Sparkle(double seconds, int grains, int seed = 11)
    {
        string[] scale = ["d7", "e7", "f#7", "a7", "b6", "a6"];
        var random = new Random(seed);
        var sparkle = new Clip([]);
        for (var i = 0; i < grains; i++)
            sparkle += Strike(Material.Glass, Hertz(scale[random.Next(scale.Length)]), 0.25)
                .Level(-8 * random.NextDouble()).At(seconds * Math.Sqrt((i + random.NextDouble()) / grains));
        return sparkle;
    }

    static Clip Coin(double hertz) => Strike(Material.Metal, hertz, 0.32) + Strike(Material.Glass, hertz * 1.83, 0.2).Level(-6);
}
