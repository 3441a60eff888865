using System.Runtime.InteropServices;
using System.Text.Json;

namespace Game.Net.Api;

/// <summary>
/// What the game server answers: a common head, records that belong into the local database, and an "extra" part that
/// is the asking screen's own. Each endpoint names the records that it takes over.
/// </summary>
public abstract partial class ApiResponse(params Change[] changes)
{
    JsonElement body, data;
    RecordWriter writer = new([], []);

    /// <summary>0 for success, else one of <see cref="ErrorCode"/>.</summary>
    public int error_cd { get; private set; }

    /// <summary>By this the server is told that the player has seen what the answer has brought; 0 where nothing waits for that.</summary>
    public int ResultNumber => int.TryParse(Part(data, "result_no")?.ToString(), out var number) ? number : 0;

    internal string Timestamp => TextOf("timestamp");

    /// <summary>Texts that the server wants the player to read, in order.</summary>
    internal IEnumerable<string> Messages =>
        Part(data, "error") is { ValueKind: JsonValueKind.Array } errors
            ? errors.EnumerateArray().Select(error => Part(error, "error_message")?.ToString() ?? "").Where(message => message != "")
            : [];

    /// <summary>Where the store has the new version of the game.</summary>
    internal string StoreUrl => Part(data, "store_url")?.ToString() ?? "";

    /// <summary>All records of one kind that the answer brings, for whomever. They are those that the database holds.</summary>
    public List<T> Get<T>(Records<T> kind) where T : class, IModel => kind.In(writer).ToList();

    internal void Read(byte[] answer)
    {
        body = JsonDocument.Parse(answer).RootElement;
        if (body.ValueKind != JsonValueKind.Object)
            throw new JsonException("The answer is no object.");
        error_cd = int.TryParse(TextOf("error_cd"), out var code) ? code : 0;
        data = Part(body, "data") ?? default;
        writer = new RecordWriter(Entries("replace"), Entries("delete"));
        if (Part(data, "extra") is { ValueKind: JsonValueKind.Object } extra)
            ReadExtra(JsonMarshal.GetRawUtf8Value(extra));
    }

    /// <summary>Puts the records where they belong; runs before anybody is told, also for an error.</summary>
    internal void Store()
    {
        Apply(changes);
        // The badges at home count what most deeds change.
        if (ReadData<MemberNotices>("news") is { } news)
            DatabaseUser.CreateAsMyAccount().Register(news);
        OnReceived();
    }

    /// <summary>For what is more than storing records; they are stored by then.</summary>
    protected virtual void OnReceived()
    {
    }

    private protected virtual void ReadExtra(ReadOnlySpan<byte> json)
    {
    }

    protected void Apply(params Change[] changes) => Apply(changes, writer);

    /// <summary>The entry that matters where there can be only one; null if there is none.</summary>
    protected AnswerEntry? First => writer.Replace.FirstOrDefault();

    /// <summary>A part of the answer's data that an endpoint reads by itself.</summary>
    protected T? ReadData<T>(string name) where T : class =>
        Part(data, name) is { ValueKind: JsonValueKind.Object } part ? RecordJson.Read<T>(JsonMarshal.GetRawUtf8Value(part)) : null;

    /// <summary>A text beside the answer's data.</summary>
    protected string TextOf(string name) => Part(body, name)?.ToString() ?? "";

    List<AnswerEntry> Entries(string name) =>
        Part(data, name) is { ValueKind: JsonValueKind.Array } list
            ? list.EnumerateArray().Where(entry => entry.ValueKind == JsonValueKind.Object).Select(entry => new AnswerEntry(entry)).ToList()
            : [];

    static JsonElement? Part(JsonElement whole, string name) =>
        whole.ValueKind == JsonValueKind.Object && whole.TryGetProperty(name, out var part) ? part : null;
}

/// <summary>An answer whose "extra" part the asking screen reads.</summary>
public abstract class ApiResponse<TExtra>(params Change[] changes) : ApiResponse(changes) where TExtra : class, new()
{
    public TExtra extra { get; private set; } = new();

    private protected override void ReadExtra(ReadOnlySpan<byte> json) => extra = RecordJson.Read<TExtra>(json);
}
