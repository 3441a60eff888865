/*
 * Checks effects that act once when they fire: states, shields, cures, waiting times, further
 * turns, extra damage, and taking or passing on states. Execute puts the fired effects into the
 * battle's Passives and then runs them in a single pass, so effects that combine are seen
 * together. Tests compare a short text with the expected one; DescribeChange finds what changed on
 * the hero, and DescribeStates lists a unit's states with their remaining turns.
 */
using Game.Battle;
using Game.Data.Battle.Tactical;
using static Game.Data.Model.PassiveSkill.EEffectType;
using static Game.Data.Model.PassiveSkill;
using static Tests.Battles.Passives;

namespace Tests.Battles;

public sealed class PassiveActionTests : IDisposable
{
    readonly SkillField field = new();

    /// <summary>What an effect of 2 does to its owner, who has 500 of 1000 HP, three turns to wait for each command, and one of three comrades left.</summary>
    public static TheoryData<EEffectType, string> WhatActsOnce => new()
    {
        { POISON, "Poison 5 for 2" },
        { PALSY, "Palsy 0 for 2" },
        { SLEEP, "Sleep 0 for 2" },
        { SEAL, "Seal 2 3 for 2" },
        { SEAL_2, "Seal 2 for 2" },
        { SEAL_3, "Seal 3 for 2" },
        { CONFUSION, "Confusion 0 for 2" },
        { BLIND, "Blind -50 for 2" },
        { SLOW, "Slow -99 for 2" },
        { BURN, "Burn 5 for 2" },
        { STUN, "Stun 0 for 2" },
        { CURE_DISTURB, "CureInhibition 0 for 2" },
        { BADSTATE_IMMUNITY, "Immunity 0 for 2" },
        { OVER_HEAT, "OverHeat 0 for 2" },
        { BARRIER, "Barrier 0 for 2 hits" },
        { BUFF_ATK, "ATKUp 2 for 3" },
        { BUFF_DEF, "DEFUp 2 for 3" },
        { BUFF_SPD, "SPDUp 2 for 3" },
        { BUFF_NUM_CRIPER, "CRIPUp 2 for 3" },
        { BUFF_PER_CRIPER, "CRIPUp 2 for 3" },
        { BUFF_NUM_CRIDMG, "CRIDUp 2 for 3" },
        { BUFF_PER_CRIDMG, "CRIDUp 2 for 3" },
        { BUFF_MOVE, "MOVUp 2 for 3" },
        { DEBUFF_ATK, "ATKDown -2 for 3" },
        { DEBUFF_DEF, "DEFDown -2 for 3" },
        { DEBUFF_SPD, "SPDDown -2 for 3" },
        { DEBUFF_NUM_CRIPER, "CRIPDown -2 for 3" },
        { DEBUFF_PER_CRIPER, "CRIPDown -2 for 3" },
        { DEBUFF_NUM_CRIDMG, "CRIDDown -2 for 3" },
        { DEBUFF_PER_CRIDMG, "CRIDDown -2 for 3" },
        { DEBUFF_MOVE, "MOVDown -2 for 3" },
        { AUTO_HEAL, "AutoHeal 2 for 3" },
        { SHIELD_DEPEND_MHP, "Shield 20" },
        { SHIELD_DEPEND_SEND_DAMAGE, "Shield 8" },
        { CURE, "hp 520" },
        { CURE_SINGLE, "hp 520" },
        { CURE_DEPEND_SEND_DAMAGE, "hp 508" },
        { CURE_DEPEND_ALLY_COUNT, "hp 510" },
        { CURE_DEPEND_ALLY_COUNT_MUL, "hp 540" },
        { WAIT_DOWN, "wait 102" },
        { WAIT_UP, "wait 98" },
        { COOLTIME_DEC_FOR_SKILL2, "waits 3 1 3" },
        { COOLTIME_INC_FOR_SKILL2, "waits 3 5 3" },
        { COOLTIME_DEC_FOR_SKILL3, "waits 3 3 1" },
        { COOLTIME_INC_FOR_SKILL3, "waits 3 3 5" },
        { COOLTIME_DEC_FOR_SKILL2_AND_SKILL3, "waits 3 1 1" },
        { COOLTIME_INC_FOR_SKILL2_AND_SKILL3, "waits 3 5 5" },
        { COOLTIME_DEC_FOR_SKILL2_OR_SKILL3, "waits 3 1 3" },
        { COOLTIME_INC_FOR_SKILL2_OR_SKILL3, "waits 3 5 3" },
        { GET_NEXT_TURN, "further turn" },
        { GET_NEXT_TURN_PER_KEEP, "further turn" },
        { GET_NEXT_TURN_PER_HALF, "further turn" },
        { EFFECT_DAMAGE_FIXED, "ATTACK_EFFECT_DAMAGE_FIXED 2" },
        { EFFECT_DAMAGE_HP_RATIO, "ATTACK_EFFECT_DAMAGE_HP_RATIO 2" },
        { EFFECT_DAMAGE_MHP_RATIO, "ATTACK_EFFECT_DAMAGE_MHP_RATIO 2" },
    };

    /// <summary>What is left of the enemy's and the hero's states when the hero's effect has acted on the enemy.</summary>
    public static TheoryData<EEffectType, string> WhatChangesStates => new()
    {
        { RELEASE_BUFF_ALL, "Poison 3, ATKDown 3 | " },
        { RELEASE_POSITIVE_RANDOM_ONE, "Poison 3, ATKDown 3 | " },
        { RELEASE_BADSTATE_ALL, "DEFUp 3, ATKDown 3 | " },
        { RELEASE_BADSTATE_RANDOM_ONE, "DEFUp 3, ATKDown 3 | " },
        { RELEASE_DEBUFF_AND_BADSTATE_ALL, "DEFUp 3 | " },
        { RELEASE_DEBUFF_AND_BADSTATE_RANDOM_ONE, "DEFUp 3, ATKDown 3 | " },
        { STEAL_BUFF_ALL, "Poison 3, ATKDown 3 | DEFUp 3" },
        { STEAL_BUFF_RANDOM_ONE, "Poison 3, ATKDown 3 | DEFUp 3" },
        { DEBUFF_TURN_UP, "Poison 3, DEFUp 3, ATKDown 5 | " },
        { SEND_SELF_ABNORMAL, "Poison 3, Stun 1, DEFUp 3, ATKDown 3 | Stun 1" },
    };

    public void Dispose() => field.Dispose();

    /// <summary>
    /// For bad states the value 2 is the number of turns, while buffs and debuffs take it as
    /// strength and last the three turns of the release timing. Cures and shields read it as
    /// percent: 2 percent of 1000 HP is 20, and of the 400 damage passed as option it is 8. The
    /// ally cures fit 20 * 2 / 4 = 10 and 20 * 2 = 40, with two of four units standing; as two are
    /// also missing, the rows do not tell which two is meant.
    /// </summary>
    [Theory, MemberData(nameof(WhatActsOnce))]
    public void Each_effect_acts_once(EEffectType type, string expected)
    {
        // DescribeChange looks for departures from 500 HP, a wait of 100 and cool times of 3, so
        // these starting values must agree with it.
        var hero = field.Hero;
        (hero.Status.hp, field.Battle.Passives.BattleStartAllyCount) = (500, 4);
        hero.Status.wait.Set(100);
        field.Add(FACTION.PLAYER, x: 3);
        for (var slot = 0; slot < 3; slot++)
        {
            // The full cool time of 9 leaves room above 3, so the rows that lengthen the wait can
            // reach 5.
            hero.Commands.addCommand(new Character_command(new CharaCommand { cool_time = 9 }));
            hero.Commands.getCommand(slot)!.setCoolTime(3);
        }

        Execute(Fired(Effect(type, value: 2) with { releaseTiming1 = EReleaseTiming.THREE_TURN_END }, hero, option: 400));

        Assert.Equal(expected, DescribeChange(hero));
    }

    /// <summary>
    /// The enemy carries one bad state, one debuff and one buff. Most random rows thus have a
    /// single candidate; only the one for debuffs and bad states has two, and it expects poison to
    /// go. Stolen buffs keep their three turns, and DEBUFF_TURN_UP makes 3 + 2 = 5 for the debuff
    /// but leaves poison alone.
    /// </summary>
    [Theory, MemberData(nameof(WhatChangesStates))]
    public void Effects_take_states_and_pass_them_on(EEffectType type, string expected)
    {
        field.Use(field.Enemy, [field.Hero], SkillField.Effect(CommandEffectType.STUN, turn: 1));
        field.Use(SkillField.Effect(CommandEffectType.POISON), SkillField.Effect(CommandEffectType.DEBUFF_ATK), SkillField.Effect(CommandEffectType.BUFF_DEF));
        // The stun is needed only where the hero passes on its own bad states. It stays on the
        // hero then, since the effect copies it.
        if (type != SEND_SELF_ABNORMAL)
            field.Hero.State.ResetAll();

        Execute(Fired(Effect(type, value: 2), field.Hero, field.Enemy));

        Assert.Equal(expected, $"{DescribeStates(field.Enemy)} | {DescribeStates(field.Hero)}");
    }

    [Fact]
    public void Buffs_can_be_taken_from_whoever_the_same_blow_has_killed()
    {
        field.Use(SkillField.Effect(CommandEffectType.BUFF_DEF));
        // The enemy's states must outlive its death until the effects of the blow have run, or
        // there would be nothing to steal.
        field.Enemy.Damage(field.Enemy.Status.hp);

        Execute(Fired(Effect(STEAL_BUFF_ALL), field.Hero, field.Enemy));

        Assert.Equal("DEFUp 3", DescribeStates(field.Hero));
    }

    [Fact]
    public void Cures_add_up_but_for_those_of_which_the_largest_counts()
    {
        field.Hero.Status.hp = 100;

        // CURE adds up to 10 + 5 = 15 percent, and of CURE_SINGLE only the largest, 20, counts.
        // Together that is 35 percent of 1000, so 100 becomes 450. Fired in separate passes, they
        // would not meet to be compared.
        Execute([.. new[] { (CURE, 10), (CURE, 5), (CURE_SINGLE, 20), (CURE_SINGLE, 7) }.Select(cure => Fired(Effect(cure.Item1, cure.Item2), field.Hero))]);

        Assert.Equal(450, field.Hero.Status.hp);

        // The passive raises the cure itself by a fifth: 100 becomes 120, and 450 becomes 570.
        field.Hero.PassiveEffect[PassiveEffect.Sum.CurePassive] = 20;
        Execute(Fired(Effect(CURE, 10), field.Hero));
        Assert.Equal(570, field.Hero.Status.hp);
    }

    /// <summary>
    /// Sorting by group makes the text independent of the order in which states were added.
    /// </summary>
    static string DescribeStates(Character unit) =>
        string.Join(", ", unit.State.GetController().SelectAll().OrderBy(state => state.GetGroup()).Select(state => $"{state.GetGroup()} {state.GetRemainingTurn()}"));

    void Execute(params ExecutePassiveData[] fired)
    {
        foreach (var effect in fired)
            field.Battle.Passives.Add(effect);

        // An effect that no list names waits for ever.
        field.Battle.Passives.Execute([.. EEffectTypeListAtTurnStart, .. EEffectTypeListAtCommandEnd, .. EEffectTypeListAtTurnEnd]);
    }

    /// <summary>
    /// The checks run in a fixed order and the first difference found is the answer, so an effect
    /// that changed two things would show only the earlier one.
    /// </summary>
    string DescribeChange(Character hero)
    {
        // Only the last state is described.
        if (hero.State.GetController().SelectAll() is [.., var state])
        {
            var values = string.Join(' ', state.GetElementAll().Select(element => element.GetValue()));
            // A shield is shown without a duration, and a state that counts hits shows those
            // instead of turns.
            var turns = state.IsEqual(Group.Id.Shield) ? "" : state.GetRemainingTimes() > 0 ? $" for {state.GetRemainingTimes()} hits" : $" for {state.GetRemainingTurn()}";
            return $"{state.GetGroup()} {values}{turns}";
        }
        if (hero.Status.hp != 500)
            return $"hp {hero.Status.hp}";
        if (hero.Status.wait.Get() != 100)
            return $"wait {hero.Status.wait.Get()}";
        if (field.Battle.Passives.ContinueTurnFlag)
            return "further turn";
        // Extra damage is not dealt yet at this point: it waits on the unit and converts to a
        // command whose main effect carries the type and value. Exactly one must be waiting.
        if (EffectDamageData.Convert(hero.EffectDamages) is [var damage])
            return $"{damage.Command.initModel.GetMainEffect().Type} {damage.Command.initModel.GetMainEffect().value}";
        // If nothing changed at all, this gives "waits 3 3 3", which no row expects, so an effect
        // without result fails.
        return $"waits {string.Join(' ', hero.Commands.getCommandList().Select(command => command.getCoolTime()))}";
    }
}
