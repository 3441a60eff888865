/*
 * Pins down the damage of one attack and what alters it: attack and defence, elements, passive
 * effects, states, shields, barriers and resistance. Each test sets up the hero or the enemy, lets
 * the hero use effects through SkillField, and compares the hits or their description. Describe
 * lists the hits first and then the states still on the field, so a state missing from the text is
 * gone or never took hold. The plain hit of 156 is the figure the other cases are measured
 * against.
 */
using Game.Battle;
using static Game.Battle.PassiveEffect;
using static Game.Data.ElementAttribute.Type;
using static Game.Data.Model.CommandEffectType;
using static Tests.Battles.SkillField;

namespace Tests.Battles;

/// <summary>An attack of 100 against a defence of 60 and 1000 HP, unless a case says otherwise.</summary>
public sealed class DamageTests : IDisposable
{
    static readonly CharaCommand.Effect Attack = Effect(ATTACK, 100);

    readonly SkillField field = new();

    /// <summary>
    /// Each row has the passive sum, its value, whether the attacker holds it, and the result.
    /// CriticalReceiveDamage leaves 156 because the hit is not critical, Avoid marks a miss while
    /// InvalidDamage does not, and SendDamage of -100 goes below the usual minimum of 1.
    /// </summary>
    public static TheoryData<Sum, int, bool, string> WhatPassiveEffectsChange => new()
    {
        { Sum.SendDamage, 50, true, "Damage 235" },
        { Sum.SendDamage, -100, true, "Damage 0" },
        { Sum.DefRatioThrough, 100, true, "Damage 172" },
        { Sum.HasElementAdvantageAll, 1, true, "Damage 188" },
        { Sum.CriPerFixed, 100, true, "Damage 235 critical" },
        { Sum.ReceiveDamage, -50, false, "Damage 78" },
        { Sum.CriticalReceiveDamage, -50, false, "Damage 156" },
        { Sum.HasElementAdvantageAll, 1, false, "Damage 125" },
        { Sum.Avoid, 1, false, "Damage 0 miss" },
        { Sum.InvalidDamage, 1, false, "Damage 0" },
    };

    public void Dispose() => field.Dispose();

    /// <summary>
    /// Damage never falls below 1 here, even with no attack at all. The last case exceeds the
    /// target's 1000 HP, so the amount shown is not cut to what was left.
    /// </summary>
    [Theory]
    [InlineData(100, 60, 156)]
    [InlineData(100, 150, 112)]
    [InlineData(100, 1000, 1)]
    [InlineData(0, 60, 1)]
    [InlineData(1000, 60, 1030)]
    public void Attack_and_defence_make_the_damage(int attack, int defense, long expected)
    {
        (field.Hero.Status.atk, field.Enemy.Status.def, field.Enemy.Status.hp) = (attack, defense, 1000);

        Assert.Equal(expected, field.Use(Attack).Hits.Single().Amount);
    }

    [Theory]
    [InlineData(Fire, Tree, 188, "strong")]
    [InlineData(Fire, Water, 125, "weak")]
    [InlineData(Fire, Normal, 156, "")]
    public void Elements_count(ElementAttribute.Type own, ElementAttribute.Type other, long expected, string mark)
    {
        (field.Hero.Status.attribute, field.Enemy.Status.attribute) = (ElementAttribute.Create(own), ElementAttribute.Create(other));

        var hit = field.Use(Attack).Hits.Single();

        Assert.Equal((expected, mark), (hit.Amount, hit.IsStrong ? "strong" : hit.IsWeak ? "weak" : ""));
    }

    [Theory, MemberData(nameof(WhatPassiveEffectsChange))]
    public void Passive_effects_count(Sum sum, int value, bool isAttackers, string expected)
    {
        // Critical hits add half, which takes 156 to 235 in the CriPerFixed row.
        field.Hero.Status.criDmg = 50;
        (isAttackers ? field.Hero : field.Enemy).PassiveEffect[sum] = value;

        Assert.Equal(expected, field.Describe(field.Use(Attack)));
    }

    [Fact]
    public void Sleepers_are_hit_hard_and_wake_up()
    {
        field.Hero.Status.criDmg = 50;
        // Both states must be gone after the blow, or they would be listed behind the damage.
        field.Use(Effect(SLEEP), Effect(CONFUSION));

        Assert.Equal("Damage 235 critical", field.Describe(field.Use(Attack)));
    }

    [Fact]
    public void A_shield_takes_damage_and_a_barrier_takes_hits()
    {
        // The shield holds 200, so a hit of 156 leaves 44.
        field.Enemy.State.Add(StateFactory.CreateState(SHIELD, field.Enemy, 100, 200, 0, 9));
        Assert.Equal("Damage 0, Shield 44", field.Describe(field.Use(Attack)));
        // The barrier goes first: it swallows the hit whole and is used up, and the shield keeps
        // its 44.
        field.Use(Effect(BARRIER, 1));
        Assert.Equal("Damage 0, Shield 44", field.Describe(field.Use(Attack)));
        // With the barrier spent, the shield's last 44 come off: 156 - 44 = 112.
        Assert.Equal("Damage 112", field.Describe(field.Use(Attack)));

        // Two attacks in one command show as one amount. The barrier for one hit stops one of
        // them, and the other deals 156.
        field.Use(Effect(BARRIER, 1));
        Assert.Equal("Damage 156", field.Describe(field.Use(Attack, Attack)));
    }

    [Fact]
    public void Whoever_can_endure_survives_one_blow()
    {
        field.Enemy.Status.hp = 100;
        field.Enemy.PassiveEffect[Sum.Endure] = 1;

        // The first blow is cut to 99 so that 1 HP remains. That uses up the single Endure, and
        // the second blow kills.
        Assert.Equal("Damage 99, Damage 156", $"{field.Describe(field.Use(Attack))}, {field.Describe(field.Use(Attack))}");
        Assert.True(field.Enemy.IsDead);
    }

    [Fact]
    public void A_miss_brings_no_state_either()
    {
        field.Hero.Status.hitPer = -1;

        Assert.Equal("Damage 0 miss", field.Describe(field.Use(Attack, Effect(POISON, 5))));
    }

    /// <summary>
    /// Resistance and the passive add up and are subtracted from the chance: 100 - (60 + 40) = 0
    /// keeps poison off, while 10,000 - 100 is still certain. A passive of -60 cancels the
    /// resistance.
    /// </summary>
    [Theory]
    [InlineData(100, 60, 40, "")]
    [InlineData(100, 60, -60, "Poison 5")]
    [InlineData(10_000, 60, 40, "Poison 5")]
    public void Resistance_keeps_states_off(int chance, int resistance, int passive, string expected)
    {
        field.Enemy.Status.defStatusList.Add(new() { effectType = POISON, value = resistance });
        field.Enemy.PassiveEffect[Sum.DefStatus] = passive;

        Assert.Equal(expected, field.Describe(field.Use(Effect(POISON, 5, per: chance))));
    }
}
