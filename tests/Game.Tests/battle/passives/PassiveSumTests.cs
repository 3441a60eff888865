/*
 * Checks what each lasting passive effect changes in the sums of a PassiveEffect. WhatLasts pairs
 * a type with the text expected for a value of 50, and one theory runs through all its rows on a
 * hero whose HP, comrades and enemy are prepared for the effects that depend on them. The effect
 * goes straight to Enchant, without the queues, and Describe turns the sums into the text. A
 * second test keeps the table complete when a type is added to EEffectTypeArrayAccumulation.
 */
using Game.Battle;
using static Game.Battle.PassiveEffect;
using static Game.Data.Model.PassiveSkill.EEffectType;
using static Game.Data.Model.PassiveSkill;
using static Tests.Battles.Passives;

namespace Tests.Battles;

public sealed class PassiveSumTests : IDisposable
{
    readonly SkillField field = new();

    /// <summary>What an effect of 50 changes for a hero with 75 % HP and two comrades.</summary>
    public static TheoryData<EEffectType, string> WhatLasts => new()
    {
        { ATK_DOWN, "Atk -50" },
        { ATK_UP, "Atk 50" },
        { ATK_RATIO_DOWN, "AtkRatio 50" },
        { ATK_RATIO_UP, "AtkRatio 150" },
        { ATK_RATIO_DOWN_ACCUMULATE, "AtkRatio 50" },
        { ATK_RATIO_UP_ACCUMULATE, "AtkRatio 150" },
        { ATK_RATIO_DOWN_ACCUMULATE_LIMIT_10, "AtkRatio 50" },
        { ATK_RATIO_UP_ACCUMULATE_LIMIT_10, "AtkRatio 150" },
        { ATK_RATIO_DOWN_DEPEND_SELF_HP, "AtkRatio 63" },
        { ATK_RATIO_UP_DEPEND_SELF_HP, "AtkRatio 137" },
        { ATK_RATIO_DOWN_DEPEND_SELF_HP_INVERSE, "AtkRatio 88" },
        { ATK_RATIO_UP_DEPEND_SELF_HP_INVERSE, "AtkRatio 112" },
        { ATK_RATIO_DOWN_DEPEND_ALLY_COUNT, "AtkRatio 0" },
        { ATK_RATIO_UP_DEPEND_SELF_COUNT, "AtkRatio 200" },
        { DEF_DOWN, "Def -50" },
        { DEF_UP, "Def 50" },
        { DEF_RATIO_DOWN, "DefRatio 50" },
        { DEF_RATIO_UP, "DefRatio 150" },
        { DEF_RATIO_DOWN_ACCUMULATE, "DefRatio 50" },
        { DEF_RATIO_UP_ACCUMULATE, "DefRatio 150" },
        { DEF_RATIO_DOWN_ACCUMULATE_LIMIT_10, "DefRatio 50" },
        { DEF_RATIO_UP_ACCUMULATE_LIMIT_10, "DefRatio 150" },
        { DEF_RATIO_DOWN_DEPEND_SELF_HP, "DefRatio 63" },
        { DEF_RATIO_UP_DEPEND_SELF_HP, "DefRatio 137" },
        { DEF_RATIO_DOWN_DEPEND_SELF_HP_INVERSE, "DefRatio 88" },
        { DEF_RATIO_UP_DEPEND_SELF_HP_INVERSE, "DefRatio 112" },
        { DEF_RATIO_DOWN_DEPEND_ALLY_COUNT, "DefRatio 0" },
        { DEF_RATIO_UP_DEPEND_ALLY_COUNT, "DefRatio 200" },
        { SPD_DOWN, "Spd -50" },
        { SPD_UP, "Spd 50" },
        { SPD_RATIO_DOWN, "SpdRatio 50" },
        { SPD_RATIO_UP, "SpdRatio 150" },
        { SPD_RATIO_DOWN_ACCUMULATE, "SpdRatio 50" },
        { SPD_RATIO_UP_ACCUMULATE, "SpdRatio 150" },
        { SPD_RATIO_DOWN_ACCUMULATE_LIMIT_10, "SpdRatio 50" },
        { SPD_RATIO_UP_ACCUMULATE_LIMIT_10, "SpdRatio 150" },
        { CRIPER_RATIO_DOWN, "CriPer -50" },
        { CRIPER_RATIO_UP, "CriPer 50" },
        { CRIPER_RATIO_DOWN_ACCUMULATE, "CriPer -50" },
        { CRIPER_RATIO_UP_ACCUMULATE, "CriPer 50" },
        { CRIPER_RATIO_DOWN_ACCUMULATE_LIMIT_10, "CriPer -50" },
        { CRIPER_RATIO_UP_ACCUMULATE_LIMIT_10, "CriPer 50" },
        { CRIPER_RATIO_DOWN_DEPEND_SELF_HP, "CriPer -37" },
        { CRIPER_RATIO_UP_DEPEND_SELF_HP, "CriPer 37" },
        { CRIPER_RATIO_DOWN_DEPEND_SELF_HP_INVERSE, "CriPer -12" },
        { CRIPER_RATIO_UP_DEPEND_SELF_HP_INVERSE, "CriPer 12" },
        { CRIPER_RATIO_DOWN_DEPEND_ALLY_COUNT, "CriPer -100" },
        { CRIPER_RATIO_UP_DEPEND_ALLY_COUNT, "CriPer 100" },
        { CRIPER_FIXED, "CriPerFixed 50" },
        { CRIDMG_DOWN, "CriDamage -50" },
        { CRIDMG_UP, "CriDamage 50" },
        { CRIDMG_RATIO_DOWN, "CriDamageRatio 50" },
        { CRIDMG_RATIO_UP, "CriDamageRatio 150" },
        { CRIDMG_RATIO_DOWN_ACCUMULATE, "CriDamageRatio 50" },
        { CRIDMG_RATIO_UP_ACCUMULATE, "CriDamageRatio 150" },
        { CRIDMG_RATIO_DOWN_ACCUMULATE_LIMIT_10, "CriDamageRatio 50" },
        { CRIDMG_RATIO_UP_ACCUMULATE_LIMIT_10, "CriDamageRatio 150" },
        { CRIDMG_RATIO_DOWN_DEPEND_SELF_HP, "CriDamageRatio 63" },
        { CRIDMG_RATIO_UP_DEPEND_SELF_HP, "CriDamageRatio 137" },
        { CRIDMG_RATIO_DOWN_DEPEND_SELF_HP_INVERSE, "CriDamageRatio 88" },
        { CRIDMG_RATIO_UP_DEPEND_SELF_HP_INVERSE, "CriDamageRatio 112" },
        { CRIDMG_RATIO_DOWN_DEPEND_ALLY_COUNT, "CriDamageRatio 0" },
        { CRIDMG_RATIO_UP_DEPEND_ALLY_COUNT, "CriDamageRatio 200" },
        { CURE_ACTIVE_DOWN, "CureActive -50" },
        { CURE_ACTIVE_UP, "CureActive 50" },
        { CURE_PASSIVE_DOWN, "CurePassive -50" },
        { CURE_PASSIVE_UP, "CurePassive 50" },
        { CURE_ACTIVE_PASSIVE_DOWN, "CureActive -50, CurePassive -50" },
        { CURE_ACTIVE_PASSIVE_UP, "CureActive 50, CurePassive 50" },
        { SEND_DAMAGE_DOWN, "SendDamage -50" },
        { SEND_DAMAGE_UP, "SendDamage 50" },
        { SEND_DAMAGE_UP_DEPEND_ENEMY_BADSTATE_COUNT, "SendDamage 100" },
        { RECEIVE_DAMAGE_DOWN, "ReceiveDamage -50" },
        { RECEIVE_DAMAGE_UP, "ReceiveDamage 50" },
        { MOV_DOWN, "Move -50" },
        { MOV_UP, "Move 50" },
        { BADSTATE_RESIST_DOWN, "DefStatus -50" },
        { DEF_RATIO_THROUGH, "DefRatioThrough 50" },
        { RECEIVE_DAMAGE_INVALID, "InvalidDamage 1" },
        { INVALID_FATAL_DAMAGE, "InvalidFatalDamage 1" },
        { ENDURE, "Endure 1" },
        { AVOID, "Avoid 1" },
        { NO_RELEASE_SLEEP, "KeepSleep 1" },
        { NO_RELEASE_CONFUSION, "KeepConfusion 1" },
        { SHIELD_IGNORE, "IgnoreShield 1" },
        { ELEMENT_ADVANTAGE_ALL, "HasElementAdvantageAll 1" },
    };

    public void Dispose() => field.Dispose();

    /// <summary>
    /// Ratios start from 100, so 50 gives 150 or 50; plain sums start from 0. Effects that only
    /// switch something on show 1 whatever their value. The ACTIVE_PASSIVE types change two sums,
    /// and both have to be in the text.
    /// </summary>
    [Theory, MemberData(nameof(WhatLasts))]
    public void Each_effect_changes_its_values_as_long_as_it_lasts(EEffectType type, string expected)
    {
        // At 75 percent, 50 counts as 37.5, cut to 37: CriPer 37, AtkRatio 137 or 100 - 37 = 63.
        // The INVERSE types take the missing 25 percent, 12.5 cut to 12, which gives 112 or 88.
        field.Hero.Status.hp = 750;
        // Two comrades double the value, 2 x 50 = 100, so a ratio becomes 200 or 0. The hero
        // himself isn't counted, or it would be 150.
        field.Add(FACTION.PLAYER, x: 3);
        field.Add(FACTION.PLAYER, x: 4);
        // Two ills on the enemy make SEND_DAMAGE_UP_DEPEND_ENEMY_BADSTATE_COUNT come to 2 x 50 =
        // 100. More ills here would change that row.
        field.Use(SkillField.Effect(CommandEffectType.POISON, 1), SkillField.Effect(CommandEffectType.BLIND, 1));

        // The opponent has to be given, as the count of ills is taken from him.
        field.Hero.Enchant(Fired(Effect(type, value: 50), field.Hero, opponent: field.Enemy));

        Assert.Equal(expected, Describe(field.Hero.PassiveEffect));
    }

    /// <summary>
    /// Except looks one way only: a type of the array without a row fails here, but a row whose
    /// type isn't in the array does not.
    /// </summary>
    [Fact]
    public void Every_lasting_effect_of_the_data_is_in_the_table() =>
        Assert.Empty(EEffectTypeArrayAccumulation.Except(WhatLasts.Select(row => row.Data.Item1)));

    static string Describe(PassiveEffect sums)
    {
        // A fresh PassiveEffect tells which values are neutral. Comparing with 0 instead would
        // list each untouched ratio of 100 and drop a ratio that has really fallen to 0, as in
        // "AtkRatio 0". The names come in the numeric order of Sum.
        var none = new PassiveEffect();
        return string.Join(", ", Enum.GetValues<Sum>().Where(sum => sums[sum] != none[sum]).Select(sum => $"{sum} {sums[sum]}"));
    }
}
