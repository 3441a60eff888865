using System.Diagnostics;
using Microsoft.Data.Sqlite;

namespace Server.Store;

/// <summary>The file that holds all accounts and players. What was written survives the process being killed.</summary>
sealed class Database : IDisposable
{
    /// <summary>The most that a damaged file costs.</summary>
    static readonly TimeSpan BetweenCopies = TimeSpan.FromMinutes(1);

    const string Schema = """
        PRAGMA journal_mode = WAL;
        PRAGMA synchronous = NORMAL;
        CREATE TABLE IF NOT EXISTS accounts (id TEXT PRIMARY KEY, salt BLOB, hash BLOB, member INTEGER) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS log_ins (hash BLOB PRIMARY KEY, account TEXT, ends INTEGER) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS members (id INTEGER PRIMARY KEY AUTOINCREMENT, salt BLOB, hash BLOB);
        CREATE TABLE IF NOT EXISTS records (member INTEGER, kind TEXT, id TEXT, json BLOB, PRIMARY KEY (member, kind, id)) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS answers (id INTEGER PRIMARY KEY, member INTEGER, request TEXT, answer BLOB);
        CREATE TABLE IF NOT EXISTS master_tables (id INTEGER PRIMARY KEY, hash BLOB, version TEXT, whole TEXT);
        CREATE TABLE IF NOT EXISTS master_rows (id INTEGER, row TEXT, hash BLOB, version TEXT, PRIMARY KEY (id, row)) WITHOUT ROWID;
        """;

    readonly SqliteConnection connection;
    readonly Dictionary<string, SqliteCommand> commands = [];
    readonly Lock gate = new();
    readonly DatabaseCopy copy;
    long lastCopy = Stopwatch.GetTimestamp();

    Database(SqliteConnection connection, DatabaseCopy copy) => (this.connection, this.copy) = (connection, copy);

    /// <summary>A damaged file is replaced by its last copy; without one, all begins anew.</summary>
    public static Database Open(string folder, Action<string> log)
    {
        Directory.CreateDirectory(folder);
        // Nobody else on this machine has a business here.
        if (!OperatingSystem.IsWindows())
            File.SetUnixFileMode(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        var path = Path.Combine(folder, "server.db");
        var copy = new DatabaseCopy(path, log);
        copy.Prepare(isSound: () => IsSound(path));
        return new Database(Connect(path), copy);
    }

    /// <summary>Whether the disk has no room, or may not be written: nothing is wrong that doesn't end with that.</summary>
    public static bool LacksRoom(Exception error) => error is SqliteException { SqliteErrorCode: 8 or 10 or 13 or 14 }
        or UnauthorizedAccessException or IOException and not (FileNotFoundException or DirectoryNotFoundException);

    /// <summary>Whether a file can be read to its end. What a killed game has left beside it is taken in.</summary>
    static bool IsSound(string path)
    {
        try
        {
            using var connection = Connect(path);
            using var check = connection.CreateCommand();
            check.CommandText = "PRAGMA quick_check";
            return (string?)check.ExecuteScalar() == "ok";
        }
        catch (SqliteException damage) when (damage.SqliteErrorCode is 11 or 26)
        {
            return false;
        }
    }

    static SqliteConnection Connect(string path)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ConnectionString);
        try
        {
            connection.Open();
            using var schema = connection.CreateCommand();
            schema.CommandText = Schema;
            schema.ExecuteNonQuery();
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>Returns the number of changed rows. The values stand for $1, $2 and so on.</summary>
    public int Execute(string sql, params ReadOnlySpan<object?> values)
    {
        lock (gate)
            return Prepare(sql, values).ExecuteNonQuery();
    }

    public List<T> Query<T>(string sql, Func<SqliteDataReader, T> read, params ReadOnlySpan<object?> values)
    {
        lock (gate)
        {
            using var reader = Prepare(sql, values).ExecuteReader();
            var rows = new List<T>();
            while (reader.Read())
                rows.Add(read(reader));
            return rows;
        }
    }

    /// <summary>Either all of it is written or nothing.</summary>
    public void Together(Action work)
    {
        lock (gate)
        {
            Execute("BEGIN IMMEDIATE");
            try
            {
                work();
                Execute("COMMIT");
            }
            catch
            {
                RollBack();
                throw;
            }
            if (Stopwatch.GetElapsedTime(lastCopy) > BetweenCopies)
                Keep();
        }
    }

    /// <summary>Takes all that was written into the file itself, and copies it.</summary>
    public void Keep()
    {
        lock (gate)
        {
            lastCopy = Stopwatch.GetTimestamp();
            Query("PRAGMA wal_checkpoint(TRUNCATE)", static _ => 0);
            copy.Take();
        }
    }

    void RollBack()
    {
        try
        {
            Execute("ROLLBACK");
        }
        catch (SqliteException)
        {
            // Without room on the disk it has happened already.
        }
    }

    SqliteCommand Prepare(string sql, ReadOnlySpan<object?> values)
    {
        if (!commands.TryGetValue(sql, out var command))
        {
            command = connection.CreateCommand();
            command.CommandText = sql;
            for (var i = 1; i <= values.Length; i++)
                command.Parameters.Add(new SqliteParameter { ParameterName = $"${i}" });
            commands.Add(sql, command);
        }
        for (var i = 0; i < values.Length; i++)
            command.Parameters[i].Value = values[i] ?? DBNull.Value;
        return command;
    }

    public void Dispose()
    {
        lock (gate)
        {
            foreach (var command in commands.Values)
                command.Dispose();
            // An old copy must not pass for this session's: better none, should the game be killed now.
            copy.Delete();
            connection.Dispose();
            copy.Take();
        }
    }
}
