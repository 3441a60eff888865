using static Game.Battle.MapStatusData.State;

namespace Game.Battle;

// What the acting unit could do, as the squares show it.
public sealed partial class BattleController
{
    const MapStatusData.State Aimed = CommandEffectRange | CommandEffectRangeTarget;

    public void UpdateMoveRange(Character unit, int start) => map.UpdateMoveRange(unit, start);

    /// <summary>Marks what the acting unit's command could hit from a square, and aims it at the first target; at somebody if one is named.</summary>
    public void UpdateRange(int square, Character? target = null)
    {
        map.RemoveStateAll(Aimed | CommandRange | MovingPos);
        if (processor.GetParam().ControlChara is not { } unit || square < 0)
            return;
        map.SetState(square, MovingPos);
        if (unit.Commands.isPreparation())
        {
            ShowPrepared(unit);
            return;
        }
        var aims = AimSearch.FindAll(unit, unit.Commands.getCommandIndex(), square);
        foreach (var aim in aims)
        {
            map.SetState(aim.Square, CommandRange);
            aim.Hits.ForEach(hit => map.SetState(hit == unit ? square : hit.GetPosIndex(), CommandRange));
        }
        if (aims.Find(aim => target == null ? aim.Hits.Count > 0 : aim.Hits.Contains(target)) is { } chosen)
            Take(unit, square, chosen);
        else
            ShowIdle(unit, square);
    }

    /// <summary>Aims the unit's command at a square.</summary>
    public void UpdateBaseRange(Character unit, int square, int aim)
    {
        if (unit.Commands.isPreparation())
            return;
        map.RemoveStateAll(Aimed);
        Take(unit, square, AimSearch.Find(unit, unit.Commands.getCommandIndex(), square, aim));
    }

    /// <summary>Whether a command that is ready hits somebody of these sides from where the unit stands.</summary>
    public bool TryInRangeCommand(Character unit, int slot, FACTION sides) => unit.Commands.IsCommandOK(slot)
        && AimSearch.FindAll(unit, slot, unit.GetPosIndex()).Exists(aim => aim.Hits.Exists(hit => hit.IsMyFaction(sides)));

    void Take(Character unit, int square, Aim aim)
    {
        aim.Squares.ForEach(covered => map.SetState(covered, Aimed));
        unit.Commands.setBasePoint(aim.Square);
        if (unit.Commands.getCommand() is { } command)
            AimSearch.Turn(map, command, square, aim.Square);
    }

    // With nobody in reach, a command that covers several squares shows them beside the unit, where there is more room.
    void ShowIdle(Character unit, int square)
    {
        unit.Commands.setBasePoint(square);
        if (unit.Commands.getCommand() is not { } command || !(command.IsMultiWayTargetCommand() || command.IsMultiTargetCommand()))
            return;
        var point = map.GetCalcPointFromIndex(square);
        var aim = command.IsMyCenterCommand() ? point : point with { x = point.x + (point.x > map.Columns / 2 ? -1 : 1) };
        AimSearch.GetCommandEffectRange(map, command, square, aim).ForEach(covered => map.SetState(covered, CommandEffectRange));
    }

    // What is being prepared stays where it was aimed. Only if its unit is pushed does it go along, when it depends on where the unit looks.
    void ShowPrepared(Character unit)
    {
        var prepared = unit.Commands.getPreparetionData();
        if (unit.Commands.getCommand() is { } command && command.IsMultiWayTargetCommand())
        {
            var moved = unit.GetPosPoint() - map.GetCalcPointFromIndex(unit.Status.prevPosIndex);
            prepared.commandEffectRangeTarget = [.. prepared.commandEffectRangeTarget.Select(square => map.GetCalcPointFromIndex(square) + moved).Where(map.IsOnMap).Select(map.GetCalcIndexFromPoint)];
            if (map.GetCalcPointFromIndex(prepared.commandBasePoint) + moved is var aim && map.IsOnMap(aim))
                prepared.commandBasePoint = map.GetCalcIndexFromPoint(aim);
            unit.SetPosIndex(unit.GetPosIndex());
        }
        prepared.commandEffectRangeTarget.ForEach(square => map.SetState(square, CommandRange | Aimed));
    }
}
