using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Server.Store;

namespace Server.Master;

/// <summary>A table of the game's data, read when it is first asked for.</summary>
public sealed class MasterTable<T>(string contentFolder, string name) where T : class, IRecord
{
    readonly Lazy<Dictionary<string, T>> rows = new(() => Read(Path.Combine(contentFolder, "master", $"{name}.json")));

    public IReadOnlyCollection<T> All => rows.Value.Values;

    public T? Find(string key) => rows.Value.GetValueOrDefault(key);

    public T? Find(long key) => Find(key.ToString());

    static Dictionary<string, T> Read(string path)
    {
        var type = (JsonTypeInfo<T>)RecordJson.Default.GetTypeInfo(typeof(T))!;
        using var file = JsonDocument.Parse(File.ReadAllBytes(path));
        return file.RootElement.GetProperty("master").EnumerateArray().Select(row => row.Deserialize(type)!).ToDictionary(row => row.GetKey());
    }
}
