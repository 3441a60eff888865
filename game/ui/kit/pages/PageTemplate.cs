namespace Game.UI.Kit;

/// <summary>Which template shows a page.</summary>
[TemplateRecord]
public sealed class PageTemplate
{
    public ChangeScenePrefabController.ScenePrefab Id;
    public TemplateLink Template = null!;
}
