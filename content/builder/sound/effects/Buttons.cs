using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>What the player touches: wood, paper and a few plucked strings, tuned to D A E so that they fit most pieces.</summary>
static class Buttons
{
    public static readonly Effect[] All =
    [
        // A finger on a small wooden peg.
        new("tap", -5, () =>
            Peg(1250) + Strike(Material.Wood, Hertz("d6"), 0.07).Level(-9)),

        // Two strings, a step up: yes, go.
        new("confirm", -7, () =>
            Peg(1500).Level(-8) + String("a5") + String("d6").At(0.07) + Strike(Material.Bell, Hertz("d7"), 0.35).Level(-20).At(0.07)),

        // The same two strings on the way back, softer.
        new("cancel", -8, () =>
            String("d6", 0.3) + String("a5", 0.25).At(0.07)),

        // A leaf of an old book is turned.
        new("page", -9, () =>
            Noise(0.32).Band(new Line(1400).To(5200, 0.2).To(2600, 0.1), 1.2).Flicker(160, 0.7).Swell(0.3, 0.65)
            + Noise(0.05, 2).Band(2400).Fade(0.001, 0, 0.045).Level(-3).At(0.25)),

        // A cloth is drawn aside, light falls in.
        new("window-open", -9, () =>
            Noise(0.28).Band(new Line(500).To(3200, 0.25), 1).Swell(0.27, 0.6).Level(-6)
            + String("d5").At(0.05) + String("a5").At(0.1) + String("e6").At(0.15)),

        // The cloth falls back.
        new("window-close", -7, () =>
            Noise(0.24).Band(new Line(2800).To(420, 0.22), 1).Swell(0.23, 0.3).Level(-5)
            + String("e6", 0.25).Level(-3) + String("a5", 0.2).At(0.06)),

        // A card in a box is flipped to the front.
        new("tab", -6, () =>
            Peg(1900) + Strike(Material.Wood, Hertz("a6"), 0.08).Level(-7) + Noise(0.03, 4).Band(4200).Fade(0.001, 0, 0.025).Level(-6)),

        // A latch: click, clack.
        new("toggle", -6, () =>
            Peg(950) + Peg(1420).Level(2).At(0.055)),

        // A knock on a door that stays shut.
        new("error", -6, () =>
            Knock(185) + Knock(174).At(0.12)),

        // A quill sets one letter.
        new("typing", -8, () =>
            Noise(0.06, 5).Band(new Line(3800).To(2600, 0.03), 2).Fade(0.002, 0.004, 0.03) + Peg(2300).Level(-10)),

        // The raven's call on two small bells: a letter has come.
        new("notice", -9, () =>
            (Chime("a5", 0.7) + Chime("e6", 1.1).At(0.11)).Room(0.9, 0.18)),

        // One more of a number that runs up.
        new("count", -8, () =>
            Strike(Material.Glass, Hertz("d7"), 0.06) + Peg(2600).Level(-8)),

        // A gauge fills with light.
        new("gauge", -9, () =>
            (Tone(new Line(Hertz("d5")).To(Hertz("d6"), 0.85), 0.9, Soft, 0.004).Low(new Line(900).To(5000, 0.85))
             + Tone(new Line(Hertz("a5")).To(Hertz("a6"), 0.85), 0.9).Level(-8)).Tremble(new Line(9).To(26, 0.85), 0.5).Swell(0.9, 0.85)
            + Strike(Material.Glass, Hertz("d7"), 0.4).Level(-9).At(0.83)),
    ];

    static Clip Peg(double hertz) =>
        Strike(Material.Wood, hertz, 0.05) + Noise(0.01, 9).Band(hertz * 2.4).Fade(0.0005, 0, 0.008).Level(-4);

    static Clip Knock(double hertz) =>
        Strike(Material.Wood, hertz, 0.22) + Strike(Material.Wood, hertz * 2.9, 0.07).Level(-9) + Noise(0.02, 6).Low(900).Fade(0.001, 0, 0.016);

    static Clip String(string note, double seconds = 0.4) =>
        Pluck(Hertz(note), seconds, 0.35, 0.994).Fade(0.001, 0.02, seconds);

    static Clip Chime(string note, double life) => Strike(Material.Bell, Hertz(note), life);
}
