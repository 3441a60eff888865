/*
 * Turns the source list of world bosses into rows for the players, rules for the server and
 * commands. `Read` goes through the file once, and the number that comes with each item ties a
 * boss's three kinds of row together.
 */
using Game.Data;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>What the server needs to know of a world boss beyond what it tells the players.</summary>
public sealed class WorldBossRule : IModel
{
    public int id;
    public int days, rest_days;
    public int attacks, act;
    public int story_no;
    public int atk, def, fury;
    public List<int> score_ranks = [];
    public List<Prize> prizes = [];
    public Prize reward = new();

    public string GetKey() => id.ToString();
}

/// <summary>World bosses with their commands.</summary>
sealed class WorldBosses(Tables tables, Units units, Drops drops, Rewards rewards)
{
    /// <summary>A square of the party is left alone, struck, or aimed at.</summary>
    const string Squares = ".xT";

    public void Read(Node file)
    {
        foreach (var (source, id) in file.Items.Numbered())
        {
            // Only the spread into `commandIds` below runs this query, so the commands are added
            // there; a second run would add them again. Command 3 of boss 2 gets 2 * 100 + 3 =
            // 203.
            var commands = source.Get("commands").Items.Numbered().Select(command => Command(command.Item, id * 100 + command.Number));
            tables.Add(new WorldBossData
            {
                m_world_boss_id = id.ToString(),
                battle_count = 1,
                name = source.Get("name").Text,
                lv = source.Get("lv").Number,
                card_id = units.Find(source.Get("unit"))?.id ?? 0,
                commandIds = [.. commands],
            }, source);
            var (type, item, number) = rewards.Read(source.Get("reward"));
            // The names at the end are entries set by hand here or used for the boss row and the
            // commands.
            tables.Add(Row.Fill(new WorldBossRule
            {
                id = id,
                prizes = drops.Prizes(source.Get("prizes")),
                reward = new Prize { item_type = type, item_id = item, item_num = number },
            }, source, "name", "unit", "lv", "prizes", "reward", "commands"), source);
        }
    }

    /// <summary>
    /// The place of a letter in `Squares` is its value: "." gives 0, "x" 1, "T" 2, and an unknown
    /// letter -1.
    /// </summary>
    int Command(Node source, int id) => tables.Add(Row.Fill(new WorldBossCommand
    {
        m_command_id = id,
        range_ui = [.. Drawing.Read(source.Get("squares")).Select(square => Squares.IndexOf(square.Letter))],
    }, source, "squares"), source).m_command_id;
}
