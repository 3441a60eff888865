/*
 * Presses a simulated back key and checks which registered action answers it. The actions write to
 * log, while FrameStage sends the key and steps one frame for each press. xUnit makes a new
 * instance for each test, so stage and log start afresh, and Dispose ends the stage.
 */
using Game.UI;

namespace Tests;

public sealed class BackKeyTests : IDisposable
{
    readonly FrameStage frame = new();
    readonly List<string> log = [];

    public void Dispose() => frame.Dispose();

    void Upper() => log.Add("upper");

    void Lower() => log.Add("lower");

    [Fact]
    public void The_topmost_action_answers_and_then_the_key_rests_for_four_frames()
    {
        BackButtonControllerUtility.AddAction(Lower);
        BackButtonControllerUtility.AddAction(Upper);

        frame.PressBackKey();
        // This press comes one frame after the first, while the key still rests, and is dropped.
        frame.PressBackKey();
        Assert.Equal(["upper"], log);

        // The frame of the dropped press and these three make up the four of rest, so the next
        // press is answered.
        frame.Stage.Step(frames: 3);
        BackButtonControllerUtility.RemoveAction(Upper);
        frame.PressBackKey();
        Assert.Equal(["upper", "lower"], log);
    }

    [Fact]
    public void A_finger_on_the_screen_makes_the_key_deaf()
    {
        BackButtonControllerUtility.AddAction(Upper);
        // The finger is never lifted, so it still lies on the screen when the key is pressed.
        frame.Send(RawInputKind.PointerDown, new(100));
        frame.PressBackKey();
        Assert.Empty(log);
    }

    [Fact]
    public void A_window_that_went_with_its_scene_gives_way_to_the_next()
    {
        var window = new SceneNode("window").AddComponent<Window>();
        window.Log = log;
        BackButtonControllerUtility.AddAction(Lower);
        // The window never takes its action back: the key has to pass over an action whose
        // component is destroyed.
        BackButtonControllerUtility.AddAction(window.Close);
        window.Node.DestroyNow();

        frame.PressBackKey();
        Assert.Equal(["lower"], log);
    }

    [Fact]
    public void The_question_whether_to_leave_survives_when_all_else_is_cleared()
    {
        BackButtonControllerUtility.AddAction(Upper);
        BackButtonControllerUtility.ClearAction();
        frame.PressBackKey();
        Assert.NotNull(Live.Find(nameof(MessageDialogCanvas)));

        frame.Stage.Step(frames: 20);
        frame.Tap("YesButton");
        Assert.True(frame.Stage.Device.HasQuit);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void While_the_server_is_asked_or_the_screen_covered_the_key_leads_nowhere_whatever_was_answered_before(bool isCovered)
    {
        BackButtonControllerUtility.AddAction(Lower);
        // The first press answers this dialog, and the callback then starts what blocks the key.
        // The dialog gives the key free as it goes, which mustn't undo that block.
        MessageDialogCanvas.Create().ShowSelectDialog("", _ =>
        {
            if (isCovered)
                NowLoading.Instance!.StartLoading();
            else
                MinimumProgressDisplay.Show();
        });
        frame.Stage.Step(frames: 2);
        frame.PressBackKey();
        frame.Stage.Step(frames: 20);

        frame.PressBackKey();
        Assert.Empty(log);

        // Both are ended in either case, though only one of them was started.
        MinimumProgressDisplay.Hide();
        NowLoading.Instance!.EndLoading();
        frame.Stage.Step(frames: 5);
        frame.PressBackKey();
        Assert.Equal(["lower"], log);
    }

    [Fact]
    public void Only_high_priority_lifts_a_lock_of_high_priority()
    {
        nsEventSystem.Disable(isHighPriority: true);
        nsEventSystem.Disable();
        nsEventSystem.Enable();
        Assert.False(nsEventSystem.IsEnable);
        nsEventSystem.Enable(isHighPriority: true);
        Assert.True(nsEventSystem.IsEnable && BackButtonController.Instance!.IsEnabled);
    }

    sealed class Window : Component
    {
        /// <summary>
        /// The test puts its own list here, so a call to the destroyed window would show up as
        /// "window".
        /// </summary>
        internal List<string> Log = [];

        public void Close() => Log.Add("window");
    }
}
