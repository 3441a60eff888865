using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Server.Store;

/// <summary>A row that was written or removed while a request was handled.</summary>
/// <param name="Json">Absent when the row was removed.</param>
public readonly record struct Change(string Key, byte[]? Json);

/// <summary>One kind of a player's records, as the store sees it.</summary>
public interface IRecordTable
{
    /// <summary>The key under which answers carry these records.</summary>
    string Kind { get; }

    /// <summary>Answers carry the record itself in place of a list.</summary>
    bool IsSingle { get; }

    /// <summary>The client knows these records by numbers.</summary>
    bool HasNumbers { get; }

    IReadOnlyCollection<byte[]> Rows { get; }

    /// <summary>Takes a row as the database has it.</summary>
    void Load(string key, byte[] json);

    void Put(JsonElement record);
    List<Change> FindChanges();
    void Accept(List<Change> changes);
    void Drop();
}

/// <summary>
/// One kind of a player's records. Handlers change the records themselves: what changed is found by comparing
/// them with what is stored.
/// </summary>
public sealed class RecordTable<T>(string kind, JsonTypeInfo<T> type, bool isSingle, bool hasNumbers) : IRecordTable
    where T : class, IRecord
{
    readonly SortedDictionary<string, byte[]> stored = new(NumbersFirst);
    Dictionary<string, T>? records;
    bool isInUse;

    public string Kind => kind;

    public bool IsSingle => isSingle;

    public bool HasNumbers => hasNumbers;

    public IReadOnlyCollection<byte[]> Rows => stored.Values;

    public IReadOnlyCollection<T> All => Open().Values;

    /// <summary>The only record of a kind that has one.</summary>
    public T? Only => All.FirstOrDefault();

    static Comparer<string> NumbersFirst { get; } = Comparer<string>.Create((a, b) =>
        a.Length != b.Length ? a.Length.CompareTo(b.Length) : string.CompareOrdinal(a, b));

    public T? Find(string key) => Open().GetValueOrDefault(key);

    public T? Find(long key) => Find(key.ToString());

    /// <summary>Replaces a record with the same key.</summary>
    public T Put(T record) => Open()[record.GetKey()] = record;

    public void Put(JsonElement record) => Put(record.Deserialize(type)!);

    public void Remove(T record) => Open().Remove(record.GetKey());

    /// <summary>A number that no record has.</summary>
    public int NextNumber() => All.Select(record => int.Parse(record.GetKey())).DefaultIfEmpty(0).Max() + 1;

    public void Load(string key, byte[] json) => stored[key] = json;

    public List<Change> FindChanges()
    {
        var changes = new List<Change>();
        if (!isInUse)
            return changes;

        foreach (var (key, record) in records!)
        {
            var json = JsonSerializer.SerializeToUtf8Bytes(record, type);
            if (!stored.TryGetValue(key, out var before) || !json.AsSpan().SequenceEqual(before))
                changes.Add(new Change(key, json));
        }
        foreach (var key in stored.Keys)
        {
            if (!records.ContainsKey(key))
                changes.Add(new Change(key, null));
        }
        return changes;
    }

    public void Accept(List<Change> changes)
    {
        isInUse = false;
        foreach (var (key, json) in changes)
        {
            if (json != null)
                stored[key] = json;
            else
                stored.Remove(key);
        }
    }

    public void Drop()
    {
        if (isInUse)
            records = null;
        isInUse = false;
    }

    Dictionary<string, T> Open()
    {
        isInUse = true;
        return records ??= stored.ToDictionary(row => row.Key, row => JsonSerializer.Deserialize(row.Value, type)!);
    }
}
