using System.Text.Json;
using System.Text.Json.Nodes;
using Server;

namespace Tests;

/// <summary>The real server on a folder of its own, and a game that talks to it.</summary>
sealed class TestServer : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("korvid-server-").FullName;
    readonly string content;
    readonly NewPlayer newPlayer;
    string id = Guid.NewGuid().ToString();
    HttpClient client;
    string token = "";
    readonly Noon clock = new();

    public TestServer(NewPlayer newPlayer = NewPlayer.Ready, string? content = null)
    {
        this.content = content ?? BuiltContent.Folder;
        this.newPlayer = newPlayer;
        Local = Start();
        client = new HttpClient { BaseAddress = Local.Address };
    }

    public LocalServer Local { get; private set; }

    public List<string> Log { get; } = [];

    /// <summary>Stands on the requests from now on: the server takes those with the same number for one that is sent again.</summary>
    public string RequestNumber { get; set; } = "";

    /// <summary>The last answer's HTTP status.</summary>
    public int Status { get; private set; }

    /// <summary>The next day one has to log in again.</summary>
    public void SleepTillTomorrow() => Sleep(days: 1);

    public void Sleep(double days)
    {
        clock.Days += days;
        Gateway("api/login", id, "password");
        Ask("entryj/entry");
    }

    public void Restart()
    {
        Local.Dispose();
        client.Dispose();
        Local = Start();
        client = new HttpClient { BaseAddress = Local.Address };
    }

    /// <summary>Signs up, logs in and enters the game.</summary>
    public TestServer Enter()
    {
        Assert.Equal(200, Gateway("api/signup", id, "password"));
        Assert.Equal(200, Gateway("api/login", id, "password"));
        Ask("entryj/entry");
        return this;
    }

    /// <summary>A file as the game downloads it; absent when the server doesn't have it.</summary>
    public byte[]? Download(string path)
    {
        using var answer = client.Send(new HttpRequestMessage(HttpMethod.Get, path));
        using var body = new MemoryStream();
        answer.Content.ReadAsStream().CopyTo(body);
        return answer.IsSuccessStatusCode ? body.ToArray() : null;
    }

    /// <summary>From now on another device asks.</summary>
    public void ChangeDevice()
    {
        id = Guid.NewGuid().ToString();
        Enter();
    }

    /// <summary>The token for the next step; absent when the password is refused.</summary>
    public string? LogInToTakeOver(string player, string password, int action)
    {
        var form = new Dictionary<string, string> { ["payload"] = JsonSerializer.Serialize(new { email = player, password, iAction = action }) };
        using var request = new HttpRequestMessage(HttpMethod.Post, "api/takeover_login") { Content = new FormUrlEncodedContent(form) };
        request.Headers.Add("X-TOKEN", token);
        using var answer = client.Send(request);
        return (string?)JsonNode.Parse(answer.Content.ReadAsStream())!["token"];
    }

    public int Gateway(string path, string id, string password)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, path);
        request.Headers.Add("X-UUID", id);
        request.Headers.Add("X-PASSWORD", password);
        using var answer = client.Send(request);
        if (answer.Headers.TryGetValues("X-Token", out var values))
            token = values.Single();
        return (int)answer.StatusCode;
    }

    /// <summary>The answer's "data". A request that must be refused names its error code.</summary>
    public JsonObject Ask(string path, object? payload = null, int errorCode = 0, string masterVersion = "") =>
        AskRaw(path, JsonSerializer.Serialize(payload ?? new object()), errorCode, masterVersion);

    /// <summary>Any error code will do when none is named.</summary>
    public JsonObject AskRaw(string path, string payload, int? errorCode = 0, string masterVersion = "")
    {
        var form = new Dictionary<string, string> { ["payload"] = payload };
        using var request = new HttpRequestMessage(HttpMethod.Post, path) { Content = new FormUrlEncodedContent(form) };
        request.Headers.Add("X-TOKEN", token);
        request.Headers.Add("X-MST-VERSION", masterVersion);
        request.Headers.Add("X-REQUEST", RequestNumber);
        using var answer = client.Send(request);
        Status = (int)answer.StatusCode;
        using var body = answer.Content.ReadAsStream();
        if (body.Length == 0)
            return [];
        var json = JsonNode.Parse(body)!;
        Assert.Equal(errorCode ?? (int)json["error_cd"]!, (int)json["error_cd"]!);
        return json["data"]!.AsObject();
    }

    LocalServer Start() => LocalServer.Start(new ServerOptions
    {
        DataFolder = Path.Combine(folder, "data"),
        ContentFolder = content,
        NewPlayer = newPlayer,
        Clock = clock,
        // The same dice in every run.
        Random = new Random(1),
        Log = line => { lock (Log) Log.Add(line); },
    });

    public void Dispose()
    {
        client.Dispose();
        Local.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Noon at the server, on a Wednesday at first: no day and no week ends before a test wants it.</summary>
    sealed class Noon : TimeProvider
    {
        public double Days { get; set; }

        public override DateTimeOffset GetUtcNow() => new DateTimeOffset(2025, 6, 4, 12, 0, 0, TimeSpan.FromHours(8)).AddDays(Days);
    }
}
