using static Game.Battle.MapStatusData.State;

namespace Game.Battle;

// Where units can go.
public sealed partial class MapManager
{
    const MapStatusData.State Reach = MoveRange | MoveRangeDisplay | CommandRange | CommandEffectRange | CommandEffectRangeTarget | MoveStartPos | MovingPos;

    static readonly Point[] Steps = [new(0, -1), new(0, 1), new(-1, 0), new(1, 0)];

    public bool IsOnMap(Point point) => point.x >= 0 && point.x < columns && point.y >= 0 && point.y < rows;

    /// <summary>Steps from one square to another.</summary>
    public int GetDistance(int from, int to)
    {
        var offset = GetCalcPointFromIndex(to) - GetCalcPointFromIndex(from);
        return Math.Abs(offset.x) + Math.Abs(offset.y);
    }

    /// <summary>Nothing is in reach any more.</summary>
    public void ResetStatus() => RemoveStateAll(Reach);

    public void ClearAllState() => Array.Clear(squares);

    /// <summary>Marks the squares to which a unit can go, its own among them. It passes its own people, but can't stay on their squares.</summary>
    public void UpdateMoveRange(Character unit, int start)
    {
        SetState(start, MoveStartPos | MoveRange | MoveRangeDisplay);
        var friends = unit.IsPlayer ? Player : Enemy;
        var known = new HashSet<int> { start };
        List<int> edge = [start];
        for (var move = unit.Enhanced.TotalMove(unit); move > 0 && edge.Count > 0; move--)
        {
            edge = [.. edge.SelectMany(Beside).Where(square => known.Add(square) && IsPassable(square, friends))];
            foreach (var square in edge)
                SetState(square, IsState(square, friends) ? MoveRangeDisplay : MoveRange | MoveRangeDisplay);
        }
    }

    /// <summary>Whether things leave a way open between two squares, however long it is. Units don't stand there for ever.</summary>
    public bool IsConnected(int from, int to)
    {
        var known = new HashSet<int> { from };
        for (List<int> edge = [from]; edge.Count > 0 && !known.Contains(to);)
            edge = [.. edge.SelectMany(Beside).Where(square => !IsState(square, MapStatusData.State.Gimmick) && known.Add(square))];
        return known.Contains(to);
    }

    IEnumerable<int> Beside(int square) => Steps.Select(step => GetCalcPointFromIndex(square) + step).Where(IsOnMap).Select(GetCalcIndexFromPoint);

    bool IsPassable(int square, MapStatusData.State friends) => !IsState(square, Standing & ~friends);
}
