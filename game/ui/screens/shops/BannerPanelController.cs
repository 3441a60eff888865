/*
 * Shows a banner's picture and, on a tap, does what the banner's type says. UpdatePanel wires the
 * button to Follow, which chooses by type and passes packs to OfferPack and events to GoToEvent.
 * What `param1` means depends on the type: a shop's or lottery's number, an event's id, or what a
 * web view or browser is to open. `leave` runs only in the branches that change the page; dialogs
 * and windows open over the current one.
 */
using Game.UI.Screens.Offers;
using static Game.Data.Model.MemberBannerBase;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Shops;

/// <summary>One banner. A tap leads to what it tells of.</summary>
public class BannerPanelController : Component
{
    public Button m_bannerButton = null!;
    public PictureSlot m_image = null!;

    static ChangeScenePrefabController Pages => ChangeScenePrefabController.Instance!;

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    /// <param name="bought">Told when somebody has bought what the banner tells of.</param>
    /// <param name="leave">Done before another page is opened.</param>
    public virtual void UpdatePanel(MemberBannerBase banner, Action? bought = null, Action? leave = null)
    {
        m_image.Show(PathUtility.GetBannerPath(banner.pic_id));
        m_bannerButton.SetButtonOnClick(() => Follow(banner, bought, leave));
    }

    static void Follow(MemberBannerBase banner, Action? bought, Action? leave)
    {
        // A type that isn't listed does nothing. The same goes for a shop list or lottery whose
        // `param1` is no number: its `when` fails and no other case takes it.
        switch ((BANNER_ACTION_TYPE)banner.type)
        {
            case BANNER_ACTION_TYPE.JAMP_SHOP:
                OfferPack(banner, bought);
                break;
            case BANNER_ACTION_TYPE.JAMP_SHOP_LIST when int.TryParse(banner.param1, out var shop):
                ShopListController.Open(shop, bought);
                break;
            case BANNER_ACTION_TYPE.WEBVIEW:
                WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.HOME_BUTTON_TITLE_NOTICE), banner.param1);
                break;
            case BANNER_ACTION_TYPE.BROWSER:
                Browser.Open(banner.param1);
                break;
            case BANNER_ACTION_TYPE.JAMP_GACHA when int.TryParse(banner.param1, out var lottery):
                leave?.Invoke();
                Pages.ChangeSceneAndDeleteOldScene(ScenePrefab.Gacha, lottery, ScenePrefab.Home);
                break;
            // Must stand before the plain event case, since the first match wins. While no event
            // can be played, the tap only shows a message and `leave` isn't called.
            case BANNER_ACTION_TYPE.JAMP_EVENT when !Storage.Quest.IsPlayableEvent():
                MessageDialogCanvas.Tell($"{TextManager.Get(TextId.QUEST_HEADER_TITLE_EVENT_DUNGEON)}\n{TextManager.Get(TextId.SP_BUTTON_TEXT)}");
                break;
            case BANNER_ACTION_TYPE.JAMP_EVENT:
                leave?.Invoke();
                GoToEvent(banner.param1);
                break;
        }
    }

    /// <summary>A shop's banner has the shop's number, and is open as long as its pack is sold.</summary>
    static void OfferPack(MemberBannerBase banner, Action? bought)
    {
        // Without a number, or without a pack for it, the tap ends silently; the dialog below is
        // for packs that exist but aren't open.
        if (!int.TryParse(banner.param1, out var shop) || MemberBannerBase.FindBannerData(shop) is not { } pack)
            return;
        // Asked at the tap, not when the banner was drawn, so a sale that ended meanwhile is
        // noticed.
        if (banner.IsOpened() && pack.IsOpened())
            ShopPackWindowCanvas.Open(pack, bought);
        else
            ShopPackWindowCanvas.ShowDialogOfCantBuy();
    }

    static void GoToEvent(string id)
    {
        // The same id names the dungeon and its event. The dungeon is looked up before anything is
        // cleared, so an unknown id leaves the old selection as it was.
        if (Storage.Quest.SelectById<EventDungeon>(id) is not { } dungeon)
            return;
        // Clearing comes before the new values are written; afterwards it would wipe them, and the
        // stage page would find no event.
        Storage.ClearQuestSelection();
        var selection = Storage.QuestSelection;
        selection.SetCategoryToEvent();
        (selection.Event.Event, selection.Event.Dungeon) = (Storage.Quest.SelectById<Event>(id), dungeon);
        Pages.ChangeToEventStageSelection(dungeon);
    }
}
