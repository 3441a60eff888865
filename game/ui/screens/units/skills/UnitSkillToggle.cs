namespace Game.UI.Screens.Units;

/// <summary>A skill to choose among a unit's others.</summary>
public sealed class UnitSkillToggle : SkillFace
{
    public Toggle toggle = null!;

    /// <param name="clickCallback">Told that the player has chosen it; an empty place can't be chosen.</param>
    public void Setup(CommonSkillOfActiveAndPassive? data, Action<UnitSkillToggle> clickCallback)
    {
        Show(data);
        toggle.Interactable = data != null;
        toggle.SetToggleOnClick(() => clickCallback(this));
    }
}
