namespace EndToEnd;

public sealed class LotteryTests : PlayedTest
{
    [Fact]
    public void Draws_are_paid_once_and_shown_even_when_the_program_was_killed_in_the_middle()
    {
        Play("first-start", "480x800");
        Play("lottery", "480x800");
        PlayAndKill("lottery-cut-off", "480x800", at: "65-cut-off");
        Play("lottery-unseen", "480x800");
    }
}
