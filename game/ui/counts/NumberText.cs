namespace Game.UI;

/// <summary>Numbers as texts that are made once: lists write thousands of them while they scroll.</summary>
static class NumberText
{
    static readonly string?[] Known = new string?[10_000];

    static readonly string?[] KnownGains = new string?[100];

    static readonly string?[] KnownTimes = new string?[1_000];

    public static string Of(int number) => (uint)number < Known.Length ? Known[number] ??= number.ToString() : number.ToString();

    /// <summary>"+3"; nothing for 0 and below.</summary>
    public static string Gain(int number) =>
        number <= 0 ? "" : number < KnownGains.Length ? KnownGains[number] ??= $"+{number}" : $"+{number}";

    /// <summary>"×3"; nothing for 0 and below.</summary>
    public static string Times(int number) =>
        number <= 0 ? "" : number < KnownTimes.Length ? KnownTimes[number] ??= $"×{number}" : $"×{number}";
}
