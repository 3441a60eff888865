/*
 * Works out which units a fired effect lands on. Fire calls FindTargets, which gathers candidates
 * either from the owner and the opponent (FindOne) or from the whole battle (FindInRange), then
 * drops those whose attribute doesn't fit or whose stack is full. Two of the ally sides are
 * narrowed to a single unit at the end. Nothing is queued here: Fire still judges each unit that
 * comes back before it adds the effect.
 */
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

// Whom an effect reaches.
public sealed partial class PassiveQueues
{
    /// <summary>
    /// CanStack lets a limited effect through while the count is below this: at 9 one more goes on,
    /// at 10 none does.
    /// </summary>
    const int MostStacked = 10;

    /// <summary>
    /// Types that aren't listed here stack without a limit, because CanStack answers yes for them
    /// before it counts anything.
    /// </summary>
    static readonly HashSet<EEffectType> LimitedTypes =
    [
        EEffectType.ATK_RATIO_DOWN_ACCUMULATE_LIMIT_10, EEffectType.ATK_RATIO_UP_ACCUMULATE_LIMIT_10,
        EEffectType.DEF_RATIO_DOWN_ACCUMULATE_LIMIT_10, EEffectType.DEF_RATIO_UP_ACCUMULATE_LIMIT_10,
        EEffectType.SPD_RATIO_DOWN_ACCUMULATE_LIMIT_10, EEffectType.SPD_RATIO_UP_ACCUMULATE_LIMIT_10,
        EEffectType.CRIPER_RATIO_DOWN_ACCUMULATE_LIMIT_10, EEffectType.CRIPER_RATIO_UP_ACCUMULATE_LIMIT_10,
        EEffectType.CRIDMG_RATIO_DOWN_ACCUMULATE_LIMIT_10, EEffectType.CRIDMG_RATIO_UP_ACCUMULATE_LIMIT_10,
    ];

    /// <summary>Whether an effect can be laid on a unit once more.</summary>
    internal static bool CanStack(ExecutePassiveData effect, Character target) => !LimitedTypes.Contains(effect.Effect.effectType)
        || target.CountEnchanted(effect.Effect, effect.Owner, target) < MostStacked;

    /// <summary>
    /// An empty list means nobody is in reach, and Fire then leaves its verdict at NobodyInReach.
    /// </summary>
    List<Character> FindTargets(ExecutePassiveData effect, Result.Command? result)
    {
        var side = effect.Effect.targetFaction;
        // Filtering comes before the choice of one unit below, so the pick can't fall on somebody
        // who would have to refuse the effect.
        var found = (effect.Effect.range == EEffectRange.DEFAULT ? FindOne(effect) : FindInRange(effect, result))
            .Where(unit => PassiveConditions.CheckAttribute(effect.Effect.effectAttribute, unit) && CanStack(effect, unit))
            .ToList();
        // An empty list goes back early, since there is nobody to draw or compare. The health rate
        // is compared, not the health: 300 of 1000 (0.3) is chosen before 200 of 400 (0.5).
        // Without the cast to float, whole-number division would make every wounded unit 0.
        return found.Count == 0 ? found : side switch
        {
            EEffectGroup.ONE_ALLY_OTHER_SELF => [found[battle.Dice.Range(0, found.Count)]],
            EEffectGroup.ONE_ALLY_OTHER_SELF_MIN_HP_RATE => [found.MinBy(unit => (float)unit.Status.hp / unit.Status.maxHp)!],
            _ => found,
        };
    }

    /// <summary>Without a range an effect reaches its owner or the opponent.</summary>
    static IEnumerable<Character> FindOne(ExecutePassiveData effect)
    {
        var (owner, opponent) = (effect.Owner, effect.Opponent);
        // Sides that pick one of several allies give null here, so such an effect finds nobody
        // unless it has a range.
        var unit = effect.Effect.targetFaction switch
        {
            EEffectGroup.DEFAULT or EEffectGroup.ENEMY => opponent,
            EEffectGroup.SELF or EEffectGroup.ALLY => owner,
            _ => null,
        };
        if (unit is null or { IsExplosion: true })
            return [];
        // Nearness is measured between owner and opponent, even if the effect lands on the owner.
        // Without an opponent it is false: ADJACENT then reaches nobody, and NOT_ADJACENT still
        // reaches the owner.
        var isNear = opponent != null && PassiveConditions.CheckRange(owner, EEffectRange.DIAMOND_1, opponent);
        return effect.Effect.selfStatus switch
        {
            EStatusSelf.ADJACENT => isNear ? [unit] : [],
            EStatusSelf.NOT_ADJACENT => isNear ? [] : [unit],
            _ => [unit],
        };
    }

    /// <summary>Those whom the command kills are left out.</summary>
    IEnumerable<Character> FindInRange(ExecutePassiveData effect, Result.Command? result) => Units
        .Where(unit => !unit.IsDead && !unit.IsExplosion && Survives(unit, result))
        .Where(unit => PassiveConditions.CheckRange(effect.Owner, effect.Effect.range, unit)
            && PassiveConditions.CheckFaction(effect.Effect.targetFaction, effect.Owner, unit)
            && PassiveConditions.CheckStatus(effect.Effect.targetStatus, unit));

    /// <summary>
    /// Damage is added up over all entries for the unit, as one command can list it more than once:
    /// 60 and 50 together take a unit with 100 hp out. Without a result everybody stays in.
    /// </summary>
    static bool Survives(Character unit, Result.Command? result) =>
        result == null || unit.Status.hp >= result.Targets.Where(status => status.Character == unit).Sum(status => status.Damage);
}
