/*
 * Each case plays first-start in its own data folder and then one script about units.
 */
namespace EndToEnd;

public sealed class UnitTests : PlayedTest
{
    [Fact]
    public void Whoever_stands_at_a_threshold_takes_the_step()
    {
        Play("first-start", Small);
        Play("units", Small);
    }

    [Theory]
    [InlineData("dressing")]
    [InlineData("souls")]
    public void Units_wear_what_they_were_shown_with(string script)
    {
        Play("first-start", Small);
        Play(script, Small);
    }
}
