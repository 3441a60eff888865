using Game.Production;
using Game.UI.Screens.Quests;

namespace Game.UI.Screens.Exploration;

/// <summary>What explorers have met since the last look, floor by floor. Whoever has seen enough leaves with the back key.</summary>
public sealed class ExplorationResultWindow : PassageWindow
{
    const string TemplatePath = "UI/Exploration/Prefabs/ExplorationResultWindow";
    const string Script = "ExplorationResult/ExplorationResult";

    /// <summary>Other floors hide something, and nobody guards it.</summary>
    const int GuardedFloor = 1;

    /// <summary>Where the script looks for the shade over somebody who has lost.</summary>
    const ObjectListID LosePlace = ObjectListID.HELPER + 38;

    List<ExplorationResult> results = [];
    int floor;

    public SceneNode TreasurePrefab = null!;

    /// <summary>Over the field while somebody has lost.</summary>
    public SceneNode LoseFadeObject = null!;

    /// <param name="leader">Of the party; without one nobody is seen.</param>
    /// <param name="from">The floor on which they were before.</param>
    /// <param name="bonuses">How many of the last floors were paid for.</param>
    public static ExplorationResultWindow Open(List<ExplorationResult> results, UICharacter? leader, int from, int bonuses)
    {
        var window = Open<ExplorationResultWindow>(TemplatePath);
        window.results = results;
        window.MakePanels(from, bonuses);
        window.StartRoutine(window.Tell(leader));
        return window;
    }

    protected override void OnBack()
    {
        if (CloseButton.Interactable)
            Close();
        else
            StartRoutine(AskToLeave());
    }

    IEnumerator AskToLeave()
    {
        var question = MessageDialogCanvas.Ask(TextManager.Get(TextId.EXPLORATION_RESULT_CONFIRM_CLOSE), TextManager.Get(TextId.MESSAGE_DIALOG_YES), TextManager.Get(TextId.MESSAGE_DIALOG_NO));
        yield return question;
        if (!question.IsAccepted)
            yield break;
        if (Show != null)
            Show.End();
        Close();
    }

    IEnumerator Tell(UICharacter? leader)
    {
        CloseButton.Interactable = false;
        CloseButton.SetButtonOnClick(OnBack);
        ShowNextFloor();
        var enemies = results.ConvertAll(result => IsGuarded(result) && DataBaseManagerUtility.GetData<Unit>(result.enemy_id) != null ? result.enemy_id : -1L);
        yield return Tell(Script, leader, enemies, screen =>
        {
            screen.Back = OnBack;
            for (var i = 0; i < results.Count; i++)
                if (!IsGuarded(results[i]))
                    screen.Put(ObjectListID.TARGET + i, Live.Instantiate(TreasurePrefab, Ground)!);
            screen.Put(LosePlace, LoseFadeObject);
            screen.Stage.OtherDataList =
                [new(results.Count), new(ShowNextFloor), .. results.Select(result => new OtherData(text: IsGuarded(result) ? "" : "treasure", flag: result.is_win == 1))];
        });
        CloseButton.Interactable = true;
    }

    /// <summary>Who has lost begins again at the top.</summary>
    void MakePanels(int from, int bonuses)
    {
        foreach (var (i, result) in results.Index())
        {
            AddPanel<ResultPanel>().SetResult(result, result.is_win == 1 ? result.floor_no - from : 0, isBonus: i >= results.Count - bonuses);
            from = result.is_win == 1 ? result.floor_no : 0;
        }
    }

    void ShowNextFloor()
    {
        if (floor < results.Count)
            Place.Show(QuestPlaces.Background(results[floor++].bg_no));
    }

    static bool IsGuarded(ExplorationResult result) => result.floor_type == GuardedFloor;
}
