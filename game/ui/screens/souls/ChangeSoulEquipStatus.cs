/*
 * Writes a unit's present values next to those of the piece it would become, with both icons, both
 * names and the piece's skill. SetData fills it all in one go and can be called again for another
 * unit.
 */
using Game.UI.Screens.Units;

namespace Game.UI.Screens.Souls;

/// <summary>A unit, and beside it the soul equipment that it would become.</summary>
public sealed class ChangeSoulEquipStatus : Component
{
    static readonly Vector3 IconSize = new(new Vector2(0.37f), 1);

    EquipIcon? equipIcon;

    public UnitIconController UnitIcon = null!;
    public Text UnitName = null!;
    public UnitAwakening UnitAwake = null!;
    public Text SoulEqName = null!;

    /// <summary>Where the icon of the soul equipment stands.</summary>
    public SceneNode sEqIconPos = null!;

    public PictureSlot SkillIcon = null!;
    public HoldInfo SkillIconTrigger = null!;

    /// <summary>The four values that both have.</summary>
    public List<Text> BeforeStatus = [], AfterStatus = [];

    public void SetData(UICharacter unit, SoulEquipData soul)
    {
        // The unit's values are those with its equipment; the piece's are its initial ones plus
        // what its build-up adds.
        var (status, gains, skill) = (unit.StatusDataInEquip, EquipDataComputer.MakeStatusOfInitialPlusBuildUp(soul), soul.GetSkill());
        UnitIcon.UpdateItem(unit);
        UnitIcon.SetButtonActive(false);
        UnitName.Value = status.fullName;
        UnitAwake.UpdateAwakening(soul.BuildUpNum);
        // The plus is added only from the first level on: at 0 the name stands alone.
        SoulEqName.Value = soul.parameter.Name + (soul.BuildUpNum > 0 ? TextManager.GetFormat(TextId.PLUS, soul.BuildUpNum) : "");
        // Made once and then reused, or each call would lay another icon over the last.
        equipIcon = equipIcon == null ? EquipIcon.Create(sEqIconPos) : equipIcon;
        equipIcon.SetScale(IconSize);
        equipIcon.SetEquipData(soul);
        Write(BeforeStatus, status.hp, status.atk, status.def, status.spd);
        Write(AfterStatus, gains.HP, gains.Atk, gains.Def, gains.Spd);
        SkillIcon.Show(skill?.IconPath ?? "");
        SkillIconTrigger.SetSkill(skill);
    }

    /// <summary>
    /// Goes by the number of texts, in the order HP, attack, defence, speed. Fewer texts leave the
    /// last values out; more than four would run past the values and throw.
    /// </summary>
    static void Write(List<Text> texts, params ReadOnlySpan<int> values)
    {
        for (var i = 0; i < texts.Count; i++)
            texts[i].Value = NumberText.Of(values[i]);
    }
}
