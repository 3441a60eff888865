/*
 * Drives FramePacer with a pretended clock and sleep, so that ten seconds pass at once and the
 * frame counts can be foretold.
 */
using Engine;

namespace Tests;

public class FramePacerTests
{
    /// <summary>Counts the frames and the game's seconds in ten seconds of a loop whose frames take some time to make.</summary>
    static (int Frames, double Seconds) Run(double tick, Func<int, double> work)
    {
        var time = 5.0;
        // Sleeping ends at the next tick of the screen.
        var pacer = new FramePacer(() => time, seconds => time = Math.Ceiling((time + seconds) / tick - 1e-6) * tick);
        var (frames, sum) = (0, 0.0);
        while (true)
        {
            var counted = pacer.Next(60);
            // Time runs from 5 to 15; a frame that would begin at the end is not counted.
            if (time >= 15 - 1e-9)
                return (frames, sum);
            sum += counted;
            time += work(frames++);
        }
    }

    [Theory]
    [InlineData(144)]
    [InlineData(60)]
    [InlineData(1000)]
    public void Ten_seconds_are_six_hundred_frames_on_any_screen(double screenRate) =>
        Assert.Equal(600, Run(1 / screenRate, _ => 0.004).Frames);

    [Fact]
    public void Frames_that_take_too_long_are_fewer_but_count_all_the_time()
    {
        var (frames, seconds) = Run(0.0001, _ => 0.025);

        // At 25 ms a frame, ten seconds hold 400 frames.
        Assert.InRange(frames, 380, 401);
        Assert.Equal(10, seconds, 0.05);
    }

    [Fact]
    public void After_a_long_halt_nothing_runs_at_full_speed()
    {
        var (frames, _) = Run(0.0001, frame => frame == 100 ? 3 : 0.001);

        // The halt takes 3 of the 10 seconds and is not caught up on: 7 * 60 = 420 frames.
        Assert.InRange(frames, 419, 422);
    }

    [Fact]
    public void Where_every_frame_takes_too_long_all_count_alike()
    {
        var time = 0.0;
        var pacer = new FramePacer(() => time, seconds => time += seconds);
        var counted = Enumerable.Range(0, 12).Select(_ =>
        {
            var seconds = pacer.Next(60);
            time += 0.02;
            return Math.Round(seconds, 4);
        }).ToArray();

        // Each frame's 20 ms exceed the 16.7 wanted. The first three are left out as the pacer
        // settles.
        Assert.All(counted[3..], seconds => Assert.Equal(0.02, seconds));
    }
}
