namespace Game.UI.Screens.Decks;

/// <summary>What a party wears can be kept as a set, and put on again later. Both stand side by side in such a window.</summary>
public abstract class SavedEquipmentWindow : GameWindow
{
    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.SUCCESSION_ERROR_PARAMS_INVALID };

    public Button SaveBtn = null!;
    public Button LoadBtn = null!;
    public Button BackBtn = null!;
    public Text MessageText = null!;

    /// <summary>In the order of its places.</summary>
    protected abstract IReadOnlyList<UICharacter?> Party { get; }

    protected DeckEquipSaveData Set { get; set; } = null!;

    protected override void Start()
    {
        SaveBtn.SetButtonOnClick(() => StartRoutine(AskToSave(_ => Tell(TextId.EQUIP_SET_SAVE_MSG))));
        LoadBtn.SetButtonOnClick(() => StartRoutine(AskToPutOn(answer =>
        {
            DataStorageWhenChangeScenePrefab.Instance!.Follow(answer);
            Tell(TextId.EQUIP_SET_LOAD_MSG);
        })));
        BackBtn.SetButtonOnClick(Close);
        Show();
    }

    /// <summary>Asks the server to keep what the party wears.</summary>
    protected abstract IEnumerator AskToSave(Action<ApiResponse> then);

    /// <summary>Asks the server to put the set on.</summary>
    protected abstract IEnumerator AskToPutOn(Action<ApiResponse> then);

    /// <param name="worn">What each wears now.</param>
    /// <param name="saved">What the set has for each.</param>
    protected abstract void Show(IReadOnlyList<Line> worn, IReadOnlyList<Line> saved);

    protected static IEnumerator Ask<T>(Action<ResponseHandling<T>> send, Action<ApiResponse> then) where T : ApiResponse
    {
        yield return Connection.Ask(send, out var asked, Refusals);
        if (asked.HasSucceeded)
            then(asked.Response!);
    }

    protected void Show()
    {
        Set.Reload();
        var party = Party;
        var places = Set.SortEquipSet([.. party.Select(unit => unit?.MemberId ?? 0)], out var notInParty);
        Show(
            [.. party.Select(unit => new Line(unit, unit?.EquipItemList ?? [], IsDark: false))],
            [.. places.Select(id => new Line(Set.GetCharacter(id), Set.GetEquipList(id), notInParty.Contains(id)))]);
        Judge(party.Count(unit => unit != null), [.. places.Where(id => id != 0)], notInParty);
    }

    void Tell(TextId message)
    {
        Show();
        AutoDestroyWindow.Create(TextManager.Get(message));
    }

    /// <summary>What can be saved or put on, and if nothing, why.</summary>
    void Judge(int party, List<int> saved, List<int> notInParty)
    {
        var here = saved.Except(notInParty).ToList();
        var isWorn = here.Count > 0 && here.All(Set.IsWorn);
        MessageText.Value = saved.Count == 0 ? TextManager.Get(TextId.EQUIP_SET_NOT_SET_MSG)
            : here.Count == 0 ? TextManager.Get(TextId.EQUIP_SET_NOT_MATCH_MSG)
            : isWorn ? TextManager.Get(TextId.EQUIP_SET_ALL_MATCH_MSG)
            : "";
        LoadBtn.Interactable = here.Count > 0 && !isWorn;
        SaveBtn.Interactable = party > 0 && !(isWorn && saved.Count == party && here.Count == party);
    }

    /// <param name="IsDark">For a unit that is not in the party.</param>
    protected sealed record Line(UICharacter? Unit, Dictionary<EquipPosition, EquipData?> Pieces, bool IsDark);
}
