namespace Engine;

/// <summary>Resources as loose files below a folder. A list of them stands beside it, so that nobody walks the folders.</summary>
public sealed class FolderStore : IResourceStore
{
    readonly string folder;
    readonly FileIndex index;

    public FolderStore(string folder, string listFile)
    {
        this.folder = folder;
        index = new FileIndex(File.ReadLines(listFile));
    }

    /// <summary>Walks the folder itself: for sources that no list was made of.</summary>
    public FolderStore(string folder)
    {
        this.folder = folder;
        index = new FileIndex(Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/')));
    }

    public IEnumerable<string> Paths => index.Paths;

    public IReadOnlyList<string> FilesAt(string path) => index[path];

    public byte[] Read(string file) => File.ReadAllBytes(Path.Combine(folder, file));
}
