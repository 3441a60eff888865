using Game.Data.Battle.Tactical;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>Makes every state of a battle.</summary>
public static class StateFactory
{
    /// <summary>What an effect of a command brings its target; none for an effect that brings no state.</summary>
    public static State? CreateAsAdditionFromCommand(int commandId, CharaCommand.Effect effect, Character target) =>
        FromCommand(commandId, effect, target, target.Status.turn);

    /// <summary>The same for a barrier, which lasts until it is used up.</summary>
    public static State? CreateAsAdditionFromCommandCount(int commandId, CharaCommand.Effect effect, Character target) =>
        FromCommand(commandId, effect, target, startTurn: 0);

    /// <summary>The order to take a kind of state from the target. Nobody is ever in it.</summary>
    public static State CreateAsReleaseFromCommand(int commandId, Group.Id targetGroup, Character target) =>
        new(targetGroup, Root.CreateAsCommand(commandId, target.Faction), []);

    /// <param name="value">As it is to count: below 0 where the state lowers something.</param>
    /// <param name="charaTurn">The count of turns from which the state's own are counted; below 0 for the unit's own.</param>
    public static State CreateState(CommandEffectType type, Character character, int percent, long value, int times, int turn, int charaTurn = -1)
    {
        var row = CommandConverter.ElementDataTable[type];
        if (Group.IsLimitByTimes(row.GroupId))
            (times, turn) = (turn, 0);
        var start = charaTurn < 0 ? character.Status.turn : charaTurn;
        return new State(
            row.GroupId, Root.CreateAsCharacter(character), [Element.Create(percent, value, times, turn, row.EffectId, row.UnitId, (uint)start)]);
    }

    /// <summary>
    /// From which turn of its target a passive skill's state counts. What a side gives itself as a wave begins, or a unit
    /// itself as its turn begins, counts that turn already.
    /// </summary>
    public static int CalcStartTurnForPassive(PassiveSkill.Item? passive, Character? executor, Character? target)
    {
        if (target == null)
            return 0;
        var turn = target.Status.turn;
        var countsThisTurn = passive is { targetFaction: EEffectGroup.SELF or EEffectGroup.ALLY } && executor != null
            && (passive.executeTiming == EExecuteTiming.WAVE_START || (passive.executeTiming == EExecuteTiming.TURN_START && executor == target));
        return countsThisTurn ? Math.Max(0, turn - 1) : turn;
    }

    /// <summary>A cure that a passive skill gives at once.</summary>
    public static State CureState(Character character, long value) => AtOnce(character, value, Effect.Id.HPHealing);

    public static State DamageState(Character character, long value) => AtOnce(character, value, Effect.Id.HPDamage);

    static State AtOnce(Character character, long value, Effect.Id effect) => new(
        Group.Id.NotSet, Root.CreateAsCharacter(character),
        [Element.Create(0, value, times: 0, turn: 0, effect, EnhancementEffect.Unit.Number, (uint)character.Status.turn)]);

    static State? FromCommand(int commandId, CharaCommand.Effect effect, Character target, int startTurn)
    {
        if (!CommandConverter.ElementDataTable.TryGetValue(effect.Type, out var row))
            return null;
        var value = row.NegativeValue ? -effect.value : effect.value;
        var times = effect.Type == CommandEffectType.BARRIER ? effect.value : 0;
        return new State(
            row.GroupId, Root.CreateAsCommand(commandId, target.Faction),
            [Element.Create(effect.per, value, times, effect.turn, row.EffectId, row.UnitId, (uint)startTurn)]);
    }
}
