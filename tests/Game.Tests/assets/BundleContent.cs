/*
 * Writes to a temporary folder what an asset server hands out: zipped bundles, master data and
 * lists that name bundles with hash and size. Put keeps the packed bytes in memory as well, and
 * List describes those, so a list shows only what was put before it was written. Dispose deletes
 * the folder with everything in it.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Tests;

/// <summary>A folder of small bundles for an asset server, each with one text.</summary>
sealed class BundleContent : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("korvid-content-");
    /// <summary>
    /// Sorted by name, so the order of the Put calls does not change a list.
    /// </summary>
    readonly SortedDictionary<string, byte[]> bundles = [];

    public string Folder => folder.FullName;

    /// <summary>Adds a bundle, or puts another in its place.</summary>
    public void Put(string name, string text)
    {
        // The text is named after the last part of the bundle's name: ui/icons/lamp holds
        // lamp.txt. Without a slash LastIndexOf gives -1, and the whole name is taken.
        bundles[name] = Pack(name[(name.LastIndexOf('/') + 1)..], text);
        Write("bundles/" + name, bundles[name]);
    }

    /// <summary>Adds the game's own master data.</summary>
    public void AddMasterData()
    {
        var built = Path.Combine(BuiltContent.Folder, "master");
        foreach (var file in Directory.EnumerateFiles(built, "*", SearchOption.AllDirectories))
            Write(Path.Combine("master", Path.GetRelativePath(built, file)), File.ReadAllBytes(file));
    }

    public void ChangeMasterData(int table, string text, string newText)
    {
        var file = $"master/data{table}.json";
        // Every occurrence in the table is replaced. The table must have been added before, or
        // reading it throws.
        Write(file, Encoding.UTF8.GetBytes(File.ReadAllText(Path.Combine(Folder, file)).Replace(text, newText)));
    }

    /// <summary>Lists everything under a key, and whatever else is named.</summary>
    public void List(string key, params string[] further)
    {
        // The further names are described with 0 bytes and need no bundle in the folder, so a list
        // can promise what is not there.
        var list = bundles.Select(bundle => Describe(bundle.Key, bundle.Value)).Concat(further.Select(name => Describe(name, [])));
        Write($"lists/Android{key}.json", Encoding.UTF8.GetBytes(JsonSerializer.Serialize(new { version = 1, list })));
    }

    public void Dispose() => folder.Delete(recursive: true);

    /// <summary>
    /// The hash is the first 32 of the 64 hex digits of the SHA-256.
    /// </summary>
    static object Describe(string name, byte[] content) =>
        new { name, asset_file_hash = Convert.ToHexStringLower(SHA256.HashData(content))[..32], bytes = content.Length };

    static byte[] Pack(string name, string text)
    {
        using var packed = new MemoryStream();
        // The archive writes its directory when it is disposed, so this block must end before the
        // bytes are taken. leaveOpen keeps the memory stream usable until then.
        using (var zip = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
        using (var entry = new StreamWriter(zip.CreateEntry(name + ".txt").Open()))
            entry.Write(text);
        return packed.ToArray();
    }

    void Write(string path, byte[] content)
    {
        var file = Path.Combine(Folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, content);
    }
}
