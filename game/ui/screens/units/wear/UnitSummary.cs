/*
 * Writes a unit's name, level and status, all computed with its equipment. Show is for a settled
 * state and wipes earlier changes; ShowChange sets two units' values against each other and leaves
 * name and level as Show wrote them.
 */
namespace Game.UI.Screens.Units;

/// <summary>How strong a unit is with what it wears, and with what it would wear.</summary>
public sealed class UnitSummary : Component
{
    public Text chara_name_text = null!;
    public Text lv_text = null!, max_lv_text = null!;
    public UnitStatusPage1 StatusPage1 = null!;

    public void Show(UICharacter unit)
    {
        var status = unit.StatusDataInEquip;
        (chara_name_text.Value, lv_text.Value, max_lv_text.Value) = (status.fullName, NumberText.Of(status.lv), $"/{status.lv_max}");
        StatusPage1.HideChanges();
        StatusPage1.UpdateStatus(status);
    }

    public void ShowChange(UICharacter unit, UICharacter after)
    {
        StatusPage1.UpdateStatus(unit.StatusDataInEquip);
        StatusPage1.UpdateUnitAfterStatus(unit.StatusDataInEquip, after.StatusDataInEquip);
    }
}
