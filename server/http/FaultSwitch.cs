using System.Text;
using Microsoft.AspNetCore.Http;

namespace Server.Http;

/// <summary>One way in which an answer goes wrong.</summary>
public sealed record Fault
{
    int status = StatusCodes.Status200OK;
    string? body;
    bool cut;
    bool dropped;
    bool lost;
    TimeSpan delay;

    /// <summary>The connection ends without an answer.</summary>
    public static Fault NoAnswer { get; } = new() { dropped = true };

    /// <summary>What was asked for is done, but the connection ends before anybody hears of it.</summary>
    public static Fault LostAnswer { get; } = new() { lost = true };

    public static Fault EmptyBody { get; } = new() { body = "" };

    /// <summary>The connection ends in the middle of the body.</summary>
    public static Fault CutBody { get; } = new() { body = """{"status_cd":200,"error_cd":0,"da""", cut = true };

    public static Fault Status(int code, string body = "") => new() { status = code, body = body };

    public static Fault Body(string text) => new() { body = text };

    /// <summary>An answer that arrives whole and says no.</summary>
    public static Fault Error(int errorCode, string data = "{}") =>
        Body($$"""{"status_cd":200,"error_cd":{{errorCode}},"timestamp":"","data":{{data}}}""");

    /// <summary>The right answer, late.</summary>
    public static Fault Delay(TimeSpan time) => new() { delay = time };

    /// <summary>Returns whether the request has had all the answer it will get.</summary>
    internal async Task<bool> Answer(HttpContext context)
    {
        if (delay > TimeSpan.Zero)
            await Task.Delay(delay, context.RequestAborted);
        if (lost)
            context.Response.OnStarting(() =>
            {
                context.Abort();
                return Task.CompletedTask;
            });
        if (body != null)
        {
            var bytes = Encoding.UTF8.GetBytes(body);
            context.Response.StatusCode = status;
            context.Response.ContentLength = cut ? bytes.Length * 2 : bytes.Length;
            await context.Response.Body.WriteAsync(bytes);
            await context.Response.Body.FlushAsync();
        }
        if (dropped || cut)
            context.Abort();
        return dropped || body != null;
    }
}

/// <summary>Makes chosen requests fail.</summary>
public sealed class FaultSwitch
{
    readonly List<Entry> entries = [];

    /// <summary>Whether every fault has met as many requests as it was set for.</summary>
    public bool AreSpent
    {
        get
        {
            lock (entries)
                return entries.Count == 0;
        }
    }

    sealed record Entry(Fault Fault, string Path)
    {
        public int Times { get; set; }
    }

    /// <summary>The next requests whose path begins so meet the fault; an empty path means all.</summary>
    public void Set(Fault fault, string path = "", int times = 1)
    {
        lock (entries)
            entries.Add(new Entry(fault, path) { Times = times });
    }

    public void Clear()
    {
        lock (entries)
            entries.Clear();
    }

    internal Fault? Take(string path)
    {
        lock (entries)
        {
            var entry = entries.Find(entry => path.StartsWith(entry.Path, StringComparison.Ordinal));
            if (entry != null && --entry.Times == 0)
                entries.Remove(entry);
            return entry?.Fault;
        }
    }
}
