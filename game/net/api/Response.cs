using System.Runtime.InteropServices;
using System.Text.Json;

namespace Game.Network.Api;

/// <summary>
/// What the game server answers: a common head, records that belong into the local database, and an "extra" part that
/// is the asking screen's own.
/// </summary>
public abstract class Response
{
    JsonElement data;

    /// <summary>0 for success, else one of <see cref="ErrorCode"/>.</summary>
    public int error_cd { get; private set; }

    internal string Timestamp { get; private set; } = "";

    /// <summary>Texts that the server wants the player to read, in order.</summary>
    internal IEnumerable<string> Messages =>
        Part(data, "error") is { ValueKind: JsonValueKind.Array } errors
            ? errors.EnumerateArray().Select(error => TextOf(error, "error_message")).Where(message => message != "")
            : [];

    /// <summary>Where the store has the new version of the game.</summary>
    internal string StoreUrl => TextOf(data, "store_url");

    internal void Read(byte[] body)
    {
        var root = JsonDocument.Parse(body).RootElement;
        if (root.ValueKind != JsonValueKind.Object)
            throw new JsonException("The answer is no object.");
        error_cd = int.TryParse(Part(root, "error_cd")?.ToString(), out var code) ? code : 0;
        Timestamp = Part(root, "timestamp")?.ToString() ?? "";
        data = Part(root, "data") ?? default;
        if (Part(data, "extra") is { } extra)
            ReadExtra(JsonMarshal.GetRawUtf8Value(extra));
    }

    /// <summary>Puts the records where they belong; runs before anybody is told, also for an error.</summary>
    internal void Store() => OnReceived(new RecordWriter(Elements("replace"), Elements("delete")));

    /// <summary>Names the records of the answer that the local database takes over.</summary>
    protected virtual void OnReceived(RecordWriter writer) { }

    private protected virtual void ReadExtra(ReadOnlySpan<byte> json) { }

    /// <summary>A part of the body that an endpoint reads by itself.</summary>
    protected T? ReadData<T>(string name) where T : class =>
        Part(data, name) is { ValueKind: JsonValueKind.Object or JsonValueKind.Array } part
            ? RecordJson.Read<T>(JsonMarshal.GetRawUtf8Value(part))
            : null;

    JsonElement[] Elements(string name) =>
        Part(data, name) is { ValueKind: JsonValueKind.Array } list ? list.EnumerateArray().ToArray() : [];

    static JsonElement? Part(JsonElement whole, string name) =>
        whole.ValueKind == JsonValueKind.Object && whole.TryGetProperty(name, out var part) ? part : null;

    static string TextOf(JsonElement whole, string name) => Part(whole, name)?.ToString() ?? "";
}

/// <summary>An answer whose "extra" part the asking screen reads.</summary>
public abstract class Response<TExtra> : Response where TExtra : class, new()
{
    public TExtra extra { get; private set; } = new();

    private protected override void ReadExtra(ReadOnlySpan<byte> json) => extra = RecordJson.Read<TExtra>(json);
}
