using Game.UI.Screens.Shops;
using static Game.Data.Model.MemberBannerBase;

namespace Game.UI.Screens.Lottery;

/// <summary>
/// The summoning ring: the lotteries that are open, and the ways to draw. It can be opened about one of them, by its number. What
/// was drawn and never seen is shown first.
/// </summary>
public sealed class GachaCanvas : BasePagePrefab<int>
{
    Routine? renewal;
    int shown;

    public GachaDraws Draws = null!;
    public MainBannerController MainBannerController = null!;
    public BannerTabListController TabBannerController = null!;
    public GachaHostess GachaHostessObj = null!;
    public TextAndButton DiaShopButton = null!, RecommendedButton = null!;

    /// <summary>What is left to draw with. It goes with the buttons, so it also stands beside the answers.</summary>
    public ShopOtherItem Purse = null!;

    /// <summary>Without a wish it begins with the free draw that the badge on the way here promises, or else with the first one.</summary>
    protected override IEnumerator StartScene() => Load();

    protected override IEnumerator StartScene(int given)
    {
        shown = given;
        return Load();
    }

    public override IEnumerator? DidShow()
    {
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.GACHA);
        StartRoutine(Begin());
        return null;
    }

    public override void EndScene() => GachaHostessObj.Rest();

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    protected override void Start()
    {
        DiaShopButton.SetButtonOnClick(() => ShopListController.Open((int)ShopBanner.Type.DIA));
        RecommendedButton.SetButtonOnClick(Recommend);
        MainBannerController.GetGachaBonus = Draws.Lotteries.FindBonus;
        MainBannerController.ChangePageCallback = Mark;
        TabBannerController.Chosen = id => MainBannerController.SetChangePage(id);
        Draws.Begun.Add(GachaHostessObj.Rest);
        Draws.Paid.Add(ShowPurse);
        Draws.Ended.Add(() =>
        {
            ShowLotteries();
            GachaHostessObj.StartDelayAnim();
        });
    }

    /// <summary>A new day may begin while the page is open.</summary>
    protected override void FrameStep()
    {
        if (!Draws.Lotteries.IsOfToday && renewal is not { IsDone: false } && !Draws.IsShown && Pages.NowSceneObject == this && Pages.IsEnableSceneControl)
            renewal = StartRoutine(Load());
    }

    static void Recommend()
    {
        BannerListController list = null!;
        list = BannerListController.Open(Find(), isRecommended: true, bought: () => list.Refresh(Find()));

        static List<MemberBannerBase> Find() => MemberBannerHome.FindOpen(BANNER_LIST_CATEGORY.RECOMMENDED);
    }

    IEnumerator Load()
    {
        yield return Draws.Lotteries.Load();
        if (shown == 0)
            shown = Draws.Lotteries.All.Find(lottery => lottery.IsFree() && !lottery.IsUsedUp())?.id ?? 0;
        ShowLotteries();
    }

    /// <summary>The page is there, and can be left.</summary>
    IEnumerator Begin()
    {
        yield return Delay.Until(() => Pages.IsEnableSceneControl);
        if (!Draws.ShowUnseen())
            GachaHostessObj.StartAnim();
    }

    void ShowLotteries()
    {
        TabBannerController.CreateList(Draws.Lotteries.All);
        MainBannerController.InitData(Draws.Lotteries.All, shown);
    }

    void Mark(Gachas lottery)
    {
        shown = lottery.id;
        TabBannerController.Mark(shown);
        ShowPurse(lottery);
    }

    void ShowPurse(Gachas lottery)
    {
        Purse.Node.Active = !lottery.IsFree() && !lottery.IsUsedUp();
        if (Purse.Node.Active)
            Purse.UpdateOtherItem(GachaDraws.FindMoney(lottery));
    }
}
