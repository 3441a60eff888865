namespace Builder.Sound;

/// <summary>A sound being made. Each step gives a new one, so that a layer can be used twice.</summary>
public sealed class Clip(float[] samples)
{
    public float[] Samples => samples;

    /// <summary>Both at once.</summary>
    public static Clip operator +(Clip a, Clip b)
    {
        var sum = new float[Math.Max(a.Samples.Length, b.Samples.Length)];
        a.Samples.CopyTo(sum, 0);
        for (var i = 0; i < b.Samples.Length; i++)
            sum[i] += b.Samples[i];
        return new(sum);
    }

    public Clip At(double seconds) => new([.. new float[Pcm.Samples(seconds)], .. samples]);
    public Clip Level(double decibels) => Each((s, _) => s * Pcm.Gain(decibels));
    public Clip Drive(double amount) => Each((s, _) => Math.Tanh(s * amount) / Math.Tanh(amount));

    /// <summary>Comes in, stays, and dies away to a thousandth.</summary>
    public Clip Fade(double attack, double hold, double decay) => Each((s, time) => s *
        (time < attack ? Math.Sin(Math.PI / 2 * time / attack) : Math.Exp(-6.9 * Math.Max(0, time - attack - hold) / decay)));

    /// <summary>Grows and falls like a wave of the sea; what is past its end is silent.</summary>
    public Clip Swell(double seconds, double top = 0.5) => Each((s, time) =>
    {
        var share = Math.Min(1, time / seconds);
        var turned = share < top ? share / top : (1 - share) / (1 - top);
        return s * Math.Pow(Math.Sin(Math.PI / 2 * turned), 2);
    });

    public Clip Tremble(Line hertz, double depth)
    {
        var phase = 0.0;
        return Each((s, time) => s * (1 - depth / 2 + depth / 2 * Math.Cos(phase += 2 * Math.PI * hertz.At(time) / Pcm.Rate)));
    }

    /// <summary>Flickers at random, as fire and leaves do.</summary>
    public Clip Flicker(double hertz, double depth)
    {
        var random = new Random(3);
        double target = 1, now = 1;
        return Each((s, _) =>
        {
            if (random.NextDouble() < hertz / Pcm.Rate)
                target = 1 - depth * random.NextDouble();
            now += (target - now) * Math.Min(1, 8 * hertz / Pcm.Rate);
            return s * now;
        });
    }

    public Clip Low(Line hertz, double ring = 0.7) => Filter(hertz, ring, (low, _, _) => low);
    public Clip Band(Line hertz, double ring = 1.5) => Filter(hertz, ring, (_, band, _) => band / ring);
    public Clip High(Line hertz) => Filter(hertz, 0.7, (_, _, high) => high);

    public Clip Room(double seconds, double wet = 0.25)
    {
        var reverb = new Reverb(seconds, 0.7, 0.6);
        var longer = new Clip([.. samples, .. new float[Pcm.Samples(seconds * 0.8)]]);
        return longer.Each((s, _) => s + wet * reverb.Next((float)s).Left);
    }

    /// <summary>Trims what nobody hears, smooths both ends, and sets the peak.</summary>
    public float[] Finish(double peak, double longest)
    {
        var clean = High(45).Samples;
        var floor = Pcm.Peak(clean) * 0.0015;
        var end = Math.Max(Array.FindLastIndex(clean, s => Math.Abs(s) > floor) + 1, Pcm.Samples(0.06));
        Array.Resize(ref clean, Math.Min(end, Pcm.Samples(longest)));
        var (rise, fall) = (Pcm.Samples(0.001), Math.Min(Pcm.Samples(0.4), clean.Length / 5));
        for (var i = 0; i < rise; i++)
            clean[i] *= (float)i / rise;
        for (var i = 0; i < fall; i++)
            clean[^(i + 1)] *= (float)i / fall;
        Pcm.Scale(clean, Pcm.Gain(peak) / Pcm.Peak(clean));
        return clean;
    }

    /// <summary>Lets the end run over into the beginning, so that the sound can go round, and sets the peak.</summary>
    public float[] Close(double peak)
    {
        var seam = samples.Length / 4;
        var ring = samples[..^seam];
        for (var i = 0; i < seam; i++)
        {
            var turn = Math.PI / 2 * i / seam; // two noises keep their loudness when their squares add up to one
            ring[i] = (float)(ring[i] * Math.Sin(turn) + samples[ring.Length + i] * Math.Cos(turn));
        }
        Pcm.Scale(ring, Pcm.Gain(peak) / Pcm.Peak(ring));
        return ring;
    }

    Clip Each(Func<double, double, double> change)
    {
        var changed = new float[samples.Length];
        for (var i = 0; i < changed.Length; i++)
            changed[i] = (float)change(samples[i], (double)i / Pcm.Rate);
        return new(changed);
    }

    // A filter whose corner may move while the sound runs through it.
    Clip Filter(Line hertz, double ring, Func<double, double, double, double> pick)
    {
        double low = 0, band = 0;
        return Each((s, time) =>
        {
            var g = Math.Tan(Math.PI * Math.Min(hertz.At(time), 18000) / Pcm.Rate);
            var high = (s - (1 / ring + g) * band - low) / (1 + g / ring + g * g);
            var middle = g * high + band;
            var under = g * middle + low;
            (band, low) = (g * high + middle, g * middle + under);
            return pick(under, middle, high);
        });
    }
}
