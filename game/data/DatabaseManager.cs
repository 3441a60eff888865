namespace Game.Data;

/// <summary>
/// The local database: everything the game knows at run time, by member, by type of record and by key. It is filled
/// anew at every start and never saved.
/// </summary>
public sealed class DatabaseManager : SingletonBehaviour<DatabaseManager>
{
    readonly Dictionary<string, Dictionary<Type, IDictionary>> members = [];

    public void Clear() => members.Clear();

    /// <summary>Forgets what was loaded of other players.</summary>
    public void UnregisterExceptMe(string alsoKept = "")
    {
        var me = MemberAccount.Instance.GetMemberId();
        foreach (var member in members.Keys.Where(member => member != me && member != alsoKept).ToList())
            members.Remove(member);
    }

    /// <summary>The member's records of one type; null as long as nobody has stored or asked for one.</summary>
    internal Dictionary<string, T>? Find<T>(string memberId) where T : IModel =>
        members.TryGetValue(memberId, out var tables) && tables.TryGetValue(typeof(T), out var table)
            ? (Dictionary<string, T>)table
            : null;

    internal void Replace<T>(string memberId, Dictionary<string, T> table) where T : IModel => members[memberId][typeof(T)] = table;

    internal Dictionary<string, T> FindOrCreate<T>(string memberId) where T : IModel
    {
        if (Find<T>(memberId) is { } present)
            return present;
        if (!members.TryGetValue(memberId, out var tables))
            members[memberId] = tables = [];
        var table = new Dictionary<string, T>();
        tables[typeof(T)] = table;
        return table;
    }
}
