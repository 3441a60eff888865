/*
 * Translates a lasting passive effect into changes of a unit's PassiveEffect sums. Add looks the
 * effect's type up in two tables: paired types are added with a sign and pile up in any order,
 * while settings overwrite, so their order matters. Amounts that depend on health, allies or bad
 * states are read when Add is called, so the sums must be worked out anew once those change. Clear
 * sets a setting back to 0 and fails for a type that isn't in Settings.
 */
using Game.Data.Battle.Tactical;
using static Game.Battle.PassiveEffect;
using static Game.Data.Model.PassiveSkill.EEffectType;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>What an effect that lasts adds to its target's sums.</summary>
static class PassiveSums
{
    /// <summary>Those that come in pairs: the first takes away what the second adds.</summary>
    static readonly (EEffectType Down, EEffectType Up, Sum Sum, Func<ExecutePassiveData, int> Amount)[] Pairs =
    [
        (ATK_DOWN, ATK_UP, Sum.Atk, Value),
        (ATK_RATIO_DOWN, ATK_RATIO_UP, Sum.AtkRatio, Value),
        (ATK_RATIO_DOWN_ACCUMULATE, ATK_RATIO_UP_ACCUMULATE, Sum.AtkRatio, Value),
        (ATK_RATIO_DOWN_ACCUMULATE_LIMIT_10, ATK_RATIO_UP_ACCUMULATE_LIMIT_10, Sum.AtkRatio, Value),
        (ATK_RATIO_DOWN_DEPEND_SELF_HP, ATK_RATIO_UP_DEPEND_SELF_HP, Sum.AtkRatio, ByHealth),
        (ATK_RATIO_DOWN_DEPEND_SELF_HP_INVERSE, ATK_RATIO_UP_DEPEND_SELF_HP_INVERSE, Sum.AtkRatio, ByWounds),
        (ATK_RATIO_DOWN_DEPEND_ALLY_COUNT, ATK_RATIO_UP_DEPEND_SELF_COUNT, Sum.AtkRatio, ByAllies),

        (DEF_DOWN, DEF_UP, Sum.Def, Value),
        (DEF_RATIO_DOWN, DEF_RATIO_UP, Sum.DefRatio, Value),
        (DEF_RATIO_DOWN_ACCUMULATE, DEF_RATIO_UP_ACCUMULATE, Sum.DefRatio, Value),
        (DEF_RATIO_DOWN_ACCUMULATE_LIMIT_10, DEF_RATIO_UP_ACCUMULATE_LIMIT_10, Sum.DefRatio, Value),
        (DEF_RATIO_DOWN_DEPEND_SELF_HP, DEF_RATIO_UP_DEPEND_SELF_HP, Sum.DefRatio, ByHealth),
        (DEF_RATIO_DOWN_DEPEND_SELF_HP_INVERSE, DEF_RATIO_UP_DEPEND_SELF_HP_INVERSE, Sum.DefRatio, ByWounds),
        (DEF_RATIO_DOWN_DEPEND_ALLY_COUNT, DEF_RATIO_UP_DEPEND_ALLY_COUNT, Sum.DefRatio, ByAllies),

        (SPD_DOWN, SPD_UP, Sum.Spd, Value),
        (SPD_RATIO_DOWN, SPD_RATIO_UP, Sum.SpdRatio, Value),
        (SPD_RATIO_DOWN_ACCUMULATE, SPD_RATIO_UP_ACCUMULATE, Sum.SpdRatio, Value),
        (SPD_RATIO_DOWN_ACCUMULATE_LIMIT_10, SPD_RATIO_UP_ACCUMULATE_LIMIT_10, Sum.SpdRatio, Value),

        (CRIPER_RATIO_DOWN, CRIPER_RATIO_UP, Sum.CriPer, Value),
        (CRIPER_RATIO_DOWN_ACCUMULATE, CRIPER_RATIO_UP_ACCUMULATE, Sum.CriPer, Value),
        (CRIPER_RATIO_DOWN_ACCUMULATE_LIMIT_10, CRIPER_RATIO_UP_ACCUMULATE_LIMIT_10, Sum.CriPer, Value),
        (CRIPER_RATIO_DOWN_DEPEND_SELF_HP, CRIPER_RATIO_UP_DEPEND_SELF_HP, Sum.CriPer, ByHealth),
        (CRIPER_RATIO_DOWN_DEPEND_SELF_HP_INVERSE, CRIPER_RATIO_UP_DEPEND_SELF_HP_INVERSE, Sum.CriPer, ByWounds),
        (CRIPER_RATIO_DOWN_DEPEND_ALLY_COUNT, CRIPER_RATIO_UP_DEPEND_ALLY_COUNT, Sum.CriPer, ByAllies),

        (CRIDMG_DOWN, CRIDMG_UP, Sum.CriDamage, Value),
        (CRIDMG_RATIO_DOWN, CRIDMG_RATIO_UP, Sum.CriDamageRatio, Value),
        (CRIDMG_RATIO_DOWN_ACCUMULATE, CRIDMG_RATIO_UP_ACCUMULATE, Sum.CriDamageRatio, Value),
        (CRIDMG_RATIO_DOWN_ACCUMULATE_LIMIT_10, CRIDMG_RATIO_UP_ACCUMULATE_LIMIT_10, Sum.CriDamageRatio, Value),
        (CRIDMG_RATIO_DOWN_DEPEND_SELF_HP, CRIDMG_RATIO_UP_DEPEND_SELF_HP, Sum.CriDamageRatio, ByHealth),
        (CRIDMG_RATIO_DOWN_DEPEND_SELF_HP_INVERSE, CRIDMG_RATIO_UP_DEPEND_SELF_HP_INVERSE, Sum.CriDamageRatio, ByWounds),
        (CRIDMG_RATIO_DOWN_DEPEND_ALLY_COUNT, CRIDMG_RATIO_UP_DEPEND_ALLY_COUNT, Sum.CriDamageRatio, ByAllies),

        (MOV_DOWN, MOV_UP, Sum.Move, Value),
        (CURE_ACTIVE_DOWN, CURE_ACTIVE_UP, Sum.CureActive, Value),
        (CURE_PASSIVE_DOWN, CURE_PASSIVE_UP, Sum.CurePassive, Value),
        (CURE_ACTIVE_PASSIVE_DOWN, CURE_ACTIVE_PASSIVE_UP, Sum.CureActive, Value),
        (CURE_ACTIVE_PASSIVE_DOWN, CURE_ACTIVE_PASSIVE_UP, Sum.CurePassive, Value),
        (SEND_DAMAGE_DOWN, SEND_DAMAGE_UP, Sum.SendDamage, Value),
        (DEFAULT, SEND_DAMAGE_UP_DEPEND_ENEMY_BADSTATE_COUNT, Sum.SendDamage, ByBadStates),
        (RECEIVE_DAMAGE_DOWN, RECEIVE_DAMAGE_UP, Sum.ReceiveDamage, effect => IsForCriticals(effect) ? 0 : effect.Value),
        (RECEIVE_DAMAGE_DOWN, RECEIVE_DAMAGE_UP, Sum.CriticalReceiveDamage, effect => IsForCriticals(effect) ? effect.Value : 0),
        (BADSTATE_RESIST_DOWN, DEFAULT, Sum.DefStatus, Value),
    ];

    /// <summary>Those that hold by themselves: the last one counts.</summary>
    static readonly Dictionary<EEffectType, (Sum Sum, Func<ExecutePassiveData, int> Amount)> Settings = new()
    {
        [DEF_RATIO_THROUGH] = (Sum.DefRatioThrough, Value),
        [CRIPER_FIXED] = (Sum.CriPerFixed, Value),
        [RECEIVE_DAMAGE_INVALID] = (Sum.InvalidDamage, Yes),
        [INVALID_FATAL_DAMAGE] = (Sum.InvalidFatalDamage, Yes),
        [ENDURE] = (Sum.Endure, Yes),
        [AVOID] = (Sum.Avoid, Yes),
        [NO_RELEASE_SLEEP] = (Sum.KeepSleep, Yes),
        [NO_RELEASE_CONFUSION] = (Sum.KeepConfusion, Yes),
        [SHIELD_IGNORE] = (Sum.IgnoreShield, Yes),
        [ELEMENT_ADVANTAGE_ALL] = (Sum.HasElementAdvantageAll, Yes),
    };

    /// <summary>
    /// Pairs by single type, with -1 for the type that takes away and 1 for the one that adds.
    /// DEFAULT marks the empty half of a pair and is dropped, or effects of that type would change
    /// sums. A type can have several entries: CURE_ACTIVE_PASSIVE_UP raises both CureActive and
    /// CurePassive. This field must stay below Pairs, because static fields are filled in the order
    /// in which they are written.
    /// </summary>
    static readonly ILookup<EEffectType, (Sum Sum, int Sign, Func<ExecutePassiveData, int> Amount)> Changes = Pairs
        .SelectMany(pair => new[] { (Type: pair.Down, Sign: -1, Pair: pair), (Type: pair.Up, Sign: 1, Pair: pair) })
        .Where(change => change.Type != DEFAULT)
        .ToLookup(change => change.Type, change => (change.Pair.Sum, change.Sign, change.Pair.Amount));

    /// <summary>
    /// Sums are changed in place and not cleared first, so whoever works them out anew must start
    /// from fresh ones. Adding the same effect twice counts it twice.
    /// </summary>
    public static void Add(PassiveEffect sums, ExecutePassiveData effect)
    {
        // A lookup gives an empty sequence for an unknown type, so effects that touch no sum pass
        // through without harm. ATK_RATIO_DOWN with 20 and ATK_RATIO_UP with 50 leave AtkRatio 30
        // higher.
        foreach (var (sum, sign, amount) in Changes[effect.Effect.effectType])
            sums[sum] += sign * amount(effect);
        // Assigned, not added: after CRIPER_FIXED with 30 and then with 10, the sum is 10.
        if (Settings.TryGetValue(effect.Effect.effectType, out var setting))
            sums[setting.Sum] = setting.Amount(effect);
    }

    /// <summary>The effect has done its work.</summary>
    public static void Clear(PassiveEffect sums, EEffectType type) => sums[Settings[type].Sum] = 0;

    static int Value(ExecutePassiveData effect) => effect.Value;

    /// <summary>
    /// Marks a setting as on. The effect's own value plays no part, and Clear turns it off with 0.
    /// </summary>
    static int Yes(ExecutePassiveData effect) => 1;

    /// <summary>
    /// Grows with the health of the owner, who needn't be the target whose sums change. The
    /// fraction is cut off: at 25 of 100 hp a value of 50 gives 12.
    /// </summary>
    static int ByHealth(ExecutePassiveData effect) => (int)(Health(effect.Owner) * effect.Value);

    /// <summary>
    /// The counterpart of ByHealth, growing as the owner loses health: at 25 of 100 hp a value of
    /// 50 gives 37, and at full health 0.
    /// </summary>
    static int ByWounds(ExecutePassiveData effect) => (int)((1 - Health(effect.Owner)) * effect.Value);

    /// <summary>
    /// A share from 0 to 1 as long as hp stays within maxHp. Without any maxHp it is 0 instead of a
    /// division by zero, so ByHealth gives nothing then and ByWounds the whole value.
    /// </summary>
    static float Health(Character owner) => owner.Status.maxHp == 0 ? 0 : (float)owner.Status.hp / owner.Status.maxHp;

    static int ByAllies(ExecutePassiveData effect)
    {
        var owner = effect.Owner;
        // The owner and the dead don't count: a value of 10 with three other living allies gives
        // 30, and a lone survivor gets 0. The sign is put on later, in Add.
        return effect.Value * owner.Battle.GetCharaManager().GetAll().Count(unit => unit != owner && !unit.IsDead && unit.IsMyFaction(owner.Faction));
    }

    /// <summary>
    /// Counts the kinds of bad state that the opponent has, not the single states: a value of 5
    /// against three kinds gives 15.
    /// </summary>
    static int ByBadStates(ExecutePassiveData effect) => effect.Opponent == null ? 0 : effect.Value * Group.BadStateList.Count(effect.Opponent.State.HasState);

    /// <summary>
    /// Splits RECEIVE_DAMAGE_UP and RECEIVE_DAMAGE_DOWN between two sums. Both table entries run
    /// for each such effect, and the one that doesn't apply adds 0, so a value never lands in both.
    /// </summary>
    static bool IsForCriticals(ExecutePassiveData effect) => effect.Effect.commandResult == ECommandResult.CRITICAL;
}
