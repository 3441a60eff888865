/*
 * Shows a stage's missions in a window of its own: Open fills in the third condition and the stars
 * before it returns the window, and Start wires the close button.
 */
namespace Game.UI.Screens.Quests;

/// <summary>The three missions of a stage, with a star for each that was done.</summary>
public sealed class QuestStageMissionInfoWindow : GameWindow
{
    const string TemplatePath = "UI/Quest/Prefabs/Parts/StageMissionInfoWindow";

    public Text ConditionText03 = null!;
    public QuestMissionStars Stars = null!;
    public Button CloseButton = null!;

    public static QuestStageMissionInfoWindow Open(Stage stage)
    {
        var window = Open<QuestStageMissionInfoWindow>(TemplatePath);
        // The stage's number goes straight before the text, which therefore has to read on from a
        // number.
        window.ConditionText03.Value = stage.move_cnt_mission + TextManager.Get(TextId.QUEST_STAGE_MISSION_CONDITION_3);
        window.Stars.Show(stage.GetClearMissionNoList());
        return window;
    }

    protected override void Start() => CloseButton.SetButtonOnClick(Close);
}
