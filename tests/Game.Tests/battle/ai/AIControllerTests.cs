/*
 * Puts units on a small field and checks what the AIController decides for one of them. The
 * constructor registers one mind and one set of weights, and the tests change these same objects
 * afterwards to steer the choice. Enemy ties a unit to them through ai_id and personal_id, both 1.
 * Decide brings the map up to date, runs the controller and returns its result: where to go, which
 * command to use and which square to aim at. Squares are numbered row by row, y * 6 + x, and a
 * command index of -1 means that none is used.
 */
using Game.Battle;
using static Game.Battle.CharaSituation;

namespace Tests.Battles;

/// <summary>What units do that nobody leads, on a field of 6 columns and 5 rows.</summary>
public sealed class AIControllerTests : IDisposable
{
    readonly UnitField battle = new();
    /// <summary>
    /// Shared by all units of a test. A test raises the one weight that it is about, so that this
    /// weight settles the choice.
    /// </summary>
    readonly Personal weights = new() { id = 1, atk_damage = 1, move_near = 10 };
    readonly AI mind = new() { id = 1, personal_id = 1, first = 1, skill_priority = 321, skill1_per = 100, skill2_per = 100, skill3_per = 100, cure_use_hp = 60 };

    public AIControllerTests()
    {
        DataBaseManagerUtility.GetDBUser().Register(weights);
        DataBaseManagerUtility.GetDBUser().Register(mind);
    }

    public void Dispose() => battle.Dispose();

    [Fact]
    public void An_enemy_goes_to_the_weakest_it_can_reach_and_strikes()
    {
        weights.atk_hp = 10;
        var enemy = Enemy(x: 0, y: 2, move: 3);
        battle.Add(x: 2, y: 2, hp: 900);
        var weak = battle.Add(x: 2, y: 0, hp: 100);
        battle.Add(x: 5, y: 4, hp: 1);
        battle.Teach(enemy);

        var decision = Decide(enemy);

        // The unit with 1 HP is the weakest of all but stands 7 squares away, beyond 3 steps and a
        // blow. Of the two in reach, the one with 100 HP is taken before the one with 900.
        Assert.Equal((0, weak.GetPosIndex()), (decision.UseCommandIndex, decision.basePointPosIndex));
        Assert.Equal(1, battle.Battle.GetMapManager().GetDistance(decision.DecisionPosIndex, weak.GetPosIndex()));
        // Square 3 is also beside the target, but it lies 5 steps from the start at (0, 2) and the
        // enemy has only 3.
        Assert.NotEqual(3, decision.DecisionPosIndex);      // too far to go
    }

    [Fact]
    public void With_nobody_in_reach_it_comes_nearer_or_keeps_away()
    {
        var enemy = Enemy(x: 0, y: 0, move: 2);
        battle.Add(x: 5, y: 4);
        battle.Teach(enemy);
        // From (0, 0) two steps lead to (2, 0), which is square 2. The target is still 7 squares
        // off, so no command is used.
        Assert.Equal(new AIResult(DecisionPosIndex: 2), Decide(enemy));

        (weights.move_near, weights.move_far) = (0, 5);
        // With move_far in place of move_near the same enemy walks back from square 2 to square 0,
        // the farthest it can get from (5, 4).
        enemy.SetPosIndex(2);
        Assert.Equal(new AIResult(DecisionPosIndex: 0), Decide(enemy));
    }

    /// <summary>What it waits for, what has happened, its count of turns, and whether it acts.</summary>
    [Theory]
    [InlineData("first", SituationType.None, 1, true)]
    [InlineData("atk_receive", SituationType.None, 1, false)]
    [InlineData("atk_receive", SituationType.ImRecieveAttacked, 1, true)]
    [InlineData("in_range", SituationType.ImRecieveAttacked, 1, false)]
    [InlineData("in_range", SituationType.InRangeTarget, 1, true)]
    [InlineData("turn", SituationType.None, 2, false)]
    [InlineData("turn", SituationType.None, 3, true)]
    public void An_enemy_may_sleep_until_something_happens(string trigger, SituationType happened, int turn, bool acts)
    {
        // Clears what the constructor has set, so that only the trigger of this case can wake the
        // enemy.
        mind.first = 0;
        // The name must be that of a public field of AI, as GetField gives null for others. The 3
        // matters for "turn": the enemy sleeps in turn 2 and acts in turn 3.
        typeof(AI).GetField(trigger)!.SetValue(mind, 3);
        var enemy = Enemy(x: 0, y: 0);
        battle.Add(x: 5, y: 0);
        battle.Teach(enemy);
        (enemy.CharaSituation.Data, enemy.Status.turn) = (happened, turn);

        // A result equal to the default means that it sleeps. The target is 5 squares away and the
        // enemy moves 2, so one that is awake shows it by walking.
        Assert.Equal(acts, Decide(enemy) != new AIResult());
    }

    [Fact]
    public void Commands_are_tried_in_their_order_as_far_as_they_are_ready()
    {
        var enemy = Enemy(x: 0, y: 0);
        battle.Add(x: 1, y: 0);
        battle.Teach(enemy);
        battle.Teach(enemy);
        battle.Teach(enemy).setCoolTime(2);
        // Index 2 is still cooling down and drops out. Of the other two, index 1 comes before
        // index 0 under a skill_priority of 321.
        Assert.Equal(1, Decide(enemy).UseCommandIndex);

        // A chance of -1 takes index 1 out as well, which leaves index 0. Once damage has no
        // weight either, no command is worth using.
        mind.skill2_per = -1;
        Assert.Equal(0, Decide(enemy).UseCommandIndex);
        weights.atk_damage = 0;
        Assert.Equal(-1, Decide(enemy).UseCommandIndex);
    }

    [Fact]
    public void A_healer_cures_whoever_is_hurt_worst_and_only_if_it_is_worth_it()
    {
        weights.cure_hp_low = 10;
        var healer = Enemy(x: 0, y: 0);
        battle.Add(x: 5, y: 4);
        var (worse, hurt) = (battle.Add(FACTION.ENEMY, x: 2, y: 0), battle.Add(FACTION.ENEMY, x: 0, y: 2));
        battle.Teach(healer, distance: 3, type: CommandEffectType.CURE_TARGET_BASE, target: CommandEffectTarget.MIKATA);
        (worse.Status.hp, hurt.Status.hp) = (300, 500);
        // Both friends are 2 squares away and within the command's distance of 3, so only their HP
        // decides: 300 goes before 500.
        Assert.Equal((0, worse.GetPosIndex()), (Decide(healer).UseCommandIndex, Decide(healer).basePointPosIndex));

        (worse.Status.hp, hurt.Status.hp) = (900, 900);
        // At 900 HP nobody is hurt enough, and the healer keeps its command.
        Assert.Equal(-1, Decide(healer).UseCommandIndex);
    }

    [Fact]
    public void A_healer_comes_forward_for_whoever_needs_it()
    {
        weights.cure_hp_low = 10;
        var healer = Enemy(x: 0, y: 2);
        battle.Add(x: 5, y: 2);
        var (needy, scratched) = (battle.Add(FACTION.ENEMY, x: 3, y: 2), battle.Add(FACTION.ENEMY, x: 0, y: 4));
        battle.Teach(healer, type: CommandEffectType.CURE_TARGET_BASE, target: CommandEffectTarget.MIKATA);
        (needy.Status.hp, scratched.Status.hp) = (300, 900);

        // The friend with 900 HP is nearer, yet the healer walks two steps from square 12 to 14 to
        // reach the one with 300 HP on square 15.
        Assert.Equal(new AIResult(needy.GetPosIndex() - 1, 0, needy.GetPosIndex()), Decide(healer));
    }

    [Fact]
    public void A_helper_strengthens_whoever_is_not_strong_yet_even_nearer_to_the_enemy()
    {
        weights.buff_overlap = -10;
        var helper = Enemy(x: 1, y: 2);
        battle.Add(x: 5, y: 2);
        var (strong, weak) = (battle.Add(FACTION.ENEMY, x: 0, y: 2), battle.Add(FACTION.ENEMY, x: 3, y: 2));
        battle.Teach(helper, type: CommandEffectType.BUFF_ATK, target: CommandEffectTarget.MIKATA);
        // The strong one already carries the buff that the command would give, and the negative
        // buff_overlap counts against giving it twice. So the helper passes over its neighbour on
        // square 12 for the one on 15.
        strong.State.Add(StateFactory.CreateState(CommandEffectType.BUFF_ATK, strong, 100, 10, 0, 3));

        Assert.Equal((0, weak.GetPosIndex()), (Decide(helper).UseCommandIndex, Decide(helper).basePointPosIndex));
    }

    [Fact]
    public void A_protector_goes_where_most_friends_are_around_him()
    {
        weights.buff_target_num = 10;
        var protector = Enemy(x: 0, y: 2);
        battle.Add(x: 5, y: 2);
        battle.Add(FACTION.ENEMY, x: 2, y: 1);
        battle.Add(FACTION.ENEMY, x: 2, y: 3);
        battle.Teach(protector, "0,0 1,0 -1,0 0,1 0,-1", distance: 0, CommandEffectType.IMMUNITY, CommandEffectTarget.MIKATA);

        // With distance 0 the cross lies around the protector itself. On square 14 it covers him
        // and both friends, on squares 8 and 20.
        Assert.Equal(new AIResult(14, 0, 14), Decide(protector));
    }

    [Fact]
    public void Things_are_struck_only_when_nobody_else_is_in_reach()
    {
        var enemy = Enemy(x: 0, y: 0, move: 0);
        var crate = battle.Place(GimmickType.BREAKABLE_BLOCK, x: 0, y: 1);
        battle.Teach(enemy);
        battle.Teach(enemy, type: CommandEffectType.CONFUSION);
        // The crate gets the attack at index 0, although the confusion at index 1 would otherwise
        // be tried first.
        Assert.Equal((0, crate.GetPosIndex()), (Decide(enemy).UseCommandIndex, Decide(enemy).basePointPosIndex));

        var unit = battle.Add(x: 1, y: 0);
        Assert.Equal(unit.GetPosIndex(), Decide(enemy).basePointPosIndex);
    }

    [Fact]
    public void Whoever_is_confused_strikes_its_own_and_whoever_prepares_stays()
    {
        var enemy = Enemy(x: 0, y: 0, move: 0);
        var friend = battle.Add(FACTION.ENEMY, x: 1, y: 0);
        battle.Teach(enemy);
        battle.Teach(enemy);
        enemy.State.Add(StateFactory.CreateState(CommandEffectType.CONFUSION, enemy, 100, 0, 0, 2));
        // Confusion turns the enemy on its neighbour, with the attack at index 0 although index 1
        // is ready too.
        Assert.Equal(new AIResult(0, 0, friend.GetPosIndex()), Decide(enemy));

        enemy.Commands.setCommandIndex(1);
        enemy.Commands.setBasePoint(7);
        enemy.Commands.getCommand(1)!.setPreparation(true);
        // A command in preparation overrides everything else, confusion included: position,
        // command and base point stay as they were set.
        Assert.Equal(new AIResult(0, 1, 7), Decide(enemy));
    }

    Character Enemy(int x, int y, int move = 2)
    {
        var enemy = battle.Add(FACTION.ENEMY, x, y);
        (enemy.Status.ai_id, enemy.Status.move) = (1, move);
        return enemy;
    }

    /// <summary>
    /// Units are placed and moved between calls, so the map has to learn their positions before the
    /// controller looks at it.
    /// </summary>
    AIResult Decide(Character unit)
    {
        battle.Battle.GetMapManager().UpdateCharaPosition();
        battle.Battle.GetAIController().Execute(unit);
        return battle.Battle.GetAIController().Result;
    }
}
