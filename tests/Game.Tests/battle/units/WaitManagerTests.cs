/*
 * Checks the forecast of who acts next, given as creation indices. Units get their speed, level or
 * wait first; Setup or UpdateOrder then works out the list that the tests read.
 */
using Game.Battle;

namespace Tests.Battles;

public sealed class WaitManagerTests : IDisposable
{
    readonly UnitField units = new();

    WaitManager Order => units.Battle.GetWaitManager();

    public void Dispose() => units.Dispose();

    [Fact]
    public void The_quicker_unit_acts_twice_as_often_and_the_other_keeps_what_it_has_waited()
    {
        var (quick, slow) = (units.Add(speed: 100), units.Add(speed: 50));

        Order.Setup();

        Assert.Equal([1, 2, 1, 1, 2, 1, 1, 2, 1, 1], Order.GetOrderCharaIndexList());
        // The unit that acts first stands at 0, while the slower one keeps about half. The
        // comparison is exact, so even a different order of the float sums would show.
        Assert.Equal((0, 50.49999237060547f), (quick.Status.wait.Get(), slow.Status.wait.Get()));
    }

    [Fact]
    public void Of_two_that_are_ready_together_the_higher_level_acts_then_whoever_came_later()
    {
        units.Add(level: 1);
        units.Add(level: 2);
        units.Add(level: 2);

        Order.Setup();

        // Speeds are equal, so level 2 goes before level 1, and of the two with level 2 the later
        // one, index 3, is first.
        Assert.Equal([3, 2, 1, 3], Order.GetOrderCharaIndexList().Take(4));
    }

    [Fact]
    public void A_further_turn_comes_before_all_others()
    {
        var (unit, _) = (units.Add(speed: 50), units.Add(speed: 100));
        // The extra wait is added to what the unit has, and it outweighs the other's double speed.
        unit.Status.wait.Set(unit.Status.wait.Get() + WaitManager.CONTINUE_TURN_WAIT);

        Order.UpdateOrder();

        Assert.Equal([1, 2], Order.GetOrderCharaIndexList().Take(2));
    }

    [Fact]
    public void Whoever_is_too_slow_to_get_on_keeps_nobody_waiting()
    {
        units.Add(speed: 0).Status.wait.Set(7);
        Order.Setup();
        // With nobody able to get on, Setup must come to an end and leave an empty list.
        Assert.Empty(Order.GetOrderCharaIndexList());

        var unit = units.Add();
        Order.Setup();
        Assert.All(Order.GetOrderCharaIndexList(), next => Assert.Equal(unit.GetCreateIndex(), next));
    }
}
