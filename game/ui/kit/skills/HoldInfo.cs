namespace Game.UI.Kit;

/// <summary>Tells what a skill does as long as a finger is on its picture.</summary>
public sealed class HoldInfo : Component, IPointerDown, IPointerUp, IPointerExit
{
    public SkillInfo Panel = null!;

    string name = "", description = "";

    /// <summary>Without a skill there is nothing to tell.</summary>
    public void SetSkill(Passive? skill) => Set(skill?.ActiveParam.name ?? "", skill?.ActiveParam.Description ?? "");

    public void Set(string name, string description)
    {
        (this.name, this.description) = (name, description);
        Panel.SetActive(false);
    }

    /// <summary>The finger is still there when the picture goes.</summary>
    protected override void OnDisabled()
    {
        if (Panel != null)
            Panel.SetActive(false);
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        Panel.SetSkillInfo(name, description);
        Panel.SetActive(name != "");
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer) => Panel.SetActive(false);

    void IPointerExit.OnPointerExit(PointerEvent pointer) => Panel.SetActive(false);
}
