using Game.Data.DataGroup;
using Game.Network.Api;
using Game.Network.Api.Deckj;
using Game.UI.Extensions;

namespace Game.UI;

/// <summary>Every party can keep what it wears as a set, and put it on again later. Both stand side by side here.</summary>
public sealed class EquipSetWindow : GameWindow
{
    const string TemplatePath = "UI/Deck/Prefabs/EquipSetWindow";

    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.SUCCESSION_ERROR_PARAMS_INVALID };

    DeckData deck = null!;
    DeckEquipSaveData set = null!;

    public Text Title = null!;

    /// <summary>What the party wears now, in the order of the deck.</summary>
    public List<CharacterEquip> EquipSave = [];

    /// <summary>What it wore when the set was saved.</summary>
    public List<CharacterEquip> EquipLoad = [];

    public Button SaveBtn = null!;
    public Button LoadBtn = null!;
    public Button BackBtn = null!;
    public Text MessageText = null!;

    public static EquipSetWindow Open(DeckData deck)
    {
        var window = Open<EquipSetWindow>(TemplatePath);
        (window.deck, window.set) = (deck, new DeckEquipSaveData(deck.memberDeck.id.ToString()));
        return window;
    }

    protected override void Start()
    {
        Title.Value = TextManager.GetFormat(TextId.EQUIP_SET_TITLE, deck.GetDeckNo());
        SaveBtn.SetButtonOnClick(() => StartRoutine(Save()));
        LoadBtn.SetButtonOnClick(() => StartRoutine(PutOn()));
        BackBtn.SetButtonOnClick(Close);
        Show();
    }

    IEnumerator Save()
    {
        yield return Connection.Ask<SetEqs.Response>(answer => SetEqs.Request.Fetch(answer, deck.GetDeckNo()), out var saved, Refusals);
        if (!saved.HasSucceeded)
            yield break;
        set.Reload();
        Show();
        AutoDestroyWindow.Create(TextManager.Get(TextId.EQUIP_SET_SAVE_MSG));
    }

    IEnumerator PutOn()
    {
        yield return Connection.Ask<ApplyEqs.Response>(answer => ApplyEqs.Request.Fetch(answer, deck.GetDeckNo()), out var applied, Refusals);
        if (!applied.HasSucceeded)
            yield break;
        DataStorageWhenChangeScenePrefab.Instance!.Follow(applied.Response!);
        Show();
        AutoDestroyWindow.Create(TextManager.Get(TextId.EQUIP_SET_LOAD_MSG));
    }

    void Show()
    {
        var places = set.SortEquipSet([.. deck.GetDeckIdList], out var notInDeck);
        for (var place = 0; place < places.Count; place++)
        {
            var unit = deck.GetDeckMember(place);
            EquipSave[place].UpdateData(unit, unit?.EquipItemList ?? []);
            EquipLoad[place].UpdateData(set.GetCharacter(places[place]), set.GetEquipList(places[place]), notInDeck.Contains(places[place]));
        }
        Judge([.. places.Where(id => id != 0)], notInDeck);
    }

    /// <summary>What can be saved or put on, and if nothing, why.</summary>
    void Judge(List<int> saved, List<int> notInDeck)
    {
        var inDeck = saved.Except(notInDeck).ToList();
        var party = deck.GetDeckIdList.Count(id => id != 0);
        var isWorn = inDeck.Count > 0 && inDeck.All(set.IsWorn);
        MessageText.Value = saved.Count == 0 ? TextManager.Get(TextId.EQUIP_SET_NOT_SET_MSG)
            : inDeck.Count == 0 ? TextManager.Get(TextId.EQUIP_SET_NOT_MATCH_MSG)
            : isWorn ? TextManager.Get(TextId.EQUIP_SET_ALL_MATCH_MSG)
            : "";
        LoadBtn.Interactable = inDeck.Count > 0 && !isWorn;
        SaveBtn.Interactable = party > 0 && !(isWorn && saved.Count == party && inDeck.Count == party);
    }
}
