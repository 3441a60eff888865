/*
 * Maps an effect type to the pair of texts with which a skill screen words its gain: a label and a
 * number format. There are two tables, one for commands and one for passive skills, because the
 * two kinds have separate enums. CommonSkillOfActiveAndPassive.FindWords casts its plain effect
 * number to the enum that fits the skill, and that choice picks the Find overload and so the
 * table. Spread builds both tables from grouped rows when the class is initialized, and nothing
 * here changes them later.
 */
using static Game.Data.Model.CommandEffectType;
using static Game.Framework.TextId;
using Gain = Game.Data.Model.PassiveSkill.EEffectType;

namespace Game.UI.Kit;

/// <summary>
/// How skill screens word what a level adds: a name for what grows, and a form for the number. Effects that only happen
/// or don't have none.
/// </summary>
public static class SkillEffectWords
{
    /// <summary>
    /// The format also decides which number of a gain is meant: TURN speaks of how long a state
    /// lasts, the ratio formats of a percentage. The sign lies in the format too, so BUFF_ATK and
    /// DEBUFF_ATK share the label SORT_ATK and differ only in PLUS_RATIO and MINUS_RATIO. Names
    /// such as POISON or SLEEP are written with their type because both static usings bring in a
    /// member of that name, and the bare name would be ambiguous.
    /// </summary>
    static readonly Dictionary<CommandEffectType, (TextId Label, TextId Format)> Active = Spread(
        (DAMAGE, PLUS_RATIO, [ATTACK]),
        (TextId.POISON, TURN, [CommandEffectType.POISON]),
        (PARALYSIS, TURN, [PALSY]),
        (TextId.SLEEP, TURN, [CommandEffectType.SLEEP]),
        (TextId.STONE, TURN, [CommandEffectType.STONE]),
        (TextId.SEAL, TURN, [CommandEffectType.SEAL]),
        (TextId.CONFUSION, TURN, [CommandEffectType.CONFUSION]),
        (DARKNESS, TURN, [BLIND]),
        (BLUNT_FEET, TURN, [SLOW]),
        (TextId.BURN, TURN, [CommandEffectType.BURN]),
        (STAN, TURN, [STUN]),
        (RECOVERY_AMOUNT, PLUS_RATIO,
        [
            REGENE, CURE_TARGET_BASE, CURE_EXECUTOR_BASE, CURE_TARGET_BASE_PLUS_ATK, CURE_TARGET_BASE_PLUS_DEF,
            CURE_EXECUTOR_BASE_PLUS_ATK, CURE_EXECUTOR_BASE_PLUS_DEF,
        ]),
        (SORT_ATK, PLUS_RATIO, [BUFF_ATK]),
        (SORT_DEF, PLUS_RATIO, [BUFF_DEF]),
        (SORT_SPD, PLUS_RATIO, [BUFF_SPD]),
        (CRITICAL_RATE, PLUS_RATIO, [BUFF_NUM_CRIPER, BUFF_PER_CRIPER]),
        (CRITICAL_DMG, PLUS_RATIO, [BUFF_PER_CRIDMG, BUFF_NUM_CRIDMG]),
        (SORT_ATK, MINUS_RATIO, [DEBUFF_ATK]),
        (SORT_DEF, MINUS_RATIO, [DEBUFF_DEF]),
        (SORT_SPD, MINUS_RATIO, [DEBUFF_SPD]),
        (CRITICAL_RATE, MINUS_RATIO, [DEBUFF_PER_CRIPER, DEBUFF_NUM_CRIPER]),
        (CRITICAL_DMG, MINUS_RATIO, [DEBUFF_PER_CRIDMG, DEBUFF_NUM_CRIDMG]));

    /// <summary>
    /// No row here uses TURN, since CommonSkillOfActiveAndPassive fills in 0 turns for passive
    /// effects. A state such as Gain.POISON is therefore worded as an ACTIVATION_RATE that grows,
    /// while the command effect of the same name is worded in turns. PLUS and MINUS stand beside
    /// the ratio formats, so the choice of row must match the kind of number that the effect
    /// carries: ATK_UP takes PLUS, ATK_RATIO_UP takes PLUS_RATIO.
    /// </summary>
    static readonly Dictionary<Gain, (TextId Label, TextId Format)> Passive = Spread(
        (SORT_ATK, MINUS, [Gain.ATK_DOWN]),
        (SORT_ATK, MINUS_RATIO,
        [
            Gain.ATK_RATIO_DOWN, Gain.ATK_RATIO_DOWN_DEPEND_SELF_HP, Gain.ATK_RATIO_DOWN_DEPEND_ALLY_COUNT,
            Gain.ATK_RATIO_DOWN_ACCUMULATE, Gain.ATK_RATIO_DOWN_ACCUMULATE_LIMIT_10, Gain.ATK_RATIO_DOWN_DEPEND_SELF_HP_INVERSE,
        ]),
        (SORT_ATK, PLUS, [Gain.ATK_UP]),
        (SORT_ATK, PLUS_RATIO,
        [
            Gain.ATK_RATIO_UP, Gain.ATK_RATIO_UP_DEPEND_SELF_HP, Gain.ATK_RATIO_UP_DEPEND_SELF_COUNT,
            Gain.ATK_RATIO_UP_ACCUMULATE, Gain.ATK_RATIO_UP_ACCUMULATE_LIMIT_10, Gain.ATK_RATIO_UP_DEPEND_SELF_HP_INVERSE,
        ]),
        (SORT_DEF, MINUS, [Gain.DEF_DOWN]),
        (SORT_DEF, MINUS_RATIO,
        [
            Gain.DEF_RATIO_DOWN, Gain.DEF_RATIO_DOWN_DEPEND_SELF_HP, Gain.DEF_RATIO_DOWN_DEPEND_ALLY_COUNT,
            Gain.DEF_RATIO_DOWN_ACCUMULATE, Gain.DEF_RATIO_DOWN_ACCUMULATE_LIMIT_10, Gain.DEF_RATIO_DOWN_DEPEND_SELF_HP_INVERSE,
        ]),
        (SORT_DEF, PLUS, [Gain.DEF_UP]),
        (SORT_DEF, PLUS_RATIO,
        [
            Gain.DEF_RATIO_UP, Gain.DEF_RATIO_UP_DEPEND_SELF_HP, Gain.DEF_RATIO_UP_DEPEND_ALLY_COUNT,
            Gain.DEF_RATIO_UP_ACCUMULATE, Gain.DEF_RATIO_UP_ACCUMULATE_LIMIT_10, Gain.DEF_RATIO_UP_DEPEND_SELF_HP_INVERSE,
        ]),
        (CRITICAL_DMG, MINUS, [Gain.CRIDMG_DOWN]),
        (CRITICAL_DMG, PLUS, [Gain.CRIDMG_UP]),
        (CRITICAL_DMG, MINUS_RATIO,
        [
            Gain.CRIDMG_RATIO_DOWN, Gain.CRIDMG_RATIO_DOWN_DEPEND_SELF_HP, Gain.CRIDMG_RATIO_DOWN_DEPEND_SELF_HP_INVERSE,
            Gain.CRIDMG_RATIO_DOWN_DEPEND_ALLY_COUNT, Gain.CRIDMG_RATIO_DOWN_ACCUMULATE, Gain.CRIDMG_RATIO_DOWN_ACCUMULATE_LIMIT_10,
        ]),
        (CRITICAL_DMG, PLUS_RATIO,
        [
            Gain.CRIDMG_RATIO_UP, Gain.CRIDMG_RATIO_UP_DEPEND_SELF_HP, Gain.CRIDMG_RATIO_UP_DEPEND_SELF_HP_INVERSE,
            Gain.CRIDMG_RATIO_UP_DEPEND_ALLY_COUNT, Gain.CRIDMG_RATIO_UP_ACCUMULATE, Gain.CRIDMG_RATIO_UP_ACCUMULATE_LIMIT_10,
        ]),
        (CRITICAL_RATE, MINUS_RATIO,
        [
            Gain.CRIPER_RATIO_DOWN, Gain.CRIPER_RATIO_DOWN_DEPEND_SELF_HP, Gain.CRIPER_RATIO_DOWN_DEPEND_SELF_HP_INVERSE,
            Gain.CRIPER_RATIO_DOWN_DEPEND_ALLY_COUNT, Gain.CRIPER_RATIO_DOWN_ACCUMULATE, Gain.CRIPER_RATIO_DOWN_ACCUMULATE_LIMIT_10,
        ]),
        (CRITICAL_RATE, PLUS_RATIO,
        [
            Gain.CRIPER_RATIO_UP, Gain.CRIPER_RATIO_UP_DEPEND_SELF_HP, Gain.CRIPER_RATIO_UP_DEPEND_SELF_HP_INVERSE,
            Gain.CRIPER_RATIO_UP_DEPEND_ALLY_COUNT, Gain.CRIPER_RATIO_UP_ACCUMULATE, Gain.CRIPER_RATIO_UP_ACCUMULATE_LIMIT_10,
        ]),
        (CRITICAL_RATE, PLUS, [Gain.CRIPER_FIXED]),
        (RECOVERY_AMOUNT, PLUS_RATIO,
        [
            Gain.CURE, Gain.CURE_DEPEND_ALLY_COUNT, Gain.CURE_DEPEND_SEND_DAMAGE, Gain.CURE_ACTIVE_UP, Gain.CURE_SINGLE,
            Gain.CURE_DEPEND_ALLY_COUNT_MUL, Gain.CURE_ACTIVE_PASSIVE_UP, Gain.CURE_PASSIVE_UP,
        ]),
        (RECOVERY_AMOUNT, MINUS_RATIO, [Gain.CURE_ACTIVE_DOWN, Gain.CURE_ACTIVE_PASSIVE_DOWN, Gain.CURE_PASSIVE_DOWN]),
        (SORT_SPD, MINUS, [Gain.SPD_DOWN]),
        (SORT_SPD, PLUS, [Gain.SPD_UP]),
        (SORT_SPD, MINUS_RATIO, [Gain.SPD_RATIO_DOWN, Gain.SPD_RATIO_DOWN_ACCUMULATE, Gain.SPD_RATIO_DOWN_ACCUMULATE_LIMIT_10]),
        (SORT_SPD, PLUS_RATIO, [Gain.SPD_RATIO_UP, Gain.SPD_RATIO_UP_ACCUMULATE, Gain.SPD_RATIO_UP_ACCUMULATE_LIMIT_10]),
        (WEIFHT, MINUS, [Gain.WAIT_DOWN]),
        (WEIFHT, PLUS, [Gain.WAIT_UP]),
        (DAMAGE, MINUS_RATIO, [Gain.SEND_DAMAGE_DOWN, Gain.RECEIVE_DAMAGE_DOWN]),
        (DAMAGE, PLUS_RATIO,
        [
            Gain.SEND_DAMAGE_UP, Gain.SEND_DAMAGE_UP_DEPEND_ENEMY_BADSTATE_COUNT, Gain.RECEIVE_DAMAGE_UP,
            Gain.DAMAGE_DEPEND_SELF_HP_NO_KILL, Gain.DAMAGE_DEPEND_RECEIVE_DAMAGE,
        ]),
        (ACTIVATION_RATE, PLUS_RATIO,
        [
            Gain.DEBUFF_TURN_UP, Gain.POISON, Gain.PALSY, Gain.SLEEP, Gain.SEAL, Gain.CONFUSION, Gain.BLIND, Gain.SLOW,
            Gain.BURN, Gain.STUN, Gain.CURE_DISTURB, Gain.SEND_SELF_ABNORMAL, Gain.RELEASE_POSITIVE_RANDOM_ONE,
            Gain.RELEASE_BUFF_ALL, Gain.STEAL_BUFF_RANDOM_ONE, Gain.STEAL_BUFF_ALL, Gain.RELEASE_DEBUFF_AND_BADSTATE_RANDOM_ONE,
            Gain.RELEASE_DEBUFF_AND_BADSTATE_ALL, Gain.RELEASE_BADSTATE_RANDOM_ONE, Gain.GET_NEXT_TURN_PER_KEEP,
            Gain.GET_NEXT_TURN_PER_HALF, Gain.DEF_RATIO_THROUGH, Gain.RELEASE_BADSTATE_ALL, Gain.SEAL_2, Gain.SEAL_3,
        ]),
        (ACQUISITION_AMOUNT, PLUS_RATIO, [Gain.REWARD_COIN_UP, Gain.REWARD_MANA_UP]),
        (TextId.SHIELD, PLUS_RATIO, [Gain.SHIELD_DEPEND_MHP, Gain.SHIELD_DEPEND_SEND_DAMAGE]),
        (RESIST, MINUS_RATIO, [Gain.BADSTATE_RESIST_DOWN]),
        (SORT_HP, PLUS_RATIO, [Gain.RESURRECTION]),
        (MOVE, MINUS, [Gain.MOV_DOWN]),
        (MOVE, PLUS, [Gain.MOV_UP]));

    /// <summary>
    /// Null means that the table has no row for the type, which callers must expect: a cast from
    /// int to an enum isn't checked, so numbers without a member can arrive here as well. A default
    /// pair wouldn't do, as it would look like two real text ids.
    /// </summary>
    public static (TextId Label, TextId Format)? Find(CommandEffectType type) => Active.TryGetValue(type, out var words) ? words : null;

    /// <summary>
    /// Gives null for a missing row, like the overload for commands, but the same member name can
    /// lead to other words: CRIDMG_UP yields CRITICAL_DMG with PLUS, and POISON yields
    /// ACTIVATION_RATE with PLUS_RATIO.
    /// </summary>
    public static (TextId Label, TextId Format)? Find(Gain type) => Passive.TryGetValue(type, out var words) ? words : null;

    /// <summary>
    /// Turns each row into one entry per type, all with the row's label and format: the row with
    /// BUFF_NUM_CRIPER and BUFF_PER_CRIPER becomes two entries that both hold CRITICAL_RATE and
    /// PLUS_RATIO. Labels and formats may recur, but a type may stand only once in a table.
    /// ToDictionary throws on a second one, and as this runs in the static initializers, both Find
    /// methods would then fail with a TypeInitializationException.
    /// </summary>
    static Dictionary<T, (TextId, TextId)> Spread<T>(params (TextId Label, TextId Format, T[] Types)[] rows) where T : notnull =>
        rows.SelectMany(row => row.Types.Select(type => (type, (row.Label, row.Format)))).ToDictionary(entry => entry.type, entry => entry.Item2);
}
