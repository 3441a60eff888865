/*
 * Fixes the sample rate and converts seconds, decibels and key numbers for the filters, effects
 * and encoder.
 */
namespace Builder.Sound;

/// <summary>What every part of the program agrees on about samples.</summary>
public static class Pcm
{
    public const int Rate = 44100;

    /// <summary>
    /// Cuts off fractions: 0.001 s is 44 samples, not 44.1.
    /// </summary>
    public static int Samples(double seconds) => (int)(seconds * Rate);
    public static double Gain(double decibels) => Math.Pow(10, decibels / 20);
    /// <summary>
    /// The lower bound keeps silence finite, at -180 dB.
    /// </summary>
    public static double Decibels(double gain) => 20 * Math.Log10(Math.Max(gain, 1e-9));
    /// <summary>
    /// Key 69 is 440 Hz; twelve keys more double it.
    /// </summary>
    public static double Hertz(double key) => 440 * Math.Pow(2, (key - 69) / 12);

    public static double Peak(float[] samples)
    {
        var peak = 0f;
        foreach (var sample in samples)
            peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }

    public static void Scale(float[] samples, double gain)
    {
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= (float)gain;
    }
}
