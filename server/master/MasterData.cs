/*
 * Gathers the server's master tables in one object, each built from the same content folder and
 * the name of its data. Callers go to a table by its property and look up records there. Tables
 * that hold a single record, and the level curves, are reached through Rebirth, SoulEquipment and
 * Curves instead of as tables. NameOf works across several tables to name a thing from its type
 * and id.
 */
namespace Server.Master;

/// <summary>The game's data as far as the server acts on it.</summary>
sealed class MasterData(string contentFolder)
{
    /// <summary>
    /// Private, because callers are meant to get the one record through Rebirth and not the table
    /// around it.
    /// </summary>
    readonly MasterTable<RebirthConfig> rebirth = new(contentFolder, "server/rebirth_config");
    readonly MasterTable<SoulEquipConfig> soulEquipment = new(contentFolder, "server/soul_equip_config");

    // What the client downloads as well.
    public MasterTable<Unit> Units { get; } = new(contentFolder, "data3");
    public MasterTable<Command> Commands { get; } = new(contentFolder, "data4");
    public MasterTable<Skill> Passives { get; } = new(contentFolder, "data5");
    /// <summary>
    /// The property has the name of its record type. In NameOf, Equipment.Find means this table,
    /// while ItemType.Equipment is a number.
    /// </summary>
    public MasterTable<Equipment> Equipment { get; } = new(contentFolder, "data9");
    public MasterTable<EventStage> EventStages { get; } = new(contentFolder, "data10");
    /// <summary>
    /// Stages and waves of events have tables apart from the ordinary ones, so an id must be looked
    /// up in the table of its own sort.
    /// </summary>
    public MasterTable<Wave> EventWaves { get; } = new(contentFolder, "data11");
    public MasterTable<FormationLevel> FormationLevels { get; } = new(contentFolder, "data12");
    public MasterTable<Thing> Things { get; } = new(contentFolder, "data14");
    public MasterTable<ItemKind> Items { get; } = new(contentFolder, "data16");
    public MasterTable<ManaStone> ManaStones { get; } = new(contentFolder, "data18");
    public MasterTable<Monster> Monsters { get; } = new(contentFolder, "data19");
    public MasterTable<StarMission> StarMissions { get; } = new(contentFolder, "data22");
    public MasterTable<Stage> Stages { get; } = new(contentFolder, "data23");
    public MasterTable<Wave> Waves { get; } = new(contentFolder, "data24");

    // What only the server knows.
    public MasterTable<GameEvent> Events { get; } = new(contentFolder, "server/events");
    /// <summary>
    /// Drops and LotteryPools are both tables of PrizePool, as the two mission tables are both of
    /// Mission, so the compiler won't notice if one is passed for the other.
    /// </summary>
    public MasterTable<PrizePool> Drops { get; } = new(contentFolder, "server/drops");
    public MasterTable<Lottery> Lotteries { get; } = new(contentFolder, "server/lotteries");
    public MasterTable<PrizePool> LotteryPools { get; } = new(contentFolder, "server/lottery_pools");
    public MasterTable<TutorialLottery> TutorialLottery { get; } = new(contentFolder, "server/tutorial_lottery");
    public MasterTable<Product> Products { get; } = new(contentFolder, "server/shop_items");
    public MasterTable<Mission> DailyMissions { get; } = new(contentFolder, "server/daily_missions");
    public MasterTable<Mission> TotalMissions { get; } = new(contentFolder, "server/total_missions");
    public MasterTable<LoginSheet> LoginSheets { get; } = new(contentFolder, "server/login_sheets");
    public MasterTable<HomeStory> HomeStories { get; } = new(contentFolder, "server/home_stories");
    public MasterTable<RarityRule> Rarities { get; } = new(contentFolder, "server/rarity_rules");
    public MasterTable<BuildUpRule> BuildUps { get; } = new(contentFolder, "server/build_up_rules");
    public MasterTable<ArenaRank> ArenaRanks { get; } = new(contentFolder, "server/arena_ranks");
    public MasterTable<ArenaDefender> ArenaDefenders { get; } = new(contentFolder, "server/arena_defenders");
    public MasterTable<ArenaDefenderCard> ArenaDefenderCards { get; } = new(contentFolder, "server/arena_defender_cards");
    public MasterTable<WorldBoss> WorldBosses { get; } = new(contentFolder, "server/world_bosses");
    public MasterTable<WorldBossRule> WorldBossRules { get; } = new(contentFolder, "server/world_boss_rules");
    public MasterTable<ExplorationPlace> ExplorationPlaces { get; } = new(contentFolder, "server/exploration_places");
    public MasterTable<Member> People { get; } = new(contentFolder, "server/people");

    /// <summary>
    /// Single throws unless the table has exactly one record, so a missing or second one shows up
    /// at the first use.
    /// </summary>
    public RebirthConfig Rebirth => rebirth.All.Single();
    public SoulEquipConfig SoulEquipment => soulEquipment.All.Single();

    // What it only passes on.
    public MasterTable<Row> Tips { get; } = new(contentFolder, "data15");
    /// <summary>
    /// The tables in this group share the type Row, where those above have record types with named
    /// fields.
    /// </summary>
    public MasterTable<Row> EventDungeons { get; } = new(contentFolder, "server/event_dungeons");
    public MasterTable<Row> Shops { get; } = new(contentFolder, "server/shops");
    public MasterTable<Row> Notices { get; } = new(contentFolder, "server/notices");
    public MasterTable<Row> Banners { get; } = new(contentFolder, "server/banners");
    public MasterTable<Row> ArenaAceBonuses { get; } = new(contentFolder, "server/arena_ace_bonuses");
    public MasterTable<Row> WorldBossCommands { get; } = new(contentFolder, "server/world_boss_commands");

    /// <summary>
    /// The table of levels is handed straight to Curves and can't be reached from outside. Curves
    /// sorts it by type and level when first asked, so a type that is missing from data17 fails
    /// only then, not while this object is built.
    /// </summary>
    public Curves Curves { get; } = new(new MasterTable<Level>(contentFolder, "data17"));

    /// <summary>
    /// The type picks the table, since the same id may occur in several: type 18 with id 7 looks
    /// among units, type 19 with id 7 among equipment. Every other type, such as 12 for mana, looks
    /// among the items. An id that isn't found gives empty text, never null.
    /// </summary>
    public string NameOf(int itemType, int id) => itemType switch
    {
        ItemType.Unit => Units.Find(id)?.name,
        ItemType.Equipment => Equipment.Find(id)?.name,
        _ => Items.Find(id)?.name,
    } ?? "";
}
