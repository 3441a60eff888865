/*
 * Uses one command effect at a time between a hero and an enemy and compares a short text of what
 * came of it. SkillField builds the two, carries out the effects through Use and turns the result
 * into text through Describe. That text names damage and cures as well as the states left on the
 * target, so the same comparison serves blows, buffs and resets.
 */
using static Game.Data.Model.CommandEffectType;
using static Tests.Battles.SkillField;

namespace Tests.Battles;

public sealed class CommandEffectTests : IDisposable
{
    readonly SkillField field = new();

    /// <summary>A hero with attack 100 against an enemy with defence 60 and 500 of 1000 HP left, who carries what resets take.</summary>
    public static TheoryData<CommandEffectType, int, string> WhatEffectsDo => new()
    {
        { ATTACK, 100, "Damage 156" },
        { ATTACK, 150, "Damage 235" },
        { ATTACK, 0, "Damage 1" },
        { ATTACK_FIXED, 77, "Damage 77" },
        { ATTACK_HP_RATIO, 50, "Damage 250" },
        { ATTACK_MHP_RATIO, 33, "Damage 330" },
        { CURE_TARGET_BASE, 40, "Cure 399" },
        { CURE_EXECUTOR_BASE, 10, "Cure 199" },
        { CURE_TARGET_BASE_PLUS_ATK, 100, "Cure 174" },
        { CURE_TARGET_BASE_PLUS_DEF, 100, "Cure 144" },
        { CURE_EXECUTOR_BASE_PLUS_ATK, 100, "Cure 274" },
        { CURE_EXECUTOR_BASE_PLUS_DEF, 100, "Cure 244" },
        { CURE_TARGET_COOLTIME, 2, "CoolTime 2" },
        { POISON, 10, "Poison 10" },
        { PALSY, 0, "Palsy 0" },
        { SLEEP, 0, "Sleep 0" },
        { STONE, 0, "Stone 0" },
        { SEAL, 2, "Seal 2" },
        { CONFUSION, 0, "Confusion 0" },
        { BLIND, 30, "Blind -30" },
        { SLOW, 3, "Slow -3" },
        { BURN, 5, "Burn 5" },
        { STUN, 0, "Stun 0" },
        { REGENE, 10, "AutoHeal 10" },
        { OVER_HEAT, 0, "OverHeat 0" },
        { CURE_INHIBITION, 0, "CureInhibition 0" },
        { BARRIER, 2, "Barrier 2" },
        { IMMUNITY, 0, "Immunity 0" },
        { BUFF_ATK, 20, "ATKUp 20" },
        { BUFF_DEF, 20, "DEFUp 20" },
        { BUFF_SPD, 20, "SPDUp 20" },
        { BUFF_NUM_CRIPER, 20, "CRIPUp 20" },
        { BUFF_PER_CRIPER, 20, "CRIPUp 20" },
        { BUFF_NUM_CRIDMG, 20, "CRIDUp 20" },
        { BUFF_PER_CRIDMG, 20, "CRIDUp 20" },
        { BUFF_MOVE, 1, "MOVUp 1" },
        { DEBUFF_ATK, 20, "ATKDown -20" },
        { DEBUFF_DEF, 20, "DEFDown -20" },
        { DEBUFF_SPD, 20, "SPDDown -20" },
        { DEBUFF_NUM_CRIPER, 20, "CRIPDown -20" },
        { DEBUFF_PER_CRIPER, 20, "CRIPDown -20" },
        { DEBUFF_NUM_CRIDMG, 20, "CRIDDown -20" },
        { DEBUFF_PER_CRIDMG, 20, "CRIDDown -20" },
        { DEBUFF_MOVE, 1, "MOVDown -1" },
        { ATTACK_EFFECT_DAMAGE_FIXED, 2000, "Damage 499" },
        { ATTACK_EFFECT_DAMAGE_HP_RATIO, 10, "Damage 50" },
        { ATTACK_EFFECT_DAMAGE_MHP_RATIO, 10, "Damage 100" },
        { SHIELD, 100, "" },
    };

    public void Dispose() => field.Dispose();

    [Theory, MemberData(nameof(WhatEffectsDo))]
    public void Each_effect_does_what_it_says(CommandEffectType type, int value, string expected)
    {
        // Unequal HP shows which value an effect reckons with: half of the enemy's 500 is 250, 33
        // percent of its maximum of 1000 is 330, and 10 percent of the hero's 2000 gives a cure of
        // 199, one below the exact share. Effect damage of 2000 comes out as 499, because one HP
        // must remain.
        field.Hero.Status.maxHp = 2000;
        field.Enemy.Status.hp = 500;

        Assert.Equal(expected, field.Describe(field.Use(Effect(type, value))));
    }

    [Fact]
    public void Damage_by_an_effect_kills_nobody_even_if_it_comes_twice()
    {
        // Twice 600 is more than the enemy's maximum of 1000. The limit must therefore be taken
        // from the HP left at each blow; one worked out beforehand for both would let the second
        // kill.
        field.Use(field.Hero, [field.Enemy, field.Enemy], Effect(ATTACK_EFFECT_DAMAGE_FIXED, 600));

        Assert.Equal(1, field.Enemy.Status.hp);
    }

    [Theory]
    [InlineData(STATE_RESET, "DEFUp 5, ATKDown -5")]
    [InlineData(BUFF_RESET, "Poison 5, ATKDown -5")]
    [InlineData(DEBUFF_RESET, "Poison 5, DEFUp 5")]
    public void Resets_take_one_family_of_states(CommandEffectType type, string left)
    {
        // One state of each family is laid on first, all with 5, so the text that is left shows
        // which one the reset took.
        field.Use(Effect(POISON, 5), Effect(BUFF_DEF, 5), Effect(DEBUFF_ATK, 5));

        // The reset itself leaves no entry: after STATE_RESET the poison is missing, while the
        // raised defence and the lowered attack are still there.
        Assert.Equal(left, field.Describe(field.Use(Effect(type))));
    }
}
