/*
 * Checks the order in which actions follow each other when an enemy acts by its AI: a blow that is
 * charged first, and passives that answer a blow. The constructor registers the AI's rows and
 * places enemy and hero. Play drives the battle until enough actions have been noted in
 * battle.Played, and the tests compare these as text.
 */
using Game.Battle;
using static Game.Data.Model.PassiveSkill.EEffectType;
using static Game.Data.Model.PassiveSkill;

namespace Tests.Battles;

/// <summary>An enemy that leads itself beside a hero who only waits.</summary>
public sealed class CourseTests : IDisposable
{
    readonly UnitField battle = new();
    readonly Character enemy, hero;

    public CourseTests()
    {
        DataBaseManagerUtility.GetDBUser().Register(new Personal { id = 1, atk_damage = 1 });
        // With a chance of 100 for its first skill the enemy does not leave the blow to luck.
        DataBaseManagerUtility.GetDBUser().Register(new AI { id = 1, personal_id = 1, first = 1, skill_priority = 321, skill1_per = 100 });
        battle.Battle.Data.Waves.Add(new() { turn = 99 });
        (enemy, hero) = (battle.Add(FACTION.ENEMY, x: 1), battle.Add(x: 2));
        (enemy.Status.ai_id, enemy.AI.IsActive) = (1, true);
    }

    public void Dispose() => battle.Dispose();

    /// <summary>
    /// The hero is hit only on square 2, where the enemy aimed. Once moved to 5 the blow still
    /// falls, but its list of hits is empty, so nothing follows the comma.
    /// </summary>
    [Theory]
    [InlineData(2, "charges, Damage 156")]
    [InlineData(5, "charges, ")]
    public void A_charged_blow_falls_where_it_was_aimed(int heroStands, string expected)
    {
        var beam = battle.Teach(enemy);
        beam.initModel.need_turn = 1;
        beam.setNeedTurn(1);

        Play(actions: 1);
        hero.SetPosIndex(heroStands);
        // Play counts from the start of the battle, so this runs just one action more: the blow
        // after the charging.
        Play(actions: 2);

        Assert.Equal(expected, string.Join(", ", battle.Played.Select(outcome =>
            outcome.IsCharging ? "charges" : string.Join(' ', outcome.Hits.Select(hit => $"{hit.Kind} {hit.Amount}")))));
    }

    /// <summary>The enemy's blow does 156; the hero answers it, by a value of 50, before anybody else acts.</summary>
    [Theory]
    [InlineData(COUNTER_ATTACK, 1000, "enemy: Damage 156, hero: Damage 156")]
    [InlineData(RESURRECTION, 100, "enemy: Damage 156, hero RESURRECTION: Cure 500")]
    [InlineData(DAMAGE_DEPEND_SELF_HP_NO_KILL, 100, "enemy: Damage 156, hero DAMAGE_DEPEND_SELF_HP_NO_KILL: Damage 500")]
    [InlineData(EFFECT_DAMAGE_FIXED, 1000, "enemy: Damage 156, hero EFFECT_DAMAGE_FIXED: Damage 50")]
    public void A_blow_is_answered_at_once(EEffectType type, long hp, string expected)
    {
        battle.Teach(hero);
        battle.Teach(enemy);
        battle.Add(x: 5, y: 4);         // else the wave would be lost
        // With 100 the blow of 156 is fatal, which the two passives on the hero itself wait for.
        // With 1000 the hero survives and answers the enemy.
        hero.Status.hp = hp;
        var isOnSelf = type is RESURRECTION or DAMAGE_DEPEND_SELF_HP_NO_KILL;
        // The value 50 is taken as 50 points by the fixed damage only; the two passives on the
        // hero itself make 500 of it.
        hero.Teach(Passives.Effect(type, value: 50) with
        {
            executeTiming = EExecuteTiming.DAMAGE_AFTER,
            targetFaction = isOnSelf ? EEffectGroup.SELF : EEffectGroup.ENEMY,
            commandResult = isOnSelf ? ECommandResult.FATAL_DAMAGE_1 : ECommandResult.DEFAULT,
        });

        Play(actions: 2);

        Assert.Equal(expected, string.Join(", ", battle.Played.Select(Describe)));
        Assert.False(enemy.IsDead);
    }

    string Describe(Outcome outcome)
    {
        // DEFAULT means that no passive was behind the action, so its name is left out, as in
        // "enemy: Damage 156".
        var passive = outcome.Passive == EEffectType.DEFAULT ? "" : $" {outcome.Passive}";
        return $"{(outcome.Executor == hero ? "hero" : "enemy")}{passive}: {string.Join(' ', outcome.Hits.Select(hit => $"{hit.Kind} {hit.Amount}"))}";
    }

    void Play(int actions)
    {
        // The first call starts the turn; later ones go on from where the battle stands. The hero
        // is told to wait after each update. The limit of 1000 steps makes a battle that is stuck
        // fail at the comparison instead of running forever.
        var course = battle.Battle.GetBattleStateProcessor();
        if (battle.Played.Count == 0)
        {
            battle.Battle.GetWaitManager().Setup();
            course.Request(STATE.TURN_START);
        }
        for (var step = 0; battle.Played.Count < actions && step < 1000; step++)
        {
            battle.Battle.Update();
            battle.Battle.Give(new Order.Wait());
        }
    }
}
