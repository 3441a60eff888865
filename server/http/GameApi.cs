using Server.Areas;

namespace Server.Http;

/// <summary>What a game sends with each request.</summary>
/// <param name="Number">The same when a request is sent again; empty from whoever doesn't number them.</param>
readonly record struct GameRequest(string Path, string Token, string MasterVersion, string Payload, string Number);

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

        var player = logIn?.Member is { } member ? server.Players.Find(member) : null;
        var call = new Call(server, logIn, player, new Payload(request.Payload, segments[2..]), request.MasterVersion);
        lock (player ?? (object)server)
        {
            // A battle's result may also come again from a game that has gone back to the battle.
            var same = Endpoints.Results.Contains(name) ? request.Payload : request.Number;
            return player != null && same != "" && server.LastAnswers.Find(player, same) is { } told ? told : Answer(name, call, same);
        }
    }

    /// <param name="request">By this the answer is found again, if the request has changed something.</param>
    ReadOnlyMemory<byte> Answer(string name, Call call, string request)
    {
        var isKept = false;
        try
        {
            if (call.HasPlayer)
                Stamina.Correct(call.Player.Member, call.Clock.Now);
            FindHandler(name)(call);
            if (call.HasPlayer && call.Player.PreMember.state == Tutorial.CompleteStep)
                call.Answer.News = Home.CountNews(call);
            var answer = call.HasPlayer ? Keep(call, request) : call.Answer.Write(server.Clock.UnixSeconds, null, []);
            isKept = true;
            return answer;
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

    ReadOnlyMemory<byte> Keep(Call call, string request)
    {
        ReadOnlyMemory<byte> answer = default;
        server.Players.Save(call.Player, changed =>
        {
            answer = call.Answer.Write(server.Clock.UnixSeconds, call.Player, changed);
            if (changed.Count > 0 && request != "")
                server.LastAnswers.Keep(call.Player, request, answer);
        });
        return answer;
    }

    Handler FindHandler(string name)
    {
        if (Endpoints.Handlers.TryGetValue(name, out var handler))
            return handler;
        server.Options.Log($"server: {name} has no answer of its own");
        return _ => { };
    }
}
