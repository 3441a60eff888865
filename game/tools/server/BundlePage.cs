using Korvid.Asset;

namespace Game.Tools;

/// <summary>Takes a bundle through each step by hand: its list, the download, what is in it, and letting go of it.</summary>
public sealed class BundlePage() : ToolPage(ToolGroup.Server, "下載包")
{
    /// <summary>So that a whole person has room.</summary>
    const float Size = 0.25f;

    SceneNode place = null!;
    SceneNode? shown;

    static AssetBundleLoadManager Bundles => AssetBundleLoadManager.Instance!;

    protected override void Start()
    {
        var name = Form.Field("名稱", "Chara/Prefab/5001_01_01");
        Form.Actions(("清單", () => StartRoutine(GetList())), ("下載", () => StartRoutine(Download(name.Value))));
        Form.Actions(("載入", () => StartRoutine(Load(name.Value))), ("放上來", () => Show(name.Value)), ("放掉", () => Unload(name.Value)));
        Form.Actions(("全部依序", () => StartRoutine(RunAll(name.Value))));
        place = Form.Space(260);
    }

    IEnumerator GetList()
    {
        Bundles.DownLoadAssetBundleListRequest(AssetBundleLoadManager.KEY_ALL);
        yield return Delay.Until(() => Bundles.IsDownLoadAssetBundleListEnd(AssetBundleLoadManager.KEY_ALL));
        var list = Bundles.GetAssetBundleList(AssetBundleLoadManager.KEY_ALL)!.list;
        Form.Tell($"清單有 {list.Count} 個，已下載 {list.Count(bundle => bundle.isDownloadComplete)} 個");
    }

    IEnumerator Download(string name)
    {
        yield return Bundles.DownLoadRequest(name);
        Form.Tell($"下載結束：{name}");
    }

    IEnumerator Load(string name)
    {
        Bundles.LoadRequest<SceneNode>(name, isStationed: false);
        yield return Delay.Until(() => Bundles.IsLoadEnd(name));
        Form.Tell(Bundles.GetAsset<SceneNode>(name) is { } asset ? $"載入了：{asset.Name}" : $"沒有：{name}");
    }

    void Show(string name)
    {
        if (!Bundles.IsLoadEnd(name) || Bundles.GetAsset<SceneNode>(name) is not { } template)
            return;
        if (shown != null)
            shown.Destroy();
        shown = Live.Instantiate(template, place)!;
        shown.Transform.LocalScale = new Vector3(Size);
    }

    void Unload(string name)
    {
        Bundles.UnLoadAsset(name);
        Form.Tell($"放掉了：{name}");
    }

    IEnumerator RunAll(string name)
    {
        yield return Download(name);
        yield return Load(name);
        Show(name);
    }
}
