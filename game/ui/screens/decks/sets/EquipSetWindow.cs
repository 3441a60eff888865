using Game.Net.Api.Deckj;

namespace Game.UI.Screens.Decks;

/// <summary>What a party of the quests wears, and the set that was saved for it.</summary>
public sealed class EquipSetWindow : SavedEquipmentWindow
{
    const string TemplatePath = "UI/Deck/Prefabs/EquipSetWindow";

    DeckData deck = null!;

    public Text Title = null!;

    /// <summary>What the party wears now, in the order of the deck.</summary>
    public List<CharacterEquip> EquipSave = [];

    /// <summary>What it wore when the set was saved.</summary>
    public List<CharacterEquip> EquipLoad = [];

    protected override IReadOnlyList<UICharacter?> Party => [.. deck.GetDeckIdList.Select((_, place) => deck.GetDeckMember(place))];

    public static EquipSetWindow Open(DeckData deck)
    {
        var window = Open<EquipSetWindow>(TemplatePath);
        (window.deck, window.Set) = (deck, new DeckEquipSaveData(deck.memberDeck.id.ToString()));
        return window;
    }

    protected override void Start()
    {
        Title.Value = TextManager.GetFormat(TextId.EQUIP_SET_TITLE, deck.GetDeckNo());
        base.Start();
    }

    protected override IEnumerator AskToSave(Action<ApiResponse> then) =>
        Ask<SetEqs.Response>(answer => SetEqs.Request.Fetch(answer, deck.GetDeckNo()), then);

    protected override IEnumerator AskToPutOn(Action<ApiResponse> then) =>
        Ask<ApplyEqs.Response>(answer => ApplyEqs.Request.Fetch(answer, deck.GetDeckNo()), then);

    protected override void Show(IReadOnlyList<Line> worn, IReadOnlyList<Line> saved)
    {
        for (var place = 0; place < worn.Count; place++)
        {
            EquipSave[place].UpdateData(worn[place].Unit, worn[place].Pieces);
            EquipLoad[place].UpdateData(saved[place].Unit, saved[place].Pieces, saved[place].IsDark);
        }
    }
}
