/*
 * Plays a defeat and then repeated wins in one data folder, so the order matters.
 */
namespace EndToEnd;

public sealed class BattleTests : PlayedTest
{
    [Fact]
    public void A_lost_battle_goes_on_or_begins_anew_and_a_stage_is_won_again_and_again()
    {
        Play("first-start", Small);
        Play("second-start", Small);
        Play("lost-battle", Small);
        Play("again-and-again", Small);
    }
}
