/*
 * Runs the rebirth board that UnitStronglyCanvas opens and closes through IUnitStrongly. Open puts
 * the unit into a fresh draft, and item taps go through Use and Gain, which log the item and raise
 * the points locally. Close sends that log and reopens the board from Home. A rebirth goes through
 * Begin: confirmation, Close, request, celebration, then GiveOutPoints. Init has to come before
 * Parts is read, and Open before anything that reads the draft.
 */
using Game.Net.Api.MyCardj;

namespace Game.UI.Screens.Units;

/// <summary>
/// The board on which a unit begins anew: it keeps what it is and gains points, with which it grows beyond its kind. Things
/// give points, too.
/// </summary>
public sealed class Rebirth : Component, IUnitStrongly
{
    const string Script = "Rebirth/RebirthProduction";
    const int Voice = 15;

    /// <summary>
    /// The position here is also the position in ItemButtonController.ButtonList and the number
    /// that Use receives, so the order has to match the buttons.
    /// </summary>
    static readonly int[] PointItems = [RebirthConfig.RebirthItemSmallId, RebirthConfig.RebirthItemBigId];

    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ErrorCode.ERROR_CD_UNDER_REBIRTH_LV] = TextId.REBIRTH_ERROR_INSUFFICIENT,
        [ErrorCode.ERROR_CD_OVER_ITEM_REBIRTH_PT] = TextId.REBIRTH_ERROR_LIMIT_POINT,
        [ErrorCode.ERROR_CD_NOT_ENOUGH_ITEM] = TextId.REBIRTH_ERROR_ENOUGH_ITEM,
        [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.REBIRTH_ERROR_FAILURE,
    };

    UnitStronglyCanvas page = null!;
    /// <summary>
    /// Holds the unit on show and the ids of items used but not yet sent. It is replaced as a whole
    /// by Open and after a rebirth, which also empties the log.
    /// </summary>
    UnitDraft<int> draft = null!;

    public UnitStatusFrame UnitStatus = null!;
    public Button MainButton = null!;
    public SceneNode MainButtonEffect = null!;
    public StoneButton StoneButton = null!;
    public UnitStrItemButton BookButton = null!;

    /// <summary>Leads to where points are given out.</summary>
    public Button RebirthButton = null!;
    public SceneNode AllocationEffect = null!;
    public RebirthPoint RebirthPoint = null!;
    public UnitStrItemButtonsController ItemButtonController = null!;

    public IReadOnlyList<SceneNode> Parts => [Node, UnitStatus.Node, page.unitImage.Node];

    public bool HasNews => !draft.Log.IsEmpty;

    UICharacter Unit => draft.Unit;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    static RebirthConfig Config => DatabaseUser.CreateAsMyAccount().GetOrNull<RebirthConfig>("0")!;

    /// <summary>
    /// Elements count from 1 and rows from 0, so element 1 takes the first row. An element without
    /// a row gives null.
    /// </summary>
    RebirthConfig.RebirthItemData? Price => Config.rebirth_items.ElementAtOrDefault(Unit.charaData.charaMaster.attribute - 1);

    public void Init(UnitStronglyCanvas page) => this.page = page;

    public void Open(UICharacter unit, bool isAnother)
    {
        draft = new(unit);
        UnitStatus.UpdateUnitStatus(Unit, expAnimTime: 1);
        Show();
    }

    /// <summary>
    /// Whether the server accepts or refuses, the board is opened again with the unit from
    /// Home.HaveUnitList and a new draft. So the same uses are not sent twice, and Unit may be
    /// another object after this call.
    /// </summary>
    public IEnumerator Close()
    {
        ItemButtonController.ImmediatelyReflect();
        if (!HasNews)
            yield break;
        yield return Send(out _);
        Open(Home.HaveUnitList[Unit.MemberId], isAnother: false);
    }

    protected override void OnCreated()
    {
        // Stones go first: the book is taken only when the stone button is off.
        MainButton.SetButtonOnClick(() => StartRoutine(Begin(withBook: !StoneButton.Button.Interactable)));
        WhyNot.Explain(MainButton, () => TextManager.Get(Unit.IsRebirthLv ? TextId.REBIRTH_ERROR_ENOUGH_ITEM : TextId.REBIRTH_ERROR_INSUFFICIENT));
        StoneButton.Button.SetButtonOnClick(() => StartRoutine(Begin(withBook: false)));
        RebirthButton.SetButtonOnClick(() => StartRoutine(GiveOutPoints()));
    }

    void Show()
    {
        MainButton.Interactable = MainButtonEffect.Active = Unit.IsRebirth;
        StoneButton.UpdateItemData(Price, Unit.IsRebirthLv);
        var book = Home.Item.SelectById(Config.rebirth_book_id)!;
        BookButton.SetButtonDisp(book, onTap: () => StartRoutine(Begin(withBook: true)));
        BookButton.Interactable = Unit.IsRebirthLv && book.GetHaveNum() > 0;
        for (var i = 0; i < PointItems.Length; i++)
            ItemButtonController.ButtonList[i].SetButtonDisp(draft.Item(PointItems[i]));
        ItemButtonController.Setup(Use, () => Unit.NowItemRebirthPoint, Gain);
        ShowPoints();
    }

    void ShowPoints()
    {
        RebirthPoint.UpdatePoints(Unit);
        AllocationEffect.Active = Unit.charaData.charaMemberRebirth?.GetTotalNowPoint > 0;
        // Once the points ever gained from items reach the limit, the item buttons go off, even if
        // some of those points have been spent since.
        if (Unit.GetMaxItemRebirthPoitnt >= Config.item_rebirth_point_max)
            ItemButtonController.SetInteractableOfAllItemButton(false);
    }

    /// <summary>What would go beyond the most that things can give is lost.</summary>
    int Use(int button, int points)
    {
        var item = draft.Item(PointItems[button]);
        // Points that were tapped but not yet credited by Gain count against the limit too. With a
        // limit of 100, 90 gained so far, 40 now and points at 45, the room is 100 - 90 - 5 = 5,
        // so an item worth 10 yields 5. Without an item or room the result is 0, and nothing is
        // logged or spent.
        var room = Config.item_rebirth_point_max - Unit.GetMaxItemRebirthPoitnt - (points - Unit.NowItemRebirthPoint);
        if (item.GetHaveNum() < 1 || room <= 0)
            return 0;
        draft.Log.Add(item.GetId());
        ItemButtonController.Spend(button, item);
        return Math.Min(item.GetValue(), room);
    }

    void Gain(int points)
    {
        // The difference must be taken before NowItemRebirthPoint is overwritten. Going from 40 to
        // 45 raises the maximum by 5 as well.
        Unit.charaData.AddItemMaxRebirthPoint(points - Unit.NowItemRebirthPoint);
        Unit.NowItemRebirthPoint = points;
        ShowPoints();
    }

    IEnumerator Send(out ResponseHandling<RebirthPtItem.Response> sent) => draft.Send(
        (answer, uses) => RebirthPtItem.Request.Fetch(answer, Unit.MemberId, [.. uses]), out sent, Refusals);

    IEnumerator Begin(bool withBook)
    {
        // Several buttons lead here, so the level and the book are checked again before the window
        // opens.
        if (!Unit.IsRebirthLv || withBook && !BookButton.button.Interactable)
            yield break;
        // Items and prices must stand in the same order, because Zip pairs them by position: 12
        // held at a price of 5 shows 7 left. The stone way needs a Price that is not null.
        var (items, left) = withBook
            ? ([Home.Item.SelectById(Config.rebirth_book_id)!], [1])
            : (new[] { Home.Item.SelectById(Price!.stone_id)!, Home.Item.SelectById(Price.crystal_id)! }, new[] { Price.stone_num, Price.crystal_num });
        var question = RebirthConfirmationWindow.Open(Unit, items, [.. items.Zip(left, (item, price) => item.GetHaveNum() - price)], Config);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        // Item uses still in the log are sent before the rebirth request, since the draft that
        // holds them is replaced afterwards.
        yield return Close();
        yield return Connection.Ask<Net.Api.MyCardj.Rebirth.Response>(
            answer => Net.Api.MyCardj.Rebirth.Request.Fetch(
                answer, Unit.MemberId, withBook ? Net.Api.MyCardj.Rebirth.Request.USE_BOOK : Net.Api.MyCardj.Rebirth.Request.USE_STONE),
            out var asked, Refusals);
        if (!asked.HasSucceeded)
            yield break;
        // Read before Follow takes the answer into Home, so that the frame can compare the values
        // before and after.
        var old = Unit.StatusDataInEquip;
        Home.Follow(asked.Response!);
        var unit = Home.HaveUnitList[Unit.MemberId];
        // Celebrate calls this during the show, or after it if the show broke off earlier. The
        // draft has to be replaced first, as Show reads the unit through it.
        yield return page.Celebrate(Script, () =>
        {
            draft = new(unit);
            page.PlayVoice(Voice);
            UnitStatus.UpdateUnitBeforeAndAfterStatus(old, unit);
            Show();
        });
        yield return GiveOutPoints();
    }

    IEnumerator GiveOutPoints()
    {
        // Sends pending item points first, so that the window starts from the unit in Home. The
        // board is reopened afterwards because points may have been spent there.
        yield return Close();
        yield return RebirthPointDistributionWindow.Open(Home.HaveUnitList[Unit.MemberId]);
        Open(Home.HaveUnitList[Unit.MemberId], isAnother: false);
    }
}
