using static Game.Battle.MapStatusData.State;

namespace Game.Battle.Scene;

/// <summary>Tells what the squares show while somebody chooses: where the unit can go, what its command reaches, and whom it would hit.</summary>
readonly struct RangeDisplay
{
    readonly MapManager map;
    readonly SquareMark? target;
    readonly bool isIdle;

    public RangeDisplay(BattleController battle)
    {
        map = battle.GetMapManager();
        var unit = battle.getControlChara();
        // A command that reaches the whole field needs no squares to say so.
        target = unit?.Commands.getCommand() is { } command && !command.IsAllTargetRange() ? SquareMark.Of(command.getEffectCategory()) : null;
        isIdle = unit != null && battle.GetCharaManager().GetCurrentCommandTarget(unit).Count == 0;
    }

    public SquareLook Of(int square) => new(
        Is(square, MoveStartPos) ? SquareMark.MoveStart
            : Is(square, MovingPos) ? SquareMark.MovingPos
            : Is(square, MoveRangeDisplay) ? SquareMark.MoveRange
            : null,
        target != null && Is(square, CommandRange) ? SquareMark.CommandDistance : null,
        Is(square, CommandEffectRangeTarget) ? target
            : target != null && isIdle && Is(square, CommandEffectRange) ? SquareMark.CommandEffect
            : null);

    bool Is(int square, MapStatusData.State flag) => map.IsState(square, flag);
}
