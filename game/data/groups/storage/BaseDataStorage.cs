namespace Game.Data;

/// <summary>
/// What a player owns of one kind, each record joined with the master record it refers to. It shows the database as it
/// was at the last <see cref="Reload()"/>.
/// </summary>
public abstract class BaseDataStorage<TMaster, TMember, TData>(DatabaseUser user)
    where TMaster : class, IModel
    where TMember : class, IModel
    where TData : class
{
    readonly Dictionary<string, TData> table = [];

    /// <summary>Changes with every reload, for whoever shows what is here.</summary>
    public int Version { get; private set; }

    public IReadOnlyCollection<TData> All => table.Values;

    /// <summary>Reads everything anew. Before the player's records have arrived nothing changes.</summary>
    public virtual void Reload()
    {
        if (!user.IsData<TMember>())
            return;
        Version++;
        table.Clear();
        foreach (var (id, member) in user.GetAll<TMember>())
            if (Join(member) is { } data)
                table.Add(id, data);
    }

    /// <summary>Reads one record anew; without it the old object stays.</summary>
    public virtual TData? Reload(string id)
    {
        if (user.GetOrNull<TMember>(id) is not { } member || Join(member) is not { } data)
            return null;
        Version++;
        return table[id] = data;
    }

    public List<TData> Reload(List<string> ids) => ids.Select(Reload).OfType<TData>().ToList();

    public virtual TData? SelectById(string id) => table.GetValueOrDefault(id);

    public TData? SelectById(long id) => SelectById(id.ToString());

    public List<TData> MakeDataList() => [.. table.Values];

    protected abstract string GetMasterId(TMember member);

    protected abstract TData MakeData(TMaster master, TMember member);

    TData? Join(TMember member) => user.GetOrNull<TMaster>(GetMasterId(member)) is { } master ? MakeData(master, member) : null;
}
