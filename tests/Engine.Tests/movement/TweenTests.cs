/*
 * Checks tweens by stepping a TestStage whose frames last 1/60 s, so 0.1 s is 6 frames and
 * expected values can be worked out by counting. Tweens are made on the shared transform or
 * through stage.Tweens, and they move on when the stage is stepped. Callbacks write to the log
 * list, which shows whether and in what order they ran. Linear easing is used where a value is
 * checked halfway.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class TweenTests : IDisposable
{
    readonly TestStage stage = new();
    readonly Transform place = new SceneNode("mover").Transform;
    readonly List<string> log = [];

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Value_arrives_after_its_seconds_and_only_then_completes()
    {
        var tween = place.MoveTo(new Vector3(10, 0, 0), 0.5, Ease.Linear).OnComplete(() => log.Add("completed"));

        // 0.5 s is 30 frames: after 15 the value is at half, 5, after 29 the tween still plays,
        // and the 30th frame ends it. The end value is compared without tolerance, so it must be
        // exactly 10.
        stage.Step(frames: 15);
        Assert.Equal(5, place.Position.X, 0.001f);
        stage.Step(frames: 14);
        Assert.False(tween.IsDone);
        stage.Step();

        Assert.Equal(10, place.Position.X);
        Assert.Equal(["completed"], log);
    }

    [Fact]
    public void Without_length_the_value_is_written_in_the_call_and_completes_at_the_next_step()
    {
        // The value is there without a step, but completion waits for one. That leaves time to
        // chain OnComplete after a call that has already written its value.
        var tween = place.ScaleTo(3, 0).OnComplete(() => log.Add("completed"));

        Assert.Equal(3, place.LocalScale.X);
        Assert.True(tween.IsPlaying);
        Assert.Empty(log);
        stage.Step();
        Assert.Equal(["completed"], log);
    }

    [Fact]
    public void Relative_moves_made_together_count_from_the_same_place_and_the_later_one_decides()
    {
        // Both tweens set out from zero and write the whole position, so the second overwrites the
        // first: the result is (0, 4, 0) and not (10, 4, 0). Completing both at once further down
        // keeps the same order.
        place.MoveBy(new Vector3(10, 0, 0), 0.1);
        place.MoveBy(new Vector3(0, 4, 0), 0.1);

        stage.Step(frames: 6);

        Assert.Equal(new Vector3(0, 4, 0), place.Position);

        place.MoveTo(Vector3.Zero, 1);
        place.MoveTo(Vector3.One, 1);
        stage.Tweens.Complete(place.Node);
        Assert.Equal(Vector3.One, place.Position);
    }

    [Fact]
    public void Stopped_or_orphaned_tweens_never_complete()
    {
        place.MoveTo(Vector3.One, 0.1).OnComplete(() => log.Add("stopped"));
        var doomed = new SceneNode("doomed");
        var orphan = doomed.Transform.MoveTo(Vector3.One, 0.1).OnComplete(() => log.Add("orphan"));
        stage.Step(frames: 2);
        var reached = place.Position;

        // Stop returns how many tweens it ended. The orphan belongs to another node and is not
        // counted; it ends with its node, without its callback and without a log line.
        Assert.Equal(1, stage.Tweens.Stop(place.Node));
        doomed.DestroyNow();
        stage.Step(frames: 10);

        Assert.Empty(log);
        Assert.True(orphan.IsDone);
        Assert.Equal(reached, place.Position);
        Assert.Empty(stage.LogLines);
    }

    [Fact]
    public void Game_time_at_rest_holds_tweens_but_not_those_in_real_time()
    {
        // With a scale of 0 game time does not advance, so the first tween stays at its start
        // while the one in real time finishes its 6 frames.
        stage.Clock.Scale = 0;
        var held = place.MoveTo(Vector3.One, 0.1);
        var free = place.ScaleTo(2, 0.1).InRealTime();

        stage.Step(frames: 6);

        Assert.True(held.IsPlaying);
        Assert.Equal(Vector3.Zero, place.Position);
        Assert.True(free.IsDone);
    }

    [Fact]
    public void Rounds_run_there_and_back_and_can_be_completed_by_name()
    {
        var value = 0f;
        var pulse = stage.Tweens.To(null, () => value, v => value = v, 1f, 0.1, Ease.Linear).BackAndForth().Named("pulse").OnComplete(() => log.Add("completed"));

        // One way takes 6 frames. Frame 9 is 3 frames into the way back, frame 15 is 3 frames into
        // the second way out, and both give 0.5.
        stage.Step(frames: 9);
        Assert.Equal(0.5f, value, 0.001f);
        stage.Step(frames: 6);
        Assert.Equal(0.5f, value, 0.001f);

        Assert.True(stage.Tweens.IsPlaying("pulse"));
        Assert.Equal(1, stage.Tweens.Complete("pulse"));
        // Completing writes the target, 1, although a full round would end at the start value.
        Assert.Equal((1f, true), (value, pulse.IsDone));
        Assert.Equal(["completed"], log);
    }

    [Fact]
    public void Restarted_tween_plays_again_from_where_it_first_set_out()
    {
        var tween = place.MoveTo(new Vector3(6, 0, 0), 0.1, Ease.Linear);
        stage.Step(frames: 10);

        // The tween ended at 6 four frames ago. Restarted from its first start, 0, it covers a
        // sixth of the way in one frame, which is 1; starting from where it stands would leave it
        // at 6.
        tween.Restart();
        stage.Step();

        Assert.Equal(1, place.Position.X, 0.001f);
    }

    [Fact]
    public void Sequence_plays_its_parts_in_turn_and_outsiders_can_join()
    {
        // The parts take 6 frames of moving, 6 of waiting and 6 of moving, 18 in all. With joins
        // the scaling to the last part, so it takes effect after frame 12.
        var sequence = stage.Tweens.Sequence()
            .Then(place.MoveBy(new Vector3(6, 0, 0), 0.1, Ease.Linear))
            .Call(() => log.Add("between"))
            .Wait(0.1)
            .Then(place.MoveBy(new Vector3(0, 6, 0), 0.1, Ease.Linear));
        sequence.With(place.ScaleTo(0, 0));

        stage.Step(frames: 6);
        Assert.Equal(["between"], log);
        Assert.Equal(new Vector3(6, 0, 0), place.Position);
        stage.Step(frames: 5);
        Assert.Equal(1, place.LocalScale.X);    // written in its turn, not when it was made
        stage.Step(frames: 4);
        Assert.Equal(3, place.Position.Y, 0.001f);
        Assert.Equal(0, place.LocalScale.X);
        stage.Step(frames: 3);
        Assert.True(sequence.IsDone);
        // The second MoveBy counts from the place reached when its turn comes. Had it taken its
        // start when it was made, X would have gone back to 0.
        Assert.Equal(6, place.Position.X);
    }

    [Fact]
    public void Turning_takes_the_shorter_way_and_adding_takes_all_of_it()
    {
        place.LocalAngles = new Vector3(0, 0, 350);
        // From 350 to 20 the shorter way is +30 degrees. Four of 6 frames turn 20 of them, and 370
        // reads as 10.
        place.TurnTo(new Vector3(0, 0, 20), 0.1, Ease.Linear);
        stage.Step(frames: 4);
        Assert.Equal(10, place.LocalAngles.Z, 0.01f);
        stage.Step(frames: 2);

        // The shorter way would drop two whole turns. TurnBy keeps them: 2 of 12 frames turn 120
        // degrees, from 20 to 140.
        place.TurnBy(new Vector3(0, 0, 720), 0.2, Ease.Linear);
        stage.Step(frames: 2);
        Assert.Equal(140, place.LocalAngles.Z, 0.01f);
    }

    [Fact]
    public void Failing_callback_keeps_nothing_from_its_end()
    {
        var sequence = stage.Tweens.Sequence().Call(() => throw new InvalidOperationException("broken")).Then(place.ScaleTo(2, 0.1)).OnComplete(() => log.Add("completed"));

        stage.Step(frames: 6);

        Assert.Equal((2, true), (place.LocalScale.X, sequence.IsDone));
        Assert.Equal(["completed"], log);
        Assert.Contains("broken", Assert.Single(stage.LogLines));
    }

    [Fact]
    public void Steady_tweens_take_no_memory()
    {
        // Both tweens run far longer than the test, so neither ends while memory is counted. The
        // first three frames take up whatever is allocated once at the beginning.
        place.MoveTo(Vector3.One, 1000);
        place.Shake(1000, Vector3.One);
        stage.Step(frames: 3);
        var before = GC.GetAllocatedBytesForCurrentThread();

        stage.Step(frames: 50);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// The shares are picked where the result is easy to check: out-quad at 0.5 is 1 - 0.5² = 0.75,
    /// in-out-quad at 0.25 is 2 * 0.25² = 0.125, and out-bounce first touches 1 at 1 / 2.75, about
    /// 0.3636.
    /// </summary>
    [Theory]
    [InlineData("linear", 0.25f, 0.25f)]
    [InlineData("out-quad", 0.5f, 0.75f)]
    [InlineData("in-out-quad", 0.25f, 0.125f)]
    [InlineData("out-back", 1f, 1f)]
    [InlineData("out-bounce", 0.3636f, 1f)]
    public void Eases_have_their_shapes(string name, float share, float expected) =>
        Assert.Equal(expected, Ease.Find(name)!.At(share), 0.001f);
}
