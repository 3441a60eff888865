namespace Game.UI.Screens.Decks;

/// <summary>A unit in a list from which a party is put together: it shows the place that it has, and can be pulled out.</summary>
public sealed class DeckCustomListItemController : Component
{
    public UnitIconController UnitIcon = null!;
    public ListedDragIcon Icon = null!;
    public Image DeckNumImage = null!;

    /// <summary>Lies over a unit for which there is no place left.</summary>
    public SceneNode TouchGuardImage = null!;

    public void UpdateItem(
        int itemCount, UICharacter unit, DeckData deck, UnitOrder.SortType sortType, Action<UICharacter> callback, Action<UICharacter> longTapCallback)
    {
        var place = deck.CheckDeckEntry(unit);
        var isCovered = place < 0 && deck.CheckFullMember();
        (Icon.Place, Icon.IsLoose) = (place, !isCovered);
        TouchGuardImage.Active = isCovered;
        DeckNumImage.Node.Active = place >= 0;
        if (place >= 0)
            DeckNumImage.Sprite = DeckSprites.Places(deck.GetFormationPosition(place))[place];
        UnitIcon.UpdateItem(itemCount, unit, sortType: sortType, callback: isCovered ? null : callback, longCallback: longTapCallback);
    }
}
