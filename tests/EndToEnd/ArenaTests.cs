/*
 * Plays arena scripts: three that open BattlePreview directly, and a whole season at speed 4 on
 * the data that first-start leaves behind.
 */
namespace EndToEnd;

public sealed class ArenaTests : PlayedTest
{
    [Fact]
    public void A_battle_in_the_arena_ends_with_honour_or_with_a_defeat_or_begins_anew()
    {
        Play("arena-won", Small, "--scene", "BattlePreview", "--player", "master");
        Play("arena-given-up", Small, "--scene", "BattlePreview");
        Play("arena-again", Small, "--scene", "BattlePreview");
    }

    [Fact]
    public void An_arena_is_fought_until_nobody_can_any_more_and_leaves_a_place_and_a_reward()
    {
        Play("first-start", Small);
        Play("arena-season", Small, "--speed", "4");
    }
}
