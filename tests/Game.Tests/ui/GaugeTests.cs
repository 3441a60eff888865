/*
 * Sends a gauge to new goals while it is moving and checks its position and which callbacks are
 * made.
 */
using Game.UI;

namespace Tests;

public sealed class GaugeTests : IDisposable
{
    readonly TestStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_gauge_that_is_sent_elsewhere_sets_out_from_its_last_goal()
    {
        var node = new SceneNode("gauge");
        node.AddComponent<Slider>().Max = 100;
        var gauge = node.AddComponent<GuageSlider>();
        var calls = new List<string>();

        // The maximum is 100, so a goal of 150 becomes 100.
        gauge.SetValue(150, 1, () => calls.Add("full"));
        stage.Step(10);
        Assert.Equal(100, gauge.GetValue());
        Assert.InRange(gauge.Slider.Value, 1, 99);

        // Jumps to the old goal of 100 and starts from there; the interrupted run's callback is
        // dropped.
        gauge.SetValue(50, 1, () => calls.Add("half"));
        Assert.Equal(100, gauge.Slider.Value);
        stage.Step(61);
        Assert.Equal(50, gauge.Slider.Value);

        // The goal is already reached, so the callback comes at once, without a step.
        gauge.SetValue(50, 1, () => calls.Add("half again"));
        Assert.Equal(["half", "half again"], calls);
    }
}
