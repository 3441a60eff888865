/*
 * Shows a banner's picture and decides, from the banner's type, where a tap goes. UpdatePanel
 * wires the button to Follow, which opens a web page, the gacha page or an event's stage
 * selection. Only the two that change the page call leave first, so a window around the panel
 * stays open behind a web page. GoToEvent fills the shared quest selection before it changes the
 * page.
 */
using Game.Data.DataGroup;
using Game.Data.Model;
using Game.UI.Extensions;
using Korvid;
using static Game.Data.Model.MemberBannerBase;
using static Game.UI.ChangeScenePrefabController;

namespace Game.UI;

/// <summary>One banner. A tap leads to what it tells of.</summary>
public sealed class BannerPanelController : Component
{
    public Button m_bannerButton = null!;
    public PictureSlot m_image = null!;

    static ChangeScenePrefabController Pages => ChangeScenePrefabController.Instance!;

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    /// <param name="bought">Told when somebody has bought what the banner tells of.</param>
    /// <param name="leave">Done before another page is opened.</param>
    public void UpdatePanel(MemberBannerBase banner, Action? bought = null, Action? leave = null)
    {
        m_image.Show($"Banner/Textures/banner{banner.pic_id}");
        m_bannerButton.SetButtonOnClick(() => Follow(banner, leave));
    }

    static void Follow(MemberBannerBase banner, Action? leave)
    {
        switch ((BANNER_ACTION_TYPE)banner.type)
        {
            case BANNER_ACTION_TYPE.WEBVIEW:
                WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.HOME_BUTTON_TITLE_NOTICE), banner.param1);
                break;
            case BANNER_ACTION_TYPE.BROWSER:
                WebViewCanvas.OpenOutside(banner.param1);
                break;
            case BANNER_ACTION_TYPE.JAMP_GACHA:
                leave?.Invoke();
                // Here param1 holds a lottery number as text; it is handed on as the page's
                // argument.
                Pages.ChangeSceneAndDeleteOldScene(ScenePrefab.Gacha, [(int)Ids.Number(banner.param1)], ScenePrefab.Home);
                break;
            case BANNER_ACTION_TYPE.JAMP_EVENT:
                leave?.Invoke();
                GoToEvent(banner.param1);
                break;
            // A type without a case of its own still answers the tap with a message.
            default:
                ComingSoon.Tell();
                break;
        }
    }

    static void GoToEvent(string id)
    {
        // This lookup comes before the clearing, so an unknown id leaves the old quest selection
        // as it was.
        if (Storage.Quest.SelectById<EventDungeon>(id) is not { } dungeon)
            return;
        // Clearing has to come before the new event and dungeon are filled in, or it would wipe
        // them.
        Storage.ClearQuestSelection();
        var selection = Storage.QuestSelection;
        selection.SetCategoryToEvent();
        (selection.Event.Event, selection.Event.Dungeon) = (Storage.Quest.SelectById<Event>(id), dungeon);
        Pages.ChangeToEventStageSelection(dungeon);
    }
}
