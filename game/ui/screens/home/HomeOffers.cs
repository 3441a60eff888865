using Game.UI.Screens.Offers;
using Game.UI.Screens.Shops;
using static Game.Data.Model.MemberBannerBase;

namespace Game.UI.Screens.Home;

/// <summary>What is on offer at home today: passports, packs, and the banners that lead to everything else.</summary>
/// <param name="bought">Called when something was bought here. It may have changed the money, and what is on offer.</param>
sealed class HomeOffers(HomeControlPartsList parts, BannerController banners, Action bought)
{
    BannerListController? list;
    BANNER_LIST_CATEGORY listed;

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    public void Show()
    {
        parts.BeginnerPackButton.SetActive(!MemberData.CreateMine().Is21DaysSinceTheStart()
            && Mine.Find<ShopItems>(item => item.m_shop_id == ShopBanner.SHOP_TYPE_STARTER_PACK && item.isBuyable()) != null);
        ShowPassport(parts.PassportButton, parts.m_passportDaysText, ShopBanner.SHOP_TYPE_UMBRA_PASSPORT, Mine.GetOrNull<MemberPassport>(MemberPassport.DataKey));
        ShowPassport(parts.PremiumPassButton, parts.m_premiumPassDaysText, ShopBanner.SHOP_TYPE_UMBRA_PASSPORT_PREMIUM, Mine.GetOrNull<MemberPassportPremium>(MemberPassportPremium.DataKey));
        var open = MemberBannerHome.FindOpen(BANNER_LIST_CATEGORY.NORMAL);
        banners.SetupBannerList(open, OnBought);
        parts.BannerListButton.SetActive(open.Count > 0);
    }

    public ShopPackWindowCanvas? OpenPack(int shop, bool isFollowed = false) =>
        FindBannerData(shop) is { } banner ? ShopPackWindowCanvas.Open(banner, OnBought, isFollowed) : null;

    public void OpenList(BANNER_LIST_CATEGORY kind)
    {
        listed = kind;
        list = BannerListController.Open(MemberBannerHome.FindOpen(kind), kind == BANNER_LIST_CATEGORY.RECOMMENDED, OnBought);
    }

    void OnBought()
    {
        bought();
        if (list != null && list.IsOpen)
            list.Refresh(MemberBannerHome.FindOpen(listed));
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
