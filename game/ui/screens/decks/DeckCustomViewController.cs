using Game.Net.Api.Deckj;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Decks;

/// <summary>Puts a party together: from the list onto the board, from place to place, and back. It counts once it is confirmed.</summary>
public sealed class DeckCustomViewController : BasePagePrefab<DeckData>
{
    DeckData? origin;
    DeckData? deck;

    public DeckCustomUnitListController UnitList = null!;
    public PartyBoard DeckMemberView = null!;

    /// <summary>Lies over the list while somebody of the party is carried: there they leave it.</summary>
    public DropPlace DustBox = null!;

    public Button ResetButton = null!;
    public Button DecisionButton = null!;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    DeckData Deck => deck!;

    protected override IEnumerator? StartScene(DeckData given)
    {
        (origin, deck) = (new DeckData(given), new DeckData(given));
        Home.DeckInProgress = deck.memberDeck;
        return StartScene();
    }

    /// <summary>Whoever comes back from a unit's own page finds the party as they left it.</summary>
    protected override IEnumerator? StartScene()
    {
        UnitList.SetData([.. Home.HaveUnitList.Values], Deck);
        ShowParty();
        return null;
    }

    protected override void Start()
    {
        ResetButton.SetButtonOnClick(() => Change(() =>
        {
            for (var place = 0; place < Deck.GetDeckIdList.Count; place++)
                Deck.RemoveDeckMember(place);
        }));
        DecisionButton.SetButtonOnClick(() => StartRoutine(Save()));
        WhyNot.Explain(DecisionButton, () => TextManager.Get(TextId.DECK_FIRST_PLACE_EMPTY));
        UnitList.Tapped.Add(TakeOrRemove);
        UnitList.Held.Add(ShowUnit);
        UnitList.Sorted.Add(ShowParty);
        DeckMemberView.Tapped.Add(Remove);
        DeckMemberView.Held.Add(ShowUnit);
        DeckMemberView.Dropped.Add(dropped => Put(dropped.Icon, dropped.Place));
        foreach (var member in DeckMemberView.Members)
        {
            member.Icon.Lifted.Add(() => DustBox.Node.Active = true);
            member.Icon.Released.Add(() => DustBox.Node.Active = false);
        }
        DustBox.Place = -1;
        DustBox.Dropped.Add(icon => Remove(icon.Place));
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    protected override void OnDestroyed()
    {
        if (DataStorageWhenChangeScenePrefab.Instance is { } home)
            home.DeckInProgress = null;
    }

    static void ShowUnit(UICharacter unit) => Pages.ChangeScene(ScenePrefab.CharDetaill, given: unit);

    void TakeOrRemove(UICharacter unit)
    {
        if (Deck.CheckDeckEntry(unit) is >= 0 and var place)
            Remove(place);
        else if (Deck.GetFreeSpaceNum() is >= 0 and var free)
            Change(() => Deck.SetDeckMemberId(free, unit.MemberId));
    }

    void Remove(int place) => Change(() => Deck.RemoveDeckMember(place));

    /// <summary>Who is in the party already changes places with whoever stands there; one from outside takes the place over.</summary>
    void Put(DragIcon icon, int place)
    {
        var finger = icon.Transform.Position;
        Change(() =>
        {
            if (icon.Place >= 0)
                Deck.ChangeDeckMemberPos(icon.Place, place);
            else
                Deck.SetDeckMemberId(place, icon.Node.GetInTree<UnitIconController>()!.GetCharaData()!.MemberId);
        });
        DeckMemberView.Members[place].ArriveFrom(finger);
    }

    void Change(Action change)
    {
        change();
        UnitList.Refill();
        ShowParty();
    }

    /// <summary>The first place is the leader's: nobody goes without one.</summary>
    void ShowParty()
    {
        DeckMemberView.Show(Deck, SortedUnitList.NowSortType);
        DecisionButton.Interactable = Deck.GetDeckIdList[0] != 0;
    }

    IEnumerator Save()
    {
        if (!Deck.CheckDeckEquals(origin!))
        {
            yield return Connection.Ask<Deckset.Response>(answer => Deckset.Request.Fetch(answer, Deck.GetDeckNo(), [.. Deck.GetDeckIdList]), out var saved);
            if (!saved.HasSucceeded)
                yield break;
        }
        OnBack();
    }
}
