using Game.Net.Api.Questj;
using Game.UI.Screens.Units;

namespace Game.UI.Screens.Decks;

/// <summary>Chooses somebody else's unit for the next quest, and the place in the party that it takes.</summary>
public sealed class SupportSelectCanvas : BasePagePrefab<DeckData>
{
    const int LastPlace = 4;

    readonly List<List<SupportData>> lists = [[], []];
    DeckData deck = null!;
    SupportData? chosen;
    int tab;
    bool isKnown;

    /// <summary>Why the list of those whom the player follows is empty.</summary>
    TextId emptyText;

    public PartyBoard DeckMemberView = null!;
    public PlaceMarker SupportDeckMember = null!;
    public UnitIconController SupportIcon = null!;

    /// <summary>Stands in the place as long as nobody is chosen.</summary>
    public SceneNode NonUnitIcon = null!;

    /// <summary>Lies over the list while the helper is carried: there they leave the party.</summary>
    public DropPlace DustBox = null!;

    public InfiniteScrollCustom infiniteScroll = null!;

    /// <summary>Those whom the player follows, and those whom the game recommends.</summary>
    public List<Toggle> TabList = [];

    public MessengerPebbet Messenger = null!;
    public Button DecisionButton = null!;
    public Button SupporterInfoButton = null!;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    /// <param name="given">The party that is to be helped.</param>
    protected override IEnumerator? StartScene(DeckData given)
    {
        deck = given;
        chosen = SupportData.FindChosen();
        DeckMemberView.Show(deck);
        SupportDeckMember.PutOn(chosen == null ? LastPlace : Home.SupportDeckPos);
        yield return Ask();
        Open(lists[0].Count > 0 ? 0 : 1);
        ShowChosen();
    }

    protected override void Start()
    {
        infiniteScroll.Bind<SupportListItemController>((index, item) =>
        {
            var support = lists[tab][index];
            var place = support.GetKey == chosen?.GetKey ? SupportDeckMember.Place : -1;
            item.UpdateItem(index, support, place, place < 0 ? 0 : deck.GetFormationPosition(place), IsSelectable(support), Choose, ShowDetails);
        });
        for (var i = 0; i < TabList.Count; i++)
        {
            var number = i;
            TabList[i].SetToggleOnClick(() => Open(number));
        }
        SupportDeckMember.Moved.Add(_ => Choose(chosen != null && IsSelectable(chosen) ? chosen : null));
        SupportDeckMember.Icon.Lifted.Add(() => DustBox.Node.Active = chosen != null);
        SupportDeckMember.Icon.Released.Add(() => DustBox.Node.Active = false);
        DustBox.Place = -1;
        DustBox.Dropped.Add(_ => Choose(null));
        DecisionButton.SetButtonOnClick(Decide);
        SupporterInfoButton.SetButtonOnClick(() => ShowDetails(chosen!));
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    /// <summary>By element, then by unit, the strongest first. People without a unit are left out.</summary>
    static List<SupportData> MakeList(IEnumerable<string> ids) =>
    [
        .. ids.Select(SupportData.Find).OfType<SupportData>()
            .OrderBy(support => support.CharacterData.StatusDataInEquip.attribute)
            .ThenBy(support => support.CharacterData.StatusDataInEquip.CharId)
            .ThenByDescending(support => support.CharacterData.StatusDataInEquip.lv),
    ];

    IEnumerator Ask()
    {
        yield return Connection.Ask<Helpers.Response>(
            answer => Helpers.Request.Fetch(answer, new() { stage_id = Home.QuestSelection.GetStageId(), category = Home.QuestSelection.Category.ToString() }),
            out var asked);
        isKnown = asked.HasSucceeded;
        var answer = isKnown ? asked.Response!.extra : new();
        (lists[0], lists[1]) = (MakeList(answer.follow_member_ids), MakeList(answer.recommend_member_ids));
        emptyText = answer.already_help_all == 1 ? TextId.SUPPORT_SELECT_NO_PLAYER
            : lists[0].Count > 0 ? TextId.SUPPORT_SELECT_DISABLE_ATTRIBUTE
            : TextId.MSG_HELPER_EMPTY;
        if (Home.QuestSelection.IsSelectingEvent() && Home.QuestSelection.GetEventStageAttributes() is { Count: > 0 } elements)
            foreach (var list in lists)
                list.RemoveAll(support => !elements.Contains(support.CharacterData.StatusData.attribute));
        AddChosen();
    }

    /// <summary>Who was chosen before stays to be chosen, whatever the server offers now.</summary>
    void AddChosen()
    {
        if (chosen == null || lists.Exists(list => list.Exists(support => support.GetKey == chosen.GetKey)))
            return;
        if (chosen.MemberData.isFollow())
            lists[0].Add(chosen);
        else if (lists[1].Count > 0)
            lists[1][0] = chosen;
        else
            lists[1].Add(chosen);
    }

    /// <summary>A unit can't fight beside itself; it can take its own place.</summary>
    bool IsSelectable(SupportData support) => IsSelectable(support.CharacterData.StatusData.CharId);

    bool IsSelectable(int unitId) => !Enumerable.Range(0, deck.GetDeckIdList.Count).Any(place =>
        place != SupportDeckMember.Place && deck.GetDeckMember(place)?.StatusData.CharId == unitId);

    void Open(int tab)
    {
        this.tab = tab;
        TabList[tab].IsOn = true;
        infiniteScroll.Count = lists[tab].Count;
        infiniteScroll.Reload();
        Messenger.SetMessage(!isKnown ? TextId.MSG_LIST_NOT_DELIVERED : tab == 0 ? emptyText : TextId.MSG_RECOMMENDED_HELPER_EMPTY);
        Messenger.SetVisible(lists[tab].Count == 0);
    }

    /// <summary>From near, with all others of its list to leaf through.</summary>
    void ShowDetails(SupportData support) => UnitDetailWindow.Open(support, lists[tab])
        .SetSelectButton(Choose, IsSelectable);

    void Choose(SupportData? support)
    {
        chosen = support;
        ShowChosen();
        infiniteScroll.Refill();
    }

    void ShowChosen()
    {
        SupportIcon.Node.Active = chosen != null;
        NonUnitIcon.Active = chosen == null;
        SupporterInfoButton.Interactable = chosen != null;
        SupportIcon.UpdateItem(SupportDeckMember.Place, chosen?.CharacterData, callback: _ => Choose(null));
    }

    void Decide()
    {
        (Home.SupportMemberID, Home.SupportDeckPos) = (chosen?.GetKey ?? "", SupportDeckMember.Place);
        DatabaseManager.Instance!.UnregisterExceptMe(alsoKept: Home.SupportMemberID);
        OnBack();
    }
}
