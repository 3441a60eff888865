using Server.Areas;
using Server.Store;

namespace Server.Http;

/// <summary>Finds a request's player and handler, and keeps what the handler changed.</summary>
sealed class GameApi(GameServer server)
{
    /// <summary>Absent when the request needs a new log-in.</summary>
    public ReadOnlyMemory<byte>? Answer(string path, string token, string payload)
    {
        var segments = path.Split('/', StringSplitOptions.RemoveEmptyEntries);
        var name = string.Join('/', segments.Take(2));
        var logIn = server.Accounts.Check(token);
        if (logIn == null && !Endpoints.WithoutLogIn.Contains(name))
            return null;

        if (!Endpoints.Handlers.TryGetValue(name, out var handler))
        {
            server.Options.Log($"server: {name} has no answer of its own");
            handler = _ => { };
        }
        var player = logIn?.Member is { } member ? server.Players.Find(member) : null;
        lock (player ?? (object)server)
            return Answer(handler, logIn, player, payload, segments[2..]);
    }

    ReadOnlyMemory<byte> Answer(Handler handler, Accounts.AccountBook.LogIn? logIn, Player? player, string payload, string[] segments)
    {
        var kept = false;
        try
        {
            var call = new Call(server, logIn, player, Payload.Read(payload, segments));
            handler(call);
            player = call.HasPlayer ? call.Player : null;
            var changed = player != null ? server.Players.Save(player) : [];
            kept = true;
            return call.Answer.Write(server.Clock.UnixSeconds, player, changed);
        }
        catch (Refusal refusal)
        {
            return Http.Answer.WriteRefusal(server.Clock.UnixSeconds, refusal.ErrorCode);
        }
        finally
        {
            if (!kept && player != null)
                Players.Forget(player);
        }
    }
}
