/*
 * Runs a bundle through AssetBundleLoadManager one step at a time, by the name in the field, and
 * tells how each step ended. Download and Load are routines that wait for their request. Take only
 * fetches what has been loaded, so Load has to end before it. RunAll keeps that order, and Show
 * puts a picture into the room or plays a sound.
 */
namespace Game.Tools;

/// <summary>Takes a bundle through each step by hand: its list, the download, the picture or the sound in it, and letting go of it.</summary>
public sealed class BundlePage() : ToolPage(ToolGroup.Server, "下載包")
{
    /// <summary>
    /// Names that begin with this are handled as sounds, all others as sprites. Take, LoadNow and
    /// Load have to agree on it, or a bundle would be loaded as one type and asked for as another.
    /// </summary>
    const string Sounds = "sound/";

    SceneNode room = null!;

    static AssetBundleLoadManager Bundles => AssetBundleLoadManager.Instance!;

    protected override void Start()
    {
        var name = Form.Field("名稱", "chara/textures/chara_battle/chara_battle_1001_01_01");
        Form.Actions(("清單", () => StartRoutine(GetLists())), ("下載", () => StartRoutine(Download(name.Value))));
        Form.Actions(("載入", () => StartRoutine(Load(name.Value))), ("放上來", () => Show(Take(name.Value))), ("放掉", () => Unload(name.Value)));
        Form.Actions(("全部依序", () => StartRoutine(RunAll(name.Value))), ("馬上放上來", () => Show(LoadNow(name.Value))));
        // Show reads this field only after a button is pressed, so it can be filled after the
        // buttons are made.
        room = Form.Space(260);
    }

    /// <summary>Somebody may have loaded it as something else that can't be shown.</summary>
    static EngineObject? Take(string name) => name.StartsWith(Sounds) ? Bundles.GetAsset<SoundClip>(name) : Bundles.GetAsset<Sprite>(name);

    /// <summary>
    /// Hands back the asset in the same call, where Load has to wait over frames and leaves the
    /// fetching to Take.
    /// </summary>
    static EngineObject? LoadNow(string name) => name.StartsWith(Sounds)
        ? ResourceLoader.Instance!.Load<SoundClip>(name, isLoadAssetBundle: true)
        : ResourceLoader.Instance!.Load<Sprite>(name, isLoadAssetBundle: true);

    IEnumerator GetLists()
    {
        foreach (var key in (string[])[AssetBundleLoadManager.KEY_START, AssetBundleLoadManager.KEY_TUTORIAL, AssetBundleLoadManager.KEY_ALL])
        {
            Bundles.DownLoadAssetBundleListRequest(key);
            // The list is read only after its request has ended, so the three keys are worked
            // through one after another.
            yield return Delay.Until(() => Bundles.IsDownLoadAssetBundleListEnd(key));
            var list = Bundles.GetAssetBundleList(key)!.list;
            Form.Tell($"{key} 清單有 {list.Count} 個，已下載 {list.Count(bundle => bundle.isDownloadComplete)} 個");
            // Counts by folder and names one bundle of each:
            // chara/textures/chara_battle/chara_battle_1001_01_01 counts under
            // chara/textures/chara_battle.
            foreach (var kind in list.GroupBy(bundle => Path.GetDirectoryName(bundle.name)))
                Form.Tell($"{kind.Key}：{kind.Count()}，{Path.GetFileName(kind.First().name)} …");
        }
    }

    IEnumerator Download(string name)
    {
        yield return Bundles.DownLoadRequest(name);
        // The outcome is judged by whether the bundle is here afterwards.
        Form.Tell(Bundles.IsHere(name) ? $"下載結束：{name}" : $"伺服器沒有：{name}");
    }

    IEnumerator Load(string name)
    {
        if (name.StartsWith(Sounds))
            Bundles.LoadRequest<SoundClip>(name, isStationed: false);
        else
            Bundles.LoadRequest<Sprite>(name, isStationed: false);
        yield return Delay.Until(() => Bundles.IsLoadEnd(name));
        // The end of a request doesn't mean success; only an asset that Take can fetch does.
        Form.Tell(Take(name) != null ? $"載入了：{name}" : $"沒有：{name}");
    }

    void Show(EngineObject? thing)
    {
        // Null matches neither type and ends in the last branch, which asks to load first.
        if (thing is Sprite picture)
            ToolForm.Show(picture, room);
        else if (thing is SoundClip sound)
            Live.Stage.Sound.Play(sound, AudioManager.Instance!.VolumeSE);
        else
            Form.Tell("請先載入。");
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
        Show(Take(name));
    }
}
