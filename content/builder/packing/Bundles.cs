using System.IO.Compression;
using System.IO.Enumeration;
using System.Security.Cryptography;
using System.Text.Json;

namespace Builder.Packing;

/// <summary>
/// Packs built resources as the asset server hands them out: a zip file for each resource path, named by the path in
/// lower case, and lists with the size and the hash of each.
/// </summary>
sealed class Bundles : Step
{
    const string BuiltIn = "builtin/";

    static readonly string[] ListNames = ["START", "TUTORIAL", "ALL"];

    /// <summary>So that the same content always gives the same file, and so the same hash.</summary>
    static readonly DateTimeOffset PackingTime = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    readonly Bundle[] bundles;

    public Bundles(Folders folders, IEnumerable<Step> makers)
    {
        var rules = File.ReadLines(folders.Source("bundles.txt")).Where(line => line is not ("" or ['#', ..]))
            .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
        bundles =
        [
            .. from file in makers.SelectMany(step => step.Outputs)
               where file.StartsWith(BuiltIn)
               group file by PathOf(file) into resource
               let rule = rules.FirstOrDefault(rule => FileSystemName.MatchesSimpleExpression(rule[0], resource.Key))
               where rule != null
               select new Bundle(resource.Key.ToLowerInvariant(), [.. resource], rule[1..]),
        ];
    }

    public override IReadOnlyList<string> Outputs => [.. ListNames.Select(ListFile), .. bundles.Select(bundle => bundle.File)];

    public override IReadOnlyList<string> Sources => ["bundles.txt", "builder/packing"];

    public override IReadOnlyList<string> Needs => [.. bundles.SelectMany(bundle => bundle.Content)];

    public override void Make(Folders folders)
    {
        foreach (var bundle in bundles)
            Pack(folders, bundle);
        foreach (var list in ListNames)
            WriteList(folders, list);
    }

    static string ListFile(string list) => $"lists/Android{list}.json";

    /// <summary>The endings belong to the file, not to the resource.</summary>
    static string PathOf(string file) => file[BuiltIn.Length..file.IndexOf('.', file.LastIndexOf('/'))];

    static void Pack(Folders folders, Bundle bundle)
    {
        using var file = File.Create(folders.Output(bundle.File));
        using var zip = new ZipArchive(file, ZipArchiveMode.Create);
        foreach (var content in bundle.Content)
        {
            // Pictures and sounds are packed already.
            var entry = zip.CreateEntry(Path.GetFileName(content), CompressionLevel.NoCompression);
            entry.LastWriteTime = PackingTime;
            using var stream = entry.Open();
            stream.Write(File.ReadAllBytes(folders.Output(content)));
        }
    }

    void WriteList(Folders folders, string list)
    {
        var entries = bundles.Where(bundle => bundle.Lists.Contains(list)).Select(bundle => Describe(folders, bundle)).ToArray();
        File.WriteAllText(folders.Output(ListFile(list)), JsonSerializer.Serialize(new { version = 1, list = entries, all_data_size = entries.Sum(entry => entry.bytes) }));
    }

    static ListEntry Describe(Folders folders, Bundle bundle)
    {
        var bytes = File.ReadAllBytes(folders.Output(bundle.File));
        return new(bundle.Name, Convert.ToHexStringLower(SHA256.HashData(bytes))[..32], bytes.Length, false);
    }

    sealed record Bundle(string Name, string[] Content, string[] Lists)
    {
        public string File => "bundles/" + Name;
    }

    /// <summary>As the client reads it.</summary>
    sealed record ListEntry(string name, string asset_file_hash, long bytes, bool isDownloadComplete);
}
