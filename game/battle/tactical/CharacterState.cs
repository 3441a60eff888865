using Game.Data.Battle.Tactical;

namespace Game.Battle;

/// <summary>The states that one unit is in.</summary>
public sealed class CharacterState(Character owner)
{
    readonly StateController controller = new();

    public StateController GetController() => controller;

    /// <summary>Buffs and debuffs add up; of everything else a unit has one of a kind. Things on the field have no states.</summary>
    /// <remarks>Immunity is asked for by whoever brings the state.</remarks>
    public void Add(State state)
    {
        if (owner.IsGimmick)
            return;
        if (state.Behavior != StateBehavior.Temporary)
            controller.Add(state);
        else if (state.IsEqual(Group.Id.Shield))
            controller.ReplaceWithHighEffectValue(state);
        else if (IsReplaceState(state))
            controller.ReplaceByHigher(state);
        else
            controller.Add(state);
    }

    /// <summary>Takes the states of a kind away: all, or those whose turns are over.</summary>
    public void Remove(State state, bool isForceRemove) => controller.Remove(state, isForceRemove);

    /// <summary>The unit's turn is over.</summary>
    public void UpdateAtTurnEnd(int turn) => controller.UpdateAtElapsesTurn((uint)turn);

    public void ResetAll() => controller.Clear();

    public void ResetTemporary() => controller.Clear(StateBehavior.Temporary);

    public bool CanAction() => !controller.HasState(Group.CanNotActionList);

    public bool CanMoveAction() => !controller.HasState(Group.Id.Slow);

    public bool CanChainAttack() => CanAction();

    public bool HasSomething() => controller.HasSomething();

    public bool HasState(Group.Id group) => controller.HasState(group);

    /// <summary>Whether the unit has what an effect brings.</summary>
    public bool HasStateByCommandEffectType(CommandEffectType type) =>
        CommandConverter.ElementDataTable.TryGetValue(type, out var row) && HasState(row.GroupId);

    public bool HasBadStatus() => controller.HasState(Group.BadStateList);

    public bool HasBuff() => controller.HasState(Group.BuffList);

    public bool HasDebuff() => controller.HasState(Group.DebuffList);

    /// <summary>Immunity keeps bad states off, and nothing else.</summary>
    public bool HasImmunityAgainst(Group.Id group) => Group.BadStateList.Contains(group) && HasState(Group.Id.Immunity);

    /// <summary>What the unit feels as its turn begins, in the order in which it does.</summary>
    public List<State> ActingAtTurnStart() => StateSelector.SelectAtTurnStartTemporaryOnly(controller);

    static bool IsReplaceState(State state) =>
        state.GetGroup() is Group.Id.Barrier or Group.Id.Immunity
        || (!Group.BuffList.Contains(state.GetGroup()) && !Group.DebuffList.Contains(state.GetGroup()));
}
