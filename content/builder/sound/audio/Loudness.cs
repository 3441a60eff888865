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

    /// <summary>The energy of each 0.4 s, a quarter of that apart. Every sample counts in the blocks that it lies in, so that long pieces need no copy.</summary>
    static double[] Blocks(float[][] channels)
    {
        const int Overlap = 4;
        var size = Pcm.Samples(0.4);
        var step = size / Overlap;
        var blocks = new double[Math.Max(1, (channels[0].Length - size) / step + 1)];
        foreach (var channel in channels)
        {
            var (shelf, pass) = (Biquad.HighShelf(1682, 4), Biquad.HighPass(38, 0.5));
            for (var i = 0; i < channel.Length; i++)
            {
                var sample = pass.Next(shelf.Next(channel[i]));
                for (var block = Math.Max(0, i / step - Overlap + 1); block <= i / step && block < blocks.Length; block++)
                    blocks[block] += sample * sample;
            }
        }
        return Array.ConvertAll(blocks, energy => energy / size);
    }

    static double Mean(IEnumerable<double> values) => values.DefaultIfEmpty(0).Average();
    static double Power(double level) => Math.Pow(10, (level + 0.691) / 10);
    static double Level(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);
}
