/*
 * Checks how level, rarity, awakenings and rebirth raise a unit's values between its lowest and
 * highest ones. The first two tests call single shares of the growth, while the others run
 * Growth.Compute on the unit from Master, whose awakenings mix percentages and plain numbers.
 */
namespace Tests;

public class GrowthTests
{
    /// <summary>
    /// Of the range of 10,000 the levels bring at most 6500, and nothing more after level 140. At
    /// level 20, nineteen steps of 13 would make 247; the leap accounts for the other 61.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(2, 13)]         // a fifth of a hundredth of the levels' share
    [InlineData(20, 308)]       // with the first leap
    [InlineData(140, 6500)]     // the whole share, not 6499
    [InlineData(200, 6500)]
    public void Levels_bring_their_share_of_the_range(int level, int expected) => Assert.Equal(expected, Growth.OfLevel(level, 1000, 11_000));

    /// <summary>
    /// The same rarity gives different shares for different births, except that 6 gives a quarter
    /// of the range in both rows.
    /// </summary>
    [Theory]
    [InlineData(2, 2, 0)]
    [InlineData(4, 2, 600)]
    [InlineData(5, 4, 1000)]
    [InlineData(6, 1, 2500)]
    [InlineData(6, 5, 2500)]
    [InlineData(5, 5, 0)]       // no such unit is known
    [InlineData(3, 0, 0)]
    public void Rarity_counts_from_the_one_at_birth(int rare, int atBirth, int expected) =>
        Assert.Equal(expected, Growth.OfRarity(rare, atBirth, 0, 10_000));

    [Fact]
    public void Awakenings_add_percent_of_the_highest_or_numbers()
    {
        var master = Master();
        var card = new MemberCard { lv = 1, limit_break_num = 3 };

        var status = Growth.Compute(master, card, null);
        // Three awakenings use the first three entries: 3 and 5 percent of the highest hp, 1000,
        // and a plain 3 for speed. The fourth isn't reached, so attack stays 13.
        Assert.Equal((100 + 30 + 50, 13, 103), (status.maxHp, status.atk, status.spd));

        // Full grown, only the numbers still count.
        card.lv = master.lv_max;
        status = Growth.Compute(master, card, null);
        // Hp already stands at its maximum, and the percentages don't lift it further.
        Assert.Equal((1000, 100, 103), (status.maxHp, status.atk, status.spd));
        Assert.Equal(status.maxHp, status.hp);
    }

    [Fact]
    public void Rebirth_adds_to_what_the_unit_has_become()
    {
        // The rebirth steps are read from the player's tables, so only this test needs a stage.
        using var stage = new PlayerStage();
        var config = new RebirthConfig();
        config.RebirthParamList[RebirthConfig.TypeHP] = [new() { enh_value = 5 }, new() { enh_value = 15 }];
        config.RebirthParamList[RebirthConfig.TypeSPD] = [new() { enh_value = 4 }];
        stage.Mine.Register(config);
        var card = new MemberCard { lv = 1, limit_break_num = 1 };

        var status = Growth.Compute(Master(), card, new MemberCardRebirth { enh_hp = 2, enh_spd = 2 });

        // One awakening makes 130. The second rebirth step gives 15 percent of that, 19.5 cut to
        // 19; it replaces the first step's 5 and isn't added to it.
        Assert.Equal(130 + 19, status.maxHp);
        Assert.Equal(100, status.spd);      // the second step isn't known
        // The count is passed on as it stands on the record.
        Assert.Equal(2, status.rebirthCnts[RebirthConfig.TypeHP]);
    }

    static Unit Master() => new()
    {
        rare = 3, lv_max = 140, hp_def = 100, hp_max = 1000, atk_def = 13, atk_max = 100, spd = 100,
        lb_status1 = "hp", lb_value1 = 3, lb_status2 = "hp", lb_value2 = 5, lb_status3 = "spd", lb_value3 = 3, lb_status4 = "atk", lb_value4 = 50,
    };
}
