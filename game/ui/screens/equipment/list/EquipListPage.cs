using static Game.Data.Equip;

namespace Game.UI.Screens.Equipment;

/// <summary>
/// The player's equipment by category. One piece of each category is chosen; every category remembers it, and where the list was.
/// While there is a sale, taps fill and empty that instead.
/// </summary>
public sealed class EquipListPage : Component
{
    /// <summary>Where four tabs stand as long as there is no soul equipment.</summary>
    static readonly float[] FourTabs = [59, 154, 249, 343];

    readonly EquipDisplayConditionManager conditions = new();
    readonly Dictionary<CATEGORY, Place> places = [];
    List<EquipData> shown = [];
    EquipSale? sale;

    public InfiniteScrollCustom InfiniteScroll = null!;

    /// <summary>In the order of the categories.</summary>
    public List<EquipTab> Tabs = [];

    public SceneNode ToggleCursor = null!;
    public EquipNarrowButton NarrowButton = null!;
    public Button SortButton = null!;
    public Text SortTitle = null!;
    public MessengerPebbet Messenger = null!;

    /// <summary>Told which piece is looked at now; null for none.</summary>
    public Signal<EquipData?> Looked { get; } = new();

    /// <summary>Told whenever the pieces that are for sale have been counted.</summary>
    public Signal Counted { get; } = new();

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    static IEnumerable<EquipData> Owned => Home.Equip.All.Concat<EquipData>(Home.SoulEquip.All);

    /// <summary>Shows what the player owns now, where the list was left.</summary>
    /// <param name="sale">What taps choose for, if anything.</param>
    public void Open(EquipSale? sale = null)
    {
        KeepPlace();
        Begin(sale);
    }

    /// <summary>Turns to a piece. If that is left out, the list stays where it was.</summary>
    public void Open(EquipData piece)
    {
        KeepPlace();
        conditions.Category = piece.Category;
        places[piece.Category] = (places.GetValueOrDefault(piece.Category) ?? new("")) with { Id = piece.MemberId };
        Begin(sale: null);
    }

    /// <summary>Shows what there is now; the list stays where it is.</summary>
    public void Reload()
    {
        KeepPlace();
        Show();
    }

    /// <summary>Shows the pieces in view as they are now.</summary>
    public void Refill()
    {
        InfiniteScroll.Refill();
        ShowCounts();
    }

    protected override void OnCreated()
    {
        // Rows that scroll in make no garbage.
        Action<EquipListItem> tap = Tap;
        InfiniteScroll.Bind<EquipListItem>((index, item) =>
        {
            var piece = shown[index];
            item.Tapped = tap;
            item.SetData(index, piece, sale?.Contains(piece) ?? piece.MemberId == places[conditions.Category].Id);
        });
        for (var i = 0; i < Tabs.Count; i++)
        {
            var category = (CATEGORY)(i + 1);
            Tabs[i].Toggle.SetToggleOnClick(() => Turn(category));
        }
        NarrowButton.Changed.Add(BeginAnew);
        NarrowButton.AllTaken.Add(() =>
        {
            sale?.Add(shown);
            Refill();
        });
        SortButton.SetButtonOnClick(() => StartRoutine(ChooseCondition()));
        if (SealedData.ShouledSealeSoulEquip())
            HideSoulEquipment();
    }

    void Begin(EquipSale? sale)
    {
        this.sale = sale;
        NarrowButton.SetSelling(sale != null);
        Show();
    }

    void Show()
    {
        shown = conditions.Select(Owned.Where(piece => NarrowButton.Fits(piece) && sale?.IsOffered(piece) != false));
        InfiniteScroll.Count = shown.Count;
        if (sale != null)
            LoadAt(sale.Scrolled.GetValueOrDefault(conditions.Category));
        else
            TakePlace();
        ShowCounts();
        ShowCategory();
        if (shown.Count == 0)
            Messenger.SetMessage(ReasonForNothing());
        Messenger.SetVisible(shown.Count == 0);
    }

    TextId ReasonForNothing() =>
        Owned.Any(piece => piece.Category == conditions.Category) ? TextId.MSG_EQUIP_LEFT_OUT
        : conditions.Category == CATEGORY.SoulEquip ? TextId.MSG_SOUL_EQUIP_EMPTY
        : TextId.MSG_EQUIP_EMPTY;

    void Turn(CATEGORY category)
    {
        KeepPlace();
        conditions.Category = category;
        Show();
    }

    void Tap(EquipListItem item)
    {
        var piece = item.EquipData!;
        if (sale != null)
            sale.Turn(piece);
        else
            places[conditions.Category] = new(piece.MemberId, item.ItemCount);
        Refill();
        Looked.Invoke(piece);
    }

    IEnumerator ChooseCondition()
    {
        var window = EquipDisplayConditionPage.Open(conditions);
        yield return window;
        if (window.IsFilteringChanged)
            sale?.Clear();
        if (window.IsFilteringChanged || window.IsSortChanged)
            BeginAnew();
    }

    /// <summary>Other pieces, or another order: the category begins with its first piece.</summary>
    void BeginAnew()
    {
        places.Remove(conditions.Category);
        sale?.Scrolled.Remove(conditions.Category);
        Show();
    }

    void KeepPlace()
    {
        var scrolled = InfiniteScroll.Scroll.Scrolled;
        if (sale != null)
            sale.Scrolled[conditions.Category] = scrolled;
        else if (places.TryGetValue(conditions.Category, out var place))
            places[conditions.Category] = place with { Scrolled = scrolled };
    }

    void LoadAt(float scrolled)
    {
        InfiniteScroll.Scroll.Scrolled = scrolled;
        InfiniteScroll.Reload(keepPosition: scrolled > 0);
    }

    /// <summary>Looks at the piece that was chosen, from where one looked at it; at whatever has taken its place if it is gone.</summary>
    void TakePlace()
    {
        var place = places.GetValueOrDefault(conditions.Category) ?? new("", Index: 0);
        var index = shown.FindIndex(piece => piece.MemberId == place.Id);
        if (index < 0)
            index = Math.Clamp(place.Index, 0, Math.Max(0, shown.Count - 1));
        var piece = shown.ElementAtOrDefault(index);
        places[conditions.Category] = place with { Id = piece?.MemberId ?? "", Index = index };
        LoadAt(index == place.Index ? place.Scrolled : 0);
        if (index != place.Index)
            InfiniteScroll.ScrollTo(index);
        Looked.Invoke(piece);
    }

    void ShowCounts()
    {
        foreach (var (tab, category) in Tabs.Zip(CategorizedTypeTable.Keys))
            tab.UpdateCount(sale?.Count(category));
        Counted.Invoke();
    }

    void ShowCategory()
    {
        var tab = Tabs[(int)conditions.Category - 1];
        tab.Toggle.IsOn = true;
        var cursor = ToggleCursor.AddRect();
        cursor.Anchored = cursor.Anchored with { X = tab.Node.AddRect().Anchored.X };
        SortTitle.Value = conditions.SortTitle;
        SortButton.Node.Active = conditions.Category != CATEGORY.SoulEquip;
    }

    void HideSoulEquipment()
    {
        Tabs[^1].Node.Active = false;
        foreach (var (tab, x) in Tabs.Zip(FourTabs))
        {
            var rect = tab.Node.AddRect();
            (rect.Anchored, rect.Size) = (rect.Anchored with { X = x }, rect.Size with { X = 95 });
        }
    }

    /// <summary>Which piece of a category was chosen last, its number in the list, and how far that was scrolled.</summary>
    sealed record Place(string Id, int Index = -1, float Scrolled = 0);
}
