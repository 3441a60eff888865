/*
 * Holds the rows of one kind as stored JSON and, from the first access on, also as objects that
 * callers may change directly. FindChanges serializes the objects again and compares bytes; then
 * Accept makes the new rows the stored ones, or Drop returns to the old. Load belongs before the
 * first access, because rows loaded later don't reach objects already made.
 */
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Server.Store;

/// <summary>
/// One kind of a player's records. Handlers change the records themselves: what changed is found by comparing
/// them with what is stored.
/// </summary>
sealed class RecordTable<T>(string kind, JsonTypeInfo<T> type, RecordShape shape) : IRecordTable where T : class, IRecord
{
    SortedDictionary<string, byte[]> stored = new(NumbersFirst);
    /// <summary>
    /// Set only between FindChanges and the Accept or Drop that ends it.
    /// </summary>
    SortedDictionary<string, byte[]>? found;
    Dictionary<string, T>? records;
    bool isInUse;

    public string Kind => kind;

    public RecordShape Shape => shape;

    public IReadOnlyCollection<byte[]> Rows => (found ?? stored).Values;

    public IReadOnlyCollection<T> All => Open().Values;

    /// <summary>The only record of a kind that has one.</summary>
    public T? Only => All.FirstOrDefault();

    /// <summary>
    /// Shorter keys come first, so "9" stands before "10", which plain text order would reverse.
    /// </summary>
    static Comparer<string> NumbersFirst { get; } = Comparer<string>.Create((a, b) =>
        a.Length != b.Length ? a.Length.CompareTo(b.Length) : string.CompareOrdinal(a, b));

    public T? Find(string key) => Open().GetValueOrDefault(key);

    public T? Find(long key) => Find(key.ToString());

    /// <summary>Replaces a record with the same key.</summary>
    public T Put(T record) => Open()[record.GetKey()] = record;

    public void Put(JsonElement record) => Put(record.Deserialize(type)!);

    public void Remove(T record) => Open().Remove(record.GetKey());

    public void Clear() => Open().Clear();

    /// <summary>A number that no record has.</summary>
    public int NextNumber() => All.Select(record => int.Parse(record.GetKey())).DefaultIfEmpty(0).Max() + 1;

    public void Load(string key, byte[] json) => stored[key] = json;

    public TableChanges FindChanges()
    {
        var changes = new TableChanges(this, [], []);
        // Without an access since the last Accept or Drop nothing is serialized, and found stays
        // null.
        if (!isInUse)
            return changes;

        found = new(NumbersFirst);
        foreach (var (key, record) in records!)
        {
            var json = found[key] = JsonSerializer.SerializeToUtf8Bytes(record, type);
            if (!stored.TryGetValue(key, out var before) || !json.AsSpan().SequenceEqual(before))
                changes.Written.Add(key, json);
        }
        changes.Removed.AddRange(stored.Keys.Where(key => !records.ContainsKey(key)));
        return changes;
    }

    public void Accept()
    {
        // For an untouched table found is null and the stored rows stay.
        stored = found ?? stored;
        found = null;
        isInUse = false;
    }

    public void Drop()
    {
        // Objects nobody asked for still match the stored rows and are kept; others are made anew
        // by the next Open.
        if (isInUse)
            records = null;
        found = null;
        isInUse = false;
    }

    Dictionary<string, T> Open()
    {
        // Reading counts as use too, since a record handed out can be changed without the table
        // noticing.
        isInUse = true;
        return records ??= stored.ToDictionary(row => row.Key, row => JsonSerializer.Deserialize(row.Value, type)!);
    }
}
