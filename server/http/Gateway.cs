/*
 * Signs devices up, logs them in and opens the way to a takeover, while the accounts and offers
 * themselves are kept by the GameServer. SignUp and LogIn take id and password from headers and
 * answer with just a status code or a token header. LogInToTakeOver reads a form instead and
 * answers in JSON, with FindPass deciding whether there is a token to give.
 */
using Microsoft.AspNetCore.Http;

namespace Server.Http;

/// <summary>Knows devices, not players: takes them in and gives out the tokens that all other requests carry.</summary>
sealed class Gateway(GameServer server)
{
    const int LinkFromMenu = 1;

    public Task SignUp(HttpContext context)
    {
        var (id, password) = AccountOf(context.Request);
        // Checked before Accounts sees it, so an unusable id gives 400, and 409 is left for a
        // sign-up that Accounts turns down.
        if (!IsAccount(id, password))
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
        else if (!server.Accounts.SignUp(id, password))
            context.Response.StatusCode = StatusCodes.Status409Conflict;
        return Task.CompletedTask;
    }

    public Task LogIn(HttpContext context)
    {
        var (id, password) = AccountOf(context.Request);
        if (IsAccount(id, password) && server.Accounts.LogInWith(id, password) is { } token)
            context.Response.Headers["X-Token"] = token;
        else
            context.Response.StatusCode = StatusCodes.Status401Unauthorized;
        return Task.CompletedTask;
    }

    /// <summary>The first step of moving to another device. The player is named by their number, the rest is a password.</summary>
    public async Task LogInToTakeOver(HttpContext context)
    {
        var form = await context.Request.ReadFormAsync(context.RequestAborted);
        var answer = new JsonObject { ["status_cd"] = 200, ["error_cd"] = 0, ["timestamp"] = server.Clock.UnixSeconds.ToString() };
        if (FindPass(context, new Payload(form["payload"].ToString(), [])) is { } token)
        {
            answer["token"] = token;
        }
        else
        {
            // Set before the body is written, because the status can't change once the response
            // has begun.
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            answer["error"] = "玩家ID或密碼不正確。";
        }
        await context.Response.WriteAsync(answer.ToJsonString(), context.RequestAborted);
    }

    string? FindPass(HttpContext context, Payload payload)
    {
        // Payload parses its JSON at the first field read, so malformed JSON throws in here and
        // not where the payload is made.
        try
        {
            var (player, password) = (payload.Int("email"), payload.Text("password"));
            if (password.Length == 0)
                return null;
            // An absent iAction reads as 0 and so goes to Enter.
            if (payload.Int("iAction") != LinkFromMenu)
                return server.TakeOvers.Enter(player, password);
            // Without a log-in the left side is null, which equals no player, so Offer isn't
            // reached.
            var isOwn = server.Accounts.Check(context.Request.Headers["X-TOKEN"].ToString())?.Member == player;
            return isOwn ? server.TakeOvers.Offer(player, password) : null;
        }
        catch (Refusal)
        {
            return null;
        }
    }

    static (string Id, string Password) AccountOf(HttpRequest request) =>
        (request.Headers["X-UUID"].ToString(), request.Headers["X-PASSWORD"].ToString());

    /// <summary>
    /// A missing header reads as empty text and fails here; 128 characters pass, 129 don't.
    /// </summary>
    static bool IsAccount(string id, string password) => id.Length is > 0 and <= 128 && password.Length is > 0 and <= 128;
}
