namespace Game.Net.Api;

// Every kind of record that answers bring, and what can be done with them beside storing.
public abstract partial class ApiResponse
{
    // The player
    public static readonly Records<Data.Model.Member> Members = new("t_members");
    public static readonly Records<PreMember> PreMembers = new("t_pre_member");
    public static readonly Records<Data.Model.MemberAccount> Accounts = new("t_member_accounts");
    public static readonly Records<MemberItem> Items = new("t_member_items");
    public static readonly Records<MemberItemActivation> ItemActivations = new("t_member_item_activations");
    public static readonly Records<MemberPresents> Presents = new("t_member_presents");
    public static readonly Records<MemberMissionTotals> TotalMissions = new("t_member_mission_totals");
    public static readonly Records<MemberMissionDailies> DailyMissions = new("t_member_mission_dailies");
    public static readonly Records<AutoSaleConfig> AutoSale = new("auto_sale_config");

    // Units and what they wear
    public static readonly Records<MemberCard> Cards = new("t_member_cards") { OwnerOf = card => card.t_member_id };
    public static readonly Records<MemberCardRebirth> Rebirths = new("t_member_card_rebirth") { OwnerOf = rebirth => rebirth.t_member_id };
    public static readonly Records<RebirthConfig> RebirthRules = new("rebirth_config");
    public static readonly Records<MemberEquip> Equips = new("t_member_eqs") { OwnerOf = equip => equip.t_member_id };
    public static readonly Records<MemberSoulEquip> SoulEquips = new("t_member_soul_eqs") { OwnerOf = equip => equip.t_member_id };
    public static readonly Records<SoulEquipConfig> SoulEquipRules = new("soul_eq_config");

    // Decks
    public static readonly Records<MemberDeck> Decks = new("t_member_decks");
    public static readonly Records<MemberDeckEquip> DeckEquips = new("t_member_deck_eqs");
    public static readonly Records<MemberDeckAce> DeckAces = new("t_member_deck_ace");
    public static readonly Records<MemberFormation> Formations = new("t_member_formations");
    public static readonly Records<MemberFormation> BattleFormations = new("t_member_formation");

    // Quests
    public static readonly Records<MemberStage> Stages = new("t_member_stage");
    public static readonly Records<MemberStageHard> HardStages = new("t_member_stage_hard");
    public static readonly Records<MemberStageSub> SubStages = new("t_member_stage_subs");
    public static readonly Records<MemberStageSubHard> HardSubStages = new("t_member_stage_sub_hards");
    public static readonly Records<MemberEventStage> EventStages = new("t_member_event_stages");
    public static readonly Records<MemberSkipStage> SkipStages = new("t_member_skip_stage");
    public static readonly Records<MemberStageMission> StageMissions = new("t_member_stage_missions");
    public static readonly Records<MemberStageMissionReward> StageMissionRewards = new("t_member_stage_mission_rewards");
    public static readonly Records<MemberStory> SeenStories = new("t_member_story");
    public static readonly Records<Data.Model.Story> Stories = new("m_stories");
    public static readonly Records<Event> Events = new("m_events");
    public static readonly Records<BattleReady> Battles = new("battle");

    // Other players
    public static readonly Records<MemberFriend> Friends = new("targets") { OwnerOf = friend => friend.GetKey() };

    // Shops and banners
    public static readonly Records<ShopItems> Products = new("m_shop_items");
    public static readonly Records<MemberBannerShop> ShopBanners = new("m_shop_banners");
    public static readonly Records<MemberBannerHome> HomeBanners = new("m_banners");
    public static readonly Records<MemberLoginBonus> LoginBonuses = new("login_bonus");
    public static readonly Records<MemberPassport> Passports = new("t_member_passport") { Choose = Held };
    public static readonly Records<MemberPassportPremium> PremiumPassports = new("t_member_passport_2") { Choose = Held };

    // The arena
    public static readonly Records<Arena> Arenas = new("m_arena");
    public static readonly Records<ArenaRank> ArenaRanks = new("m_arena_ranks");
    public static readonly Records<ArenaDefender> ArenaDefenders = new("t_arena_defenders");
    public static readonly Records<ArenaDefenderCard> ArenaDefenderCards = new("t_arena_defender_cards");
    public static readonly Records<MemberArenaResult> ArenaResults = new("t_member_arena_results");
    public static readonly Records<MemberArenaProgress> ArenaProgress = new("t_member_arena_progress");

    // The world boss
    public static readonly Records<MemberWorldBoss> WorldBossMembers = new("world_boss_member");
    public static readonly Records<MemberDeckWorldBoss> WorldBossDecks = new("world_boss_deck");
    public static readonly Records<MemberDeckEquip> WorldBossDeckEquips = new("t_member_deck_worldboss_eqs") { Choose = OfWorldBoss };
    public static readonly Records<MemberDeckEquip> WorldBossDeckEquip =
        new(WorldBossDeckEquips.Key) { Choose = saved => OfWorldBoss(saved).Take(1) };

    /// <summary>The lists show equipment that the answer brings as new until the player has looked at it. To be done before it is stored.</summary>
    public static readonly Change MarkEquips = MarkAsNew(Equips, isSoulEquip: false);
    public static readonly Change MarkSoulEquips = MarkAsNew(SoulEquips, isSoulEquip: true);

    /// <summary>Open pages show the new numbers of items at once.</summary>
    public static readonly Change ShowItems = _ => DataStorageWhenChangeScenePrefab.Instance?.Item.Reload();

    /// <summary>What the answer brings is the player's own, whomever it names.</summary>
    protected static Change Mine(params Change[] changes) =>
        writer => Apply(changes, writer with { Member = DatabaseUser.CreateAsMyAccount().GetMemberId() });

    /// <summary>What the answer brings goes to one member, whomever it names.</summary>
    protected static Change As(string memberId, params Change[] changes) => writer => Apply(changes, writer with { Member = memberId });

    /// <summary>Each record goes to the member whom it names itself.</summary>
    protected static Change ByOwner(params Change[] changes) => writer => Apply(changes, writer with { IsByOwner = true });

    /// <summary>The tutorial goes on where the server sees the player.</summary>
    protected static void KeepTutorialStep(RecordWriter writer)
    {
        if (PreMembers.In(writer).FirstOrDefault() is { } newcomer)
            MainTutorial.SetLatestStep(newcomer.state);
    }

    static void Apply(Change[] changes, RecordWriter writer)
    {
        foreach (var change in changes)
            change(writer);
    }

    static Change MarkAsNew<T>(Records<T> equips, bool isSoulEquip) where T : class, IModel => writer =>
    {
        foreach (var entry in writer.Replace)
        {
            var member = writer.MemberOf(entry);
            var ids = entry.Read<T>(equips.Key).Select(equip => equip.GetKey()).Where(id => member.GetOrNull<T>(id) == null);
            member.GetOrNull<EquipNewIdData>("0")?.AddId(isSoulEquip, ids);
        }
    };

    /// <summary>The server also sends a pass that the player doesn't have.</summary>
    static IEnumerable<T> Held<T>(List<T> passports) where T : Passport => passports.Where(passport => passport.days >= 0);

    /// <summary>A world boss is no deck of the player's list: its equipment is kept under a number that no deck has.</summary>
    static IEnumerable<MemberDeckEquip> OfWorldBoss(List<MemberDeckEquip> saved)
    {
        foreach (var equips in saved.Take(1))
            equips.t_member_deck_id = -1;
        return saved;
    }
}
