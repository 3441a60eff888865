using Game.UI.Screens.Units;
using static Game.Data.UnitOrder;

namespace Game.UI.Screens.Decks;

/// <summary>Units to choose from, in the order that the player has chosen for all such lists.</summary>
public abstract class SortedUnitList : Component
{
    public InfiniteScrollCustom infiniteScroll = null!;
    public Text SortTypeText = null!;
    public Button SortButton = null!;

    /// <summary>Told when the player has chosen another order.</summary>
    public Signal Sorted { get; } = new();

    public static SortType NowSortType => (SortType)CharaSortLocalSaveData.Instance.SortType;

    protected List<UICharacter> Units { get; private set; } = [];

    static OrderType NowSortOrderType => (OrderType)CharaSortLocalSaveData.Instance.OrderType;

    /// <summary>Shows what has changed about who is there.</summary>
    public void Refill() => infiniteScroll.Refill();

    protected override void OnCreated() => SortButton.SetButtonOnClick(() => UnitSortController.Open(null, Units, (_, _, _) =>
    {
        Show(Units, keepsPosition: false);
        Sorted.Invoke();
    }));

    protected virtual void Show(List<UICharacter> units, bool keepsPosition)
    {
        Units = NoNPopupSort(units, NowSortType, NowSortOrderType);
        SortTypeText.Value = UnitSortController.GetSortTypeText(NowSortType, NowSortOrderType);
        infiniteScroll.Count = Units.Count;
        infiniteScroll.Reload(keepsPosition);
    }
}
