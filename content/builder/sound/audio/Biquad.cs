/*
 * Filters one stream of samples, one at a time. The factories work out coefficients for a corner
 * frequency at Pcm.Rate, the constructor divides them by a0, and Next runs them. Because z1 and z2
 * carry the past from sample to sample, each channel needs its own instance, fed in order.
 */
namespace Builder.Sound;

/// <summary>A second-order filter, used to weigh loudness and to tidy the mix.</summary>
public sealed class Biquad
{
    readonly double b0, b1, b2, a1, a2;
    double z1, z2;

    Biquad(double b0, double b1, double b2, double a0, double a1, double a2) =>
        (this.b0, this.b1, this.b2, this.a1, this.a2) = (b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);

    public static Biquad HighPass(double hertz, double q = 0.7071)
    {
        var (cos, alpha) = Angles(hertz, q);
        return new((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Biquad HighShelf(double hertz, double decibels)
    {
        var (cos, alpha) = Angles(hertz, 0.7071);
        // Half the gain in decibels, as it counts twice at the top: for 4 dB a is 1.259, and a * a
        // is 1.585.
        var a = Math.Pow(10, decibels / 40);
        var root = 2 * Math.Sqrt(a) * alpha;
        return new(
            a * (a + 1 + (a - 1) * cos + root), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - root),
            a + 1 - (a - 1) * cos + root, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - root);
    }

    public float Next(float input)
    {
        var output = b0 * input + z1;
        // z1 takes the old z2, so it must be set before z2 changes.
        z1 = b1 * input - a1 * output + z2;
        z2 = b2 * input - a2 * output;
        return (float)output;
    }

    static (double Cos, double Alpha) Angles(double hertz, double q)
    {
        var angle = 2 * Math.PI * hertz / Pcm.Rate;
        return (Math.Cos(angle), Math.Sin(angle) / (2 * q));
    }
}
