using Microsoft.AspNetCore.Http;
using Server.Assets;

namespace Server.Http;

/// <summary>Sends each request to the part of the server that its address names.</summary>
sealed class Router(GameServer server, FaultSwitch faults)
{
    readonly GameApi api = new(server);
    readonly AssetFiles files = new(server.Options.ContentFolder);

    public async Task Answer(HttpContext context)
    {
        var path = context.Request.Path.Value!.Trim('/');
        try
        {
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
            if (!context.Response.HasStarted)
                context.Response.StatusCode = StatusCodes.Status500InternalServerError;
        }
    }

    Task Answer(HttpContext context, string path) => path.Split('/') switch
    {
        ["api", "signup"] => SignUp(context),
        ["api", "login"] => LogIn(context),
        ["master" or "bundle", ..] => Send(context, files.Find(path), StatusCodes.Status404NotFound),
        [_, _, ..] => AnswerGame(context, path),
        _ => Send(context, null, StatusCodes.Status404NotFound),
    };

    Task SignUp(HttpContext context)
    {
        var (id, password) = AccountOf(context.Request);
        if (!IsAccount(id, password))
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
        else if (!server.Accounts.SignUp(id, password))
            context.Response.StatusCode = StatusCodes.Status409Conflict;
        return Task.CompletedTask;
    }

    Task LogIn(HttpContext context)
    {
        var (id, password) = AccountOf(context.Request);
        if (IsAccount(id, password) && server.Accounts.LogInWith(id, password) is { } token)
            context.Response.Headers["X-Token"] = token;
        else
            context.Response.StatusCode = StatusCodes.Status401Unauthorized;
        return Task.CompletedTask;
    }

    static (string Id, string Password) AccountOf(HttpRequest request) =>
        (request.Headers["X-UUID"].ToString(), request.Headers["X-PASSWORD"].ToString());

    static bool IsAccount(string id, string password) => id.Length is > 0 and <= 128 && password.Length is > 0 and <= 128;

    async Task AnswerGame(HttpContext context, string path)
    {
        var request = context.Request;
        var form = request.HasFormContentType ? await request.ReadFormAsync(context.RequestAborted) : null;
        var answer = api.Answer(new GameRequest(
            path, request.Headers["X-TOKEN"].ToString(), request.Headers["X-MST-VERSION"].ToString(), form?["payload"].ToString() ?? ""));
        context.Response.ContentType = "application/json";
        await Send(context, answer, StatusCodes.Status401Unauthorized);
    }

    static async Task Send(HttpContext context, ReadOnlyMemory<byte>? body, int statusWithout)
    {
        if (body == null)
        {
            context.Response.StatusCode = statusWithout;
            return;
        }
        context.Response.ContentLength = body.Value.Length;
        await context.Response.Body.WriteAsync(body.Value, context.RequestAborted);
    }
}
