namespace EndToEnd;

public sealed class UnitTests : PlayedTest
{
    [Fact]
    public void Whoever_stands_at_a_threshold_takes_the_step()
    {
        Play("first-start", "480x800");
        Play("units", "480x800");
    }
}
