namespace Game.UI.Screens.Units;

/// <summary>A skill's picture with how far it has come, and when it is ready again. Empty places have one, too.</summary>
public abstract class SkillFace : Component
{
    const string EmptyIconPath = "UI/Common/Textures/CommandIcon/battle_skill_none";

    public Text LvText = null!;
    public Text CtText = null!;
    public PictureSlot SkillIcon = null!;

    public CommonSkillOfActiveAndPassive? SkillData { get; private set; }

    /// <summary>Writes the numbers as they are, without what has just changed.</summary>
    public void ResetText()
    {
        LvText.Node.Active = SkillData != null;
        CtText.Node.Active = SkillData is { CommonParam.cool_time: > 0 };
        if (SkillData?.CommonParam is { } skill)
            Write(skill.lv.ToString(), skill.cool_time.ToString());
    }

    /// <summary>Shows a skill that has learned something, with what has changed in colour.</summary>
    public void DiffSetData(CommonSkillOfActiveAndPassive oldData, CommonSkillOfActiveAndPassive newData)
    {
        SkillData = newData;
        var (old, next) = (oldData.CommonParam, newData.CommonParam);
        Write(Mark(next.lv, next.lv > old.lv), Mark(next.cool_time, next.cool_time < old.cool_time));
    }

    protected void Show(CommonSkillOfActiveAndPassive? data)
    {
        SkillData = data;
        SkillIcon.Show(data?.IconPath ?? EmptyIconPath);
        ResetText();
    }

    static string Mark(int value, bool isBetter) =>
        isBetter ? TextManager.ColoringText(ColorCodeConst.STRING_YELLOWISH_GREEN, value) : value.ToString();

    void Write(string level, string coolTime)
    {
        LvText.Value = TextManager.Get(TextId.LV_TEXT) + TextManager.GetFormat(TextId.SLASH1, level, SkillData!.CommonParam.lvMax);
        CtText.Value = TextManager.GetFormat(TextId.UNIT_SKILL_CT, coolTime);
    }
}
