using Game.Data.DataGroup;
using Game.Data.Local;
using Game.Data.Model;
using Game.Production;
using Game.UI.Extensions;
using Korvid;
using static Game.Data.Model.MemberBannerBase;
using static Game.UI.ChangeScenePrefabController;

namespace Game.UI;

// Where the buttons of the courtyard lead, and which of them are there today.
public sealed partial class HomeController
{
    const int BossRarity = 5, BossUnits = 5;

    /// <summary>The address of the players' meeting place. Without it the guild's own board is shown.</summary>
    const string CommunitySetting = "KORVID_COMMUNITY_URL";

    BannerListController? bannerList;
    BANNER_LIST_CATEGORY listed;

    /// <summary>The boss is for guilds that have, or had, enough strong units.</summary>
    static bool IsWorldBossOpen => WorldBossAlreadyOpenFlgLocalSaveData.Instance.WorldBossAlreadyOpenFlg;

    static bool IsWorldBossThere => Mine.GetOrNull<WorldBossInSession>("0") is { world_boss_in_session: true };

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
        Parts.BeginnerPackButton.SetButtonOnClick(() => OpenPack(ShopBanner.SHOP_TYPE_STARTER_PACK));
        Parts.BannerListButton.SetButtonOnClick(() => OpenBannerList(BANNER_LIST_CATEGORY.NORMAL));
        Parts.RecommendedListButton.SetButtonOnClick(() => OpenBannerList(BANNER_LIST_CATEGORY.RECOMMENDED));
        Parts.WorldBossButton.SetButtonOnClick(OnWorldBoss);
        Parts.ArenaButton.SetButtonOnClick(() => Pages.ChangeToArenaEntrance(deleteFlg: true));
        NameButton.SetButtonOnClick(() => ChangeNameCanvas.Open(ShowMember));
    }

    static void Lead(TextAndButton button, ScenePrefab page) => button.SetButtonOnClick(() => Pages.ChangeScene(page, deleteFlg: true));

    void OnOpenNotice() =>
        WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.HOME_BUTTON_TITLE_NOTICE), "info/events").InfoCntAction = UpdateNoticeCount;

    void UpdateNoticeCount(int count)
    {
        if (Mine.GetOrNull<MemberNotices>("0") is not { } notices)
            return;
        notices.info_cnt = count;
        ShowNotices();
    }

    static void OnMission()
    {
        if (Mine.GetOrNull<MemberNotices>("0") is { mission_open: > 0 })
            Pages.ChangeScene(ScenePrefab.Mission, deleteFlg: true);
        else
            MessageDialogCanvas.Tell(TextId.NORMAL_MISSION_OPEN_REQUIREMENT);
    }

    static void OnOpenBBS()
    {
        if (Environment.GetEnvironmentVariable(CommunitySetting) is { Length: > 0 } address)
            Browser.Open(address);
        else
            WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.COMMUNITY), "info/community");
    }

    /// <summary>The gifts for coming back: those of the next sheet, or a beginner's own.</summary>
    static void ShowSheet(MemberLoginBonus? bonus, Func<MemberLoginBonus, MemberLoginBonus.SeatInfo> sheet)
    {
        if (bonus != null)
            LoginBonusManager.Show(bonus, sheet(bonus));
    }

    static void OnWorldBoss()
    {
        if (IsWorldBossOpen)
            Pages.ChangeScene(ScenePrefab.WorldBoss, deleteFlg: true);
        else
            MessageDialogCanvas.Tell(TextManager.GetFormat(TextId.WORLDBOSS_OPEN_CONDITIONS, BossRarity, BossUnits));
    }

    /// <summary>A passport begins with a gift.</summary>
    IEnumerator OfferPassport(int shop)
    {
        yield return OpenPack(shop, isFollowed: true);
        yield return GiveLoginBonuses();
    }

    ShopPackWindowCanvas? OpenPack(int shop, bool isFollowed = false) =>
        FindBannerData(shop) is { } banner ? ShopPackWindowCanvas.Open(banner, OnBought, isFollowed) : null;

    /// <summary>Whatever was bought here may have changed the money and what is on offer.</summary>
    void OnBought()
    {
        HeaderFooterController.Instance!.RenewCampaign();
        ShowMember();
        ShowNotices();
        if (bannerList != null && bannerList.IsOpen)
            bannerList.Refresh(MemberBannerHome.FindOpen(listed));
    }

    void OpenBannerList(BANNER_LIST_CATEGORY kind)
    {
        listed = kind;
        bannerList = BannerListController.Open(MemberBannerHome.FindOpen(kind), kind == BANNER_LIST_CATEGORY.RECOMMENDED, OnBought);
    }

    void ShowBanners()
    {
        var banners = MemberBannerHome.FindOpen(BANNER_LIST_CATEGORY.NORMAL);
        Banners.SetupBannerList(banners, OnBought);
        Parts.BannerListButton.SetActive(banners.Count > 0);
    }

    void ShowOffers()
    {
        Parts.WorldBossButton.SetActive(IsWorldBossThere);
        Parts.BeginnerPackButton.SetActive(!MemberData.CreateMine().Is21DaysSinceTheStart()
            && Mine.Find<ShopItems>(item => item.m_shop_id == ShopBanner.SHOP_TYPE_STARTER_PACK && item.isBuyable()) != null);
        ShowPassport(Parts.PassportButton, Parts.m_passportDaysText, ShopBanner.SHOP_TYPE_UMBRA_PASSPORT, Mine.GetOrNull<MemberPassport>(MemberPassport.DataKey));
        ShowPassport(Parts.PremiumPassButton, Parts.m_premiumPassDaysText, ShopBanner.SHOP_TYPE_UMBRA_PASSPORT_PREMIUM, Mine.GetOrNull<MemberPassportPremium>(MemberPassportPremium.DataKey));
        var rookie = Mine.GetOrNull<RookieBonus>(RookieBonus.KEY);
        Parts.NewLoginBonusButton.SetActive(rookie != null);
        Parts.NewLoginBonusCntText.Value = rookie?.btn_message ?? "";
    }

    /// <summary>Grey until one has it; then it tells how long.</summary>
    static void ShowPassport(TextAndButton button, Text days, int shop, Passport? passport)
    {
        var isValid = passport != null && passport.IsValid();
        button.SetActive(FindBannerData(shop) is { } banner && banner.IsOpened());
        button.SetGrey(!isValid);
        button.LvBtnText.Node.Active = !isValid;
        days.Node.Active = isValid;
        days.Value = isValid ? passport!.MakeRemainingTimeText() : "";
    }
}
