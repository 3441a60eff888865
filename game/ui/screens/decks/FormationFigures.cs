/*
 * Puts a figure for each member on the formation's squares and animates the move to another
 * formation. Enter has to load the models before it can create the figures. SetFormation then
 * starts a run in which FormationSquares moves the nodes, while this code picks motions, facing
 * and drawing order.
 */
using Game.Chara;

namespace Game.UI.Screens.Decks;

/// <summary>The party itself, lined up on a meadow. In another formation everybody runs to their new place.</summary>
public sealed class FormationFigures : Component
{
    /// <summary>
    /// By place in the deck, null where a place is empty; no entries until Enter has built them.
    /// </summary>
    CharaImage?[] figures = [];
    Routine? running;

    public FormationSquares Squares = null!;

    /// <summary>Ends when everybody is there.</summary>
    public IEnumerator Enter(DeckData deck)
    {
        var units = Enumerable.Range(0, Squares.Members.Count).Select(deck.GetDeckMember).ToList();
        var models = SkelCharaInstanceManager.Instance!;
        models.LoadRequest(units.OfType<UICharacter>().Select(unit => (long)unit.StatusData.CharId));
        yield return Delay.Until(() => models.IsLoadEnd);
        figures = [.. units.Select((unit, place) => unit == null ? null : CharaImage.Create(unit.StatusData.CharId, Squares.Members[place]))];
        foreach (var figure in figures.OfType<CharaImage>())
            figure.PlayMotion(Motion.Id.FLUTTER);
        Play(Motion.Id.IDLING);
        // The first formation given to the squares is set without a glide, so Arrange can sort by
        // the final positions.
        Squares.SetFormation(deck.FormationData);
        Arrange();
    }

    public void SetFormation(FormationData formation)
    {
        // A run still under way would otherwise switch everybody to idling in the middle of the
        // new one.
        running?.Stop();
        running = StartRoutine(Run(formation));
    }

    IEnumerator Run(FormationData formation)
    {
        // Taken before the glide starts. Two frames later the nodes have begun to move, and
        // comparing X with these tells which way each one runs; compared at once, they would be
        // equal and all would face left.
        var places = Squares.Members.ConvertAll(member => member.AddRect().Anchored.X);
        Play(Motion.Id.RUN);
        Squares.SetFormation(formation);
        yield return null;
        yield return null;
        for (var i = 0; i < figures.Length; i++)
            Look(figures[i], isRight: Squares.Members[i].AddRect().Anchored.X > places[i]);
        // The glide runs in real time, so the wait does too; Arrange needs the places where it
        // ends.
        yield return Delay.RealSeconds(Squares.GlideSeconds);
        Play(Motion.Id.IDLING);
        Arrange();
    }

    void Play(Motion.Id motion)
    {
        foreach (var figure in figures)
            figure?.PlayMotion(motion);
    }

    /// <summary>They look towards the enemy, and whoever stands further back is behind the others.</summary>
    void Arrange()
    {
        foreach (var figure in figures)
            Look(figure, isRight: false);
        // Each node in turn is moved to the last index, so the lowest Y ends up last and is drawn
        // in front: heights 30, 10, 20 give the order 30, 20, 10.
        foreach (var member in Squares.Members.OrderByDescending(member => member.AddRect().Anchored.Y).ToList())
            member.SiblingIndex = Squares.Members.Count - 1;
    }

    static void Look(CharaImage? figure, bool isRight)
    {
        if (figure != null)
            figure.Transform.LocalScale = new Vector3(isRight ? -1 : 1, 1, 1);
    }
}
