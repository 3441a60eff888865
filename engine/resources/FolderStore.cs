namespace Engine;

/// <summary>Resources as loose files below a folder. A list of them stands beside it, so that nobody walks the folders.</summary>
public sealed class FolderStore : IResourceStore
{
    readonly string folder;
    readonly Lazy<FileIndex> index;

    public FolderStore(string folder, string listFile)
    {
        this.folder = folder;
        index = new(() => new FileIndex(File.ReadLines(listFile)));
    }

    /// <summary>Walks the folder itself: for sources that no list was made of.</summary>
    public FolderStore(string folder)
    {
        this.folder = folder;
        index = new(() => new FileIndex(Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))));
    }

    public IEnumerable<string> Paths => index.Value.Paths;

    public IReadOnlyList<string> FilesAt(string path) => index.Value[path];

    public byte[] Read(string file) => File.ReadAllBytes(Path.Combine(folder, file));
}
