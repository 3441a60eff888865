namespace Game.Framework;

/// <summary>How much is left of something large, as gauges and rules read it.</summary>
public static class LongValueStatus
{
    const double Least = 0.000001;
    const double Most = 0.999999;

    /// <summary>The share, 1 only when nothing is missing and 0 only below zero.</summary>
    public static float CalcRate(long value, long maximum)
    {
        if (value == maximum)
            return 1;
        var share = value == 0 || maximum == 0 ? 0 : value / (double)maximum;
        if (share < 0)
            return 0;
        return (float)(share is > Most and < 1 ? Most : Math.Max(Least, share));
    }

    public static float CalcPercentage(long value, long maximum) => CalcRate(value, maximum) * 100;
}
