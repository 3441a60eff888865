using System.Globalization;

namespace Game.Story;

/// <summary>
/// A layer that shakes while its page stands. Written as layers / seconds / strength x,y / swings a second / spread in
/// degrees / whole units / dies down / rounds, -1 for no end: "BG,CHA/0.5/10,5/20/90/0/1/2". An "&amp;" joins several.
/// </summary>
public sealed record Shake(ShakeTarget Target, float Duration, Vector3 Strength, Shaking Kind, int Loop)
{
    const int Fields = 8;

    static readonly Dictionary<string, ShakeTarget> Targets = new()
    {
        ["BG"] = ShakeTarget.Background,
        ["CHA"] = ShakeTarget.Character,
        ["STI"] = ShakeTarget.StillImage,
        ["STIF"] = ShakeTarget.StillFullSC,
    };

    /// <summary>What can't be read is left out.</summary>
    public static List<Shake> Parse(string text) => [.. text.Split('&').SelectMany(ParsePattern)];

    static IEnumerable<Shake> ParsePattern(string pattern)
    {
        var fields = pattern.Split('/');
        if (fields.Length < Fields
            || !TryRead(fields[1], out var seconds) || !TryReadStrength(fields[2], out var strength) || !TryRead(fields[3], out var swings)
            || !TryRead(fields[4], out var spread) || !TryRead(fields[5], out var snaps) || !TryRead(fields[6], out var fades) || !TryRead(fields[7], out var rounds))
            return [];
        return fields[0].Split(',').Where(Targets.ContainsKey)
            .Select(code => new Shake(Targets[code], seconds, strength, new Shaking(swings, spread, snaps > 0, fades > 0), (int)rounds));
    }

    static bool TryReadStrength(string text, out Vector3 strength)
    {
        var parts = text.Split(',');
        strength = Vector3.Zero;
        if (parts.Length < 2)
            return true;
        var canBeRead = TryRead(parts[0], out var x) & TryRead(parts[1], out var y);
        strength = new Vector3(x, y, 1);
        return canBeRead;
    }

    static bool TryRead(string text, out float number) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
}

public enum ShakeTarget
{
    Background = 1,
    Character = 2,
    StillImage = 3,

    /// <summary>Pictures that fill the screen lie in the background.</summary>
    StillFullSC = 4,
}
