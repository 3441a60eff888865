namespace EndToEnd;

public sealed class ArenaTests : PlayedTest
{
    [Fact]
    public void A_battle_in_the_arena_ends_with_honour_or_with_a_defeat_or_begins_anew()
    {
        Play("arena-won", "480x800", "--scene", "BattlePreview");
        Play("arena-given-up", "480x800", "--scene", "BattlePreview");
        Play("arena-again", "480x800", "--scene", "BattlePreview");
    }

    [Fact]
    public void An_arena_is_fought_until_nobody_can_any_more_and_leaves_a_place_and_a_reward()
    {
        Play("first-start", "480x800");
        Play("arena-season", "480x800", "--speed", "4");
    }
}
