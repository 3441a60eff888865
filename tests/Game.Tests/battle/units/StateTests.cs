/*
 * Checks what states do to a unit, how they stack, how long they last, how they end and how they
 * are saved. Make builds a state the way a command would and State.Add gives it to the unit;
 * Enhanced.UpdateState then has to run before changed values are read. States that act at the
 * start of a turn go through Feel, whose results land in battle.Seen by way of UnitField. TakeTurn
 * joins these calls into one whole turn.
 */
using Game.Battle;
using Game.Data.Battle.Tactical;
using static Game.Data.Model.CommandEffectType;

namespace Tests.Battles;

public sealed class StateTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test and each row, so creation indices start at 1 again
    /// and Seen starts empty.
    /// </summary>
    readonly UnitField battle = new();

    /// <summary>
    /// The rows start from attack 100, defense 60, speed 100, critical 10, critical damage 50, move
    /// 3 and 1234 HP. The NUM kinds add points and the PER kinds a percentage of the value itself:
    /// on critical 10, NUM 15 gives 25 and PER 50 gives 15. Poison, burn and regeneration take a
    /// percentage of HP, rounded down: 5 % of 1234 is 61.7, so 61. An empty text means that nothing
    /// is felt, though the unit must still hold the state.
    /// </summary>
    public static TheoryData<CommandEffectType, int, string> WhatStatesDo => new()
    {
        { BUFF_ATK, 20, "atk 120" },
        { BUFF_DEF, 50, "def 90" },
        { BUFF_SPD, 10, "spd 110" },
        { BUFF_NUM_CRIPER, 15, "cri 25" },
        { BUFF_PER_CRIPER, 50, "cri 15" },
        { BUFF_NUM_CRIDMG, 15, "cridmg 65" },
        { BUFF_PER_CRIDMG, 10, "cridmg 55" },
        { BUFF_MOVE, 1, "move 4" },
        { DEBUFF_ATK, 20, "atk 80" },
        { DEBUFF_DEF, 50, "def 30" },
        { DEBUFF_SPD, 80, "spd 50" },           // never below half
        { DEBUFF_NUM_CRIPER, 15, "cri 0" },
        { DEBUFF_PER_CRIPER, 50, "cri 5" },
        { DEBUFF_NUM_CRIDMG, 15, "cridmg 35" },
        { DEBUFF_PER_CRIDMG, 10, "cridmg 45" },
        { DEBUFF_MOVE, 1, "move 2" },
        { BLIND, 30, "hit 70" },
        { SLOW, 3, "move 0, can't move" },
        { POISON, 10, "Damage 123" },
        { BURN, 5, "Damage 61" },
        { REGENE, 10, "Cure 123" },
        { PALSY, 0, "can't act, Palsy" },
        { SLEEP, 0, "can't act, Sleep" },
        { STONE, 0, "can't act, Stone" },
        { STUN, 0, "can't act, Stun" },
        { SEAL, 2, "sealed 2" },
        { CONFUSION, 0, "" },
        { CURE_INHIBITION, 0, "" },
        { OVER_HEAT, 0, "OverHeat" },
        { SHIELD, 500, "" },
        { BARRIER, 3, "" },
        { IMMUNITY, 0, "" },
    };

    public void Dispose() => battle.Dispose();

    [Theory, MemberData(nameof(WhatStatesDo))]
    public void Each_effect_brings_its_state(CommandEffectType type, int value, string expected)
    {
        var unit = battle.Add(hp: 1234);
        (unit.Status.criPer, unit.Status.criDmg, unit.Status.move) = (10, 50, 3);
        var before = Values(unit);
        unit.State.Add(Make(unit, type, value));
        unit.Enhanced.UpdateState();

        // Only texts that differ from before are left, so a state that also touches a second value
        // fails its row.
        var felt = Values(unit).Except(before).ToList();
        if (!unit.State.CanAction())
            felt.Add("can't act");
        if (!unit.State.CanMoveAction())
            felt.Add("can't move");
        felt.AddRange(StateSelector.SelectSealTarget(unit.State.GetController()).Select(slot => $"sealed {slot}"));
        Feel(unit);
        // UnitField notes four words if the state came with a hit and two if not. The first form
        // is cut down to kind and amount, the second to the name of the group.
        felt.AddRange(battle.Seen.Select(seen => seen.Split(' ') is [_, _, var kind, var amount] ? $"{kind} {amount}" : seen.Split(' ')[1]));

        Assert.Equal(expected, string.Join(", ", felt));
        Assert.True(unit.State.HasStateByCommandEffectType(type));
    }

    [Fact]
    public void Changes_of_a_value_are_added_up_before_they_count()
    {
        var unit = battle.Add();
        foreach (var (type, value) in new[] { (BUFF_ATK, 10), (BUFF_ATK, 15), (DEBUFF_ATK, 5) })
            unit.State.Add(Make(unit, type, value));
        unit.Enhanced.UpdateState();

        // The sum is 10 + 15 - 5 = 20 percent, hence 120. Applied one after the other the changes
        // would give 120.175, which the tolerance rules out.
        Assert.Equal(120, unit.Enhanced.TotalAttack(unit), 0.001f);
    }

    /// <summary>What is held, what comes, and what the unit has then: value, uses or turns left.</summary>
    [Theory]
    [InlineData(POISON, 5, 3, "5")]
    [InlineData(POISON, 3, 5, "5")]
    [InlineData(IMMUNITY, 4, 2, "4")]
    [InlineData(BARRIER, 10, 6, "10")]
    [InlineData(SHIELD, 1000, 200, "1000")]
    [InlineData(SHIELD, 200, 1000, "1000")]
    [InlineData(BUFF_ATK, 5, 3, "5 3")]
    [InlineData(DEBUFF_ATK, 5, 3, "5 3")]
    [InlineData(REGENE, 5, 3, "5 3")]
    public void States_of_a_kind_add_up_or_the_better_one_stays(CommandEffectType type, int held, int added, string expected)
    {
        var unit = battle.Add();
        // One amount serves as value and as turns, so a single number tells which state has
        // stayed. Poison 5 and then 3 leaves one state with 5, while two attack buffs stay side by
        // side in the order they came.
        foreach (var amount in new[] { held, added })
            unit.State.Add(Make(unit, type, value: amount, turn: amount));

        Assert.Equal(expected, string.Join(' ', unit.State.GetController().SelectAll().Select(state => type switch
        {
            SHIELD => state.GetMainElement()!.GetValue(),
            BARRIER => state.GetRemainingTimes(),
            _ => state.GetRemainingTurn(),
        })));
    }

    [Fact]
    public void Of_two_that_last_equally_long_the_new_one_stays_but_a_shield_is_kept()
    {
        var unit = battle.Add();
        var states = new[] { POISON, POISON, SHIELD, SHIELD }.Select(type => Make(unit, type, 5, turn: 5)).ToList();
        states.ForEach(unit.State.Add);

        // The second poison has replaced the first, but the second shield was turned away.
        Assert.Equal([states[1], states[2]], unit.State.GetController().SelectAll());
    }

    /// <summary>How often the unit feels a state that it gets after five turns of its own, and for how many of its turns it has it.</summary>
    [Theory]
    [InlineData(POISON, 3, 3)]
    [InlineData(REGENE, 2, 2)]
    [InlineData(BUFF_ATK, 2, 2)]
    [InlineData(BLIND, 2, 2)]
    [InlineData(STUN, 1, 1)]
    [InlineData(IMMUNITY, 3, 3)]
    public void A_state_lasts_so_many_turns_of_its_holder(CommandEffectType type, int turns, int expected)
    {
        var unit = battle.Add();
        unit.Status.turn = 5;
        unit.State.Add(Make(unit, type, 10, turns));

        var lasted = 0;
        // The limit of 9 ends the loop with a failed assertion if a state never runs out.
        while (unit.State.HasSomething() && lasted < 9)
        {
            TakeTurn(unit);
            lasted++;
        }

        Assert.Equal(expected, lasted);
        // Poison takes 10 % of the maximum each time: 1000, 900, 800, 700. Taken from the HP left,
        // it would end at 729.
        if (type == POISON)
            Assert.Equal(700, unit.Status.hp);
    }

    [Fact]
    public void Only_the_shortest_of_those_that_stop_a_unit_shows_and_it_shows_last()
    {
        var unit = battle.Add();
        foreach (var (type, turns) in new[] { (SLEEP, 3), (STUN, 1), (POISON, 2), (REGENE, 2) })
            unit.State.Add(Make(unit, type, 10, turns));
        // Stun with 1 turn hides sleep with 3. Poison and regeneration stop nobody, so both act,
        // and they come before the stun.
        Assert.Equal([Group.Id.Poison, Group.Id.AutoHeal, Group.Id.Stun], unit.State.ActingAtTurnStart().Select(state => state.GetGroup()));

        // All alike: stone comes first.
        var other = battle.Add();
        foreach (var type in new[] { STUN, PALSY, SLEEP, STONE })
            other.State.Add(Make(other, type, 0, turn: 2));
        // Stone was added last, so with equal turns it is the kind that decides and not the order
        // of arrival.
        Assert.Equal([Group.Id.Stone], other.State.ActingAtTurnStart().Select(state => state.GetGroup()));
    }

    [Fact]
    public void Inhibition_turns_a_cure_into_nothing_and_immunity_keeps_bad_states_off()
    {
        var unit = battle.Add();
        unit.Status.hp = 500;
        unit.State.Add(Make(unit, REGENE, 10));
        unit.State.Add(Make(unit, CURE_INHIBITION, 0));
        unit.State.Add(Make(unit, IMMUNITY, 0));
        Feel(unit);

        Assert.Equal(500, unit.Status.hp);
        // Without the inhibition the cure would be 10 % of 1000, so 100. It still runs and is
        // noted with 0, and the immunity that came later has not lifted the inhibition.
        Assert.Equal(["1 AutoHeal Cure 0"], battle.Seen);
        Assert.True(unit.State.HasImmunityAgainst(Group.Id.Poison));
        Assert.False(unit.State.HasImmunityAgainst(Group.Id.ATKDown));
    }

    [Fact]
    public void Things_have_no_states_and_the_dead_lose_theirs()
    {
        var (thing, unit) = (battle.Add(FACTION.GIMMICK), battle.Add());
        thing.State.Add(Make(thing, POISON, 10));
        unit.State.Add(Make(unit, BUFF_ATK, 10));
        unit.Damage(5000);

        Assert.False(thing.State.HasSomething());
        // At death the states leave State, but the buff can still be found in TempState until the
        // dead flag is taken back.
        Assert.Equal((0, true, false, true), (unit.Status.hp, unit.IsDead, unit.State.HasSomething(), unit.TempState.HasBuff()));
        unit.SetDeadFlag(false);
        Assert.False(unit.State.HasSomething() || unit.TempState.HasSomething());
    }

    [Fact]
    public void A_command_takes_a_whole_kind_of_state_and_what_is_over_goes_by_itself()
    {
        var unit = battle.Add();
        unit.State.Add(Make(unit, BUFF_ATK, 10, turn: 3));
        unit.State.Add(Make(unit, BUFF_ATK, 10, turn: 4));
        var barrier = Make(unit, BARRIER, 1, turn: 3);
        unit.State.Add(barrier);

        // Without force nothing goes, because neither buff nor the barrier is over yet.
        unit.State.Remove(Make(unit, BUFF_ATK, 10), isForceRemove: false);
        Assert.Equal(3, unit.State.GetController().SelectAll().Count);

        // The barrier had a single use and is now spent. The forced removal names only the attack
        // group, yet it clears the barrier along with both buffs.
        barrier.UsedOnce();
        unit.State.Remove(StateFactory.CreateAsReleaseFromCommand(1, Group.Id.ATKUp, unit), isForceRemove: true);
        Assert.False(unit.State.HasSomething());
    }

    [Fact]
    public void A_saved_state_goes_on_where_it_was()
    {
        var unit = battle.Add();
        unit.Status.turn = 4;
        var element = Make(unit, POISON, 10).GetMainElement()!;
        // This moves the element's own count from 4 to 5, while the unit's turn stays at 4.
        element.ElapsesOneTurn();

        var saved = RecordJson.Write(element);

        // The text fixes the names and the order of the saved fields, so a change to either shows
        // up here. The goal is start plus turns, 4 + 3 = 7, and with the count at 5 two turns
        // remain. ReplaceLineEndings joins the two lines, as the saved text has no break.
        Assert.Equal("""
            {"percentage":100,"value":10,"variableValue":10,"times":0,"turn":3,"target":{"id":3},"timing":{"id":1},"effect":{"id":100},"unit":{"id":2},
            "progress":{"progressList":[{"m_start":4,"m_current":5,"m_goal":7},{"m_start":0,"m_current":0,"m_goal":0}]}}
            """.ReplaceLineEndings(""), saved);
        Assert.Equal(2u, RecordJson.Read<Element>(saved).ComputeRemainingTurn());
    }

    /// <summary>Who gives what to whom, at the count of turns of the receiver, and from which turn it counts.</summary>
    [Theory]
    [InlineData(PassiveSkill.EEffectGroup.SELF, PassiveSkill.EExecuteTiming.TURN_START, true, 3, 2)]
    [InlineData(PassiveSkill.EEffectGroup.ALLY, PassiveSkill.EExecuteTiming.TURN_START, false, 3, 3)]
    [InlineData(PassiveSkill.EEffectGroup.ALLY, PassiveSkill.EExecuteTiming.WAVE_START, false, 3, 2)]
    [InlineData(PassiveSkill.EEffectGroup.ALLY, PassiveSkill.EExecuteTiming.WAVE_START, false, 0, 0)]
    [InlineData(PassiveSkill.EEffectGroup.ENEMY, PassiveSkill.EExecuteTiming.WAVE_START, false, 3, 3)]
    public void A_state_of_a_passive_skill_may_count_the_turn_that_has_begun(
        PassiveSkill.EEffectGroup whom, PassiveSkill.EExecuteTiming timing, bool isOwn, int turn, int expected)
    {
        var unit = battle.Add();
        unit.Status.turn = turn;
        // Only the timing and the group it is meant for differ between the rows; the rest stays at
        // default values.
        var passive = new PassiveSkill.Item(default, timing, default, default, default, default, default, default, default, default, default, whom, default, default, default, []);

        // A start of 2 at turn 3 counts the turn that has begun as the first one. At turn 0 the
        // start stays 0 and does not go below.
        Assert.Equal(expected, StateFactory.CalcStartTurnForPassive(passive, isOwn ? unit : battle.Add(), unit));
    }

    /// <summary>Where somebody stands beside a unit at column 2, row 2 that spreads an attack bonus, and what comes of it.</summary>
    [Theory]
    [InlineData(Group.Id.StateAdditionToGroundInRange1, Target.Id.Mikata, FACTION.PLAYER, 3, 2, 120)]
    [InlineData(Group.Id.StateAdditionToGroundInRange1, Target.Id.Mikata, FACTION.PLAYER, 3, 1, 100)]
    [InlineData(Group.Id.StateAdditionToGroundInRange2, Target.Id.Mikata, FACTION.PLAYER, 3, 1, 120)]
    [InlineData(Group.Id.StateAdditionToGroundInRange2, Target.Id.Mikata, FACTION.PLAYER, 5, 2, 100)]
    [InlineData(Group.Id.StateAdditionToGroundInRange1, Target.Id.Mikata, FACTION.ENEMY, 3, 2, 100)]
    [InlineData(Group.Id.StateAdditionToGroundInRange1, Target.Id.Teki, FACTION.ENEMY, 3, 2, 120)]
    public void Some_states_reach_the_squares_around(Group.Id reach, Target.Id whom, FACTION side, int x, int y, int expected)
    {
        var source = battle.Add(x: 2, y: 2);
        // The state is built directly, with a 20 percent attack bonus as its element. Distance is
        // counted in steps along rows and columns: column 3, row 1 is two steps away, out of reach
        // for range 1 and within range 2.
        source.State.Add(new State(reach, Root.CreateAsCharacter(source), [Element.Create(100, 20, 0, 3, Effect.Id.Attack, EnhancementEffect.Unit.Percentage, 0, whom)]));
        var other = battle.Add(side, x, y);
        // The other unit holds no state itself, so its bonus has to be gathered from the one
        // beside it.
        foreach (var unit in new[] { source, other })
            unit.Enhanced.UpdateState();

        // The source gets nothing from what it spreads and stays at 100.
        Assert.Equal((100, expected), (source.Enhanced.TotalAttack(source), (int)MathF.Round(other.Enhanced.TotalAttack(other))));
    }

    /// <summary>
    /// The value is given as a positive number for decreases too. A barrier is counted in uses, so
    /// it needs the other factory method, and there the value becomes the number of uses.
    /// </summary>
    static State Make(Character unit, CommandEffectType type, int value, int turn = 3)
    {
        var effect = CharaCommand.Effect.Create(type, CommandEffectTarget.TEKI, per: 100, turn, value);
        return type == BARRIER ? StateFactory.CreateAsAdditionFromCommandCount(1, effect, unit)! : StateFactory.CreateAsAdditionFromCommand(1, effect, unit)!;
    }

    /// <summary>
    /// Rounds to whole numbers, so that two lists can be compared as texts.
    /// </summary>
    static List<string> Values(Character unit) =>
    [
        $"atk {unit.Enhanced.TotalAttack(unit):0}", $"def {unit.Enhanced.TotalDefense(unit):0}", $"spd {unit.Enhanced.TotalSpeed(unit):0}",
        $"cri {unit.Enhanced.TotalCriticalPercentage(unit):0}", $"cridmg {unit.Enhanced.TotalCriticalDamage(unit):0}",
        $"hit {unit.Enhanced.TotalHitRate():0}", $"move {unit.Enhanced.TotalMove(unit)}",
    ];

    /// <summary>
    /// Runs the states in the order ActingAtTurnStart gives them, which leaves out stopping states
    /// hidden by another one.
    /// </summary>
    void Feel(Character unit)
    {
        foreach (var state in unit.State.ActingAtTurnStart())
            battle.Battle.GetTacticalStateManager().Execute(state, unit);
    }

    /// <summary>
    /// The states act between OnTurnStart and OnTurnEnd, as the tests of duration expect. Leaving
    /// out a step could change when a state runs out.
    /// </summary>
    void TakeTurn(Character unit)
    {
        unit.OnTurnStart();
        Feel(unit);
        unit.UpdateFinalStatus();
        unit.ControlEndAction();
        unit.OnTurnEnd();
    }
}
