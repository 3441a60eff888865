/*
 * Member records are read from server-like JSON or filled by hand, and the tests check the lookups
 * and limits derived from their fields. Two of them also send a record through RecordJson again,
 * to show that the derived lookups do not harm what is stored.
 */
namespace Tests;

public class MemberRecordTests
{
    [Fact]
    public void Rebirth_steps_are_sorted_by_status_and_written_back()
    {
        const string Text =
            """
            {"rebirth_point_max":0,"item_rebirth_point_max":0,"rebirth_points":[{"lv":120,"point":1},{"lv":130,"point":2}],
            "rebirth_params":{"keys":["enh_hp","enh_ct"],"param_list":[
            {"key":"enh_hp","enh_num":1,"point":1,"enh_value":10,"enh_str":"+10"},
            {"key":"enh_hp","enh_num":2,"point":1,"enh_value":20,"enh_str":"+20"},
            {"key":"enh_ct","enh_num":1,"point":1,"enh_value":1,"enh_str":"-1"}]},"rebirth_items":[],"rebirth_book_id":7}
            """;
        var config = RecordJson.Read<RebirthConfig>(Text);

        Assert.Equal([10, 20], config.RebirthParamList["enh_hp"].Select(step => step.enh_value));
        // The expected text is the input with its line breaks removed, so keys, order and values
        // must all return unchanged even after the grouped list was used.
        Assert.Equal(Text.ReplaceLineEndings(""), RecordJson.Write(config));
        Assert.Equal(2, config.RebirthParamList.Count);
    }

    [Fact]
    public void A_decks_equipment_is_found_by_unit_and_place()
    {
        var saved = RecordJson.Read<MemberDeckEquip>(
            """
            {"t_member_deck_id":1,"t_member_card_ids":["31","32"],"t_member_eq_list":[{"key":[1,2,3],"eq_ids":[9,0]}],
            "t_member_soul_eq_list":["77"]}
            """);
        // Lists are matched by position: the first equipment entry and soul id belong to unit 31,
        // and within the entry the first id, 9, is the weapon. Unit 32 has no entry and reads 0.
        Assert.Equal((9, 77), (saved.EquipSaveParamList["31"][EquipPosition.Weapon], saved.EquipSaveParamList["31"][EquipPosition.SoulEquip]));
        Assert.Equal(0, saved.EquipSaveParamList["32"][EquipPosition.SoulEquip]);

        var copy = RecordJson.Copy(saved);
        Assert.Equal(saved.EquipSaveParamList["31"][EquipPosition.Weapon], copy.EquipSaveParamList["31"][EquipPosition.Weapon]);
        // The record was read with three places in its key and now has all six.
        Assert.Equal([1, 2, 3, 4, 5, 6], saved.t_member_eq_list[0].key);
    }

    /// <summary>
    /// A maximum of 0 means no limit, as in the first row, while a full daily count stops the sale
    /// even when the total is unlimited. Remaining passport days allow it up to 149 and forbid it
    /// from 150.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0, true)]
    [InlineData(1, 1, 0, 0, 0, false)]
    [InlineData(0, 5, 3, 3, 0, false)]
    [InlineData(6, 5, 3, 2, 149, true)]
    [InlineData(6, 5, 3, 2, 150, false)]
    public void A_product_sells_within_all_its_limits(int totalMax, int total, int dailyMax, int daily, int days, bool sells) =>
        Assert.Equal(sells, new ShopItems
        {
            total_max_count = totalMax, total_count = total, daily_max_count = dailyMax, daily_count = daily, passport_days = days,
        }.isBuyable());

    /// <summary>
    /// Each limit leaves its maximum minus what was taken: 5 - 1 = 4 by day, 3 - 1 = 2 by week, and
    /// the smaller wins. The 9 taken in total do not matter, since no total maximum is set.
    /// </summary>
    [Theory]
    [InlineData(0, 0, int.MaxValue)]
    [InlineData(5, 0, 4)]
    [InlineData(5, 3, 2)]       // as many as the narrowest limit leaves
    public void So_many_of_a_product_can_be_taken_at_once(int dailyMax, int weeklyMax, int left) =>
        Assert.Equal(left, new ShopItems { daily_max_count = dailyMax, daily_count = 1, weekly_max_count = weeklyMax, weekly_count = 1, total_count = 9 }.GetCount());

    /// <summary>
    /// A result makes the button appear when no arena is held, but not under NOT_ARENA; during
    /// aggregation it shows even without one.
    /// </summary>
    [Theory]
    [InlineData(ArenaButtonText.NOT_ARENA, 1, false)]
    [InlineData(ArenaButtonText.NOT_HELD, 0, false)]
    [InlineData(ArenaButtonText.NOT_HELD, 1, true)]
    [InlineData(ArenaButtonText.DURING_AGGREGATION, 0, true)]
    public void The_arena_button_shows_while_there_is_something_to_see(int open, int result, bool shows) =>
        Assert.Equal(shows, new ArenaButtonText { arena_open = open, arena_result = result }.IsDispButton);

    [Fact]
    public void A_ranking_entry_without_five_units_is_read()
    {
        var entry = RecordJson.Read<ArenaRankingData>("""{"card_id1":"5001011","card_lv1":"20","card_id2":""}""");

        // Numbers arrive as strings. An empty id and an absent level both read as 0, and the
        // second unit still has its place in the list.
        Assert.Equal([(5001011, 20), (0, 0)], entry.CardDataList.Take(2).Select(unit => (unit.id, unit.lv)));
    }
}
