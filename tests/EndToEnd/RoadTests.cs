using System.Diagnostics;

namespace EndToEnd;

/// <summary>Plays the scripts beside this file as a player would: the real program, its own server, one start after another.</summary>
public sealed class RoadTests : IDisposable
{
    readonly DirectoryInfo data = Directory.CreateTempSubdirectory("korvid-road-");

    public void Dispose() => data.Delete(recursive: true);

    [Fact]
    public void A_new_player_reaches_the_guild_wins_a_battle_and_takes_the_game_along()
    {
        Play("first-start", "480x800");
        Play("second-start", "900x700");
        Play("first-victory", "480x800");
        Play("quests", "480x800");
        Play("around-home", "480x800");
        ForgetAllButTheServer();
        Play("take-over", "480x800");
    }

    /// <summary>What another machine has that plays on the same server: nothing of its own.</summary>
    void ForgetAllButTheServer()
    {
        foreach (var file in data.GetFiles())
            file.Delete();
        foreach (var folder in data.GetDirectories().Where(folder => folder.Name != "server"))
            folder.Delete(recursive: true);
    }

    void Play(string script, string size)
    {
        var start = new ProcessStartInfo("dotnet",
        [
            Path.Combine(AppContext.BaseDirectory, "KorvidTactics.dll"), "--hidden", "--size", size,
            "--script", Path.Combine(AppContext.BaseDirectory, script + ".txt"), "--data", data.FullName, "--pictures", data.FullName,
        ]) { RedirectStandardError = true };
        using var game = Process.Start(start)!;
        var messages = game.StandardError.ReadToEnd();
        game.WaitForExit();
        Assert.True(game.ExitCode == 0, $"{script}:\n{messages}");
    }
}
