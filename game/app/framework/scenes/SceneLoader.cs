namespace Korvid;

/// <summary>Every change of scene goes through here, so that what the old scene had loaded is let go.</summary>
public sealed class SceneLoader : SingletonBehaviour<SceneLoader>
{
    public IPending ChangeScene(string sceneName) => World.Scenes.Change(sceneName);

    public bool IsSceneName(string name) => World.Scenes.ActiveName == name;

    protected override void Start() => World.Scenes.Unloaded += OnUnloaded;

    protected override void OnDestroyed()
    {
        World.Scenes.Unloaded -= OnUnloaded;
        base.OnDestroyed();
    }

    void OnUnloaded(string sceneName)
    {
        World.Resources.UnloadUnused();
    }
}
