using Game.Battle;

namespace Game.Production;

/// <summary>Where a production happens: who acts from where, at which square, and what may be moved and turned for it.</summary>
/// <param name="WorldObject">All that productions place stands below this node.</param>
/// <param name="Execution">Where who acts stands.</param>
/// <param name="Selection">At what the action is aimed.</param>
/// <param name="TurnsField">Whether the field turns until the aim lies before who acts.</param>
/// <param name="Range">The squares that the action reaches, seen from who acts.</param>
public sealed record WorldData(SceneNode? WorldObject, Location Execution, Location Selection, bool TurnsField = false, IReadOnlyList<Point>? Range = null)
{
    const float QuarterTurn = 90;

    public static WorldData Create(SceneNode? stage, Character executor, int targetSquare, MapManager map, Character_command? command = null) => new(
        stage,
        new Location(map.GetCalcPointFromIndex(executor.GetPosIndex()), executor.FacesRight),
        new Location(map.GetCalcPointFromIndex(targetSquare), true),
        command?.GetRotationFlag() > 0,
        command is null ? null : command.GetCalcRangeList() is { Count: > 0 } turned ? turned : command.GetRangeList());

    public static WorldData CreateDefault(SceneNode? stage) => new(stage, new Location(default, true), new Location(default, true));

    public int CheckFrontOrBack() => Execution.CheckFrontOrBack(Selection);

    public int CheckLeftOrRight() => Execution.CheckLeftOrRight(Selection);

    /// <summary>Before and behind count more than left and right.</summary>
    public int DirectionToSelection() => CheckFrontOrBack() is not Location.OnSame and var side ? side : CheckLeftOrRight();

    /// <summary>By how much the field turns so that the aim lies before who acts; false if it stays.</summary>
    public bool HowMuchRotate(out float angle)
    {
        angle = TurnsField ? QuarterTurn * Math.Sign(CheckLeftOrRight()) : 0;
        return angle != 0;
    }

    /// <summary>The aim lies behind who acts.</summary>
    public bool ShouldReverseCharacterDirection() => DirectionToSelection() == Location.OnBack;

    /// <summary>The aim shares a row or a column with who acts.</summary>
    public bool ShouldReverseWorldDirection() => CheckFrontOrBack() == Location.OnSame || CheckLeftOrRight() == Location.OnSame;

    /// <summary>Timelines are written for somebody who faces left.</summary>
    public bool ShouldReverseProductionDirection() => Execution.FacesRight != ShouldReverseCharacterDirection();
}
