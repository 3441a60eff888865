namespace Game.Data;

/// <summary>
/// A numbered table of the master data. While the game runs its rows are in the database; in between, they are in an
/// enciphered file. Reading and writing happen beside the game: what is read comes as the action that puts it into the
/// database.
/// </summary>
public abstract class MasterTable(int id)
{
    public int Id => id;

    public abstract Type RowType { get; }

    /// <summary>How many rows the database has.</summary>
    public abstract int Count { get; }

    /// <summary>Reads the table's file. Nothing comes of one that is missing or damaged.</summary>
    public abstract Pending<Action?> ReadFile();

    /// <summary>
    /// Reads rows as the server sends them: a whole table, or what has changed in it. Nothing comes of a text without
    /// rows.
    /// </summary>
    public abstract Pending<Action?> Read(byte[] json);

    /// <summary>Puts what the database has into the table's file.</summary>
    public abstract Pending<bool> WriteFile();
}

/// <param name="prepare">Completes a row that has been read; runs beside the game.</param>
/// <param name="onRegistered">Runs when rows have come into the database.</param>
public sealed class MasterTable<T>(int id, Action<T>? prepare = null, Action? onRegistered = null) : MasterTable(id) where T : class, IModel
{
    static DatabaseUser Database => DatabaseUser.CreateAsMyAccount();

    public override Type RowType => typeof(T);

    public override int Count => Database.GetAll<T>().Count;

    public override Pending<Action?> ReadFile()
    {
        var (path, keys) = (MasterDataFile.GetFilePath(Id), SaveKey.All());
        return Live.Stage.Background.Run(() => LocalSaveLoad.ReadEncryptedFile<MasterRows<T>>(path, keys) is { } rows ? Arrange(rows.master) : null);
    }

    public override Pending<Action?> Read(byte[] json) =>
        Live.Stage.Background.Run(() => RecordJson.Read<MasterRows<T>>(json).master is { Count: > 0 } rows ? Arrange(rows) : null);

    public override Pending<bool> WriteFile()
    {
        var rows = new MasterRows<T> { master = [.. Database.GetAll<T>().Values] };
        var (path, key, vector) = (MasterDataFile.GetFilePath(Id), SaveKey.Get(), SaveEnvelope.CreateVector());
        return Live.Stage.Background.Run(() =>
        {
            LocalSaveLoad.WriteFile(path, rows, key, vector);
            return true;
        });
    }

    /// <summary>Lays the rows out as the database keeps them, so that the game itself has next to nothing left to do.</summary>
    Action Arrange(List<T> rows)
    {
        var table = new Dictionary<string, T>(rows.Count);
        foreach (var row in rows)
        {
            prepare?.Invoke(row);
            table[row.GetKey()] = row;
        }
        return () =>
        {
            Database.Register(table);
            onRegistered?.Invoke();
        };
    }
}
