/*
 * Keeps one card, a pager and a row of lamps on the same formation. SetFormation has to come
 * first, as it supplies the list and callback that OnChangeDeck uses again.
 */
namespace Game.UI.Screens.Decks;

/// <summary>Leafs through the player's formations, one at a time.</summary>
public sealed class FormationListViewController : Component
{
    List<FormationData> formations = [];
    Action<FormationData>? changeCallback;

    public FormationListItemController Card = null!;
    public WrapPager Pager = null!;
    public LampRow Lamps = null!;

    /// <param name="callback">Told whenever the player has turned to another one.</param>
    public void SetFormation(List<FormationData> formationList, FormationData? target, Action<FormationData> callback)
    {
        (formations, changeCallback) = (formationList, callback);
        // Comes before Show, which reads the page from the pager. On a turn the card is redrawn
        // first, then the listener is told.
        Pager.Setup(formations.Count, IndexOf(target), page =>
        {
            Show();
            changeCallback?.Invoke(formations[page]);
        });
        Lamps.Count = formations.Count;
        Show();
    }

    /// <summary>Shows the formation of another party.</summary>
    public void OnChangeDeck(DeckData deck) => SetFormation(formations, deck.FormationData, changeCallback!);

    /// <summary>
    /// Turn takes steps, not a page: from page 1, the lamp of page 4 gives 3.
    /// </summary>
    protected override void OnCreated() => Lamps.Tapped.Add(page => Pager.Turn(page - Pager.Page));

    /// <summary>
    /// A null or unknown target gives -1 from FindIndex, which is raised to 0, the first formation.
    /// </summary>
    int IndexOf(FormationData? target) => Math.Max(0, formations.FindIndex(formation => formation.memberFormation.id == target?.memberFormation.id));

    void Show()
    {
        Card.SetData(formations[Pager.Page]);
        Lamps.Light(Pager.Page);
    }
}
