namespace Game.Tools;

/// <summary>A tool that has a scene of its own. The button of the hub leads back from there.</summary>
public abstract class ToolScene(ToolGroup group, string title, string scene) : ToolPage(group, title)
{
    protected override void Start() => SceneLoader.Instance!.ChangeScene(scene);
}
