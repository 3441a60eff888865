namespace Builder.Sound;

/// <summary>What a struck thing is made of: its overtones with their strength and how long each rings.</summary>
public sealed record Material(params (double Ratio, double Strength, double Life)[] Modes)
{
    public static readonly Material
        Wood = new((1, 1, 1), (2.57, 0.5, 0.4), (4.95, 0.25, 0.2)),
        Bell = new((1, 1, 1), (2.01, 0.35, 0.7), (2.76, 0.3, 0.45), (5.4, 0.2, 0.25), (8.93, 0.08, 0.12)),
        Metal = new((1, 0.7, 1), (1.47, 1, 0.8), (2.09, 0.8, 0.7), (2.56, 0.6, 0.6), (3.39, 0.5, 0.45), (4.71, 0.4, 0.3)),
        Skin = new((1, 1, 1), (1.59, 0.55, 0.5), (2.14, 0.4, 0.4), (2.65, 0.25, 0.3)),
        Glass = new((1, 1, 1), (2.32, 0.4, 0.6), (4.25, 0.3, 0.35), (6.63, 0.15, 0.2));
}

/// <summary>Where sounds begin: tones, noise, a plucked string, a struck thing.</summary>
public static class Source
{
    public static readonly double[]
        Pure = [1],
        Soft = [1, 0.25, 0.12, 0.05],
        Hollow = [1, 0, 0.33, 0, 0.2, 0, 0.14, 0, 0.11],
        Sharp = [.. Enumerable.Range(1, 28).Select(n => 1.0 / n)];

    public static double Hertz(string note) => Pcm.Hertz(Pitch.Key(note));

    public static Clip Tone(Line pitch, double seconds, double[]? overtones = null, double sway = 0)
    {
        overtones ??= Pure;
        var phase = 0.0;
        return Make(seconds, time =>
        {
            var hertz = pitch.At(time) * (1 + sway * Math.Sin(2 * Math.PI * 5.6 * time) * Math.Min(1, time * 4));
            phase += 2 * Math.PI * hertz / Pcm.Rate;
            var sum = 0.0;
            for (var n = 1; n <= overtones.Length && n * hertz < 17000; n++)
                sum += overtones[n - 1] * Math.Sin(n * phase);
            return sum;
        });
    }

    public static Clip Noise(double seconds, int seed = 1)
    {
        var random = new Random(seed);
        return Make(seconds, _ => random.NextDouble() * 2 - 1);
    }

    /// <summary>Noise runs round a loop as long as one wave and loses treble each time: a plucked string.</summary>
    public static Clip Pluck(double hertz, double seconds, double bright = 0.5, double damp = 0.998)
    {
        var random = new Random((int)hertz);
        var exact = Pcm.Rate / hertz - 0.5;
        var line = new double[(int)exact];
        var dull = 0.0;
        for (var i = 0; i < line.Length; i++)
            line[i] = dull += (0.15 + 0.85 * bright) * (random.NextDouble() * 2 - 1 - dull);
        var mean = line.Average();
        for (var i = 0; i < line.Length; i++)
            line[i] -= mean;

        // A whole number of samples would be out of tune; an all-pass step adds the missing fraction.
        var fraction = exact - line.Length;
        var bend = (1 - fraction) / (1 + fraction);
        double before = 0, held = 0, passed = 0;
        var at = 0;
        return Make(seconds, _ =>
        {
            var now = line[at];
            var mixed = damp * (now + before) / 2;
            before = now;
            var output = bend * mixed + held - bend * passed;
            (held, passed) = (mixed, output);
            line[at] = output;
            at = (at + 1) % line.Length;
            return now;
        });
    }

    /// <param name="life">Seconds until the lowest overtone has died away.</param>
    public static Clip Strike(Material material, double hertz, double life) => Make(life, time =>
        material.Modes.Where(m => m.Ratio * hertz < 17000).Sum(m =>
            m.Strength * Math.Sin(2 * Math.PI * m.Ratio * hertz * time) * Math.Exp(-6.9 * time / (life * m.Life))));

    static Clip Make(double seconds, Func<double, double> sample)
    {
        var samples = new float[Pcm.Samples(seconds)];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (float)sample((double)i / Pcm.Rate);
        return new(samples);
    }
}
