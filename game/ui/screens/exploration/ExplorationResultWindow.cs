using Game.Chara;
using Game.Chara.Skel;
using Game.Data.Model;
using Game.Production;
using Game.UI.Extensions;
using Korvid;

namespace Game.UI;

/// <summary>
/// What explorers have met since the last look. The first of the party passes through above, and each floor opens a panel
/// below. That is told by a script; whoever has seen enough leaves with the back key.
/// </summary>
public sealed class ExplorationResultWindow : GameWindow
{
    const string TemplatePath = "UI/Exploration/Prefabs/ExplorationResultWindow";
    const string Script = "ExplorationResult/ExplorationResult";

    /// <summary>Other floors hide something, and nobody guards it.</summary>
    const int GuardedFloor = 1;

    // Places that the script knows, besides the attacker and the targets.
    const ObjectListID ScrollPlace = ObjectListID.BASEPOINT;
    const ObjectListID FirstPanel = ObjectListID.HELPER;
    const ObjectListID LosePlace = ObjectListID.HELPER + 38;

    List<ExplorationResult> results = [];
    ScreenProduction? show;
    int floor;

    /// <summary>Where the party passes.</summary>
    public PictureSlot Background = null!;

    /// <summary>Where the figures stand.</summary>
    public SceneNode Field = null!;

    public SceneNode TreasurePrefab = null!;
    public ScrollView ScrollRect = null!;
    public SceneNode PanelPrefab = null!;

    /// <summary>Over the field while somebody has lost.</summary>
    public SceneNode LoseFadeObject = null!;

    public Button CloseButton = null!;

    /// <param name="leader">Of the party; without one nobody is seen.</param>
    /// <param name="from">The floor on which they were before.</param>
    /// <param name="bonuses">How many of the last floors were paid for.</param>
    public static ExplorationResultWindow Open(List<ExplorationResult> results, UICharacter? leader, int from, int bonuses)
    {
        var window = Open<ExplorationResultWindow>(TemplatePath);
        window.results = results;
        window.StartRoutine(window.Tell(leader, window.MakePanels(from, bonuses)));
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
        if (show != null)
            show.End();
        Close();
    }

    IEnumerator Tell(UICharacter? leader, List<SceneNode> panels)
    {
        CloseButton.Interactable = false;
        CloseButton.SetButtonOnClick(OnBack);
        ShowNextFloor();
        var figures = SkelCharaInstanceManager.Instance!;
        var enemies = results.ConvertAll(result => result.floor_type == GuardedFloor ? DataBaseManagerUtility.GetData<Unit>(result.enemy_id) : null);
        figures.LoadRequest(enemies.OfType<Unit>().Select(enemy => (long)enemy.id).Append(leader?.StatusData.CharId ?? -1));
        yield return Delay.Until(() => figures.IsLoadEnd);
        yield return show = ScreenProduction.Play(Node, Script, screen =>
        {
            screen.Back = OnBack;
            if (leader != null)
                screen.Put(ObjectListID.ATTACKER, CharaImage.Create(leader.StatusData.CharId, Field).Node);
            for (var i = 0; i < results.Count; i++)
            {
                screen.Put(FirstPanel + i, panels[i]);
                if (enemies[i] is { } enemy)
                    screen.Put(ObjectListID.TARGET + i, CharaImage.CreateOpponent(enemy.id, Field).Node);
                else if (results[i].floor_type != GuardedFloor)
                    screen.Put(ObjectListID.TARGET + i, Live.Instantiate(TreasurePrefab, Field)!);
            }
            screen.Put(ScrollPlace, ScrollRect.Node);
            screen.Put(LosePlace, LoseFadeObject);
            screen.Stage.OtherDataList =
                [new(results.Count), new(ShowNextFloor), .. results.Select(result => new OtherData(text: result.floor_type == GuardedFloor ? "" : "treasure", flag: result.is_win == 1))];
        });

        // Whatever became of the picture, everything that was found is there.
        panels.ForEach(panel => panel.Active = true);
        CloseButton.Interactable = true;
    }

    /// <summary>Who has lost begins again at the top.</summary>
    List<SceneNode> MakePanels(int from, int bonuses)
    {
        var panels = new List<SceneNode>();
        foreach (var (i, result) in results.Index())
        {
            var panel = Live.Instantiate(PanelPrefab, ScrollRect.Content)!;
            panel.GetComponent<ResultPanel>()!.SetResult(result, result.is_win == 1 ? result.floor_no - from : 0, isBonus: i >= results.Count - bonuses);
            panel.Active = false;
            panels.Add(panel);
            from = result.is_win == 1 ? result.floor_no : 0;
        }
        return panels;
    }

    void ShowNextFloor()
    {
        if (floor < results.Count)
            Background.Show(QuestPlaces.Background(results[floor++].bg_no));
    }
}
