/*
 * Runs the loading steps as one coroutine on a node of its own: master data, player data, asset
 * bundles, cached resources, then the advertising id. Run creates the node and leaves its callback
 * there; StartSteps calls it at the end and then destroys the node. With isAllDownload set, the
 * steps around the bundles are left out, and the flag also tells the downloader what to list.
 */
namespace Game.UI.Screens.Title;

/// <summary>
/// Loads all that the game needs before its first page, behind the display that shows how far it is. The display stays
/// for whoever goes on.
/// </summary>
public sealed class SceneResourcePreload : BaseBehaviour
{
    const string EnchantIcons = "UI/Equip/Atlas/EquipEnchantIconAtlas";
    const double AdvertisingIdSeconds = 2;

    // What happens in every battle, at any moment.
    static readonly string[] BattleEffects =
    [
        .. Under("Effect/3DEffect/Prefabs/",
            """
            E002_0013 E011_0004 E011_0005 E012_0010 E013_0001 E013_0003 E013_0004 E013_0005 E013_0006 E014_0006 E014_0008
            E015_0003 E021_0002 E021_0008 E021_0010 E021_0011 E021_0014 E031_0002 E031_0011 E031_0012 E031_0013 E031_0014
            E031_0015 E031_0018 E032_0008 E032_0012 E032_0016 E032_0014 E032_0018 E032_0015 E032_0019 E032_0020 E032_0013
            E032_0017 E032_0021 E032_0022 E032_0023 E032_0024 E041_0003 E041_0012 E051_0028 E051_0029 E051_0030
            """),
        .. Under("Effect/Particle/Prefabs/",
            """
            common_heal common_hit common_hit_fire common_hit_water common_hit_tree common_hit_light common_hit_dark
            common_brake_smoke common_drop_mana common_dead_red common_dead_blue common_dead_green common_dead_yellow
            common_dead_purple common_boss_dead_red common_boss_dead_blue common_boss_dead_green common_boss_dead_yellow
            common_boss_dead_purple
            """),
    ];

    Action onFinished = null!;
    bool isAllDownload;

    static FullScreenProgressDisplay Display => FullScreenProgressDisplay.GetRunningDisplay()!;

    /// <param name="isAllDownload">Downloads every bundle once more, and leaves all else as it is.</param>
    public static void Run(Action onFinished, bool isAllDownload = false)
    {
        // The fields are filled only after AddComponent has returned, so whatever runs during the
        // creation can't read them yet.
        var loader = new SceneNode(nameof(SceneResourcePreload)).AddComponent<SceneResourcePreload>();
        (loader.onFinished, loader.isAllDownload) = (onFinished, isAllDownload);
    }

    /// <summary>
    /// Taken back in OnDestroyed and not at the end of the steps, so that the device may sleep
    /// again even if the node goes early.
    /// </summary>
    protected override void OnCreated() => Live.Device.MaySleep = false;

    protected override IEnumerator StartSteps()
    {
        // Has to come first: the steps here and PlayerDataSetup take the running display without a
        // check for null.
        FullScreenProgressDisplay.Show();
        if (!isAllDownload)
        {
            yield return new DatabaseSetup().StartMasterLoad();
            yield return PlayerDataSetup.Fetch();
            // The last answer was large, and was stored in this frame.
            yield return null;
        }
        yield return AssetBundleData();
        if (!isAllDownload)
        {
            yield return CacheResource();
            yield return AdvertisingId.SendToServer(AdvertisingIdSeconds);
        }
        // Called while the display is still up, so that whoever goes on can take it over.
        onFinished();
        Node.DestroyNow();
    }

    protected override void OnDestroyed() => Live.Device.MaySleep = true;

    /// <summary>
    /// A null separator splits at white space, so the line breaks in the name lists count like
    /// blanks, and empty pieces are dropped. "common_heal" under "Effect/Particle/Prefabs/" becomes
    /// "Effect/Particle/Prefabs/common_heal".
    /// </summary>
    static IEnumerable<string> Under(string folder, string names) =>
        names.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(name => folder + name);

    IEnumerator AssetBundleData()
    {
        var downloader = new AssetBundleDownloader(AssetBundleLoadManager.KEY_ALL);
        Display.StartUp(4, "Setup game data");
        yield return AssetBundleLoadManager.Instance!.SetupAssetBundle();
        Display.SetCurrent(1);
        yield return downloader.DownloadList();
        Display.SetCurrent(2);
        // Runs at once, unlike the steps around it, and therefore only after the wait for
        // DownloadList.
        downloader.MakeAttributeList(isAllDownload);
        Display.SetCurrent(3);
        yield return downloader.DownloadInView("Game data download");

        Display.StartUp(2, "Game data loading [1]");
        // The effects are requested in one go, without a wait between them; the single wait below
        // covers them together. Both calls name isLoadAssetBundle, so they speak of the same kind
        // of loading.
        foreach (var effect in BattleEffects)
            ResourceLoader.Instance!.LoadRequest<SceneNode>(effect, isLoadAssetBundle: true, isStationed: true);
        Display.SetCurrent(1);
        yield return Delay.Until(() => ResourceLoader.Instance!.IsLoadEnd(isLoadAssetBundle: true));
        Display.StartUp(1, "Game data loading [2]");
        yield return BgmTable.LoadTableFromAsset();
        Display.SetCurrent(1);
    }

    static IEnumerator CacheResource()
    {
        Display.StartUp(1, "Resource data loading");
        ResourceManager.Instance!.LoadRequest<Atlas>(EnchantIcons);
        yield return Delay.Until(ResourceManager.Instance.IsLoadEnd);
        Display.SetCurrent(1);
    }
}
