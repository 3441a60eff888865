using System.IO.Compression;
using System.IO.Enumeration;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Server.Assets;

/// <summary>
/// The bundles: those that the content builder made, and for every other name the game's own resource of that path, or
/// the one that stands in for what isn't drawn yet, packed under the name that was asked for.
/// </summary>
sealed partial class Bundles(string contentFolder)
{
    readonly Lazy<Dictionary<string, string>> made = new(() => FindMade(Path.Combine(contentFolder, "bundles")));
    readonly Lazy<ILookup<string, string>> builtIn = new(() => FindBuiltIn(contentFolder));
    readonly Lazy<List<KeyValuePair<string, string>>> defaults = new(() => ReadDefaults(Path.Combine(contentFolder, "defaults.json")));

    [GeneratedRegex(@"(\d{1,2})\D*$")]
    private static partial Regex LastDigits { get; }

    public ReadOnlyMemory<byte>? Find(string name)
    {
        if (made.Value.TryGetValue(name, out var file))
            return File.ReadAllBytes(file);
        var files = builtIn.Value[name].ToList();
        if (files.Count == 0)
            files = [.. builtIn.Value[FindDefault(name)]];
        if (files.Count == 0)
            return null;
        return Pack(name[(name.LastIndexOf('/') + 1)..], files);
    }

    string FindDefault(string name)
    {
        var standIn = defaults.Value.Find(rule => FileSystemName.MatchesSimpleExpression(rule.Key, name)).Value ?? "";
        var digits = LastDigits.Match(name).Groups[1].Value.PadLeft(2, '0');
        return standIn.Replace("##", digits).ToLowerInvariant();
    }

    ReadOnlyMemory<byte> Pack(string name, List<string> files)
    {
        using var packed = new MemoryStream();
        using (var zip = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var file in files)
            {
                var content = Path.GetFileName(file);
                using var entry = zip.CreateEntry(name + content[content.IndexOf('.')..], CompressionLevel.NoCompression).Open();
                entry.Write(File.ReadAllBytes(Path.Combine(contentFolder, "builtin", file)));
            }
        }
        return packed.ToArray();
    }

    static Dictionary<string, string> FindMade(string folder) => Directory.Exists(folder)
        ? Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(folder, file).Replace(Path.DirectorySeparatorChar, '/'))
        : [];

    static ILookup<string, string> FindBuiltIn(string contentFolder)
    {
        var list = Path.Combine(contentFolder, "builtin.txt");
        var files = File.Exists(list) ? File.ReadAllLines(list) : [];
        return files.ToLookup(file => file[..file.IndexOf('.', file.LastIndexOf('/') + 1)].ToLowerInvariant());
    }

    static List<KeyValuePair<string, string>> ReadDefaults(string path) =>
        File.Exists(path) ? [.. JsonSerializer.Deserialize(File.ReadAllText(path), RecordJson.Default.DictionaryStringString)!] : [];
}
