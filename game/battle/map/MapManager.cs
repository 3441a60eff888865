namespace Game.Battle;

/// <summary>The squares by their numbers, what stands on them and what is in reach. The last number is the place off the field.</summary>
public sealed partial class MapManager(int rows, int columns)
{
    const MapStatusData.State Standing = MapStatusData.State.Player | MapStatusData.State.Enemy | MapStatusData.State.Gimmick;

    MapStatusData[] squares = new MapStatusData[rows * columns + 1];

    public required BattleController Battle { get; init; }

    public int Rows => rows;

    public int Columns => columns;

    /// <summary>Squares on the field.</summary>
    public int Count => rows * columns;

    /// <summary>x: column, y: row, everywhere.</summary>
    public Point GetCalcPointFromIndex(int square) => new(square % columns, square / columns);

    public int GetCalcIndexFromPoint(Point point) => point.x + point.y * columns;

    /// <summary>Whether a square is any of these.</summary>
    public bool IsState(int square, MapStatusData.State flag) => (squares[square].Flags & flag) != 0;

    /// <summary>On the field, and nobody and nothing stands there.</summary>
    public bool IsCanMovePoint(int square) => square >= 0 && square < Count && !IsState(square, Standing);

    public bool IsCanMovePoint(Point point) => IsOnMap(point) && IsCanMovePoint(GetCalcIndexFromPoint(point));

    public void SetState(int square, MapStatusData.State flag) => squares[square].Flags |= flag;

    public void RemoveStateAll(MapStatusData.State flag)
    {
        for (var square = 0; square < squares.Length; square++)
            squares[square].Flags &= ~flag;
    }

    /// <summary>In the order of squares.</summary>
    public List<int> GetRange(MapStatusData.State flag) => Enumerable.Range(0, Count).Where(square => IsState(square, flag)).ToList();

    /// <summary>Notes anew where everybody stands. Whoever can be walked over takes up no room.</summary>
    public void UpdateCharaPosition()
    {
        RemoveStateAll(Standing);
        foreach (var unit in Battle.GetCharaManager().GetAll().Where(unit => !unit.IsGimmick && unit.GetPosIndex() >= 0))
            SetState(unit.GetPosIndex(), unit.IsPlayer ? MapStatusData.State.Player : MapStatusData.State.Enemy);
        foreach (var gimmick in gimmicks.Where(gimmick => !gimmick.IsPassable && gimmick.GetPosIndex() >= 0))
            SetState(gimmick.GetPosIndex(), MapStatusData.State.Gimmick);
    }
}
