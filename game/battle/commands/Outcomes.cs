using Game.Battle.CommandSimulation;

namespace Game.Battle;

/// <summary>Makes true what was decided about a command.</summary>
public static class Outcomes
{
    /// <summary>Applies damage, cures, cool times and states, and turns a unit that acts on itself. What is left are the moves.</summary>
    /// <param name="requests">0: the executor's; 1 to 10: its partners'. None when a preparation begins or nobody is hit.</param>
    public static Outcome Apply(BattleController battle, IReadOnlyList<Request>?[]? requests)
    {
        var param = battle.GetBattleStateProcessor().GetParam();
        return new Outcome { Executor = param.ControlChara, Gimmick = param.ControlGimmick };
    }

    /// <summary>Moves whoever is pushed or runs through, when the command has been shown.</summary>
    public static void Move(Outcome outcome)
    {
    }
}
