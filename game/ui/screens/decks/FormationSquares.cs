namespace Game.UI.Screens.Decks;

/// <summary>Has the five of a party stand on the squares that their formation gives them. Who stands elsewhere glides there.</summary>
public sealed class FormationSquares : Component
{
    bool isSet;

    /// <summary>Of real time.</summary>
    public float GlideSeconds = 0.25f;

    /// <summary>What stands on the squares, in the order of the deck.</summary>
    public List<SceneNode> Members = [];

    /// <summary>The ten squares: one lane after the other, first its front, then its back.</summary>
    public List<SceneNode> Places = [];

    public void SetFormation(FormationData? formation)
    {
        for (var member = 0; member < Members.Count && formation != null; member++)
        {
            var square = formation.formationPositionsToOffset[member];
            var (place, goal) = (Members[member].AddRect(), Places[square.x + 2 * square.y].AddRect().Anchored);
            if (!isSet)
                place.Anchored = goal;
            else if (place.Anchored != goal)
                place.SlideTo(goal, GlideSeconds, Ease.InOutQuad).InRealTime();
        }
        isSet |= formation != null;
    }
}
