/*
 * Runs the tools script with the program opened at Debug.
 */
namespace EndToEnd;

public sealed class ToolTests : PlayedTest
{
    [Fact]
    public void Every_tool_is_a_tap_away() => Play("tools", Small, "--scene", "Debug");
}
