using System.Collections.Concurrent;
using Server.Areas;

namespace Server.Http;

/// <summary>What a game sends with each request.</summary>
/// <param name="Number">The same when a request is sent again; empty from whoever doesn't number them.</param>
readonly record struct GameRequest(string Path, string Token, string MasterVersion, string Payload, string Number);

/// <summary>Finds a request's player and handler, and keeps what the handler changed.</summary>
sealed class GameApi(GameServer server)
{
    /// <summary>More requests than a game has on their way at once.</summary>
    const int KeptAnswers = 8;

    /// <summary>
    /// A game whose connection broke sends its request again: it gets the same answer, and nothing is paid or given twice.
    /// Only answers to what has changed something are kept.
    /// </summary>
    readonly ConcurrentDictionary<Player, Queue<(string Request, ReadOnlyMemory<byte> Answer)>> lastAnswers = [];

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
        {
            // A battle's result may also come again from a game that has gone back to the battle.
            var same = Endpoints.Results.Contains(name) ? request.Payload : request.Number;
            if (player == null || same == "")
                return Answer(name, call, out _);
            var last = lastAnswers.GetOrAdd(player, _ => []);
            foreach (var (done, told) in last)
                if (done == same)
                    return told;
            var answer = Answer(name, call, out var hasChanged);
            if (hasChanged)
                last.Enqueue((same, answer));
            if (last.Count > KeptAnswers)
                last.Dequeue();
            return answer;
        }
    }

    ReadOnlyMemory<byte> Answer(string name, Call call, out bool hasChanged)
    {
        hasChanged = false;
        var isKept = false;
        try
        {
            if (call.HasPlayer)
                Stamina.Correct(call.Player.Member, call.Clock.Now);
            FindHandler(name)(call);
            if (call.HasPlayer && call.Player.PreMember.state == Tutorial.CompleteStep)
                call.Answer.News = Home.CountNews(call);
            var changed = call.HasPlayer ? server.Players.Save(call.Player) : [];
            isKept = true;
            hasChanged = changed.Count > 0;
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
