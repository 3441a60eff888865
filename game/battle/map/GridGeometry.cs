namespace Game.Battle;

/// <summary>Turns what is described for one direction.</summary>
public static class GridGeometry
{
    /// <summary>Turns an offset by quarters of a circle, clockwise as one looks at the field.</summary>
    public static Point Turn(Point offset, int quarters) => (quarters & 3) switch
    {
        1 => new(-offset.y, offset.x),
        2 => new(-offset.x, -offset.y),
        3 => new(offset.y, -offset.x),
        _ => offset,
    };
}
