/*
 * Turns the YAML files of the game's data into one set of rows. Read hands a single Tables to
 * reader after reader and returns it at the end. Readers look things up among the rows added so
 * far, so the order of the steps is a rule: a file comes after those whose rows it names. File
 * opens one source, Folder a whole directory, and Rows copies plain lists straight into their
 * tables.
 */
using Game.Data;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Reads all files of the game's data, each after those that it speaks of.</summary>
sealed class Sources(Folders folders, Problems problems)
{
    readonly Tables tables = new();

    public Tables Read()
    {
        var balance = File("balance.yaml");
        Curves.Read(balance.Get("curves"), tables);
        Rows<Personal>("personalities.yaml");
        Rows<AI>("ai.yaml");
        Rows<Item>("items.yaml");
        Rows<Bgm>("music.yaml");
        Rows<Tips>("tips.yaml");

        var ranges = new Ranges(tables);
        ranges.Read(File("ranges.yaml"));
        var passives = new Passives(tables, ranges);
        var units = new Units(tables, new Commands(tables, ranges), passives, balance);
        // A unit's sort number counts the units read before it, so reading heroes first also
        // places them before the enemies.
        foreach (var hero in Folder("heroes"))
            units.ReadHero(hero);
        foreach (var enemy in File("enemies.yaml").Items)
            units.ReadEnemy(enemy);

        new Armoury(tables, passives).Read(File("equipment.yaml"));
        new Formations(tables).Read(File("formations.yaml"));
        var gimmicks = new Gimmicks(tables, units);
        gimmicks.Read(File("gimmicks.yaml"));

        var rewards = new Rewards(tables);
        var drops = new Drops(tables, rewards);
        drops.Read(File("drops.yaml"));
        ReadStages(units, gimmicks, rewards, drops, balance);
        return tables;
    }

    void ReadStages(Units units, Gimmicks gimmicks, Rewards rewards, Drops drops, Node balance)
    {
        var stages = new Stages(tables, new Waves(tables, units, gimmicks, balance), rewards, new Places(File("places.yaml")), drops, balance);
        var tutorial = File("tutorial.yaml");
        foreach (var unit in tutorial.List("units"))
            units.ReadLike(unit);
        foreach (var stage in tutorial.List("stages"))
            stages.ReadTutorial(stage);
        foreach (var chapter in Folder("chapters"))
            stages.ReadChapter(chapter);
        foreach (var dungeon in Folder("events"))
            stages.ReadEvent(dungeon);
        // Has to follow the chapters, since the number of rewards comes from the stages already in
        // the tables.
        Stars.Read(File("stars.yaml"), tables, rewards);
    }

    /// <summary>Rows that stand in their file as they are, after the values that most of them share.</summary>
    void Rows<T>(string name) where T : class, IModel, new()
    {
        // The group's shared values are filled in first and the row's own second, so a row can
        // override its group.
        foreach (var group in File(name).Items)
            foreach (var source in group.List("rows"))
                tables.Add(Row.Fill(Row.Fill(new T(), group, "rows"), source), source);
    }

    Node File(string name) => Node.Read(folders.Source($"master/{name}"), $"content/master/{name}", problems);

    /// <summary>
    /// Ordinal order compares names character by character: 10.yaml comes before 2.yaml. Stages
    /// links each chapter to the one read before it, so file names decide the order of the story.
    /// </summary>
    IEnumerable<Node> Folder(string name) => Directory.GetFiles(folders.Source($"master/{name}"), "*.yaml")
        .Order(StringComparer.Ordinal)
        .Select(path => File($"{name}/{Path.GetFileName(path)}"));
}
