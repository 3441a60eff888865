/*
 * Checks SceneResourcePreload, which brings master data, the player's cards and bundles up to date
 * before the game goes on. The constructor fills a server with all of these and registers a
 * player. Tests then preload once, restart, and block paths with faults, so that a second run can
 * only succeed with what is on the disk. Runs that cannot succeed must end at the title scene.
 */
using Game.Assets;
using Game.Net;
using Game.UI;
using Game.UI.Screens.Title;
using Server.Http;

namespace Tests;

public sealed class PreloadTests : IDisposable
{
    /// <summary>
    /// More faults than a test uses up, so a path stays blocked for the rest of it.
    /// </summary>
    const int Forever = 1000;
    const string NewerTables = """{"error_cd":0,"data":{"extra":{"update_type":1,"version":"20990101000000","file_names":[]}}}""";

    readonly BundleContent content = new();
    readonly TestGame game;

    public PreloadTests()
    {
        content.AddMasterData();
        content.Put("ui/icons/lamp", "lamp");
        content.Put("ui/icons/horn", "horn");
        content.List("ALL");
        game = new TestGame(content: content.Folder);
        // The player is registered first, because the preload also fetches that player's cards.
        Assert.True(game.WaitFor<bool>(TemporaryRegistration.Execute));
    }

    public void Dispose()
    {
        game.Dispose();
        content.Dispose();
    }

    [Fact]
    public void Only_what_has_changed_is_downloaded()
    {
        Load();
        Assert.Equal("獎章", NameOf(1601));
        Assert.NotEmpty(DatabaseUser.CreateAsMyAccount().GetAll<MemberCard>());

        game.Restart();
        // Table files and bundles of the interface get no answer now, so this run has to make do
        // with what the first one saved.
        game.Server.Faults.Set(Fault.NoAnswer, "master/", Forever);
        game.Server.Faults.Set(Fault.NoAnswer, "bundle/01.00.00/Android/ui", Forever);
        Load();
        Assert.NotEmpty(Levels.GetExpTbl(LevelsType.UnitExp));

        content.ChangeMasterData(MasterDataFile.M_ITEMS, "獎章", "大獎章");
        content.Put("ui/icons/lamp", "brighter lamp");
        content.List("ALL");
        game.RestartServer();
        game.Restart();
        // The table files stay blocked although an item has changed. Its new name must therefore
        // arrive by another request than one for a whole table.
        game.Server.Faults.Set(Fault.NoAnswer, "master/", Forever);
        // Only the horn is blocked, as the lamp has to be fetched again.
        game.Server.Faults.Set(Fault.NoAnswer, "bundle/01.00.00/Android/ui/icons/horn", Forever);
        Load();
        Assert.Equal("大獎章", NameOf(1601));
        Assert.Equal("brighter lamp", game.WaitFor<TextResource?>(done => ResourceLoader.Instance!.LoadCoroutine("UI/Icons/Lamp", true, done))!.Text);
    }

    [Fact]
    public void A_damaged_table_is_asked_for_anew()
    {
        Load();
        game.Restart();
        // The file is damaged after the restart, so the table already loaded does not hide it.
        File.WriteAllText(MasterDataFile.GetFilePath(MasterDataFile.M_ITEMS), "zeros");

        Load();

        Assert.Equal("獎章", NameOf(1601));
    }

    [Fact]
    public void All_bundles_can_be_fetched_once_more()
    {
        Load();
        var file = Path.Combine(game.Stage.Device.DataFolder, "GameData/ui/ui_icons_lamp");
        // This local hides the field of the same name and holds the bytes of the good file.
        var content = File.ReadAllBytes(file);
        File.WriteAllText(file, "zeros");

        // The list has not changed since the first run. isAllDownload has the lamp fetched all the
        // same, which replaces the damaged file.
        game.WaitFor<bool>(done => SceneResourcePreload.Run(() => done(true), isAllDownload: true));

        Assert.Equal(content, File.ReadAllBytes(file));
    }

    /// <summary>
    /// The cases are an update that never ends, a table without content, a table without rows and
    /// an error code instead of cards.
    /// </summary>
    [Theory]
    [InlineData("masterj/update_list", NewerTables)]    // always another update
    [InlineData("master/data3.json", "")]
    [InlineData("master/data3.json", """{"master":[]}""")]
    [InlineData("mycardj/index", """{"error_cd":1}""")]
    public void What_can_not_be_had_ends_at_the_title(string path, string answer)
    {
        game.Server.Faults.Set(Fault.Body(answer), path, Forever);
        // The callback means success, so reaching it fails the test.
        SceneResourcePreload.Run(() => Assert.Fail("The game goes on."));

        game.Answer(nameof(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED));

        game.Stage.StepUntil(() => SceneLoader.Instance!.IsSceneName(SceneList.TITLE));
        Assert.False(FullScreenProgressDisplay.IsRunning);
    }

    static string? NameOf(int item) => DatabaseUser.CreateAsMyAccount().GetOrNull<Item>(item)?.name;

    /// <summary>
    /// Run reports only that it has ended. The callback turns this into a value that WaitFor can
    /// step towards.
    /// </summary>
    void Load() => game.WaitFor<bool>(done => SceneResourcePreload.Run(() => done(true)));
}
