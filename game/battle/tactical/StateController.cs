using Game.Data.Battle.Tactical;

namespace Game.Battle;

/// <summary>The states of one holder, in the order in which they came.</summary>
public sealed class StateController
{
    readonly List<State> states = [];

    public bool HasSomething() => states.Count > 0;

    // Screens ask in every frame: these make no garbage.
    public bool HasState(Group.Id group)
    {
        foreach (var state in states)
            if (state.IsEqual(group))
                return true;
        return false;
    }

    public bool HasState(IReadOnlyList<Group.Id> groups)
    {
        for (var i = 0; i < groups.Count; i++)
            if (HasState(groups[i]))
                return true;
        return false;
    }

    public List<State> SelectAll() => [.. states];

    /// <summary>The states of one kind after the other.</summary>
    public List<State> SelectByGroup(IEnumerable<Group.Id> groups) =>
        groups.SelectMany(group => states.Where(state => state.IsEqual(group))).ToList();

    /// <summary>The first state of a kind.</summary>
    public State? SelectByGroupId(Group.Id group) => states.Find(state => state.IsEqual(group));

    public void Add(State state) => states.Add(state);

    /// <summary>Only one shield at a time: the stronger one stays.</summary>
    public void ReplaceWithHighEffectValue(State state)
    {
        var strongest = states.Where(held => held.IsEqual(state.GetGroup())).MaxBy(Strength);
        Replace(strongest != null && Strength(strongest) >= Strength(state) ? strongest : state);
    }

    /// <summary>Only one state of a kind: the one that lasts longer stays.</summary>
    public void ReplaceByHigher(State state)
    {
        var longest = state;
        foreach (var held in states.Where(held => held.IsEqual(state.GetGroup())))
            if (longest.CompareEffectTo(held) < 0)
                longest = held;
        Replace(longest);
    }

    /// <summary>Takes the states of a kind away: all, or those whose turns are over. A barrier that is used up goes with them.</summary>
    public void Remove(Group.Id group, bool isForceRemove) => states.RemoveAll(state =>
        (state.IsEqual(group) && (isForceRemove || state.GetRemainingTurn() == 0))
        || (state.IsEqual(Group.Id.Barrier) && state.GetRemainingTimes() == 0));

    public void Remove(State state, bool isForceRemove) => Remove(state.GetGroup(), isForceRemove);

    /// <summary>Takes only this state away, if its turns are over or in any case.</summary>
    public bool RemoveOnlyOne(State state, bool isForceRemove) =>
        (isForceRemove || state.GetRemainingTurn() == 0) && states.Remove(state);

    /// <summary>Ages everything to the holder's count of turns and takes away what is over.</summary>
    public void UpdateAtElapsesTurn(uint elapsed)
    {
        foreach (var state in states)
            state.ElapsesTurn(elapsed);
        foreach (var over in states.Where(state => !state.IsEffective()).ToList())
            Remove(over, isForceRemove: false);
    }

    public void Clear() => states.Clear();

    public void Clear(StateBehavior behavior) => states.RemoveAll(state => state.Behavior == behavior);

    /// <summary>What an effect of a state comes to now; 0 if the state doesn't have it.</summary>
    public long GetValue(State? state, Effect.Id effect) => state?.SelectElementByEffectId(effect)?.GetValue() ?? 0;

    public void SetValueWithState(State? state, Effect.Id effect, long value) => state?.SelectElementByEffectId(effect)?.SetValue(value);

    static long Strength(State state) => state.SelectElementByEffectId(Effect.Id.Shield)?.GetValue() ?? 0;

    void Replace(State kept)
    {
        Remove(kept, isForceRemove: true);
        states.Add(kept);
    }
}
