using Server.Master;

namespace Server.Assets;

/// <summary>The files that a game downloads. A name from outside only chooses among those that are known.</summary>
public sealed class AssetFiles(string contentFolder)
{
    readonly Dictionary<string, string> master = MasterVersions.Tables.Select(MasterVersions.FileName)
        .ToDictionary(name => $"master/{name}", name => Path.Combine(contentFolder, "master", name));

    /// <summary>Absent for a file that this server doesn't have.</summary>
    public ReadOnlyMemory<byte>? Find(string path)
    {
        if (master.TryGetValue(path, out var file) && File.Exists(file))
            return File.ReadAllBytes(file);
        return null;
    }
}
