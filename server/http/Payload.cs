using System.Text.Json;

namespace Server.Http;

/// <summary>What a request carries: the fields of its payload and the path segments behind its address.</summary>
public sealed class Payload
{
    readonly JsonElement fields;
    readonly string[] segments;

    Payload(JsonElement fields, string[] segments)
    {
        this.fields = fields;
        this.segments = segments;
    }

    public static Payload Read(string json, string[] segments)
    {
        try
        {
            var fields = JsonSerializer.Deserialize(json.Length > 0 ? json : "{}", RecordJson.Default.JsonElement);
            Refusal.If(fields.ValueKind != JsonValueKind.Object, ErrorCode.ParametersInvalid);
            return new Payload(fields, segments);
        }
        catch (JsonException)
        {
            throw new Refusal(ErrorCode.ParametersInvalid);
        }
    }

    public string Segment(int index) => index < segments.Length ? segments[index] : "";

    /// <summary>0 when the field is absent. The client sends the same ids as numbers here and as texts there.</summary>
    public int Int(string name) => fields.TryGetProperty(name, out var value) ? ToInt(value) : 0;

    public string Text(string name)
    {
        if (!fields.TryGetProperty(name, out var value))
            return "";
        return value.ValueKind switch
        {
            JsonValueKind.String => value.GetString()!,
            JsonValueKind.Number => value.GetRawText(),
            JsonValueKind.Null => "",
            _ => throw new Refusal(ErrorCode.ParametersInvalid),
        };
    }

    /// <summary>How many of something: from 1 up, so that nobody gains by asking for fewer than none.</summary>
    public int Count(string name)
    {
        var count = Int(name);
        Refusal.If(count is < 1 or > 9999, ErrorCode.ParametersInvalid);
        return count;
    }

    public List<int> Ints(string name) => List(name).ConvertAll(ToInt);

    public List<JsonElement> List(string name)
    {
        if (!fields.TryGetProperty(name, out var value) || value.ValueKind == JsonValueKind.Null)
            return [];
        Refusal.If(value.ValueKind != JsonValueKind.Array, ErrorCode.ParametersInvalid);
        return [.. value.EnumerateArray()];
    }

    public static int ToInt(JsonElement value)
    {
        if (value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number))
            return number;
        if (value.ValueKind == JsonValueKind.String && int.TryParse(value.GetString(), out number))
            return number;
        throw new Refusal(ErrorCode.ParametersInvalid);
    }
}
