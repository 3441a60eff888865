/*
 * Plays draws, kills the program at a given picture, and starts again on the same data.
 */
namespace EndToEnd;

public sealed class LotteryTests : PlayedTest
{
    [Fact]
    public void Draws_are_paid_once_and_shown_even_when_the_program_was_killed_in_the_middle()
    {
        Play("first-start", Small);
        Play("lottery", Small);
        PlayAndKill("lottery-cut-off", Small, at: "65-cut-off");
        Play("lottery-unseen", Small);
    }
}
