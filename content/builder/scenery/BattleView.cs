namespace Builder.Scenery;

/// <summary>
/// The camera of battles: it looks 50 degrees down at the middle of the board. Distances are tile sizes;
/// x goes right, z away from the player, height up. Scenery is painted with it, so that stones and tiles agree.
/// </summary>
static class BattleView
{
    const float Tilt = 50 * MathF.PI / 180, Away = 14.4f, Lens = 1735;

    static readonly SKPoint Middle = new(480, 758.4f);

    public static SKPoint Point(float x, float z, float height = 0)
    {
        var far = Away + z * MathF.Cos(Tilt) - height * MathF.Sin(Tilt);
        var up = z * MathF.Sin(Tilt) + height * MathF.Cos(Tilt);
        return new(Middle.X + Lens * x / far, Middle.Y - Lens * up / far);
    }

    /// <summary>Lays what is drawn flat, a tile a unit with the far edge up, onto the ground of a picture.</summary>
    public static SKMatrix Ground(float scale) => new(
        Lens * scale, -Middle.X * MathF.Cos(Tilt) * scale, Middle.X * Away * scale,
        0, (Lens * MathF.Sin(Tilt) - Middle.Y * MathF.Cos(Tilt)) * scale, Middle.Y * Away * scale,
        0, -MathF.Cos(Tilt), Away);

    /// <summary>How many pixels a tile size takes there.</summary>
    public static float Size(float z) => Lens / (Away + z * MathF.Cos(Tilt));
}
