namespace Game.UI.Kit;

/// <summary>Makes the button on its node lead to a page.</summary>
public sealed class PageButton : Component
{
    public ChangeScenePrefabController.ScenePrefab Page;

    protected override void OnCreated() =>
        GetComponent<Button>()!.SetButtonOnClick(() => ChangeScenePrefabController.Instance!.ChangeScene(Page));
}
