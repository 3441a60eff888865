using System.Runtime.InteropServices;
using System.Text.Json;

namespace Game.Net.Api;

/// <summary>The part of an answer that belongs to one member: records by their keys.</summary>
public sealed class AnswerEntry(JsonElement json)
{
    readonly Dictionary<string, object> known = [];

    /// <summary>Null when the entry names nobody: then it is the player's.</summary>
    public string? Member => TextOf("t_member_id");

    public string? TextOf(string key) => json.TryGetProperty(key, out var value) ? value.ToString() : null;

    /// <summary>Whether there is a list under a key, be it an empty one.</summary>
    public bool Has(string key) => json.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.Array;

    /// <summary>The records under a key, be it a list or a single one. Whoever asks again gets the same ones.</summary>
    public List<T> Read<T>(string key) where T : class, IModel
    {
        if (!known.TryGetValue(key, out var records))
            known[key] = records = ReadList<T>(key);
        return (List<T>)records;
    }

    /// <summary>The keys of records that are to go; some answers list the records themselves.</summary>
    public List<string> ReadKeys<T>(string key) where T : class, IModel =>
        Has(key) ? json.GetProperty(key).EnumerateArray().Select(KeyOf<T>).ToList() : [];

    /// <summary>The whole entry as one record.</summary>
    public T ReadAs<T>() where T : class => Read<T>(json);

    List<T> ReadList<T>(string key) where T : class, IModel
    {
        if (Has(key))
            return Read<List<T>>(json.GetProperty(key));
        return json.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.Object ? [Read<T>(value)] : [];
    }

    static string KeyOf<T>(JsonElement value) where T : class, IModel =>
        value.ValueKind == JsonValueKind.Object ? Read<T>(value).GetKey() : value.ToString();

    static T Read<T>(JsonElement value) where T : class => RecordJson.Read<T>(JsonMarshal.GetRawUtf8Value(value));
}
