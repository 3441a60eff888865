namespace Game.Assets;

/// <summary>
/// Loads what is built into the game. Requests are counted: the last one to let go forgets the object. What was requested
/// can be asked for by its path or by the last part of it, its name.
/// </summary>
public sealed class ResourceManager : SingletonBehaviour<ResourceManager>
{
    readonly Dictionary<string, Request> m_ResDatas = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Loads at once; nothing when there is none of this type at the path.</summary>
    public T? Load<T>(string path) where T : EngineObject => Live.Resources.Load<T>(path);

    /// <summary>Loads one named part, for example a picture of an atlas.</summary>
    public T? Load<T>(string path, string part) where T : EngineObject => Live.Resources.Load<T>(path, part);

    public ILoad LoadRequest<T>(string path) where T : EngineObject
    {
        if (!m_ResDatas.TryGetValue(path, out var request))
        {
            m_ResDatas[path] = request = new Request(path);
            Live.Resources.Request<T>(path).Then(answer => (request.IsDone, request.Asset) = (true, answer.Result));
        }
        request.RefrenceCnt++;
        return request;
    }

    public bool IsLoadEnd(string path) => Find(path) is { IsDone: true };

    public bool IsLoadEnd() => m_ResDatas.Values.All(static request => request.IsDone);

    /// <summary>What a request has brought; nothing before it has ended, and for another type.</summary>
    public T? GetAsset<T>(string path) where T : EngineObject => Find(path)?.Get<T>();

    public void UnloadAsset(string path)
    {
        if (Find(path) is { } request && --request.RefrenceCnt < 1)
            m_ResDatas.Remove(request.Path);
    }

    Request? Find(string path) =>
        m_ResDatas.GetValueOrDefault(path) ?? m_ResDatas.Values.FirstOrDefault(request => request.Name.Equals(path, StringComparison.OrdinalIgnoreCase));

    sealed class Request(string path) : ILoad
    {
        public string Path => path;

        public string Name { get; } = path[(path.LastIndexOf('/') + 1)..];

        public int RefrenceCnt { get; set; }

        public bool IsDone { get; set; }

        public EngineObject? Asset { get; set; }

        public T? Get<T>() where T : EngineObject => Asset as T;
    }
}
