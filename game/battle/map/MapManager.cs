using Game.Battle.Map.Gimmick;
using Korvid.Math;

namespace Game.Battle.Map;

/// <summary>The squares by their numbers, what stands on them and what is in reach. The last number is the place off the field.</summary>
public sealed partial class MapManager(int rows, int columns)
{
    public int Rows => rows;

    public int Columns => columns;

    /// <summary>Squares on the field.</summary>
    public int Count => rows * columns;

    /// <summary>x: column, y: row, everywhere.</summary>
    public Point GetCalcPointFromIndex(int square) => new(square % columns, square / columns);

    public int GetCalcIndexFromPoint(Point point) => point.x + point.y * columns;

    public bool IsState(int square, MapStatusData.State flag) => throw new NotImplementedException();

    /// <summary>On the field, and nobody and nothing stands there.</summary>
    public bool IsCanMovePoint(int square) => square >= 0 && square < Count
        && !IsState(square, MapStatusData.State.Player) && !IsState(square, MapStatusData.State.Enemy) && !IsState(square, MapStatusData.State.Gimmick);

    public bool IsCanMovePoint(Point point) =>
        point.x >= 0 && point.x < columns && point.y >= 0 && point.y < rows && IsCanMovePoint(GetCalcIndexFromPoint(point));

    public void SetState(int square, MapStatusData.State flag) => throw new NotImplementedException();

    public void RemoveStateAll(MapStatusData.State flag) => throw new NotImplementedException();

    /// <summary>In the order of squares.</summary>
    public List<int> GetRange(MapStatusData.State flag) => throw new NotImplementedException();

    /// <summary>The AI's trials take one and give it back.</summary>
    public MapStatusData[] BackupRangeStatus() => throw new NotImplementedException();

    public void RestoreRangeStatus(MapStatusData[] status) => throw new NotImplementedException();

    /// <summary>Puts a thing with its body onto the field; null for a kind that nobody knows.</summary>
    public GimmickBase? AddGimmick(GimmickBase.CreateGimmickInfo placement, Character body) => throw new NotImplementedException();

    public GimmickBase? FindGimmick(int square) => throw new NotImplementedException();

    public void UpdateCharaPosition() => throw new NotImplementedException();
}
