namespace Builder.Scenery;

/// <summary>
/// The camera of battles: it looks 50 degrees down at the middle of the board. Distances are tile sizes;
/// x goes right, z away from the player, height up. Scenery uses it too, so that stones and tiles agree.
/// </summary>
readonly struct BattleView(SKRect where)
{
    const float Tilt = 50 * MathF.PI / 180, Away = 14.4f, Lens = 1735, Spacing = 1.06f;

    // The board always fits, so a wider rectangle does not enlarge it.
    readonly float scale = Math.Min(where.Width / 900, where.Height / 1600);

    public static readonly BattleView Full = new(new SKRect(0, 0, 960, 1600));

    public SKPoint Point(float x, float z, float height = 0)
    {
        var far = Away + z * MathF.Cos(Tilt) - height * MathF.Sin(Tilt);
        var up = z * MathF.Sin(Tilt) + height * MathF.Cos(Tilt);
        return new(where.MidX + scale * Lens * x / far, where.Top + where.Height * 0.474f - scale * Lens * up / far);
    }

    /// <summary>How many pixels a tile size takes there.</summary>
    public float Size(float z) => scale * Lens / (Away + z * MathF.Cos(Tilt));

    public static (float X, float Z) Middle(int row, int column) => ((column - 2.5f) * Spacing, (2 - row) * Spacing);
}
