/*
 * Decides which states come and go and notes them as orders in the results; Outcomes carries them
 * out later. Add throws the dice for each receiver and then checks immunity, while Release needs
 * no throw. Protection also calls Release when a hit wakes its target or uses up a barrier.
 */
using Game.Data.Battle.Tactical;
using static Game.Battle.PassiveEffect;

namespace Game.Battle;

/// <summary>The states that a command brings and takes.</summary>
static class StateChanges
{
    const int FullHitRate = 100;

    /// <summary>Takes all states of these kinds from every target, whether it has them or not.</summary>
    public static void Release(Result.Command result, IEnumerable<Group.Id> groups)
    {
        foreach (var status in result.Targets)
            foreach (var group in groups)
                Release(status, group, result.command.initModel.id);
    }

    /// <summary>
    /// The command stays 0 when a hit, not an effect of the command, takes the state away.
    /// </summary>
    public static void Release(Result.CharaStatus status, Group.Id group, int command = 0) =>
        status.StateList.Add(new(StateFactory.CreateAsReleaseFromCommand(command, group, status.Character!), Result.OrderType.Delete));

    /// <summary>Decides for each target whether it gets the state of an effect.</summary>
    public static void Add(Result.Command result, CharaCommand.Effect effect)
    {
        // A miss noted by an earlier effect of the same command keeps the state off, so the order
        // of effects matters.
        foreach (var status in Cures.Receivers(result, effect).Where(status => !status.Character!.IsGimmick && !status.IsJudgeMiss))
            if (Hits(result.Actor, status.Character!, effect))
                Add(status, effect, result.command.initModel.id);
    }

    static void Add(Result.CharaStatus status, CharaCommand.Effect effect, int command)
    {
        var target = status.Character!;
        var state = effect.Type == CommandEffectType.BARRIER
            ? StateFactory.CreateAsAdditionFromCommandCount(command, effect, target)
            : StateFactory.CreateAsAdditionFromCommand(command, effect, target);
        if (state == null || target.State.HasImmunityAgainst(state.GetGroup()))
            return;
        status.SetJudgeState(effect.Type);
        // Unlike the order in StateList, this changes the unit at once.
        target.JudgedStates.Add(effect);
        status.StateList.Add(new(state, Result.OrderType.Addition));
    }

    // Whoever hits may still fail to bring the state.
    static bool Hits(Character? executor, Character target, CharaCommand.Effect effect)
    {
        var dice = target.Battle.Dice;
        if (!dice.Judge(executor?.Enhanced.TotalHitRate() ?? FullHitRate))
            return false;
        // A negative value means certain, before resistance. Against the other side, 60 with a
        // resistance of 25 leaves 35; the executor's own faction doesn't resist.
        var chance = effect.per < 0 ? 100 : effect.per;
        var isOwnSide = executor != null && target.IsMyFaction(executor.Faction);
        return dice.Judge(isOwnSide ? chance : Math.Max(0, chance - Resistance(target, effect.Type)));
    }

    /// <summary>
    /// Only status effects with an entry of the target's own are resisted. A passive sum can lower
    /// the entry, but not below 0: 20 - 30 gives 0, so the chance never rises.
    /// </summary>
    static int Resistance(Character target, CommandEffectType type) =>
        CharaCommand.IsStatusEffect(type) && target.Status.defStatusList.Find(one => one.effectType == type) is { } own
            ? Math.Max(0, own.value + target.PassiveEffect[Sum.DefStatus])
            : 0;
}
