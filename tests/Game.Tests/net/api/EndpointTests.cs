/*
 * Sends one request to each listed endpoint and checks two things: the exact text of the request
 * and the client tables that its answer fills. The server gives all of them the same body, with a
 * record for every key in Keys, so an endpoint that reads too much shows up as clearly as one that
 * reads too little. Split turns the expected tables of a row into sorted texts, and Stored makes
 * the same kind of texts from DatabaseManager. The loop over Endpoints clears the state, prepares,
 * asks and compares, row by row.
 */
using System.Collections;
using System.Reflection;
using Game.Net.Api.App;

namespace Game.Net.Api;

/// <summary>What every endpoint sends, and which records of one and the same answer it stores for whom.</summary>
public class EndpointTests
{
    /// <summary>
    /// Three member ids in play tell whose tables an endpoint writes to. The player's own is
    /// RecordedServer.Me; Entry is the t_member_id beside the records in the answer; Owner is the
    /// id inside each record. They must all differ, or two of the names in the expected texts would
    /// mean the same tables.
    /// </summary>
    const string Entry = "8", Owner = "9";

    /// <summary>The keys of all records that answers bring. One record fits them all.</summary>
    const string Keys =
        """
        t_members t_pre_member t_member_accounts t_member_items t_member_item_activations t_member_presents t_member_mission_totals
        t_member_mission_dailies auto_sale_config t_member_cards t_member_card_rebirth rebirth_config t_member_eqs t_member_soul_eqs
        soul_eq_config t_member_decks t_member_deck_eqs t_member_deck_ace t_member_formations t_member_formation t_member_stage
        t_member_stage_hard t_member_stage_subs t_member_stage_sub_hards t_member_event_stages t_member_skip_stage t_member_stage_missions
        t_member_stage_mission_rewards t_member_story m_stories m_events m_event_dungeons episode_act_bonus event_act_bonus battle targets
        m_shops m_shop_items m_shop_banners m_banners login_bonus rookie_bonus t_member_passport t_member_passport_2 t_member_notice
        m_home_backgrounds m_arena m_arena_ranks m_ace_bonuses t_arena_defenders t_arena_defender_cards t_member_arena_results
        t_member_arena_progress world_boss_data world_boss_member world_boss_deck world_boss_commands world_boss_ranking
        t_member_deck_worldboss_eqs exploration results
        """;

    /// <summary>
    /// Has every field by which some table finds its key or its owner, so a new record type with
    /// another key field needs that field here. Member 9 appears twice, as t_member_id and within
    /// t_members, because some records name their owner one way and some the other. The value of
    /// days must not be negative: a passport with -1 days is not stored, and the expected
    /// MemberPassport would be missing.
    /// </summary>
    const string Record =
        """
        {"id":1,"t_member_id":9,"item_id":1,"deck_no":1,"t_member_deck_id":1,"story_no":1,"stage_id":1,"days":1,"no":1,"base_date_time":"1",
        "m_world_boss_id":1,"m_command_id":1,"target_rare":1,"t_members":{"id":9}}
        """;

    /// <summary>
    /// One row for each way to call an endpoint. Sent is method, path and body; a POST without
    /// fields reads "form=nothing" or "{}". Stored lists type names, not JSON keys, after the
    /// member whose tables they are in. An empty Stored is a check too: nothing may be stored
    /// although the answer brings every record. The fetches are lambdas, so nothing is sent before
    /// the loop runs them. When an endpoint starts to read another key, its row has to name the new
    /// type.
    /// </summary>
    static readonly (Action Fetch, string Sent, string Stored)[] Endpoints =
    [
        (() => MyCardj.Index.Request.Fetch(new(), -1), "GET mycardj/index", "me: MemberCard MemberCardRebirth RebirthConfig"),
        (() => MyCardj.Enh.Request.Fetch(new(), 12, [(1, 2, 3), (4, 5, 6)]),
            """POST mycardj/enh {"t_member_card_id":12,"ops":[[1,2,3],[4,5,6]]}""", "entry: MemberItem MemberCard"),
        (() => MyCardj.Enh.Request.Fetch(new(), 12, []),
            """POST mycardj/enh {"t_member_card_id":12,"ops":[]}""", "entry: MemberItem MemberCard"),
        (() => MyCardj.EnhCmd.Request.Fetch(new(), 12, 2, 3),
            """POST mycardj/enhCmd {"t_member_card_id":12,"category":2,"no":3}""", "entry: MemberItem MemberCard"),
        (() => MyCardj.Fav.Request.Fetch(new(), 12), """POST mycardj/fav {"id":12}""", "entry: Member"),
        (() => MyCardj.ChkMaxEvo.Request.Fetch(new(), 1001), """POST mycardj/chk_max_evo {"id":1001}""", ""),
        (() => MyCardj.Summon.Request.Fetch(new(), 3),
            """POST mycardj/summon {"item_id":3}""", "entry: Member MemberItem MemberCard MemberCardRebirth"),
        (() => MyCardj.Sell.Request.Fetch(new(), 12, 1),
            """POST mycardj/sell {"id":[12],"type":1}""", "entry: Member MemberItem MemberEquip MemberSoulEquip MemberDeckEquip"),
        (() => MyCardj.Rebirth.Request.Fetch(new(), 12, MyCardj.Rebirth.Request.USE_BOOK),
            """POST mycardj/rebirth {"id":12,"type":2}""", "entry: MemberCard MemberCardRebirth MemberItem"),
        (() => MyCardj.RebirthPtItem.Request.Fetch(new(), 12, [(7, 1), (8, 2)]),
            """POST mycardj/rebirth_pt_item {"t_member_card_id":12,"ops":[[7,1],[8,2]]}""", "entry: MemberCardRebirth MemberItem"),
        (() => MyCardj.RebirthPtEnh.Request.Fetch(new(), 12, [new() { key = "enh_hp", cnt = 2 }]),
            """POST mycardj/rebirth_pt_enh {"t_member_card_id":12,"ops":[{"key":"enh_hp","cnt":2}]}""", "entry: MemberCardRebirth"),
        (() => MyCardj.Eq.Request.Fetch(new(), new() { t_member_card_id = "12", t_member_eq_id = ["5", "0"] }),
            """POST mycardj/eq {"t_member_card_id":"12","t_member_eq_id":["5","0"]}""", "entry: MemberEquip"),
        (() => MyCardj.EqSoulEq.Request.Fetch(new(), "12", "5"),
            """POST mycardj/eq_soul_eq {"t_member_card_id":"12","t_member_soul_eq_id":"5"}""", "entry: MemberSoulEquip"),
        (() => MyCardj.AddSoulEqSlot.Request.Fetch(new(), "12"),
            """POST mycardj/add_soul_eq_slot {"id":"12"}""", "entry: MemberItem MemberCard"),
        (() => MyCardj.SelectSoulEqSkill.Request.Fetch(new(), "12", 2),
            """POST mycardj/select_soul_eq_skill {"t_member_card_id":"12","no":2}""", "entry: MemberSoulEquip"),
        (() => MyCardj.ChangeEq.Request.Fetch(new(), "12", 1),
            """POST mycardj/change_eq {"id":"12","type":1}""",
            "entry: Member MemberItem MemberSoulEquip EquipNewIdData MemberEquip MemberDeckEquip"),

        (() => Questj.Index.Request.Fetch(new()),
            "GET questj/index",
            "entry: MemberStage MemberStageHard MemberStageSub MemberStageSubHard "
            + "MemberStageMission MemberStageMissionReward QuestCampaign MemberSkipStage"),
        (() => Questj.Sp.Request.Fetch(new()), "GET questj/sp", "entry: Event EventDungeon MemberEventStage QuestCampaign"),
        (() => Questj.Helpers.Request.Fetch(new(), new() { stage_id = "5" }),
            """POST questj/helpers {"stage_id":"5","category":"0"}""",
            "owner: MemberFriend MemberCard MemberCardRebirth MemberEquip MemberSoulEquip"),
        (() => Questj.Reward.Request.Fetch(new(), "5"),
            """POST questj/reward {"id":"5"}""", "entry: Member MemberItem MemberCard MemberEquip MemberStageMissionReward"),
        (() => Questj.UseKey.Request.Fetch(new(), "5", 2), """POST questj/use_key {"event_id":"5","num":2}""", "entry: MemberItem"),

        (() => Battlej.Ready.Request.Fetch(new(), new() { stage_id = "5", deck_no = "1" }),
            """POST battlej/ready {"stage_id":"5","category":"0","deck_no":"1","t_member_formation_id":"0","help_member_id":"0","help_card_position":"0"}""",
            "me: MemberCard MemberEquip MemberSoulEquip MemberFormation BattleReady MemberStage "
            + "MemberStageHard MemberStageSub MemberStageSubHard MemberEventStage MemberStory"),
        (() => Battlej.Start.Request.Fetch(new(), "5"), """POST battlej/start {"battle_id":"5"}""", "me: Member MemberItem"),
        (() => Battlej.Result.Request.Fetch(new(), new() { battle_id = 5, result = 1, kills = [3], report = "{}" }),
            """POST battlej/result {"battle_id":5,"result":1,"move_count":0,"dead_count":0,"kills":[3],"breaks":[],"report":"{}"}""",
            "me: Member MemberItem MemberCard MemberEquip MemberStory MemberStageMission MemberFormation "
            + "MemberStage MemberStageHard MemberStageSub MemberStageSubHard MemberEventStage MemberSkipStage EquipNewIdData"),
        (() => Battlej.Retry.Request.Fetch(new(), 5, 1), """POST battlej/retry {"battle_id":5,"continued":1}""", "me: MemberItem"),
        (() => Battlej.Skip.Request.Fetch(new(), "5", 1, 2, 3),
            """POST battlej/skip {"stage_id":"5","category":1,"deck_no":2,"num":3}""",
            "entry: Member MemberItem MemberCard MemberEquip EquipNewIdData MemberEventStage Event"),
        (() => Battlej.SettingAutoSale.Request.Fetch(new(), [1, 0], [], [1]),
            """POST battlej/setting_auto_sale {"common":[1,0],"rare":[],"legend":[1]}""", "entry: AutoSaleConfig"),

        (() => Deckj.Index.Request.Fetch(new(), 1234), "GET deckj/index/1234", "me: MemberDeck MemberDeckEquip"),
        (() => Deckj.Deckset.Request.Fetch(new(), 1, [12, 0, 13]),
            """POST deckj/deckset {"deck_no":1,"t_member_card_id":[12,0,13]}""", "me: MemberDeck"),
        (() => Deckj.Formationset.Request.Fetch(1, 2), """POST deckj/formationset {"deck_no":1,"t_member_formation_id":2}""", ""),
        (() => Deckj.SetEqs.Request.Fetch(new(), 1), """POST deckj/set_eqs {"deck_no":1}""", "me: MemberDeckEquip"),
        (() => Deckj.ApplyEqs.Request.Fetch(new(), 1), """POST deckj/apply_eqs {"deck_no":1}""", "entry: MemberEquip MemberSoulEquip"),
        (() => Formationj.Index.Request.Fetch(new(), -1), "GET formationj/index", "me: MemberFormation"),
        (() => Storyj.Start.Request.Fetch(new(), "12"), "GET storyj/start/12", "entry: Story"),
        (() => Storyj.Debug.Start.Request.Fetch(new(), "storyj/draft", "12"), "GET storyj/draft/12", "demo-tester: Story"),

        (() => Masterj.UpdateList.Request.Fetch(new(), "20260101000000"), "POST masterj/update_list form=nothing", ""),
        (() => Masterj.UpdateDiff.Request.Fetch(new(), "20260101000000", 16), """POST masterj/update_diff {"id":16}""", ""),
        (() => Versionj.Resouce.Request.Fetch(new()), "GET versionj/resouce", ""),
        (() => Entryj.Entry.Request.Fetch(new()), "POST entryj/entry form=nothing", "entry: PreMember"),

        (() => Friendj.Index.Request.Fetch(new()), "GET friendj/index", "me: Member owner: MemberFriend MemberCard"),
        (() => Friendj.Followeds.Request.Fetch(new(), "0", 1),
            """POST friendj/followeds {"t_member_id":"0","next_num":1}""", "me: Member owner: MemberFriend MemberCard"),
        (() => Friendj.Helpers.Request.Fetch(new()), "GET friendj/helpers", "owner: MemberFriend MemberCard"),
        (() => Friendj.Search.Request.Fetch(new(), 2, "諾亞"),
            """POST friendj/search {"type":2,"input":"諾亞"}""", "owner: MemberFriend MemberCard"),
        (() => Friendj.Follow.Request.Fetch(new(), 9), """POST friendj/follow {"t_member_id":9}""", "me: Member"),
        (() => Friendj.Unfollow.Request.Fetch(new(), 9), """POST friendj/unfollow {"t_member_id":9}""", "me: Member"),
        (() => Friendj.Like.Request.Fetch(new(), "9"), """POST friendj/like {"t_member_id":"9"}""", "me: Member MemberItem"),
        (() => Friendj.LikeAll.Request.Fetch(new()), "GET friendj/like_all", "me: Member MemberItem"),
        (() => Friendj.Profile.Request.Fetch(new(), "9"), """POST friendj/profile {"t_member_id":"9"}""", ""),

        (() => Worldbossj.Top.Request.Fetch(new()),
            "GET worldbossj/top",
            "me: MemberItem MemberCard MemberEquip WorldBossData MemberWorldBoss MemberDeckWorldBoss WorldBossCommand MemberDeckEquip"),
        (() => Worldbossj.BattleStart.Request.Fetch(new(), "3", 4),
            """POST worldbossj/battle_start {"m_world_boss_id":"3","battle_count":4}""", "me: Member MemberItem MemberCard MemberEquip"),
        (() => Worldbossj.Practice.Request.Fetch(new(), "3"), """POST worldbossj/practice {"m_world_boss_id":"3"}""", ""),
        (() => Worldbossj.UseKey.Request.Fetch(new(), 2), """POST worldbossj/use_key {"num":2}""", "entry: MemberItem MemberWorldBoss"),
        (() => Worldbossj.SetDeck.Request.Fetch(new(), "3", [12, 0, 13]),
            """POST worldbossj/set_deck {"m_world_boss_id":"3","t_member_card_ids":[12,0,13]}""", "me: MemberDeckWorldBoss"),
        (() => Worldbossj.SetEqs.Request.Fetch(new()), "POST worldbossj/set_eqs form=nothing", "me: MemberDeckEquip"),
        (() => Worldbossj.ApplyEqs.Request.Fetch(new()), "POST worldbossj/apply_eqs form=nothing", "entry: MemberEquip MemberSoulEquip"),
        (() => Worldbossj.GetRanking.Request.Fetch(new()), "GET worldbossj/get_ranking", "me: WorldBossRanking"),
        (() => Worldbossj.RankingDeckDetail.Request.Fetch(new(), 1, "3", 4, "9"),
            """POST worldbossj/ranking_deck_detail {"category":1,"m_world_boss_id":"3","battle_count":4,"t_member_id":"9"}""", ""),
        (() => Worldbossj.EndStory.Request.Fetch("12"), """POST worldbossj/end_story {"story_no":"12"}""", ""),
        (() => Worldbossj.ResultConfirmed.Request.Fetch(), "POST worldbossj/result_confirmed {}", ""),
        (() => Worldbossj.BattleLog.Request.Fetch(new(), "3"),
            """POST worldbossj/battle_log {"m_world_boss_id":"3"}""", "me: WorldBossBattleLogCache"),

        (() => Arenaj.ResultConfirmed.Request.Fetch(), "POST arenaj/result_confirmed {}", ""),
        (() => Arenaj.Index.Request.Fetch(new(), "3", true),
            """POST arenaj/index {"arena_id":"3","get_flg":1}""",
            "entry: Member MemberItem Arena ArenaRank ArenaAceBonus "
            + "ArenaDefender ArenaDefenderCard MemberArenaResult MemberArenaProgress MemberDeckAce"),
        (() => Arenaj.Ranking.Request.Fetch(new(), "3", 0, 2), """POST arenaj/ranking {"arena_id":"3","before":0,"type":2}""", ""),
        (() => Arenaj.Achievement.Request.Fetch(new(), "3"), """POST arenaj/achievement {"arena_id":"3"}""", ""),
        (() => Arenaj.SetAce.Request.Fetch(new(), 1, 12),
            """POST arenaj/set_ace/ {"deck_no":1,"t_member_card_id":12}""", "entry: MemberDeckAce"),
        (() => Arenaj.Ready.Request.Fetch(new(), "5", 1, 2),
            """POST arenaj/ready {"defender_id":"5","deck_no":1,"t_member_formation_id":2}""",
            "entry: MemberCard MemberEquip MemberFormation BattleReady"),
        (() => Arenaj.Start.Request.Fetch(new(), "5"), """POST arenaj/start {"battle_id":"5"}""", "entry: Member"),
        (() => Arenaj.Result.Request.Fetch(new(), new() { battle_id = "5", result = 1, kills = 3 }),
            """POST arenaj/result {"battle_id":"5","result":1,"kills":3,"move_count":0,"dead_count":0,"report":""}""",
            "entry: Member MemberItem MemberCard MemberArenaResult MemberArenaProgress"),

        (() => Homej.EndHomeStory.Request.Fetch(12), """POST homej/end_home_story {"story_no":12}""", ""),
        (() => Homej.EventBg.Request.Fetch(new()), "GET homej/event_bg", "me: RemodelingData"),
        (() => Homej.Notice.Request.Fetch(new()),
            "GET homej/notice",
            "me: MemberNotices MemberLoginBonus RookieBonus MemberBannerHome MemberPassport "
            + "MemberPassportPremium MemberItemActivation ArenaButtonText WorldBossInSession SealedData"),
        (() => Homej.PreLoad.Request.Fetch(new()),
            "GET homej/pre_load",
            "me: MemberNotices MemberBannerHome MemberPassport MemberPassportPremium MemberItemActivation "
            + "AutoSaleConfig MemberDeckWorldBoss ArenaButtonText WorldBossInSession SealedData"),
        (() => Missionj.Index.Request.Fetch(new()), "GET missionj/index/", "me: MemberMissionTotals MemberMissionDailies"),
        (() => Missionj.Receive.Request.Fetch(new(), 101),
            """POST missionj/receive {"mission_type":101}""",
            "me: MemberItem MemberCard MemberEquip MemberMissionTotals MemberMissionDailies"),
        (() => Maintenancej.Check.Request.Fetch(new()), "GET maintenancej/check", "entry: Member"),
        (() => Info.Request.Fetch(new()), "GET info/events", ""),

        (() => Tutoj.InputName.Request.Fetch(new(), "諾亞"), """POST tutoj/inputName {"name":"諾亞"}""", "entry: PreMember"),
        (() => Tutoj.Update.Request.Fetch(7, new()), "POST tutoj/update/7 form=nothing", "entry: PreMember"),
        (() => Tutoj.Party.Request.Fetch(new()), "GET tutoj/party", ""),
        (() => Tutoj.GachaNum.Request.Fetch(new()), "GET tutoj/gachaNum", ""),
        (() => Tutoj.Gacha.Request.Fetch(new()), "POST tutoj/gacha form=nothing", "me: PreMember"),
        (() => Tutoj.Finish.Request.Fetch(new()), "POST tutoj/finish form=nothing", "entry: PreMember"),

        (() => Eqj.Index.Request.Fetch(new()), "GET eqj/index", "me: MemberEquip MemberSoulEquip SoulEquipConfig"),
        (() => Eqj.Enh.Request.Fetch(new(), "5"), """POST eqj/enh {"t_member_eq_id":"5"}""", "me: MemberEquip MemberItem"),
        (() => Eqj.EnchantEnh.Request.Fetch(new(), "5", 2),
            """POST eqj/enchant_enh {"t_member_eq_id":"5","no":2}""", "me: MemberEquip MemberItem"),
        (() => Eqj.Reset.Request.Fetch(new(), "5"), """POST eqj/reset {"t_member_eq_id":"5"}""", "me: MemberEquip MemberItem"),
        (() => Eqj.Lock.Request.Fetch("5", 1, 2),
            """POST eqj/lock {"t_member_eq_id":"5","status":1,"type":2}""", "me: MemberEquip MemberSoulEquip"),
        (() => Eqj.Sell.Request.Fetch(new(), ["5", "6"], []),
            """POST eqj/sell {"t_member_eq_id":["5","6"],"t_member_soul_eq_id":[]}""", "me: Member MemberItem MemberDeckEquip"),
        (() => Eqj.UnsetAll.Request.Fetch(new()), "GET eqj/unset_all", "me: MemberEquip MemberSoulEquip"),
        (() => Eqj.SoulEqEnh.Request.Fetch(new(), 1234, 3),
            """POST eqj/soul_eq_enh {"id":1234,"type":3}""", "me: MemberItem MemberSoulEquip"),
        (() => Eqj.SoulEqEnhCmd.Request.Fetch(new(), "1234"),
            """POST eqj/soul_eq_enhCmd {"id":"1234"}""", "me: MemberItem MemberSoulEquip"),

        (() => Shopj.EqMax.Request.Fetch(new()), "GET shopj/eqMax", "entry: Member MemberItem"),
        (() => Shopj.Exchange.Request.Fetch(new(), 5),
            """POST shopj/exchange {"id":5,"num":1}""", "entry: Member MemberItem ShopItems MemberEquip MemberBannerHome"),
        (() => Shopj.Formation.Request.Fetch(new(), 2),
            """POST shopj/formation {"t_member_formation_id":2}""", "entry: MemberFormation MemberItem"),
        (() => Shopj.Index.Request.Fetch(new()), "GET shopj/index", "entry: ShopBanner MemberBannerShop"),
        (() => Shopj.ItemList.Request.Fetch(new(), 3), """POST shopj/item_list {"id":3}""", ""),
        (() => Shopj.Items.Request.Fetch(new()), "GET shopj/items", "entry: MemberBannerShop ShopItems"),
        (() => Shopj.Recovery.Request.Fetch(new()), "GET shopj/recovery", "me: MemberItem Member"),
        (() => Shopj.RecoveryBp.Request.Fetch(new()), "GET shopj/recoveryBp", "me: MemberItem Member"),
        (() => Gachaj.Index.Request.Fetch(new()), "GET gachaj/index", ""),
        (() => Gachaj.Lottery.Request.Fetch(new(), 3, 10),
            """POST gachaj/lottery {"id":3,"num":10}""",
            "entry: Member MemberItem MemberCard MemberEquip MemberCardRebirth EquipNewIdData"),
        (() => Gachaj.ResultConfirmed.Request.Fetch(new()), "GET gachaj/result_confirmed", ""),
        (() => Gachaj.ResultConfirmed.Request.Fetch(new(), 7), "GET gachaj/result_confirmed/7", ""),
        (() => Presentj.Index.Request.Fetch(new(), 5), "GET presentj/index/0", "me: MemberPresents"),
        (() => Presentj.Receive.Request.Fetch(new(), [3, 4]),
            """POST presentj/receive {"id":[3,4],"is_all":0}""",
            "me: MemberItem MemberCard MemberEquip EquipNewIdData MemberPresents MemberCardRebirth"),
        (() => Itemj.Index.Request.Fetch(new(), -1), "GET itemj/index/", "me: MemberItem"),
        (() => Stonej.Sell.Request.Fetch(new(), 3), """POST stonej/sell {"id":3}""", "entry: MemberItem"),

        (() => Memberj.Index.Request.Fetch(new(), "7"), "GET memberj/index/7", "me: Member"),
        (() => Memberj.ItemBoost.Request.Fetch(new(), 5),
            """POST memberj/itemBoost {"item_id":5}""", "me: MemberItem MemberItemActivation Member"),
        (() => Memberj.ItemName.Request.Fetch(new(), "諾亞"), """POST memberj/itemName {"name":"諾亞"}""", "me: MemberItem Member PreMember"),
        (() => Memberj.ItemRecovery.Request.Fetch(new(), 5),
            """POST memberj/itemRecovery {"item_id":5,"use_num":1}""", "me: MemberItem Member"),
        (() => Memberj.TakeOver.Request.Fetch(new(), "abc", 1),
            """POST memberj/takeover {"authToken":"abc","over_write":1}""", "me: MemberAccount"),
        (() => Prememberj.Index.Request.Fetch(new()), "GET prememberj/index/7", "entry: PreMember"),
        (() => Accountj.CheckLinked.Request.Fetch(new()), "GET accountj/check_linked", "me: MemberAccount"),
        (() => Accountj.TakeOver.Request.Fetch(new(), "abc", 0), """POST accountj/takeover {"authToken":"abc","take_over":0}""", ""),
        (() => Settingj.AssetDLSetting.Request.Fetch(new()), "GET settingj/asset_dl_setting", ""),
        (() => Settingj.DataFetchSetting.Request.Fetch(new()), "GET settingj/data_fetch_setting", ""),
        (() => Settingj.DeviceToken.Request.Fetch("abc"), """POST settingj/device_token {"token":"abc"}""", ""),
        (() => Settingj.PushApply.Request.Fetch(true), """POST settingj/push_apply {"suspend":"1"}""", ""),
        (() => Adj.SettingId.Request.Fetch("abc"), """POST adj/setting_id {"id":"abc"}""", ""),

        (() => Explorationj.Index.Request.Fetch(new()),
            "GET explorationj/index", "entry: Exploration MemberItem MemberCard ExplorationResult"),
        (() => Explorationj.Party.Request.Fetch(new(), 3),
            """POST explorationj/party {"deck_no":3}""", "entry: Exploration MemberItem MemberCard ExplorationResult"),
        (() => Explorationj.Forward.Request.Fetch(new(), 3, 5),
            """POST explorationj/forward {"skip_num":5,"deck_no":3}""", "entry: Exploration MemberItem MemberCard ExplorationResult"),
        (() => Explorationj.Ranking.Request.Fetch(new()), "GET explorationj/ranking", ""),

        (() => Payment.Request.Fetch(new(), new() { product_id = "a", receipt = "b" }),
            """POST payment/googleplay {"product_id":"a","product_name":"","transaction_id":"","receipt":"b"}""",
            "entry: MemberItem ShopItems MemberLoginBonus MemberPassport MemberPassportPremium MemberBannerHome"),
        (() => TakeOver.Request.Fetch(new(), TakeOver.Purpose.GoOn, "?", "secret"),
            """POST api/takeover_login {"email":"-2702702","password":"secret","iAction":2}""", ""),
    ];

    /// <summary>
    /// All rows run in one test, so the first row that differs ends it and those after it are not
    /// tried. The request in the failure message tells which row it was.
    /// </summary>
    [Fact]
    public void Each_endpoint_sends_what_the_server_expects_and_stores_what_its_answer_brings()
    {
        // Builds "key":[record] for each key, for example "t_members":[{"id":1,...}]. Some of
        // these keys, such as battle or t_member_passport, come as a bare object in other answers;
        // here each is a list of one, and the expected BattleReady and MemberPassport require that
        // this form is read as well.
        var records = Keys.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries).Select(key => $"\"{key}\":[{Record}]");
        // The body has no "extra" part, which explains some rows. Homej.Notice still stores
        // ArenaButtonText, WorldBossInSession and SealedData, since these fall back to defaults.
        // Worldbossj.BattleLog stores an empty log in its cache, while Worldbossj.Practice, which
        // keeps only a log that is there, stores nothing.
        using var server = new RecordedServer
        {
            Body = $$$"""{"data":{"replace":[{"t_member_id":{{{Entry}}},{{{string.Join(',', records)}}}}]}}""",
        };
        // The rows do not depend on each other: each starts from cleared tables and gets the same
        // body, so they can be reordered or extended freely.
        foreach (var (fetch, sent, stored) in Endpoints)
        {
            // Stored looks at everything DatabaseManager holds, so what the row before has left
            // behind would be counted for this one. It has to come before the registrations below,
            // which belong to the new round.
            server.Forget();
            // The list of new equipment is only added to where it is already registered, so
            // without this no row could show EquipNewIdData. Me and Entry get one because rows
            // expect it for either of them; no row expects it for Owner. While both of its id
            // lists are empty, IsFilled leaves it out of the result.
            foreach (var member in new[] { RecordedServer.Me, Entry })
                DatabaseUser.CreateAsMember(member).Register(new EquipNewIdData());

            // The answer has been handled when this returns, so the tables can be read at once.
            // The text it returns has the form of Sent, for example "GET deckj/index/1234" or
            // "POST missionj/receive {"mission_type":101}".
            var asked = server.Ask(fetch);

            // Request and tables are compared as one list, so a failure shows both. Since the
            // tables are compared in full, a type that is stored but not listed fails the test
            // just like one that is listed but not stored.
            Assert.Equal([sent, .. Split(stored)], [asked, .. Stored()]);
        }
    }

    /// <summary>"me: A B entry: C" as one text a record.</summary>
    static IEnumerable<string> Split(string stored)
    {
        // Words before the first name with a colon would get no member and match nothing in
        // Stored, so each text has to begin with a member.
        var member = "";
        var records = new List<string>();
        // A word that ends with a colon changes the member for the words after it, and keeps its
        // colon. "me: Member owner: MemberFriend MemberCard" thus becomes "me:Member",
        // "owner:MemberCard" and "owner:MemberFriend", exactly the form that Stored writes.
        foreach (var word in stored.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (word.EndsWith(':'))
                member = word;
            else
                records.Add(member + word);
        // Sorted as in Stored, so a row may list members and types in any order. A type named
        // twice for one member would fail, because Stored has one text for each table.
        return records.Order();
    }

    /// <summary>
    /// Lists each filled table as "member:Type". How many records a table holds and what is in them
    /// plays no part here.
    /// </summary>
    static IEnumerable<string> Stored()
    {
        // Reaches into a private field to see the tables of all members at once, including those a
        // test would not think to ask for. Name and type are checked only at run time: after a
        // rename GetField gives null and the next call throws, and after a change of type the cast
        // does.
        var members = (Dictionary<string, Dictionary<Type, IDictionary>>)typeof(DatabaseManager)
            .GetField("members", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(DatabaseManager.Instance)!;
        // The outer dictionary goes by member id, the inner one by record type. Tables that are
        // empty or hold only an untouched EquipNewIdData are dropped before they are named.
        return members.SelectMany(member => member.Value
            .Where(table => IsFilled(table.Value))
            .Select(table => $"{NameOf(member.Key)}:{table.Key.Name}")).Order();
    }

    /// <summary>
    /// An empty table has no record to satisfy Any and counts as not filled. An EquipNewIdData
    /// counts as soon as either list has an id in it, so new soul equipment alone is enough.
    /// Records of other types count whatever they contain.
    /// </summary>
    static bool IsFilled(IDictionary table) =>
        table.Values.Cast<object>().Any(record => record is not EquipNewIdData { NewEquipIdList: [], NewSoulEquipIdList: [] });

    /// <summary>
    /// The patterns must be constants and differ from each other, or this does not compile. Other
    /// members keep their id as it is, which is how the row for Storyj.Debug.Start can expect
    /// "demo-tester: Story" and how tables of a member nobody expected show up in a failure.
    /// </summary>
    static string NameOf(string member) => member switch
    {
        RecordedServer.Me => "me",
        Entry => "entry",
        Owner => "owner",
        _ => member,
    };
}
