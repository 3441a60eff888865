using Game.Network.Trellis;
using Game.UI.Notices;
using Korvid;
using Korvid.Network.Http;

namespace Game.Network.Http.ErrorHandling;

/// <summary>The ways on from a failed request. Each tells whether the request is over or waits to be sent again.</summary>
static class Recovery
{
    /// <summary>Asks the player to try again; there is no other answer.</summary>
    public static bool Retry(WebRequest request, HttpAnswer answer, string detail)
    {
        var dialog = MessageDialogCanvas.Create();
        dialog.ShowSubmitDialog(Join("發生了連線問題", detail), _ => request.Send());
        dialog.SetLabel("重試", "不使用");
        return false;
    }

    public static bool RetryAfterLogIn(WebRequest request, HttpAnswer answer, string detail)
    {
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
        ToTitleAfter(Join("發生連線問題\n回到首頁", detail));
        return true;
    }

    public static bool GoToMaintenance(WebRequest request, HttpAnswer answer, string detail)
    {
        LeaveFor(SceneList.MAINTENANCE);
        return true;
    }

    public static bool NotifyAccountBan(WebRequest request, HttpAnswer answer, string detail)
    {
        ForceNotice.SettingForAccountBan(answer.Body);
        LeaveFor(SceneList.FORCE_NOTICE_TO_USER);
        return true;
    }

    /// <summary>Tells the player something and then leaves for the title.</summary>
    public static void ToTitleAfter(string message) =>
        MessageDialogCanvas.Create().ShowSubmitDialog(message, _ => SceneLoader.Instance!.ChangeScene(SceneList.TITLE));

    static void LeaveFor(string scene) =>
        NowLoading.Instance!.StartLoadingAfterFade(() => SceneLoader.Instance!.ChangeScene(scene));

    static string Join(string message, string detail) => detail == "" ? message : $"{message}\n{detail}";
}
