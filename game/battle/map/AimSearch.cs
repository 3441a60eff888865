namespace Game.Battle;

/// <summary>What a unit's commands could do from a square. Everybody who chooses an aim chooses among these.</summary>
public static class AimSearch
{
    /// <summary>Every aim of a command, in the order of squares, as if the unit stood on the square.</summary>
    public static List<Aim> FindAll(Character unit, int slot, int from) =>
        FindAll(unit, slot, from, unit.Battle.GetCharaManager().GetCommandTargetByFaction(unit, slot));

    /// <param name="targets">All whom the command could hit, wherever they stand.</param>
    public static List<Aim> FindAll(Character unit, int slot, int from, List<Character> targets)
    {
        var map = unit.Battle.GetMapManager();
        if (unit.Commands.getCommand(slot) is not { } command || from < 0 || from >= map.Count)
            return [];
        return [.. GetCommandRange(map, command, from).Select(aim => Find(unit, command, from, aim, targets))];
    }

    /// <summary>What the command does when it is aimed at this square.</summary>
    public static Aim Find(Character unit, int slot, int from, int aim) =>
        Find(unit, unit.Commands.getCommand(slot)!, from, aim, unit.Battle.GetCharaManager().GetCommandTargetByFaction(unit, slot));

    /// <summary>The squares at which a command can be aimed. Nothing stands in its way. Whoever helps one from afar can help himself.</summary>
    public static IEnumerable<int> GetCommandRange(MapManager map, Character_command command, int from)
    {
        if (command.IsMyCenterCommand())
            return [from];
        var nearest = command.IsOneTargetCommand() && !command.IsNoneTargetMeCommand() ? 0 : 1;
        return Enumerable.Range(0, map.Count).Where(square => map.GetDistance(from, square) is var steps && steps >= nearest && steps <= command.GetDistance());
    }

    /// <summary>The squares that a command covers. Aimed across a corner it is turned to the side.</summary>
    public static List<int> GetCommandEffectRange(MapManager map, Character_command command, int from, Point aim)
    {
        var offset = aim - map.GetCalcPointFromIndex(from);
        var direction = offset switch
        {
            _ when !command.IsMultiWayTargetCommand() => Direction.Left,
            { x: > 0 } => Direction.Right,
            { x: 0, y: < 0 } => Direction.Up,
            { x: 0, y: > 0 } => Direction.Down,
            _ => Direction.Left,
        };
        var covered = command.GetRangeList().Select(cell => aim + GridGeometry.Turn(cell, (int)direction)).Where(map.IsOnMap).Select(map.GetCalcIndexFromPoint).ToList();
        if (covered.Contains(from) && command.IsNoneTargetMeCommand())
            covered.RemoveAll(square => square == from);
        return covered;
    }

    /// <summary>Turns a command towards the square at which it is aimed.</summary>
    public static void Turn(MapManager map, Character_command command, int from, int aim)
    {
        var step = (map.GetCalcPointFromIndex(aim) - map.GetCalcPointFromIndex(from)).Normalize();
        if (step != default)
            command.setDirection(step switch
            {
                { x: < 0 } => Direction.Left,
                { x: > 0 } => Direction.Right,
                { y: < 0 } => Direction.Up,
                _ => Direction.Down,
            });
    }

    static Aim Find(Character unit, Character_command command, int from, int aim, List<Character> targets)
    {
        var map = unit.Battle.GetMapManager();
        var squares = GetCommandEffectRange(map, command, from, map.GetCalcPointFromIndex(aim));
        var hits = squares.Select(square => targets.Find(target => (target == unit ? from : target.GetPosIndex()) == square)).OfType<Character>();
        return new Aim(aim, squares, [.. hits]);
    }
}
