using System.Diagnostics;

namespace EndToEnd;

/// <summary>Plays the scripts beside this file as a player would: the real program, its own server, one start after another.</summary>
public abstract class PlayedTest : IDisposable
{
    /// <summary>A quarter of the picture takes a third of the time. What is tapped and seen is the same.</summary>
    protected const string Small = "240x400";

    protected DirectoryInfo Data { get; } = Directory.CreateTempSubdirectory("korvid-road-");

    public void Dispose()
    {
        Data.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <param name="more">Further options of the program.</param>
    protected void Play(string script, string size, params string[] more)
    {
        using var game = Start(script, size, more);
        var messages = game.StandardError.ReadToEnd();
        game.WaitForExit();
        Assert.True(game.ExitCode == 0, $"{script}:\n{messages}");
        // Whatever is asked for has been made.
        Assert.DoesNotContain("stands in", File.ReadAllText(Path.Combine(Data.FullName, "log.txt")));
    }

    /// <summary>Ends the program as a power cut would.</summary>
    /// <param name="at">The picture that the script has saved by then.</param>
    protected void PlayAndKill(string script, string size, string at, params string[] more)
    {
        using var game = Start(script, size, more);
        var sign = Path.Combine(Data.FullName, at + ".png");
        while (!game.HasExited && !File.Exists(sign))
            Thread.Sleep(10);
        Assert.False(game.HasExited, $"{script} ended before {at}");
        game.Kill();
        game.WaitForExit();
    }

    Process Start(string script, string size, params string[] more)
    {
        var start = new ProcessStartInfo("dotnet",
        [
            Path.Combine(AppContext.BaseDirectory, "KorvidTactics.dll"), "--hidden", "--size", size,
            "--script", Path.Combine(AppContext.BaseDirectory, script + ".txt"), "--data", Data.FullName, "--pictures", Data.FullName, .. more,
        ]) { RedirectStandardError = true };
        return Process.Start(start)!;
    }
}
