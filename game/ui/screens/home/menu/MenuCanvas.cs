/*
 * Opens the menu window and ties its buttons to web pages, to other windows and to the way back to
 * the title. That last one runs as a routine, since it has to wait for the player's answer and for
 * the page controller before it leaves.
 */
using Game.UI.Screens.Account;

namespace Game.UI.Screens.Home;

/// <summary>The menu over any page: what one needs now and then.</summary>
public sealed class MenuCanvas : GameWindow
{
    const string TemplatePath = "UI/Common/Prefabs/MenuCanvas";

    /// <summary>
    /// This field hides the inherited Close method, so closing the window from here needs
    /// base.Close.
    /// </summary>
    public new Button Close = null!;
    public Button Setting = null!;
    public Button Help = null!;
    public Button Change = null!;
    public Button Catalog = null!;
    public Button Inquiry = null!;
    public Button Top = null!;

    public static MenuCanvas Open() => Open<MenuCanvas>(TemplatePath);

    protected override void Start()
    {
        Close.SetButtonOnClick(base.Close, SoundPlayer.SE_CANCEL);
        Help.SetButtonOnClick(() => WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.HELP), "info/help"));
        Catalog.SetButtonOnClick(() => WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.ILLUSTRATION), "info/books", 3, 0));
        Inquiry.SetButtonOnClick(() => InquiryCanvas.Open());
        Setting.SetButtonOnClick(() => OptionCanvas.Open());
        Change.SetButtonOnClick(() => SuccessionCanvas.Open());
        Top.SetButtonOnClick(() => StartRoutine(ReturnToTitle()));
    }

    static IEnumerator ReturnToTitle()
    {
        var question = MessageDialogCanvas.Ask(TextId.MENU_TO_TITLE_CONFIRM);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        // The scene is left only after Settle has finished; a refusal above ends the routine with
        // nothing changed.
        yield return ChangeScenePrefabController.Instance!.Settle();
        NowLoading.Instance!.LeaveFor(SceneList.TITLE);
    }
}
