namespace Server.Store;

/// <summary>The players that have been asked for, each read from the database once.</summary>
public sealed class Players(Database database)
{
    readonly Dictionary<long, Player> players = [];

    /// <summary>Absent for a number that no player has.</summary>
    public Player? Find(long id)
    {
        lock (players)
        {
            if (!players.TryGetValue(id, out var player) && (player = Read(id)) != null)
                players.Add(id, player);
            return player;
        }
    }

    public Player Create(Func<long, Player> fill)
    {
        var player = fill(database.Query("INSERT INTO members DEFAULT VALUES RETURNING id", row => row.GetInt64(0))[0]);
        Save(player);
        lock (players)
            players.Add(player.Id, player);
        return player;
    }

    /// <summary>The changed records of each kind, written before this returns.</summary>
    public List<(IRecordTable Table, List<Change> Changes)> Save(Player player)
    {
        var changed = player.Tables.Select(table => (table, table.FindChanges())).Where(entry => entry.Item2.Count > 0).ToList();
        if (changed.Count > 0)
            database.Together(() => Write(player.Id, changed));
        foreach (var table in player.Tables)
            table.Accept(changed.Find(entry => entry.table == table).Item2 ?? []);
        return changed;
    }

    public static void Forget(Player player)
    {
        foreach (var table in player.Tables)
            table.Drop();
    }

    Player? Read(long id)
    {
        var rows = database.Query("SELECT kind, id, json FROM records WHERE member = $1",
            row => (Kind: row.GetString(0), Key: row.GetString(1), Json: (byte[])row[2]), id);
        if (rows.Count == 0)
            return null;

        var player = new Player(id);
        var tables = player.Tables.ToDictionary(table => table.Kind);
        foreach (var (kind, key, json) in rows)
            tables.GetValueOrDefault(kind)?.Load(key, json);
        return player;
    }

    void Write(long member, List<(IRecordTable Table, List<Change> Changes)> changed)
    {
        foreach (var (table, changes) in changed)
        {
            foreach (var (key, json) in changes)
            {
                if (json != null)
                    database.Execute("INSERT OR REPLACE INTO records VALUES ($1, $2, $3, $4)", member, table.Kind, key, json);
                else
                    database.Execute("DELETE FROM records WHERE member = $1 AND kind = $2 AND id = $3", member, table.Kind, key);
            }
        }
    }
}
