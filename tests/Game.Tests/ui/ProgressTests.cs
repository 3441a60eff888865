/*
 * Exercises the two progress displays through their static Show calls and checks the state they
 * leave behind. A fresh FrameStage for each test supplies the back button, the touches and the
 * frames, and goes when the test is disposed.
 */
using Game.UI;

namespace Tests;

public sealed class ProgressTests : IDisposable
{
    readonly FrameStage frame = new();

    public void Dispose() => frame.Dispose();

    [Fact]
    public void The_first_to_hide_the_indicator_ends_it_whoever_else_has_shown_it()
    {
        Assert.Same(MinimumProgressDisplay.Show(), MinimumProgressDisplay.Show());
        Assert.False(BackButtonController.Instance!.IsEnabled);
        MinimumProgressDisplay.Hide();
        MinimumProgressDisplay.Hide();
        Assert.False(MinimumProgressDisplay.IsRunning);
        Assert.True(BackButtonController.Instance.IsEnabled);
    }

    [Fact]
    public void Each_phase_has_a_total_of_its_own_and_says_when_it_is_reached()
    {
        var ended = 0;
        var display = FullScreenProgressDisplay.Show();
        display.StartUp(10, "下載", _ => ended++);
        display.SetCurrent(3);
        // 3 of 10 gives 30.0%, and the callback waits for the total.
        Assert.Equal(("30.0%", "3/10", 0), (display.PercentageText.Value, display.CountText.Value, ended));
        display.SetCurrent(10);
        display.StartUp(0, "確認");
        // Reaching 10 ran the callback once. A total of zero must read 0.0% and not fail on the
        // division.
        Assert.Equal(("0.0%", "0/0", 1), (display.PercentageText.Value, display.CountText.Value, ended));
    }

    [Fact]
    public void A_touch_brings_a_tip()
    {
        var display = FullScreenProgressDisplay.Show();
        var first = display.TipsText.Value;
        frame.Send(RawInputKind.PointerDown, new(100));
        Assert.NotEqual(first, display.TipsText.Value);
    }
}
