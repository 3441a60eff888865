namespace Game.UI.Screens.Decks;

/// <summary>Shows on the ten squares of a formation who of the party stands where.</summary>
public sealed class PositionMarks : Component
{
    /// <summary>One after the other from the left, first in front, then behind.</summary>
    public List<Image> Cells = [];

    public void SetFormation(FormationData formation)
    {
        foreach (var cell in Cells)
            cell.Sprite = DeckSprites.EmptyPlace;
        var places = formation.formationPositionsToOffset;
        for (var member = 0; member < places.Count; member++)
            Cells[places[member].x + 2 * places[member].y].Sprite = DeckSprites.Places(places[member].x)[member];
    }
}
