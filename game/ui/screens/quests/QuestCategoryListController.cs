/*
 * Draws the buttons of the adventure menu and leads to the page behind each. Reload goes through
 * ItemList and lets Show work out, from stored event and arena data, whether a way is open and
 * what its title says. Renew asks the server first when the home data is due, then draws again. A
 * tap ends in Enter, which only changes the page.
 */
using Game.Net.Api.Homej;
using static Game.UI.Screens.Quests.QuestCategory;

namespace Game.UI.Screens.Quests;

/// <summary>The ways into adventure: the story, events, training and the arena. What is still closed says so.</summary>
public sealed class QuestCategoryListController : Component
{
    public List<QuestCategory> ItemList = [];

    static ChangeScenePrefabController Pages => ChangeScenePrefabController.Instance!;

    static bool IsPlayableEvent => DataStorageWhenChangeScenePrefab.Instance!.Quest.IsPlayableEvent();

    /// <summary>
    /// Null while the player's data holds no such record; IsOpen then counts the arena as closed
    /// and TitleOf uses the default text.
    /// </summary>
    static ArenaButtonText? Arena => DatabaseUser.CreateAsMyAccount().GetOrNull<ArenaButtonText>("0");

    protected override void OnEnabled() => Reload();

    /// <summary>The arena may have opened or closed meanwhile.</summary>
    public void Reload()
    {
        foreach (var item in ItemList)
            Show(item);
    }

    /// <summary>Whoever has played on without going home, or has stood there for long, learns here that an arena has begun or ended.</summary>
    public IEnumerator Renew()
    {
        if (!HomeAPIChecker.Instance!.IsDue)
            yield break;
        var asked = new ResponseHandling<PreLoad.Response>();
        PreLoad.Request.Fetch(asked, Failures.Silent);
        // The outcome isn't looked at: after a silent failure the buttons are drawn again from
        // what is already stored.
        yield return asked;
        Reload();
    }

    static void Show(QuestCategory item)
    {
        var isOpen = IsOpen(item.Kind);
        item.Title.Value = TitleOf(item.Kind, isOpen);
        // The name would only repeat the title where both read the same, so it shows just for a
        // closed way whose title has become a notice.
        item.Name.Node.Active = !isOpen && item.Title.Value != item.Name.Value;
        item.TapArea.Interactable = isOpen;
        item.TapArea.SetButtonOnClick(() => Enter(item.Kind));
    }

    /// <summary>
    /// The &amp;&amp; binds first: the story is open regardless of events, the others need a
    /// playable event, and the arena must be open as well.
    /// </summary>
    static bool IsOpen(Category kind) =>
        kind == Category.Story || IsPlayableEvent && (kind != Category.Arena || Arena?.IsOpen == true);

    /// <summary>
    /// The order of the cases counts. An open arena without a playable event fails the arena case's
    /// condition and falls to the closed text; an arena that can be entered is caught before the
    /// last case, so it never gets the training title.
    /// </summary>
    static string TitleOf(Category kind, bool isOpen) => kind switch
    {
        Category.Story => TextManager.Get(TextId.QUEST_HEADER_TITLE_STORY),
        Category.Arena when IsPlayableEvent || Arena?.IsOpen != true =>
            Arena?.arena_msg is { Length: > 0 } message ? message : TextManager.Get(TextId.DEFAULT_ARENA_BUTTON_TEXT),
        _ when !isOpen => TextManager.Get(TextId.SP_BUTTON_TEXT),
        Category.SPQuest => TextManager.Get(TextId.QUEST_HEADER_TITLE_EVENT_DUNGEON),
        _ => TextManager.Get(TextId.QUEST_HEADER_TITLE_ENHANCEMENT_DUNGEON),
    };

    static void Enter(Category kind)
    {
        switch (kind)
        {
            case Category.Story:
                Pages.ChangeToQuestChapterSelection();
                break;
            case Category.SPQuest:
                Pages.ChangeToSPQuestSelection();
                break;
            case Category.Enhancement:
                Pages.ChangeToEnhancementDungeonSelection();
                break;
            default:
                Pages.ChangeToArenaEntrance();
                break;
        }
    }
}
