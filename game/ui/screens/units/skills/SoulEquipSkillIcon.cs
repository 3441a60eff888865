namespace Game.UI.Screens.Units;

/// <summary>The skill of the soul equipment that a unit wears, which can take the place of one of the unit's own passive skills.</summary>
public sealed class SoulEquipSkillIcon : Component
{
    public PictureSlot SkillIcon = null!;
    public Button SkillIconBtn = null!;
    public Text Level = null!;

    /// <summary>Shown while the skill has a place.</summary>
    public SceneNode SkillEquipText = null!;

    /// <param name="slot">The place of the passive skill that is looked at; 0 while there is nothing to change.</param>
    public void SetData(UICharacter unit, int slot)
    {
        var soul = unit.EquipItemList.GetValueOrDefault(EquipPosition.SoulEquip);
        var skill = soul?.GetSkill();
        Node.Active = unit.IsOwnerYourself && slot > 0 && skill != null && unit.charaData.charaMaster.PassiveAt(CharaCommand.PASSIVE_NUM_MAX - 1) != 0;
        if (soul == null || skill == null)
            return;
        SkillIcon.Show(skill.IconPath);
        Level.Value = TextManager.Get(TextId.LV_TEXT) + TextManager.GetFormat(TextId.SLASH1, skill.ActiveParam.lv, skill.ActiveParam.lvMax);
        SkillEquipText.Active = soul.EquipSkillSlot != 0;
    }
}
