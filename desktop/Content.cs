using System.IO.Enumeration;
using System.Text.Json;
using System.Text.RegularExpressions;
using Engine;

namespace Desktop;

/// <summary>What the content builder made, found from where the program lies.</summary>
sealed partial class Content
{
    readonly Lazy<List<KeyValuePair<string, string>>> standIns;

    public Content() => standIns = new(ReadStandIns);

    public string Folder { get; } = FindAbove("content/build") ?? throw new HostException("The game's content is missing. Start the game with ./play, which builds it.");

    /// <summary>The built resources and, in a developer's checkout, the demonstration pages.</summary>
    public IResourceStore[] Stores =>
    [
        new FolderStore(Path.Combine(Folder, "builtin"), Path.Combine(Folder, "builtin.txt")),
        .. FindAbove("tests/demo") is { } demo ? [new FolderStore(demo)] : Array.Empty<IResourceStore>(),
    ];

    [GeneratedRegex(@"(\d{1,2})\D*$")]
    private static partial Regex LastDigits { get; }

    /// <summary>What serves in place of a thing that isn't drawn yet.</summary>
    public string? FindStandIn(string path)
    {
        var name = path.ToLowerInvariant();
        var digits = LastDigits.Match(name).Groups[1].Value.PadLeft(2, '0');
        return standIns.Value.Find(pattern => FileSystemName.MatchesSimpleExpression(pattern.Key, name)).Value?.Replace("##", digits);
    }

    /// <summary>A built-in file, for what is needed before there is an engine.</summary>
    public string? FileAt(string name) => Path.Combine(Folder, "builtin", name) is var path && File.Exists(path) ? path : null;

    List<KeyValuePair<string, string>> ReadStandIns()
    {
        var defaults = Path.Combine(Folder, "defaults.json");
        using var patterns = JsonDocument.Parse(File.Exists(defaults) ? File.ReadAllBytes(defaults) : "{}"u8.ToArray());
        return [.. patterns.RootElement.EnumerateObject().Select(pattern => KeyValuePair.Create(pattern.Name, pattern.Value.GetString()!))];
    }

    static string? FindAbove(string name)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Path.Combine(folder.FullName, name) is var path && Directory.Exists(path))
                return path;
        return null;
    }
}
