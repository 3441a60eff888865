/*
 * Checks the rules a single unit keeps for its change of mind, its hit points, its square and its
 * opponents. Each test takes units from its own UnitField, drives them directly through
 * Character's methods and reads the outcome from Status and the character manager, so no battle
 * loop runs. A unit from Add has 1000 of 1000 HP unless the test sets something else.
 */
using Game.Battle;

namespace Tests.Battles;

public sealed class CharacterTests : IDisposable
{
    readonly UnitField battle = new();

    public void Dispose() => battle.Dispose();

    [Theory]
    [InlineData(250, 25, true)]
    [InlineData(251, 25, false)]
    [InlineData(300, 30, false)]    // by the numbers a little above 30
    [InlineData(1000, 99, false)]
    [InlineData(1000, 100, true)]
    public void A_unit_that_has_lost_enough_changes_its_mind_for_good(long hp, int condition, bool expected)
    {
        var unit = battle.Add(FACTION.ENEMY);
        (unit.Status.ai_id, unit.Status.next_ai_id, unit.Status.ai_condition, unit.Status.hp) = (1, 2, condition, hp);
        unit.OnTurnEnd();
        // With condition 25 the switch comes at 250 of 1000 HP and not yet at 251. The cure lifts
        // the unit to full HP, and ai_id must still be 2 after another turn end.
        unit.Cure(1000);
        unit.OnTurnEnd();

        Assert.Equal(expected ? 2 : 1, unit.Status.ai_id);
    }

    [Fact]
    public void Hp_stay_between_nothing_and_their_maximum()
    {
        var unit = battle.Add();
        unit.Damage(300);
        unit.Cure(5000);
        Assert.Equal((1000, false), (unit.Status.hp, unit.IsDead));

        unit.Damage(5000);
        Assert.Equal((0, true), (unit.Status.hp, unit.IsDead));
        // A dead unit is missing from its side's list even before RemoveIfDead takes it out and
        // returns it.
        Assert.Empty(battle.Battle.GetCharaManager().GetPlayerFaction());
        Assert.Equal([unit], battle.Battle.GetCharaManager().RemoveIfDead());
    }

    [Fact]
    public void A_pushed_unit_remembers_where_it_stood()
    {
        var unit = battle.Add(x: 5);
        unit.SetPosIndex(12, isKnockBack: true);
        Assert.Equal((12, 5), (unit.GetPosIndex(), unit.Status.prevPosIndex));

        // A plain move brings prevPosIndex along, so the two differ only after the push.
        unit.SetPosIndex(13);
        Assert.Equal((13, 13), (unit.GetPosIndex(), unit.Status.prevPosIndex));
        // Columns run from 0 to 5, so x 6 has no square.
        Assert.Equal(Character.OffTheField, battle.Add(x: 6).GetPosIndex());
    }

    [Theory]
    [InlineData(FACTION.PLAYER, FACTION.ENEMY)]
    [InlineData(FACTION.ENEMY, FACTION.PLAYER)]
    [InlineData(FACTION.GIMMICK, FACTION.PLAYER | FACTION.ENEMY)]
    public void Everybody_has_somebody_to_fight(FACTION side, FACTION enemies) => Assert.Equal(enemies, battle.Add(side).GetEnemyFaction());
}
