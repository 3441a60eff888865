/*
 * Follows passive skills through PassiveQueues: whom they reach, how often they may act, and what
 * becomes of them afterwards. A test teaches the hero an effect, calls Prepare for a moment of the
 * battle, and then looks at what waits in the queues. Where the outcome itself matters,
 * Accumulate, TakeStatesOfAttack or Say comes after Prepare, as they work on what it has queued.
 * Timings after a blow need the result of one, which Strike simulates.
 */
using Game.Battle;
using static Game.Data.Model.PassiveSkill.EEffectGroup;
using static Game.Data.Model.PassiveSkill.EEffectRange;
using static Game.Data.Model.PassiveSkill.EEffectType;
using static Game.Data.Model.PassiveSkill;
using static Tests.Battles.Passives;

namespace Tests.Battles;

public sealed class PassiveQueueTests : IDisposable
{
    /// <summary>
    /// Only B touches H along a side; A, e, f and g stand at his corners. This is what tells
    /// DIAMOND_1 from SQUARE_1.
    /// </summary>
    readonly SkillField field = new("""
        A . e
        . H .
        f B g
        """);

    PassiveQueues Queues => this.field.Battle.Passives;

    public void Dispose() => field.Dispose();

    /// <summary>
    /// The letters are in the order in which the targets are queued. ALLY includes the owner, hence
    /// "HB", while ALLY_OTHER leaves him out. With the DEFAULT range ENEMY reaches e alone, but
    /// SQUARE_1 brings f and g as well.
    /// </summary>
    [Theory]
    [InlineData(SELF, EEffectRange.DEFAULT, "H")]
    [InlineData(ENEMY, EEffectRange.DEFAULT, "e")]
    [InlineData(ENEMY, SQUARE_1, "efg")]
    [InlineData(ALLY, DIAMOND_1, "HB")]
    [InlineData(ALLY_OTHER, RANGE_ALL, "AB")]
    [InlineData(ONE_ALLY_OTHER_SELF_MIN_HP_RATE, RANGE_ALL, "B")]
    [InlineData(ONE_ALLY_OTHER_SELF, EEffectRange.DEFAULT, "")]
    public void An_effect_reaches_its_side(EEffectGroup side, EEffectRange range, string expected)
    {
        // This gives B a lower HP rate than A, so the choice by least HP has one clear answer.
        field['B'].Status.hp = 500;
        field.Hero.Teach(Effect(ATK_UP) with { targetFaction = side, range = range });

        Queues.Prepare(field.Hero, EExecuteTiming.ALWAYS, opponent: field.Enemy);

        Assert.Equal([.. expected.Select(letter => field[letter])], Queues.Waiting(ATK_UP).Select(fired => fired.Target));
    }

    /// <summary>
    /// Each wave asks four times. BATTLE_IN_5 allows 4 in the first wave and has 5 - 4 = 1 left for
    /// the second, whereas WAVE_IN_2 starts anew and allows 2 in each.
    /// </summary>
    [Theory]
    [InlineData(ECountLimit.DEFAULT, 4, 4)]
    [InlineData(ECountLimit.BATTLE_IN_1, 1, 0)]
    [InlineData(ECountLimit.BATTLE_IN_5, 4, 1)]
    [InlineData(ECountLimit.WAVE_IN_2, 2, 2)]
    public void An_effect_acts_as_often_as_it_may(ECountLimit limit, int inFirstWave, int inSecondWave)
    {
        field.Hero.Teach(Effect(ATK_UP) with { countLimit = limit });

        // The tuple is evaluated from left to right, so the first call is the first wave.
        Assert.Equal((inFirstWave, inSecondWave), (CountIn(4), CountIn(4)));

        int CountIn(int turns)
        {
            for (var turn = 0; turn < turns; turn++)
                Queues.Prepare(field.Hero, EExecuteTiming.ALWAYS);
            var count = Queues.Count(ATK_UP);
            // Reset empties the queues, so the next count starts at 0, but it doesn't give back
            // uses: BATTLE_IN_1 stays used up. Only the count within the wave is cleared by the
            // line below.
            Queues.Reset();
            field.Hero.clearPassiveUseCountInWave();
            return count;
        }
    }

    /// <summary>
    /// SQUARE_1 reaches three enemies, of whom only one is poisoned. One that fits is enough for
    /// Acts; OpponentUnfit needs all of them to fail.
    /// </summary>
    [Theory]
    [InlineData(EStatusOpponent.DEFAULT, ECountLimit.DEFAULT, PassiveVerdict.Acts)]
    [InlineData(EStatusOpponent.DEBUFF_POISON, ECountLimit.DEFAULT, PassiveVerdict.Acts)]    // on one of three
    [InlineData(EStatusOpponent.DEBUFF_BURN, ECountLimit.DEFAULT, PassiveVerdict.OpponentUnfit)]
    [InlineData(EStatusOpponent.DEFAULT, ECountLimit.BATTLE_IN_1, PassiveVerdict.UsedUp)]
    public void An_effect_that_rests_says_why(EStatusOpponent status, ECountLimit limit, PassiveVerdict expected)
    {
        var effect = Effect(ATK_UP) with { targetFaction = ENEMY, range = SQUARE_1, opponentStatus = status, countLimit = limit };
        field.Hero.Teach(effect);
        field.Enemy.State.Add(StateFactory.CreateState(CommandEffectType.POISON, field.Enemy, 100, 1, 0, 3));
        // Noting is switched on before the first Prepare. Until an effect has been looked at, its
        // verdict is null.
        Queues.NoteVerdicts();
        Assert.Null(Queues.VerdictOf(field.Hero, effect));

        Queues.Prepare(field.Hero, EExecuteTiming.ALWAYS);
        // The second call is what uses up BATTLE_IN_1: the first one acts, and the verdict asked
        // for below is that of the last.
        Queues.Prepare(field.Hero, EExecuteTiming.ALWAYS);

        Assert.Equal(expected, Queues.VerdictOf(field.Hero, effect));
    }

    /// <summary>
    /// GET_NEXT_TURN still comes after three further turns, while PER_KEEP comes after two but not
    /// after three. For PER_HALF the rows show only that it has ended by three.
    /// </summary>
    [Theory]
    [InlineData(GET_NEXT_TURN, 3, true)]
    [InlineData(GET_NEXT_TURN_PER_KEEP, 2, true)]
    [InlineData(GET_NEXT_TURN_PER_KEEP, 3, false)]
    [InlineData(GET_NEXT_TURN_PER_HALF, 0, true)]
    [InlineData(GET_NEXT_TURN_PER_HALF, 3, false)]
    public void Further_turns_come_to_an_end(EEffectType type, int turnsBefore, bool expected)
    {
        field.Hero.Teach(Effect(type));
        Queues.ContinueTurnCount = turnsBefore;

        Queues.Prepare(field.Hero, EExecuteTiming.ALWAYS);

        Assert.Equal(expected, Queues.Count(type) > 0);
    }

    /// <summary>The enemy's blow does 156 to a hero who strikes back and would rise again.</summary>
    [Theory]
    [InlineData(1000, "COUNTER_ATTACK")]
    [InlineData(156, "RESURRECTION")]
    public void Nobody_answers_the_blow_that_kills_but_by_rising_again(long hp, string expected)
    {
        // The blow of 156 leaves 1000 - 156 = 844 HP, so the hero strikes back. With exactly 156
        // it leaves 0, which is fatal, and only the resurrection is queued.
        field.Hero.Status.hp = hp;
        field.Hero.Teach(
            Effect(COUNTER_ATTACK) with { executeTiming = EExecuteTiming.DAMAGE_AFTER, targetFaction = ENEMY, commandResult = ECommandResult.HIT },
            Effect(RESURRECTION) with { executeTiming = EExecuteTiming.DAMAGE_AFTER, commandResult = ECommandResult.FATAL_DAMAGE_1 });

        Queues.Prepare(field.Hero, EExecuteTiming.DAMAGE_AFTER, field.Enemy, Strike(field.Enemy, field.Hero));

        Assert.Equal(expected, string.Join(' ', new[] { COUNTER_ATTACK, RESURRECTION }.Where(type => Queues.Count(type) > 0)));
        // The flag is already set once Prepare has run; neither Accumulate nor Execute is needed
        // for it.
        Assert.Equal(expected == "RESURRECTION", field.Hero.ReserveResurrection);
    }

    [Fact]
    public void Whoever_falls_asleep_does_not_strike_back()
    {
        field.Hero.Teach(Effect(COUNTER_ATTACK) with { executeTiming = EExecuteTiming.DAMAGE_AFTER, targetFaction = ENEMY });

        // The sleep comes with the blow itself, so Prepare has to learn of it from the result that
        // Strike returns.
        Queues.Prepare(field.Hero, EExecuteTiming.DAMAGE_AFTER, field.Enemy, Strike(field.Enemy, field.Hero, SkillField.Effect(CommandEffectType.SLEEP)));

        Assert.Equal(0, Queues.Count(COUNTER_ATTACK));
    }

    [Fact]
    public void An_attack_brings_what_passive_skills_add_to_it()
    {
        foreach (var type in new[] { BLIND, BURN })
            field.Hero.Teach(Effect(type, value: 2) with { executeTiming = EExecuteTiming.ATTACK_BEFORE, targetFaction = ENEMY });
        field.Enemy.Status.defStatusList.Add(new() { effectType = CommandEffectType.BURN, value = 100 });

        Queues.Prepare(field.Hero, EExecuteTiming.ATTACK_BEFORE, field.Enemy);

        Assert.Equal("Blind -50, Burn 5", field.Describe(field.Use([.. Queues.TakeStatesOfAttack()])));
        // Taking empties the store, so the next attack doesn't bring the same states again.
        Assert.Empty(Queues.TakeStatesOfAttack());
    }

    [Theory]
    [InlineData('e', false, 1)]
    [InlineData('B', false, 0)]     // whoever helps a friend doesn't burn him
    [InlineData('B', true, 1)]
    public void Only_who_is_confused_attacks_his_friends(char target, bool isConfused, int expected)
    {
        if (isConfused)
            field.Use(field.Enemy, [field.Hero], SkillField.Effect(CommandEffectType.CONFUSION));
        var effect = Effect(BURN) with { executeTiming = EExecuteTiming.ATTACK_BEFORE, targetFaction = ENEMY };
        // Both effects are taught as one skill with the same timing. ATK_UP on himself shows that
        // Prepare did its work even where BURN finds no target.
        field.Hero.Teach(effect, effect with { effectType = ATK_UP, targetFaction = SELF });

        Queues.Prepare(field.Hero, EExecuteTiming.ATTACK_BEFORE, field[target]);

        // What his commands bring himself comes whomever they reach.
        Assert.Equal((expected, 1), (Queues.Count(BURN), Queues.Count(ATK_UP)));
    }

    /// <summary>
    /// Two effects of one skill, prepared twice, still make one message. The second Say finds
    /// nothing left to tell.
    /// </summary>
    [Fact]
    public void A_skill_says_once_that_it_acts()
    {
        var effect = Effect(ATK_UP) with { executeTiming = EExecuteTiming.TURN_START, cutinTiming = ECutinTiming.TURN_START };
        field.Hero.Teach(effect, effect with { effectType = DEF_UP });

        Queues.Prepare(field.Hero, EExecuteTiming.TURN_START);
        Queues.Prepare(field.Hero, EExecuteTiming.TURN_START);
        Queues.Say(ECutinTiming.TURN_START, ECutinTiming.TURN_END);
        Queues.Say(ECutinTiming.TURN_START);

        Assert.Equal(["Passive skill"], field.Seen);
    }

    [Fact]
    public void A_skill_that_saves_its_owner_is_used_up()
    {
        field.Hero.Teach(Effect(ENDURE) with { countLimit = ECountLimit.BATTLE_IN_1, cutinTiming = ECutinTiming.DAMAGE_HIT });
        field.Hero.Status.hp = 100;
        // The first blow would take more than the 100 HP, and ENDURE leaves 1. In the second round
        // its single use is gone, so Prepare queues nothing and the hero falls to 0. Accumulate
        // has to come before the blow, since ENDURE works through the sums.
        for (var blow = 0; blow < 2; blow++)
        {
            Queues.Prepare(field.Hero, EExecuteTiming.ALWAYS);
            Queues.Accumulate();
            field.Use(field.Enemy, [field.Hero], SkillField.Effect(CommandEffectType.ATTACK, 100));
            Assert.Equal(blow == 0 ? 1 : 0, field.Hero.Status.hp);
        }
    }

    /// <summary>
    /// Simulates one command and returns its result for Prepare. The attack of 100 comes first,
    /// followed by whatever effects the caller adds.
    /// </summary>
    static Result.Command Strike(Character executor, Character target, params CharaCommand.Effect[] effects)
    {
        var command = new CharaCommand { effect = [SkillField.Effect(CommandEffectType.ATTACK, 100), .. effects] };
        var request = Request.Create(executor, [target], new Character_command(command));
        Simulator.Run([request]);
        return request.Result;
    }
}
