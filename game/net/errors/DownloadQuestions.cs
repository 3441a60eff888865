namespace Game.Net;

/// <summary>Asks about downloads in the game's own dialogs.</summary>
sealed class DownloadQuestions(SceneNode dialogs) : IDownloadQuestions
{
    MessageDialogCanvas? dialog;

    /// <summary>One question, however many bundles have failed: without a connection that may be hundreds.</summary>
    public IEnumerator AskToRetry(string bundle, bool lacksRoom)
    {
        if (dialog == null || !dialog.IsOpen)
            dialog = Recovery.AskToRetry(dialogs, lacksRoom ? TextManager.Get(TextId.NO_ROOM_TO_SAVE) : TextManager.Get(TextId.CONNECTION_ERROR) + bundle);
        var question = dialog;
        yield return Delay.Until(() => !question.IsOpen);
    }

    public void GiveUp(int status) => Recovery.ToTitleAfter(
        $"{TextManager.Get(TextId.DOWNLOAD_FAILED)}\n\n[{MemberAccount.Instance.GetResourceVersion()}-{status}]",
        TextManager.Get(TextId.SUCCESSION_GO_TO_TITLE));
}
