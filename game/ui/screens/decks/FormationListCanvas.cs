/*
 * Lists the formations with a preview of the party, and gives the chosen one to the party only on
 * confirmation. StartScene takes the party's present formation as the choice, fills the list and
 * lets the figures enter. A tap on a row moves the mark and makes the figures run, while raising a
 * level opens a window and rereads the list afterwards. Going back without confirming leaves the
 * party's formation as it was.
 */
namespace Game.UI.Screens.Decks;

/// <summary>All formations that the guild knows. One is chosen for a party; each can be raised.</summary>
public sealed class FormationListCanvas : BasePagePrefab<DeckData>
{
    DeckData deck = null!;
    List<FormationData> formations = [];

    /// <summary>By the player's own record, since a raised formation is read anew.</summary>
    int chosen;

    public InfiniteScrollCustom infiniteScroll = null!;
    public FormationFigures Party = null!;
    public Text NowCoinCnt = null!;
    public Button DecisionButton = null!;

    /// <param name="given">The party that is to fight in the formation.</param>
    protected override IEnumerator? StartScene(DeckData given)
    {
        deck = given;
        // Set before Reload, since the rows compare their id with it to show the mark.
        chosen = deck.memberDeck.t_member_formation_id;
        Reload(keepsPosition: false);
        return Party.Enter(deck);
    }

    public override IEnumerator? DidShow()
    {
        StartRoutine(SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.CharaFormation));
        return null;
    }

    protected override void Start()
    {
        // Reads the list and the choice at each fill, so Refill moves the mark and Reload brings
        // new levels without binding again.
        infiniteScroll.Bind<FormationListItemController>((index, item) => item.SetDataList(
            formations[index], formations[index].memberFormation.id == chosen, Choose, formation => StartRoutine(Raise(formation))));
        DecisionButton.SetButtonOnClick(Decide);
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    void Choose(FormationData formation)
    {
        // A second tap on the same row must not make the figures run again.
        if (formation.memberFormation.id == chosen)
            return;
        chosen = formation.memberFormation.id;
        infiniteScroll.Refill();
        Party.SetFormation(formation);
    }

    IEnumerator Raise(FormationData formation)
    {
        var window = FormationDiffWindow.Open(formation);
        // Waits until the window is closed; only then is HasRaised final.
        yield return window;
        if (window.HasRaised)
            Reload(keepsPosition: true);
    }

    void Reload(bool keepsPosition)
    {
        // Builds new objects, so a choice kept by reference would be lost; the id still finds it.
        formations = FormationData.CreateListFromDB(DatabaseUser.CreateAsMyAccount());
        infiniteScroll.Count = formations.Count;
        infiniteScroll.Reload(keepsPosition);
        NowCoinCnt.Value = NumberText.Of(DataStorageWhenChangeScenePrefab.Instance!.Item.SumCoin());
    }

    void Decide()
    {
        // If no formation has the chosen id, the party keeps its own and the page closes all the
        // same.
        if (formations.Find(formation => formation.memberFormation.id == chosen) is { } formation)
            PartyChooser.ChangeFormation(deck, formation);
        OnBack();
    }
}
