using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Server.Master;

/// <summary>A table of the game's data, read when it is first asked for.</summary>
sealed class MasterTable<T>(string contentFolder, string name) where T : class, IRecord
{
    readonly Lazy<Dictionary<string, T>> rows = new(() => Open(contentFolder, name).ToDictionary(row => row.GetKey()));
    readonly Lazy<JsonArray> source = new(() => JsonNode.Parse(File.ReadAllBytes(PathOf(contentFolder, name)))!["master"]!.AsArray());

    public IReadOnlyCollection<T> All => rows.Value.Values;

    /// <summary>The rows with all their fields, as the client knows them. They are copies: an answer may change them.</summary>
    public JsonArray Rows => source.Value.DeepClone().AsArray();

    public T? Find(string key) => rows.Value.GetValueOrDefault(key);

    public T? Find(long key) => Find(key.ToString());

    static List<T> Open(string contentFolder, string name)
    {
        var type = (JsonTypeInfo<T>)RecordJson.Default.GetTypeInfo(typeof(T))!;
        using var file = JsonDocument.Parse(File.ReadAllBytes(PathOf(contentFolder, name)));
        return [.. file.RootElement.GetProperty("master").EnumerateArray().Select(row => row.Deserialize(type)!)];
    }

    static string PathOf(string contentFolder, string name) => Path.Combine(contentFolder, "master", $"{name}.json");
}
