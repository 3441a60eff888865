/*
 * Builds a battle's data in one of two ways. Read copies a server's answer and lays the game's own
 * gimmicks over the waves that came with it; Make fills an empty setup by hand and builds the
 * waves from the stage's wave maps. Both then share UseStage, FindWaveMap and ReadItems. These
 * look into Replace for the stage id, the category and the missions, so Replace has to be filled
 * before UseStage is called.
 */
namespace Game.Battle;

// Where a battle's data come from: the server's answer, or the game's own data.
public sealed partial class BattleData
{
    /// <summary>What is fought when nobody has said so.</summary>
    public const long DefaultStage = 10110111;

    const long FirstLesson = 1;

    static readonly int[] DefaultParty = [1001011, 3011015, 3004011, 5004011, 5005012];
    static readonly int[] FirstLessonParty = [1, 3, 5, 2, 4];

    /// <summary>A battle as the server has set it up. The answer stays as it is.</summary>
    /// <exception cref="InvalidDataException">The game doesn't know the stage, or there is nobody to fight.</exception>
    public static BattleData Read(BattleSetup answer)
    {
        var data = new BattleData { Replace = RecordJson.Copy(answer), Chains = ChainTable.Load() };
        data.Replace.RegisterSupport();
        var isArena = data.IsArena;
        data.UseStage(data.getStageType(), data.StageId);
        // Monsters and the rest of a wave come from the answer; only its gimmicks are replaced,
        // and a wave for which no map is found keeps those it came with.
        for (var wave = 0; wave < data.WaveNum; wave++)
            if (data.FindWaveMap(wave) is { } map)
                data.Waves[wave].gimmicks = map.GetGimmckInfoList();
        data.ReadItems(answer.t_member_items, isArena ? data.Opponent?.e_member_items : null);
        return data.WaveNum > 0 && data.MemberCards.Count > 0 ? data : throw new InvalidDataException($"Stage {data.StageId} has nobody to fight.");
    }

    /// <summary>A battle that no server knows of: the first day's, and developers'.</summary>
    /// <param name="party">The units that fight it, at their first level; the usual five if none are named.</param>
    /// <exception cref="InvalidDataException">The game doesn't know the stage.</exception>
    public static BattleData Make(long stage = DefaultStage, StageType type = StageType.Quest, IEnumerable<int>? party = null)
    {
        var data = new BattleData { Replace = { t_member_formation = new MemberFormation { m_formation_id = 1, lv = 1 } }, Chains = ChainTable.Load() };
        (data.Replace.battle.stage_id, data.Replace.battle.category) = (stage, (int)type);
        // Only a null party falls back to the usual five; an empty one stays empty. Of the
        // tutorial stages 1 to 3, just the first has its own party.
        data.Replace.t_member_cards = [.. (party ?? (stage == FirstLesson ? FirstLessonParty : DefaultParty)).Select(id => new MemberCard { id = id, m_card_id = id, lv = 1 })];
        data.UseStage(type, stage);
        // A wave without a map is skipped and later ones move up: if wave 1 has none, the map of
        // wave 2 ends up in Waves[1].
        for (var wave = 0; wave < data.Stage!.wave_num; wave++)
            if (data.FindWaveMap(wave) is { } map)
                data.Waves.Add(MakeWave(map));
        data.ReadItems([], null);
        return data;
    }

    void UseStage(StageType type, long id)
    {
        // Whatever isn't Quest, the arena included, is looked up among the event stages.
        // FindWaveMap divides the wave maps in the same way.
        Stage = type == StageType.Quest
            ? DataBaseManagerUtility.GetData<Stage>(id) is { } story ? new StageInfo(story) : null
            : DataBaseManagerUtility.GetData<EventStage>(id) is { } dungeon ? new StageInfo(dungeon) : null;
        if (Stage == null)
            throw new InvalidDataException($"There is no stage {id}.");
        // An event counts as won before whatever the setup says, and a tutorial battle never does.
        Stage.isCleard = !IsTutorialBattle && (type == StageType.Event || Replace.stageIsCleared);
        Stage.missionInfoList = ReadMissions(Stage);
        // "7_8" gives 7 rows and 8 columns. A text such as "7", "7_8_9" or "0_8" fails the test
        // and leaves the default of 5 by 6.
        if (Stage.cell_size.Split('_') is [var rows, var columns] && int.TryParse(rows, out var height) && int.TryParse(columns, out var width) && height > 0 && width > 0)
            (Rows, Columns) = (height, width);
    }

    List<StageInfo.MissionInfo> ReadMissions(StageInfo stage)
    {
        if (!Replace.missionData.enabled)
            return [];
        var done = Replace.missionData.clearNoList;
        return
        [
            new(done.Contains(Define.MISSION_TYPE_NONE_CONTINUE), IsArena ? TextId.ARENA_STAGE_MISSION_CONDITION_1 : TextId.QUEST_STAGE_MISSION_CONDITION_1),
            new(done.Contains(Define.MISSION_TYPE_DEAD_PLAYER), TextId.QUEST_STAGE_MISSION_CONDITION_2),
            new(done.Contains(Define.MISSION_TYPE_LIMIT_MOVE_COUNT), TextId.QUEST_STAGE_MISSION_CONDITION_3, stage.move_cnt_mission),
        ];
    }

    // Both kinds of rows have the same columns.
    WaveMap? FindWaveMap(int wave)
    {
        if (wave >= Stage!.wave_map_ids.Count)
            return null;
        var id = Stage.wave_map_ids[wave];
        if (getStageType() == StageType.Quest)
            return DataBaseManagerUtility.GetData<WaveMap>(id);
        // Going through JSON carries the values over by column name, so callers need to know only
        // WaveMap.
        return DataBaseManagerUtility.GetData<EventWaveMap>(id) is { } map ? RecordJson.Read<WaveMap>(RecordJson.Write(map)) : null;
    }

    static BattleReady.Wave MakeWave(WaveMap map)
    {
        var wave = RecordJson.Read<BattleReady.Wave>(RecordJson.Write(map));
        wave.gimmicks = map.GetGimmckInfoList();
        // Ids that the game doesn't know give null and are dropped by OfType, so a wave can have
        // fewer monsters than its map names.
        wave.monsters = [.. map.GetMonsterIdList().Select(DataBaseManagerUtility.GetData<Monster>).OfType<Monster>().Select(MakeMonster)];
        return wave;
    }

    static BattleReady.Monster MakeMonster(Monster master)
    {
        var monster = new BattleReady.Monster();
        monster.SetMasterData(master);
        // A command level of 0 or less becomes 1, while 3 stays 3.
        monster.m_acommand_lv = monster.m_acommand_lv.ConvertAll(level => Math.Max(1, level));
        monster.m_pcommand_lv = monster.m_pcommand_lv.ConvertAll(level => Math.Max(1, level));
        return monster;
    }

    void ReadItems(List<MemberItem> mine, List<MemberItem>? opponents)
    {
        m_kraftDataDict[FACTION.PLAYER] = new KraftData(mine);
        // Both sides get an entry even without items, so getKraftData finds one for PLAYER and for
        // ENEMY once the data are read.
        m_kraftDataDict[FACTION.ENEMY] = new KraftData(opponents ?? []);
    }
}
