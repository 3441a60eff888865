using Game.UI.Screens.Court;
using Game.UI.Screens.Quests;
using Game.UI.Screens.Shops;
using static Game.UI.Kit.ChangeScenePrefabController;
using Shopj = Game.Net.Api.Shopj;

namespace Game.UI.Screens.Home;

/// <summary>The footer of all pages: the ways to the large ones. At home the way back makes room for the way out.</summary>
public sealed class HeaderFooterController : SingletonBehaviour<HeaderFooterController>
{
    const double FadeSeconds = 0.2, SlideSeconds = 0.3;

    public CanvasGroup FooterGroup = null!;
    public Button homeButton = null!;
    public Button questButton = null!;
    public Button charButton = null!;
    public Button equipButton = null!;
    public Button gachaButton = null!;
    public Button shopButton = null!;
    public Button otherButton = null!;
    public SceneNode GachaBatchObj = null!;

    /// <summary>Over the way to the shop, while something is cheaper there.</summary>
    public ShopCampaignInfoMini shopCampaignInfo = null!;

    MenuCanvas? menu;
    ShopCampaign? campaign;

    static ShopCampaign? Campaign => DatabaseUser.CreateAsMyAccount().GetOrNull<ShopCampaign>(ShopCampaign.DataKey);

    static ChangeScenePrefabController Pages => ChangeScenePrefabController.Instance!;

    /// <summary>Asks anew what is cheaper: the player may have bought it, or its time is over.</summary>
    public void RenewCampaign() =>
        Shopj.Index.Request.Fetch(ResponseHandling<Shopj.Index.Response>.Create(_ => { }, _ => { }));

    protected override void OnCreated()
    {
        base.OnCreated();
        homeButton.SetButtonOnClick(() => Go(ScenePrefab.Home));
        questButton.SetButtonOnClick(OpenQuests);
        charButton.SetButtonOnClick(() => Go(ScenePrefab.Char));
        equipButton.SetButtonOnClick(() => Go(ScenePrefab.Equip));
        gachaButton.SetButtonOnClick(() => Go(ScenePrefab.Gacha));
        shopButton.SetButtonOnClick(() => Go(ScenePrefab.Shop));
        otherButton.SetButtonOnClick(OpenMenu);
        Pages.SceneChanged.Add(Follow);
        Pages.SceneControlChanged.Add(isOn => GetComponent<Canvas>()!.TakesTouches = isOn);
        BGController.Instance?.ViewCleared.Add(Slide);
    }

    /// <summary>What hangs over the ways follows whatever the server has said last.</summary>
    protected override void FrameStep()
    {
        GachaBatchObj.Active = DatabaseUser.CreateAsMyAccount().GetOrNull<MemberNotices>("0")?.free_gacha == 1;
        if (campaign != Campaign)
            ShowCampaign();
    }

    /// <summary>Slides the footer out of the picture, or back into it.</summary>
    void Slide(bool isOut)
    {
        Live.Tweens.Stop(FooterGroup);
        var rect = FooterGroup.Node.AddRect();
        Live.Tweens.Stop(rect);
        FooterGroup.FadeTo(isOut ? 0 : 1, FadeSeconds, Ease.Linear);
        rect.SlideTo(new Vector2(0, isOut ? -rect.Height : 0), SlideSeconds, Ease.Linear);
    }

    void Go(ScenePrefab page)
    {
        CloseMenu();
        Pages.ChangeSceneAndDeleteOldScene(page, backSceneId: ScenePrefab.Home);
    }

    void OpenQuests()
    {
        CloseMenu();
        QuestSelectController.Open();
    }

    void OpenMenu()
    {
        if (menu == null || !menu.IsOpen)
            menu = MenuCanvas.Open();
    }

    void CloseMenu()
    {
        if (menu != null && menu.IsOpen)
            menu.Close();
    }

    void ShowCampaign() => shopCampaignInfo.UpdateWithCampaignData(campaign = Campaign);

    void Follow(ScenePrefab page)
    {
        var isHome = page == ScenePrefab.Home;
        homeButton.Node.Active = !isHome;
        questButton.Node.Active = isHome;
        ShowCampaign();
        BGController.Instance?.ShowPlain(page);
    }
}
