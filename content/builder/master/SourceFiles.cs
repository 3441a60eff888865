/*
 * Reads the YAML sources into one shared Tables object and renders the starting players. Read
 * fixes the order, because later readers look up rows and names that earlier ones added, and it
 * passes the same Ranges, Units, Rewards and Drops objects along so that they share what they have
 * learned. Mistakes collect in problems while reading goes on, so the caller must check them
 * before using the result.
 */
using Builder.Sound;
using Game.Data;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Reads all files of the game's data, each after those that it speaks of.</summary>
sealed class SourceFiles(Folders folders, Problems problems)
{
    /// <summary>Those that the server can begin with.</summary>
    public static readonly string[] Players = ["new", "ready", "master"];

    /// <summary>
    /// One set of tables for the object's life: Read is meant to be called once, as a second call
    /// would add the rows again.
    /// </summary>
    readonly Tables tables = new();

    /// <summary>What they own, as the file that the server copies.</summary>
    public Dictionary<string, string> StartingPlayers { get; } = [];

    /// <summary>
    /// Broken YAML ends the reading at once with a SourceException; other mistakes reported through
    /// a node only add to problems and leave a fallback value.
    /// </summary>
    public Tables Read()
    {
        var balance = File("balance.yaml");
        Curves.Read(balance.Get("curves"), tables);
        Rows<Personal>("personalities.yaml");
        Rows<AI>("ai.yaml");
        Rows<Item>("items.yaml");
        // An item without a picture number of its own uses its id: item 7 with pic_id 0 gets
        // picture 7.
        foreach (var item in tables.All<Item>())
            (item.sort, item.pic_id) = (item.id, item.pic_id == 0 ? item.id : item.pic_id);
        ReadMusic();
        Rows<Tips>("tips.yaml");
        Chains.Read(File("chains.yaml"), tables);

        // Passives and commands get this same object. With one each, both would number their
        // pictures from 1 and the ids would clash.
        var ranges = new Ranges(tables);
        ranges.Read(File("ranges.yaml"));
        var passives = new Passives(tables, ranges);
        var units = new Units(tables, new Commands(tables, ranges), passives, balance);
        foreach (var hero in Folder("heroes"))
            units.ReadHero(hero);
        foreach (var enemy in File("enemies.yaml").Items)
            units.ReadEnemy(enemy);

        new Armoury(tables).Read(File("equipment.yaml"));
        new Formations(tables).Read(File("formations.yaml"));
        // Comes after the units because a gimmick may bring one of its own, read through units.
        // Waves later receives this object with its signs already filled.
        var gimmicks = new Gimmicks(tables, units);
        gimmicks.Read(File("gimmicks.yaml"));

        // Rewards learns its names once, at its first Read, from items, equipment and units. It
        // must not be used before those are in the tables, and units added after that first use
        // stay unknown to it.
        var rewards = new Rewards(tables);
        var drops = new Drops(tables, rewards);
        drops.Read(File("drops.yaml"));
        var places = new Places(File("places.yaml"));
        ReadStories(units, places);
        ReadStages(new Stages(tables, new Waves(tables, units, gimmicks, balance), rewards, places, drops, balance), units);
        Stars.Read(File("stars.yaml"), tables, rewards);
        ReadServices(units, rewards, drops, places);
        // Players come last, when the tables hold everything that the other sources add.
        foreach (var player in Players)
            StartingPlayers[player] = new PlayerFile(tables, units, rewards).Read(File($"players/{player}.yaml"));
        return tables;
    }

    void ReadMusic()
    {
        foreach (var (number, piece) in SoundTable.Read(folders, problems).Get("music").Entries)
        {
            // A piece that doesn't loop gets -1 for both start and end.
            var (start, end) = new Timeline(Score.Load(folders, piece.Text)).Loop ?? (-1, -1);
            tables.Add(new Bgm { id = number.Number, name = piece.Text, loop_start_pos = start, loop_end_pos = end }, number);
        }
    }

    /// <summary>The number with which a story's file begins.</summary>
    public static IEnumerable<string> StoryNumbers(Folders folders) =>
        Directory.GetFiles(folders.Source("stories"), "*.yaml").Select(StoryNumber).Order(StringComparer.Ordinal);

    /// <summary>
    /// "11-arrival.yaml" gives "11". The hyphen is needed: without it the whole name, extension
    /// included, would be the number.
    /// </summary>
    static string StoryNumber(string path) => Path.GetFileName(path).Split('-')[0];

    void ReadStories(Units units, Places places)
    {
        var stories = new Stories(tables, units, places);
        // The second argument is the name shown in messages, which leads from the content folder
        // and not from the full path.
        foreach (var path in Directory.GetFiles(folders.Source("stories"), "*.yaml"))
            stories.Read(StoryNumber(path), Node.Read(path, $"content/stories/{Path.GetFileName(path)}", problems));
    }

    void ReadStages(Stages stages, Units units)
    {
        // The tutorial's units are read before its stages, and both before the chapters and
        // events.
        var tutorial = File("tutorial.yaml");
        foreach (var unit in tutorial.List("units"))
            units.ReadLike(unit);
        foreach (var stage in tutorial.List("stages"))
            stages.ReadTutorial(stage);
        foreach (var chapter in Folder("chapters"))
            stages.ReadChapter(chapter);
        foreach (var dungeon in Folder("events"))
            stages.ReadEvent(dungeon);
    }

    void ReadServices(Units units, Rewards rewards, Drops drops, Places places)
    {
        new Rules(tables).Read(File("server/rules.yaml"));
        Rows<Notice>("server/notices.yaml");
        Rows<MemberBannerHome>("server/banners.yaml");
        var services = new Services(tables, units, rewards, drops);
        services.ReadLotteries(File("server/lotteries.yaml"));
        services.ReadShops(File("server/shops.yaml"));
        services.ReadMissions(File("server/missions.yaml"));
        services.ReadHomeStories(File("server/home-stories.yaml"));
        services.ReadLoginSheets(File("server/login.yaml"));
        services.ReadExploration(File("server/exploration.yaml"), places);
        // The tutorial's file is parsed a second time here. A mistake found both times is still
        // told once, because Problems keeps a set.
        services.ReadTutorialLottery(File("tutorial.yaml").Get("lottery"));
        new WorldBosses(tables, units, drops, rewards).Read(File("server/world-boss.yaml"));
        var rivals = new Rivals(tables, rewards);
        rivals.ReadPeople(File("server/people.yaml"));
        rivals.ReadArena(File("server/arena.yaml"));
    }

    /// <summary>Rows that stand in their file as they are, after the values that most of them share.</summary>
    void Rows<T>(string name) where T : class, IModel, new()
    {
        // The group's columns are filled first and the row's own second, so the row wins. A group
        // with "type: 1" and the rows "id: 1" and "id: 2, type: 3" gives the types 1 and 3. A
        // group without rows adds nothing.
        foreach (var group in File(name).Items)
            foreach (var source in group.List("rows"))
                tables.Add(Row.Fill(Row.Fill(new T(), group, "rows"), source), source);
    }

    Node File(string name) => Node.Read(folders.Source($"master/{name}"), $"content/master/{name}", problems);

    /// <summary>
    /// Sorted by character code, so the order in which rows are added doesn't hang on the file
    /// system. A name beginning with "10" comes before one beginning with "2".
    /// </summary>
    IEnumerable<Node> Folder(string name) => Directory.GetFiles(folders.Source($"master/{name}"), "*.yaml")
        .Order(StringComparer.Ordinal)
        .Select(path => File($"{name}/{Path.GetFileName(path)}"));
}
