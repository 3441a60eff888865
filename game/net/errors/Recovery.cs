using Game.Http;

namespace Game.Net;

/// <summary>The ways on from a failed request. Each tells whether the request is over or waits to be sent again.</summary>
static class Recovery
{
    const int DetailSize = 13;

    /// <summary>Asks the player to try again; there is no other answer. The question stays for as long as the request waits.</summary>
    public static bool Retry(WebRequest request, HttpAnswer answer, string detail) => AskToRetry(request, Join(TextId.CONNECTION_TROUBLE, detail));

    /// <summary>The server has no room to keep what it was told; there may be some when the player has tidied up.</summary>
    public static bool RetryWithRoom(WebRequest request, HttpAnswer answer, string detail) => AskToRetry(request, TextManager.Get(TextId.NO_ROOM_TO_SAVE));

    public static bool RetryAfterLogIn(WebRequest request, HttpAnswer answer, string detail)
    {
        if (request.HasNewLogIn)
            return GoToTitle(request, answer, detail);
        Authentication.Instance!.Execute(hasSucceeded =>
        {
            if (!hasSucceeded)
            {
                request.Abort();
                return;
            }
            request.UpdateCertificate();
            request.Send();
        });
        return false;
    }

    public static bool GoToTitle(WebRequest request, HttpAnswer answer, string detail)
    {
        ToTitleAfter(Join(TextId.CONNECTION_TROUBLE_TO_TITLE, detail));
        return true;
    }

    public static bool GoToMaintenance(WebRequest request, HttpAnswer answer, string detail)
    {
        NowLoading.Instance!.StartLoadingAfterFade(() => LeaveFor(SceneList.MAINTENANCE));
        return true;
    }

    public static bool NotifyAccountBan(WebRequest request, HttpAnswer answer, string detail)
    {
        ForceNotice.SettingForAccountBan(answer.Body);
        NowLoading.Instance!.StartLoadingAfterFade(() => LeaveFor(SceneList.FORCE_NOTICE_TO_USER));
        return true;
    }

    /// <summary>Tells the player something and then leaves for the title.</summary>
    public static void ToTitleAfter(string message, string? button = null) => TellOnce(message, () => LeaveFor(SceneList.TITLE), button);

    /// <summary>Tells the player something and then goes on, once for all requests that have met the same trouble.</summary>
    public static void TellOnce(string message, Action then, string? button = null)
    {
        if (FindOpen(message) != null)
            return;
        var dialog = MessageDialogCanvas.Create(Http.Http.Instance!.Node);
        if (button != null)
            dialog.SetLabel(button, "");
        dialog.ShowSubmitDialog(message, _ => then());
    }

    /// <summary>Leaves the screens where they are: whatever else they have asked for is of no use any more.</summary>
    public static void LeaveFor(string scene)
    {
        Http.Http.Instance!.Abort();
        SceneLoader.Instance!.ChangeScene(scene);
    }

    /// <summary>There is no other answer, unless a developer has chosen the server. The back key always tries again.</summary>
    public static MessageDialogCanvas AskToRetry(SceneNode dialogs, string message)
    {
        var dialog = MessageDialogCanvas.Create(dialogs);
        var again = TextManager.Get(TextId.CONNECTION_ERROR_RETRY);
        if (ChosenServer.Leave is { } leave)
        {
            dialog.ShowSelectDialog($"{message}\n{ServerCompositionSaveData.Chosen}", answer =>
            {
                if (answer == MessageDialogCanvas.Answer.OK)
                    leave();
            });
            dialog.SetLabel(ChosenServer.LeaveLabel, again);
        }
        else
        {
            dialog.ShowSubmitDialog(message);
            dialog.SetLabel(again, "");
        }
        return dialog;
    }

    /// <summary>One answer sends all requests again that have met the same trouble.</summary>
    static bool AskToRetry(WebRequest request, string message)
    {
        var http = Http.Http.Instance!;
        http.StartRoutine(SendAfter(FindOpen(message) ?? AskToRetry(http.Node, message)));
        return false;

        IEnumerator SendAfter(MessageDialogCanvas question)
        {
            yield return question;
            request.Send();
        }
    }

    /// <summary>Several requests often fail at once, as without a connection: then the player is asked already.</summary>
    static MessageDialogCanvas? FindOpen(string message) => Http.Http.Instance!.Node.GetAllInTree<MessageDialogCanvas>()
        .Find(dialog => dialog.IsOpen && dialog.Message.Value.StartsWith(message, StringComparison.Ordinal));

    /// <summary>The words are for the player; what stands small below them, for whoever helps him.</summary>
    static string Join(TextId message, string detail) =>
        TextManager.Get(message) + (detail == "" ? "" : $"\n<size={DetailSize}>{detail}</size>");
}
