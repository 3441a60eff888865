/*
 * Starts the real program with options or folders that it must refuse, and checks the exit code
 * and the words on standard error. Start does the running for each test; the temporary folder
 * serves as data folder and is deleted afterwards. The last test is a start that succeeds and
 * shows where the key of the player is kept.
 */
using System.Diagnostics;

namespace EndToEnd;

/// <summary>Starts that can't lead to a game end at once, with a sentence that says what to do.</summary>
public sealed class StartTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("korvid-start-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// A refused option ends with code 2, and the message must name that option.
    /// </summary>
    [Theory]
    [InlineData("--speed", "0")]
    [InlineData("--speed", "NaN")]
    [InlineData("--size", "0x0")]
    [InlineData("--size", "100000x100000")]
    [InlineData("--server", "/tmp")]
    public void What_the_game_cannot_run_with_is_told(string option, string value) => Assert.Contains(option, Start(2, option, value));

    [Fact]
    public void A_folder_has_room_for_one_game()
    {
        var sign = Path.Combine(folder, "lock");
        // Holding the file open without sharing plays the part of a running game.
        using var other = new FileStream(sign, FileMode.Create, FileAccess.ReadWrite, FileShare.None);

        Assert.Contains("running already", Start(1, "--data", folder));
        // The lock is a file, so no folder can be created beneath it.
        Assert.Contains("can't keep anything", Start(1, "--data", Path.Combine(sign, "below a file")));
    }

    [Fact]
    public void Whoever_plays_on_another_server_keeps_the_player_at_home()
    {
        var script = Path.Combine(folder, "script.txt");
        File.WriteAllText(script, "wait scene Title");

        Start(0, "--server", "http://127.0.0.1:1", "--data", folder, "--script", script);

        // Exactly one save.key may exist, in a folder named after the host, so it stays apart from
        // the player at home.
        Assert.Equal("127.0.0.1", Path.GetFileName(Path.GetDirectoryName(Assert.Single(Directory.GetFiles(folder, "save.key", SearchOption.AllDirectories)))));
    }

    static string Start(int code, params string[] words)
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "KorvidTactics.dll"), "--hidden", .. words]) { RedirectStandardError = true })!;
        // Reading to the end before waiting keeps a full pipe from blocking the program.
        var message = game.StandardError.ReadToEnd();
        game.WaitForExit();
        // The text looked for is how .NET begins a line of a stack trace, so an unhandled
        // exception fails even with the right code.
        Assert.Equal((code, false), (game.ExitCode, message.Contains("   at ")));
        return message;
    }
}
