/*
 * Checks how a unit is put together from its master row, the player's card, equipment and skills,
 * and how owned units are listed and ordered. The constructor registers units 1 to 3, commands 10
 * to 14 and passive skills 20 to 24; Own then builds a CharacterData from a fresh card that looks
 * up the rest in that database. Tests change a row either before building the unit, or afterwards
 * followed by an update call.
 */
using static Game.Data.UnitOrder;

namespace Tests;

public sealed class UnitTests : IDisposable
{
    readonly PlayerStage stage = new();

    public UnitTests()
    {
        stage.Mine.Register([Unit(1, sort: 2), Unit(2, sort: 1), Unit(3, sort: 3)]);
        // The distance equals the id, so a unit's range tells which command it came from.
        stage.Mine.Register(Enumerable.Range(10, 5).Select(id => new CharaCommand { id = id, distance = id, lv_max = 5 }).ToList());
        stage.Mine.Register(Enumerable.Range(20, 5).Select(id => new PassiveSkill { id = id, lv_max = 7 }).ToList());
        stage.Mine.Register([new Equipment { id = "1", eq_category = 1, atk_def = 7, atk_max = 157 }, new Equipment { id = "9", eq_category = 5, m_pcommand_id = 22 }]);
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void An_awakening_changes_a_command_and_with_it_the_reach()
    {
        var master = stage.Mine.GetOrNull<Unit>(1)!;
        master.lb_status1 = "command";
        master.lb_value1 = 130;
        var unit = Own(1, limitBreaks: 1);

        // One limit break applies lb_status1 and lb_value1: command 13 takes the first place from
        // 10, and the range follows to 13. The master row still says 10, so the change must land
        // on the unit's own charaMaster and not on the shared row.
        Assert.Equal([13, 11], unit.ActiveSkillList.Keys);
        Assert.Equal((13, 13, 10), (unit.status.range, unit.charaMaster.m_acommand_id1, master.m_acommand_id1));

        // Updating with the same card must not apply the awakening a second time.
        unit.UpdateCharaMember(unit.charaMember!);
        Assert.Equal([13, 11], unit.ActiveSkillList.Keys);
    }

    [Fact]
    public void Soul_equipment_lends_its_skill_as_long_as_it_is_worn()
    {
        // set_command_no 2 puts the equipment's skill 22 in the second passive slot, where 21 was.
        var record = new MemberSoulEquip { id = "1", m_eq_id = "9", t_member_card_id = "1", set_command_no = 2, command_lv = 3 };
        stage.Mine.Register(record);
        var unit = Own(1);
        Assert.Equal([20, 22], unit.PassiveSkillList.Keys);
        Assert.Equal(2, unit.GetPassiveSlot(unit.PassiveSkillList[22]));

        // The registered record is changed in place, and SetupEquipment has to be called for the
        // unit to notice. Skill 21 then returns both in the list and in charaMaster.
        record.t_member_card_id = "0";
        unit.SetupEquipment(ReferToDatabase.CreateUseMyDB());
        Assert.Equal([20, 21], unit.PassiveSkillList.Keys);
        Assert.Equal(21, unit.charaMaster.m_pcommand_id2);
    }

    [Fact]
    public void What_the_master_data_lacks_is_left_out_and_logged()
    {
        stage.Mine.Unregister<CharaCommand>("10");
        stage.Mine.Register(new MemberEquip { id = "1", m_eq_id = "404", t_member_card_id = "1", position = 1 });

        var unit = Own(1);

        Assert.Equal([11], unit.ActiveSkillList.Keys);
        Assert.Equal(["0", "0", "0", "0", "0", "0"], unit.MakeEquipedIdList());
        Assert.Contains(stage.Engine.LogLines, line => line.Contains("404"));
    }

    [Fact]
    public void A_skill_at_a_level_has_the_gains_of_all_levels_before()
    {
        // The gains in effect_lv are listed out of level order. Up to level 3, type 10 adds up to
        // 5 + 1 + 2 = 8, and the cool time falls from 5 to 4. A placeholder without a matching
        // effect stays as text, as turn30 does, and the # divides the parts of SplitDescription
        // but is missing from Description.
        var command = RecordJson.Read<CharaCommand>(
            """
            {"description":"A[value10]#B[per11][turn30]","cool_time":5,"lv_max":3,"effect":[{"type":10,"value":5,"per":50}],
            "effect_lv":[{"lv":3,"type":10,"value":2,"cool_time":-1},{"lv":2,"type":10,"value":1},{"lv":3,"type":11,"per":30}]}
            """);

        Assert.Equal("A5B[per11][turn30]", new Skill(command, 1).ActiveParam.Description);
        var skill = new Skill(command, 2);
        Assert.Equal(5, skill.ActiveParam.cool_time);
        // The second call must change nothing; gains added twice would show more than A8 or less
        // than 4.
        skill.SetLvMax();
        skill.SetLvMax();
        Assert.Equal(("A8 B30[turn30]", 4), (string.Join(' ', skill.ActiveParam.SplitDescription), skill.ActiveParam.cool_time));
    }

    [Fact]
    public void Own_units_come_first_then_those_that_can_be_summoned()
    {
        stage.Mine.Register([new Item { id = 2, item_type = 27 }, new Item { id = 3, item_type = 27 }, new Item { id = 1, item_type = 27 }]);
        // A unit needs 10 pieces: unit 2 has exactly 10 and comes before unit 3 with 9. Unit 1 has
        // 99 but is owned already, so it is absent from NotHaveUnitList.
        stage.Mine.Register([new MemberItem { item_id = 3, item_type = 27, item_num = 9 }, new MemberItem { item_id = 2, item_type = 27, item_num = 10 }, new MemberItem { item_id = 1, item_type = 27, item_num = 99 }]);
        // Cards 8 and 9 are the same unit, and the one with the higher level is listed first. Card
        // 7 is left out because unit 404 has no master row.
        stage.Mine.Register([new MemberCard { id = 8, m_card_id = 1, lv = 5 }, new MemberCard { id = 9, m_card_id = 1, lv = 7 }, new MemberCard { id = 7, m_card_id = 404 }]);
        var home = stage.OpenHome();
        home.Reload();

        Assert.Equal([9, 8], home.HaveUnitList.Keys);
        Assert.Equal([2, 3], home.NotHaveUnitList.Keys);

        // The pages leaf through the order that was made last.
        Assert.Equal([8, 9, 2, 3], NoNPopupSort(home.GetUnitListAll(), SortType.Rare, OrderType.Asc).Select(unit => unit.MemberId + (unit.MemberId == 0 ? unit.StatusData.CharId : 0)));
        Assert.Equal([8, 9], home.OrderOfUnitIdList);
    }

    [Theory]
    [InlineData(1, 40, 0, 10, 390)]
    [InlineData(10, 40, 90, 100, 390)]
    [InlineData(40, 40, 380, 390, 390)]
    public void The_experience_gauge_runs_from_one_level_to_the_next(int level, int max, int now, int next, int highest)
    {
        // Row n says that level n + 1 begins at 10n experience, so level 10 runs from 90 to 100.
        // At the highest level, 40, the gauge shows the step before it, 380 to 390, although the
        // table goes on to level 50.
        stage.Mine.Register(Enumerable.Range(0, 50).Select(row => new Levels { id = row, type = 11, param1 = row + 1, param2 = row * 10 }).ToList());
        Levels.GroupCurves();
        var unit = new UICharacter(Unit(1), new MemberCard { id = 1, lv = level, lv_max = max, exp = 200 }, null);

        Assert.Equal((now, next, highest), (unit.GetNowLvExp, unit.GetNextExp, unit.GetMaxLvExp));
        var copy = unit.Clone();
        copy.LvUp();
        // LvUp goes by experience, not by the old level: 200 is where level 21 begins, whichever
        // level the card had. The source unit keeps its level, so Clone must not share StatusData.
        Assert.Equal((21, level), (copy.StatusData.lv, unit.StatusData.lv));
    }

    CharacterData Own(int id, int limitBreaks = 0) =>
        new(new MemberCard { id = id, m_card_id = id, lv = 1, limit_break_num = limitBreaks }, null, ReferToDatabase.CreateUseMyDB());

    static Unit Unit(int id, int sort = 0) => new()
    {
        id = id, sort = sort, lv_max = 140, atk_def = 13, atk_max = 13, piece_num = 10,
        m_acommand_id1 = 10, m_acommand_id3 = 11, m_pcommand_id1 = 20, m_pcommand_id2 = 21,
    };
}
