using static Game.Battle.BattleData;
using Stage = Game.Data.Model.Stage;

namespace Battles;

/// <summary>A stage, and how strong a party is that has come so far: by "Intended power" in content/master/README.md.</summary>
public sealed record StagePower(string Id, string Name, StageType Type, int Level, int Evolutions, int BuildUp)
{
    /// <summary>Of a chapter in one difficulty: its enemies' levels from and to, those of the units that win, and what else these have.</summary>
    static readonly Dictionary<(string Chapter, bool IsHard), (int From, int To, int UnitFrom, int UnitTo, int Evolutions, int BuildUp)> Table = new()
    {
        [("1", false)] = (1, 11, 1, 16, 0, 0),
        [("2", false)] = (14, 32, 18, 31, 1, 5),
        [("3", false)] = (33, 40, 33, 49, 1, 9),
        [("1", true)] = (33, 35, 27, 30, 1, 5),
        [("2", true)] = (36, 38, 40, 42, 1, 8),
        [("3", true)] = (51, 53, 55, 60, 2, 10),
    };

    static readonly int[] ArenaLevels = [5, 20, 40];

    /// <summary>Every stage of the story, those of events, and the arena against opponents of several levels.</summary>
    public static List<StagePower> All()
    {
        var records = DatabaseUser.CreateAsMyAccount();
        return
        [
            .. records.GetAll<Stage>().Values.Where(stage => Table.ContainsKey((stage.m_quest_chapter_id, stage.IsHardMode()))).Select(Of),
            .. records.GetAll<EventStage>().Values.Where(stage => LevelOf(EnemiesOf(stage)) > 0).Select(Of),
            .. records.GetAll<EventStage>().Values.Where(stage => LevelOf(EnemiesOf(stage)) == 0)
                .SelectMany(ground => ArenaLevels.Select(level => new StagePower(ground.id, ground.name, StageType.Arena, level, level / 20, level / 5))),
        ];
    }

    static StagePower Of(Stage stage)
    {
        var row = Table[(stage.m_quest_chapter_id, stage.IsHardMode())];
        var way = (LevelOf(records => records.Get<WaveMap>([$"{stage.m_quest_wave_map_id1}"]).SelectMany(wave => wave.GetMonsterIdList())) - row.From) / (float)(row.To - row.From);
        var level = (int)MathF.Round(row.UnitFrom + Math.Clamp(way, 0, 1) * (row.UnitTo - row.UnitFrom));
        return new(stage.id, stage.name, StageType.Quest, level, row.Evolutions, row.BuildUp);
    }

    // Events are for whoever has come as far in the story.
    static StagePower Of(EventStage stage)
    {
        var enemies = LevelOf(EnemiesOf(stage));
        var row = Table.Values.MinBy(row => Math.Abs(enemies - (row.From + row.To) / 2));
        return new(stage.id, stage.name, StageType.Event, enemies + 4, row.Evolutions, row.BuildUp);
    }

    static Func<DatabaseUser, IEnumerable<long>> EnemiesOf(EventStage stage) =>
        records => records.Get<EventWaveMap>([$"{stage.m_event_wave_map_id1}"]).SelectMany(wave => wave.GetMonsterIdList());

    static int LevelOf(Func<DatabaseUser, IEnumerable<long>> enemies)
    {
        var records = DatabaseUser.CreateAsMyAccount();
        return enemies(records).Select(id => records.GetOrNull<Monster>(id)?.lv ?? 0).DefaultIfEmpty(0).Min();
    }
}
