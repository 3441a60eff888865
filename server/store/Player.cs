/*
 * Gathers a player's records in memory, one table for each kind. The constructor makes the tables
 * through Table, which also enters them into a list. Code that wants a certain kind uses the typed
 * properties, while code that treats all kinds alike, such as NewPlayers.Copy, goes through
 * Tables; both lead to the same objects. Member and PreMember are short ways to the one record in
 * their tables, and need it to be there.
 */
using System.Text.Json.Serialization.Metadata;

namespace Server.Store;

/// <summary>All records of one player.</summary>
sealed class Player
{
    /// <summary>
    /// In the order in which the constructor makes the tables; Copy fills them in this order, too.
    /// </summary>
    readonly List<IRecordTable> tables = [];

    /// <summary>
    /// The kinds are more than labels: answers carry the records under them, and the files for new
    /// players use them as property names. Copy passes over a kind that it doesn't find, so a kind
    /// renamed only here would leave its table empty without an error.
    /// </summary>
    public Player(long id)
    {
        Id = id;
        Members = Table<Member>("t_members", RecordShape.Single);
        Accounts = Table<MemberAccount>("t_member_accounts", RecordShape.Single);
        PreMembers = Table<PreMember>("t_pre_member");
        Cards = Table<Card>("t_member_cards", RecordShape.Numbered);
        Rebirths = Table<CardRebirth>("t_member_card_rebirth", RecordShape.Numbered);
        Items = Table<Item>("t_member_items");
        Equips = Table<Equip>("t_member_eqs");
        SoulEquips = Table<SoulEquip>("t_member_soul_eqs");
        // Kept by deck_no, whereas DeckEquips are kept by t_member_deck_id: the key of one doesn't
        // find the other.
        Decks = Table<Deck>("t_member_decks");
        DeckEquips = Table<DeckEquip>("t_member_deck_eqs");
        Formations = Table<Formation>("t_member_formations");
        // Four tables hold StageProgress. Each has its own kind, so equal ids in two of them don't
        // clash.
        MainStage = Table<StageProgress>("t_member_stage", RecordShape.Single);
        HardStages = Table<StageProgress>("t_member_stage_hard");
        SubStages = Table<StageProgress>("t_member_stage_subs");
        HardSubStages = Table<StageProgress>("t_member_stage_sub_hards");
        EventStages = Table<EventStageProgress>("t_member_event_stages");
        SkipStages = Table<SkipStage>("t_member_skip_stage");
        SeenStories = Table<SeenStory>("t_member_story");
        Stars = Table<StageStars>("t_member_stage_missions");
        StarRewards = Table<StarReward>("t_member_stage_mission_rewards");
        DailyMissions = Table<Mission>("t_member_mission_dailies");
        TotalMissions = Table<Mission>("t_member_mission_totals");
        Presents = Table<Present>("t_member_presents");
        Activations = Table<ItemActivation>("t_member_item_activations");
        Explorations = Table<Exploration>("exploration", RecordShape.Single);
        ArenaResults = Table<ArenaResult>("t_member_arena_results", RecordShape.Single);
        ArenaProgress = Table<ArenaProgress>("t_member_arena_progress");
        DeckAces = Table<DeckAce>("t_member_deck_ace");
        WorldBossStandings = Table<WorldBossStanding>("world_boss_member", RecordShape.Single);
        // The key joins the boss and battle_count, so several battles with one boss can stand side
        // by side, as 7_1 and 7_2.
        PastWorldBosses = Table<WorldBossStanding>("past_world_bosses", RecordShape.Hidden);
        WorldBossDecks = Table<WorldBossDeck>("world_boss_deck");
        WorldBossEquips = Table<DeckEquip>("t_member_deck_worldboss_eqs");
        Relations = Table<Relation>("relations", RecordShape.Hidden);
        Counters = Table<Counter>("counters", RecordShape.Hidden);
        // The key of a RunningBattle is the same for all, so there is room for one battle only.
        Battles = Table<RunningBattle>("battle", RecordShape.Hidden);
        LastFights = Table<LastFight>("last_fight", RecordShape.Hidden);
        RankedParties = Table<RankedParty>("ranked_parties", RecordShape.Hidden);
        Passes = Table<Pass>("passes", RecordShape.Hidden);
        PastArenas = Table<PastArena>("past_arenas", RecordShape.Hidden);
        UnseenResults = Table<UnseenResult>("unseen_draw", RecordShape.Hidden);
        AutoSale = Table<AutoSaleConfig>("auto_sale_config", RecordShape.Single);
    }

    public long Id { get; }

    public RecordTable<Member> Members { get; }
    public RecordTable<MemberAccount> Accounts { get; }
    public RecordTable<PreMember> PreMembers { get; }
    public RecordTable<Card> Cards { get; }
    public RecordTable<CardRebirth> Rebirths { get; }
    public RecordTable<Item> Items { get; }
    public RecordTable<Equip> Equips { get; }
    public RecordTable<SoulEquip> SoulEquips { get; }
    public RecordTable<Deck> Decks { get; }
    public RecordTable<DeckEquip> DeckEquips { get; }
    public RecordTable<Formation> Formations { get; }
    public RecordTable<StageProgress> MainStage { get; }
    public RecordTable<StageProgress> HardStages { get; }
    public RecordTable<StageProgress> SubStages { get; }
    public RecordTable<StageProgress> HardSubStages { get; }
    public RecordTable<EventStageProgress> EventStages { get; }
    public RecordTable<SkipStage> SkipStages { get; }
    public RecordTable<SeenStory> SeenStories { get; }
    public RecordTable<StageStars> Stars { get; }
    public RecordTable<StarReward> StarRewards { get; }
    public RecordTable<Mission> DailyMissions { get; }
    public RecordTable<Mission> TotalMissions { get; }
    public RecordTable<Present> Presents { get; }
    public RecordTable<ItemActivation> Activations { get; }
    public RecordTable<AutoSaleConfig> AutoSale { get; }
    /// <summary>
    /// Made with the Hidden shape, like the tables that the server keeps for itself.
    /// </summary>
    public RecordTable<Pass> Passes { get; }
    public RecordTable<Exploration> Explorations { get; }
    public RecordTable<ArenaResult> ArenaResults { get; }
    public RecordTable<ArenaProgress> ArenaProgress { get; }
    public RecordTable<DeckAce> DeckAces { get; }
    public RecordTable<WorldBossStanding> WorldBossStandings { get; }
    public RecordTable<WorldBossDeck> WorldBossDecks { get; }
    public RecordTable<DeckEquip> WorldBossEquips { get; }

    // What the server notes for itself.
    public RecordTable<Relation> Relations { get; }
    public RecordTable<Counter> Counters { get; }
    public RecordTable<RunningBattle> Battles { get; }
    public RecordTable<UnseenResult> UnseenResults { get; }
    public RecordTable<LastFight> LastFights { get; }
    public RecordTable<RankedParty> RankedParties { get; }
    public RecordTable<PastArena> PastArenas { get; }
    public RecordTable<WorldBossStanding> PastWorldBosses { get; }

    /// <summary>
    /// Only is null while the table is empty, which is why Fill asks Members.Only and not this
    /// until the record is in.
    /// </summary>
    public Member Member => Members.Only!;
    /// <summary>
    /// The table has the default List shape, yet one record is expected; Fill puts it in under the
    /// player's id.
    /// </summary>
    public PreMember PreMember => PreMembers.Only!;

    /// <summary>Soul equipment takes places in the armoury, too.</summary>
    public int Pieces => Equips.All.Count + SoulEquips.All.Count;

    public IReadOnlyList<IRecordTable> Tables => tables;

    /// <summary>
    /// A table made in another way would be missing from Tables, and so from the work done on all
    /// kinds alike.
    /// </summary>
    RecordTable<T> Table<T>(string kind, RecordShape shape = RecordShape.List) where T : class, IRecord
    {
        // GetTypeInfo gives null for a type that RecordJson doesn't know, so a new type of record
        // has to be made known there as well.
        var type = (JsonTypeInfo<T>)RecordJson.Default.GetTypeInfo(typeof(T))!;
        var table = new RecordTable<T>(kind, type, shape);
        tables.Add(table);
        return table;
    }
}
