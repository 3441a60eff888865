/*
 * Plays the world boss scripts at days reckoned from today, so that they fit the cycle whenever
 * the test runs.
 */
namespace EndToEnd;

public sealed class WorldBossTests : PlayedTest
{
    /// <summary>It stays for ten of fourteen days, counted from the first day of 1970.</summary>
    const int Cycle = 14, Visit = 10;

    [Fact]
    public void A_guild_fights_the_world_boss_and_finds_its_reward_when_the_boss_has_gone()
    {
        // On day 5 of a cycle this is 9: the scripts play 10 and 20 days later, on days 1 and 11
        // of the next cycle, during the visit and after it.
        var untilNext = Cycle - (int)(DateTime.UtcNow - DateTime.UnixEpoch).TotalDays % Cycle;
        PlayLater("world-boss", untilNext + 1);
        PlayLater("world-boss-gone", untilNext + Visit + 1);
    }

    void PlayLater(string script, int days)
    {
        var folder = AppContext.BaseDirectory;
        // The copy only gains a first line that moves the clock.
        File.WriteAllText(Path.Combine(folder, script + "-later.txt"), $"later {days} days\n{File.ReadAllText(Path.Combine(folder, script + ".txt"))}");
        Play(script + "-later", Small, "--player", "master");
    }
}
