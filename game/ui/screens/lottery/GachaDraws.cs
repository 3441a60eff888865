using Game.UI.Screens.Items;
using Game.UI.Screens.Lottery.Show;
using Gachaj = Game.Net.Api.Gachaj;

namespace Game.UI.Screens.Lottery;

/// <summary>Draws, from the question before something is paid to the last of those who answer. From there the next draw can begin.</summary>
public sealed class GachaDraws : Component
{
    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_OUTSIDE_OPEN_PERIOD] = TextId.GACHA_TERM_ENDED };

    GachaProductionManager? show;
    string review = "";

    /// <summary>What the player sees now, by the server's number.</summary>
    int resultNumber;

    public MainBannerController Banner = null!;

    /// <summary>What stands beside the answers: the ways to draw again.</summary>
    public SceneNode Buttons = null!;

    public OpenLotteries Lotteries { get; } = new();

    public bool IsShown => show != null;

    public Signal Begun { get; } = new();

    /// <summary>Told the lottery that was paid, before anybody is seen.</summary>
    public Signal<Gachas> Paid { get; } = new();

    /// <summary>The screen is there again, and the lotteries are up to date.</summary>
    public Signal Ended { get; } = new();

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    /// <summary>Where a lottery takes both kinds of diamonds, they are one.</summary>
    public static ItemData FindMoney(Gachas lottery) =>
        (lottery.TakesAllDiamonds() ? Storage.Item.SelectSumMoneyData() : Storage.Item.SelectById(lottery.GetItemIdList()[0]))!;

    /// <summary>Shows what was drawn and never seen; false if there is nothing.</summary>
    public bool ShowUnseen()
    {
        if (Mine.GetAll<GachaReconfirm>().Values.FirstOrDefault(draw => draw.gacha_results!.Count > 0) is not { } draw)
            return false;
        resultNumber = draw.result_no;
        Show(draw.gacha_results!, draw.gacha_bonus!, offersAnother: false);
        return true;
    }

    protected override void OnCreated() => Banner.GachaPushCallback = (lottery, draws, price) => StartRoutine(Ask(lottery, draws, price));

    static bool CanDraw(Gachas lottery) => !lottery.IsUsedUp() && (lottery.IsFree() || FindMoney(lottery).GetHaveNum() >= lottery.GetLeastPrice());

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
        Begun.Invoke();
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
            yield return Lotteries.Load();
            Ended.Invoke();
        }
    }

    void Take(Gachaj.Lottery.Extra answer, Gachas lottery)
    {
        Storage.Reload();
        Paid.Invoke(lottery);
        // Missions count draws.
        HomeAPIChecker.Instance!.InitializeLastAPITime();
        review = answer.open_review == 1 ? answer.review_url : "";
        Lotteries.Take(answer.m_gachas);
        Show(answer.gacha_results, answer.gacha_bonus, offersAnother: Lotteries.All.Find(open => open.id == lottery.id) is { } open && CanDraw(open));
    }

    /// <param name="offersAnother">Whether the buttons for another draw are there when all has been seen.</param>
    void Show(List<GachaResults> results, List<MemberItem> extra, bool offersAnother)
    {
        Banner.OfferDraws(offersAnother);
        if (show == null)
            show = GachaProductionManager.Create(Buttons, Return);
        show.PlayProduction(results, () => extra.ForEach(item => ExtraItemWindow.Create(item)), Confirm);
    }

    /// <summary>Until the server has heard of it, it shows the draw again at the next visit.</summary>
    void Confirm() => Gachaj.ResultConfirmed.Request.Fetch(
        ResponseHandling<Gachaj.ResultConfirmed.Response>.Create(_ => Mine.UnregisterAll<GachaReconfirm>(), _ => { }), resultNumber);

    /// <summary>From the presentation to the page; it is still dark.</summary>
    void Return()
    {
        Confirm();
        Banner.OfferDraws(true);
        Ended.Invoke();
        if (review != "")
            ReviewWindow.Open(() => Browser.Open(review));
    }
}
