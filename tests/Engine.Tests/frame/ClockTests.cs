/*
 * Steps a stage by hand to check how game time, fixed steps, coroutines and background results
 * relate to frames.
 */
using System.Collections;

namespace Tests;

public sealed class ClockTests : IDisposable
{
    readonly TestStage stage = new();

    /// <summary>
    /// The log is static, so each test starts it afresh.
    /// </summary>
    public ClockTests() => Probe.Log = [];

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(1, 50)]
    [InlineData(4, 200)]
    [InlineData(0, 0)]
    public void Fixed_steps_follow_game_time_while_frames_go_on(float scale, int expected)
    {
        var probe = Probe.On();
        stage.Clock.Scale = scale;
        // Starts at -1 because the routine runs once more than there are frames: 61 rounds for 60
        // steps.
        var frames = -1;
        IEnumerator Count() { while (true) { frames++; yield return null; } }
        stage.Run(Count());

        stage.Step(frames: 60);

        Assert.Equal(expected, probe.Fixed);
        Assert.Equal(60, frames);
    }

    [Fact]
    public void A_long_frame_counts_a_tenth_of_a_second()
    {
        var probe = Probe.On();

        stage.Step(3.0);

        // Game time takes 0.1 s of the long frame, which makes five fixed steps of 0.02 s; real
        // time keeps the full three.
        Assert.Equal(0.1f, stage.Clock.Delta);
        Assert.Equal(3.0, stage.Clock.RealTime);
        Assert.Equal(5, probe.Fixed);
    }

    [Fact]
    public void Results_of_other_threads_are_handed_in_at_the_start_of_a_frame()
    {
        var main = Environment.CurrentManagedThreadId;
        var (thread, failed) = (0, false);
        stage.Background.Run(() => Environment.CurrentManagedThreadId).Then(answer => thread = Environment.CurrentManagedThreadId);
        // The failure does not throw here; it arrives as the answer's Error.
        stage.Background.Run(() => File.ReadAllText("/nowhere")).Then(answer => failed = answer.Error is IOException);

        stage.StepUntil(() => stage.Background.UnderWay == 0);

        Assert.Equal(main, thread);
        Assert.True(failed);
    }
}
