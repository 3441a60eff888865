namespace Game.UI.Screens.Decks;

/// <summary>A party as icons, each on its square of the formation.</summary>
public sealed class PartyBoard : Component
{
    public FormationSquares Squares = null!;

    /// <summary>In the order of the deck.</summary>
    public List<MemberPlace> Members = [];

    /// <summary>Whether its units can be carried about.</summary>
    public bool IsLoose = true;

    /// <summary>Told who was carried to which place.</summary>
    public Signal<(DragIcon Icon, int Place)> Dropped { get; } = new();

    /// <summary>Told which place was tapped, whether somebody stands there or not.</summary>
    public Signal<int> Tapped { get; } = new();

    /// <summary>Told who was held for a while.</summary>
    public Signal<UICharacter> Held { get; } = new();

    public void Show(DeckData deck, UnitOrder.SortType sortType = UnitOrder.SortType.Rare)
    {
        Squares.SetFormation(deck.FormationData);
        for (var i = 0; i < Members.Count; i++)
        {
            var place = i;
            Members[i].Show(i, deck.GetFormationPosition(i), deck.GetDeckMember(i), sortType, _ => Tapped.Invoke(place), IsLoose ? Held.Invoke : null);
        }
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < Members.Count; i++)
        {
            var (place, member) = (i, Members[i]);
            member.Icon.Enabled = IsLoose;
            member.Tapped.Add(() => Tapped.Invoke(place));
        }
        MemberPlace.Join(Members, (icon, place) => Dropped.Invoke((icon, place)), makesRoom: IsLoose);
    }
}
