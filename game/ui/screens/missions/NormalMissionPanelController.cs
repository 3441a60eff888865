/*
 * Fills one row of the mission list from a mission, writing every part on each call so that
 * nothing of a mission shown there earlier remains, and hands a tap on the button back to the
 * list.
 */
namespace Game.UI.Screens.Missions;

/// <summary>One mission: what is to be done, how far the player is, and what it brings.</summary>
public sealed class NormalMissionPanelController : Component
{
    public CommonIcon Icon = null!;
    public Text presentFrom = null!;
    public Text presentName = null!;
    public Text presentLimitDate = null!;
    public Text MissionLvText = null!;
    public GuageSlider mission_progress = null!;
    public Button ReceiveButton = null!;
    public SceneNode clear_mark = null!;

    public void UpdatePanel(MemberMissionBase mission, bool showsLevel, Action<MemberMissionBase, string> receive)
    {
        Icon.CreateIcon(mission.item_id, mission.item_type, 0);
        presentFrom.Value = mission.name;
        // The name comes from the icon, so CreateIcon has to run first.
        presentName.Value = TextManager.GetFormat(TextId.PRESENT_PANEL_ITEM_NAME, Icon.GetTargetName(), mission.item_num);
        presentLimitDate.Value = TextManager.GetFormat(TextId.SLASH1, mission.cnt, mission.num);
        MissionLvText.Value = showsLevel ? $"{TextManager.Get(TextId.LV_TEXT)}{mission.no}" : "";
        mission_progress.SetMaxValue(mission.num);
        mission_progress.SetValue(mission.cnt);
        ReceiveButton.Interactable = mission.isCanGet();
        // The name is read at the tap and goes along for the list's message.
        ReceiveButton.SetButtonOnClick(() => receive(mission, presentName.Value));
        // Button and mark exclude each other: an unfinished mission still shows its button, only
        // disabled.
        ReceiveButton.Node.Active = mission.received == 0;
        clear_mark.Active = mission.received != 0;
    }
}
