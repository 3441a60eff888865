/*
 * Shows one star reward as a row: the stars it needs, its item, and whether it can be collected or
 * already was. Setup sets each mark for both outcomes, so a row can be filled again with another
 * reward.
 */
namespace Game.UI.Screens.Quests;

/// <summary>So many stars, and what they bring.</summary>
public sealed class QuestStageMissionRewardSelectItem : Component
{
    /// <summary>The way from one reward to the next.</summary>
    public Image Road = null!;

    public Color Reached, Ahead;

    public Text NormText = null!;
    public CommonIcon Icon = null!;
    public Text NameText = null!;
    public Button GetButton = null!;
    public SceneNode ReceivedMark = null!;

    public void Setup(QuestStageMission mission, Action<QuestStageMission> receive)
    {
        Road.Color = mission.IsAcheved() ? Reached : Ahead;
        NormText.Value = $"★{NumberText.Of(mission.star_num)}{TextManager.Get(TextId.QUEST_STAGE_MISSION_STAR_UNIT)}";
        Icon.CreateIcon(mission.item_id, mission.item_type, mission.item_num);
        // The name is asked of the icon, so CreateIcon has to come first.
        NameText.Value = Icon.GetTargetName();
        GetButton.Node.Active = mission.CanReceive();
        // The row only reports the tap; its button and mark change when Setup is called again.
        GetButton.SetButtonOnClick(() => receive(mission));
        ReceivedMark.Active = mission.IsReceived();
    }
}
