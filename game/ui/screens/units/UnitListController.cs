/*
 * Shows the units in an endless scroll whose rows read charaDataList by index. Reload takes units
 * and stone counts from Home and the order from the local save, then Show swaps the list and
 * redraws. A push on an icon opens the detail page, starts Summon or explains that the unit can't
 * be called yet. After a summon the stores are read anew first, and the list once the show has
 * ended.
 */
using Game.Net.Api.MyCardj;
using Game.UI.Screens.Items;
using Game.UI.Screens.Lottery.Show;
using static Game.Data.UnitOrder;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Units;

/// <summary>All units of the player and, behind them, those whose stones are being collected: with enough of them they come when called.</summary>
public sealed class UnitListController : BasePagePrefab
{
    readonly GuideVoice guide = new();
    List<UICharacter> charaDataList = [];
    /// <summary>
    /// Read once in each Reload, so that rows scrolling in need no lookup.
    /// </summary>
    int favoriteId, smallStones, largeStones;
    /// <summary>
    /// The sort type at the last Show, so that rows match the list they belong to even if the saved
    /// setting changes.
    /// </summary>
    SortType shownSort;

    public InfiniteScrollCustom infiniteScroll = null!;
    public Text UnitCntText = null!;
    public Text SortTypeText = null!;
    public Button DeckButton = null!;
    public Button SortButton = null!;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    static SortType NowSortType => (SortType)CharaSortLocalSaveData.Instance.SortType;

    static OrderType NowSortOrderType => (OrderType)CharaSortLocalSaveData.Instance.OrderType;

    protected override IEnumerator? StartScene()
    {
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.TENKU);
        Reload(keepsPosition: true);
        return null;
    }

    public override IEnumerator? DidShow()
    {
        guide.Say(SorrelVoiceId.IN_CHARA_LIST);
        return null;
    }

    public override void EndScene() => guide.Stop();

    protected override void Start()
    {
        // Rows that scroll in make no garbage.
        Action<UICharacter> push = OnPushUnitIcon;
        infiniteScroll.Bind<UnitIconController>((index, icon) =>
        {
            // A MemberId of 0 means a unit that isn't owned. Without that check, a favoriteId of
            // 0, which stands for no favorite, would mark all of those as the favorite.
            var unit = charaDataList[index];
            icon.UpdateItem(
                index, unit, unit.MemberId != 0 && unit.MemberId == favoriteId,
                unit.charaData.charaMaster.rare == ItemDataStorage.SmallRainbowStoneRarity ? smallStones : largeStones, shownSort, push);
        });
        DeckButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.Deck));
        // A newly sorted list starts from the top, as the old position would point at other units.
        SortButton.SetButtonOnClick(() => UnitSortController.Open(null, charaDataList, (sorted, _, _) => Show(sorted, keepsPosition: false)));
    }

    void Reload(bool keepsPosition)
    {
        favoriteId = MemberData.CreateMine().Member?.t_member_card_id ?? 0;
        smallStones = Home.Item.GetSummonStoneExData(ItemDataStorage.SmallRainbowStoneRarity)?.GetHaveNum() ?? 0;
        largeStones = Home.Item.GetSummonStoneExData(ItemDataStorage.SmallRainbowStoneRarity + 1)?.GetHaveNum() ?? 0;
        // Counts owned units only, though the list below also holds those still being collected.
        UnitCntText.Value = NumberText.Of(Home.HaveUnitList.Count);
        Show(NoNPopupSort(Home.GetUnitListAll(), NowSortType, NowSortOrderType), keepsPosition);
    }

    /// <summary>
    /// The list is swapped before the scroll is told its count and reloads, since its rows index
    /// into charaDataList.
    /// </summary>
    void Show(List<UICharacter> units, bool keepsPosition)
    {
        (charaDataList, shownSort) = (units, NowSortType);
        SortTypeText.Value = UnitSortController.GetSortTypeText(NowSortType, NowSortOrderType);
        infiniteScroll.Count = units.Count;
        infiniteScroll.Reload(keepsPosition);
    }

    /// <summary>
    /// Ownership is checked first, so a unit the player already has leads to its page whatever
    /// IsSummonEx says.
    /// </summary>
    void OnPushUnitIcon(UICharacter unit)
    {
        if (unit.MemberId != 0)
            Pages.ChangeScene(ScenePrefab.CharDetaill, given: unit);
        else if (unit.IsSummonEx)
            StartRoutine(Summon(unit));
        else
            MessageDialogCanvas.Tell(
                TextManager.GetFormat(TextId.UNIT_NOT_SUMMON_TEXT, TextManager.ColoringText(ColorCodeConst.STRING_DEEP_GOLD, unit.StatusData.fullName)),
                TextManager.Get(TextId.CLOSE));
    }

    IEnumerator Summon(UICharacter unit)
    {
        var question = ItemUsageConfirmationWindow.Create();
        // PriceOf gives null when stones are missing; this relies on OnPushUnitIcon having checked
        // IsSummonEx.
        question.Open(TextManager.GetFormat(TextId.UNIT_SUMMON_TITLE, unit.StatusData.name), ItemUsageConfirmationWindow.ButtonMode.DEFAULT, SummonStones.PriceOf(unit)!);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        yield return Connection.Ask<Summon.Response>(answer => Net.Api.MyCardj.Summon.Request.Fetch(answer, unit.StatusData.CharId), out var asked);
        if (!asked.HasSucceeded)
            yield break;
        // Both stores must be fresh before the show ends, because the Reload that follows reads
        // stones and units from them.
        Home.Item.Reload();
        Home.ReloadUnitData();
        yield return GachaProductionManager.Create(ended: () => Reload(keepsPosition: false)).PlayProduction(asked.Response!.extra.gacha_results);
    }
}
