/*
 * Checks how long passive effects hold on a unit, how they stack, whom they count against and how
 * they come back from a save. Most tests fire an effect, hand it to a unit with Enchant and read
 * the unit's PassiveEffect totals. Effects that answer a single blow go through the battle's
 * Passives queue instead: Add, then Accumulate, then Update. The totals are worked out from the
 * effects held, so after a turn ends or an owner dies CalcPassiveEffect has to run before they are
 * read.
 */
using Game.Battle;
using static Game.Data.Model.PassiveSkill.EEffectType;
using static Game.Data.Model.PassiveSkill.EReleaseTiming;
using static Game.Data.Model.PassiveSkill;
using static Tests.Battles.Passives;

namespace Tests.Battles;

public sealed class EnchantedPassiveTests : IDisposable
{
    readonly SkillField field = new("H A e f");

    public void Dispose() => field.Dispose();

    /// <summary>
    /// The loop gives up after 99 turns, so 99 stands for an effect that turn ends do not remove.
    /// With the default release, the execute timing decides: ALWAYS stays and TURN_START lasts one
    /// turn.
    /// </summary>
    [Theory]
    [InlineData(EReleaseTiming.DEFAULT, EExecuteTiming.ALWAYS, 99)]
    [InlineData(EReleaseTiming.DEFAULT, EExecuteTiming.TURN_START, 1)]
    [InlineData(WAVE_CHANGE, EExecuteTiming.TURN_START, 99)]
    [InlineData(ONE_TURN_END, EExecuteTiming.TURN_START, 1)]
    [InlineData(TWO_TURN_END, EExecuteTiming.TURN_START, 2)]
    [InlineData(THREE_TURN_END, EExecuteTiming.TURN_START, 3)]
    [InlineData(FIVE_TURN_END, EExecuteTiming.TURN_START, 5)]
    [InlineData(TEN_TURN_END, EExecuteTiming.TURN_START, 10)]
    public void An_effect_lasts_its_turns(EReleaseTiming release, EExecuteTiming timing, int expected)
    {
        field.Hero.Enchant(Fired(Effect(ATK_UP) with { releaseTiming1 = release, executeTiming = timing }, field.Hero));

        var turns = 0;
        for (; turns < 99 && field.Hero.PassiveEffect.Atk > 0; turns++)
            EndTurn();

        Assert.Equal(expected, turns);
    }

    /// <summary>
    /// The ratio starts at 100 and each effect adds 10. The plain type counts once however often
    /// its owner fires it, the accumulating one gives 100 + 12 * 10 = 220, and the limited one
    /// stops at ten, which is 200.
    /// </summary>
    [Theory]
    [InlineData(ATK_RATIO_UP, 3, 110)]
    [InlineData(ATK_RATIO_UP_ACCUMULATE, 12, 220)]
    [InlineData(ATK_RATIO_UP_ACCUMULATE_LIMIT_10, 12, 200)]
    public void Some_effects_stack(EEffectType type, int times, int expected)
    {
        for (var i = 0; i < times; i++)
            field.Hero.Enchant(Fired(Effect(type), field.Hero));
        Assert.Equal(expected, field.Hero.PassiveEffect.AtkRatio);

        // The same kind of effect from another owner counts on its own, even beside a plain one or
        // a full limit.
        field.Hero.Enchant(Fired(Effect(ATK_RATIO_UP), field['A'], field.Hero));
        Assert.Equal(expected + 10, field.Hero.PassiveEffect.AtkRatio);
    }

    /// <summary>
    /// An effect released by DEAD goes when its owner A dies, unless its second release counts
    /// turns; then it stays at 10.
    /// </summary>
    [Theory]
    [InlineData(DEAD, EReleaseTiming.DEFAULT, 0)]
    [InlineData(DEAD, ONE_TURN_END, 10)]
    public void Effects_end_with_their_owner_unless_they_count_turns(EReleaseTiming first, EReleaseTiming second, int expected)
    {
        field.Hero.Enchant(Fired(Effect(ATK_UP) with { releaseTiming1 = first, releaseTiming2 = second }, field['A'], field.Hero));

        field['A'].Damage(1000);
        field.Hero.CalcPassiveEffect();

        Assert.Equal(expected, field.Hero.PassiveEffect.Atk);
    }

    [Fact]
    public void Effects_that_answer_one_blow_hold_together_and_then_are_gone()
    {
        foreach (var type in new[] { AVOID, RECEIVE_DAMAGE_INVALID, DEF_UP })
            field.Battle.Passives.Add(Fired(Effect(type) with { executeTiming = EExecuteTiming.DAMAGE_BEFORE }, field.Hero, opponent: field.Enemy));

        // Accumulate brings all three effects into force together, and Update takes them away once
        // the blow is over.
        field.Battle.Passives.Accumulate();
        Assert.Equal((true, true, 10), (field.Hero.PassiveEffect.Avoid, field.Hero.PassiveEffect.InvalidDamage, field.Hero.PassiveEffect.Def));

        field.Battle.Passives.Update();
        Assert.Equal((false, false, 0), (field.Hero.PassiveEffect.Avoid, field.Hero.PassiveEffect.InvalidDamage, field.Hero.PassiveEffect.Def));
    }

    [Fact]
    public void An_effect_that_goes_with_an_attack_counts_against_that_opponent_alone()
    {
        // The ratio of 200 doubles the attack of 100, but only in the sum against the opponent
        // named when the effect was fired.
        field.Hero.Enchant(Fired(Effect(ATK_RATIO_UP, 100) with { executeTiming = EExecuteTiming.ATTACK_BEFORE }, field.Hero, opponent: field.Enemy));

        Assert.Equal((200, 100), (field.Hero.Enhanced.TotalAttack(field.Hero, field.Enemy), field.Hero.Enhanced.TotalAttack(field.Hero, field['f'])));
    }

    [Fact]
    public void An_attack_may_weaken_whom_it_strikes()
    {
        // Here the one who carries the effect is also its opponent, so the loss shows in the
        // enemy's own totals: 100 - 50.
        field.Enemy.Enchant(Fired(Effect(DEF_RATIO_DOWN, 50) with { executeTiming = EExecuteTiming.ATTACK_BEFORE }, field.Hero, field.Enemy, opponent: field.Enemy));

        Assert.Equal(50, field.Enemy.PassiveEffect.DefRatio);
    }

    [Fact]
    public void A_saved_battle_gives_a_unit_its_effects_back()
    {
        var skill = Skill(Effect(ATK_UP) with { releaseTiming1 = TWO_TURN_END, countLimit = ECountLimit.BATTLE_IN_1 });
        Game.Data.DatabaseUser.CreateAsMyAccount().Register([skill]);
        field.Hero.Enchant(new ExecutePassiveData { Owner = field['A'], Target = field.Hero, Skill = skill, Effect = skill.effects[0] });
        field.Hero.CountPassive(0, 0);
        // One of the two turns passes before the save, so the record has to hold one remaining
        // turn.
        EndTurn();
        var record = new BattleLocalSaveData.CharaInfo();
        field.Hero.StorePassives(record);

        field.Hero.RemovePassiveData(ATK_UP);
        // The owner is taken off the field too, so restoring must not depend on finding A there.
        field.Battle.GetCharaManager().RemoveManagement(field['A']);
        field.Hero.RestorePassives(record);
        field.Hero.CalcPassiveEffect();

        Assert.Equal(10, field.Hero.PassiveEffect.Atk);
        Assert.False(field.Hero.MayUsePassive(0, 0, ECountLimit.BATTLE_IN_1));
        // One more turn ends the effect, which proves that the count went on from the saved turn
        // and did not start again at two.
        EndTurn();
        Assert.Equal(0, field.Hero.PassiveEffect.Atk);
    }

    void EndTurn()
    {
        field.Hero.OnTurnEndForPassive();
        field.Hero.CalcPassiveEffect();
    }
}
