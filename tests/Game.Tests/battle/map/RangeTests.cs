/*
 * Checks which squares a unit can walk to, which squares a command covers, and how aim and range
 * follow the unit. Tests place units and things on a UnitField, ask the map or the battle to
 * update its ranges, and then read the marked squares, targets and base point. Draw turns one map
 * flag into text, one line per row, so that a whole range can be compared at a glance. Squares are
 * indexed row by row, six to a row: (3, 1) is 9.
 */
using Game.Battle;
using static Game.Battle.MapStatusData.State;

namespace Tests.Battles;

public sealed class RangeTests : IDisposable
{
    readonly UnitField battle = new();

    MapManager Map => battle.Battle.GetMapManager();

    public void Dispose() => battle.Dispose();

    [Fact]
    public void A_unit_passes_its_own_people_and_goes_around_enemies_and_walls()
    {
        var unit = battle.Add(x: 1, y: 1);
        battle.Add(x: 2, y: 1);
        battle.Add(FACTION.ENEMY, x: 1, y: 2);
        battle.Place(GimmickType.BLOCK, x: 1, y: 0);
        battle.Place(GimmickType.HEAL, x: 0, y: 1);
        unit.Status.move = 2;

        // The friend's square (2, 1) can be crossed but not chosen as the end of a move, so (3, 1)
        // is marked and (2, 1) is not. The healing thing does not bar its square, and the unit's
        // own square counts as reachable.
        Map.UpdateMoveRange(unit, unit.GetPosIndex());

        Assert.Equal("""
            +.+...
            ++.+..
            +.+...
            ......
            ......
            """, Draw(MoveRange));
    }

    /// <summary>Cells as the data has them, how far it reaches, where it is aimed from the middle, and what it covers.</summary>
    [Theory]
    [InlineData("0,0", 1, 2, 3, "2,3")]
    [InlineData("0,0 -1,0 -2,0", 1, 1, 2, "1,2 0,2")]
    [InlineData("0,0 -1,0 -2,0", 1, 3, 2, "3,2 4,2 5,2")]
    [InlineData("0,0 -1,0", 1, 2, 1, "2,1 2,0")]
    [InlineData("0,0 -1,0", 1, 2, 3, "2,3 2,4")]
    [InlineData("0,0 -1,0", 2, 3, 3, "3,3 4,3")]        // across a corner: to the side
    [InlineData("0,-1 1,0 0,1 -1,0", 0, 2, 2, "2,1 3,2 2,3 1,2")]
    [InlineData("0,0 1,0", 1, 1, 2, "1,2")]             // never its own user
    public void A_command_is_turned_to_where_it_is_aimed(string cells, int distance, int x, int y, string expected)
    {
        var unit = battle.Add(x: 2, y: 2);
        battle.Teach(unit, cells, distance);

        // Cells count from the aimed square and are stored facing left, so -1,0 lies one step
        // farther out: aimed up at 2,1 it becomes 2,0. The order of the result follows the order
        // of the cells.
        var squares = AimSearch.GetCommandEffectRange(Map, unit.Commands.getCommand()!, unit.GetPosIndex(), new(x, y)).Select(Map.GetCalcPointFromIndex);

        Assert.Equal(expected, string.Join(' ', squares.Select(square => $"{square.x},{square.y}")));
    }

    [Fact]
    public void A_command_is_aimed_at_the_first_target_or_at_the_one_that_was_named()
    {
        var unit = battle.Add(x: 2, y: 2);
        var (first, second) = (battle.Add(FACTION.ENEMY, x: 2, y: 1), battle.Add(FACTION.ENEMY, x: 3, y: 2));
        battle.Teach(unit, "0,0", distance: 1);

        // Both enemies are within reach. The first was added earlier and also has the lower index,
        // so the test does not tell which of these decides.
        battle.Battle.UpdateRange(unit.GetPosIndex());
        Assert.Equal([first], battle.Battle.GetCharaManager().GetCurrentCommandTarget(unit));

        battle.Battle.UpdateRange(unit.GetPosIndex(), second);
        Assert.Equal([second], battle.Battle.GetCharaManager().GetCurrentCommandTarget(unit));
        Assert.Equal((second.GetPosIndex(), Direction.Right), (unit.Commands.getBasePoint(), unit.Commands.getCommand()!.getDirection()));

        // From the corner no enemy is within reach, so the old target is dropped and the base
        // point becomes the given square.
        battle.Battle.UpdateRange(square: 0);
        Assert.Empty(battle.Battle.GetCharaManager().GetCurrentCommandTarget(unit));
        Assert.Equal(0, unit.Commands.getBasePoint());
    }

    [Fact]
    public void What_is_being_prepared_goes_along_when_its_unit_is_pushed()
    {
        var unit = battle.Add(x: 3, y: 3);
        battle.Teach(unit, "0,0 -1,0", distance: 1);
        Push(-6);
        // The unit has gone from 21 to 15 and aims one square to the left, at 14. This first push
        // precedes the aiming, so it must not shift the aim later.
        battle.Battle.UpdateBaseRange(unit, unit.GetPosIndex(), unit.GetPosIndex() - 1);
        unit.Commands.savePreparetionData();
        unit.Commands.getCommand(0)!.setPreparation(true);
        // Two more pushes bring the unit to 10. The aim has to stay one to its left, at 9, and the
        // second cell covers 8.
        Push(-6);
        Push(1);

        // Updating twice shows that the shift is not added again with each look.
        for (var look = 0; look < 2; look++)
            battle.Battle.UpdateRange(unit.GetPosIndex());

        Assert.Equal("""
            ......
            ..++..
            ......
            ......
            ......
            """, Draw(CommandEffectRangeTarget));
        Assert.Equal(9, unit.Commands.getBasePoint());

        void Push(int squares) => unit.SetPosIndex(unit.GetPosIndex() + squares, isKnockBack: true);
    }

    string Draw(MapStatusData.State flag) => string.Join('\n', Enumerable.Range(0, Map.Rows)
        .Select(row => string.Concat(Enumerable.Range(0, Map.Columns).Select(column => Map.IsState(Map.GetCalcIndexFromPoint(new(column, row)), flag) ? '+' : '.'))));
}
