using Game;
using Game.Data;
using Game.Data.Local;
using Game.Data.Model;
using Game.UI;
using MemberAccount = Game.Member.MemberAccount;

namespace Tests;

/// <summary>A player with an account and an empty database, at 1970-01-01 08:00:00 by the server's clock.</summary>
sealed class PlayerStage : IDisposable
{
    public PlayerStage()
    {
        var services = new SceneNode("services");
        services.AddComponent<LocalSaveDataManager>();
        services.AddComponent<DatabaseManager>();
        services.AddComponent<ServerSyncTime>().SyncWithTimeStamp(0);
        MemberAccount.Reset("7");
    }

    public TestStage Engine { get; } = new();

    public DatabaseUser Mine { get; } = DatabaseUser.CreateAsMember("7");

    public DataStorageWhenChangeScenePrefab OpenHome() => new SceneNode("home").AddComponent<DataStorageWhenChangeScenePrefab>();

    /// <summary>Loads the game's own data, and the player that it has for trying things out.</summary>
    public PlayerStage LoadSample()
    {
        Load<Unit>("data3");
        Load<CharaCommand>("data4");
        Load<PassiveSkill>("data5").ForEach(skill => skill.Expand());
        Load<Equipment>("data9");
        Load<EventStage>("data10");
        Load<FormationLvs>("data12");
        Load<Formation>("data13");
        Load<Item>("data16");
        Load<Levels>("data17");
        Load<MasekiBase>("data18");
        Load<QuestChapter>("data20");
        Load<QuestEpisode>("data21");
        Load<Game.Data.Model.Stage>("data23");
        Load<Phylons>("data25");
        Load<Event>("server/events");
        Load<EventDungeon>("server/event_dungeons");
        Load<RebirthConfig>("server/rebirth_config");
        UnitEquipCrossLinkData.CreateAndStore();
        Levels.GroupCurves();

        var player = RecordJson.Read<SamplePlayer>(Read("players/ready"));
        player.t_members.id = "7";
        Mine.Register(player.t_members);
        Mine.Register(player.t_member_stage);
        Mine.Register(player.t_member_cards);
        Mine.Register(player.t_member_eqs);
        Mine.Register(player.t_member_items);
        Mine.Register(player.t_member_formations);
        Mine.Register(player.t_member_decks);
        return this;
    }

    public void Dispose() => Engine.Dispose();

    static string Read(string name) => File.ReadAllText(Path.Combine(Game.Tests.Server.TestServer.BuiltContent, "master", name + ".json"));

    List<T> Load<T>(string name) where T : class, IModel
    {
        var rows = RecordJson.Read<MasterRows<T>>(Read(name)).master;
        Mine.Register(rows);
        return rows;
    }

    sealed class SamplePlayer
    {
        public Game.Data.Model.Member t_members = new();
        public MemberStage t_member_stage = new();
        public List<MemberCard> t_member_cards = [];
        public List<MemberEquip> t_member_eqs = [];
        public List<MemberItem> t_member_items = [];
        public List<MemberFormation> t_member_formations = [];
        public List<MemberDeck> t_member_decks = [];
    }
}
