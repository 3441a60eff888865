/*
 * Draws one row of a skill's level list, given its index. SetData prefers the skill's own text for
 * the level and otherwise has Write build one from the row's numbers, with ValueOf working out the
 * amount.
 */
namespace Game.UI.Screens.Units;

/// <summary>What one level of a skill adds. Levels that the skill has reached are bright.</summary>
public sealed class UnitSkillLvItem : Component
{
    static readonly SpriteTable Frames = new("UI/Unit/Atlas/Char_list_atlas", "char_explain4", "char_explain5");
    static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    public Image Frame = null!;
    public Text LvText = null!;
    public Text ValueText = null!;

    public void SetData(int num, CommonSkillOfActiveAndPassive skill)
    {
        var row = skill.EffectLvParamList[num];
        Frame.Sprite = Frames[num % 2];
        LvText.Value = TextManager.Get(TextId.LV_TEXT) + row.lv;
        ValueText.Value = skill.GetEffectTextByLevel(row.lv) is { Length: > 0 } text ? text : Write(skill, row);
        // A skill at level 3 has the rows for levels 1 to 3 in white and that for 4 in grey.
        var color = row.lv <= skill.CommonParam.lv ? Color.White : Grey;
        (Frame.Color, LvText.Color, ValueText.Color) = (color, color, color);
    }

    /// <summary>
    /// The first number that is set decides the wording, in the order per, cool_time, turn, value;
    /// later ones in the same row aren't shown.
    /// </summary>
    static string Write(CommonSkillOfActiveAndPassive skill, CommonSkillOfActiveAndPassive.EffectParam row)
    {
        var words = skill.FindWords(row.type);
        var label = words is { } known ? TextManager.Get(known.Label) : "";
        if (row.per > 0)
            return $"{TextManager.Get(skill.EffectParamList is [{ IsPercentOfHp: true }, ..] ? TextId.SORT_HP : TextId.ACTIVATION_RATE)}+{row.per}%";
        if (row.cool_time != 0)
            return TextManager.Get(TextId.COLL_TIME) + TextManager.GetFormat(TextId.MINUS, Math.Abs(row.cool_time));
        if (row.turn > 0)
            return (skill.IsStatusChange(row.type) ? "" : label) + TextManager.GetFormat(TextId.TURN, row.turn);
        var value = ValueOf(skill, row);
        return label + (words is { } format ? TextManager.GetFormat(format.Format, value) : value);
    }

    /// <summary>More damage is told as a share of what the command does at first.</summary>
    static int ValueOf(CommonSkillOfActiveAndPassive skill, CommonSkillOfActiveAndPassive.EffectParam row)
    {
        // With a first attack value of 300, a row of 50 gives 16, rounded down from 16.67. Without
        // an attack effect this is 0, and the raw value is returned instead of dividing by it.
        var first = skill.activeSkill?.activeSkill.effect.Find(effect => effect.Type == CommandEffectType.ATTACK)?.value ?? 0;
        return skill.isActiveSkill && row.type == (int)CommandEffectType.ATTACK && first != 0
            ? (int)MathF.Floor((float)((double)row.value / first * 100))
            : row.value;
    }
}
