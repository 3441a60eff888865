/*
 * Turns the YAML sources into JSON files for the server, the download and the game's built-in
 * data. Make lets SourceFiles fill one Tables object, checks the references between rows, stops if
 * any problem was collected, and only then writes. Outputs names the same files beforehand through
 * TableFiles, PlayerFile and StoryFile, which Make uses too, so a path is changed in one place for
 * both.
 */
using Builder.Sound;
using Game.Data;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Makes the numbered tables that the server reads and the game downloads, out of content/master.</summary>
public sealed class MasterData(Folders folders) : Step
{
    /// <summary>What the server alone reads.</summary>
    static readonly (string Name, Type Type)[] Served =
    [
        ("events", typeof(Event)), ("event_dungeons", typeof(EventDungeon)), ("drops", typeof(DropTable)),
        ("lotteries", typeof(Gachas)), ("lottery_pools", typeof(LotteryPool)), ("tutorial_lottery", typeof(TutorialLottery)),
        ("shops", typeof(ShopBanner)), ("shop_items", typeof(ShopItems)),
        ("daily_missions", typeof(MemberMissionDailies)), ("total_missions", typeof(MemberMissionTotals)),
        ("login_sheets", typeof(LoginSheet)), ("home_stories", typeof(HomeStory)), ("notices", typeof(Notice)), ("banners", typeof(MemberBannerHome)),
        ("exploration_places", typeof(ExplorationPlace)), ("people", typeof(Game.Data.Model.Member)),
        ("arena_ranks", typeof(ArenaRank)), ("arena_ace_bonuses", typeof(ArenaAceBonus)),
        ("arena_defenders", typeof(ArenaDefender)), ("arena_defender_cards", typeof(ArenaDefenderCard)),
        ("world_bosses", typeof(WorldBossData)), ("world_boss_commands", typeof(WorldBossCommand)),
        ("world_boss_rules", typeof(WorldBossRule)),
        ("rarity_rules", typeof(RarityRule)), ("build_up_rules", typeof(BuildUpRule)),
        ("rebirth_config", typeof(RebirthConfig)), ("soul_equip_config", typeof(SoulEquipConfig)),
    ];

    /// <summary>Tables that the game brings along.</summary>
    static readonly (string Path, Type Type)[] BuiltIn =
    [
        ("TextData/Dummy/chain_master", typeof(Chain)), ("TextData/DB/Master/m_help_tips", typeof(Tips)),
        ("Sound/Bgm/bgm_master", typeof(Bgm)),
    ];

    /// <summary>These are told before the first connection, so they belong to the game itself.</summary>
    static readonly string[] BuiltInStories = ["11", "12", "13", "14"];

    /// <summary>
    /// Taken from the file names alone, so Outputs can list the story files before any story is
    /// parsed. Make names its files by story_no instead, so the two agree only while a row's
    /// story_no equals the number in its file name.
    /// </summary>
    readonly IReadOnlyList<string> stories = [.. SourceFiles.StoryNumbers(folders)];

    public override IReadOnlyList<string> Outputs =>
    [
        .. TableFiles.Select(table => table.File),
        .. SourceFiles.Players.Select(PlayerFile),
        .. stories.Select(StoryFile),
    ];

    /// <summary>
    /// Besides the content, the builder's own code and the row types are listed, because the
    /// written JSON depends on them as well.
    /// </summary>
    public override IReadOnlyList<string> Sources => ["master", "stories", SoundTable.Path, Score.Folder, "builder/master", "builder/sound/music", "../game/data"];

    public override void Make(Folders folders)
    {
        var problems = new Problems();
        // SourceFiles adds its mistakes to this same Problems object, which is why the check below
        // sees them.
        var sources = new SourceFiles(folders, problems);
        var tables = sources.Read();
        tables.CheckReferences();
        // Has to stand after the reference check and before the first write: mistakes from both
        // reading and checking then appear in one message, and no file is written from faulty
        // tables.
        problems.ThrowIfAny();

        foreach (var (file, type) in TableFiles)
            File.WriteAllText(folders.Output(file), tables.ToJson(type));
        // StartingPlayers is filled by sources.Read, so it would be empty if that had not run.
        foreach (var (name, player) in sources.StartingPlayers)
            File.WriteAllText(folders.Output(PlayerFile(name)), player);
        foreach (var story in tables.All<Story>())
            File.WriteAllText(folders.Output(StoryFile(story.story_no)), ToJson(story));
    }

    /// <summary>Every table with its file below the build folder.</summary>
    public static IEnumerable<(string File, Type Type)> TableFiles =>
    [
        .. MasterTables.All.Select(table => ($"master/data{table.Id}.json", table.RowType)),
        .. Served.Select(table => ($"master/server/{table.Name}.json", table.Type)),
        .. BuiltIn.Select(table => ($"builtin/{table.Path}.json", table.Type)),
    ];

    static string PlayerFile(string name) => $"master/players/{name}.json";

    /// <summary>
    /// Story "11" goes to builtin/TextData/Tutorial/story_no_11.json, whereas a number outside
    /// BuiltInStories, such as "101", goes to master/stories/101.json.
    /// </summary>
    static string StoryFile(string number) => BuiltInStories.Contains(number)
        ? $"builtin/TextData/Tutorial/story_no_{number}.json"
        : $"master/stories/{number}.json";

    // A story that the game brings along has the form of the server's answer.
    static string ToJson(Story story) => BuiltInStories.Contains(story.story_no)
        ? $"{{\"data\":{{\"replace\":[{{\"t_member_id\":\"0\",\"m_stories\":{RecordJson.Write(story)}}}]}}}}"
        : RecordJson.Write(story);
}
