/*
 * The master records are checked for what they derive from their raw columns: lists, categories,
 * costs, banner names, squares and level curves. Most tests build a record directly or through
 * RecordJson and call its methods; the last ones go through the database set up in the
 * constructor. The constructor also pins the server's clock to a fixed moment, which the campaign
 * dates are written around. Records that need Expand, GroupCurves or LoadData must have had that
 * call before their results are read.
 */
using Game.Data.Battle.Tactical;
using static Game.Data.Model.PassiveSkill;
using Stage = Game.Data.Model.Stage;

namespace Tests;

public sealed class MasterRecordTests : IDisposable
{
    readonly TestStage stage = new();

    public MasterRecordTests()
    {
        var services = new SceneNode("services");
        services.AddComponent<LocalSaveDataManager>();
        services.AddComponent<DatabaseManager>();
        services.AddComponent<ServerSyncTime>().SyncWithTimeStamp(0);   // 1970-01-01 08:00:00 by the server's clock
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_unit_lists_its_commands_and_its_awakening()
    {
        // Empty slots are treated differently: active commands drop them, passive skills keep them
        // as 0, and awakening statuses keep them as null, so that in the latter two the position
        // still tells the slot.
        var unit = new Unit { m_acommand_id2 = 7, m_acommand_id4 = 12, m_pcommand_id2 = 5, lb_status2 = "hp", lb_value2 = 30 };

        Assert.Equal([7, 12], unit.GetActiveCommandIdList());
        Assert.Equal([0, 5, 0], unit.GetPassiveSkillIDList());
        Assert.Equal([null, ("hp", 30), null], unit.GetAwakeStatusList().Take(3));
    }

    [Theory]
    [InlineData(CommandEffectType.ATTACK_MHP_RATIO, CommandEffectTypeCategory.ATTACK, false)]
    [InlineData(CommandEffectType.CURE_TARGET_COOLTIME, CommandEffectTypeCategory.CURE, false)]
    [InlineData(CommandEffectType.BUFF_MOVE, CommandEffectTypeCategory.BUFF_DEBUFF, false)]
    [InlineData(CommandEffectType.DEBUFF_ATK, CommandEffectTypeCategory.BUFF_DEBUFF, false)]
    [InlineData(CommandEffectType.KNOCK_BACK, CommandEffectTypeCategory.ETC, false)]
    [InlineData(CommandEffectType.REGENE, CommandEffectTypeCategory.ETC, false)]
    [InlineData(CommandEffectType.STONE, CommandEffectTypeCategory.ETC, true)]
    [InlineData(CommandEffectType.CURE_INHIBITION, CommandEffectTypeCategory.ETC, true)]
    public void The_first_effect_tells_what_a_command_is(
        CommandEffectType type, CommandEffectTypeCategory category, bool isBadState)
    {
        // The blank second effect shows that the first one decides. Being a bad state is separate
        // from the category: STONE and REGENE are both ETC, but STONE alone of the two counts.
        var command = new CharaCommand { effect = [CharaCommand.Effect.Create(type, default, 0, 0, 0), new()] };

        Assert.Equal(category, command.getEffectCategory());
        Assert.Equal(isBadState, command.IsStatusEffect());
    }

    [Fact]
    public void A_level_strengthens_only_effects_of_its_own_type()
    {
        // The BURN level is ignored, or per would gain 50. The POISON level adds 5 to per (10 to
        // 15) and 2 to turn (1 to 3), replaces the target, and leaves value at 5.
        var effect = CharaCommand.Effect.Create(CommandEffectType.POISON, CommandEffectTarget.TEKI, 10, 1, 5);
        effect.Enhance(new CharaCommand.EffectLv { Type = CommandEffectType.BURN, per = 50 });
        effect.Enhance(new CharaCommand.EffectLv { Type = CommandEffectType.POISON, Target = CommandEffectTarget.ALL, per = 5, turn = 2 });

        Assert.Equal((CommandEffectTarget.ALL, 15, 3, 5), (effect.Target, effect.per, effect.turn, effect.value));
    }

    [Fact]
    public void Effects_are_made_of_their_columns()
    {
        var skill = RecordJson.Read<PassiveSkill>(
            """
            {"id":1,"ef1_effect_type":8,"ef1_effect_value_1":10,"ef1_effect_value_2":15,"ef1_effect_value_3":15,
            "ef3_cutin_timing":5,"ef3_self_status":39,"ef5_effect_type":70}
            """);
        // Expanding twice must not list the effects twice.
        skill.Expand();
        skill.Expand();

        // Columns ef2 and ef4 are empty and left out. ef3 has no effect type either, but its
        // timing and status are enough to keep it, as DEFAULT.
        Assert.Equal([EEffectType.ATK_RATIO_UP, EEffectType.DEFAULT, EEffectType.NO_RELEASE_CONFUSION], skill.effects.Select(item => item.effectType));
        // The difference is taken from the level before: 15 - 10 = 5 at level 2, and null at level
        // 3, where 15 follows 15.
        Assert.Equal(new PassiveSkill.Item.LevelDependParam(5, 0), skill.effects[0].DiffLevelDependParam(2));
        Assert.Null(skill.effects[0].DiffLevelDependParam(3));
        Assert.True(skill.effects[1].TreatPercentAsOption());
        Assert.True(skill.IsExecutableChainMode);

        skill.ef4.effect_type = (int)EEffectType.NO_RELEASE_SLEEP;
        skill.Expand();
        Assert.False(skill.IsExecutableChainMode);
    }

    [Fact]
    public void Conditions_know_the_states_that_they_ask_for()
    {
        // The counts pin the size of both tables, so adding or dropping a state means changing
        // them here.
        Assert.Equal((27, 27), (StateGroupBySelfStatusTable.Count, StateGroupByEffectStatusTable.Count));
        Assert.Equal((Group.Id.Barrier, Group.Id.AutoHeal), (StateGroupBySelfStatusTable[EStatusSelf.BUFF_BARRIER], StateGroupBySelfStatusTable[EStatusSelf.BUFF_AUTOHEAL]));
        Assert.Equal((Group.Id.CureInhibition, Group.Id.MOVDown), (StateGroupByEffectStatusTable[EEffectStatus.CURE_DISTURB], StateGroupByEffectStatusTable[EEffectStatus.DEBUFF_MOVE]));
    }

    /// <summary>
    /// Groups are split by &amp;, each with a chance before # and its ids joined by +. The first
    /// group whose chance hits supplies all the enemies: 100 hits at once and hides what follows,
    /// while -1 misses. A group without # and an id that is no number are skipped; no hit gives an
    /// empty list.
    /// </summary>
    [Theory]
    [InlineData("100#1001+1002&100#1003", new long[] { 1001, 1002 })]
    [InlineData("-1#1001&100#x+1003", new long[] { 1003 })]
    [InlineData("1001&100#1003", new long[] { 1003 })]
    [InlineData("-1#1001", new long[0])]
    [InlineData("", new long[0])]
    public void Chance_decides_which_enemies_come(string groups, long[] expected) =>
        Assert.Equal(expected, new WaveMap { meta_monster = groups }.GetMonsterIdList());

    [Fact]
    public void The_cheapest_running_campaign_lowers_what_stages_cost()
    {
        // The clock stands at 08:00:00. "not yet" begins at that very second and does not count,
        // "over" has ended, and type 4 is not for story stages. The lowest rate left is 50, so 15
        // becomes 7.5 and the cost is 8.
        List<QuestCampaign> campaigns =
        [
            new() { id = "1", rate = 80, date_from = "1970-01-01 07:59:59", date_to = "1970-01-01 08:00:00" },
            new() { id = "2", rate = 50, date_from = "1970-01-01 07:00:00", date_to = "1970-01-02 00:00:00" },
            new() { id = "not yet", rate = 10, date_from = "1970-01-01 08:00:00", date_to = "1970-01-02 00:00:00" },
            new() { id = "over", rate = 10, date_from = "1970-01-01 07:00:00", date_to = "1970-01-01 07:59:59" },
            new() { id = "events", type = 4, rate = 10, date_from = "1970-01-01 07:00:00", date_to = "1970-01-02 00:00:00" },
        ];
        var story = new Stage { act = 15 };
        new QuestCampaignHandler(campaigns).AssignToStoryStage([story]);
        Assert.Equal((8, true), (story.GetUseAp(), story.IsOpenedApCampaign()));

        // Assigning without a running campaign restores the full cost, so a stage does not keep an
        // earlier discount.
        new QuestCampaignHandler([]).AssignToStoryStage([story]);
        Assert.Equal((15, false), (story.GetUseAp(), story.IsOpenedApCampaign()));
    }

    /// <summary>
    /// The last two digits give the number of patterns and the rest, without leading zeros, the id:
    /// 00012303 is banner 123 with 3 patterns. Stage 7 leaves 7 % 3 = 1, and a remainder of 0 means
    /// the last pattern, 3. With a count of 0, or a text too short to hold one, the pattern is 1.
    /// </summary>
    [Theory]
    [InlineData("00012303", 7, "123", "1")]
    [InlineData("00012303", 6, "123", "3")]
    [InlineData("00012303", 0, "123", "3")]
    [InlineData("00012300", 7, "123", "1")]
    [InlineData("7", 2, "7", "1")]
    public void Stages_of_an_event_take_turns_with_the_banners(string text, int no, string id, string pattern)
    {
        var eventStage = new EventStage { no = no };
        eventStage.AssignBannerParam(text);

        Assert.Equal((id, pattern), (eventStage.GetBannerId(), eventStage.GetBannerPattern()));
    }

    [Fact]
    public void A_formation_names_its_squares_by_column_and_row()
    {
        // Two digits of column and then the row, both counted from 1, become points from 0: 0301
        // is (2, 0), and the shorter 123 is column 12, row 3, so (11, 2). The offset form moves
        // the column by -4 and leaves the row.
        var formation = new Formation { position = "0102#0301#123" };

        Assert.Equal([new Point(0, 1), new Point(2, 0), new Point(11, 2)], formation.GetPositions());
        Assert.Equal(new Point(-4, 1), formation.GetPositionsToOffset()[0]);
    }

    [Fact]
    public void A_chain_pattern_gives_each_part_its_squares()
    {
        var chain = RecordJson.Read<MasterRows<Chain>>(
            """{"master":[{"position":[{"x":1,"y":2,"type":3001},{"x":3,"y":4,"type":3000},{"x":5,"y":6,"type":4000}]}]}""").master[0];

        // Types 3001 and 3000 both belong to HELPER; 4000 does not.
        Assert.Equal([new Point(1, 2), new Point(3, 4)], chain.GetPosition(ChainPositionType.HELPER).Select(square => square.GetPoint()));
    }

    [Fact]
    public void Level_curves_follow_the_database()
    {
        var mine = DatabaseUser.CreateAsMyAccount();
        // The rows are stored out of order, so the result shows sorting by param1. Type 99 fits no
        // curve asked for here and must not disturb the grouping.
        mine.Register<Levels>([new() { id = 1, type = 11, param1 = 2 }, new() { id = 2, type = 11, param1 = 1 }, new() { id = 3, type = 99 }]);
        Levels.GroupCurves();

        Assert.Equal([1, 2], Levels.GetExpTbl(LevelsType.UnitExp).Select(row => row.param1));
        Assert.Empty(Levels.GetExpTbl(LevelsType.UserExp));
    }

    [Fact]
    public void New_equipment_stays_new_until_it_is_looked_at()
    {
        // Loading has to come first, because the New property takes a registered record for
        // granted.
        EquipNewIdData.LoadData();
        New.AddId([new MemberEquip { id = "5" }, new MemberEquip { id = "0" }, new MemberEquip { id = "6" }]);
        New.RemoveId(isSoulEquip: false, "6");
        // Loading again shows that the changes were saved. Id 0 was not accepted, 6 was removed,
        // and 5 counts for ordinary equipment but not for soul equipment.
        EquipNewIdData.LoadData();

        Assert.Equal(["5"], New.NewEquipIdList);
        Assert.True(New.IsIdCheck(isSoulEquip: false, "5"));
        Assert.False(New.IsIdCheck(isSoulEquip: true, "5"));
    }

    /// <summary>
    /// Looked up on each use, so the checks after a second LoadData see the record registered then
    /// and not one held from before.
    /// </summary>
    static EquipNewIdData New => DatabaseUser.CreateAsMyAccount().GetOrNull<EquipNewIdData>("0")!;
}
