using System.Collections.Concurrent;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text.RegularExpressions;

namespace Game.Assets;

/// <summary>
/// The bundles on this machine, a zip file each. What is in an open one is loaded by its path like anything else. Files
/// are read and written on other threads.
/// </summary>
public sealed partial class SubdivisionABManager : SingletonBehaviour<SubdivisionABManager>, IResourceStore
{
    readonly ConcurrentDictionary<string, string[]> open = new(StringComparer.OrdinalIgnoreCase);
    string folder = "";
    Resources resources = null!;

    // Names come from a server and become files: they must not lead elsewhere.
    [GeneratedRegex(@"^(\w[\w .-]*/)*\w[\w .-]*$")]
    private static partial Regex GoodName { get; }

    public static bool IsName(string bundle) => GoodName.IsMatch(bundle);

    public bool IsExistFile(string bundle) => IsName(bundle) && File.Exists(PathOf(bundle));

    public IReadOnlyList<string> FilesAt(string path) => open.TryGetValue(path, out var files) ? files : [];

    public byte[] Read(string file)
    {
        var name = file.LastIndexOf('/') + 1;
        using var bundle = new ZipStore(File.OpenRead(PathOf(file[..file.IndexOf('.', name)])));
        return bundle.Read(file[name..]);
    }

    /// <summary>Whether the very file that the server offers lies here.</summary>
    internal bool IsWhole(BundleAttribute offered)
    {
        var file = new FileInfo(PathOf(offered.name));
        return file.Exists && file.Length == offered.bytes && IsOf(offered, File.ReadAllBytes(file.FullName));
    }

    /// <summary>Keeps a bundle that has just arrived.</summary>
    /// <param name="offered">What the server's list says of it, if one names it.</param>
    /// <exception cref="InvalidDataException">It is not what was offered, or no bundle at all.</exception>
    internal void Store(string bundle, byte[] content, BundleAttribute? offered)
    {
        if (offered != null && !IsOf(offered, content))
            throw new InvalidDataException("It is not the file that the server's list names.");
        using (var files = new ZipArchive(new MemoryStream(content)))
            if (files.Entries.Count == 0)
                throw new InvalidDataException("There is nothing in it.");
        var path = PathOf(bundle);
        MakeFolder(Path.GetDirectoryName(path)!);
        // Each thread writes in a folder of its own: in a common one they would wait for each other.
        var workshop = MakeFolder(Path.Combine(folder, ".new", Environment.CurrentManagedThreadId.ToString()));
        // A file that a power cut has spoiled is found out when it is opened, and fetched again.
        WholeFile.Write(path, file => file.Write(content), isPrecious: false, Path.Combine(workshop, "bundle"));
    }

    /// <summary>Makes what is in a bundle loadable. Returns false for a damaged one, which is thrown away.</summary>
    internal bool Open(string bundle)
    {
        var path = PathOf(bundle);
        var name = bundle.LastIndexOf('/') + 1;
        try
        {
            using var files = new ZipStore(File.OpenRead(path));
            open[bundle] = [.. files.FilesAt(bundle[name..]).Select(file => bundle[..name] + file)];
        }
        catch (InvalidDataException error)
        {
            Log.Error($"Bundle {bundle} is damaged: {error.Message}");
            File.Delete(path);
            return false;
        }
        resources.Forget(bundle);
        return true;
    }

    internal void Close(string bundle)
    {
        if (open.TryRemove(bundle, out _))
            resources.Forget(bundle);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        folder = Path.Combine(Live.Device.DataFolder, "GameData");
        resources = Live.Resources;
        resources.AddInFront(this);
    }

    static bool IsOf(BundleAttribute offered, byte[] content) =>
        content.Length == offered.bytes && Convert.ToHexStringLower(SHA256.HashData(content).AsSpan(0, 16)) == offered.asset_file_hash;

    // Asking first is much quicker than making it once more.
    static string MakeFolder(string path) => Directory.Exists(path) ? path : Directory.CreateDirectory(path).FullName;

    /// <summary>A folder for the first part of the name, and in it one file for the whole.</summary>
    string PathOf(string bundle)
    {
        if (!IsName(bundle))
            throw new InvalidDataException($"\"{bundle}\" is no name of a bundle.");
        var name = bundle.ToLowerInvariant();
        var slash = name.IndexOf('/');
        return Path.Combine(folder, slash < 0 ? "" : name[..slash], name.Replace('/', '_'));
    }
}
