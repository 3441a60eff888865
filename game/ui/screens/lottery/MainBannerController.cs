namespace Game.UI.Screens.Lottery;

/// <summary>The lottery that is shown: whom it promises, until when, and what its draws cost. Arrows and flicks lead to the next one.</summary>
public sealed class MainBannerController : Component
{
    List<Gachas> lotteries = [];

    public PictureSlot BannerImage = null!;
    public Text InfoText = null!;
    public SceneNode EndDataObj = null!;
    public Text EndDateText = null!;
    public WrapPager Pager = null!;
    public Button InfoButton = null!;
    public GachaButton OnceButton = null!, MoreThanOnceButton = null!;
    public SceneNode LeftPos = null!, RightPos = null!, CenterPos = null!;

    /// <summary>Finds what comes on top of a lottery's draws.</summary>
    public Func<int, GachasBonus?>? GetGachaBonus { get; set; }

    /// <summary>Told the lottery, how often the player wants to draw, and what that costs.</summary>
    public Action<Gachas, int, int>? GachaPushCallback { get; set; }

    /// <summary>Told which lottery is shown.</summary>
    public Action<Gachas>? ChangePageCallback { get; set; }

    /// <param name="id">Which of them is shown; the first one if it isn't there.</param>
    public void InitData(List<Gachas> lotteries, int id)
    {
        this.lotteries = lotteries;
        SetChangePage(id);
    }

    public void SetChangePage(int id)
    {
        var page = Math.Max(lotteries.FindIndex(lottery => lottery.id == id), 0);
        Pager.Setup(lotteries.Count, page, ChangePage);
        ChangePage(page);
    }

    /// <summary>Whether the ways to draw are there.</summary>
    public void OfferDraws(bool areThere) => LeftPos.Active = RightPos.Active = CenterPos.Active = areThere;

    protected override void Start() => InfoButton.SetButtonOnClick(() =>
        WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.GACHA_TITLE), "info/content_direct", lotteries[Pager.Page].m_info_id));

    void ChangePage(int page)
    {
        var lottery = lotteries.ElementAtOrDefault(page);
        InfoButton.Node.Active = lottery != null;
        BannerImage.Show(lottery == null ? "" : PathUtility.GetBannerPath(lottery.pic_id));
        InfoText.Value = lottery?.description ?? "";
        EndDataObj.Active = lottery?.IsShowEndDate() == true;
        if (EndDataObj.Active)
            EndDateText.Value = TimeComputer.ConvertJSTtoLocal(lottery!.GetEndTime()).ToString(TextManager.Get(TextId.GACHA_END_DATE_FORMAT));
        SetGachaButton(lottery);
        if (lottery != null)
            ChangePageCallback?.Invoke(lottery);
    }

    /// <summary>Two ways stand side by side, a single one in the middle.</summary>
    void SetGachaButton(Gachas? lottery)
    {
        var (once, more) = (lottery?.gacha_num > 0, lottery?.gacha_nums > 0);
        SetButton(OnceButton, more ? LeftPos : CenterPos, once ? lottery : null, lottery?.gacha_num ?? 0);
        SetButton(MoreThanOnceButton, once ? RightPos : CenterPos, more ? lottery : null, lottery?.gacha_nums ?? 0);
    }

    void SetButton(GachaButton button, SceneNode place, Gachas? lottery, int draws)
    {
        button.Node.Active = lottery != null;
        if (lottery == null)
            return;
        button.Node.SetParent(place, keepWorld: false);
        var price = lottery.GetPrice(draws);
        button.SetButton(lottery, draws, price, GetGachaBonus?.Invoke(lottery.id)?.CheckDispExtra(draws) == true, () => GachaPushCallback?.Invoke(lottery, draws, price));
    }
}
