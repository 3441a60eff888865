/*
 * Runs each script in its own data folder, straight from BattlePreview.
 */
namespace EndToEnd;

public sealed class FightTests : PlayedTest
{
    [Theory]
    [InlineData("fought-by-taps")]
    [InlineData("fought-by-drawing")]
    public void Two_waves_are_won_with_a_finger(string script) => Play(script, Small, "--scene", "BattlePreview");
}
