using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>What heroes call out. It is no language: a throat, a mouth, and what is felt.</summary>
static class Calls
{
    /// <summary>By family: the pitch of the voice, and how small the mouth is, which makes a vowel brighter.</summary>
    static readonly (int Family, double Hertz, double Mouth)[] Throats =
    [
        (1001, 330, 1.12), (3002, 165, 0.94), (3003, 345, 1.15), (3004, 225, 0.98), (3006, 280, 1.06), (3011, 240, 1), (3015, 310, 1.1),
        (4001, 290, 1.05), (5001, 175, 0.96), (5002, 130, 0.88), (5004, 105, 0.82), (5005, 150, 0.92),
    ];

    static readonly (double First, double Second, double Third)
        Ah = (820, 1280, 2700), Eh = (560, 1850, 2600), Ee = (340, 2250, 3000), Oh = (500, 900, 2500), Uh = (620, 1150, 2450);

    /// <summary>A line's number, how loud it is, and the call.</summary>
    static readonly (int Line, double Peak, Func<double, double, Clip> Make)[] Lines =
    [
        (1, -8, (hertz, mouth) => Breath(0.05) + Vowel(Ah, mouth, new Line(hertz * 1.1).To(hertz * 1.45, 0.05).To(hertz, 0.2), 0.24).At(0.025)),
        (2, -8, (hertz, mouth) => Vowel(Eh, mouth, new Line(hertz * 1.2).To(hertz * 1.5, 0.04).To(hertz * 1.25, 0.1), 0.13) + Vowel(Ee, mouth, new Line(hertz * 1.3).To(hertz * 1.05, 0.16), 0.17).At(0.09)),
        (3, -8, (hertz, mouth) => Breath(0.04) + Vowel(Oh, mouth, new Line(hertz).To(hertz * 1.4, 0.08).To(hertz * 1.1, 0.22), 0.3).At(0.02)),
        // Struck.
        (8, -9, (hertz, mouth) => Breath(0.03) + Vowel(Uh, mouth, new Line(hertz * 1.35).To(hertz * 0.85, 0.16), 0.18).Tremble(38, 0.3).At(0.01)),
        // Here I am.
        (9, -9, (hertz, mouth) => Vowel(Oh, mouth, new Line(hertz).To(hertz * 1.25, 0.16), 0.2)),
        // Down.
        (10, -8, (hertz, mouth) => Vowel(Ah, mouth, new Line(hertz * 1.4).To(hertz * 0.7, 0.55), 0.6).Tremble(24, 0.25)),
        // Won: the raven's fifth upwards.
        (11, -7, (hertz, mouth) => Vowel(Ee, mouth, new Line(hertz).To(hertz * 1.05, 0.12), 0.14) + Vowel(Ah, mouth, new Line(hertz * 1.5).To(hertz * 1.58, 0.1).To(hertz * 1.4, 0.3), 0.42).At(0.12)),
        // Not today.
        (12, -10, (hertz, mouth) => Breath(0.06) + Vowel(Oh, mouth, new Line(hertz * 1.1).To(hertz * 0.8, 0.36), 0.4).At(0.03)),
        // Stronger; in another shape; awake.
        (14, -8, (hertz, mouth) => Vowel(Ah, mouth, new Line(hertz * 1.1).To(hertz * 1.55, 0.14), 0.22)),
        (15, -8, (hertz, mouth) => Breath(0.06) + Vowel(Oh, mouth, new Line(hertz).To(hertz * 1.2, 0.14), 0.16).At(0.03) + Vowel(Ah, mouth, new Line(hertz * 1.35).To(hertz * 1.5, 0.2), 0.32).At(0.18)),
        (16, -8, (hertz, mouth) => Vowel(Eh, mouth, new Line(hertz), 0.12) + Vowel(Ee, mouth, new Line(hertz * 1.25), 0.12).At(0.11) + Vowel(Ah, mouth, new Line(hertz * 1.5).To(hertz * 1.6, 0.1).To(hertz * 1.45, 0.25), 0.4).At(0.22)),
        // Hello; what is it; oh, you.
        (17, -10, (hertz, mouth) => Vowel(Eh, mouth, new Line(hertz * 1.1).To(hertz * 1.2, 0.1), 0.13) + Vowel(Oh, mouth, new Line(hertz * 1.35).To(hertz * 1.1, 0.2), 0.25).At(0.12)),
        (18, -10, (hertz, mouth) => Vowel(Uh, mouth, new Line(hertz * 0.95).To(hertz, 0.08), 0.11) + Vowel(Ah, mouth, new Line(hertz * 1.05).To(hertz * 1.4, 0.18), 0.22).At(0.12)),
        (19, -10, (hertz, mouth) => Breath(0.05) + Vowel(Oh, mouth, new Line(hertz * 1.3).To(hertz * 1.15, 0.12), 0.16).At(0.03) + Vowel(Ee, mouth, new Line(hertz * 1.15).To(hertz * 1.05, 0.14), 0.17).At(0.2)),
    ];

    public static readonly Effect[] All =
    [
        .. from throat in Throats
           from line in Lines
           select new Effect($"call-{Number(throat.Family, line.Line)}", line.Peak, () => line.Make(throat.Hertz, throat.Mouth).Room(0.3, 0.08)),
    ];

    /// <summary>Every call has one number, which follows from who calls.</summary>
    public static IEnumerable<(string Name, int Number)> Numbers =>
        from throat in Throats from line in Lines let number = Number(throat.Family, line.Line) select ($"call-{number}", number);

    static int Number(int family, int line) => family * 100 + line;

    static Clip Breath(double seconds) => Noise(seconds, 5).Band(1900, 0.8).Swell(seconds, 0.7).Level(-10);

    static Clip Vowel((double First, double Second, double Third) shape, double mouth, Line pitch, double seconds)
    {
        var throat = Tone(pitch, seconds, Sharp, 0.006) + Noise(seconds, 3).Level(-24);
        return (throat.Band(shape.First * mouth, 4) + throat.Band(shape.Second * mouth, 6).Level(-2) + throat.Band(shape.Third * mouth, 7).Level(-9) + throat.Low(shape.First * 0.7).Level(-12))
            .Drive(1.3).Swell(seconds, 0.22);
    }
}
