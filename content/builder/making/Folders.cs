namespace Builder;

/// <summary>Where sources are read and results are written.</summary>
public sealed record Folders(string Content, string Build)
{
    /// <summary>The program is built into many folders, always inside the repository.</summary>
    public static Folders Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, "content");
            if (Directory.Exists(Path.Combine(content, "builder")))
                return new Folders(content, Path.Combine(content, "build"));
        }
        throw new DirectoryNotFoundException("The builder must stand inside the repository: no folder content/builder above " + AppContext.BaseDirectory);
    }

    public string Source(string path) => Path.Combine(Content, path);

    /// <summary>A file of an npm package.</summary>
    public string Package(string path) => Path.Combine(Content, "node_modules", path);

    /// <summary>Where an output belongs; its folder is there.</summary>
    public string Output(string path)
    {
        var file = Path.Combine(Build, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        return file;
    }
}
