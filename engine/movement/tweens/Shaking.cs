namespace Engine;

/// <summary>How a thing shakes.</summary>
/// <param name="SwingsPerSecond">How often it changes direction.</param>
/// <param name="Spread">Degrees by which each swing may miss the exact opposite of the last one.</param>
/// <param name="Snaps">Whether it stands on whole numbers only.</param>
/// <param name="Fades">Whether it grows weaker towards the end.</param>
public sealed record Shaking(float SwingsPerSecond = 10, float Spread = 90, bool Snaps = false, bool Fades = true)
{
    /// <summary>Draws the swings; the result gives the offset at a share of the time, and ends at none.</summary>
    internal Func<float, Vector3> Draw(Vector3 strength, double seconds)
    {
        var stops = new Vector3[Math.Max(2, (int)(SwingsPerSecond * seconds)) + 1];
        var chance = Live.Stage.Chance;
        var angle = chance.NextSingle() * 360;
        for (var i = 1; i < stops.Length - 1; i++)
        {
            angle += 180 + (chance.NextSingle() * 2 - 1) * Spread;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            var force = Fades ? 1 - (float)i / (stops.Length - 1) : 1;
            stops[i] = new Vector3(cos, sin, i % 2 == 0 ? 1 : -1) * strength * force;
        }
        return share => Between(stops, share);
    }

    Vector3 Between(Vector3[] stops, float share)
    {
        var place = Math.Clamp(share, 0, 1) * (stops.Length - 1);
        var last = Math.Min((int)place, stops.Length - 2);
        var offset = Vector3.Lerp(stops[last], stops[last + 1], Ease.OutQuad.At(place - last));
        return Snaps ? new Vector3(MathF.Round(offset.X), MathF.Round(offset.Y), MathF.Round(offset.Z)) : offset;
    }
}
