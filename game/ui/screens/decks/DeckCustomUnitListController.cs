/*
 * Fills each visible row with a unit and its standing in the party being edited, and passes taps
 * and holds on through two signals.
 */
namespace Game.UI.Screens.Decks;

/// <summary>All units of the player, to choose a party from.</summary>
public sealed class DeckCustomUnitListController : SortedUnitList
{
    DeckData deck = null!;

    public Text UnitCount = null!;

    public Signal<UICharacter> Tapped { get; } = new();

    /// <summary>Told who was held for a while.</summary>
    public Signal<UICharacter> Held { get; } = new();

    public void SetData(List<UICharacter> charaList, DeckData deck)
    {
        // Set before Show, as the rows read it while they are filled.
        this.deck = deck;
        Show(charaList, keepsPosition: true);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Fields are read at each fill, so a refill is enough after the party has changed.
        infiniteScroll.Bind<DeckCustomListItemController>((index, item) =>
            item.UpdateItem(index, Units[index], deck, NowSortType, Tapped.Invoke, Held.Invoke));
    }

    protected override void Show(List<UICharacter> units, bool keepsPosition)
    {
        UnitCount.Value = NumberText.Of(units.Count);
        base.Show(units, keepsPosition);
    }
}
