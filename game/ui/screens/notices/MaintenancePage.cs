using Game.Network;
using Game.Network.Api.Maintenancej;
using Game.UI.Extensions;
using Korvid;

namespace Game.UI;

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
        ReloadButton.SetButtonOnClick(RequestLatestInfo);
        NewsButton.SetButtonOnClick(() => Live.Device.OpenPage(WebServer.CreatePageUrl(NewsPage)));
        NowLoading.Instance!.EndLoading();
        nsEventSystem.Enable(isHighPriority: true);
        RequestLatestInfo();
    }

    void RequestLatestInfo()
    {
        MinimumProgressDisplay.ShowAsConnection();
        Check.Request.Fetch(ResponseHandling<Check.Response>.Create(_ => GoOn(), ShowInfo));
    }

    static void GoOn()
    {
        MinimumProgressDisplay.Hide();
        NowLoading.Instance!.LeaveFor(SceneList.TITLE);
    }

    void ShowInfo(Check.Response response)
    {
        Message.Value = response.GetInfoData()?.message ?? "";
        MinimumProgressDisplay.Hide();
    }
}
