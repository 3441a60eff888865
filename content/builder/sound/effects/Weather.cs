using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>Frost and lightning.</summary>
static class Weather
{
    public static readonly Effect[] All =
    [
        // Water stops in the middle of a word.
        new("freeze", -8, () =>
            Shards(0.7, 26, late: true).Level(2) + Noise(0.8, 3).High(new Line(3500).To(8500, 0.7)).Swell(0.8, 0.8).Level(-15)
            + Tone(new Line(Hertz("d5")).To(Hertz("a5"), 0.7), 0.85, Soft).Swell(0.85, 0.8).Level(-11) + Strike(Material.Glass, 1350, 0.5).Level(-2).At(0.72)),

        // A frozen lake, and one foot too many.
        new("ice-crack", -6, () =>
            Strike(Material.Glass, 1250, 0.16) + Noise(0.04, 5).High(2300).Fade(0.0004, 0.002, 0.032).Level(3)
            + Tone(new Line(2700).To(620, 0.05), 0.12).Fade(0.0005, 0.01, 0.09).Level(-2) + Strike(Material.Glass, 2100, 0.14).Level(-5).At(0.045)),

        // An icicle as long as an arm, on stone.
        new("ice-shatter", -5, () =>
            Noise(0.16, 2).High(2600).Fade(0.0006, 0.01, 0.13).Level(2) + Strike(Material.Skin, 118, 0.14) + Shards(0.55, 22, late: false)),

        // The sky is torn, and the mountains talk about it.
        new("thunder", -3, () =>
            (Tear(0) + Tear(0.035).Level(-3) + Tear(0.09).Level(-1)
             + Noise(2.4, 2).Low(new Line(3600).To(260, 0.6)).Flicker(9, 0.75).Fade(0.003, 0.5, 2.6).Level(4) + Strike(Material.Skin, 46, 0.9).At(0.03)).Drive(1.9)),

        // One spark jumps across.
        new("spark", -7, () =>
            Noise(0.09, 4).Band(3600, 1.5).Flicker(700, 0.9).Fade(0.0005, 0.015, 0.06).Level(4) + Tone(118, 0.16, Sharp).High(1300).Flicker(90, 0.7).Fade(0.001, 0.03, 0.12)
            + Strike(Material.Skin, 135, 0.08).Level(-4)),

        // The air hums and wants to go somewhere.
        new("sparks", -9, () =>
            (Tone(new Line(98).To(107, 2.2), 2.3, Sharp) + Tone(new Line(147).To(160, 2.2), 2.3, Sharp).Level(-5)).High(700).Flicker(75, 0.85).Swell(2.3, 0.55)
            + Noise(2.3, 8).Band(4300, 1.2).Flicker(38, 1).Swell(2.3, 0.55).Level(-5)),
    ];

    static Clip Tear(double at) => Noise(0.07, 3).High(1400).Fade(0.0005, 0.01, 0.055).Level(2).At(at);

    /// <param name="late">Ever more of them towards the end, in place of ever fewer.</param>
    static Clip Shards(double seconds, int count, bool late)
    {
        var random = new Random(21);
        var shards = new Clip([]);
        for (var i = 0; i < count; i++)
        {
            var share = Math.Pow(random.NextDouble(), late ? 0.6 : 2);
            shards += Strike(Material.Glass, 1700 + 4200 * random.NextDouble(), 0.16).Level(-6 - 10 * random.NextDouble()).At(seconds * share);
        }
        return shards;
    }
}
