using Game.Battle;

namespace Battles;

/// <summary>The game's own data and a player without anything, for battles that nobody sees.</summary>
public sealed class BattleWorld : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("korvid-battles-");
    readonly Engine.Stage stage;

    /// <param name="content">What the content builder made.</param>
    public BattleWorld(string content)
    {
        stage = new Engine.Stage(new HeadlessDevice(folder.FullName), new FolderStore(Path.Combine(content, "builtin"), Path.Combine(content, "builtin.txt")));
        var services = new SceneNode("services");
        services.AddComponent<LocalSaveDataManager>();
        services.AddComponent<DatabaseManager>();
        MemberAccount.Reset("7");
        LoadMaster(stage, content);
    }

    /// <summary>Puts the game's own data into the database, as its start does.</summary>
    public static void LoadMaster(Engine.Stage stage, string content)
    {
        foreach (var table in MasterTables.All)
        {
            var rows = table.Read(File.ReadAllBytes(Path.Combine(content, "master", $"data{table.Id}.json")));
            while (!rows.IsDone)
                stage.Step(1.0 / 60);
            rows.Result!();
        }
    }

    /// <summary>The stage's battle, with a party as strong as it asks for.</summary>
    public BattleData Prepare(StagePower stage, int guest = 0)
    {
        var party = Party.Make(stage.Level, stage.Evolutions, stage.BuildUp, guest: guest);
        if (stage.Type == BattleData.StageType.Arena)
            return BattleData.Read(MakeArena(stage, party));
        var data = BattleData.Make(long.Parse(stage.Id), stage.Type);
        data.Replace.t_member_cards = party;
        return data;
    }

    // The opponent has the same units, but nothing to wear.
    static BattleSetup MakeArena(StagePower stage, List<MemberCard> party)
    {
        var formation = new MemberFormation { m_formation_id = 1, lv = 1 };
        var wave = new BattleReady.Wave { clear_type = 1, e_member_cards = Party.Make(stage.Level, stage.Evolutions, buildUp: 0, first: 11), e_member_formation = formation };
        return new BattleSetup
        {
            t_member_cards = party, t_member_formation = formation, battle = { stage_id = long.Parse(stage.Id), category = (int)stage.Type, waves = [wave] },
        };
    }

    public void Dispose()
    {
        stage.Dispose();
        folder.Delete(recursive: true);
    }
}
