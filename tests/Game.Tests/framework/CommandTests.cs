/*
 * Commands are queued on a Processor and advanced by the stage's fixed steps, and a shared log
 * records when routines and callbacks run. Nothing starts before Run; by default waiting commands
 * start together, while IsStepwise makes them take turns. The counts of steps are exact, so a
 * change in when a command ends shows up here.
 */
using System.Collections;

namespace Tests;

public sealed class CommandTests : IDisposable
{
    readonly TestStage stage = new();
    readonly List<string> log = [];
    readonly Processor processor = Processor.Create<Processor>();

    public void Dispose() => stage.Dispose();

    sealed class Counting(List<string> log, int steps) : ContinuableCommand
    {
        /// <summary>
        /// Logs before it yields, so the routine needs one resumption more than its steps to reach
        /// its end.
        /// </summary>
        protected override IEnumerator ContinualExecute()
        {
            for (var i = 0; i < steps; i++)
            {
                log.Add($"step {i}");
                yield return null;
            }
        }
    }

    /// <summary>
    /// Finishes itself and then ends as a routine as well, two occasions for a callback that must
    /// come once. The yield break is what makes the method an iterator.
    /// </summary>
    sealed class Hasty : ContinuableCommand
    {
        protected override IEnumerator ContinualExecute()
        {
            Finish();
            yield break;
        }
    }

    /// <summary>Frames of 0.02 s: one fixed step each.</summary>
    void Step(int steps)
    {
        for (var i = 0; i < steps; i++)
            stage.Step(Clock.FixedDelta);
    }

    [Fact]
    public void Waiting_commands_start_together_and_callbacks_follow_as_commands()
    {
        Command.Request(new Counting(log, 2), processor).SetCallbackOnFinished(() => log.Add("counted"));
        CallAction.Request(processor, () => log.Add("called"));
        Step(1);
        Assert.Empty(log);

        processor.Run();
        Step(1);
        // CallAction was requested second but logs first, as the counting routine begins later in
        // the same step.
        Assert.Equal(["called", "step 0"], log);
        Step(2);
        Assert.Equal(["called", "step 0", "step 1"], log);
        // After step 1 the routine still has to run out, and the callback is a command of its own,
        // so it comes a step later.
        Step(1);
        Assert.Equal("counted", log[^1]);
    }

    [Fact]
    public void One_step_at_a_time_each_command_waits_for_the_one_before_it()
    {
        processor.IsStepwise = true;
        processor.Run();
        Command.Request(new Counting(log, 2), processor);
        CallAction.Request(processor, () => log.Add("called"));
        // Two steps log and the third ends the routine, so the waiting action gets its turn in the
        // fourth.
        Step(3);
        Assert.Equal(["step 0", "step 1"], log);

        Step(1);
        Assert.Equal("called", log[^1]);
    }

    [Fact]
    public void A_routine_that_finishes_its_command_itself_calls_back_once()
    {
        processor.Run();
        Command.Request(new Hasty(), processor).SetCallbackOnFinished(() => log.Add("finished"));
        Step(3);

        Assert.Equal(["finished"], log);
    }

    [Fact]
    public void A_cancelled_command_neither_goes_on_nor_calls_back()
    {
        processor.Run();
        Command.Request(new Counting(log, 3), processor).SetCallbackOnFinished(() => log.Add("never"));
        Step(1);

        processor.CancelAll();
        // Four steps would be enough for the rest of the routine, had it not been cancelled.
        Step(4);

        Assert.Equal(["step 0"], log);
    }
}
