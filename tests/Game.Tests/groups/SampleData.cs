/*
 * Fills the database with built content for tests that need real records instead of a few made by
 * hand. LoadMaster reads the game's tables and LoadPlayer the sample player; both go through Read
 * and register under the current account, so the services and MemberAccount must be set up first,
 * as PlayerStage does. A file that has not been built ends the test with an exception from
 * File.ReadAllText.
 */
using Stage = Game.Data.Model.Stage;

namespace Tests;

/// <summary>The game's own data, as the content builder made it, and the player that it has for trying things out.</summary>
static class SampleData
{
    public static void LoadMaster()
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
        Load<Stage>("data23");
        Load<Event>("server/events");
        Load<EventDungeon>("server/event_dungeons");
        // The curves are grouped from the Levels rows, so this has to follow their loading.
        Levels.GroupCurves();
    }

    public static void LoadPlayer()
    {
        var player = RecordJson.Read<Player>(Read("players/ready"));
        var mine = DatabaseUser.CreateAsMyAccount();
        // The record takes the current account's id before it is registered; otherwise a lookup by
        // that id would miss it.
        player.t_members.id = mine.GetMemberId();
        mine.Register(player.t_members);
        mine.Register(player.t_member_stage);
        mine.Register(player.t_member_cards);
        mine.Register(player.t_member_eqs);
        mine.Register(player.t_member_items);
        mine.Register(player.t_member_formations);
        mine.Register(player.t_member_decks);
    }

    static List<T> Load<T>(string name) where T : class, IModel
    {
        var rows = RecordJson.Read<MasterRows<T>>(Read(name)).master;
        DatabaseUser.CreateAsMyAccount().Register(rows);
        return rows;
    }

    static string Read(string name) => File.ReadAllText(Path.Combine(BuiltContent.Folder, "master", name + ".json"));

    sealed class Player
    {
        public Member t_members = new();
        public MemberStage t_member_stage = new();
        public List<MemberCard> t_member_cards = [];
        public List<MemberEquip> t_member_eqs = [];
        public List<MemberItem> t_member_items = [];
        public List<MemberFormation> t_member_formations = [];
        public List<MemberDeck> t_member_decks = [];
    }
}
