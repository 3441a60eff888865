namespace Game.UI.Screens.Notices;

/// <summary>Tells a player whom the server doesn't let in why that is. There is no way on.</summary>
public sealed class ForceNoticeToUserCanvas : BaseBehaviour
{
    public Text MessageText = null!;
    public Button PageButton = null!;

    protected override void Start()
    {
        NowLoading.Instance!.EndLoading();
        if (DatabaseUser.CreateAsMyAccount().GetOrNull<ForceNotice>(ForceNotice.Key) is not { } notice)
            return;
        if (notice.message != "")
            MessageText.Value = notice.message;
        PageButton.Node.Active = notice.url != "";
        PageButton.SetButtonOnClick(() => Browser.Open(notice.url.StartsWith("http") ? notice.url : WebServer.CreatePageUrl(notice.url)));
    }
}
