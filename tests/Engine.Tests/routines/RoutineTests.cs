/*
 * Pins down in which frame a routine goes on, whom it releases when it ends, and what stops it.
 * stage.Run and StartRoutine run a routine up to its first wait inside the call, and stage.Step
 * resumes it from there. Say is the usual subject: it writes a line per step, so the shared log
 * shows the order of events. Routines started through a Probe belong to its node as well, and end
 * with it.
 */
using System.Collections;
using Engine;

namespace Tests;

public sealed class RoutineTests : IDisposable
{
    readonly TestStage stage = new();
    readonly List<string> log = [];

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Writes one line for each frame it waits and one at the end. With 0 frames it ends in its
    /// first step, inside the call that starts it.
    /// </summary>
    IEnumerator Say(string name, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            log.Add($"{name} {i}");
            yield return null;
        }
        log.Add($"{name} end");
    }

    [Fact]
    public void Everybody_who_waits_goes_on_in_the_frame_in_which_the_last_one_ends()
    {
        var c = stage.Run(Say("c", 2));
        Routine b = null!;
        IEnumerator WaitFor(string name, Func<Routine> other) { yield return other(); log.Add(name); }
        // a starts before b, so it stands earlier in the order of steps.
        var a = stage.Run(WaitForLater());
        b = stage.Run(WaitFor("b", () => c));
        // b is read when this routine resumes in the first frame, after it has been assigned. In
        // the second frame c ends, which releases b, which releases a, although a had its turn
        // earlier in that frame.
        IEnumerator WaitForLater() { yield return null; yield return b; log.Add("a"); }

        stage.Step(frames: 2);

        Assert.Equal(["c 0", "c 1", "c end", "b", "a"], log);
        Assert.True(a.IsDone);
    }

    [Theory]
    [InlineData(1.0 / 60, 60, 60)]  // sums of 1/60 s never slip a frame
    [InlineData(0, 1, 1)]
    [InlineData(0.5, 1, 30)]
    public void Waits_take_whole_frames(double seconds, int waits, int frames)
    {
        IEnumerator WaitOften() { for (var i = 0; i < waits; i++) yield return Delay.Seconds(seconds); }
        var routine = stage.Run(WaitOften());

        // One frame short the routine must still be waiting, and the next must end it. A wait of 0
        // seconds still costs one frame.
        stage.Step(frames - 1);
        Assert.False(routine.IsDone);
        stage.Step();
        Assert.True(routine.IsDone);
    }

    [Fact]
    public void What_holds_already_costs_no_frame()
    {
        IEnumerator Steps()
        {
            // A condition that already holds, a finished routine and a nested enumerator that ends
            // at once are all passed in the same call. The log is complete without any step.
            yield return Delay.Until(() => true);
            yield return stage.Run(Say("done", 0));
            yield return Say("nested", 0);
            log.Add("end");
        }

        stage.Run(Steps());

        Assert.Equal(["done end", "nested end", "end"], log);
    }

    [Fact]
    public void A_routine_started_by_a_click_goes_on_in_the_next_frame()
    {
        Routine? routine = null;
        // The handler runs in every frame, so ??= keeps it from starting a second routine. The
        // routine's first step falls in this input phase, and it must not be resumed later in the
        // same frame.
        stage.During(Phase.Input, () => routine ??= stage.Run(Say("step", 1)));

        stage.Step();
        Assert.Equal(["step 0"], log);
        stage.Step();
        Assert.Equal(["step 0", "step end"], log);
    }

    [Theory]
    [InlineData(0)]     // in its first step, inside the call that starts it
    [InlineData(1)]
    public void A_routine_that_stops_itself_finishes_its_step_and_lets_others_go_on(int frames)
    {
        var owner = new SceneNode("owner").AddComponent<Probe>();
        var after = false;
        IEnumerator StopMyself()
        {
            for (var i = 0; i < frames; i++)
                yield return null;
            // Stopping does not interrupt the code that is running: the routine goes on to its
            // next yield and is not resumed from there. With 0 frames this happens before
            // StartRoutine has returned, and the waiter must be released all the same.
            owner.StopAllRoutines();
            after = true;
            yield return null;
            log.Add("never");
        }
        var routine = owner.StartRoutine(StopMyself());
        IEnumerator Waiter() { yield return routine; log.Add("waiter"); }
        stage.Run(Waiter());

        stage.Step(frames: 3);

        Assert.True(after);
        Assert.Equal(["waiter"], log);
    }

    [Fact]
    public void A_routine_ends_with_its_node_even_if_the_node_comes_back()
    {
        var probe = Probe.On();
        var routine = probe.StartRoutine(Say("step", 9));
        // Switching off the node ends the routine for good, so "step 1" is never written after the
        // node comes back.
        probe.Node.Active = false;
        probe.Node.Active = true;
        stage.Step(frames: 2);
        Assert.True(routine.IsDone);
        Assert.Equal(["step 0"], log);

        probe.Node.Active = false;
        // On an inactive node a routine comes back already done, without running even its first
        // step.
        Assert.True(probe.StartRoutine(Say("late", 1)).IsDone);
        Assert.Equal(["step 0"], log);
    }

    [Fact]
    public void The_end_of_a_frame_comes_once_also_for_those_who_start_there()
    {
        var ends = 0;
        IEnumerator EveryEnd()
        {
            yield return Delay.EndOfFrame;
            ends++;
            // The new routine starts while the end of the frame is being handled and has to wait
            // for the next one. Otherwise it would start itself again without end in a single
            // frame.
            stage.Run(EveryEnd());
        }
        stage.Run(EveryEnd());

        stage.Step(frames: 3);

        Assert.Equal(3, ends);
    }

    [Fact]
    public void A_failing_routine_is_logged_and_releases_its_waiter()
    {
        IEnumerator Fail() { yield return null; throw new InvalidOperationException("no luck"); }
        IEnumerator Waiter(Routine other) { yield return other; log.Add("went on"); }
        // The inner Run starts the failing routine first. Its exception ends it like a normal
        // finish would, so the waiter goes on in the same frame.
        stage.Run(Waiter(stage.Run(Fail())));

        stage.Step();

        Assert.Equal(["went on"], log);
        Assert.Contains(stage.LogLines, line => line.Contains("no luck"));
    }

    [Fact]
    public void A_row_has_started_when_the_routine_that_made_it_waited_a_frame()
    {
        // The log may still hold lines from another test on this thread.
        Probe.Log = [];
        IEnumerator Make()
        {
            yield return null;
            Probe.On();
            yield return null;
            log.Add(string.Join(' ', Probe.Log));
        }
        stage.Run(Make());

        stage.Step(frames: 2);

        // The probe is made in the first frame and its start has run by the time the routine
        // resumes in the second. Just the beginning is compared, since other hooks may have
        // written more.
        Assert.StartsWith("created enabled start", log[0]);
    }

    [Fact]
    public void A_stopped_routine_cleans_up_behind_itself()
    {
        using var stage = new TestStage();
        var log = new List<string>();
        var routine = stage.Run(Work());

        // Runs the finally block of the suspended routine inside this call, with no step needed. A
        // routine can rely on this to release what it holds.
        routine.Stop();

        Assert.Equal(["cleaned up"], log);
        IEnumerator Work()
        {
            try { yield return Delay.Seconds(5); }
            finally { log.Add("cleaned up"); }
        }
    }
}
