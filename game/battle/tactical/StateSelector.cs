using Game.Data.Battle.Tactical;

namespace Game.Battle;

/// <summary>Picks those of a holder's states that somebody asks for.</summary>
public static class StateSelector
{
    static readonly Group.Id[] FeltAtTurnStart = [.. Group.BadStateList, Group.Id.AutoHeal];

    /// <summary>
    /// What acts as the holder's turn begins. Of several states that keep it from acting only the one that ends first
    /// shows, and that one last.
    /// </summary>
    public static List<State> SelectAtTurnStartTemporaryOnly(StateController holder)
    {
        var felt = holder.SelectByGroup(FeltAtTurnStart).FindAll(state => state.IsContains(Target.Id.Self));
        var idle = Group.CanNotActionList.SelectMany(group => felt.Where(state => state.IsEqual(group))).ToList();
        felt.RemoveAll(idle.Contains);
        if (idle.MinBy(state => state.GetRemainingTurn()) is { } shortest)
            felt.Add(shortest);
        return felt;
    }

    /// <summary>What players see of a unit's states.</summary>
    public static List<State> SelectByGroupToDisplayOnUI(StateController holder) => holder.SelectByGroup(Group.DisplayTargetOfCharacter);

    /// <summary>The slots of the sealed commands, from 1.</summary>
    public static List<int> SelectSealTarget(StateController holder) => holder.SelectAll()
        .Where(state => state.IsContains(Effect.Id.CanNotUseCommand))
        .SelectMany(state => state.GetElementAll())
        .Select(element => (int)element.GetValue())
        .Distinct()
        .ToList();

    /// <summary>What changes the holder's own values.</summary>
    public static List<State> SelectEffectiveToSelfStatus(StateController holder) =>
        holder.SelectAll().FindAll(state => Effect.EffectiveToStatus.Any(state.IsContains) && state.IsContains(Target.Id.Self));
}
