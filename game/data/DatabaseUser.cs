namespace Game.Data;

/// <summary>Reads and writes one member's records in the local database. Records are shared, never copied.</summary>
public readonly struct DatabaseUser
{
    const int LongestNumber = 20;

    readonly string memberId;

    DatabaseUser(string memberId) => this.memberId = memberId;

    static DatabaseManager Database => DatabaseManager.Instance!;

    public static DatabaseUser CreateAsMember(string memberId) => new(memberId);

    /// <summary>The player's own records, and the master data.</summary>
    public static DatabaseUser CreateAsMyAccount() => new(MemberAccount.Instance.GetMemberId());

    public string GetMemberId() => memberId;

    /// <summary>Stores a record under its key, in the place of any other.</summary>
    public void Register<T>(T? record) where T : class, IModel
    {
        if (record != null)
            Database.FindOrCreate<T>(memberId)[record.GetKey()] = record;
    }

    public void Register<T>(List<T> records) where T : class, IModel
    {
        foreach (var record in records)
            Register(record);
    }

    /// <summary>Stores a whole table, by its keys already. From then on it belongs to the database.</summary>
    public void Register<T>(Dictionary<string, T> records) where T : class, IModel
    {
        var present = Database.FindOrCreate<T>(memberId);
        if (present.Count == 0)
        {
            Database.Replace(memberId, records);
            return;
        }
        foreach (var (key, record) in records)
            present[key] = record;
    }

    public bool Unregister<T>(string id) where T : class, IModel => Database.Find<T>(memberId)?.Remove(id) ?? false;

    public void Unregister<T>(List<string> ids) where T : class, IModel
    {
        foreach (var id in ids)
            Unregister<T>(id);
    }

    public void UnregisterAll<T>() where T : class, IModel => Database.Find<T>(memberId)?.Clear();

    public T? GetOrNull<T>(string id) where T : class, IModel =>
        Database.FindOrCreate<T>(memberId).GetValueOrDefault(id);

    public T? GetOrNull<T>(long id) where T : class, IModel
    {
        // Battles ask all the time: the number is never made a text.
        Span<char> key = stackalloc char[LongestNumber];
        id.TryFormat(key, out var length);
        return Database.FindOrCreate<T>(memberId).GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(key[..length], out var record) ? record : null;
    }

    /// <summary>The records of these keys, in their order; keys without a record are left out.</summary>
    public List<T> Get<T>(List<string> ids) where T : class, IModel
    {
        var table = Database.FindOrCreate<T>(memberId);
        return ids.Select(id => table.GetValueOrDefault(id)).OfType<T>().ToList();
    }

    /// <summary>The first record that fits, in the order in which they were stored.</summary>
    public T? Find<T>(Func<T, bool> fits) where T : class, IModel => Database.Find<T>(memberId)?.Values.FirstOrDefault(fits);

    /// <summary>All records of a type by their keys, in a dictionary of the caller's own.</summary>
    public Dictionary<string, T> GetAll<T>() where T : class, IModel =>
        Database.Find<T>(memberId) is { } table ? new(table) : [];

    /// <summary>Whether records of this type were ever stored or asked for.</summary>
    public bool IsData<T>() where T : class, IModel => Database.Find<T>(memberId) != null;
}
