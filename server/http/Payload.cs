using System.Text.Json;

namespace Server.Http;

/// <summary>What a request carries: the fields of its payload and the path segments behind its address.</summary>
sealed class Payload(string json, string[] segments)
{
    const int LargestCount = 9999;

    readonly Lazy<JsonElement> fields = new(() => Read(json));

    public string Segment(int index) => index < segments.Length ? segments[index] : "";

    /// <summary>0 when the field is absent. The client sends the same ids as numbers here and as texts there.</summary>
    public int Int(string name) => fields.Value.TryGetProperty(name, out var value) ? ToInt(value) : 0;

    public string Text(string name) => fields.Value.TryGetProperty(name, out var value) ? ToText(value) : "";

    /// <summary>How many of something: from 1 up, so that nobody gains by asking for fewer than none.</summary>
    public int Count(string name)
    {
        var count = Int(name);
        Refusal.If(count is < 1 or > LargestCount, ErrorCode.ParametersInvalid);
        return count;
    }

    public List<long> Longs(string name) =>
        Texts(name).ConvertAll(text => long.TryParse(text, out var number) ? number : throw new Refusal(ErrorCode.ParametersInvalid));

    public List<int> Ints(string name) => List(name).ConvertAll(ToInt);

    public List<string> Texts(string name) => List(name).ConvertAll(ToText);

    public List<JsonElement> List(string name)
    {
        if (!fields.Value.TryGetProperty(name, out var value) || value.ValueKind == JsonValueKind.Null)
            return [];
        Refusal.If(value.ValueKind != JsonValueKind.Array, ErrorCode.ParametersInvalid);
        return [.. value.EnumerateArray()];
    }

    public static string ToText(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.String => value.GetString()!,
        JsonValueKind.Number => value.GetRawText(),
        JsonValueKind.Null => "",
        _ => throw new Refusal(ErrorCode.ParametersInvalid),
    };

    public static int ToInt(JsonElement value)
    {
        if (value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number))
            return number;
        if (value.ValueKind == JsonValueKind.String && int.TryParse(value.GetString(), out number))
            return number;
        throw new Refusal(ErrorCode.ParametersInvalid);
    }

    static JsonElement Read(string json)
    {
        try
        {
            var fields = JsonSerializer.Deserialize(json.Length > 0 ? json : "{}", RecordJson.Default.JsonElement);
            Refusal.If(fields.ValueKind != JsonValueKind.Object, ErrorCode.ParametersInvalid);
            return fields;
        }
        catch (JsonException)
        {
            throw new Refusal(ErrorCode.ParametersInvalid);
        }
    }
}
