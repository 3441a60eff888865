namespace Game.UI.Screens.Decks;

/// <summary>
/// Shows the player's parties one at a time on a board, with a strip of all of them to choose from. Arrows and swipes lead
/// from one to the next; the strip has pages of its own.
/// </summary>
public class DeckListViewController : Component
{
    static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    readonly List<UnitIconController> icons = [];
    List<DeckData> decks = [];
    IReadOnlyList<int> onlyAttributes = [];
    Action<DeckData>? changeDeck;

    public DeckMemberController Members = null!;
    public CardTaps Taps = null!;

    /// <summary>Leafs through the parties.</summary>
    public WrapPager Decks = null!;

    /// <summary>Leafs through the strip.</summary>
    public WrapPager Strip = null!;

    /// <summary>Where the strip's icons stand.</summary>
    public List<SceneNode> IconPosList = [];

    public List<Text> DeckNumTextList = [];
    public SceneNode DeckTargetCursor = null!;

    /// <summary>Told whenever a party stands on the board anew.</summary>
    public Signal MembersShown { get; } = new();

    public int NowDispIndex => Decks.Page;

    public DeckData Shown => decks[NowDispIndex];

    public bool HasFighters => Members.Cards.Any(card => card.IsCharaData());

    int PerPage => IconPosList.Count;

    /// <param name="changeCallback">Told whenever the player has turned to another party.</param>
    public void SetDeck(List<DeckData> deckList, int targetIndex, Action<DeckData>? changeCallback = null)
    {
        (decks, changeDeck) = (deckList, changeCallback);
        while (icons.Count < PerPage)
            icons.Add(UnitIconController.InstantiateEmpty(IconPosList[icons.Count]));
        Decks.Setup(decks.Count, Math.Clamp(targetIndex, 0, decks.Count - 1), _ => Turn());
        Strip.Setup((decks.Count + PerPage - 1) / PerPage, NowDispIndex / PerPage, _ => ShowStrip());
        Reload();
    }

    /// <summary>Shows the party anew, after something that it wears or the like has changed.</summary>
    public void Reload()
    {
        ShowStrip();
        ShowMembers();
        MembersShown.Invoke();
    }

    /// <summary>The elements that may take part; none for all.</summary>
    public void SetOnlyAttribute(IReadOnlyList<int> types)
    {
        onlyAttributes = types;
        ShowMembers();
    }

    public virtual void OnChangeFormation() => Members.SetFormation(Shown.FormationData);

    protected override void OnCreated() => Taps.Tapped.Add(OnTap);

    protected virtual void ShowMembers() => Members.SetData(Shown, onlyAttributes);

    protected virtual void OnTap(PointerEvent pointer)
    {
        if (Members.Cards.FirstOrDefault(card => card.IsCharaData() && CardTaps.Hits(pointer, card.Node)) is not { } card)
            return;
        SoundPlayer.PlaySE(SoundPlayer.SE_ENTER);
        ChangeScenePrefabController.Instance!.ChangeScene(ChangeScenePrefabController.ScenePrefab.CharDetaill, given: card.CharaData);
    }

    void Turn()
    {
        changeDeck?.Invoke(Shown);
        Strip.Turn(NowDispIndex / PerPage - Strip.Page);
        Reload();
    }

    void ShowStrip()
    {
        DeckTargetCursor.Active = NowDispIndex / PerPage == Strip.Page;
        for (var i = 0; i < PerPage; i++)
        {
            var index = Strip.Page * PerPage + i;
            icons[i].Node.Active = index < decks.Count;
            DeckNumTextList[i].Value = index < decks.Count ? NumberText.Of(decks[index].GetDeckNo()) : "";
            if (index < decks.Count)
                ShowIcon(icons[i], index);
        }
    }

    void ShowIcon(UnitIconController icon, int index)
    {
        var isShown = index == NowDispIndex;
        icon.UpdateItem(index, decks[index].GetDeckMember(0));
        icon.HideLabel();
        icon.BassButton.SetButtonOnClick(() => Decks.Turn(index - NowDispIndex));
        icon.SetScale(isShown ? CommonIcon.ScaleType.E_44PX : CommonIcon.ScaleType.E_40PX);
        icon.SetImageColor(isShown ? Color.White : Grey);
        if (isShown)
            DeckTargetCursor.AddRect().Anchored = IconPosList[index % PerPage].AddRect().Anchored;
    }
}
