/*
 * Cuts the first day into parts at blank lines and kills the program at the end of each, so the
 * next part must carry on from what was kept.
 */
namespace EndToEnd;

public sealed class FirstDayTests : PlayedTest
{
    /// <summary>
    /// Gets the number of the part, as in ended0 and ended1: pictures stay in the data folder, and
    /// an old one of the same name would trigger the kill too early.
    /// </summary>
    const string End = "ended";

    [Fact]
    public void A_new_player_comes_home_wherever_the_game_was_ended_meanwhile()
    {
        var folder = AppContext.BaseDirectory;
        foreach (var (i, part) in File.ReadAllText(Path.Combine(folder, "first-day.txt")).Split("\n\n").Index())
        {
            // What follows the picture is never reached.
            File.WriteAllText(Path.Combine(folder, $"first-day-{i}.txt"), part.Replace(End, End + i) + "\nseconds 1000\n");
            PlayAndKill($"first-day-{i}", Small, End + i, "--player", "new", "--speed", "3");
        }
    }

    [Fact]
    public void Home_promises_a_newcomer_nothing_that_is_not_there() => Play("first-week", Small, "--player", "new");
}
