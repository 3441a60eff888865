using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Loads things by path, without ending and whatever the letter case, and keeps them. Loading works on every thread;
/// a missing or broken thing ends its load with nothing and one log line.
/// </summary>
public sealed class Resources
{
    readonly ConcurrentDictionary<(Type Type, string Path), ResourceEntry> entries = new(new EntryKeyComparer());
    readonly Background background;
    IResourceStore[] stores;
    readonly Lazy<IReadOnlyDictionary<string, string>> constants;

    public Resources(Background background, params IResourceStore[] stores)
    {
        (this.background, this.stores) = (background, stores);
        constants = new(ReadConstants);
    }

    /// <summary>
    /// Values that every template can write as "{name}", such as the colours of the interface: the resource
    /// "Constants", a name and a value a line.
    /// </summary>
    public IReadOnlyDictionary<string, string> Constants => constants.Value;

    /// <summary>
    /// For development: names another path whose content serves where a thing is missing. What it served is kept in
    /// <see cref="Substituted"/>.
    /// </summary>
    public Func<Type, string, string?>? Substitute { get; set; }

    public ConcurrentDictionary<string, string> Substituted { get; } = new();

    /// <summary>Pictures on their way to the graphics card.</summary>
    public UploadQueue Uploads { get; } = new();

    /// <summary>Looks for things in this place before all others; it may come to hold them later.</summary>
    public void AddInFront(IResourceStore store) => stores = [store, .. stores];

    /// <summary>What a folder holds, those below it included, in the order of their names.</summary>
    public IReadOnlyList<string> PathsIn(string folder) =>
        [.. stores.SelectMany(store => store.Paths).Where(path => path.StartsWith(folder + "/", StringComparison.OrdinalIgnoreCase)).Distinct().Order()];

    public bool Exists(string path) => stores.Any(store => store.FilesAt(path).Count > 0);

    public T? Load<T>(string path) where T : EngineObject => (T?)Load(typeof(T), path);

    /// <summary>Loads one named part of what stands at the path, for example a picture of an atlas.</summary>
    public T? Load<T>(string path, string part) where T : EngineObject => (T?)LoadPart(typeof(T), path, part);

    /// <summary>Loads on another thread. What is there already is done at once.</summary>
    public Pending<T> Request<T>(string path) where T : EngineObject =>
        entries.TryGetValue((typeof(T), path), out var entry) && entry.IfLoaded is T loaded
            ? Pending<T>.Of(loaded)
            : background.Run(() => LoadToTheEnd<T>(path));

    async Task<T> LoadToTheEnd<T>(string path) where T : EngineObject
    {
        var loaded = Load<T>(path)!;
        await Uploads.End.ConfigureAwait(false);
        return loaded;
    }

    /// <summary>Loads "path" or, for a part, "path#part".</summary>
    public EngineObject? Load(Type type, string path)
    {
        var hash = path.IndexOf('#');
        if (hash >= 0)
            return LoadPart(type, path[..hash], path[(hash + 1)..]);
        if (!entries.TryGetValue((type, path), out var entry))
            entry = entries.GetOrAdd((type, path), key => new ResourceEntry(() => Read(key.Type, key.Path)));
        return entry.Value;
    }

    /// <summary>Forgets a path; whoever holds the object keeps it.</summary>
    public void Forget(string path)
    {
        foreach (var type in ResourceFormat.Types)
            entries.TryRemove((type, path), out _);
    }

    /// <summary>Lets go of everything that nobody holds any more.</summary>
    public void UnloadUnused()
    {
        foreach (var entry in entries.Values)
            entry.Loosen();
    }

    IReadOnlyDictionary<string, string> ReadConstants()
    {
        if (!Exists("Constants"))
            return new Dictionary<string, string>();
        return Load<TextResource>("Constants")!.Text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Where(line => !line.StartsWith('#'))
            .Select(line => line.Split((char[]?)null, 2, StringSplitOptions.RemoveEmptyEntries))
            .ToDictionary(parts => parts[0], parts => parts[1].Trim());
    }

    EngineObject? LoadPart(Type type, string path, string part)
    {
        var whole = Load(typeof(IResourceParts), path) as IResourceParts;
        var found = whole?.Parts.FirstOrDefault(candidate => candidate.Name == part && type.IsInstanceOfType(candidate));
        if (found is null && whole is not null)
            Log.Warn($"Resource {path} has no {type.Name} \"{part}\".");
        return found;
    }

    EngineObject? Read(Type type, string path)
    {
        var format = ResourceFormat.Of(type);
        var file = Find(format, path, path) ?? FindSubstitute(format, path);
        if (file is null)
        {
            Log.Warn($"Resource {path} ({type.Name}) is missing.");
            return null;
        }
        try
        {
            var loaded = format.Read(file);
            loaded.Name = path[(path.LastIndexOf('/') + 1)..];
            return loaded;
        }
        catch (NeededPartException)
        {
            return null;
        }
        catch (Exception error)
        {
            Log.Error($"Resource {path} ({file.File}) can't be read: {(error.GetBaseException() is TemplateException mistake ? mistake.Message : error)}");
            return null;
        }
    }

    ResourceFile? Find(ResourceFormat format, string path, string servedAs)
    {
        foreach (var store in stores)
            foreach (var file in store.FilesAt(path))
                if (Array.Exists(format.Endings, ending => file.EndsWith(ending, StringComparison.OrdinalIgnoreCase)))
                    return new ResourceFile(this, store, servedAs, file);
        return null;
    }

    ResourceFile? FindSubstitute(ResourceFormat format, string path)
    {
        if (Substitute?.Invoke(format.Type, path) is not { } other || Find(format, other, other) is not { } file)
            return null;
        Substituted[path] = other;
        return file;
    }

    sealed class EntryKeyComparer : IEqualityComparer<(Type Type, string Path)>
    {
        public bool Equals((Type Type, string Path) a, (Type Type, string Path) b) =>
            a.Type == b.Type && a.Path.Equals(b.Path, StringComparison.OrdinalIgnoreCase);

        public int GetHashCode((Type Type, string Path) key) =>
            HashCode.Combine(key.Type, key.Path.GetHashCode(StringComparison.OrdinalIgnoreCase));
    }
}
