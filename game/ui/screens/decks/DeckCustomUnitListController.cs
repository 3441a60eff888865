using Game.Data.DataGroup;
using Game.Data.Local;
using Game.UI.Extensions;
using static Game.UI.UnitOrder;

namespace Game.UI;

/// <summary>All units of the player, to choose a party from.</summary>
public sealed class DeckCustomUnitListController : Component
{
    List<UICharacter> units = [];
    DeckData deck = null!;

    public InfiniteScrollCustom infiniteScroll = null!;
    public Text SortTypeText = null!;
    public Text UnitCount = null!;
    public Button SortButton = null!;

    public Signal<UICharacter> Tapped { get; } = new();

    /// <summary>Told who was held for a while.</summary>
    public Signal<UICharacter> Held { get; } = new();

    /// <summary>Told when the player has chosen another order.</summary>
    public Signal Sorted { get; } = new();

    public SortType NowSortType => (SortType)CharaSortLocalSaveData.Instance.SortType;

    static OrderType NowSortOrderType => (OrderType)CharaSortLocalSaveData.Instance.OrderType;

    public void SetData(List<UICharacter> charaList, DeckData deck)
    {
        this.deck = deck;
        Show(NoNPopupSort(charaList, NowSortType, NowSortOrderType), keepsPosition: true);
    }

    /// <summary>Shows who is in the party now.</summary>
    public void Refill() => infiniteScroll.Refill();

    protected override void OnCreated()
    {
        infiniteScroll.Bind<DeckCustomListItemController>((index, item) =>
            item.UpdateItem(index, units[index], deck, NowSortType, Tapped.Invoke, Held.Invoke));
        SortButton.SetButtonOnClick(() => UnitSortController.Open(null, units, (sorted, _, _) =>
        {
            Show(sorted, keepsPosition: false);
            Sorted.Invoke();
        }));
    }

    void Show(List<UICharacter> sorted, bool keepsPosition)
    {
        units = sorted;
        UnitCount.Value = NumberText.Of(units.Count);
        SortTypeText.Value = UnitSortController.GetSortTypeText(NowSortType, NowSortOrderType);
        infiniteScroll.Count = units.Count;
        infiniteScroll.Reload(keepsPosition);
    }
}
