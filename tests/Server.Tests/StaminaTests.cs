/*
 * Checks how act points are spent, regained and corrected, at times handed in and not read from a
 * clock.
 */
using Server.Areas;
using Server.Http;
using Server.Records;

namespace Tests;

public class StaminaTests
{
    static readonly DateTime Noon = new(2025, 1, 1, 12, 0, 0);

    /// <summary>
    /// xUnit makes a new instance for each test, so each one starts with its own member and all 50
    /// points.
    /// </summary>
    readonly Member member = new() { act_max = 50, act_max_date = "2025-01-01 00:00:00" };

    [Fact]
    public void Spent_act_points_come_back_one_in_three_minutes()
    {
        Stamina.SpendActPoints(member, 10, Noon);

        Assert.Equal(40, Stamina.ActPoints(member, Noon));
        Assert.Equal(41, Stamina.ActPoints(member, Noon.AddMinutes(3)));
        Assert.Equal(50, Stamina.ActPoints(member, Noon.AddMinutes(30)));
        // Only 40 are left at Noon, so 41 are refused.
        Assert.Throws<Refusal>(() => Stamina.SpendActPoints(member, 41, Noon));
    }

    [Fact]
    public void Points_beyond_the_maximum_are_used_first()
    {
        Stamina.SpendActPoints(member, 20, Noon);

        Stamina.AddActPoints(member, 100, Noon);
        // 50 - 20 + 100: adding may pass act_max.
        Assert.Equal(130, Stamina.ActPoints(member, Noon));

        Stamina.SpendActPoints(member, 90, Noon);
        Assert.Equal(40, Stamina.ActPoints(member, Noon));
    }

    [Fact]
    public void A_clock_that_was_a_month_ahead_costs_no_more_than_all_points()
    {
        Stamina.SpendActPoints(member, 10, Noon.AddMonths(1));

        Stamina.Correct(member, Noon);

        Assert.Equal(0, Stamina.ActPoints(member, Noon));
        // 50 points at three minutes each take 150 minutes.
        Assert.Equal(50, Stamina.ActPoints(member, Noon.AddMinutes(150)));
    }
}
