/*
 * Takes every request from the web host and finds who answers it. The public Answer turns away
 * foreign hosts, lets the fault switch step in, and then has the private Answer match the path's
 * segments. Pages, files and game answers all end in Send, which writes a body or a bare status,
 * while Gateway writes its own responses. What a handler throws is caught in the public Answer, so
 * a failed request ends there with a line in the log.
 */
using Microsoft.AspNetCore.Http;
using Server.Areas;
using Server.Assets;
using Server.Pages;

namespace Server.Http;

/// <summary>Sends each request to the part of the server that its address names.</summary>
sealed class Router(GameServer server, FaultSwitch faults, int ownPort)
{
    readonly Gateway gateway = new(server);
    readonly GameApi api = new(server);
    readonly InfoPages pages = new(server.Master);
    readonly AssetFiles files = new(server.Options.ContentFolder, server.Options.Log);

    public async Task Answer(HttpContext context)
    {
        var path = context.Request.Path.Value!.Trim('/');
        // Stands ahead of everything that logs the path, so a path with control characters never
        // reaches the log.
        if (!MayAsk(context.Request, path))
        {
            context.Response.StatusCode = StatusCodes.Status421MisdirectedRequest;
            return;
        }
        try
        {
            // A fault that returns false has not ended the request, which then gets its usual
            // answer.
            if (faults.Take(path) is { } fault && await fault.Answer(context))
                return;
            await Answer(context, path);
        }
        catch (OperationCanceledException) when (context.RequestAborted.IsCancellationRequested)
        {
            // The client has gone away: nobody waits for this answer.
        }
        catch (Exception failure)
        {
            server.Options.Log($"server: {path} failed: {failure}");
            // Once the headers are out the status is fixed, and setting it would throw again.
            if (!context.Response.HasStarted)
                context.Response.StatusCode = Database.LacksRoom(failure) ? StatusCodes.Status507InsufficientStorage : StatusCodes.Status500InternalServerError;
        }
    }

    /// <summary>
    /// A web page in the player's browser may come here under a name of its own, which it has led to this machine. And no
    /// address of this server has a line break, which would pass for a line of the log.
    /// </summary>
    bool MayAsk(HttpRequest request, string path) =>
        request.Host is { Host: "127.0.0.1" or "localhost" } host && (host.Port ?? 80) == ownPort && !path.Any(char.IsControl);

    /// <summary>
    /// The first arm that fits wins, so narrow ones stand above broad ones: info/book/5 gives
    /// hero-5, not a page named book. If the reader in info/events isn't a number, the address
    /// falls through to the general info arm and shows the same page without touching a player. An
    /// unknown api address with two segments or more goes to the game.
    /// </summary>
    Task Answer(HttpContext context, string path) => path.Split('/') switch
    {
        ["api", "signup"] => gateway.SignUp(context),
        ["api", "login"] => gateway.LogIn(context),
        ["api", "takeover_login"] => gateway.LogInToTakeOver(context),
        ["info", "events", _, _, var reader, ..] when long.TryParse(reader, out var member) => SendNews(context, member),
        ["info", "content_direct", .., var lottery] => SendPage(context, $"lottery-{lottery}"),
        ["info", "book", .., var hero] => SendPage(context, $"hero-{hero}"),
        ["info", "img", _] => Send(context, files.Find(path), StatusCodes.Status404NotFound),
        ["info", var page, _, ..] => SendPage(context, page),
        ["member_auth", _] => SendPage(context, "member"),
        ["master" or "bundle", ..] => Send(context, files.Find(path), StatusCodes.Status404NotFound),
        [_, _, ..] => AnswerGame(context, path),
        _ => Send(context, null, StatusCodes.Status404NotFound),
    };

    Task SendNews(HttpContext context, long member)
    {
        // GameApi.Answer locks the player it finds as well, so the change and its saving don't mix
        // with a game request. An unknown member still gets the page.
        if (server.Players.Find(member) is { } reader)
            lock (reader)
            {
                NoticeBoard.Read(server.Master, reader);
                server.Players.Save(reader);
            }
        return SendPage(context, "events");
    }

    Task SendPage(HttpContext context, string name)
    {
        context.Response.ContentType = "text/html";
        return Send(context, pages.Find(name), StatusCodes.Status404NotFound);
    }

    async Task AnswerGame(HttpContext context, string path)
    {
        var request = context.Request;
        // Without a form the payload becomes empty text, which Payload reads as an object with no
        // fields.
        var form = request.HasFormContentType ? await request.ReadFormAsync(context.RequestAborted) : null;
        // Null comes back only when a log-in is needed, hence the 401 below; a refusal has a body
        // and goes out like any other answer.
        var answer = api.Answer(new GameRequest(
            path, request.Headers["X-TOKEN"].ToString(), request.Headers["X-MST-VERSION"].ToString(), form?["payload"].ToString() ?? "", request.Headers["X-REQUEST"].ToString()));
        context.Response.ContentType = "application/json";
        await Send(context, answer, StatusCodes.Status401Unauthorized);
    }

    static async Task Send(HttpContext context, ReadOnlyMemory<byte>? body, int statusWithout)
    {
        // Null means there is nothing to send; an empty body is still an answer, with length 0.
        if (body == null)
        {
            context.Response.StatusCode = statusWithout;
            return;
        }
        context.Response.ContentLength = body.Value.Length;
        await context.Response.Body.WriteAsync(body.Value, context.RequestAborted);
    }
}
