namespace Builder.Sound;

/// <summary>Loudness as the ear weighs it: treble counts more, deep bass less.</summary>
public static class Loudness
{
    /// <summary>Of the whole, leaving out what is much softer than the rest.</summary>
    public static double Integrated(params float[][] channels)
    {
        var blocks = Blocks(channels);
        var floor = Mean(blocks.Where(b => b > Power(-70))) / 10;
        return Level(Mean(blocks.Where(b => b > floor)));
    }

    /// <summary>Of the loud moments: what a listener takes for the loudness of one player.</summary>
    public static double Foreground(params float[][] channels)
    {
        var blocks = Blocks(channels);
        var loudest = blocks.Max();
        var sounding = blocks.Where(b => b > loudest / 1000).Order().ToArray();
        return sounding.Length == 0 ? -99 : Level(sounding[(int)(sounding.Length * 0.9)]);
    }

    static double[] Blocks(float[][] channels)
    {
        var size = Pcm.Samples(0.4);
        var weighted = channels.Select(Weigh).ToArray();
        var count = Math.Max(1, (channels[0].Length - size) / (size / 4) + 1);
        return Enumerable.Range(0, count).Select(i => weighted.Sum(c => Energy(c, i * (size / 4), size))).ToArray();
    }

    static float[] Weigh(float[] samples) =>
        Biquad.HighPass(38, 0.5).Run(Biquad.HighShelf(1682, 4).Run(samples));

    static double Energy(float[] samples, int start, int size)
    {
        var sum = 0.0;
        for (var i = start; i < Math.Min(start + size, samples.Length); i++)
            sum += samples[i] * samples[i];
        return sum / size;
    }

    static double Mean(IEnumerable<double> values) => values.DefaultIfEmpty(0).Average();
    static double Power(double level) => Math.Pow(10, (level + 0.691) / 10);
    static double Level(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);
}
