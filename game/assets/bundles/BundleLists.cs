using System.Text.Json;

namespace Game.Assets;

/// <summary>The lists of what the asset server offers. A copy of each on this machine remembers what was downloaded of it.</summary>
sealed class BundleLists(SubdivisionABManager files)
{
    readonly Dictionary<string, BundleAttribute.List> lists = [];
    readonly Dictionary<string, BundleAttribute> offers = new(StringComparer.OrdinalIgnoreCase);
    readonly string folder = Live.Device.DataFolder;

    /// <summary>What the latest list says of a bundle; null when none names it.</summary>
    public BundleAttribute? Find(string bundle) => offers.GetValueOrDefault(bundle);

    public BundleAttribute.List? Get(string key) => lists.GetValueOrDefault(key);

    public void Forget(string key) => lists.Remove(key);

    public void Take(string key, BundleAttribute.List list)
    {
        lists[key] = list;
        offers.Clear();
        foreach (var bundle in lists.Values.SelectMany(list => list.list))
            offers[bundle.name] = bundle;
    }

    public void Save(string key)
    {
        if (Get(key) is { } list)
            Write(key, list);
    }

    public static string FileOf(string key) => $"Android{key}.json";

    /// <summary>Reads a list as it arrives, and finds out which of its bundles are here. Runs beside the game.</summary>
    public BundleAttribute.List Read(string key, byte[] content)
    {
        var list = RecordJson.Read<BundleAttribute.List>(content);
        foreach (var bundle in list.list.Where(bundle => !SubdivisionABManager.IsName(bundle.name)))
            Log.Error($"The list {key} names \"{bundle.name}\", which can't be a bundle.");
        list.list.RemoveAll(bundle => !SubdivisionABManager.IsName(bundle.name));

        var downloaded = ReadCopy(key).ToHashSet();
        foreach (var bundle in list.list)
            bundle.isDownloadComplete = downloaded.Contains((bundle.name, bundle.asset_file_hash)) && files.IsExistFile(bundle.name) || files.IsWhole(bundle);
        Write(key, list);
        return list;
    }

    IEnumerable<(string Name, string Hash)> ReadCopy(string key)
    {
        var path = Path.Combine(folder, FileOf(key));
        try
        {
            return File.Exists(path)
                ? RecordJson.Read<BundleAttribute.List>(File.ReadAllBytes(path)).list.Where(bundle => bundle.isDownloadComplete).Select(bundle => (bundle.name, bundle.asset_file_hash))
                : [];
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            return [];
        }
    }

    void Write(string key, BundleAttribute.List list)
    {
        var (path, content) = (Path.Combine(folder, FileOf(key)), RecordJson.WriteUtf8(list).ToArray());
        WholeFile.Try(path, () => WholeFile.Write(path, file => file.Write(content), isPrecious: false));
    }
}
