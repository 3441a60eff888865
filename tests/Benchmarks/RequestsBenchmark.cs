/*
 * Compares the game's request path with a bare HttpClient against the same local server. A
 * temporary registration comes first, because both sides need its member id, and the bare client
 * its token. Each round then times RunGame, which queues all requests and steps the stage until
 * the last answer, and RunBare, which sends them over parallel loops. The field left links RunGame
 * to Wait, which uses it to decide whether time moves on.
 */
using System.Diagnostics;
using Game.App;
using Game.Http;
using Game.Net;
using Game.Net.Api;
using Server;
using MemberRequest = Game.Net.Api.Memberj.Index;

namespace Benchmarks;

/// <summary>A thousand small requests through queue, client, server and database writer, beside a bare client's.</summary>
public sealed class RequestsBenchmark : Benchmark
{
    const int Requests = 1000;
    const int Connections = Http.MaxConnectionCount;
    const int Rounds = 5;

    /// <summary>Requests without an answer.</summary>
    int left = 1;

    public override string Name => "requests";

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("korvid-benchmark-").FullName;
        using var server = LocalServer.Start(new ServerOptions { DataFolder = folder, ContentFolder = ContentFolder, Log = _ => { } });
        // Declared after the server and so disposed before it: the client is gone when the server
        // stops.
        using var stage = new Engine.Stage(new Engine.HeadlessDevice(Path.Combine(folder, "client")));
        ServerCompositor.Use(server.Address);
        SharedObject.Init();
        Wait(stage, done => TemporaryRegistration.Execute(_ => done()));

        var ratios = new List<double>();
        // Both sides run in every round and are divided within it, so a slow spell of the machine
        // tends to touch both.
        for (var round = 0; round < Rounds; round++)
        {
            var ours = Time(() => RunGame(stage));
            var bare = Time(() => RunBare(server.Address).GetAwaiter().GetResult());
            ratios.Add(ours / bare);
            Print("requests_ms", ours, "ms");
            Print("bare_ms", bare, "ms");
        }
        ratios.Sort();
        // With five sorted ratios, index 2 is the median.
        Print("ratio", ratios[Rounds / 2], "times");
    }

    void RunGame(Engine.Stage stage)
    {
        var member = MemberAccount.Instance.GetMemberId();
        Wait(stage, done =>
        {
            // Set before the first Fetch, because Wait and Count both rely on it.
            left = Requests;
            // Passed as both handlers, so an answer of either kind lowers left and the wait can
            // end.
            void Count(ApiResponse answer)
            {
                if (--left == 0)
                    done();
            }
            for (var i = 0; i < Requests; i++)
                MemberRequest.Request.Fetch(ResponseHandling<MemberRequest.Response>.Create(Count, Count), member);
        });
    }

    static async Task RunBare(Uri address)
    {
        using var client = new HttpClient { BaseAddress = address };
        client.DefaultRequestHeaders.Add("X-TOKEN", Authentication.Instance!.Token);
        var path = "memberj/index/" + MemberAccount.Instance.GetMemberId();
        await Task.WhenAll(Enumerable.Range(0, Connections).Select(async _ =>
        {
            // Each loop sends its next request only after the last answer, which keeps at most
            // Connections under way. The share is a whole-number division. An error status throws
            // and ends the run.
            for (var i = 0; i < Requests / Connections; i++)
                await client.GetByteArrayAsync(path).ConfigureAwait(false);
        })).ConfigureAwait(false);
    }

    /// <summary>
    /// The start action gets the callback that ends the loop. Near the end left is the lower bound:
    /// with one answer missing and one request under way, the step is 0. With Connections alone as
    /// the bound, time would run on during the last answers.
    /// </summary>
    void Wait(Engine.Stage stage, Action<Action> start)
    {
        var isDone = false;
        start(() => isDone = true);
        // Time goes on only while the queue has something to start: nothing sleeps, and no request seems to take minutes.
        while (!isDone)
            stage.Step(stage.Background.UnderWay < Math.Min(Connections, left) ? Engine.Clock.FixedDelta : 0);
    }

    static double Time(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
