namespace EndToEnd;

public sealed class BattleTests : PlayedTest
{
    [Fact]
    public void A_lost_battle_goes_on_or_begins_anew_and_a_stage_is_won_again_and_again()
    {
        Play("first-start", "480x800");
        Play("second-start", "480x800");
        Play("lost-battle", "480x800");
        Play("again-and-again", "480x800");
    }
}
