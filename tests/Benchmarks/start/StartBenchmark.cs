using System.Diagnostics;

namespace Benchmarks;

/// <summary>
/// How long the game takes from its process's start to the first picture, beside a program that only clears a window; then
/// until the title has taken a tap, and how much of that the logo plays by design.
/// </summary>
public sealed class StartBenchmark : Benchmark
{
    const int Turns = 9;

    public override string Name => "start";

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("korvid-start-");
        var script = Path.Combine(folder.FullName, "start.txt");
        File.WriteAllText(script, """
            wait scene Logo
            print nodes
            wait scene Startup
            print nodes
            wait node TapToStartButton
            tap TapToStartButton
            print nodes
            """);
        var (game, bare, logo, usable) = (new double[Turns], new double[Turns], new double[Turns], new double[Turns]);
        // The first turn only warms the disk's cache.
        for (var turn = -1; turn < Turns; turn++)
        {
            var gameTimes = Times("KorvidTactics.dll", "--script", script, "--data", Path.Combine(folder.FullName, "data"));
            var bareTimes = Times("Benchmarks.dll", "window");
            if (turn >= 0 && gameTimes is [var picture, var logoBegins, var logoEnds, var tapped])
                (game[turn], bare[turn], logo[turn], usable[turn]) = (picture, bareTimes[0], logoEnds - logoBegins, tapped);
        }
        folder.Delete(recursive: true);
        Print("game", Middle(game), "s");
        Print("bare", Middle(bare), "s");
        Print("ratio", Middle(game) / Middle(bare), "");
        Print("usable", Middle(usable), "s");
        Print("logo", Middle(logo), "s");
    }

    static double Middle(double[] values) => values.Order().ElementAt(Turns / 2);

    /// <summary>Seconds until the first picture, then until each thing that the program prints.</summary>
    static List<double> Times(string program, params string[] words)
    {
        var start = Stopwatch.GetTimestamp();
        using var process = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, program), .. words])
        {
            RedirectStandardError = true,
            RedirectStandardOutput = true,
            // A window like any other, only that nobody sees it.
            Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen", ["SDL_AUDIO_DRIVER"] = "dummy" },
        })!;
        // Both say so as soon as their first picture is shown.
        if (process.StandardError.ReadLine() is null)
            throw new InvalidOperationException($"{program} showed nothing.");
        var times = new List<double> { Stopwatch.GetElapsedTime(start).TotalSeconds };
        // What is printed ends with an empty line.
        while (process.StandardOutput.ReadLine() is { } line)
            if (line == "")
                times.Add(Stopwatch.GetElapsedTime(start).TotalSeconds);
        process.WaitForExit();
        return times;
    }
}
