namespace Game.Assets;

/// <summary>Loads things out of bundles, and gets the bundles from the asset server as they are needed.</summary>
public sealed class AssetBundleLoadManager : SingletonBehaviour<AssetBundleLoadManager>
{
    // The lists of the asset server
    public const string KEY_START = "START";
    public const string KEY_ALL = "ALL";
    public const string KEY_TUTORIAL = "TUTORIAL";

    const int LoadsAtOnce = 4;

    readonly Dictionary<string, Bundle> bundles = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, Routine> downloads = new(StringComparer.OrdinalIgnoreCase);
    readonly List<string> unloadGuards = [];
    readonly SemaphoreSlim loadSlots = new(LoadsAtOnce);
    SubdivisionABManager files = null!;
    BundleLists lists = null!;

    internal BundleTransport Transport { get; private set; } = null!;

    /// <summary>Whether what every start needs is there.</summary>
    public bool IsSetupEnd { get; private set; }

    /// <summary>Gets the bundles that every start needs. What is in them can be loaded at once from then on.</summary>
    public IEnumerator SetupAssetBundle()
    {
        DownLoadAssetBundleListRequest(KEY_START);
        yield return Delay.Until(() => IsDownLoadAssetBundleListEnd(KEY_START));
        var needed = GetAssetBundleList(KEY_START)!.list;
        foreach (var bundle in needed)
            yield return DownLoadRequest(bundle.name);
        // How many could be opened doesn't matter: a damaged one is gone now, and comes anew when it is asked for.
        yield return Live.Stage.Background.Run(() => needed.Count(bundle => files.IsExistFile(bundle.name) && files.Open(bundle.name)));
        IsSetupEnd = true;
    }

    /// <summary>The latest list of a key; null until it has arrived.</summary>
    public BundleAttribute.List? GetAssetBundleList(string key) => lists.Get(key);

    /// <summary>Asks the server for a list. Should it never come, the player is sent to the title.</summary>
    public void DownLoadAssetBundleListRequest(string key)
    {
        lists.Forget(key);
        StartRoutine(Transport.FetchList(key));
    }

    public bool IsDownLoadAssetBundleListEnd(string key) => GetAssetBundleList(key) != null;

    /// <summary>Keeps what a list knows of finished downloads for the next start.</summary>
    public void SaveAssetBundleList(string key) => lists.Save(key);

    /// <summary>Brings a bundle to this machine, unless it is here just as the server has it.</summary>
    public Routine DownLoadRequest(string path)
    {
        if (downloads.TryGetValue(path, out var running) && !running.IsDone)
            return running;
        var download = StartRoutine(Fetch(path));
        if (!download.IsDone)
            downloads[path] = download;
        return download;
    }

    /// <summary>Whether it needs no download: it lies on this machine just as the server has it.</summary>
    public bool IsHere(string path) => lists.Find(path) is not { isDownloadComplete: false } && (IsBuiltIn(path) || files.IsExistFile(path));

    /// <summary>Loads at once what is in a bundle on this machine; the game stands still meanwhile.</summary>
    public T? Load<T>(string path) where T : EngineObject
    {
        var isOpen = IsBuiltIn(path) || files.FilesAt(path).Count > 0;
        if (!isOpen && !(files.IsExistFile(path) && files.Open(path)))
            return null;
        var loaded = Live.Resources.Load<T>(path);
        if (!isOpen && !bundles.ContainsKey(path))
            files.Close(path);
        return loaded;
    }

    /// <summary>Loads what is in a bundle, on another thread. What failed before is tried again.</summary>
    /// <param name="isStationed">Whether it stays when everything unused is let go.</param>
    public ILoad LoadRequest<T>(string path, bool isStationed) where T : EngineObject
    {
        if (!bundles.TryGetValue(path, out var bundle))
            bundles[path] = bundle = new Bundle(path);
        bundle.IsStationed |= isStationed;
        if (bundle.Loading is not { IsDone: false } && bundle.Asset == null)
            bundle.Loading = StartRoutine(Load<T>(bundle));
        return bundle;
    }

    /// <summary>Whether a load has ended, be it with nothing.</summary>
    public bool IsLoadEnd(string path) => bundles.GetValueOrDefault(path) is { IsDone: true };

    /// <summary>Whether nothing is on its way.</summary>
    public bool IsLoadEnd()
    {
        // Loops, as whoever waits asks in every frame.
        foreach (var download in downloads.Values)
            if (!download.IsDone)
                return false;
        foreach (var bundle in bundles.Values)
            if (!bundle.IsDone)
                return false;
        return true;
    }

    /// <summary>What a request has brought; nothing before it has ended, and for another type.</summary>
    public T? GetAsset<T>(string path) where T : EngineObject => bundles.GetValueOrDefault(path)?.Get<T>();

    /// <summary>From now on, bundles whose path has this in it stay.</summary>
    public void AddUnloadGuardKeyword(string keyword) => unloadGuards.Add(keyword);

    public void RemoveUnloadGuardKeyword(string keyword) => unloadGuards.RemoveAll(guard => guard == keyword);

    /// <summary>Lets go of a bundle. Whoever shows something out of it keeps that.</summary>
    public void UnLoadAsset(string path)
    {
        if (bundles.GetValueOrDefault(path) is { IsStationed: false } bundle)
            Unload(bundle);
    }

    /// <summary>Lets go of everything but what is stationed, and music: it plays on from scene to scene.</summary>
    public void UnloadUnusedAssets() => UnloadAll(bundle => !bundle.IsStationed && !Has(bundle, "bgm"));

    public void UnloadKeywordAssets(string keyword) => UnloadAll(bundle => Has(bundle, keyword));

    /// <summary>Makes room, and lets changed bundles take the place of those that were loaded.</summary>
    internal void UnloadEverything()
    {
        unloadGuards.Clear();
        UnloadAll(_ => true);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        files = SubdivisionABManager.Instance!;
        lists = new BundleLists(files);
        Transport = new BundleTransport(files, lists);
        SceneLoader.Instance?.Cleared += UnloadUnusedAssets;
    }

    static bool Has(Bundle bundle, string keyword) => bundle.Path.Contains(keyword, StringComparison.OrdinalIgnoreCase);

    /// <summary>What comes with the game needs no bundle, unless the server has a newer one.</summary>
    bool IsBuiltIn(string path) => lists.Find(path) == null && Live.Resources.Exists(path);

    IEnumerator Fetch(string path)
    {
        if (!IsHere(path))
            yield return Transport.Fetch(path);
        downloads.Remove(path);
    }

    IEnumerator Load<T>(Bundle bundle) where T : EngineObject
    {
        // A damaged file is thrown away when it is opened: then the bundle comes anew.
        for (var tries = 0; tries < 2; tries++)
        {
            if (!IsHere(bundle.Path))
            {
                yield return DownLoadRequest(bundle.Path);
                if (!IsHere(bundle.Path))
                    yield break;
            }
            var loading = Read<T>(bundle.Path);
            yield return loading;
            bundle.Asset = loading.Result;
            if (bundle.Asset != null || IsHere(bundle.Path))
                yield break;
        }
    }

    Pending<T?> Read<T>(string path) where T : EngineObject
    {
        var (resources, isBuiltIn) = (Live.Resources, IsBuiltIn(path));
        return Live.Stage.Background.Run(async () =>
        {
            T? loaded;
            await loadSlots.WaitAsync().ConfigureAwait(false);
            try
            {
                loaded = isBuiltIn || files.Open(path) ? resources.Load<T>(path) : null;
            }
            finally
            {
                loadSlots.Release();
            }
            await resources.Uploads.End.ConfigureAwait(false);
            return loaded;
        });
    }

    void UnloadAll(Func<Bundle, bool> goes)
    {
        foreach (var bundle in bundles.Values.Where(goes).ToArray())
            Unload(bundle);
    }

    void Unload(Bundle bundle)
    {
        if (IsKept(bundle))
            return;
        bundles.Remove(bundle.Path);
        files.Close(bundle.Path);
    }

    bool IsKept(Bundle bundle) =>
        !bundle.IsDone
        || unloadGuards.Exists(keyword => Has(bundle, keyword))
        || GetAssetBundleList(KEY_START)?.list.Exists(start => start.name.Equals(bundle.Path, StringComparison.OrdinalIgnoreCase)) == true;
}
