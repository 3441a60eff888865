/*
 * Opens message dialogs and answers them by button, back key, direct call or timeout, then checks
 * the answers given and what the dialog does to the rest of the game. A dialog locks the back key
 * while it is open, and one that pauses sets the clock's scale to 0. Both belong to the whole
 * game, so the tests check that they are handed back properly.
 */
using Game.UI;

namespace Tests;

public sealed class MessageDialogTests : IDisposable
{
    /// <summary>
    /// Frames enough for a dialog to open, and also for it to close and leave the scene.
    /// </summary>
    const int Opening = 20;

    readonly FrameStage frame = new();
    readonly List<MessageDialogCanvas.Answer> answers = [];

    public void Dispose() => frame.Dispose();

    [Theory]
    [InlineData("YesButton", MessageDialogCanvas.Answer.OK)]
    [InlineData("CancelButton", MessageDialogCanvas.Answer.CANCEL)]
    [InlineData("back", MessageDialogCanvas.Answer.CANCEL)]
    public void It_answers_once_and_goes(string way, MessageDialogCanvas.Answer expected)
    {
        // The test never lifts this lock: the dialog has to be usable in spite of it, and input is
        // on again once the dialog has gone.
        nsEventSystem.Disable(isHighPriority: true);
        var dialog = MessageDialogCanvas.Create();
        dialog.ShowSelectDialog("要結束遊戲嗎？", answers.Add);
        frame.Stage.Step(Opening);

        if (way == "back")
            frame.PressBackKey();
        else
            frame.Tap(way);
        // A second answer to a closed dialog must be ignored; otherwise answers would hold two.
        dialog.OnOK();
        Assert.False(dialog.IsOpen);
        frame.Stage.Step(Opening);

        Assert.Equal([expected], answers);
        Assert.Null(Live.Find(nameof(MessageDialogCanvas)));
        Assert.True(nsEventSystem.IsEnable && BackButtonController.Instance!.IsEnabled);
    }

    [Fact]
    public void It_gives_the_back_key_free_in_the_next_frame_and_leaves_it_alone_from_then_on()
    {
        Ask().OnOK();
        // Still locked in the frame of the answer, so that the same press can't reach what lies
        // behind.
        Assert.False(BackButtonController.Instance!.IsEnabled);
        frame.Stage.Step();
        Assert.True(BackButtonController.Instance.IsEnabled);

        // Somebody else locks the key while the dialog is still closing; its end mustn't lift that
        // lock.
        BackButtonControllerUtility.Disable();
        frame.Stage.Step(Opening);
        Assert.False(BackButtonController.Instance.IsEnabled);
    }

    [Fact]
    public void Time_stands_still_until_the_last_pausing_question_is_answered()
    {
        // Not the usual 1, to show that the former scale comes back.
        Live.Clock.Scale = 2;
        var first = Ask();
        var second = Ask();
        Assert.Equal(0, Live.Clock.Scale);

        second.OnOK();
        frame.Stage.Step();
        Assert.Equal(0, Live.Clock.Scale);
        first.OnOK();
        Assert.Equal(2, Live.Clock.Scale);
    }

    [Fact]
    public void A_question_that_goes_with_its_screen_lets_time_run_on()
    {
        var screen = new SceneNode("screen");
        Ask(screen);
        screen.DestroyNow();
        Assert.Equal(1, Live.Clock.Scale);
    }

    [Fact]
    public void A_notice_closes_by_itself_even_while_it_pauses_the_game()
    {
        MessageDialogCanvas.Create().ShowSubmitDialog("已儲存。", answers.Add, isPause: true, autoExitSeconds: 0.5);
        // Half a second is 30 frames, so at 29 nothing may have come. The clock's scale is 0
        // meanwhile, so the countdown can't depend on it.
        frame.Stage.Step(frames: 29);
        Assert.Empty(answers);
        frame.Stage.Step(frames: 3);
        Assert.Equal([MessageDialogCanvas.Answer.OK], answers);
    }

    [Fact]
    public void A_long_message_makes_the_window_higher_and_a_short_one_leaves_it()
    {
        var dialog = MessageDialogCanvas.Create();
        // Taken before any text is set, as the measure for both dialogs.
        var height = dialog.Frame.RectSize.Y;
        dialog.ShowSubmitDialog("短。");
        Assert.Equal(height, dialog.Frame.RectSize.Y);

        dialog = MessageDialogCanvas.Create();
        dialog.ShowSubmitDialog(string.Join('\n', Enumerable.Repeat("長", 12)));
        Assert.True(dialog.Message.Node.Rect!.Height >= dialog.Message.PreferredHeight);
        Assert.True(dialog.Frame.RectSize.Y > height + 200);
    }

    MessageDialogCanvas Ask(SceneNode? parent = null)
    {
        var dialog = MessageDialogCanvas.Create(parent);
        dialog.ShowSelectDialog("？", null, isPause: true);
        frame.Stage.Step();
        return dialog;
    }
}
