using static Builder.Sound.Rewards;
using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>The great moments of a battle: all four are the raven's call, whole, bent or broken.</summary>
static class Battle
{
    public static readonly Effect[] All =
    [
        // A drum and the first half of the call: here they come.
        new("wave-start", -5, () =>
            (Drum(78) + Drum(78).Level(-4).At(0.16) + Drum(70).At(0.32) + Horn("a4", 0.12).At(0.32) + Horn("e5", 0.55).At(0.45)
             + Horn("a3", 0.55).Level(-4).At(0.45)).Room(1)),

        // The call bent to a tritone, under it a slow heart.
        new("boss-warning", -6, () =>
            (Drum(50).Level(2) + Drum(48).At(0.26) + Drum(50).Level(2).At(1) + Drum(48).At(1.26)
             + Low("g2", 0.16).At(0.1) + Low("c#3", 0.62).At(0.27) + Low("c3", 0.16).At(0.92) + Low("g2", 0.8).At(1.09)
             + Tone(new Line(Hertz("g4")).To(Hertz("g#4"), 1.5), 1.8, Hollow, 0.01).Swell(1.8, 0.7).Level(-17)).Room(1)),

        // The call as a fanfare, and everyone breathes out.
        new("victory", -5, () =>
            (Call(0, 0.13, "a4", "e5", "d5", "a5") + Call(0, 0.13, "f#4", "a4", "a4", "f#5").Level(-6) + Call(0, 0.13, "d3", "a3", "f#3", "d4").Level(-4)
             + Drum(74) + Drum(74).At(0.13) + Drum(66).At(0.78) + Run(0.8, 0.05, "d5", "f#5", "a5", "d6", "f#6").Level(-5)).Room(1.3)),

        // The call on three low strings; the last one is missing.
        new("defeat", -7, () =>
            (Slow("a3", 0) + Slow("e4", 0.28) + Slow("d4", 0.95) + Slow("f3", 0.95).Level(-4) + Slow("bb2", 0.95).Level(-2)
             + Tone(Hertz("d3"), 1.5, Soft, 0.004).Swell(1.5, 0.5).Level(-13).At(0.5)).Room(1.3, 0.3)),
    ];

    static Clip Drum(double hertz) =>
        Strike(Material.Skin, hertz, 0.4) + Tone(new Line(hertz * 1.7).To(hertz, 0.05), 0.3).Fade(0.001, 0.02, 0.25) + Noise(0.03, 2).Low(1800).Fade(0.0008, 0, 0.025).Level(-6);

    static Clip Low(string note, double seconds) => (Horn(note, seconds) + Horn(note, seconds).Level(-6).At(0.013)).Drive(1.7);

    static Clip Slow(string note, double at) => Pluck(Hertz(note), 1.5, 0.4, 0.997).Fade(0.002, 0.2, 1.3).At(at);

    // Short, long, short, long.
    static Clip Call(double at, double beat, params string[] notes) =>
        Horn(notes[0], beat * 0.9).At(at) + Horn(notes[1], beat * 2.8).At(at + beat)
        + Horn(notes[2], beat * 0.9).At(at + 5 * beat) + Horn(notes[3], 0.9).At(at + 6 * beat);
}
