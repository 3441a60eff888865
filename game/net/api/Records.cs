namespace Game.Net.Api;

/// <summary>A kind of record that answers bring, and the key that it stands under there. As a change, it is stored.</summary>
public sealed class Records<T>(string key) where T : class, IModel
{
    public string Key => key;

    /// <summary>The member whom a record names as its owner.</summary>
    public Func<T, string> OwnerOf { get; init; } = _ => "";

    /// <summary>Those of a list that count.</summary>
    public Func<List<T>, IEnumerable<T>> Choose { get; init; } = records => records;

    public static implicit operator Change(Records<T> records) => records.Store;

    /// <summary>All that an answer brings of this kind, for whomever.</summary>
    public IEnumerable<T> In(RecordWriter writer) => writer.Replace.SelectMany(entry => entry.Read<T>(key));

    void Store(RecordWriter writer)
    {
        foreach (var entry in writer.Replace)
            foreach (var record in Choose(entry.Read<T>(key)))
                if (record.GetKey() != "")
                    writer.MemberOf(entry, OwnerOf(record)).Register(record);
    }

    /// <summary>Stores the records in place of all that the member had of this type, also when the answer names none.</summary>
    public void ReplaceAll(RecordWriter writer)
    {
        foreach (var entry in writer.Replace)
            writer.MemberOf(entry).UnregisterAll<T>();
        Store(writer);
    }

    /// <summary>Takes out the records that the answer wants gone.</summary>
    public void Remove(RecordWriter writer)
    {
        foreach (var entry in writer.Delete)
            writer.MemberOf(entry).Unregister<T>(entry.ReadKeys<T>(key));
    }
}
