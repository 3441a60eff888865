namespace Game.Net;

/// <summary>The number by which players tell each other who they are. It doesn't show how many players there are.</summary>
public static class DisplayId
{
    const int Multiplier = 37;
    const int Addend = 100_000_000;

    public static int Of(string memberId) => unchecked(Read(memberId) * Multiplier + Addend);

    public static string ToMemberId(string displayId) => (unchecked(Read(displayId) - Addend) / Multiplier).ToString();

    static int Read(string text) => int.TryParse(text, out var number) ? number : 0;
}
