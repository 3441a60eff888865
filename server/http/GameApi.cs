using System.Collections.Concurrent;
using Server.Areas;

namespace Server.Http;

/// <summary>What a game sends with each request.</summary>
readonly record struct GameRequest(string Path, string Token, string MasterVersion, string Payload);

/// <summary>Finds a request's player and handler, and keeps what the handler changed.</summary>
sealed class GameApi(GameServer server)
{
    /// <summary>A game whose connection broke sends its battle's result again: it gets the same answer, and the rewards once.</summary>
    readonly ConcurrentDictionary<Player, (string Payload, ReadOnlyMemory<byte> Answer)> lastResults = [];

    /// <summary>Absent when the request needs a new log-in.</summary>
    public ReadOnlyMemory<byte>? Answer(GameRequest request)
    {
        var segments = request.Path.Split('/', StringSplitOptions.RemoveEmptyEntries);
        var name = string.Join('/', segments.Take(2));
        var logIn = server.Accounts.Check(request.Token);
        if (logIn == null && !Endpoints.WithoutLogIn.Contains(name))
            return null;

        var player = logIn?.Member is { } member ? server.Players.Find(member) : null;
        var call = new Call(server, logIn, player, new Payload(request.Payload, segments[2..]), request.MasterVersion);
        lock (player ?? (object)server)
            return player != null && Endpoints.Results.Contains(name) ? AnswerOnce(name, call, player, request.Payload) : Answer(name, call);
    }

    ReadOnlyMemory<byte> AnswerOnce(string name, Call call, Player player, string payload)
    {
        if (lastResults.TryGetValue(player, out var last) && last.Payload == payload)
            return last.Answer;
        var answer = Answer(name, call);
        lastResults[player] = (payload, answer);
        return answer;
    }

    ReadOnlyMemory<byte> Answer(string name, Call call)
    {
        var isKept = false;
        try
        {
            if (call.HasPlayer)
                Stamina.Correct(call.Player.Member, call.Clock.Now);
            FindHandler(name)(call);
            var changed = call.HasPlayer ? server.Players.Save(call.Player) : [];
            isKept = true;
            return call.Answer.Write(server.Clock.UnixSeconds, call.HasPlayer ? call.Player : null, changed);
        }
        catch (Refusal refusal)
        {
            return call.Answer.WriteRefusal(server.Clock.UnixSeconds, refusal.ErrorCode);
        }
        finally
        {
            if (!isKept && call.HasPlayer)
                Players.Forget(call.Player);
        }
    }

    Handler FindHandler(string name)
    {
        if (Endpoints.Handlers.TryGetValue(name, out var handler))
            return handler;
        server.Options.Log($"server: {name} has no answer of its own");
        return _ => { };
    }
}
