/*
 * Carries out passive effects that work through states: it adds them to the target, removes or
 * steals them, delays debuffs and raises shields. New states mostly go through Create, which works
 * out their first turn, and then through the private Add, which drops those that the unit is
 * immune against. Shield and Steal put states on a unit directly, without that check. Where one
 * state of several is picked, the battle's dice decide.
 */
using Game.Data.Battle.Tactical;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>How passive effects bring, take and steal states.</summary>
static class PassiveStates
{
    /// <summary>
    /// Stands for a state without an end: no battle counts down this many turns.
    /// </summary>
    const int Always = int.MaxValue;
    /// <summary>
    /// Start turn for a shield, which has no passive effect from which Create could work one out.
    /// </summary>
    const int FromNow = -1;

    // What a change lasts by the first moment at which its effect ends.
    static readonly Dictionary<EReleaseTiming, int> Turns = new()
    {
        [EReleaseTiming.TWO_TURN_END] = 2,
        [EReleaseTiming.THREE_TURN_END] = 3,
        [EReleaseTiming.FIVE_TURN_END] = 5,
        [EReleaseTiming.TEN_TURN_END] = 10,
    };

    public static void Add(ExecutePassiveData effect, CommandEffectType type, int turns, long value) => Add(effect.Target, Create(effect, type, turns, value));

    /// <summary>
    /// The length comes from the first release timing alone, and a timing that isn't in the table
    /// lasts 1 turn. THREE_TURN_END with a value of 20 gives 3 turns, with -20 for a type that
    /// counts as negative.
    /// </summary>
    public static void Change(ExecutePassiveData effect, CommandEffectType type) =>
        Add(effect, type, Turns.GetValueOrDefault(effect.Effect.releaseTiming1, 1), Signed(type, effect.Value));

    /// <summary>Seals commands by their slots. States count those from 1.</summary>
    public static void Seal(ExecutePassiveData effect, params int[] slots)
    {
        // A unit has one seal at a time, so that one must hold for all.
        var seals = Array.ConvertAll(slots, slot => Create(effect, CommandEffectType.SEAL, turns: effect.Value, value: slot + 1));
        // The elements are gathered into a list of their own first, because the seal that receives
        // them is also one of their sources. Slots 0 and 2 become one seal made from the values 1
        // and 3. At least one slot is needed.
        seals[0].SetElementAll(seals.SelectMany(seal => seal.GetElementAll()).ToList());
        Add(effect.Target, seals[0]);
    }

    /// <summary>Gives the target what was brought upon the owner in this turn.</summary>
    public static void SendBack(ExecutePassiveData effect)
    {
        // Types outside the table are left out, since Signed looks each one up there. The copy
        // keeps the loop steady if adding a state changes the owner's list.
        foreach (var judged in effect.Owner.JudgedStates.Where(judged => CommandConverter.ElementDataTable.ContainsKey(judged.Type)).ToList())
            Add(effect, judged.Type, judged.turn, Signed(judged.Type, judged.value));
    }

    public static void DelayDebuffs(ExecutePassiveData effect)
    {
        // A state can hold several elements, and each of them is put off by the same number of
        // turns.
        foreach (var element in Select(effect.Target, Group.DebuffList).SelectMany(state => state.GetElementAll()))
            element.DelayTurn(effect.Value);
        effect.Target.UpdateStatus();
    }

    public static void Shield(Character unit, long strength)
    {
        // Callers may pass a computed strength: nothing to absorb means no shield and no refresh.
        if (strength <= 0)
            return;
        unit.State.Add(StateFactory.CreateState(CommandEffectType.SHIELD, unit, 100, strength, 0, Always, FromNow));
        unit.UpdateStatus();
    }

    public static void ReleaseOne(ExecutePassiveData effect, IReadOnlyList<Group.Id> groups)
    {
        // Without a matching state there is nothing to draw from, so the target is left as it is.
        if (Select(effect.Target, groups) is { Count: > 0 } states)
            Release(effect.Target, [Draw(effect.Target, states)]);
    }

    public static void ReleaseAll(ExecutePassiveData effect, IReadOnlyList<Group.Id> groups) => Release(effect.Target, Select(effect.Target, groups));

    /// <summary>
    /// Steal asks once for each of the target's two collections, so an empty one must yield nothing
    /// instead of reaching the dice.
    /// </summary>
    public static void StealOne(ExecutePassiveData effect) =>
        Steal(effect, states => states.Count > 0 ? [Draw(effect.Target, states)] : []);

    public static void StealAll(ExecutePassiveData effect) => Steal(effect, states => states);

    static State Create(ExecutePassiveData effect, CommandEffectType type, int turns, long value)
    {
        // The state is made for the target, but its start also depends on the owner and the
        // effect.
        var start = StateFactory.CalcStartTurnForPassive(effect.Effect, effect.Owner, effect.Target);
        return StateFactory.CreateState(type, effect.Target, 100, value, 0, turns, start);
    }

    static void Add(Character unit, State state)
    {
        // An immune unit simply doesn't get the state, and the caller isn't told.
        if (!unit.State.HasImmunityAgainst(state.GetGroup()))
            unit.State.Add(state);
    }

    static void Release(Character unit, List<State> states)
    {
        foreach (var state in states)
            unit.State.Remove(state, isForceRemove: true);
        // One refresh after the last removal is enough. It also happens when the list was empty.
        unit.UpdateStatus();
    }

    /// <summary>Also from a target that the same blow has killed. Nobody gets hold of a barrier.</summary>
    static void Steal(ExecutePassiveData effect, Func<List<State>, List<State>> choose)
    {
        // FindAll makes a new list, so taking states out of the collection below doesn't disturb
        // the loop.
        foreach (var states in new[] { effect.Target.State.GetController(), effect.Target.TempState.GetController() })
            foreach (var state in choose(states.SelectByGroup(Group.BuffList).FindAll(state => !state.IsEqual(Group.Id.Barrier))))
            {
                effect.Owner.State.Add(state.StealFor(effect.Owner));
                states.RemoveOnlyOne(state, isForceRemove: true);
            }
    }

    static List<State> Select(Character unit, IReadOnlyList<Group.Id> groups) =>
        unit.State.GetController().SelectByGroup(groups);

    /// <summary>
    /// The list must not be empty.
    /// </summary>
    static State Draw(Character unit, List<State> states) => states[unit.Battle.Dice.Range(0, states.Count)];

    /// <summary>
    /// Values are given as plain amounts, and the table says which types lower something: 20
    /// becomes -20 for those. A type that isn't in the table fails.
    /// </summary>
    static long Signed(CommandEffectType type, long value) => CommandConverter.ElementDataTable[type].NegativeValue ? -value : value;
}
