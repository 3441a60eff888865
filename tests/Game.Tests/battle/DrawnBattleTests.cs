/*
 * Plays short battles on fields drawn as text, where each letter stands for a unit or gimmick
 * given beside the drawing. TestBattle.Draw sets the battle up, Give hands over the player's
 * order, and Seen collects what happened as short sentences. Squares are counted from 0, row by
 * row with six in a row, so the fifth square of the second row is 6 + 4 = 10. Tests that need the
 * enemy to act give Wait orders until enough has been seen.
 */
using Game.Battle;

namespace Tests.Battles;

public sealed class DrawnBattleTests
{
    const int Swordsman = 5001011, Archer = 3002012, Dew = 9001012, Bat = 9004015, Bomb = 7003001, Lamp = 7006001, Chest = 7002002;

    [Fact]
    public void A_player_moves_aims_and_strikes()
    {
        using var battle = TestBattle.Draw("""
            . . . . . .
            . . d . F .
            . . . . . .
            . . . . . .
            . . . . . .
            """, ('F', Swordsman), ('d', Dew));

        // OrderAt tells what a touch on a square would mean: a free one is a place to go to, one
        // with an enemy is a target.
        Assert.Equal(new Order.Place(9), battle.Battle.OrderAt(9));
        Assert.True(battle.Give(new Order.Place(9)));
        // Only now, from square 9, is the enemy on 8 beside the swordsman.
        Assert.Equal(new Order.Aim(8), battle.Battle.OrderAt(8));
        Assert.True(battle.Give(new Order.Aim(8)));

        Assert.Equal(["F 10 to 9", "F hits d"], battle.Seen.Take(2));
    }

    [Fact]
    public void An_enemy_comes_and_strikes_by_itself()
    {
        using var battle = TestBattle.Draw("""
            . . . . . .
            . b . . F .
            . . . . . .
            . . . . . .
            . . . . . .
            """, ('F', Swordsman), ('b', Bat));
        // The player's unit passes until the enemy has both moved and struck.
        while (battle.Seen.Count < 2)
            battle.Give(new Order.Wait());

        // Only the start on square 7 is fixed, as the enemy picks its own way.
        Assert.StartsWith("b 7 to ", battle.Seen[0]);
        Assert.Equal("b hits F", battle.Seen[1]);
        Assert.True(battle['F'].Status.hp < battle['F'].Status.maxHp);
    }

    [Fact]
    public void A_bomb_that_is_struck_hits_everybody_around_it_before_the_turn_ends()
    {
        // The bomb on 8 has one unit on either side. The second enemy stands in the far corner,
        // out of its reach, so the wave is not over when the first one falls.
        using var battle = TestBattle.Draw("""
            . . . . . .
            . d o F . .
            . . . . . .
            . . . . . .
            b . . . . .
            """, ('F', Swordsman), ('d', Dew), ('b', Dew), ('o', Bomb));
        battle.Give(new Order.Aim(8));

        Assert.Equal(["F hits o", "o hits d F"], battle.Seen.Take(2));
        // The bomb has to leave both the map and the list of units; left in either, it could still
        // be found.
        Assert.Null(battle.Battle.GetMapManager().FindGimmick(8));
        Assert.DoesNotContain(battle.Battle.GetCharaManager().GetAll(), unit => unit.IsGimmick);
    }

    /// <summary>The wave is won, but nobody is left for the next one: that can only be tried again.</summary>
    [Fact]
    public void A_bomb_that_fells_both_sides_ends_the_battle()
    {
        using var battle = TestBattle.Draw("""
            . . . . . .
            . d o A . .
            . . . . . .
            . . . . . .
            . . . . . .
            """, ('A', Archer), ('d', Dew), ('o', Bomb));
        // The same wave is added once more, so that there is a next one to be won through to.
        battle.Battle.Data.Waves.Add(battle.Battle.Data.Waves[0]);
        // With 1 hp each, the explosion fells both.
        battle['A'].Status.hp = battle['d'].Status.hp = 1;
        battle.Give(new Order.Aim(8));
        battle.Battle.Update();

        Assert.Equal(["A hits o", "o hits d A"], battle.Seen);
        // The question comes while the battle still counts as being in wave 0, although no enemy
        // is left there.
        Assert.Equal((Question.LostWave, 0), (battle.Battle.Asks, battle.Wave));

        battle.Give(new Order.Continue());
        // Going on leads to wave 1 and not back to wave 0, with the archer standing again and next
        // to act.
        Assert.Equal((1, battle['A']), (battle.Wave, battle.Unit));
    }

    [Fact]
    public void A_bomb_explodes_alone()
    {
        // The bomb on 9 is next to the swordsman but two squares from the struck one on 7, so it
        // must not go off with it.
        using var battle = TestBattle.Draw("""
            . . . . . .
            . o F o . .
            . . . . . .
            . . . . . .
            d . . . . .
            """, ('F', Swordsman), ('d', Dew), ('o', Bomb));
        battle.Give(new Order.Aim(7));

        Assert.Equal(["F hits o", "o hits F"], battle.Seen.Take(2));
    }

    [Fact]
    public void Who_leads_himself_looks_at_whom_he_strikes()
    {
        using var battle = TestBattle.Draw("""
            . . . . . .
            . F d . . .
            . . . . . .
            . . . . . .
            . . . . . .
            """, ('F', Swordsman), ('d', Dew));
        // The swordsman only waits, so the first thing seen is the enemy's own blow.
        while (battle.Seen.Count == 0)
            battle.Give(new Order.Wait());

        Assert.Equal("d hits F", battle.Seen[0]);
        // The enemy stands to the right of its target and has to turn left.
        Assert.False(battle['d'].FacesRight);
    }

    [Fact]
    public void Who_ends_its_turn_in_the_light_is_healed()
    {
        using var battle = TestBattle.Draw("""
            . . . . . .
            . . . . F .
            . . . . + .
            . . . . . .
            d . . . . .
            """, ('F', Swordsman), ('d', Dew), ('+', Lamp));
        var unit = battle['F'];
        unit.Status.hp = 100;
        // Square 16 is the lamp's own, and the turn has to end there for the healing to come.
        battle.Give(new Order.Place(16));
        battle.Give(new Order.Wait());

        // The first thing seen is the walk to the lamp.
        Assert.Equal("+ cures F", battle.Seen[1]);
        // The lamp adds about 200 to the 100 left, and the range leaves one point for rounding.
        Assert.InRange(unit.Status.hp, 299, 300);
    }

    [Fact]
    public void A_chest_can_be_broken_and_the_server_hears_of_it()
    {
        using var battle = TestBattle.Draw("""
            . . . . . .
            . . . $ F .
            . . . . . .
            . . . . . .
            d . . . . .
            """, ('F', Swordsman), ('d', Dew), ('$', Chest));
        // With 1 hp a single blow breaks the chest.
        battle['$'].Status.hp = 1;
        battle.Give(new Order.Aim(9));

        Assert.Equal([Chest], battle.Battle.Data.BreakGimmicks);
    }

    [Fact]
    public void A_wave_that_is_tried_again_has_its_chest_again()
    {
        using var battle = TestBattle.Draw("""
            . . . . . .
            . . . $ F .
            . . . . . .
            . . . . . .
            d . . . . .
            """, ('F', Swordsman), ('d', Dew), ('$', Chest));
        battle['$'].Status.hp = 1;
        battle.Give(new Order.Aim(9));
        // Damage by all the hp that is left fells the only unit of the player, which loses the
        // wave.
        battle['F'].Damage(battle['F'].Status.hp);
        battle.Give(new Order.Wait());
        // The question is not there at once, so the battle is updated until it asks.
        while (battle.Battle.Asks != Question.LostWave)
            battle.Battle.Update();

        Assert.True(battle.Give(new Order.Continue()));

        // Trying again restores the chest and also takes it off the list of broken ones, so it is
        // not counted from the lost attempt.
        Assert.False(battle['$'].IsDead);
        Assert.Empty(battle.Battle.Data.BreakGimmicks);
    }

    [Fact]
    public void Whoever_looks_for_a_place_is_told_which_chain_would_come_of_it()
    {
        using var battle = TestBattle.Draw("""
            . . . . . .
            . A d . F .
            . . . . . .
            . . . . . .
            . . . . . .
            """, ('F', Swordsman), ('A', 1001011), ('d', Dew));
        // The other unit may be first, so it waits until the swordsman's turn comes.
        while (battle.Unit != battle['F'])
            battle.Give(new Order.Wait());

        // On 9 the swordsman and the unit on 7 have the enemy on 8 between them, which makes the
        // chain. Back on 10 there is a gap, and the text must be empty again.
        battle.Give(new Order.Place(9));
        Assert.Contains("夾擊", battle.Chains);
        battle.Give(new Order.Place(10));
        Assert.Equal("", battle.Chains);
    }
}
