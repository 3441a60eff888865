/*
 * Asks the server whether it is back, once on entry and again at each press of the reload button.
 * Success leaves for the title; otherwise the page stays and shows the message that came with the
 * answer.
 */
using Game.Net.Api.Maintenancej;

namespace Game.UI.Screens.Notices;

/// <summary>Tells that the server is being looked after, and lets the player ask whether it is back.</summary>
public sealed class MaintenancePage : BaseBehaviour
{
    const string NewsPage = "info/events";

    public Text Title = null!;
    public Text Message = null!;
    public Button NewsButton = null!;
    public Button ReloadButton = null!;

    protected override void Start()
    {
        Title.Value = TextManager.Get(TextId.MAINTENANCE_TITLE);
        ReloadButton.SetButtonOnClick(() => StartRoutine(RequestLatestInfo()));
        NewsButton.SetButtonOnClick(() => Browser.Open(WebServer.CreatePageUrl(NewsPage)));
        NowLoading.Instance!.EndLoading();
        nsEventSystem.Enable(isHighPriority: true);
        StartRoutine(RequestLatestInfo());
    }

    IEnumerator RequestLatestInfo()
    {
        // The outcome is judged here, after the wait. Without a response or its info the message
        // becomes empty, replacing any earlier one.
        yield return Connection.Wait<Check.Response>(Check.Request.Fetch, out var asked);
        if (asked.HasSucceeded)
            NowLoading.Instance!.LeaveFor(SceneList.TITLE);
        else
            Message.Value = asked.Response?.GetInfoData()?.message ?? "";
    }
}
