using Game.Data.DataGroup;
using Game.Data.Model;
using Game.UI.Extensions;
using Korvid;
using static Game.Data.Model.MemberBannerBase;
using static Game.UI.ChangeScenePrefabController;

namespace Game.UI;

// Where the buttons of the courtyard lead, and which of them are there today.
public sealed partial class HomeController
{
    const int PassportShop = 9, BeginnerPackShop = 11, PremiumPassShop = 27;
    const int BossRarity = 5, BossUnits = 5;

    void WireButtons()
    {
        Lead(Parts.PresentButton, ScenePrefab.Present);
        Lead(Parts.ItemListButton, ScenePrefab.ItemList);
        Lead(Parts.FollowButton, ScenePrefab.Follow);
        Lead(Parts.ExplorationButton, ScenePrefab.Exploration);
        Parts.NoticeButton.SetButtonOnClick(OnOpenNotice);
        Parts.MissionButton.SetButtonOnClick(OnMission);
        Parts.BannerListButton.SetButtonOnClick(() => BannerListController.Open(FindBanners(BANNER_LIST_CATEGORY.NORMAL)));
        Parts.RecommendedListButton.SetButtonOnClick(() => BannerListController.Open(FindBanners(BANNER_LIST_CATEGORY.RECOMMENDED)));
        NameButton.SetButtonOnClick(() => ChangeNameCanvas.Open(ShowMember));
        Parts.WorldBossButton.SetButtonOnClick(OnWorldBoss);
        Parts.ArenaButton.SetButtonOnClick(() => Pages.ChangeToArenaEntrance(deleteFlg: true));
        foreach (var later in new[]
                 {
                     Parts.BBSButton, Parts.LoginBonusButton, Parts.NewLoginBonusButton, Parts.PassportButton,
                     Parts.PremiumPassButton, Parts.BeginnerPackButton,
                 })
            later.SetButtonOnClick(ComingSoon.Tell);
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

    /// <summary>The boss is for guilds that have enough strong units.</summary>
    static void OnWorldBoss()
    {
        if (Storage.HaveUnitList.Values.Count(unit => unit.StatusData.rare >= BossRarity) >= BossUnits)
            Pages.ChangeScene(ScenePrefab.WorldBoss, deleteFlg: true);
        else
            MessageDialogCanvas.Tell(TextManager.GetFormat(TextId.WORLDBOSS_OPEN_CONDITIONS, BossRarity, BossUnits));
    }

    void ShowBanners()
    {
        var banners = FindBanners(BANNER_LIST_CATEGORY.NORMAL);
        Banners.SetupBannerList(banners);
        Parts.BannerListButton.SetActive(banners.Count > 0);
    }

    /// <summary>The open banners of a kind and those for all; what is sold out is only named among the recommended.</summary>
    static List<MemberBannerBase> FindBanners(BANNER_LIST_CATEGORY kind) =>
    [
        .. Mine.GetAll<MemberBannerHome>().Values
            .Where(banner => banner.IsOpened() && (banner.list_category == (int)kind || banner.list_category == (int)BANNER_LIST_CATEGORY.ALL))
            .Where(banner => banner.limit_cnt != 0 || banner.list_category == (int)BANNER_LIST_CATEGORY.RECOMMENDED)
            .OrderBy(banner => banner.priority),
    ];

    void ShowOffers()
    {
        Parts.WorldBossButton.SetActive(Mine.GetOrNull<WorldBossInSession>("0") is { world_boss_in_session: true });
        Parts.BeginnerPackButton.SetActive(!MemberData.CreateMine().Is21DaysSinceTheStart()
            && Mine.Find<ShopItems>(item => item.m_shop_id == BeginnerPackShop && item.isBuyable()) != null);
        ShowPassport(Parts.PassportButton, Parts.m_passportDaysText, PassportShop, Mine.GetOrNull<MemberPassport>(MemberPassport.DataKey));
        ShowPassport(Parts.PremiumPassButton, Parts.m_premiumPassDaysText, PremiumPassShop, Mine.GetOrNull<MemberPassportPremium>(MemberPassportPremium.DataKey));
        var rookie = Mine.GetOrNull<RookieBonus>(RookieBonus.KEY);
        Parts.NewLoginBonusButton.SetActive(rookie != null);
        Parts.NewLoginBonusCntText.Value = rookie?.btn_message ?? "";
    }

    static void ShowPassport(TextAndButton button, Text days, int shop, Passport? passport)
    {
        var isValid = passport != null && passport.IsValid();
        button.SetActive(MemberBannerBase.FindBannerData(shop) is { } banner && banner.IsOpened());
        button.LvBtnText.Node.Active = !isValid;
        days.Node.Active = isValid;
        days.Value = isValid ? passport!.MakeRemainingTimeText() : "";
    }
}
