/*
 * Checks how BattleData is built and which attack rates it gives. The constructor registers a
 * small stage whose rows point to each other, and Read or Make turns them into waves, monsters and
 * gimmicks. Read starts from a server's answer and Make from the registered rows alone. The rate
 * tests need only the battle's own fields and the registered unit.
 */
using Game.Battle;

namespace Tests.Battles;

public sealed class BattleDataTests : IDisposable
{
    readonly PlayerStage stage = new();

    public BattleDataTests()
    {
        stage.Mine.Register(new Gimmick { id = 7003001, gimmick_type = 2 });
        stage.Mine.Register(new Unit { id = 1001011, sex = 2, attribute = 3 });
        stage.Mine.Register(new Monster { id = "71", m_card_id = 9001011, px = 1, py = 2, hp = "50" });
        // The area text puts gimmick 7003001 on the map, and the part behind # is the id of the
        // monster row above. The stage below points to this wave map by its id 5.
        stage.Mine.Register(new WaveMap { id = 5, clear_type = 2, meta_area = "x=2&y=3&id=7003001", meta_monster = "100#71" });
        stage.Mine.Register(new Game.Data.Model.Stage { id = "10110111", name = "森", cell_size = "4_7", battle_count = 1, move_cnt_lose = 30, m_quest_wave_map_id1 = 5 });
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void An_answer_of_the_server_gets_its_gimmicks_from_the_game()
    {
        var answer = new BattleSetup
        {
            t_member_cards = [new MemberCard { id = 1, m_card_id = 1001011 }],
            battle = { stage_id = 10110111, category = 1, waves = [new() { monsters = [new() { m_card_id = "9001011", px = 1 }] }] },
            missionData = { enabled = true, clearNoList = [2] },
        };

        var data = BattleData.Read(answer);

        // The cell size 4_7 is read as 4 rows and 7 columns.
        Assert.Equal((4, 7, 30, "森"), (data.Rows, data.Columns, data.Stage!.move_cnt_lose, data.Stage.stage_name));
        Assert.Equal(7003, Assert.Single(data.Waves[0].gimmicks).m_phylon);
        // The gimmicks are added to the battle's own waves, and the answer stays as it came.
        Assert.Empty(answer.battle.waves[0].gimmicks);
        // Missions are counted from 1, so clearing number 2 marks the second of three.
        Assert.Equal([false, true, false], data.Stage.missionInfoList.Select(mission => mission.isComplete));
    }

    [Fact]
    public void Without_a_server_the_game_makes_a_battle_itself()
    {
        var data = BattleData.Make();

        Assert.Equal([9001011L], data.GetMonsterCardIdList(0));
        Assert.Equal((2, 1, 5), (data.Waves[0].clear_type, data.Waves[0].gimmicks.Count, data.MakeBattleMemberList().Count));
        // No stage 404 is registered, and that throws instead of giving an empty battle.
        Assert.Throws<InvalidDataException>(() => BattleData.Make(404));
    }

    /// <summary>
    /// The rate is a percentage on top of 1: 50 gives 1 + 50 / 100 = 1.5, and -100 gives 0.
    /// Anything lower, or no number at all, counts as 1.
    /// </summary>
    [Theory]
    [InlineData("50", 1.5f)]
    [InlineData("-100", 0)]
    [InlineData("-101", 1)]
    [InlineData("?", 1)]
    public void Attacks_are_worth_what_the_battle_says(string rate, float expected) =>
        Assert.Equal(expected, new BattleData { Replace = { battle = { atk_command_rate = rate } } }.GetSkillAttackValueRate());

    [Fact]
    public void Bonuses_for_a_kind_of_unit_add_up()
    {
        // The first two bonuses fit the unit's sex 2 and attribute 3, which gives 1 + (10 + 20) /
        // 100 = 1.3. The third has the value 0 and adds nothing, or the result would be 1.7.
        var data = new BattleData
        {
            Replace = { battle = { hosei_list = [new() { category = 2, value = 2, rate = 10 }, new() { category = 3, value = 3, rate = 20 }, new() { category = 4, value = 0, rate = 40 }] } },
        };

        Assert.Equal(1.3f, data.GetSkillAttackValueRate(1001011), 0.0001f);
    }
}
