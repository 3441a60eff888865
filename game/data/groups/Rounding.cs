namespace Game.Data;

/// <summary>
/// How the rules round what units gain: down, and in single precision. What was summed in double precision is narrowed
/// first, which mends sums such as 649.9999999999999.
/// </summary>
static class Rounding
{
    public static int Floor(double value) => (int)MathF.Floor((float)value);

    /// <summary>A share of a value, in percent.</summary>
    public static int Percent(int value, int percent) => (int)MathF.Floor((float)(value * percent) * 0.01f);
}
