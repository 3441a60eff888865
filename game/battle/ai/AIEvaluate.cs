/*
 * Adds weighted points to the candidates of one unit, from which AIController then takes the one
 * with the most. The points pile up in the candidate objects themselves, so the order of calls
 * matters: ShortWay, FirstNear and FirstFar consider only candidates that already have points, and
 * FarFrom leaves out those below zero. RewardMost serves all that share the best value, RewardAll
 * pays each by its own count, and Reward pays a single one.
 */
namespace Game.Battle;

/// <summary>Gives points to the squares at which something would go best.</summary>
sealed class AIEvaluate(Character unit, List<AICandidate> candidates)
{
    // More than everything else together: a unit that can strike from afar does.
    const int FarAbove = 99;

    MapManager Map => unit.Battle.GetMapManager();

    CharaManager Units => unit.Battle.GetCharaManager();

    List<Character> Opponents => Units.GetByFaction(unit.GetEnemyFaction());

    /// <summary>
    /// Every candidate needs a target here, as Min fails on an empty list. The value is negated so
    /// that the fewest hit points rank highest.
    /// </summary>
    public void LowHp(int points) => RewardMost(candidates, points, one => -one.Targets.Min(target => target.Status.hp));

    public void TargetNum(int points)
    {
        // Pays only if the candidate reaching the most units has more than one target. With 1, 3
        // and 3 targets and 10 points, both threes get 10; with one target everywhere, nobody gets
        // any.
        if (points > 0 && candidates.MaxBy(one => one.Targets.Count(target => !target.IsGimmick)) is { Targets.Count: > 1 })
            RewardMost(candidates, points, one => one.Targets.Count);
    }

    public void GoodAttribute(int points) => RewardAll(points, one => one.Targets.Exists(IsWeak) ? 1 : 0);

    /// <summary>Among those that are good for something.</summary>
    public void ShortWay(int points) => RewardMost([.. candidates.Where(one => one.Points > 0)], points, one => -Map.GetDistance(unit.GetPosIndex(), one.Square));

    public void WorstHurt(int points)
    {
        // Paid per target that has lost the most: if two have lost 70 percent and one 30, a weight
        // of 5 gives 10 to a square reaching both of the former.
        var worst = candidates.SelectMany(one => one.Targets).Select(Missing).DefaultIfEmpty().Max();
        if (worst > 0)
            RewardAll(points, one => one.Targets.Count(target => Missing(target) == worst));
    }

    public void HurtNum(int points)
    {
        // Being able to reach several targets opens the comparison, but only the hurt ones among
        // them are counted.
        if (points > 0 && candidates.Exists(one => one.Targets.Count > 1))
            RewardMost([.. candidates.Where(one => one.Targets.Exists(IsHurt))], points, one => one.Targets.Count(IsHurt));
    }

    public void AllHurt(int points) => RewardMost([.. candidates.Where(one => one.Targets.Exists(IsHurt))], points, one => one.Targets.Sum(Missing));

    /// <summary>What the targets have already.</summary>
    public void Overlap(int points, List<CharaCommand.Effect> effects) =>
        RewardAll(points, one => one.Targets.Sum(target => effects.Count(effect => target.State.HasStateByCommandEffectType(effect.Type))));

    public void Wait(int points) => RewardAll(points, one => one.Square == unit.GetPosIndex() ? 1 : 0);

    /// <summary>As far from these units as the command allows, but not where it would be wasted.</summary>
    public void FarFrom(int points, List<Character> others)
    {
        var useful = candidates.FindAll(one => one.Points >= 0);
        // If no useful candidate has more than one target, 99 replaces the given points, even a
        // mere 1 from FarFromOpponents. With several targets in reach, distance weighs only what
        // the caller asked for.
        var most = useful.MaxBy(one => one.Targets.Count)?.Targets.Count;
        RewardMost(useful, most == 1 ? FarAbove : points, one => DistanceTo(others, one));
    }

    public void FarFromOpponents(int points) => FarFrom(points, Opponents);

    /// <summary>
    /// One candidate is paid even if several are equally near: the earliest in the list, which
    /// favours the unit's own square.
    /// </summary>
    public void FirstNear(int points) => Reward(candidates.Where(one => one.Points > 0).MinBy(one => DistanceTo(Opponents, one)), points);

    public void FirstFar(int points) => Reward(candidates.Where(one => one.Points > 0).MaxBy(one => DistanceTo(Opponents, one)), points);

    /// <summary>Where opponents could hit the unit from where they stand.</summary>
    public void InReachOfOpponents(int points)
    {
        // Leaves early because gathering the reach of every opponent's every command is the costly
        // part.
        if (points == 0)
            return;
        var reach = Opponents.SelectMany(other => other.Commands.getCommandList().SelectMany(command => Covered(other.GetPosIndex(), command))).ToHashSet();
        RewardAll(points, one => reach.Contains(one.Square) ? 1 : 0);
    }

    /// <summary>Beside one of the unit's own people.</summary>
    public void BesideFriend(int points) => RewardAll(points, one => IsBesideFriend(one) ? 1 : 0);

    /// <summary>The same, where the ground helps as well.</summary>
    public void BesideFriendOnGoodGround(int points) => RewardAll(
        points, one => IsBesideFriend(one) && unit.Battle.GetTacticalStateManager().SelectEffectiveToSelfFactionFromGround(unit.Faction, one.Square).Count > 0 ? 1 : 0);

    /// <summary>
    /// Lost health in percentage points, not hit points, so that units of different size compare
    /// evenly.
    /// </summary>
    static int Missing(Character target) => 100 - target.Enhanced.TotalHpPercentage();

    static bool IsHurt(Character target) => Missing(target) > 0;

    static void Reward(AICandidate? candidate, int points)
    {
        if (candidate != null)
            candidate.Points += points;
    }

    // All that share the greatest value.
    static void RewardMost(IReadOnlyCollection<AICandidate> among, int points, Func<AICandidate, long> value)
    {
        if (points == 0 || among.Count == 0)
            return;
        // The value is worked out again for each candidate below, so it must not depend on the
        // points being handed out.
        var most = among.Max(value);
        foreach (var candidate in among.Where(one => value(one) == most))
            candidate.Points += points;
    }

    void RewardAll(int points, Func<AICandidate, int> times)
    {
        if (points != 0)
            candidates.ForEach(candidate => candidate.Points += points * times(candidate));
    }

    /// <summary>
    /// Without an attribute of its own, the unit finds nobody weak.
    /// </summary>
    bool IsWeak(Character target) => unit.Status.attribute is { } own && target.Status.attribute?.GetEffect(own) == ElementAttribute.EffectWeak;

    /// <summary>
    /// The sum over all of them, not the nearest: distances of 3 and 5 count as 8.
    /// </summary>
    int DistanceTo(List<Character> others, AICandidate candidate) => others.Sum(other => Map.GetDistance(candidate.Square, other.GetPosIndex()));

    bool IsBesideFriend(AICandidate candidate) =>
        Units.GetByFaction(unit.Faction).Exists(friend => friend != unit && Map.GetDistance(friend.GetPosIndex(), candidate.Square) == 1);

    /// <summary>
    /// Joins the effect area of each square that the command can be aimed at, whether or not
    /// anybody stands there; squares may repeat.
    /// </summary>
    IEnumerable<int> Covered(int from, Character_command command) => AimSearch.GetCommandRange(Map, command, from)
        .SelectMany(aim => AimSearch.GetCommandEffectRange(Map, command, from, Map.GetCalcPointFromIndex(aim)));
}
