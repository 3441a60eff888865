using Game.Battle;

namespace Game.Production;

/// <summary>Under whose place the hits of an action are shown. Productions call them by that and by their order.</summary>
public static class HitPlaces
{
    /// <summary>Cures, and what things do, belong to the action itself.</summary>
    public static ObjectListID Of(Hit hit) => hit is { Kind: HitKind.Damage, By: { IsGimmick: false } by } && by.ProductionParam.ObjectListID < (int)ObjectListID.MAX
        ? (ObjectListID)by.ProductionParam.ObjectListID
        : ObjectListID.ATTACKER;

    /// <summary>The hit that a production means, if there is one.</summary>
    public static Hit? Find(Outcome outcome, ObjectListID attacker, int index) => FindIndex(outcome, attacker, index) is { } number ? outcome.Hits[number] : null;

    /// <summary>Its number among all hits of the action: two of them may be alike.</summary>
    public static int? FindIndex(Outcome outcome, ObjectListID attacker, int index) =>
        outcome.Hits.Index().Where(entry => Of(entry.Item) == attacker).Select(static entry => (int?)entry.Index).ElementAtOrDefault(index);
}
