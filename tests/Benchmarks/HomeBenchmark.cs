/*
 * Measures the way from the title to the home screen, and then the frames of home itself. SignUp
 * first lets a separate process of the game prepare the data folder; then a local server and a
 * hidden host run on it. Each stage of the run hands host.Run a condition that is asked again
 * until it holds. Watch covers the wait after the tap, Settle lets frames pass unmeasured, and
 * Walk takes time and memory per frame.
 */
using System.Diagnostics;
using System.Numerics;
using System.Reflection;
using Game.Http;
using Server;
using Server.Assets;

namespace Benchmarks;

/// <summary>
/// How smoothly one comes home: the frames from the tap on the title, with everything downloaded, until home takes a tap.
/// Then what a frame takes while its people walk about.
/// </summary>
public sealed class HomeBenchmark : Benchmark
{
    const int SettlingFrames = 300, WalkingFrames = 1200;

    static readonly TimeSpan Look = TimeSpan.FromSeconds(3);

    public override string Name => "home";

    public override void Run()
    {
        var data = Directory.CreateTempSubdirectory("korvid-home-");
        // The other process has ended before the server and the host below open the same folder.
        SignUp(data.FullName);
        Assembly.Load("Productions");
        var resources = new FolderStore(Path.Combine(ContentFolder, "builtin"), Path.Combine(ContentFolder, "builtin.txt"));
        using (var server = LocalServer.Start(new ServerOptions { DataFolder = Path.Combine(data.FullName, "server"), ContentFolder = ContentFolder, Log = _ => { } }))
        using (var host = new Host(new HostOptions { Title = "home", DataFolder = data.FullName, WindowSize = new Vector2(48, 80), IsHidden = true }, resources))
        {
            var standIns = new StandIns(ContentFolder);
            host.Stage.Resources.Substitute = (_, path) => standIns.Find(path);
            ServerCompositor.Use(server.Address);
            host.Stage.Scenes.Change(SceneList.BOOT);
            var view = new ScreenView(host.Stage);
            host.Run(() => CanTap(view, "TapToStartButton"));
            LookAtTitle(host);
            var start = new ScriptPlayer(host.Stage, Script.Parse("tap TapToStartButton"), data.FullName);
            // Watching starts only once the script has made its tap.
            host.Run(() => start.IsDone);
            // The arrival is recognized by the present button: home counts as reached when it can
            // be tapped.
            Watch(host, () => CanTap(view, "PresentButton"));
            Settle(host);
            Walk(host);
        }
        data.Delete(recursive: true);
    }

    /// <summary>A player who has been here before.</summary>
    static void SignUp(string data)
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet",
            [Path.Combine(AppContext.BaseDirectory, "KorvidTactics.dll"), "--hidden", "--data", data, "--pictures", data, "--script", Path.Combine(AppContext.BaseDirectory, "first-start.txt")]))!;
        game.WaitForExit();
    }

    /// <summary>A hidden run comes to the title sooner than any player could, and nobody taps before having seen it.</summary>
    static void LookAtTitle(Host host)
    {
        var start = Stopwatch.GetTimestamp();
        host.Run(() => Stopwatch.GetElapsedTime(start) > Look);
    }

    /// <summary>
    /// A button that isn't there yet gives false, so this can be asked before its scene has come.
    /// </summary>
    static bool CanTap(ScreenView view, string name) => view.Find(name) is { } button && view.WhyNot(button) is null;

    static void Watch(Host host, Func<bool> isThere)
    {
        var times = new List<double>();
        host.Run(() =>
        {
            // The time is added before the question, so the frame in which the button becomes
            // ready counts too.
            times.Add(host.FrameWork.TotalMilliseconds);
            return isThere();
        });
        Print("frames", times.Count, "");
        Print("longest", times.Max(), "ms");
    }

    static void Settle(Host host)
    {
        var left = SettlingFrames;
        // With 300 left at the start, the first 300 calls give false and the next one ends the
        // run.
        host.Run(() => --left < 0);
    }

    static void Walk(Host host)
    {
        var (times, allocated) = (new List<double>(WalkingFrames), new List<long>(WalkingFrames));
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.Run(() =>
        {
            // Read first here and again last, so what the lists and the bookkeeping take falls
            // between two measurements.
            var now = GC.GetAllocatedBytesForCurrentThread();
            allocated.Add(now - before);
            times.Add(host.FrameWork.TotalMilliseconds);
            before = GC.GetAllocatedBytesForCurrentThread();
            return allocated.Count == WalkingFrames;
        });
        // The middle of 1,200 sorted values, so a few outlying frames don't show.
        Print("ms", times.Order().ElementAt(WalkingFrames / 2), "ms");
        Print("allocated", allocated.Order().ElementAt(WalkingFrames / 2), "bytes");
    }
}
