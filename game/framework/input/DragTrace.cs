namespace Game.Framework;

/// <summary>The last places that the pointer went through, with the time of each.</summary>
sealed class DragTrace
{
    const int Longest = 20;
    const int LastStretch = 5;

    readonly List<(Vector2 Place, float Seconds)> points = new(Longest + 1);

    public Vector2 Way => WayFrom(0);

    public float Seconds => points.Sum(static point => point.Seconds);

    /// <summary>How much the end of the movement agrees with the whole of it: 1 is the same direction, 0 no movement.</summary>
    public float Steadiness => Vector2.Dot(Direction(Way), Direction(WayFrom(points.Count - LastStretch)));

    public void Clear() => points.Clear();

    public void Add(Vector2 place)
    {
        points.Add((place, Live.Clock.Delta));
        if (points.Count > Longest)
            points.RemoveAt(0);
    }

    Vector2 WayFrom(int index) => points.Count == 0 ? Vector2.Zero : points[^1].Place - points[int.Max(index, 0)].Place;

    static Vector2 Direction(Vector2 way) => way == Vector2.Zero ? way : Vector2.Normalize(way);
}
