using System.Reflection;
using System.Text;
using System.Text.RegularExpressions;
using Game.Data;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>All rows that the sources make, with the place where each of them is written.</summary>
sealed partial class Tables
{
    /// <summary>What the columns of these names point to; a number behind the name, as in m_acommand_id2, doesn't count.</summary>
    static readonly Dictionary<string, Type[]> Targets = new()
    {
        ["ai_id"] = [typeof(AI)],
        ["next_ai_id"] = [typeof(AI)],
        ["personal_id"] = [typeof(Personal)],
        ["phylon"] = [typeof(Phylons)],
        ["m_card_id"] = [typeof(Unit)],
        ["m_acommand_id"] = [typeof(CharaCommand)],
        ["m_pcommand_id"] = [typeof(PassiveSkill)],
        ["m_command_range_ui_id"] = [typeof(UISkillRange)],
        ["m_eq_id"] = [typeof(Equipment)],
        ["m_item_id"] = [typeof(Item)],
        ["m_formation_id"] = [typeof(Formation)],
        ["m_quest_chapter_id"] = [typeof(QuestChapter)],
        ["m_quest_episode_id"] = [typeof(QuestEpisode)],
        ["m_quest_wave_map_id"] = [typeof(WaveMap), typeof(EventWaveMap)],
        ["m_event_wave_map_id"] = [typeof(EventWaveMap)],
        ["m_event_dungeon_id"] = [typeof(EventDungeon)],
        ["before_id"] = [typeof(Stage), typeof(EventStage)],
        ["next_id"] = [typeof(Stage), typeof(EventStage)],
        ["enemy_bgm_id"] = [typeof(Bgm)],
        ["boss_bgm_id"] = [typeof(Bgm)],
    };

    readonly Dictionary<Type, Dictionary<string, (IModel Row, Node At)>> tables = [];

    public T Add<T>(T row, Node at) where T : IModel
    {
        if (!Rows(typeof(T)).TryAdd(row.GetKey(), (row, at)))
            at.Wrong($"there is another {typeof(T).Name} {row.GetKey()}", 0);
        return row;
    }

    public IEnumerable<T> All<T>() where T : IModel => Rows(typeof(T)).Values.Select(entry => (T)entry.Row);

    /// <summary>The row that a source names by a text; how it is named, the caller knows.</summary>
    public T? Find<T>(Node name, Func<T, string> nameOf) where T : class, IModel
    {
        var rows = All<T>().Where(row => row.GetKey() == name.Text || nameOf(row) == name.Text).ToList();
        return rows switch
        {
            [var row] => row,
            [] => name.Wrong<T?>($"there is no {typeof(T).Name} \"{name.Text}\"", null),
            _ => name.Wrong($"{rows.Count} rows of {typeof(T).Name} are called \"{name.Text}\": use the id", rows[0]),
        };
    }

    /// <summary>Tests that everything that a row points to is there.</summary>
    public void CheckReferences()
    {
        foreach (var (type, rows) in tables)
        {
            var columns = type.GetFields(BindingFlags.Instance | BindingFlags.Public)
                .Select(field => (Field: field, Targets: Targets.GetValueOrDefault(TrailingNumber().Replace(field.Name, ""))))
                .Where(column => column.Targets != null && column.Field.FieldType != typeof(List<int>));
            foreach (var (field, targets) in columns)
                foreach (var (row, at) in rows.Values)
                    Check(field.Name, field.GetValue(row)!.ToString()!, targets!, at);
        }
    }

    void Check(string column, string key, Type[] targets, Node at)
    {
        // What can be paid in either of two coins names both.
        foreach (var part in key.Split('#').Where(part => part is not ("" or "0") && !targets.Any(target => Rows(target).ContainsKey(part))))
            (at.Find(column) ?? at).Wrong($"{column}: there is no {targets[0].Name} {part}", 0);
    }

    /// <summary>The file that client and server read: one line a row, so that two versions can be compared.</summary>
    public string ToJson(Type type)
    {
        var text = new StringBuilder("{\"master\":[\n");
        text.AppendJoin(",\n", Rows(type).Values.Select(entry => RecordJson.Write(entry.Row)));
        return text.Append("\n]}\n").ToString();
    }

    Dictionary<string, (IModel Row, Node At)> Rows(Type type)
    {
        if (!tables.TryGetValue(type, out var rows))
            tables[type] = rows = [];
        return rows;
    }

    [GeneratedRegex(@"\d+$")]
    private static partial Regex TrailingNumber();
}
