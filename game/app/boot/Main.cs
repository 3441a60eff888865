namespace Game.App;

/// <summary>The first thing that runs: makes the services and goes on to the logo.</summary>
public sealed class Main : BaseBehaviour
{
    protected override void Start()
    {
        SharedObject.Init();
        SceneLoader.Instance!.ChangeScene(SceneList.LOGO);
    }
}
