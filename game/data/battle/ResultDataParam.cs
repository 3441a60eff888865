namespace Game.Data;

/// <summary>Who fell in one wave. The battle save keeps it.</summary>
public sealed class ResultDataParam
{
    public List<long> deadPlayerCharaList = [];     // units
    public List<long> deadEnemyCharaList = [];      // monsters

    internal ResultDataParam Clone() => new() { deadPlayerCharaList = [.. deadPlayerCharaList], deadEnemyCharaList = [.. deadEnemyCharaList] };
}
