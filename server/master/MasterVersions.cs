using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Server.Master;

/// <summary>
/// Knows since when each row of the downloadable tables is as it is, so that a game fetches only what changed since
/// its last visit. A version is the moment at which this server first saw it.
/// </summary>
sealed class MasterVersions(Database database, string contentFolder, ServerClock clock)
{
    // A try that fails, as on a full disk, is followed by another.
    readonly Lazy<string> current = new(() => FindChanges(database, contentFolder, clock), LazyThreadSafetyMode.PublicationOnly);

    /// <summary>The tables that the client can load.</summary>
    public static readonly int[] Tables = [.. Enumerable.Range(1, 7), .. Enumerable.Range(9, 17)];

    /// <summary>Fourteen digits; later versions are greater texts.</summary>
    public string Current => current.Value;

    public static string FileName(int table) => $"data{table}.json";

    /// <summary>Tables that a game of that version needs as whole files, since rows of them are gone.</summary>
    public List<int> WholeSince(string version) => Find("SELECT id FROM master_tables WHERE whole > $1 ORDER BY id", version);

    public List<int> ChangedSince(string version) => Find("SELECT DISTINCT id FROM master_rows WHERE version > $1 ORDER BY id", version);

    /// <summary>The rows of a table that are new or different since that version, as a table of their own.</summary>
    public string RowsSince(int table, string version)
    {
        _ = Current;
        var changed = database.Query("SELECT row FROM master_rows WHERE id = $1 AND version > $2", row => row.GetString(0), table, version).ToHashSet();
        var rows = Rows(contentFolder, table).Where(row => changed.Contains(row.Key)).Select(row => row.Json);
        return $$"""{"master":[{{string.Join(',', rows)}}]}""";
    }

    List<int> Find(string sql, string version)
    {
        _ = Current;
        return database.Query(sql, row => row.GetInt32(0), version);
    }

    static string FindChanges(Database database, string contentFolder, ServerClock clock)
    {
        var last = database.Query("SELECT max(version) FROM master_tables", row => row.IsDBNull(0) ? "0" : row.GetString(0))[0];
        var version = Math.Max(long.Parse(clock.Now.ToString("yyyyMMddHHmmss")), long.Parse(last) + 1).ToString();
        database.Together(() =>
        {
            foreach (var table in Tables)
                FindChanges(database, contentFolder, table, version);
        });
        return database.Query("SELECT max(version) FROM master_tables", row => row.GetString(0))[0];
    }

    static void FindChanges(Database database, string contentFolder, int table, string version)
    {
        var path = Path.Combine(contentFolder, "master", FileName(table));
        if (!File.Exists(path))
            return;
        var hash = SHA256.HashData(File.ReadAllBytes(path));
        var known = database.Query("SELECT hash FROM master_tables WHERE id = $1", row => (byte[])row[0], table).FirstOrDefault();
        if (known != null && known.AsSpan().SequenceEqual(hash))
            return;

        var before = database.Query("SELECT row, hash FROM master_rows WHERE id = $1", row => (Key: row.GetString(0), Hash: (byte[])row[1]), table)
            .ToDictionary(row => row.Key, row => row.Hash);
        foreach (var (key, json) in Rows(contentFolder, table))
        {
            var rowHash = SHA256.HashData(Encoding.UTF8.GetBytes(json));
            if (!before.Remove(key, out var rowBefore) || !rowBefore.AsSpan().SequenceEqual(rowHash))
                database.Execute("INSERT OR REPLACE INTO master_rows VALUES ($1, $2, $3, $4)", table, key, rowHash, version);
        }
        foreach (var gone in before.Keys)
            database.Execute("DELETE FROM master_rows WHERE id = $1 AND row = $2", table, gone);
        database.Execute("""
            INSERT INTO master_tables VALUES ($1, $2, $3, $3)
            ON CONFLICT (id) DO UPDATE SET hash = $2, version = $3, whole = iif($4, $3, whole)
            """, table, hash, version, before.Count > 0);
    }

    static IEnumerable<(string Key, string Json)> Rows(string contentFolder, int table)
    {
        using var file = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(contentFolder, "master", FileName(table))));
        foreach (var row in file.RootElement.GetProperty("master").EnumerateArray())
            yield return (row.GetProperty("id").ToString(), row.GetRawText());
    }
}
