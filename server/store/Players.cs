/*
 * Keeps one object per player in memory and carries its records between the database and the
 * player's tables. Find reads a player on first request and later returns the same object, whose
 * records callers change in place. Save then writes the differences and accepts them as stored,
 * while Forget drops them.
 */
namespace Server.Store;

/// <summary>The players that have been asked for, each read from the database once.</summary>
sealed class Players(Database database)
{
    readonly Dictionary<long, Player> players = [];

    /// <summary>Absent for a number that no player has.</summary>
    public Player? Find(long id)
    {
        lock (players)
        {
            // Reading inside the lock keeps two callers from making two objects for one player. A
            // miss is not remembered, so the next call queries again.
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

    /// <summary>Writes what has changed since the last time.</summary>
    /// <param name="write">Writes more about it: both are kept, or nothing.</param>
    public void Save(Player player, Action<List<TableChanges>>? write = null)
    {
        // The list is built at once, since FindChanges also prepares the rows that Accept takes
        // over below.
        var changed = player.Tables.Select(table => table.FindChanges()).Where(changes => changes.Any).ToList();
        if (changed.Count > 0)
            database.Together(() =>
            {
                changed.ForEach(changes => Write(player.Id, changes));
                write?.Invoke(changed);
            });
        else
            write?.Invoke(changed);
        // Reached only if the writing didn't throw; otherwise the tables still compare with the
        // old rows and Forget can go back to them.
        foreach (var table in player.Tables)
            table.Accept();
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
        // Rows of a kind without a table are skipped.
        foreach (var (kind, key, json) in rows)
            tables.GetValueOrDefault(kind)?.Load(key, json);
        return player;
    }

    void Write(long member, TableChanges changes)
    {
        foreach (var (key, json) in changes.Written)
            database.Execute("INSERT OR REPLACE INTO records VALUES ($1, $2, $3, $4)", member, changes.Table.Kind, key, json);
        foreach (var key in changes.Removed)
            database.Execute("DELETE FROM records WHERE member = $1 AND kind = $2 AND id = $3", member, changes.Table.Kind, key);
    }
}
