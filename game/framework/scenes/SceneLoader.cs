namespace Game.Framework;

/// <summary>Every change of scene goes through here, so that what the old scene had loaded is let go.</summary>
public sealed class SceneLoader : SingletonBehaviour<SceneLoader>
{
    bool m_isUnloadResource = true;

    /// <summary>A scene has gone, and what it had loaded goes with it.</summary>
    public event Action? Cleared;

    /// <param name="isUnloadResource">Whether what the old scene has loaded goes with it. A battle that begins anew keeps them.</param>
    public IPending ChangeScene(string sceneName, bool isUnloadResource = true)
    {
        m_isUnloadResource = isUnloadResource;
        return Live.Scenes.Change(sceneName);
    }

    public bool IsSceneName(string name) => Live.Scenes.ActiveName == name;

    protected override void Start()
    {
        Live.Scenes.Unloaded += OnUnloaded;
        Live.Stage.MemoryLow += Live.Resources.UnloadUnused;
    }

    protected override void OnDestroyed()
    {
        Live.Scenes.Unloaded -= OnUnloaded;
        Live.Stage.MemoryLow -= Live.Resources.UnloadUnused;
        base.OnDestroyed();
    }

    void OnUnloaded(string sceneName)
    {
        if (m_isUnloadResource)
            Cleared?.Invoke();
        Live.Resources.UnloadUnused();
    }
}
