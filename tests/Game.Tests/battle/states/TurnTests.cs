/*
 * Runs the battle rules without a scene: a fast hero who waits for orders faces a slow enemy one
 * square away. Tests change the two, then use Begin to reach the hero's turn, Strike to play a
 * blow, or Step to update the battle up to a condition. Where the outcome of a roll matters, a
 * second TurnTests plays the plain blow in a battle of its own and the hit points are compared.
 */
using Game.Battle;
using static Game.Data.Model.PassiveSkill;
using Item = Game.Data.Model.PassiveSkill.Item;

namespace Tests.Battles;

/// <summary>Turns of a hero against an enemy that only answers.</summary>
public sealed class TurnTests : IDisposable
{
    readonly UnitField units;
    readonly Character hero, enemy;

    /// <summary>
    /// The test runner uses this constructor; the private one lets a test build a second, equal
    /// battle for comparison.
    /// </summary>
    public TurnTests() : this(new UnitField())
    {
    }

    TurnTests(UnitField units)
    {
        this.units = units;
        // The hero stands on square 0 and the enemy on square 1. Speed 200 against 50 gives the
        // hero the first turn.
        hero = units.Add(speed: 200);
        enemy = units.Add(FACTION.ENEMY, x: 1, speed: 50);
        units.Teach(enemy);
        units.Teach(hero, distance: 3);
        (hero.AI.IsActive, hero.Status.hitPer, enemy.Status.hitPer) = (false, 1000, 1000);
        Param.BattleData.Waves.Add(new BattleReady.Wave());
    }

    BattleController Battle => units.Battle;

    Param Param => Battle.Param;

    public void Dispose() => units.Dispose();

    /// <summary>
    /// Both distances lie within the hero's reach of 3, so the blow lands either way and only the
    /// adjacency asked for by the counter differs.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]      // out of its reach
    public void Whoever_is_hit_may_strike_back(int distance, bool strikesBack)
    {
        enemy.SetPosIndex(distance);
        enemy.Teach(
            Answer(EEffectType.COUNTER_ATTACK) with { selfStatus = EStatusSelf.ADJACENT, targetFaction = EEffectGroup.ENEMY },
            Answer(EEffectType.GET_NEXT_TURN) with { executeTiming = EExecuteTiming.ATTACK_AFTER });

        Strike();

        Assert.True(enemy.Status.hp < enemy.Status.maxHp);
        // The zero shows that striking back wins the enemy no further turn, though its
        // GET_NEXT_TURN skill is timed after an attack.
        Assert.Equal((strikesBack, 0), (hero.Status.hp < hero.Status.maxHp, Battle.Passives.ContinueTurnCount));
        Assert.Equal(1, Battle.GetBehaviourCountController().GetTotalCount());
    }

    [Fact]
    public void Who_falls_may_rise_again_and_fights_on()
    {
        enemy.Status.hp = 1;
        // The value 25 brings the enemy back with 250 hit points. The skill works once per battle,
        // so the second fatal blow below is final and wins.
        enemy.Teach(Answer(EEffectType.RESURRECTION, value: 25) with { commandResult = ECommandResult.FATAL_DAMAGE_1, countLimit = ECountLimit.BATTLE_IN_1 });
        hero.Teach(Answer(EEffectType.CURE_DISTURB) with { executeTiming = EExecuteTiming.ATTACK_BEFORE, targetFaction = EEffectGroup.ENEMY });

        Strike();
        Assert.Equal((250, false, 1), (enemy.Status.hp, enemy.IsDead, Battle.GetBehaviourCountController().GetTotalCount()));

        enemy.Status.hp = 1;
        Strike();
        Assert.Equal((BattleWinLose.WIN, true), (Battle.GetBattleStateProcessor().WinLose, enemy.IsDead));
    }

    [Fact]
    public void Who_explodes_hurts_all_around_but_kills_nobody()
    {
        var friend = units.Add(x: 2, y: 1, hp: 100);
        // A second enemy far off keeps the battle from being won when the first one falls.
        units.Add(FACTION.ENEMY, x: 5, y: 4);
        enemy.Status.hp = 1;
        enemy.Teach(Answer(EEffectType.DAMAGE_DEPEND_SELF_HP_NO_KILL, value: 50) with { commandResult = ECommandResult.FATAL_DAMAGE_1 });

        Strike();

        // The hero is left with 500 hit points. The friend had only 100, fewer than the blast
        // takes, and is kept at 1 instead of falling.
        Assert.Equal((500, 1), (hero.Status.hp, friend.Status.hp));
        Assert.DoesNotContain(enemy, Battle.GetCharaManager().GetAll());
    }

    [Fact]
    public void Who_rises_does_not_explode_and_the_turn_ends_as_usual()
    {
        (enemy.Status.hp, hero.Status.hp) = (1, 500);
        enemy.Teach(
            Answer(EEffectType.DAMAGE_DEPEND_SELF_HP_NO_KILL, value: 50) with { commandResult = ECommandResult.FATAL_DAMAGE_1 },
            Answer(EEffectType.RESURRECTION, value: 25) with { commandResult = ECommandResult.FATAL_DAMAGE_1 });
        // This cure is the only change the hero's hit points should see: 500 and 100 more make
        // 600. A blast would have lowered them.
        hero.Teach(Answer(EEffectType.CURE) with { executeTiming = EExecuteTiming.TURN_END });

        Begin();
        Assert.True(Battle.Give(new Order.Aim(enemy.GetPosIndex())));
        // Runs on to the start of the next turn, so that skills timed at the turn's end have had
        // their effect.
        Step(until: () => Battle.GetBattleStateProcessor().GetCurrentStateId() == STATE.TURN_START);

        Assert.Equal((250, 600), (enemy.Status.hp, hero.Status.hp));
    }

    [Fact]
    public void A_skill_may_deal_damage_of_its_own()
    {
        hero.Teach(Answer(EEffectType.EFFECT_DAMAGE_FIXED, value: 100) with { executeTiming = EExecuteTiming.ATTACK_AFTER, targetFaction = EEffectGroup.ENEMY });

        Strike();

        // The same blow without the skill. Both battles roll alike, so the difference is exactly
        // the skill's 100.
        var other = new TurnTests(new UnitField(services: this));
        other.Strike();
        Assert.Equal(other.enemy.Status.hp - 100, enemy.Status.hp);
    }

    [Fact]
    public void A_skill_may_win_another_turn()
    {
        hero.Teach(Answer(EEffectType.GET_NEXT_TURN) with { executeTiming = EExecuteTiming.ATTACK_AFTER, countLimit = ECountLimit.BATTLE_IN_1 });
        // Almost as fast as the hero's 200, so that his second turn is owed to the skill and not
        // to a great lead in speed.
        enemy.Status.spd = 190;

        Strike();
        Assert.Equal((hero, 1), (Param.ControlChara, Battle.Passives.ContinueTurnCount));
    }

    [Fact]
    public void What_was_prepared_comes_in_the_next_turn()
    {
        // The command now takes a turn to prepare, so the first Strike uses up a turn without
        // hurting the enemy.
        hero.Commands.getCommand()!.setNeedTurn(1);

        Strike();
        Assert.Equal(enemy.Status.maxHp, enemy.Status.hp);

        Step(until: () => Battle.Asks == Question.Turn);
        // While something is being prepared no other command can be chosen, but waiting is allowed
        // and lets the prepared blow fall.
        Assert.False(Battle.Give(new Order.Choose(0)));
        Assert.True(Battle.Give(new Order.Wait()));
        Step(until: () => Battle.Asks == Question.Turn);
        Assert.True(enemy.Status.hp < enemy.Status.maxHp);
    }

    [Fact]
    public void What_was_prepared_falls_where_it_was_aimed_though_its_target_has_left()
    {
        hero.Commands.getCommand()!.setNeedTurn(1);
        // He could walk after the enemy with this much movement, so the refusal below comes from
        // the prepared command.
        hero.Status.move = 3;
        Strike();
        enemy.SetPosIndex(3);

        Step(until: () => Battle.Asks == Question.Turn);

        Assert.False(Battle.Give(Battle.OrderAt(3)!));
        // The hero hasn't moved from square 0, and the command still aims at square 1, where the
        // enemy stood when the order was given.
        Assert.Equal((0, 1), (hero.GetPosIndex(), Param.CommandTargetingGround));
    }

    [Fact]
    public void What_is_tried_before_the_decision_changes_no_roll()
    {
        // Moves, previews and a refused order come before the decision. The hero returns to square
        // 0 so that the blow is struck from the same place as in the comparison battle.
        Begin();
        Assert.True(Battle.Give(new Order.Place(6)));
        Assert.True(Battle.Give(new Order.Preview(1)));
        Assert.False(Battle.Give(new Order.Place(29)));
        Assert.True(Battle.Give(new Order.Place(0)));
        Assert.True(Battle.Give(new Order.Aim(1)));
        // Once aimed, the turn is decided and he can't be placed any more.
        Assert.False(Battle.Give(new Order.Place(6)));
        Step(until: () => enemy.Status.hp < enemy.Status.maxHp);
        var wounded = enemy.Status.hp;

        // This battle goes straight to the blow. Equal hit points show that the trials above used
        // up no random numbers.
        var other = new TurnTests(new UnitField(services: this));
        other.Strike();
        Assert.Equal(other.enemy.Status.hp, wounded);
    }

    [Fact]
    public void Automatic_battle_takes_over_in_the_middle_of_a_turn()
    {
        Begin();
        Assert.True(Battle.Give(new Order.Place(6)));
        // Switched on after the hero was placed but before he has aimed; the turn must still be
        // finished and counted once.
        Battle.GetBattleSettings().IsAuto = true;

        Step(until: () => enemy.Status.hp < enemy.Status.maxHp);

        Assert.Equal(Question.None, Battle.Asks);
        Assert.Equal(1, hero.Status.turn);
    }

    [Fact]
    public void A_tap_means_what_can_be_done_there()
    {
        // With a reach of 1 and the enemy on square 3, the hero must first walk from square 0 to
        // square 2. The first tap on the enemy therefore means approach, and the next one means
        // aim.
        hero.Commands.getCommand()!.GetCommandInfo().model.distance = 1;
        hero.Status.move = 3;
        enemy.SetPosIndex(3);
        Begin();

        Assert.Equal(new Order.Approach(3), Battle.OrderAt(3));
        Assert.True(Battle.Give(Battle.OrderAt(3)!));
        Assert.Equal((2, new Order.Aim(3)), (hero.GetPosIndex(), Battle.OrderAt(3)));
        Assert.Equal(new Order.Place(1), Battle.OrderAt(1));
        Assert.Null(Battle.OrderAt(29));
    }

    [Fact]
    public void Who_could_heal_several_can_choose_himself()
    {
        var friend = units.Add(x: 2);
        // The healing command comes after the blow he already has, hence Choose(1) below.
        units.Teach(hero, distance: 3, type: CommandEffectType.CURE_TARGET_BASE, target: CommandEffectTarget.MIKATA);
        Begin();
        Assert.True(Battle.Give(new Order.Choose(1)));
        // The friend is previewed first, so the tap on the hero has to move the choice over to
        // himself.
        Assert.True(Battle.Give(new Order.Preview(friend.GetPosIndex())));

        Assert.True(Battle.Give(Battle.OrderAt(hero.GetPosIndex())!));

        Assert.Equal(new Order.Aim(hero.GetPosIndex()), Battle.OrderAt(hero.GetPosIndex()));
        Assert.Equal([hero], Battle.GetCharaManager().GetCurrentCommandTarget(hero));
    }

    // It answers every blow.
    static Item Answer(EEffectType type, int value = 10) => Passives.Effect(type, value) with { executeTiming = EExecuteTiming.DAMAGE_AFTER };

    /// <summary>
    /// Gives the order to hit the enemy where it stands now, and plays until the hero's turn is
    /// counted or the battle is decided. The second condition is needed for a blow that wins.
    /// </summary>
    void Strike()
    {
        Begin();
        // Noted before the order, so that Strike can be called several times in one battle.
        var turns = hero.Status.turn;
        Assert.True(Battle.Give(new Order.Aim(enemy.GetPosIndex())));
        Step(until: () => hero.Status.turn > turns || Battle.GetBattleStateProcessor().WinLose != BattleWinLose.INVALID);
    }

    void Begin()
    {
        // Only a battle that hasn't begun is started; later calls just wait for the next question.
        if (Battle.GetBattleStateProcessor().GetCurrentStateId() == STATE.INVALID)
        {
            Battle.GetWaitManager().Setup();
            Battle.GetBattleStateProcessor().Request(STATE.TURN_START);
        }
        Step(until: () => Battle.Asks == Question.Turn);
    }

    /// <summary>
    /// Tests the condition before each update, so nothing moves if it already holds. A battle that
    /// stalls fails after 1000 updates with the name of its state.
    /// </summary>
    void Step(Func<bool> until)
    {
        for (var steps = 0; !until(); steps++)
        {
            Assert.True(steps < 1000, $"The battle hangs in {Battle.GetBattleStateProcessor().GetCurrentStateId()}.");
            Battle.Update();
        }
    }
}
