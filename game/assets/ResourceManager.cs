namespace Korvid;

/// <summary>Loads what is built into the game. Requests are counted: the last one to let go forgets the object.</summary>
public sealed class ResourceManager : SingletonBehaviour<ResourceManager>
{
    readonly Dictionary<string, Request> m_ResDatas = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Loads at once; nothing when there is none of this type at the path.</summary>
    public T? Load<T>(string path) where T : EngineObject => World.Resources.Load<T>(path);

    /// <summary>Loads one named part, for example a picture of an atlas.</summary>
    public T? Load<T>(string path, string part) where T : EngineObject => World.Resources.Load<T>(path, part);

    public void LoadRequest<T>(string path) where T : EngineObject
    {
        if (!m_ResDatas.TryGetValue(path, out var request))
        {
            m_ResDatas[path] = request = new Request();
            World.Resources.Request<T>(path).Then(answer => (request.IsLoadEnd, request.Asset) = (true, answer.Result));
        }
        request.RefrenceCnt++;
    }

    public bool IsLoadEnd(string path) => m_ResDatas.TryGetValue(path, out var request) && request.IsLoadEnd;

    public bool IsLoadEnd() => m_ResDatas.Values.All(request => request.IsLoadEnd);

    /// <summary>What a request has brought; nothing before it has ended, and for another type.</summary>
    public T? GetAsset<T>(string path) where T : EngineObject => m_ResDatas.GetValueOrDefault(path)?.Asset as T;

    public void UnloadAsset(string path)
    {
        if (m_ResDatas.TryGetValue(path, out var request) && --request.RefrenceCnt < 1)
            m_ResDatas.Remove(path);
    }

    sealed class Request
    {
        public int RefrenceCnt;
        public bool IsLoadEnd;
        public EngineObject? Asset;
    }
}
