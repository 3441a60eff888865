/*
 * Checks how things on the field block, break, act, get loaded and get saved. Place puts a thing
 * and its body on UnitField's field, where a square's index is row * 6 + column, so x 2, y 1 is
 * square 8. The tests then call OnUpdate or the map manager by hand, and the returned Result tells
 * what the thing wants done next: nothing, a command, or a new thing.
 */
using Game.Battle;
using static Game.Data.GimmickType;

namespace Tests.Battles;

public sealed class GimmickTests : IDisposable
{
    readonly UnitField battle = new();

    public void Dispose() => battle.Dispose();

    /// <summary>Whether units can stand there, who can hit it, and whether it acts on whoever stays.</summary>
    [Theory]
    [InlineData(BLOCK, false, FACTION.INVALID, false)]
    [InlineData(BOMB, false, FACTION.PLAYER | FACTION.ENEMY, false)]
    [InlineData(DAMAGE, true, FACTION.INVALID, true)]
    [InlineData(POISON, true, FACTION.INVALID, true)]
    [InlineData(HEAL, true, FACTION.INVALID, true)]
    [InlineData(BREAKABLE_PLAYER_BLOCK, false, FACTION.PLAYER, false)]
    [InlineData(BREAKABLE_ENEMY_BLOCK, false, FACTION.ENEMY, false)]
    [InlineData(TRASURE, false, FACTION.PLAYER, false)]
    [InlineData(GEO_PANEL_DEF, true, FACTION.INVALID, false)]
    public void Each_kind_of_thing_has_its_ways(GimmickType type, bool isPassable, FACTION breakers, bool acts)
    {
        var thing = battle.Place(type, x: 2, y: 1);
        var (unit, enemy) = (battle.Add(), battle.Add(FACTION.ENEMY));

        Assert.Equal(isPassable, battle.Battle.GetMapManager().IsCanMovePoint(8));
        Assert.Equal((breakers.HasFlag(FACTION.PLAYER), breakers.HasFlag(FACTION.ENEMY)), (thing.IsBreakable(unit) && breakers != 0, thing.IsBreakable(enemy) && breakers != 0));
        Assert.Equal(acts, thing.OnTurnEndSame(unit));
    }

    [Fact]
    public void What_cannot_be_placed_is_left_out()
    {
        DataBaseManagerUtility.GetDBUser().Register(new Game.Data.Model.Gimmick { id = 51, gimmick_type = (int)BLOCK });

        // A missing y counts as 0, and a y of -1 is kept although it lies outside the field. Left
        // out are the entry with an unreadable x, the one whose id 404 is not registered, and the
        // two without an id.
        var placements = CreateGimmickInfo.ReadAll("#x=2&y=3&id=51#x=5&y=-1&id=51#x=?&y=1&id=51#x=1&y=1&id=404#x=4&id=51#x=3#max=1");

        Assert.Equal([(2, 3), (5, -1), (4, 0)], placements.Select(placement => (placement.m_x, placement.m_y)));
    }

    [Fact]
    public void A_panel_strengthens_one_value_of_whoever_stands_on_it()
    {
        battle.Place(GEO_PANEL_ATK, x: 2, y: 1, geo: 30);
        var unit = battle.Add(x: 2, y: 1);

        // The panel's 30 counts as percent: attack 100 becomes 130 while defense stays 60. The
        // bonus is there without a call to UpdateState.
        Assert.Equal((130, 60), (unit.Enhanced.TotalAttack(unit), unit.Enhanced.TotalDefense(unit)));
    }

    [Fact]
    public void A_bomb_that_was_hit_hard_enough_explodes_out_of_turn_and_is_gone()
    {
        var map = battle.Battle.GetMapManager();
        var bomb = battle.Place(BOMB, x: 2, y: 1);
        // The body has 2 HP, so the first hit leaves 1 and no event is due. The second brings it
        // to 0, and only then does the map manager hand out the bomb.
        bomb.GetCharacter().Damage(1);
        Assert.Null(map.CheckEventGimmick());

        bomb.GetCharacter().Damage(1);
        Assert.Same(bomb, map.CheckEventGimmick());
        Assert.Equal(GimmickBase.Result.COMMAND, bomb.OnUpdate());
        map.CheckDeleteGimmick();

        Assert.Null(map.FindGimmick(8));
        Assert.True(bomb.GetCharacter().IsDead);
    }

    [Fact]
    public void Falling_rocks_warn_three_squares_and_hit_whoever_stands_there_by_then()
    {
        var rocks = (DamageGimmickWithWarning)battle.Place(DAMAGE_WITH_WARNING, x: 0, y: 0);
        // The first update only chooses the squares and the second one strikes. The unit is put on
        // a chosen square in between, so the targets must be looked up at the strike and not at
        // the warning.
        Assert.Equal(GimmickBase.Result.DEFAULT, rocks.OnUpdate());
        Assert.Equal(3, rocks.Squares.Distinct().Count());

        var unit = battle.Add();
        unit.SetPosIndex(rocks.Squares[1]);
        Assert.Equal(GimmickBase.Result.COMMAND, rocks.OnUpdate());
        Assert.Equal([unit], rocks.GetCommandTargetList());

        var resumed = battle.Place(DAMAGE_WITH_WARNING, x: 0, y: 0);
        // The second thing never had an update, so its target can only come from the squares that
        // went through the JSON.
        resumed.Restore(RecordJson.Read<BattleLocalSaveData.GimmickInfo>(RecordJson.Write(rocks.Store())));
        Assert.Equal([unit], resumed.GetCommandTargetList());
    }

    [Fact]
    public void Whoever_throws_bombs_goes_on_when_the_column_is_full()
    {
        var thrower = (OutsidePebbet)battle.Place(OUTSIDE_PEBBET, x: -1, y: 0);
        // Rows 0 to 3 are filled, which leaves row 4 as the one free square of column 5.
        for (var row = 0; row < 4; row++)
            battle.Place(BLOCK, x: 5, y: row);
        Assert.Equal((GimmickBase.Result.ADD_GIMMICK, new(5, 4)), (thrower.OnUpdate(), thrower.Thrown));

        // With the last square taken too, the next update throws nothing and moves on to column 4.
        battle.Place(BOMB, x: 5, y: 4);
        Assert.Equal((GimmickBase.Result.DEFAULT, 4), (thrower.OnUpdate(), thrower.Column));
    }

    [Fact]
    public void Things_that_act_wait_for_their_turn_among_the_units()
    {
        battle.Place(DAMAGE_WITH_WARNING, x: 0, y: 0);
        battle.Place(HEAL, x: 1, y: 0);
        battle.Add(speed: 100);
        battle.Battle.GetWaitManager().Setup();

        // Indices follow creation: the rocks are 1, the healing thing 2, the unit 3. The healing
        // thing gets none of the first two turns.
        Assert.Equal([3, 1], battle.Battle.GetWaitManager().GetOrderCharaIndexList().Take(2));
    }
}
