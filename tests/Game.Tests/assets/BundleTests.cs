/*
 * Checks how the game fetches, keeps and lets go of asset bundles, against a server that serves a
 * BundleContent folder and can be told to fail. A test usually changes the content or sets faults,
 * asks for a bundle through ResourceLoader, AssetBundleLoadManager or AssetBundleDownloader, and
 * steps the stage until the answer is there. FetchList, Load and Download wrap this waiting.
 * Restarting the game keeps the files it has saved, while restarting the server makes it notice
 * new content.
 */
using Game.Assets;
using Game.UI.Screens.Title;
using Server.Http;

namespace Tests;

public sealed class BundleTests : IDisposable
{
    /// <summary>
    /// The start of the path of a bundle request. Alone it makes a fault hit whichever bundle comes
    /// first, with a name behind it only that bundle.
    /// </summary>
    const string Any = "bundle/00.00.00/Android/";
    const string Icon = "UI/Icons/Lamp";
    /// <summary>
    /// Where the bundle asked for as UI/Icons/Lamp, and put on the server as ui/icons/lamp, is
    /// saved below the data folder.
    /// </summary>
    const string IconFile = "GameData/ui/ui_icons_lamp";

    readonly BundleContent content = new();
    readonly TestGame game;

    public BundleTests()
    {
        // The bundle is put before the game and its server start, so that the server knows of it
        // from the beginning.
        content.Put("ui/icons/lamp", "lamp");
        game = new TestGame(content: content.Folder);
    }

    static AssetBundleLoadManager Bundles => AssetBundleLoadManager.Instance!;

    public void Dispose()
    {
        // The game goes first, as its server reads from the folder that is deleted next.
        game.Dispose();
        content.Dispose();
    }

    public static TheoryData<string, Fault> Faults => new()
    {
        { "no answer", Fault.NoAnswer },
        { "cut in the middle", Fault.CutBody },
        { "slow", Fault.Delay(TimeSpan.FromSeconds(2)) },
        { "refused", Fault.Status(500) },
        { "too short", Fault.EmptyBody },
        { "not what the list names", Fault.Body("PK but no bundle") },
    };

    [Theory]
    [MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void Whatever_goes_wrong_on_the_way_is_tried_again(string what, Fault fault)
    {
        FetchList("ALL");
        // One second of patience is shorter than the two seconds of the slow case, so that answer
        // comes too late and counts as a failure.
        Bundles.Transport.PatienceSecond = 1;
        // Two requests fail and the third gets through.
        game.Server.Faults.Set(fault, Any, times: 2);

        // The name of the case is compared with itself only to appear in the message when the test
        // fails.
        Assert.Equal((what, "lamp"), (what, Load(Icon)));
        Assert.Null(game.Dialog);
    }

    [Fact]
    public void A_bundle_that_the_server_lacks_ends_with_nothing_and_can_be_asked_for_again()
    {
        Assert.Null(Load("UI/Icons/Horn"));
        Assert.Null(game.Dialog);

        content.Put("ui/icons/horn", "horn");
        // The running server has already looked up its bundles and would not see the horn.
        game.RestartServer();
        Assert.Equal("horn", Load("UI/Icons/Horn"));
    }

    /// <summary>
    /// Each callback lets go of the bundle as soon as it has its text, while the other request may
    /// still be waiting for the same one.
    /// </summary>
    [Fact]
    public void Whoever_waits_for_a_bundle_gets_it_even_if_another_has_let_go_of_it()
    {
        List<string?> texts = [];
        for (var i = 0; i < 2; i++)
            ResourceLoader.Instance!.LoadCoroutine<TextResource>(Icon, true, loaded =>
            {
                texts.Add(loaded?.Text);
                ResourceLoader.Instance.UnLoadAsset(Icon, true);
            });

        game.Stage.StepUntil(() => texts.Count == 2);
        Assert.Equal(["lamp", "lamp"], texts);
    }

    [Fact]
    public void Players_are_asked_once_however_many_bundles_have_failed()
    {
        content.Put("ui/icons/horn", "horn");
        game.Server.Faults.Set(Fault.Status(500), Any, times: 10);
        ResourceLoader.Instance!.LoadRequest<TextResource>(Icon, true);
        ResourceLoader.Instance!.LoadRequest<TextResource>("UI/Icons/Horn", true);

        // Both requests draw on the same ten faults. Once these are spent, the retry that follows
        // the player's answer can succeed.
        game.Stage.StepUntil(() => game.Stage.LogLines.Count(line => line.Contains("status 500")) == 10);
        // Only one answer is given for two failed bundles, and the loading must end after it.
        game.Answer("UI/Icons/");

        game.Stage.StepUntil(Bundles.IsLoadEnd);
        Assert.Equal(("lamp", "horn"), (Load(Icon), Load("UI/Icons/Horn")));
    }

    [Fact]
    public void What_cannot_be_kept_is_not_blamed_on_the_network()
    {
        // A file where its folder should be stands for a disk without room.
        Directory.CreateDirectory(PathOf("GameData"));
        File.WriteAllText(PathOf("GameData/ui"), "");
        ResourceLoader.Instance!.LoadRequest<TextResource>(Icon, true);

        game.Answer(nameof(TextId.NO_ROOM_TO_SAVE));

        // With the obstacle gone, the request made above finishes by itself; it is not made again.
        File.Delete(PathOf("GameData/ui"));
        game.Stage.StepUntil(Bundles.IsLoadEnd);
        Assert.Equal("lamp", Load(Icon));
    }

    [Fact]
    public void A_killed_download_goes_on_where_it_was_and_a_changed_bundle_comes_alone()
    {
        content.Put("ui/icons/horn", "horn");
        content.Put("ui/icons/rope", "rope");
        content.List("ALL");
        // The rope is held back for a minute, so the game is restarted while that download is
        // still under way.
        game.Server.Faults.Set(Fault.Delay(TimeSpan.FromMinutes(1)), Any + "ui/icons/rope");
        game.Stage.Run(Download(new AssetBundleDownloader("ALL")));
        // AreSpent tells that the request for the rope has reached the server. Without it the
        // restart could come before the download had begun.
        game.Stage.StepUntil(() => File.Exists(PathOf(IconFile)) && File.Exists(PathOf("GameData/ui/ui_icons_horn")) && game.Server.Faults.AreSpent);

        game.Restart();
        game.Server.Faults.Clear();
        // Lamp and horn are on the disk already, so only the rope is left to fetch.
        Assert.Equal(1, Download());
        Assert.Equal(("lamp", "rope"), (Load(Icon), Load("UI/Icons/Rope")));

        content.Put("ui/icons/lamp", "brighter lamp");
        content.List("ALL");
        game.RestartServer();
        // Only the hash of the lamp differs from the list before.
        Assert.Equal(1, Download());
        Assert.Equal("brighter lamp", Load(Icon));

        game.Restart();
        // Requests for bundles now get no answer, so the lamp loaded below must come from the
        // disk.
        game.Server.Faults.Set(Fault.NoAnswer, Any, times: 9);
        Assert.Equal(0, Download());
        Assert.Equal("brighter lamp", Load(Icon));
    }

    [Fact]
    public void What_was_downloaded_is_remembered_when_the_player_leaves()
    {
        FetchList("ALL");
        Load(Icon);
        // Nothing else in this test asks for the state to be saved, so leaving must write it to
        // the list's file.
        game.Stage.NotifyQuitting();

        Assert.Contains("\"isDownloadComplete\":true", File.ReadAllText(PathOf("AndroidALL.json")));
    }

    [Fact]
    public void What_lies_on_this_machine_can_be_loaded_at_once()
    {
        // Load does not wait: it gives null for a bundle that is not on the disk yet. After the
        // download the same call gives the text.
        Assert.Null(ResourceLoader.Instance!.Load<TextResource>(Icon, isLoadAssetBundle: true));

        var download = Bundles.DownLoadRequest(Icon);
        game.Stage.StepUntil(() => download.IsDone);
        Assert.Equal("lamp", ResourceLoader.Instance.Load<TextResource>(Icon, isLoadAssetBundle: true)?.Text);
    }

    [Fact]
    public void A_damaged_file_is_thrown_away_and_fetched_anew()
    {
        FetchList("ALL");
        Load(Icon);
        // A restart comes before the damage, so that the bundle is read from its file and not
        // taken from memory.
        game.Restart();
        File.WriteAllText(PathOf(IconFile), "zeros");

        Assert.Equal("lamp", Load(Icon));
    }

    /// <summary>
    /// The names try steps upwards with either slash, a drive, an absolute path and characters that
    /// a file name may not hold on some systems.
    /// </summary>
    [Theory]
    [InlineData("../../save")]
    [InlineData("..")]
    [InlineData(@"ui\..\..\save")]
    [InlineData("c:/save")]
    [InlineData("/etc/passwd")]
    [InlineData("ui/icons/<b>lamp")]
    public void A_name_that_leads_out_of_the_cache_is_refused(string name)
    {
        content.List("ALL", name);

        FetchList("ALL");

        // The bad name is dropped from the list while the good one beside it stays, so one bad
        // entry does not cost the whole list.
        Assert.Equal(["ui/icons/lamp"], Bundles.GetAssetBundleList("ALL")!.list.Select(bundle => bundle.name));
        Assert.Null(Load(name));
    }

    [Fact]
    public void A_change_of_scene_lets_go_of_what_nobody_keeps()
    {
        // The order matters: the slices expected below are what remains after each unloading, and
        // the last names go first.
        string[] all = ["effects/stays", "sound/bgm/song", "faces/guarded", "faces/free"];
        // All at first: the server looks once for what it has.
        foreach (var name in all)
            content.Put(name, name);
        // Only effects/stays is loaded as stationed. The others have to be kept by something else.
        foreach (var name in all)
            Bundles.LoadRequest<TextResource>(name, isStationed: name == "effects/stays");
        game.Stage.StepUntil(Bundles.IsLoadEnd);
        Bundles.AddUnloadGuardKeyword("guarded");

        Bundles.UnloadUnusedAssets();
        // Of the four only faces/free has gone. The song stays although it is neither stationed
        // nor guarded, and faces/guarded stays for its keyword.
        Assert.Equal(all[..3], all.Where(Bundles.IsLoadEnd));

        Bundles.RemoveUnloadGuardKeyword("guarded");
        Bundles.UnloadKeywordAssets("faces");
        // Without its guard faces/guarded goes with the keyword, while the other two do not match
        // it.
        Assert.Equal(all[..2], all.Where(Bundles.IsLoadEnd));
        // What was let go of can be loaded again.
        Assert.Equal("faces/free", Load("faces/free"));
    }

    [Fact]
    public void A_disk_without_room_ends_the_game_before_anything_is_downloaded()
    {
        content.List("ALL");
        // The list is overwritten by hand to claim 20,000,000 bytes, four times the free space set
        // below. The real bundle is tiny, so only the claim can stop the download.
        File.WriteAllText(Path.Combine(content.Folder, "lists/AndroidALL.json"), """{"list":[{"name":"ui/icons/lamp","bytes":20000000}]}""");
        game.Stage.Device.FreeSpace = 5_000_000;
        game.Stage.Run(Download(new AssetBundleDownloader("ALL")));

        game.Answer(nameof(TextId.RESOUCE_DOWNLOADING_CONFIRM));
        game.Answer(nameof(TextId.RESOUCE_DOWNLOADING_NOT_ENOUGH_STORAGE_SPACE));

        Assert.True(game.Stage.Device.HasQuit);
        // A download that went on in spite of the quitting would get ten more steps to leave its
        // file.
        game.Stage.Step(10);
        Assert.False(File.Exists(PathOf(IconFile)));
    }

    [Fact]
    public void Without_its_list_the_game_goes_to_the_title()
    {
        game.Server.Faults.Set(Fault.EmptyBody, "bundle/00.00.00/List", times: 5);
        Bundles.DownLoadAssetBundleListRequest("ALL");

        game.Answer("[00.00.00-200]");

        Assert.False(Bundles.IsDownLoadAssetBundleListEnd("ALL"));
    }

    void FetchList(string key)
    {
        // A list that a test has written itself is kept, as the one with the bad name is.
        if (!File.Exists(Path.Combine(content.Folder, "lists", $"Android{key}.json")))
            content.List(key);
        Bundles.DownLoadAssetBundleListRequest(key);
        game.Stage.StepUntil(() => Bundles.IsDownLoadAssetBundleListEnd(key));
    }

    /// <summary>The text in a bundle, if it can be had.</summary>
    string? Load(string path) => game.WaitFor<TextResource?>(done => ResourceLoader.Instance!.LoadCoroutine(path, true, done))?.Text;

    /// <summary>Downloads what is new and returns how many bundles that was.</summary>
    int Download()
    {
        var downloader = new AssetBundleDownloader("ALL");
        var run = game.Stage.Run(Download(downloader));
        game.Stage.StepUntil(() => run.IsDone);
        // A download that stopped halfway would have finished fewer bundles than it counted.
        Assert.Equal(downloader.GetDLCount(), downloader.GetFinishCount());
        return downloader.GetDLCount();
    }

    /// <summary>
    /// The order is fixed: the list must be there before MakeAttributeList can pick what is
    /// missing, and that choice gives the size to show and the bundles to fetch, two at a time.
    /// </summary>
    static IEnumerator<object?> Download(AssetBundleDownloader downloader)
    {
        yield return downloader.DownloadList();
        downloader.MakeAttributeList(isAll: false);
        yield return downloader.ShowDownloadSize();
        yield return downloader.DownloadByParallel(2);
    }

    string PathOf(string file) => Path.Combine(game.Stage.Device.DataFolder, file);
}
