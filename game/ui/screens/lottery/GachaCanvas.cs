using Game.UI.Screens.Items;
using Game.UI.Screens.Lottery.Show;
using Game.UI.Screens.Shops;
using static Game.Data.Model.MemberBannerBase;
using Gachaj = Game.Net.Api.Gachaj;

namespace Game.UI.Screens.Lottery;

/// <summary>
/// The summoning ring: the lotteries that are open, and their draws. It can be opened about one of them, by its number. What
/// was drawn and never seen is shown first.
/// </summary>
public sealed class GachaCanvas : BasePagePrefab<int>
{
    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_OUTSIDE_OPEN_PERIOD] = TextId.GACHA_TERM_ENDED };

    List<Gachas> lotteries = [];
    List<GachasBonus> bonuses = [];
    int shown;
    DateTime day;
    GachaProductionManager? show;
    string review = "";

    /// <summary>What the player sees now, by the server's number.</summary>
    int resultNumber;

    public MainBannerController MainBannerController = null!;
    public BannerTabListController TabBannerController = null!;
    public GachaHostess GachaHostessObj = null!;
    public TextAndButton DiaShopButton = null!, RecommendedButton = null!;
    public SceneNode Buttons = null!;

    /// <summary>What is left to draw with. It goes with the buttons, so it also stands beside the answers.</summary>
    public ShopOtherItem Purse = null!;

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    static DateTime Today => ServerSyncTime.Instance!.DateTimeNow.Date;

    static GachaReconfirm? Unseen => Mine.GetAll<GachaReconfirm>().Values.FirstOrDefault(draw => draw is { gacha_results.Count: > 0, gacha_bonus: not null });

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
        MainBannerController.GetGachaBonus = id => bonuses.Find(bonus => bonus.m_gacha_id == id);
        MainBannerController.GachaPushCallback = (lottery, draws, price) => StartRoutine(Ask(lottery, draws, price));
        MainBannerController.ChangePageCallback = Mark;
        TabBannerController.Chosen = id => MainBannerController.SetChangePage(id);
    }

    /// <summary>Free draws come with every new day, also while the page is open.</summary>
    protected override void FrameStep()
    {
        if (day != Today && show == null && Pages.NowSceneObject == this && Pages.IsEnableSceneControl)
            StartRoutine(Load());
    }

    static void Recommend()
    {
        BannerListController list = null!;
        list = BannerListController.Open(Find(), isRecommended: true, bought: () => list.Refresh(Find()));

        static List<MemberBannerBase> Find() => MemberBannerHome.FindOpen(BANNER_LIST_CATEGORY.RECOMMENDED);
    }

    IEnumerator Load()
    {
        day = Today;
        yield return Connection.Ask<Gachaj.Index.Response>(Gachaj.Index.Request.Fetch, out var asked);
        bonuses = asked.Response?.extra.m_gacha_bonus ?? [];
        Take(asked.Response?.extra.m_gachas ?? []);
        if (shown == 0)
            shown = lotteries.Find(lottery => lottery.IsFree() && !lottery.IsUsedUp())?.id ?? 0;
        ShowLotteries();
    }

    /// <summary>The page is there, and can be left.</summary>
    IEnumerator Begin()
    {
        yield return Delay.Until(() => Pages.IsEnableSceneControl);
        if (Unseen is { } draw)
        {
            resultNumber = draw.result_no;
            Show(draw.gacha_results!, draw.gacha_bonus!, offersAnother: false);
        }
        else
            GachaHostessObj.StartAnim();
    }

    /// <summary>Asks before something is paid, and says what is missing.</summary>
    IEnumerator Ask(Gachas lottery, int draws, int price)
    {
        if (lottery.IsFree())
        {
            var question = MessageDialogCanvas.Ask(TextManager.GetFormat(TextId.GACHA_CONFIRMATION_TEXT2, TextManager.ColoringText(ColorCodeConst.STRING_TEAL, lottery.name), draws));
            yield return question;
            if (question.IsAccepted)
                yield return Draw(lottery, draws);
            yield break;
        }
        var money = FindMoney(lottery);
        var rest = money.GetHaveNum() - price;
        if (rest < 0)
        {
            var shortage = MessageDialogCanvas.Create();
            shortage.SetItemDataAndMessage(money, rest);
            shortage.ShowSubmitDialog(TextManager.GetFormat(TextId.GACHA_INSUFFICIENT_TEXT, money.GetName()));
            yield break;
        }
        var window = ItemUsageConfirmationWindow.Create();
        var name = TextManager.ColoringText(ColorCodeConst.STRING_YELLOW, lottery.name);
        window.Open(
            TextManager.GetFormat(TextId.GACHA_CONFIRMATION_TEXT, name, money.GetName(), draws), ItemUsageConfirmationWindow.ButtonMode.DEFAULT,
            new([money], [rest], IsAttention: lottery.TakesAllDiamonds()), SortingOrderList.SYSTEM_DIALOG);
        yield return window;
        if (window.IsAccepted)
            yield return Draw(lottery, draws);
    }

    IEnumerator Draw(Gachas lottery, int draws)
    {
        GachaHostessObj.Rest();
        yield return Connection.Ask<Gachaj.Lottery.Response>(answer => Gachaj.Lottery.Request.Fetch(answer, lottery.id, draws), out var drawn, Refusals);
        if (drawn.HasSucceeded)
        {
            resultNumber = drawn.Response!.ResultNumber;
            Take(drawn.Response!.extra, lottery);
        }
        else if (show != null)
        {
            if (drawn.Response?.error_cd == ErrorCode.ERROR_CD_OUTSIDE_OPEN_PERIOD)
                show.HideGachaButtons();
        }
        else
        {
            yield return Load();
            GachaHostessObj.StartDelayAnim();
        }
    }

    void Take(Gachaj.Lottery.Extra answer, Gachas lottery)
    {
        Storage.Reload();
        ShowPurse(lottery);
        // Missions count draws.
        HomeAPIChecker.Instance!.InitializeLastAPITime();
        review = answer.open_review == 1 ? answer.review_url : "";
        Take(answer.m_gachas);
        Show(answer.gacha_results, answer.gacha_bonus, offersAnother: lotteries.Find(open => open.id == lottery.id) is { } open && CanDraw(open));
    }

    /// <summary>Those that are open now, in their order.</summary>
    void Take(List<Gachas> all) => lotteries = [.. all.Where(lottery => lottery.IsOpen()).OrderBy(lottery => lottery.sort)];

    /// <param name="offersAnother">Whether the buttons for another draw are there when all has been seen.</param>
    void Show(List<GachaResults> results, List<MemberItem> extra, bool offersAnother)
    {
        MainBannerController.OfferDraws(offersAnother);
        if (show == null)
            show = GachaProductionManager.Create(Buttons, Return);
        show.PlayProduction(results, () => extra.ForEach(item => ExtraItemWindow.Create(item)), Confirm);
    }

    /// <summary>From the presentation to the page; it is still dark.</summary>
    void Return()
    {
        Confirm();
        MainBannerController.OfferDraws(true);
        ShowLotteries();
        GachaHostessObj.StartDelayAnim();
        if (review != "")
            ReviewWindow.Open(() => Browser.Open(review));
    }

    void ShowLotteries()
    {
        TabBannerController.CreateList(lotteries);
        MainBannerController.InitData(lotteries, shown);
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
            Purse.UpdateOtherItem(FindMoney(lottery));
    }

    /// <summary>Until the server has heard of it, it shows the draw again at the next visit.</summary>
    void Confirm() => Gachaj.ResultConfirmed.Request.Fetch(
        ResponseHandling<Gachaj.ResultConfirmed.Response>.Create(_ => Mine.UnregisterAll<GachaReconfirm>(), _ => { }), resultNumber);

    /// <summary>Where a lottery takes both kinds of diamonds, they are one.</summary>
    static ItemData FindMoney(Gachas lottery) =>
        (lottery.TakesAllDiamonds() ? Storage.Item.SelectSumMoneyData() : Storage.Item.SelectById(lottery.GetItemIdList()[0]))!;

    static bool CanDraw(Gachas lottery) => !lottery.IsUsedUp() && (lottery.IsFree() || FindMoney(lottery).GetHaveNum() >= lottery.GetLeastPrice());
}
