namespace Game.UI.Kit;

/// <summary>A small panel with a skill's name and what it does.</summary>
public sealed class SkillInfo : Component
{
    const string TemplatePath = "UI/Equip/Prefabs/Parts/command_info";

    public Text NameText = null!;
    public Text Description = null!;

    public static SkillInfo Create(SceneNode parent) => Template.Create<SkillInfo>(TemplatePath, parent);

    public void SetSkillInfo(string name, string description) => (NameText.Value, Description.Value) = (name, description);

    public void SetActive(bool isShown) => Node.Active = isShown;
}
