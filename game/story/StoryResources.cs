namespace Game.Story;

/// <summary>What a story shows, loaded before its first page and let go after its last.</summary>
public sealed class StoryResources
{
    readonly Dictionary<string, ILoad> loads = [];

    /// <summary>Whether all that was asked for has come, or is known to be missing.</summary>
    public bool IsLoadEnd => loads.Values.All(static load => load.IsDone);

    public void Request<T>(string path) where T : EngineObject
    {
        if (path != "" && !loads.ContainsKey(path))
            loads[path] = ResourceLoader.Instance!.LoadRequest<T>(path, isLoadAssetBundle: true);
    }

    /// <summary>Nothing for what was never asked for, or is missing.</summary>
    public T? Get<T>(string path) where T : EngineObject => loads.GetValueOrDefault(path)?.Get<T>();

    public void UnLoadAll()
    {
        foreach (var path in loads.Keys)
            ResourceLoader.Instance!.UnLoadAsset(path, isLoadAssetBundle: true);
        loads.Clear();
    }
}
