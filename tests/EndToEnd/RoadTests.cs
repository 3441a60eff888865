/*
 * Follows a new player through one chain of scripts on a single data folder, so each step relies
 * on those before it. The first two run at other window sizes.
 */
namespace EndToEnd;

public sealed class RoadTests : PlayedTest
{
    [Fact]
    public void A_new_player_reaches_the_guild_puts_a_party_together_wins_a_battle_and_takes_the_game_along()
    {
        Play("first-start", "480x800");
        Play("second-start", "900x700");
        Play("party", Small);
        Play("first-victory", Small);
        Play("quests", Small);
        Play("around-home", Small);
        // From here only the server still knows the player, which is what take-over has to work
        // with.
        ForgetAllButTheServer();
        Play("take-over", Small);
    }

    /// <summary>What another machine has that plays on the same server: nothing of its own.</summary>
    void ForgetAllButTheServer()
    {
        foreach (var file in Data.GetFiles())
            file.Delete();
        foreach (var folder in Data.GetDirectories().Where(folder => folder.Name != "server"))
            folder.Delete(recursive: true);
    }
}
