using System.Globalization;

namespace Game.Framework;

/// <summary>Numbers as players read them, with their thousands apart. Small ones are made once: lists write thousands of them while they scroll.</summary>
public static class NumberText
{
    static readonly string?[] Known = new string?[10_000];

    static readonly string?[] KnownGains = new string?[100];

    static readonly string?[] KnownTimes = new string?[1_000];

    public static string Of(long number) => (ulong)number < (ulong)Known.Length ? Known[number] ??= Write(number) : Write(number);

    /// <summary>"+3"; nothing for 0 and below.</summary>
    public static string Gain(int number) =>
        number <= 0 ? "" : number < KnownGains.Length ? KnownGains[number] ??= $"+{number}" : $"+{Of(number)}";

    /// <summary>"×3"; nothing for 0 and below.</summary>
    public static string Times(int number) =>
        number <= 0 ? "" : number < KnownTimes.Length ? KnownTimes[number] ??= $"×{number}" : $"×{Of(number)}";

    static string Write(long number) => number.ToString("N0", CultureInfo.InvariantCulture);
}
