using System.Net;
using System.Net.Sockets;
using System.Text;
using Game.App;
using Game.Http;
using Tests;

namespace Game.Net.Api;

/// <summary>The game's services before a server that answers everything with one body and remembers what it was asked.</summary>
sealed class RecordedServer : IDisposable
{
    /// <summary>The member who plays.</summary>
    public const string Me = "7";

    readonly TestStage stage = new();
    readonly HttpListener listener;
    readonly List<string> asked = [];

    public RecordedServer()
    {
        listener = Listen();
        _ = Answer();
        ServerCompositor.Use(new Uri(listener.Prefixes.Single()));
        SharedObject.Init();
        Forget();
    }

    public string Body { get; set; } = "{}";

    public int Status { get; set; } = 200;

    public List<string> LogLines => stage.LogLines;

    /// <summary>Asks, lets the answer do its work, and returns what the server saw.</summary>
    public string Ask(Action fetch)
    {
        lock (asked)
            asked.Clear();
        fetch();
        stage.StepUntil(() => asked.Count > 0 && stage.Background.UnderWay == 0);
        stage.Step(frames: 2);
        return asked[0];
    }

    public void Ask(Action fetch, string data, int errorCode = 0)
    {
        Body = $$"""{"error_cd":{{errorCode}},"data":{{data}}}""";
        Ask(fetch);
    }

    /// <summary>The player as new as on the first day.</summary>
    public void Forget()
    {
        DatabaseManager.Instance!.Clear();
        MemberAccount.Reset(Me);
    }

    public void Dispose()
    {
        stage.Dispose();
        listener.Close();
    }

    async Task Answer()
    {
        while (listener.IsListening)
        {
            var context = await listener.GetContextAsync();
            var line = Describe(context.Request);
            lock (asked)
                asked.Add(line);
            context.Response.StatusCode = Status;
            context.Response.Close(Encoding.UTF8.GetBytes(Body), willBlock: false);
        }
    }

    static string Describe(HttpListenerRequest request)
    {
        using var reader = new StreamReader(request.InputStream);
        var form = WebUtility.UrlDecode(reader.ReadToEnd()).Replace("payload=", "");
        return $"{request.HttpMethod} {request.RawUrl![1..]} {form}".TrimEnd();
    }

    /// <summary>Somebody else may take a free port first: then the next one is tried.</summary>
    static HttpListener Listen()
    {
        while (true)
        {
            var listener = new HttpListener { Prefixes = { $"http://127.0.0.1:{FreePort()}/" } };
            try
            {
                listener.Start();
                return listener;
            }
            catch (HttpListenerException)
            {
                listener.Close();
            }
        }
    }

    static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
