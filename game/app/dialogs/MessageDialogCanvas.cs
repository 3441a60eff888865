/*
 * Keeps a message and a callback from ShowSubmitDialog until OnOK hands the answer over through
 * Close, which then destroys the dialog's node.
 */
using Korvid;

/// <summary>The one question box of the game: a message with one button or two. It answers once and goes.</summary>
public sealed class MessageDialogCanvas : BaseBehaviour
{
    Action<Answer>? answerAction;

    public enum Answer
    {
        OK,
        CANCEL,
    }

    public bool IsOpen { get; private set; }

    public static MessageDialogCanvas Create(SceneNode? parent = null)
    {
        var node = new SceneNode(nameof(MessageDialogCanvas));
        node.SetParent(parent, keepWorld: false);
        return node.AddComponent<MessageDialogCanvas>();
    }

    public string Message { get; private set; } = "";

    public void ShowSubmitDialog(string message, Action<Answer>? onAnswer = null) =>
        (Message, answerAction, IsOpen) = (message, onAnswer, true);

    public void SetLabel(string ok, string cancel) { }

    public void OnOK() => Close(global::MessageDialogCanvas.Answer.OK);

    void Close(Answer answer)
    {
        // Cleared first, so the callback already finds this dialog closed. The node goes after it,
        // so a follow-up question needs a dialog of its own.
        IsOpen = false;
        answerAction?.Invoke(answer);
        Node.Destroy();
    }
}
