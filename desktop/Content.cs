using Engine;

namespace Desktop;

/// <summary>What the content builder made, found from where the program lies.</summary>
sealed class Content
{
    public string Folder { get; } = FindAbove("content/build") ?? throw new HostException("The game's content is missing. Start the game with ./play, which builds it.");

    /// <summary>The built resources and, in a developer's checkout, the demonstration pages.</summary>
    public IResourceStore[] Stores =>
    [
        new FolderStore(Path.Combine(Folder, "builtin"), Path.Combine(Folder, "builtin.txt")),
        .. FindAbove("tests/demo") is { } demo ? [new FolderStore(demo)] : Array.Empty<IResourceStore>(),
    ];

    /// <summary>A built-in file, for what is needed before there is an engine.</summary>
    public string? FileAt(string name) => Path.Combine(Folder, "builtin", name) is var path && File.Exists(path) ? path : null;

    static string? FindAbove(string name)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Path.Combine(folder.FullName, name) is var path && Directory.Exists(path))
                return path;
        return null;
    }
}
