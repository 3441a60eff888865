using Server.Accounts;
using Server.Areas;
using Server.Store;

namespace Server.Http;

/// <summary>What a game sends with each request.</summary>
readonly record struct GameRequest(string Path, string Token, string MasterVersion, string Payload);

/// <summary>Finds a request's player and handler, and keeps what the handler changed.</summary>
sealed class GameApi(GameServer server)
{
    /// <summary>Absent when the request needs a new log-in.</summary>
    public ReadOnlyMemory<byte>? Answer(GameRequest request)
    {
        var segments = request.Path.Split('/', StringSplitOptions.RemoveEmptyEntries);
        var name = string.Join('/', segments.Take(2));
        var logIn = server.Accounts.Check(request.Token);
        if (logIn == null && !Endpoints.WithoutLogIn.Contains(name))
            return null;

        if (!Endpoints.Handlers.TryGetValue(name, out var handler))
        {
            server.Options.Log($"server: {name} has no answer of its own");
            handler = _ => { };
        }
        var player = logIn?.Member is { } member ? server.Players.Find(member) : null;
        lock (player ?? (object)server)
            return Answer(handler, request, segments[2..], logIn, player);
    }

    ReadOnlyMemory<byte> Answer(Handler handler, GameRequest request, string[] segments, AccountBook.LogIn? logIn, Player? player)
    {
        var kept = false;
        try
        {
            var call = new Call(server, logIn, player, Payload.Read(request.Payload, segments), request.MasterVersion);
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
