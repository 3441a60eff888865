namespace Game.Assets;

/// <summary>The one door to everything that is loaded by path, built in or from a bundle.</summary>
public sealed class ResourceLoader : SingletonBehaviour<ResourceLoader>
{
    static ResourceManager BuiltIn => ResourceManager.Instance!;

    static AssetBundleLoadManager Bundles => AssetBundleLoadManager.Instance!;

    /// <summary>Loads at once what lies on this machine; nothing when it doesn't, or is of another type.</summary>
    public T? Load<T>(string path, bool isLoadAssetBundle) where T : EngineObject => isLoadAssetBundle ? Bundles.Load<T>(path) : BuiltIn.Load<T>(path);

    /// <param name="isStationed">Whether what comes from a bundle stays when everything unused is let go.</param>
    public ILoad LoadRequest<T>(string path, bool isLoadAssetBundle, bool isStationed = false) where T : EngineObject =>
        isLoadAssetBundle ? Bundles.LoadRequest<T>(path, isStationed) : BuiltIn.LoadRequest<T>(path);

    /// <summary>Whether a request has ended, be it with nothing.</summary>
    public bool IsLoadEnd(string path, bool isLoadAssetBundle) => isLoadAssetBundle ? Bundles.IsLoadEnd(path) : BuiltIn.IsLoadEnd(path);

    /// <summary>Whether all requests have ended.</summary>
    public bool IsLoadEnd(bool isLoadAssetBundle) => isLoadAssetBundle ? Bundles.IsLoadEnd() : BuiltIn.IsLoadEnd();

    /// <summary>What a request has brought; nothing before it has ended, and for another type.</summary>
    public T? GetAsset<T>(string path, bool isLoadAssetBundle) where T : EngineObject =>
        isLoadAssetBundle ? Bundles.GetAsset<T>(path) : BuiltIn.GetAsset<T>(path);

    public void UnLoadAsset(string path, bool isLoadAssetBundle)
    {
        if (isLoadAssetBundle)
            Bundles.UnLoadAsset(path);
        else
            BuiltIn.UnloadAsset(path);
    }

    /// <summary>Requests something and calls back when it is there, or has failed. The routine can be stopped.</summary>
    public Routine LoadCoroutine<T>(string path, bool isLoadAssetBundle, Action<T?> onComplete) where T : EngineObject =>
        StartRoutine(LoadCoroutineImpl(path, isLoadAssetBundle, onComplete));

    /// <summary>The same as steps of the caller's own routine.</summary>
    public IEnumerator LoadCoroutineImpl<T>(string path, bool isLoadAssetBundle, Action<T?> onComplete) where T : EngineObject
    {
        var load = LoadRequest<T>(path, isLoadAssetBundle);
        yield return load;
        Guard.Run(this, () => onComplete(load.Get<T>()));
    }

    /// <summary>Whether something can be loaded without asking the server.</summary>
    public bool IsExistFile(string path) => Live.Resources.Exists(path) || SubdivisionABManager.Instance!.IsExistFile(path);
}
