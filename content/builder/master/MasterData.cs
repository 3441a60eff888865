using Game.Data.Model;

namespace Builder.Master;

/// <summary>Makes the numbered tables that the server reads and the game downloads, out of content/master.</summary>
public sealed class MasterData : Step
{
    public static readonly (int Id, Type Type)[] Numbered =
    [
        (1, typeof(Personal)), (2, typeof(AI)), (3, typeof(Unit)), (4, typeof(CharaCommand)), (5, typeof(PassiveSkill)),
        (6, typeof(UISkillRange)), (7, typeof(CharaCommandRange)), (9, typeof(Equipment)), (10, typeof(EventStage)),
        (11, typeof(EventWaveMap)), (12, typeof(FormationLvs)), (13, typeof(Formation)), (14, typeof(Gimmick)), (15, typeof(Tips)),
        (16, typeof(Item)), (17, typeof(Levels)), (18, typeof(MasekiBase)), (19, typeof(Monster)), (20, typeof(QuestChapter)),
        (21, typeof(QuestEpisode)), (22, typeof(QuestStageMission)), (23, typeof(Stage)), (24, typeof(WaveMap)), (25, typeof(Phylons)),
    ];

    public override IReadOnlyList<string> Outputs => [.. Numbered.Select(table => $"master/data{table.Id}.json")];

    public override IReadOnlyList<string> Sources => ["master", "stories", "builder/master", "../game/data"];

    public override void Make(Folders folders)
    {
        var problems = new Problems();
        var tables = new Sources(folders, problems).Read();
        tables.CheckReferences();
        problems.ThrowIfAny();
        foreach (var (id, type) in Numbered)
            tables.Write(type, folders.Output($"master/data{id}.json"));
    }
}
