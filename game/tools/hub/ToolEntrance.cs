namespace Game.Tools;

/// <summary>Makes a page of the hub a scene by itself, for whoever starts the game only for that one.</summary>
public sealed class ToolEntrance : Component
{
    /// <summary>The name of the page's class.</summary>
    public string Page = "";

    protected override void Start()
    {
        ShareObjectManager.Instance!.SetData(this);
        SceneLoader.Instance!.ChangeScene(SceneList.DEBUG);
    }
}
