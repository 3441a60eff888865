using System.Diagnostics;

namespace Benchmarks;

/// <summary>How long the game takes from its process's start to the first picture with text, beside a program that only clears a window.</summary>
public sealed class StartBenchmark : Benchmark
{
    const int Turns = 9;

    public override string Name => "start";

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("korvid-start-");
        var script = Path.Combine(folder.FullName, "start.txt");
        File.WriteAllText(script, "frames 1");
        var (game, bare) = (new double[Turns], new double[Turns]);
        // The first turn only warms the disk's cache.
        for (var turn = -1; turn < Turns; turn++)
        {
            var (gameTime, bareTime) = (
                SecondsToPicture("KorvidTactics.dll", "--script", script, "--data", Path.Combine(folder.FullName, "data")),
                SecondsToPicture("Benchmarks.dll", "window"));
            if (turn >= 0)
                (game[turn], bare[turn]) = (gameTime, bareTime);
        }
        folder.Delete(recursive: true);
        Array.Sort(game);
        Array.Sort(bare);
        Print("game", game[Turns / 2], "s");
        Print("bare", bare[Turns / 2], "s");
        Print("ratio", game[Turns / 2] / bare[Turns / 2], "");
    }

    static double SecondsToPicture(string program, params string[] words)
    {
        var start = Stopwatch.GetTimestamp();
        using var process = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, program), .. words])
        {
            RedirectStandardError = true,
            // A window like any other, only that nobody sees it.
            Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen", ["SDL_AUDIO_DRIVER"] = "dummy" },
        })!;
        // Both say so as soon as their first picture is shown.
        var word = process.StandardError.ReadLine();
        var seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        process.StandardError.ReadToEnd();
        process.WaitForExit();
        return word is null ? throw new InvalidOperationException($"{program} showed nothing.") : seconds;
    }
}
