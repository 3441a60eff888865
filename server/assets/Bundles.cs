using System.IO.Compression;

namespace Server.Assets;

/// <summary>
/// The bundles: those that the content builder made, and for every other name the game's own resource of that path, or
/// the one that stands in for what isn't drawn yet, packed under the name that was asked for.
/// </summary>
sealed class Bundles(string contentFolder, Action<string> log)
{
    /// <summary>
    /// The folder is listed once, at the first request; files added later are not found until a
    /// restart.
    /// </summary>
    readonly Lazy<Dictionary<string, string>> made = new(() => FindMade(Path.Combine(contentFolder, "bundles")));
    readonly Lazy<ILookup<string, string>> builtIn = new(() => FindBuiltIn(contentFolder));
    readonly StandIns standIns = new(contentFolder);

    public ReadOnlyMemory<byte>? Find(string name)
    {
        if (made.Value.TryGetValue(name, out var file))
            return File.ReadAllBytes(file);
        // A lookup gives an empty sequence for an unknown key, so this doesn't throw.
        var files = builtIn.Value[name].ToList();
        if (files.Count == 0 && standIns.Find(name) is { } standIn)
        {
            log($"server: there is no {name} yet, {standIn} stands in");
            files = [.. builtIn.Value[standIn.ToLowerInvariant()]];
        }
        if (files.Count == 0)
            return null;
        return Pack(name[(name.LastIndexOf('/') + 1)..], files);
    }

    ReadOnlyMemory<byte> Pack(string name, List<string> files)
    {
        using var packed = new MemoryStream();
        using (var zip = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var file in files)
            {
                var content = Path.GetFileName(file);
                // The entry takes the requested name and everything from the file's first dot:
                // hero.atlas.txt asked for as boss becomes boss.atlas.txt. A zip being created
                // allows one open entry at a time, so each is closed before the next.
                using var entry = zip.CreateEntry(name + content[content.IndexOf('.')..], CompressionLevel.NoCompression).Open();
                entry.Write(File.ReadAllBytes(Path.Combine(contentFolder, "builtin", file)));
            }
        }
        // Only after the inner block, since closing the archive writes its directory; leaveOpen
        // keeps the stream usable until here.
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
        // Files that differ only in their endings share a key: Card/Big.atlas.txt and Card/Big.png
        // both fall under card/big. Searching after the last slash keeps a dot in a folder's name
        // from cutting the path short.
        return files.ToLookup(file => file[..file.IndexOf('.', file.LastIndexOf('/') + 1)].ToLowerInvariant());
    }
}
