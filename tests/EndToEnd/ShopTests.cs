/*
 * Plays six scripts in a row on one data folder, so each start finds what the earlier ones kept.
 */
namespace EndToEnd;

public sealed class ShopTests : PlayedTest
{
    [Fact]
    public void What_is_bought_found_or_given_is_the_players_whenever_the_game_ends()
    {
        Play("first-start", Small);
        Play("shops", Small);
        Play("paid-for", Small);
        Play("belongings", Small);
        Play("exploration", Small);
        Play("a-day-later", Small);
    }
}
