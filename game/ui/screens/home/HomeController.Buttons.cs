/*
 * Connects the buttons of the home page with what they open. WireButtons sets the click actions
 * once, when OnCreated calls it; some change the page, others open a window over it or start a
 * routine. Conditions such as an open mission or boss gate are tested at the click, not at wiring,
 * so they follow the records as they are then. UpdateNoticeCount and OfferPassport lead back into
 * the other half of the class, to ShowNotices and GiveLoginBonuses.
 */
using Game.UI.Screens.Account;
using Game.UI.Screens.WorldBoss;
using static Game.Data.Model.MemberBannerBase;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Home;

// Where the buttons of the courtyard lead.
public sealed partial class HomeController
{
    /// <summary>The address of the players' meeting place. Without it the guild's own board is shown.</summary>
    const string CommunitySetting = "KORVID_COMMUNITY_URL";

    void WireButtons()
    {
        Lead(Parts.PresentButton, ScenePrefab.Present);
        Lead(Parts.ItemListButton, ScenePrefab.ItemList);
        Lead(Parts.FollowButton, ScenePrefab.Follow);
        Lead(Parts.ExplorationButton, ScenePrefab.Exploration);
        Parts.NoticeButton.SetButtonOnClick(OnOpenNotice);
        Parts.MissionButton.SetButtonOnClick(OnMission);
        Parts.BBSButton.SetButtonOnClick(OnOpenBBS);
        Parts.LoginBonusButton.SetButtonOnClick(() => ShowSheet(Mine.GetAll<MemberLoginBonus>().Values.FirstOrDefault(), bonus => bonus.next_data));
        Parts.NewLoginBonusButton.SetButtonOnClick(() => ShowSheet(Mine.GetOrNull<RookieBonus>(RookieBonus.KEY)?.login_bonus, bonus => bonus.current_data));
        Parts.PassportButton.SetButtonOnClick(() => StartRoutine(OfferPassport(ShopBanner.SHOP_TYPE_UMBRA_PASSPORT)));
        Parts.PremiumPassButton.SetButtonOnClick(() => StartRoutine(OfferPassport(ShopBanner.SHOP_TYPE_UMBRA_PASSPORT_PREMIUM)));
        Parts.BeginnerPackButton.SetButtonOnClick(() => offers.OpenPack(ShopBanner.SHOP_TYPE_STARTER_PACK));
        Parts.BannerListButton.SetButtonOnClick(() => offers.OpenList(BANNER_LIST_CATEGORY.NORMAL));
        Parts.RecommendedListButton.SetButtonOnClick(() => offers.OpenList(BANNER_LIST_CATEGORY.RECOMMENDED));
        Parts.WorldBossButton.SetButtonOnClick(OnWorldBoss);
        Parts.ArenaButton.SetButtonOnClick(() => Pages.ChangeToArenaEntrance(deleteFlg: true));
        NameButton.SetButtonOnClick(() => ChangeNameCanvas.Open(ShowMember));
    }

    static void Lead(TextAndButton button, ScenePrefab page) => button.SetButtonOnClick(() => Pages.ChangeScene(page, deleteFlg: true));

    /// <summary>
    /// The window is opened first and then given the callback, through which its page reports how
    /// many notices are left.
    /// </summary>
    void OnOpenNotice() =>
        WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.HOME_BUTTON_TITLE_NOTICE), "info/events").Page.InfoCntAction = UpdateNoticeCount;

    void UpdateNoticeCount(int count)
    {
        // Without a record there is nowhere to keep the count, so it is dropped and the badge
        // stays as it was.
        if (Mine.GetOrNull<MemberNotices>("0") is not { } notices)
            return;
        // The count goes into the record itself, because ShowNotices reads the badge from there
        // and a later redraw would otherwise bring the old number back.
        notices.info_cnt = count;
        ShowNotices();
    }

    static void OnMission()
    {
        // A missing record fails this pattern just as a mission_open of 0 does, so both lead to
        // the message. ShowNotices greys the button by the same limit.
        if (Mine.GetOrNull<MemberNotices>("0") is { mission_open: > 0 })
            Pages.ChangeScene(ScenePrefab.Mission, deleteFlg: true);
        else
            MessageDialogCanvas.Tell(TextId.NORMAL_MISSION_OPEN_REQUIREMENT);
    }

    static void OnOpenBBS()
    {
        // A variable that is unset and one that is empty both fail the length test and lead to the
        // web view.
        if (Environment.GetEnvironmentVariable(CommunitySetting) is { Length: > 0 } address)
            Browser.Open(address);
        else
            WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.COMMUNITY), "info/community");
    }

    /// <summary>The gifts for coming back: those of the next sheet, or a beginner's own.</summary>
    static void ShowSheet(MemberLoginBonus? bonus, Func<MemberLoginBonus, MemberLoginBonus.SeatInfo> sheet)
    {
        // With no bonus in the records the click does nothing.
        if (bonus != null)
            LoginBonusManager.Show(bonus, sheet(bonus));
    }

    static void OnWorldBoss()
    {
        if (WorldBossGate.IsOpen)
            Pages.ChangeScene(ScenePrefab.WorldBoss, deleteFlg: true);
        else
            MessageDialogCanvas.Tell(WorldBossGate.Condition);
    }

    /// <summary>A passport begins with a gift.</summary>
    IEnumerator OfferPassport(int shop)
    {
        // OpenPack gives null when the shop has no banner; the routine then goes straight on to
        // the gifts.
        yield return offers.OpenPack(shop, isFollowed: true);
        // This runs whether or not something was bought. Only bonuses still marked as new get a
        // sheet, but the greeting is spoken again in either case.
        yield return GiveLoginBonuses();
    }
}
