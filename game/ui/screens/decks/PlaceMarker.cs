namespace Game.UI.Screens.Decks;

/// <summary>Something that stands on one place of a party. The player carries it to another one, or taps there.</summary>
public sealed class PlaceMarker : Component
{
    public PartyBoard Board = null!;

    /// <summary>The part of it that can be carried.</summary>
    public DragIcon Icon = null!;

    public int Place { get; private set; }

    /// <summary>Told when the player has moved it.</summary>
    public Signal<int> Moved { get; } = new();

    /// <summary>Whether it may stand on a place; anywhere unless somebody says otherwise.</summary>
    public Func<int, bool> Fits { get; set; } = _ => true;

    public void PutOn(int place)
    {
        (Place, Icon.Place) = (place, place);
        Node.SetParent(Board.Members[place].Node, keepWorld: false);
        // The number of the place stays to be seen.
        Node.SiblingIndex = Board.Members[place].DeckNumImage!.Node.SiblingIndex;
    }

    protected override void OnCreated()
    {
        Board.Tapped.Add(Move);
        Board.Dropped.Add(dropped => Move(dropped.Place));
    }

    void Move(int place)
    {
        if (place == Place || !Fits(place))
            return;
        PutOn(place);
        Moved.Invoke(place);
    }
}
