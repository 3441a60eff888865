using System.Text;
using Microsoft.AspNetCore.Http;

namespace Server.Http;

/// <summary>Sends each request to the part of the server that its address names.</summary>
sealed class Router(GameServer server, FaultSwitch faults)
{
    readonly GameApi api = new(server);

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

    async Task Answer(HttpContext context, string path)
    {
        var header = context.Request.Headers;
        switch (path)
        {
            case "api/signup":
                context.Response.StatusCode = SignUp(header["X-UUID"].ToString(), header["X-PASSWORD"].ToString());
                break;
            case "api/login":
                LogIn(context, header["X-UUID"].ToString(), header["X-PASSWORD"].ToString());
                break;
            default:
                await AnswerGame(context, path);
                break;
        }
    }

    int SignUp(string id, string password)
    {
        if (!IsAccount(id, password))
            return StatusCodes.Status400BadRequest;
        return server.Accounts.SignUp(id, password) ? StatusCodes.Status200OK : StatusCodes.Status409Conflict;
    }

    void LogIn(HttpContext context, string id, string password)
    {
        if (IsAccount(id, password) && server.Accounts.LogInWith(id, password) is { } token)
            context.Response.Headers["X-Token"] = token;
        else
            context.Response.StatusCode = StatusCodes.Status401Unauthorized;
    }

    static bool IsAccount(string id, string password) => id.Length is > 0 and <= 128 && password.Length is > 0 and <= 128;

    async Task AnswerGame(HttpContext context, string path)
    {
        if (!path.Contains('/'))
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        var request = context.Request;
        var form = request.HasFormContentType ? await request.ReadFormAsync(context.RequestAborted) : null;
        var answer = api.Answer(path, request.Headers["X-TOKEN"].ToString(), form?["payload"].ToString() ?? "");
        if (answer == null)
        {
            context.Response.StatusCode = StatusCodes.Status401Unauthorized;
            return;
        }
        context.Response.ContentType = "application/json";
        context.Response.ContentLength = answer.Value.Length;
        await context.Response.Body.WriteAsync(answer.Value, context.RequestAborted);
    }
}
