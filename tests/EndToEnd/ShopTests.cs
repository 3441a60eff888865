namespace EndToEnd;

public sealed class ShopTests : PlayedTest
{
    [Fact]
    public void What_is_bought_found_or_given_is_the_players_whenever_the_game_ends()
    {
        Play("first-start", "480x800");
        Play("shops", "480x800");
        Play("paid-for", "480x800");
        Play("belongings", "480x800");
        Play("exploration", "480x800");
        Play("a-day-later", "480x800");
    }
}
