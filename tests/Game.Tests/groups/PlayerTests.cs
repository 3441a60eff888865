/*
 * Checks what is worked out from a player's records: points that return with time, arena progress,
 * money, and bonuses by element. The point and item tests register rows in stage.Mine and read
 * them through MemberData or ItemDataStorage, while the arena, monolith and element tests build
 * their objects directly. xUnit creates the class anew for each case, so rows from one case do not
 * reach the next.
 */
namespace Tests;

public sealed class PlayerTests : IDisposable
{
    readonly PlayerStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// One point takes 180 seconds, and a point that is partly restored still counts as missing:
    /// 08:03:01 is 181 seconds away, so 98 remain, while 180 seconds leave 99. The 36,000 seconds
    /// until 18:00 would cost 200 points, but the result stops at 0. With an overflow of 5 the same
    /// date gives 105.
    /// </summary>
    [Theory]
    [InlineData("1970-01-01 08:03:01", 0, 98)]
    [InlineData("1970-01-01 08:03:00", 0, 99)]
    [InlineData("1970-01-01 07:00:00", 0, 100)]
    [InlineData("1970-01-01 18:00:00", 0, 0)]
    [InlineData("1970-01-01 18:00:00", 5, 105)]
    public void Action_points_come_back_with_time(string fullAt, int overflow, int expected)
    {
        stage.Mine.Register(new Member { id = "7", act_max = 100, act_overflow = overflow, act_max_date = fullAt, bp_max = 10, bp_max_date = "1970-01-01 08:00:01" });
        var player = MemberData.CreateMine();
        player.ReloadActNow();
        player.ReloadBpNow();

        Assert.Equal((expected, 9), (player.ActNow, player.BpNow));
    }

    /// <summary>An hour each. Who lacks more than all of them waits for the first hour that counts.</summary>
    [Theory]
    [InlineData("1970-01-01 08:00:00", 10, 0)]
    [InlineData("1970-01-01 10:15:00", 7, 900)]
    [InlineData("1970-01-01 18:30:00", 0, 1800)]
    public void Battle_points_come_back_one_by_one(string fullAt, int now, int secondsToNext)
    {
        // 10:15 is 8100 seconds away: three hours begun leave 7 of 10 points, and 8100 modulo 3600
        // gives 900 seconds. 18:30 is 37,800 seconds away, which leaves no points and 1800 seconds
        // beyond ten whole hours.
        stage.Mine.Register(new Member { id = "7", bp_max = 10, bp_max_date = fullAt });
        var player = MemberData.CreateMine();
        player.ReloadBpNow();

        Assert.Equal((now, secondsToNext), (player.BpNow, player.MakeNextBpTimeSpan(ServerSyncTime.Instance!.DateTimeNow).TotalSeconds));
    }

    [Fact]
    public void Nobody_has_nothing()
    {
        var nobody = MemberData.CreateMine();
        nobody.ReloadActNow();
        Assert.Equal((false, "", 0, false), (nobody.IsUsable(), nobody.Name, nobody.ActNow, nobody.Is21DaysSinceTheStart()));

        var arena = new ArenaData();
        Assert.Equal((1, -1, 0, false), (arena.MyRanking, arena.MyRankingPicId, arena.ArenaID, arena.ArenaAceFlg));
        Assert.Empty(arena.GetMissionState());
    }

    [Fact]
    public void A_defender_is_beaten_mission_by_mission()
    {
        var arena = new ArenaData();
        var defender = arena.GetOrCreateRankInfo(2).GetOrCreateDefenderInfo(3);
        Assert.Same(defender, arena.GetOrCreateRankInfo(2).GetOrCreateDefenderInfo(3));
        var rank = new ArenaRank { mission_max_num1 = 1, mission_max_num2 = 4, mission_max_num3 = 3 };

        defender.SetMissionProgress(-1, -1, -1, rank);
        Assert.Equal((false, false, 0), (defender.WinFlag, defender.LoseFlag, defender.SumPoint()));
        // A progress of -1 adds nothing, so the points are 5 + 3 = 8, and the 5 is not cut to its
        // maximum of 1. SumMaxPoint is 8 as well, but from 1 + 4 + 3.
        defender.SetMissionProgress(5, -1, 3, rank);
        arena.SelectedDefender = defender;

        Assert.Equal([1, 3], arena.GetMissionState());
        Assert.Equal((8, 8, 1), (defender.SumPoint(), defender.SumMaxPoint, arena.GetWinCountAllRank()));
    }

    [Fact]
    public void Items_not_held_count_as_none()
    {
        stage.Mine.Register([new Item { id = 1300 }, new Item { id = 1301 }, new Item { id = 1401 }, new Item { id = 2702 }]);
        // Item 404 has no Item row, so its one piece stays out of the sum: 120 + 30 = 150.
        stage.Mine.Register([new MemberItem { item_id = 1301, item_type = 13, item_num = 120 }, new MemberItem { item_id = 1401, item_type = 14, item_num = 30 }, new MemberItem { item_id = 404, item_type = 14, item_num = 1 }]);
        var items = new ItemDataStorage(stage.Mine);
        items.Reload();

        Assert.Equal((150, "150", 0), (items.SumMoney(), items.SelectSumMoneyData()!.ConvertNumToString(), items.GetSummonStoneExData(2)!.GetHaveNum()));
        Assert.Null(items.SelectById(404));
        Assert.Equal("1,234,567", NumberText.Of(1234567));
    }

    [Fact]
    public void Monoliths_strengthen_all_units_or_those_of_one_element()
    {
        // Hp 4 is 3 + 1 and holds for both elements, while 9106 reaches Fire only. The rows of 99
        // show that id 9001 adds nothing here under type 91 or 11.
        var bonus = new KraftData([Item(9001, 90, 3), Item(9001, 90, 1), Item(9106, 91, 10), Item(9205, 92, 8), Item(9001, 91, 99), Item(9001, 11, 99)]);

        Assert.Equal(new KraftData.StatusEffect(Hp: 4, Atk: 10, CriDmg: 8), bonus.GetDataByAttribute(ElementAttribute.Type.Fire));
        Assert.Equal(new KraftData.StatusEffect(Hp: 4, CriDmg: 8), bonus.GetDataByAttribute(ElementAttribute.Type.Normal));
    }

    /// <summary>
    /// Light and Darkness both gain 20 against each other, unlike Fire and Tree, where one side
    /// loses 20. A value outside the enum gives 0 rather than an exception.
    /// </summary>
    [Theory]
    [InlineData(ElementAttribute.Type.Fire, ElementAttribute.Type.Tree, 20)]
    [InlineData(ElementAttribute.Type.Tree, ElementAttribute.Type.Fire, -20)]
    [InlineData(ElementAttribute.Type.Light, ElementAttribute.Type.Darkness, 20)]
    [InlineData(ElementAttribute.Type.Darkness, ElementAttribute.Type.Light, 20)]
    [InlineData(ElementAttribute.Type.Water, ElementAttribute.Type.Normal, 0)]
    [InlineData((ElementAttribute.Type)9, ElementAttribute.Type.Fire, 0)]
    public void Elements_beat_each_other(ElementAttribute.Type attacker, ElementAttribute.Type target, float expected) =>
        Assert.Equal(expected, ElementAttribute.Create(attacker).GetEffect(target));

    static MemberItem Item(int id, int type, int number) => new() { item_id = id, item_type = type, item_num = number };
}
