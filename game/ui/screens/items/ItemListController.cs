/*
 * Lists the items the player holds under the chosen tab and starts what a tap on one of them calls
 * for. Show rebuilds the list from storage; tabs call it from the top, while finished uses keep
 * the scroll position. Use asks FindUse for a routine that fits the item's type and runs it. Those
 * routines call Show again once something has changed, so rows and counts follow the storage.
 */
using Game.Net.Api.Stonej;
using Game.UI.Screens.Account;
using Game.UI.Screens.ActPoints;

namespace Game.UI.Screens.Items;

/// <summary>Everything in the player's bag, in three tabs, and what can be done with it.</summary>
public sealed class ItemListController : BasePagePrefab
{
    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_NOT_ENOUGH_ITEM] = TextId.ITEMLIST_USE_ERROR_ITEM_INSUFFICIENT };

    readonly GuideVoice guide = new();
    List<ItemData> shown = [];

    public InfiniteScrollCustom infiniteScroll = null!;

    /// <summary>In the order of the tabs' numbers, which begin with 1.</summary>
    public List<Toggle> toggleList = [];

    public MessengerPebbet messenger = null!;

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    /// <summary>
    /// FindIndex counts from 0 and gives -1 for none, so the second toggle gives 2, and no toggle
    /// gives 0, a number that no tab has.
    /// </summary>
    int Tab => toggleList.FindIndex(toggle => toggle.IsOn) + 1;

    protected override IEnumerator? StartScene()
    {
        Show(keepPosition: false);
        return null;
    }

    public override IEnumerator? DidShow()
    {
        guide.Say(SorrelVoiceId.IN_ITEMLIST);
        return null;
    }

    public override void EndScene() => guide.Stop();

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    protected override void Start()
    {
        // The row reads the field at the time it is drawn, so it picks up the new list that Show
        // puts there.
        infiniteScroll.Bind<ItemPanelController>((index, row) => row.UpdatePanel(shown[index], Use));
        toggleList.SetTabsOnOpen(_ => Show(keepPosition: false));
    }

    void Show(bool keepPosition)
    {
        shown = [.. Storage.Item.All.Where(item => item.GetHaveNum() > 0 && item.mItem.view_tab == Tab)];
        ItemData.SortBySortNumber(shown);
        // Count must match the new list before Reload, or rows would be asked for by indexes that
        // are not in it.
        infiniteScroll.Count = shown.Count;
        infiniteScroll.Reload(keepPosition);
        messenger.SetVisible(shown.Count == 0);
    }

    void Use(ItemData item)
    {
        if (FindUse(item) is { } steps)
            StartRoutine(steps);
    }

    /// <summary>
    /// Null means that a tap on this type does nothing.
    /// </summary>
    IEnumerator? FindUse(ItemData item) => item.GetItemType() switch
    {
        ServerConst.ITEM_TYPE_NAME => ChangeName(),
        ServerConst.ITEM_TYPE_ACTION_POINT => ActPointCharge.UseItem(item, () => Thank(SorrelVoiceId.AP_RECOVERY)),
        ServerConst.ITEM_TYPE_EXP_BOOST or ServerConst.ITEM_TYPE_EVO_EXP_BOOST => ActPointCharge.UseBoost(item, () => Thank(SorrelVoiceId.EXP_BOOST)),
        ServerConst.ITEM_TYPE_SUMMONS_STONE => Sell(item),
        _ => null,
    };

    IEnumerator ChangeName()
    {
        // The callback sets this flag when the name was changed; closing the window without a
        // change leaves it false and ends the routine.
        var isChanged = false;
        yield return ChangeNameCanvas.Open(() => isChanged = true);
        if (!isChanged)
            yield break;
        Show(keepPosition: true);
        yield return MessageDialogCanvas.Tell(TextManager.GetFormat(TextId.CHANGE_NAME_SUCCEEDED, MemberData.CreateMine().Name));
    }

    /// <summary>Stones are sold in sets that would each summon their unit.</summary>
    IEnumerator Sell(ItemData stones)
    {
        // A unit that is missing or has a piece_num of 0 ends here, which also keeps the division
        // below from failing.
        if (DataBaseManagerUtility.GetData<Unit>(stones.GetId()) is not { piece_num: > 0 } unit)
            yield break;
        var (held, medals) = (stones.GetHaveNum(), Storage.Item.SelectById(ServerConst.ITEM_ID_MEDAL)!);
        // With 25 stones and a piece_num of 10, sets is 2: 20 are sold and 5 stay. With 7 stones
        // sets is raised to 1, so the refusal can name the 10 that are needed.
        var (canSell, sets) = (held >= unit.piece_num, Math.Max(1, held / unit.piece_num));
        var question = ItemUsageConfirmationWindow.Create();
        question.Open(
            TextManager.GetFormat(canSell ? TextId.SUMMON_STONE_SALE : TextId.SUMMON_STONE_SALE_ERROR, TextManager.ColoringText(ColorCodeConst.STRING_YELLOW, stones.GetName()), sets * unit.piece_num),
            canSell ? ItemUsageConfirmationWindow.ButtonMode.DEFAULT : ItemUsageConfirmationWindow.ButtonMode.CLOSE_ONLY,
            new([stones, medals], [held - sets * unit.piece_num, medals.GetHaveNum() + sets * unit.sell]));
        // For a sale the player must tick the box before OK works; the refusal has only a close
        // button and needs no box.
        question.SetChecBoxActive(canSell);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        // The request names only the unit; the counts worked out above serve the question.
        yield return Connection.Change<Sell.Response>(answer => Net.Api.Stonej.Sell.Request.Fetch(answer, unit.id), out var sold, Refusals);
        if (sold.HasSucceeded)
            Show(keepPosition: true);
    }

    void Thank(int line)
    {
        Show(keepPosition: true);
        guide.Say(line);
    }
}
