namespace Game.Production;

/// <summary>A square, and the way that somebody on it looks.</summary>
public readonly record struct Location(Point Point, bool FacesRight)
{
    public const int OnSame = 0;
    public const int OnFront = 1;
    public const int OnBack = -1;
    public const int OnLeft = 10;
    public const int OnRight = -10;

    /// <summary>Whether the other square lies before or behind this one.</summary>
    public int CheckFrontOrBack(Location other) => Turn(Math.Sign(Point.x - other.Point.x)) * OnFront;

    /// <summary>Whether the other square lies to the left or to the right; rows grow towards the viewer.</summary>
    public int CheckLeftOrRight(Location other) => Turn(Math.Sign(other.Point.y - Point.y)) * OnLeft;

    public bool IsSame(Location other) => Point == other.Point;

    /// <summary>The answer for one who looks to the left holds for the other the other way round.</summary>
    int Turn(int answer) => FacesRight ? -answer : answer;
}
