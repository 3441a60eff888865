/*
 * Maps request paths such as "battlej/start" to the handlers that answer them, and keeps two sets
 * that mark some paths as special. A handler gets the call, finds the player in it and writes to
 * its answer, as the short lambdas show. Renewed, from the static import of Profile, turns a step
 * into such a handler. The paths in both sets are also keys of the table, so whoever renames one
 * must change it in both places. Everything is static and filled once, before its first use, and
 * nothing here alters it later.
 */
using static Server.Areas.Profile;

namespace Server.Areas;

/// <summary>Every request that the game API answers.</summary>
static class Endpoints
{
    /// <summary>What a game asks before it knows whether it may come in.</summary>
    public static readonly HashSet<string> WithoutLogIn = ["maintenancej/check"];

    /// <summary>What a game sends again and again until it is told that it has arrived.</summary>
    public static readonly HashSet<string> Results = ["battlej/result", "arenaj/result"];

    /// <summary>
    /// Keys are compared letter by letter, with case, so odd spellings such as "versionj/resouce"
    /// must stay as the caller sends them. The entries are set through the indexer: a path written
    /// twice would silently keep the later handler, where Add would throw. Nothing runs while the
    /// table is filled; a lambda reads call.Player only when its request is handled. Several paths
    /// may share a handler, as four do with Settings.KeepNothing. "memberj/index" gives Renewed an
    /// empty step, so its answer is just what Renewed itself provides, and taking the wrapper off
    /// another entry would lose that part there.
    /// </summary>
    public static readonly Dictionary<string, Handler> Handlers = new()
    {
        // Coming in
        ["entryj/entry"] = Entry.Enter,
        ["maintenancej/check"] = Entry.CheckMaintenance,
        ["versionj/resouce"] = Entry.TellResourceVersion,
        ["masterj/update_list"] = MasterUpdates.List,
        ["masterj/update_diff"] = MasterUpdates.SendRows,
        ["settingj/asset_dl_setting"] = Settings.Downloads,
        ["settingj/data_fetch_setting"] = Settings.Requests,
        ["settingj/device_token"] = Settings.KeepNothing,
        ["settingj/push_apply"] = Settings.KeepNothing,
        ["adj/setting_id"] = Settings.KeepNothing,

        ["info/events"] = Settings.KeepNothing,

        // The first day
        ["prememberj/index"] = call => call.Answer.Send(call.Player.PreMembers),
        ["tutoj/inputName"] = Tutorial.RegisterName,
        ["tutoj/update"] = Tutorial.MoveTo,
        ["tutoj/party"] = Tutorial.TellParty,
        ["tutoj/gachaNum"] = Tutorial.TellLottery,
        ["tutoj/gacha"] = Tutorial.Draw,
        ["tutoj/finish"] = Tutorial.Finish,

        // The guild hall
        ["homej/pre_load"] = Home.Preload,
        ["homej/notice"] = Home.Notice,
        ["homej/event_bg"] = Home.SendThemes,
        ["homej/end_home_story"] = HomeStories.End,
        ["missionj/index"] = Missions.List,
        ["missionj/receive"] = Missions.Receive,
        ["presentj/index"] = Presents.List,
        ["presentj/receive"] = Presents.Receive,
        ["storyj/start"] = Stories.Tell,

        // The player
        ["memberj/index"] = Renewed(_ => { }),
        ["memberj/itemRecovery"] = Renewed(ItemUse.RestoreActPoints),
        ["memberj/itemBoost"] = Renewed(ItemUse.StartBoost),
        ["memberj/itemName"] = Renewed(ItemUse.ChangeName),
        ["itemj/index"] = call => call.Answer.Send(call.Player.Items),
        ["stonej/sell"] = ItemUse.SellStones,
        ["accountj/check_linked"] = call => call.Answer.Send(call.Player.Accounts),
        ["accountj/Kestrow"] = call => call.Answer.Send(call.Player.Accounts),
        ["accountj/takeover"] = Devices.TakeOver,
        ["memberj/takeover"] = Devices.SetPassword,

        // Units
        ["mycardj/index"] = Roster.List,
        ["mycardj/enh"] = Strengthening.Grow,
        ["mycardj/enhCmd"] = Skills.Raise,
        ["mycardj/fav"] = Renewed(Roster.MakeLeader),
        ["mycardj/chk_max_evo"] = Strengthening.TellRarestReward,
        ["mycardj/summon"] = Renewed(Roster.Summon),
        ["mycardj/sell"] = Renewed(Roster.Sell),
        ["mycardj/rebirth"] = Rebirth.Begin,
        ["mycardj/rebirth_pt_item"] = Rebirth.UseItems,
        ["mycardj/rebirth_pt_enh"] = Rebirth.Allot,
        ["mycardj/eq"] = Armoury.Wear,
        ["mycardj/eq_soul_eq"] = Armoury.WearSoul,
        ["mycardj/add_soul_eq_slot"] = SoulForge.OpenPlace,
        ["mycardj/select_soul_eq_skill"] = SoulForge.ChooseSkill,
        ["mycardj/change_eq"] = Renewed(SoulForge.Change),

        // Equipment
        ["eqj/index"] = Armoury.List,
        ["eqj/enh"] = BuildUp.Try,
        ["eqj/enchant_enh"] = Enchantments.Infuse,
        ["eqj/reset"] = Enchantments.Reset,
        ["eqj/lock"] = Armoury.Lock,
        ["eqj/sell"] = Renewed(Armoury.Sell),
        ["eqj/unset_all"] = Armoury.TakeAllOff,
        ["eqj/soul_eq_enh"] = SoulForge.Strengthen,
        ["eqj/soul_eq_enhCmd"] = SoulForge.RaiseSkill,

        // Parties
        ["deckj/index"] = call => call.Answer.Send(call.Player.Decks, call.Player.DeckEquips),
        ["deckj/deckset"] = Parties.Set,
        ["deckj/formationset"] = Parties.SetFormation,
        ["deckj/set_eqs"] = DeckEquipment.Remember,
        ["deckj/apply_eqs"] = DeckEquipment.PutOn,
        ["formationj/index"] = call => call.Answer.Send(call.Player.Formations),

        // Quests and battles
        ["questj/index"] = Quests.List,
        ["questj/sp"] = Quests.ListEvents,
        ["questj/helpers"] = Helpers.List,
        ["questj/reward"] = Renewed(Quests.ReceiveStarReward),
        ["questj/use_key"] = Quests.UseKeys,
        ["battlej/ready"] = Battles.Prepare,
        ["battlej/start"] = Renewed(Battles.Start),
        ["battlej/retry"] = Battles.Continue,
        ["battlej/result"] = Renewed(Battles.Finish),
        ["battlej/skip"] = Renewed(SkippedBattles.Run),
        ["battlej/setting_auto_sale"] = AutoSale.Set,

        // Lotteries and shops
        ["gachaj/index"] = Lotteries.List,
        ["gachaj/lottery"] = Renewed(Lotteries.Draw),
        ["gachaj/result_confirmed"] = Unseen.Confirm,
        ["shopj/index"] = Shops.List,
        ["shopj/items"] = Shops.ListProducts,
        ["shopj/item_list"] = Shops.ListProductsOfShop,
        ["shopj/exchange"] = Renewed(Shops.Buy),
        ["shopj/eqMax"] = Renewed(Armoury.BuyPlaces),
        ["shopj/formation"] = Parties.RaiseFormation,
        ["shopj/recovery"] = Renewed(Shops.RefillActPoints),
        ["shopj/recoveryBp"] = Renewed(Shops.RefillBattlePoints),
        ["payment/googleplay"] = Renewed(Shops.TakePayment),

        // The long way down
        ["explorationj/index"] = Explorations.Show,
        ["explorationj/party"] = Explorations.ChangeParty,
        ["explorationj/forward"] = Explorations.GoForward,
        ["explorationj/ranking"] = Explorations.Rank,

        // The arena
        ["arenaj/index"] = Renewed(Arena.Show),
        ["arenaj/ranking"] = ArenaSeasons.Rank,
        ["arenaj/result_confirmed"] = ArenaSeasons.ConfirmResults,
        ["arenaj/achievement"] = ArenaSeasons.ShowAchievements,
        ["arenaj/set_ace"] = Arena.ChooseAce,
        ["arenaj/ready"] = ArenaBattles.Prepare,
        ["arenaj/start"] = Renewed(ArenaBattles.Start),
        ["arenaj/result"] = Renewed(ArenaBattles.Finish),

        // The world boss
        ["worldbossj/top"] = WorldBosses.Show,
        ["worldbossj/set_deck"] = WorldBosses.SetDeck,
        ["worldbossj/set_eqs"] = WorldBosses.RememberEquipment,
        ["worldbossj/apply_eqs"] = WorldBosses.PutOnEquipment,
        ["worldbossj/use_key"] = WorldBosses.UseKeys,
        ["worldbossj/battle_start"] = Renewed(WorldBossFight.Attack),
        ["worldbossj/practice"] = WorldBossFight.Practise,
        ["worldbossj/battle_log"] = WorldBossFight.ShowLog,
        ["worldbossj/get_ranking"] = WorldBossRankings.Show,
        ["worldbossj/ranking_deck_detail"] = WorldBossRankings.ShowParty,
        ["worldbossj/result_confirmed"] = WorldBosses.ConfirmResults,
        ["worldbossj/end_story"] = WorldBosses.EndStory,

        // Other players
        ["friendj/index"] = Renewed(Friends.ListFollowed),
        ["friendj/followeds"] = Renewed(Friends.ListFollowers),
        ["friendj/helpers"] = Friends.Recommend,
        ["friendj/search"] = Friends.Search,
        ["friendj/follow"] = Renewed(Friends.Follow),
        ["friendj/unfollow"] = Renewed(Friends.Unfollow),
        ["friendj/like"] = Renewed(Friends.Like),
        ["friendj/like_all"] = Renewed(Friends.LikeAll),
        ["friendj/profile"] = Friends.ShowProfile,
    };
}
