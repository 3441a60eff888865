using Game.Net.Api.Worldbossj;
using Game.UI.Screens.Decks;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.WorldBoss;

/// <summary>What the party against the boss wears, and beside it the set that was saved for it. A tap on somebody leads to all about him.</summary>
public sealed class WorldBossEquipSetWindow : SavedEquipmentWindow
{
    const string TemplatePath = "UI/WorldBoss/Prefabs/WorldBossEquipSetWindow";

    /// <summary>The number of the party's set among those of other parties.</summary>
    const string SetId = "-1";

    UICharacter?[] party = [];
    IReadOnlyList<Line> worn = [], saved = [];

    /// <summary>By turns what somebody wears, and what was saved.</summary>
    public InfiniteScrollCustom Rows = null!;

    protected override IReadOnlyList<UICharacter?> Party => WorldBossVisit.Renew(party);

    public static WorldBossEquipSetWindow Open(UICharacter?[] party)
    {
        var window = Open<WorldBossEquipSetWindow>(TemplatePath);
        (window.party, window.Set) = (party, new DeckEquipSaveData(SetId));
        return window;
    }

    /// <summary>Somebody may wear something else now, or have gone.</summary>
    public void Reload() => Show();

    protected override void Start()
    {
        Rows.Bind<CharacterEquip>((index, row) =>
        {
            var line = (index % 2 == 0 ? worn : saved)[index / 2];
            row.UpdateData(line.Unit, line.Pieces, line.IsDark);
            row.UnitIcon.SetButtonEvent(GoTo, null);
        });
        base.Start();
    }

    protected override void Show(IReadOnlyList<Line> worn, IReadOnlyList<Line> saved)
    {
        var places = Enumerable.Range(0, worn.Count).Where(place => worn[place].Unit != null || saved[place].Unit != null).ToList();
        (this.worn, this.saved) = (places.ConvertAll(place => worn[place]), places.ConvertAll(place => saved[place]));
        Rows.Count = 2 * places.Count;
        Rows.Reload(keepPosition: true);
    }

    protected override IEnumerator AskToSave(Action<ApiResponse> then) => Ask<SetEqs.Response>(SetEqs.Request.Fetch, then);

    protected override IEnumerator AskToPutOn(Action<ApiResponse> then) => Ask<ApplyEqs.Response>(ApplyEqs.Request.Fetch, then);

    static void GoTo(UICharacter unit) => ChangeScenePrefabController.Instance!.ChangeScene(ScenePrefab.CharDetaill, given: unit);
}
