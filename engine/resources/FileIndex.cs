namespace Engine;

/// <summary>Files by their resource path: without ending, letter case ignored.</summary>
sealed class FileIndex
{
    readonly Dictionary<string, List<string>> files = new(StringComparer.OrdinalIgnoreCase);

    public FileIndex(IEnumerable<string> names)
    {
        foreach (var name in names)
            Add(name);
    }

    public void Add(string file)
    {
        var path = PathOf(file);
        if (files.TryGetValue(path, out var there))
            there.Add(file);
        else
            files[path] = [file];
    }

    public IReadOnlyList<string> this[string path] => files.TryGetValue(path, out var found) ? found : [];

    public IEnumerable<string> Paths => files.Keys;

    /// <summary>An ending may have several parts: "Kit.atlas.json" stands at "Kit".</summary>
    static string PathOf(string file)
    {
        var ending = file.IndexOf('.', file.LastIndexOf('/') + 1);
        return ending < 0 ? file : file[..ending];
    }
}
