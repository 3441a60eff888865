namespace Game.UI.Screens.Equipment;

/// <summary>What an enchantment raises, and how often it was strengthened.</summary>
public sealed class EnchantIcon : Component
{
    public PictureSlot Icon = null!;
    public Image GradeIcon = null!;

    public void SetIconImage(EquipEnchantData enchant) => SetIconImage(enchant.GetParamType(), enchant.BuildUpCnt);

    public void SetIconImage(int type, int buildUpCnt)
    {
        Icon.Show(EquipSprites.Enchants[type]);
        EquipSprites.EnchantGrades.Show(GradeIcon, buildUpCnt);
        GradeIcon.SetNativeSize();
    }

    /// <summary>Soul equipment has a skill in place of enchantments.</summary>
    public void SetSkill(Passive skill)
    {
        Icon.Show(skill.IconPath);
        GradeIcon.Enabled = false;
    }

    public void Clear()
    {
        Icon.Clear();
        GradeIcon.Enabled = false;
    }
}
