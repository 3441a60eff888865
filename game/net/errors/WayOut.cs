/*
 * Compares the longest wait for the server with a threshold in each frame, and asks once that is
 * exceeded. An answer clears the question and raises the threshold. When the wait falls below ten
 * seconds, FrameStep closes an open question and resets the threshold.
 */
namespace Game.Net;

/// <summary>Where the server lets the player wait for long, asks whether to wait on or to go back to the title.</summary>
public sealed class WayOut : BaseBehaviour
{
    const double PatienceSecond = 10;
    const double FurtherSecond = 30;

    MessageDialogCanvas? question;
    double patience = PatienceSecond;

    protected override void FrameStep()
    {
        var waited = Http.Http.Instance!.LongestWait;
        if (waited < PatienceSecond)
        {
            patience = PatienceSecond;
            if (question != null)
                question.Close();
            question = null;
        }
        else if (waited > patience && question == null)
            Ask();
    }

    void Ask()
    {
        var leave = ChosenServer.Leave;
        question = MessageDialogCanvas.Create(Node);
        question.SetLabel(leave == null ? TextManager.Get(TextId.SUCCESSION_GO_TO_TITLE) : ChosenServer.LeaveLabel, TextManager.Get(TextId.SERVER_IS_SLOW_WAIT));
        question.ShowSelectDialog(TextManager.Get(TextId.SERVER_IS_SLOW), answer =>
        {
            question = null;
            // Counts from the wait at the moment of the answer: answered at 25 seconds, the
            // question returns only after 55.
            patience = Http.Http.Instance!.LongestWait + FurtherSecond;
            if (answer != MessageDialogCanvas.Answer.OK)
                return;
            if (leave == null)
                Recovery.LeaveFor(SceneList.TITLE);
            else
                leave();
        });
    }
}
