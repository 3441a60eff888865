namespace Game.Battle;

/// <summary>Where a command pushes its targets.</summary>
public static class KnockBack
{
    /// <summary>The squares to which a unit's command would push its targets. Those who can't move are missing.</summary>
    /// <param name="isMissed">Who isn't hit stays where it is.</param>
    public static Dictionary<Character, int> GetMoves(
        Character executor, Character_command command, IEnumerable<Character> targets, Func<Character, bool>? isMissed = null)
    {
        var moves = new Dictionary<Character, int>();
        if (command.getNeedTurn() > 0 || command.GetSpecialEffect().Count == 0)
            return moves;

        // The farthest goes first: it may make room for the next.
        var free = GetFreeSquares(executor.Battle.GetMapManager());
        foreach (var target in targets.OrderByDescending(target => Point.Distance(executor.GetPosPoint(), target.GetPosPoint())))
            if (!target.IsGimmick && isMissed?.Invoke(target) != true && FindSquare(executor, command, target, free) is { } square)
                moves[target] = square;
        return moves;
    }

    internal static HashSet<Point> GetFreeSquares(MapManager map) => [.. Enumerable.Range(0, map.Count).Where(map.IsCanMovePoint).Select(map.GetCalcPointFromIndex)];

    /// <summary>The last free square on the target's way; null if there is none. Takes it, and frees the one that the target leaves.</summary>
    internal static int? FindSquare(Character executor, Character_command command, Character target, HashSet<Point> free)
    {
        if (command.GetSpecialEffect() is not [var push, ..])
            return null;
        var step = command.IsMultiWayTargetCommand()
            ? command.getDirectionPos()
            : (target.GetPosPoint() - executor.GetPosPoint()).Normalize();
        var start = target.GetPosPoint();
        var found = start;
        for (var i = 0; i < push.value && free.Contains(found + step); i++)
            found += step;
        if (found == start)
            return null;
        free.Remove(found);
        free.Add(start);
        return executor.Battle.GetMapManager().GetCalcIndexFromPoint(found);
    }
}
