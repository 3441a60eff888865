/*
 * Turns a requested path into the bytes of a file under the content folder, or null. Find splits
 * the path at its slashes and picks the source by its shape; master tables, lists and banners must
 * match a known name before a file is read, and the remaining bundle paths go to Bundles.
 */
using System.Text;

namespace Server.Assets;

/// <summary>The files that a game downloads. A name from outside only chooses among those that are known.</summary>
sealed class AssetFiles(string contentFolder, Action<string> log)
{
    /// <summary>
    /// Stands for a known list whose file is absent, so the game still gets a list it can parse.
    /// </summary>
    const string EmptyList = """{"version":1,"list":[],"all_data_size":0}""";

    static readonly string[] Lists = ["AndroidSTART.json", "AndroidTUTORIAL.json", "AndroidALL.json"];

    readonly Bundles bundles = new(contentFolder, log);

    /// <summary>
    /// Read from the folder at each use, so a picture added while the server runs is found.
    /// </summary>
    string[] Banners => Directory.GetFiles(Path.Combine(contentFolder, "builtin", "Banner", "Textures"), "*.png");

    /// <summary>Absent for a file that this server doesn't have.</summary>
    public ReadOnlyMemory<byte>? Find(string path) => path.Split('/') switch
    {
        ["master", var name] when MasterVersions.Tables.Select(MasterVersions.FileName).Contains(name) => Read("master", name),
        ["bundle", _, "List", var name] when Lists.Contains(name) => Read("lists", name) ?? Encoding.UTF8.GetBytes(EmptyList),
        ["bundle", _, "Android", .. var name] => bundles.Find(string.Join('/', name)),
        ["info", "img", var name] when Banners.FirstOrDefault(banner => Path.GetFileName(banner) == name) is { } banner => File.ReadAllBytes(banner),
        _ => null,
    };

    ReadOnlyMemory<byte>? Read(string folder, string name)
    {
        var path = Path.Combine(contentFolder, folder, name);
        if (File.Exists(path))
            return File.ReadAllBytes(path);
        return null;
    }
}
