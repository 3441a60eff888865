using System.Globalization;
using static Builder.Sound.Source;

namespace Builder.Sound;

/// <summary>What heroes call out. It is no language: a throat, a mouth, and what is felt.</summary>
static class Calls
{
    /// <summary>By family: the pitch of the voice, and how small the mouth is, which makes a vowel brighter.</summary>
    static readonly (int Family, double Hertz, double Mouth)[] Throats =
    [
        // Wayfarers
        (1001, 330, 1.12), (3001, 300, 1.14), (3002, 165, 0.94), (3003, 345, 1.15), (3004, 225, 0.98), (3005, 92, 0.78), (3006, 280, 1.06), (3007, 355, 1.16),
        (3008, 205, 1.02), (3009, 160, 0.95), (3010, 235, 1.04), (3011, 240, 1), (3012, 125, 0.9), (3013, 118, 0.86), (3014, 250, 1.02), (3015, 310, 1.1),
        // Tidefolk
        (4001, 290, 1.05), (4002, 215, 0.96), (4003, 170, 0.97), (4004, 400, 1.24), (4005, 108, 0.84), (4006, 315, 1.12), (4007, 100, 0.7), (4008, 365, 1.18),
        (4009, 260, 1.03), (4010, 140, 0.91), (4011, 72, 0.72),
        // Townsfolk
        (5001, 175, 0.96), (5002, 130, 0.88), (5003, 270, 1.03), (5004, 105, 0.82), (5005, 150, 0.92), (5006, 185, 1), (5007, 230, 0.94), (5008, 128, 0.9),
        (5009, 245, 0.99), (5010, 138, 0.86), (5011, 410, 1.22), (5012, 255, 1.02), (5013, 285, 1.04), (5014, 265, 1.08), (5015, 95, 0.8), (5016, 155, 0.95),
        // Legends
        (6001, 112, 0.85), (6002, 295, 1.07), (6003, 122, 0.93), (6004, 220, 1), (6005, 190, 1.01), (6007, 325, 1.13), (6008, 145, 0.89), (6009, 200, 1.05),
        (6010, 275, 1.1), (6011, 80, 0.74), (6012, 210, 0.96), (6013, 116, 0.87), (6014, 120, 0.84), (6015, 305, 1.09),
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

    const int Guide = 1001;

    /// <summary>What the guide tells on the first day. A word is its vowel and how many semitones it lies above her usual voice; "-" is a breath.</summary>
    static readonly (int Line, string Words)[] Told =
    [
        // How to fight: a tap leads there, another one strikes.
        (23, "i2 a5 e7 - o2 a4 i5 a9"), (24, "a2 i4 a2 - a9 a5 - u0 e5 a7"),
        // There you are; he likes you; no time to explain.
        (25, "a7 a9 i5 e4 - i4 e7 a9 - u9 a5 o10"), (26, "a0 u2 a4 a9 - a7 u4 i5 i2 a0"), (27, "e9 i7 a9 e5 i7 a4 - a7 e9 o12"),
        // What is on the screen: turns, skills, elements, chains, and who fights alone.
        (28, "a2 e4 i2 u4 o7 - a4 e2 u0"), (29, "a4 o5 i2 e4 - u4 e5 e7 a4"), (30, "e0 a4 u2 - u2 e5 i4 - i4 e7 a5"),
        (31, "a2 i4 e5 a7 - a5 i7 e9 a12"), (32, "o4 a2 e0 a-1 - u2 a4 o5 e0"),
        // Won; who I am; once more, slowly; well explained.
        (33, "i9 e7 - a7 e9 e7 a12"), (34, "o5 i7 e5 a9 - o4 i5 i2 e4"), (35, "a4 a5 a7 e9 - e5 a4 i2 - o2 a4 e5"), (81, "i4 o7 o9 i7 e5 a9"),
        // Letters and lamps; those who have forgotten; the raven, who never does, and a laugh.
        (36, "o0 e2 i4 u5 a2 - u4 o5 i4 e2"), (37, "a0 a-1 e0 o-3 - e-3 a-1 o-5"), (38, "a5 a4 i5 e7 o4 i5 e2"), (82, "e7 a9 a7 a5 - a9 a7 a5"),
        // Each lantern has heard a promise; light one, but from over there.
        (83, "o2 a4 e5 u4 - i2 o4 a7 e5"), (84, "a5 i9 - a4 e5 a7 i4 - u2 o0"),
        // Your first party; it was the chair; letters, and off we go.
        (85, "i5 a7 e9 o7 - a4 a9 i7 e5"), (86, "a9 e7 i12 a9"), (87, "e4 i5 a7 - o5 a9 e7 a12"),
        // All of them; they have heard; welcome.
        (88, "a5 i7 e4 - u2 a4 - o7 a9 e12"), (89, "a7 e9 a7 o5 - i4 a5 e7"), (90, "a9 i7 a12 - o5 a7 e5 a9"),
    ];

    public static readonly Effect[] All =
    [
        .. from throat in Throats
           from line in Lines
           select new Effect($"call-{Number(throat.Family, line.Line)}", line.Peak, () => line.Make(throat.Hertz, throat.Mouth).Room(0.3, 0.08)),
        .. from told in Told
           let throat = Throats.First(throat => throat.Family == Guide)
           select new Effect($"call-{Number(Guide, told.Line)}", -9, () => Tell(told.Words, throat.Hertz, throat.Mouth).Room(0.3, 0.08)),
    ];

    /// <summary>Every call has one number, which follows from who calls.</summary>
    public static IEnumerable<(string Name, int Number)> Numbers =>
        from line in (from throat in Throats from line in Lines select Number(throat.Family, line.Line)).Concat(Told.Select(told => Number(Guide, told.Line)))
        select ($"call-{line}", line);

    static int Number(int family, int line) => family * 100 + line;

    /// <summary>One word after the other; the last one before a breath is held.</summary>
    static Clip Tell(string text, double hertz, double mouth)
    {
        const double Short = 0.13, Held = 0.24, Pause = 0.16, Overlap = 0.02;
        var (told, time, words) = (new Clip([]), 0.0, text.Split(' '));
        foreach (var (i, word) in words.Index())
        {
            if (word == "-")
            {
                time += Pause;
                continue;
            }
            var (height, seconds) = (hertz * Math.Pow(2, int.Parse(word[1..], CultureInfo.InvariantCulture) / 12.0), i + 1 == words.Length || words[i + 1] == "-" ? Held : Short);
            var shape = word[0] switch { 'a' => Ah, 'e' => Eh, 'i' => Ee, 'o' => Oh, _ => Uh };
            told += Vowel(shape, mouth, new Line(height * 0.96).To(height * 1.04, seconds * 0.4).To(height * 0.95, seconds * 0.6), seconds).At(time);
            time += seconds - Overlap;
        }
        return told;
    }

    static Clip Breath(double seconds) => Noise(seconds, 5).Band(1900, 0.8).Swell(seconds, 0.7).Level(-10);

    static Clip Vowel((double First, double Second, double Third) shape, double mouth, Line pitch, double seconds)
    {
        var throat = Tone(pitch, seconds, Sharp, 0.006) + Noise(seconds, 3).Level(-24);
        return (throat.Band(shape.First * mouth, 4) + throat.Band(shape.Second * mouth, 6).Level(-2) + throat.Band(shape.Third * mouth, 7).Level(-9) + throat.Low(shape.First * 0.7).Level(-12))
            .Drive(1.3).Swell(seconds, 0.22);
    }
}
