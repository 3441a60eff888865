namespace Engine;

/// <summary>Where something stands in its rectangle.</summary>
public enum Alignment
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

static class Alignments
{
    /// <summary>The free space on the left and below, as shares of all there is.</summary>
    public static Vector2 Shares(this Alignment alignment) => new((int)alignment % 3 / 2f, 1 - (int)alignment / 3 / 2f);
}
