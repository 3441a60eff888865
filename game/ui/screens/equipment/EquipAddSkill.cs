namespace Game.UI.Screens.Equipment;

/// <summary>The skill that a piece of soul equipment brings. Held, its picture tells what the skill does.</summary>
public sealed class EquipAddSkill : Component
{
    public PictureSlot SkillIcon = null!;
    public HoldInfo SkillIconTrigger = null!;
    public Text nameText = null!;
    public Text SkillLv = null!;

    public void DataUpdate(EquipData? piece)
    {
        var skill = piece?.GetSkill();
        SkillIcon.Show(skill?.IconPath ?? "");
        SkillIconTrigger.SetSkill(skill);
        nameText.Value = skill?.ActiveParam.name ?? "";
        SkillLv.Value = skill == null ? "" : TextManager.GetFormat(TextId.SLASH1, skill.ActiveParam.lv, skill.ActiveParam.lvMax);
    }
}
