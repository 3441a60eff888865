using Game.Battle;

namespace Game.Production;

/// <summary>
/// How much of each hit of an action has been seen. Productions call a hit by the place of who strikes, and by its number
/// among his; cures, and what things do, belong to the actor's.
/// </summary>
public sealed class HitShares
{
    /// <summary>Partners of one pattern have so many places.</summary>
    const int PartnersOfPattern = 4;

    readonly Dictionary<(ObjectListID Place, int Index), Hit> hits;
    readonly Dictionary<(ObjectListID Place, int Index), (int Percent, long Amount)> seen = [];

    public HitShares(Outcome outcome)
    {
        Outcome = outcome;
        var places = new Dictionary<Character, ObjectListID>();
        foreach (var (place, partner) in FindPartners(outcome))
            places[partner] = place;
        if (outcome.Executor != null)
            places[outcome.Executor] = ObjectListID.ATTACKER;
        hits = outcome.Hits
            .GroupBy(hit => hit is { Kind: HitKind.Damage, By: { IsGimmick: false } by } ? places.GetValueOrDefault(by, ObjectListID.ATTACKER) : ObjectListID.ATTACKER)
            .SelectMany(static own => own.Select((hit, index) => (Call: (own.Key, index), hit)))
            .ToDictionary(static entry => entry.Call, static entry => entry.hit);
    }

    public Outcome Outcome { get; }

    /// <summary>What nobody has seen whole.</summary>
    public IEnumerable<(ObjectListID Place, int Index, Hit Hit)> Rest => hits
        .Where(entry => seen.GetValueOrDefault(entry.Key).Percent < 100)
        .Select(static entry => (entry.Key.Place, entry.Key.Index, entry.Value));

    /// <summary>Who strikes beside the actor, and from which place.</summary>
    public static IEnumerable<(ObjectListID Place, Character Partner)> FindPartners(Outcome outcome) =>
        from pattern in outcome.Results.Skip(1).Index()
        from result in pattern.Item.Take(PartnersOfPattern).Index()
        where result.Item.Actor != null
        select (ObjectListID.HELPER + PartnersOfPattern * pattern.Index + result.Index, result.Item.Actor);

    /// <summary>The next so many percent of a hit, or what is left of it when they come to 100. Null if that is nothing to be shown.</summary>
    public Hit? Take(ObjectListID place, int index, int percent)
    {
        var (before, amount) = seen.GetValueOrDefault((place, index));
        if (before >= 100 || !hits.TryGetValue((place, index), out var hit))
            return null;
        var share = before + percent >= 100 ? hit.Amount - amount : hit.Amount * percent / 100;
        seen[(place, index)] = (before + percent, amount + share);
        // Of a few points many blows have no whole one: the last brings them. What does nothing says so once.
        return share == 0 && !hit.IsMiss && (hit.Amount > 0 || before > 0 || hit.Kind == HitKind.CoolTime) ? null : hit with { Amount = share };
    }
}
