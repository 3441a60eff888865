/*
 * Checks Animator against one small controller with a base layer and a second layer named "Frame".
 * The constructor loads the controller from a stage made by ClipTests.MakeStage, and the tests set
 * triggers and values, step frames and ask which state holds. Sixty frames make a second, and a
 * state shows its time zero in the frame that enters it. The log list gathers what the callbacks
 * report, in order.
 */
using Engine;

namespace Tests;

public sealed class AnimatorTests : IDisposable
{
    readonly TestStage stage = ClipTests.MakeStage(animator: """
        <animator>
          <state name="Closed" seconds="0.5"><node name="." scale="1" /><to state="Opening" on="Open" /></state>
          <state name="Opening" seconds="0.1"><node name="." scale="0: 1, 0.1: 2 linear" /><to state="Opened" /></state>
          <state name="Opened" loop="yes" seconds="0.2"><to state="Happy" if="mood = 3, !quiet" /><to state="Closed" on="Close" /></state>
          <state name="Happy" />
          <to state="Closed" on="Reset" />
          <layer name="Frame">
            <state name="Rest" /><state name="Flash" seconds="0.1"><to state="Rest" /></state>
            <to state="Flash" on="Open" />
          </layer>
        </animator>
        """);
    readonly Animator animator;
    readonly List<string> log = [];

    public AnimatorTests()
    {
        animator = new SceneNode("window").AddComponent<Animator>();
        animator.Controller = stage.Resources.Load<AnimatorController>("Test");
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Trigger_acts_at_the_next_animation_step_on_every_layer_that_knows_it()
    {
        // The checker looks twice a frame, before and after the animation step, so the log shows
        // between which of the two the trigger acts.
        animator.Node.AddComponent<Checker>().Check = () => log.Add($"{animator.IsIn("Base Layer.Opening")} {animator.IsIn("Flash", "Frame")}");
        stage.Step();
        animator.Trigger("Open");
        // Drops the two entries of the first frame.
        log.Clear();

        stage.Step();

        Assert.Equal(["False False", "True True"], log);    // frame step, late step
    }

    [Fact]
    public void State_that_has_played_leads_on_and_its_pose_stays()
    {
        animator.WhenEntered("Base Layer.Opened", () => log.Add("opened"));
        animator.WhenLeft("Opening", () => log.Add("left"));
        animator.Trigger("Open");

        stage.Step(frames: 6);
        // The sixth frame shows 5/60 s of the 0.1 s move from 1 to 2, so the scale is 1.833. One
        // more frame completes the state, and its way on needs no trigger.
        Assert.Equal(1.833f, animator.Transform.LocalScale.X, 0.001f);
        stage.Step();

        Assert.Equal(["left", "opened"], log);
        Assert.True(animator.IsIn("Opened"));
        stage.Step(frames: 18);
        Assert.Equal(1.5f, animator.Played(), 0.01f);       // counts its rounds
    }

    [Fact]
    public void Trigger_without_a_way_out_waits_for_a_state_that_has_one()
    {
        animator.Trigger("Close");
        stage.Step(frames: 3);
        // Closed has no way for "Close", so the trigger stays pending until Opened, which has one,
        // uses it up.
        Assert.True(animator.IsIn("Closed"));

        animator.Play("Opened");
        stage.Step();
        Assert.True(animator.IsIn("Closed"));
    }

    [Fact]
    public void Conditions_open_a_way_when_all_of_them_hold()
    {
        animator.Set("quiet", true);
        animator.Set("mood", 3);
        animator.Play("Opened");
        stage.Step(frames: 2);
        // Mood already fits, but the way also asks for quiet to be false.
        Assert.True(animator.IsIn("Opened"));

        animator.Set("quiet", false);
        stage.Step();
        Assert.True(animator.IsIn("Happy"));
    }

    [Fact]
    public void Activation_starts_over_and_play_in_the_same_call_wins()
    {
        animator.Play("Opened");
        stage.Step();
        animator.Trigger("Close");
        // Switching the node off drops both the state and the pending trigger. Switching it on
        // enters Closed at once, before any step, and Play then overrides that.
        animator.Node.Active = false;

        animator.Node.Active = true;
        Assert.True(animator.IsIn("Closed"));
        animator.Play("Opened");
        stage.Step(frames: 2);

        Assert.True(animator.IsIn("Opened"));   // the old wish to close is forgotten
        // The second frame adds 1/60 s to a state of 0.2 s, which is a twelfth.
        Assert.Equal(1 / 12f, animator.Played(), 0.01f);
    }

    [Fact]
    public void What_is_not_there_counts_as_reached_when_the_present_state_has_played_once()
    {
        animator.WhenEntered("End", () => log.Add("end"));
        // Closed lasts 0.5 s. Thirty frames show up to 29/60 s, and the next one completes it.
        stage.Step(frames: 30);
        Assert.False(animator.IsIn("End"));
        stage.Step();

        Assert.True(animator.IsIn("End"));
        Assert.Equal(1, animator.Played("Nowhere"));
        animator.Trigger("Nothing");
        stage.Step();

        Assert.Equal(["end", "end"], log);      // a screen that asks again is answered again
        // One line for each unknown name, End, Nowhere and Nothing, though End is met several
        // times.
        Assert.Equal(3, stage.LogLines.Count);
    }

    [Fact]
    public void Without_a_controller_all_waits_end_after_half_a_second()
    {
        animator.Controller = null;
        stage.Step(frames: 20);
        Assert.False(animator.IsIn("EndFade"));
        // Thirty-one frames in total reach half a second, as the first one counts from zero.
        stage.Step(frames: 11);

        Assert.True(animator.IsIn("EndFade"));
    }

    [Fact]
    public void Real_time_animators_move_while_the_game_is_paused()
    {
        stage.Clock.Scale = 0;
        stage.Step(frames: 7);
        Assert.Equal(0, animator.Played(), 0.01f);

        animator.InRealTime = true;
        // Fifteen frames are 0.25 s, half of Closed; the seven before added nothing, since game
        // time stood still.
        stage.Step(frames: 15);
        Assert.Equal(0.5f, animator.Played(), 0.01f);
    }

    public sealed class Checker : Component
    {
        /// <summary>
        /// Does nothing until a test sets it, so the steps can call it without asking for null.
        /// </summary>
        public Action Check = () => { };

        protected override void FrameStep() => Check();

        protected override void LateStep() => Check();
    }
}
