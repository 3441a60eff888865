/*
 * Works through a queue of texts: the answer to each dialog calls Show again with what is left,
 * and an empty queue calls whenRead, at once if there were no messages.
 */
namespace Game.Net;

/// <summary>Shows the server's texts one after another.</summary>
static class ServerMessages
{
    public static void Show(IEnumerable<string> messages, Action whenRead) => Show(new Queue<string>(messages), whenRead);

    static void Show(Queue<string> messages, Action whenRead)
    {
        if (!messages.TryDequeue(out var message))
        {
            whenRead();
            return;
        }
        var dialog = MessageDialogCanvas.Create();
        dialog.SetLabel(TextManager.Get(TextId.MESSAGE_DIALOG_CLOSE), "");
        dialog.ShowSubmitDialog(message, _ => Show(messages, whenRead));
    }
}
