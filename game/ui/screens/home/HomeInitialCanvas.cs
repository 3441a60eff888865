/*
 * Prepares the player's data and then picks the page to show. StartScene reloads belongings and
 * units and maps the quest progress in separate frames, then looks for a quest left in
 * SceneTransitionData. Without one it goes home; with one it loads the quest data, plays closing
 * scenes after a first clear, and lets ReturnTo choose the page. ReturnTo and its helpers answer
 * true once they have changed the page, and false sends the player home. EndScene clears the
 * transition data, so one battle is not used for a second return.
 */
using Game.Story;
using Game.UI.Screens.Quests;

namespace Game.UI.Screens.Home;

/// <summary>The first page whenever the guild is entered. It shows nothing: it leads back to where a battle came from, or else home.</summary>
public sealed class HomeInitialCanvas : BasePagePrefab
{
    /// <summary>Whoever gives up before this stage is won gets advice.</summary>
    const long AdviceLimitStageId = 10120115;

    /// <summary>
    /// Any other category is led to the arena by ReturnTo.
    /// </summary>
    const int StoryCategory = 1, EventCategory = 2;

    /// <summary>What follows the last scene of the main story, once.</summary>
    const string EndingStory = "16";

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    static QuestDataStorage Quests => Storage.Quest;

    static QuestSelectionData Selection => Storage.QuestSelection;

    protected override IEnumerator? StartScene()
    {
        Live.Clock.Scale = 1;
        // One large piece of work a frame.
        Storage.ReloadBelongings();
        yield return null;
        Storage.ReloadUnitData();
        TellDeviceToken();
        yield return null;
        QuestProgressMapper.MapAll();
        if (SceneTransitionData.FindQuest() is not { } quest)
        {
            GoHome();
            yield break;
        }
        var quests = new QuestSetupProcessToSelection();
        yield return quests.Run();
        // TellEnd looks stages up in the quest data, so it is skipped when loading that data
        // failed.
        if (quests.HasSucceeded && quest.firstClear)
            yield return TellEnd(quest);
        // If loading failed, ReturnTo is not even called. Going home leaves the loading cover up,
        // because HomeController ends it after building its background.
        if (!quests.HasSucceeded || !ReturnTo(quest))
        {
            GoHome();
            yield break;
        }
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.ADVANCED);
        NowLoading.Instance!.EndLoading();
    }

    /// <summary>What the battle has left counts for one return.</summary>
    public override void EndScene() => SceneTransitionData.ClearAll();

    /// <summary>There is nothing to go back to.</summary>
    protected override void OnBack()
    {
    }

    static void GoHome() => Pages.ChangeSceneAndDeleteOldScene(ChangeScenePrefabController.ScenePrefab.Home);

    static void TellDeviceToken()
    {
        var messages = RemoteMessagingService.Instance;
        // A service that is not ready and an empty token both end this without a request.
        if (!messages.IsReady || messages.GetDeviceToken() is not { Length: > 0 } token)
            return;
        Net.Api.Settingj.DeviceToken.Request.Fetch(token);
        messages.ClearKeepingDeviceToken();
    }

    /// <summary>Plays the scene after the battle, if there is one.</summary>
    static IEnumerator TellEnd(SceneTransitionData.Quest quest)
    {
        var story = quest.category == StoryCategory
            ? Quests.SelectById<Stage>(quest.stageId)?.GetStoryNoOfEnd()
            : Quests.SelectById<EventStage>(quest.stageId)?.GetStoryNoOfEnd();
        yield return DemoScriptPlayer.Show(story ?? "", staysCovered: true);
        // The ending plays only if this stage is the last of the story, is cleared, and the ending
        // has not been marked as played.
        if (quest.stageId != Quests.FindStoryEnd()?.id || !Quests.IsClearedStoryEndStage() || MemberAchievement.Instance.IsPlayedEndingStory(EndingStory))
            yield break;
        yield return DemoScriptPlayer.Show(EndingStory, staysCovered: true);
        // Marked and saved only after the scene is over, so an interrupted ending is played again
        // after another first clear only.
        MemberAchievement.Instance.SetPlayedEndingStoryNo(EndingStory);
        MemberAchievement.Save();
    }

    static bool ReturnTo(SceneTransitionData.Quest quest)
    {
        // Advice goes before the category, so giving up leads there from story, event and arena
        // alike.
        if (quest.giveUp && NeedsAdvice())
        {
            Pages.ChangeSceneAndDeleteOldScene(ChangeScenePrefabController.ScenePrefab.Advice);
            return true;
        }
        switch (quest.category)
        {
            case StoryCategory:
                return ReturnToStory(quest);
            case EventCategory:
                return ReturnToEvent(quest);
            default:
                Pages.ChangeToArenaEntrance(deleteFlg: true);
                return true;
        }
    }

    /// <summary>
    /// Without progress the number is 0, which needs advice. Stage 10120115 itself needs it until
    /// cleared, while 10120116 does not. The record cannot be null in the last test, since 0 never
    /// equals the limit.
    /// </summary>
    static bool NeedsAdvice()
    {
        var progress = Quests.GetProgressStage();
        var reached = progress == null ? 0 : Ids.Number(progress.m_quest_stage_id);
        return reached < AdviceLimitStageId || reached == AdviceLimitStageId && !progress!.IsCleared();
    }

    static bool ReturnToStory(SceneTransitionData.Quest quest)
    {
        if (Quests.SelectById<Stage>(quest.stageId) is not { } stage)
            return false;
        // After a first clear the next stage is preselected, if it exists and can be selected;
        // otherwise the same stage is offered again.
        if (quest.firstClear && FindNext(stage) is { } next && next.CanSelect())
            stage = next;
        Selection.SetCategoryToStory();
        // Chapter and episode are taken from the stage finally chosen, as the next one may belong
        // to others.
        Selection.Story.Chapter = Quests.SelectById<QuestChapter>(stage.m_quest_chapter_id);
        Selection.Story.Episode = Quests.SelectById<QuestEpisode>(stage.m_quest_episode_id);
        Selection.Story.Stage = stage;
        Pages.ChangeToQuestStorySelection(deleteFlg: true);
        return true;
    }

    /// <summary>
    /// The search stays within the stage's own kind, and a sub stage is tested first, before hard
    /// mode is looked at.
    /// </summary>
    static Stage? FindNext(Stage stage) => stage.IsSub() ? Quests.FindNextStoryStageInSub(stage.id)
        : stage.IsHardMode() ? Quests.FindNextStoryStageInMainHard(stage.id)
        : Quests.FindNextStoryStageInMainNormal(stage.id);

    static bool ReturnToEvent(SceneTransitionData.Quest quest)
    {
        // An unknown stage, an unknown event and one that is over all lead to the event page of
        // the division the battle noted. The end itself counts as over: an event ending at 12:00
        // is closed at 12:00 sharp.
        if (Quests.SelectById<EventStage>(quest.stageId) is not { } stage
            || Quests.SelectById<Event>(stage.m_event_dungeon_id) is not { } current
            || current.GetEndDate() <= ServerSyncTime.Instance!.DateTimeNow)
        {
            Pages.ChangeToEventDungeon(quest.eventDisplayDivision, deleteFlg: true);
            return true;
        }
        if (Quests.SelectById<EventDungeon>(stage.m_event_dungeon_id) is not { } dungeon)
            return false;
        // After a first clear the latest stage of the dungeon replaces the one just played, if it
        // can be selected.
        if (quest.firstClear && Quests.FindLatestEventStage(dungeon) is { } latest && latest.CanSelect())
            stage = latest;
        Selection.SetCategoryToEvent();
        (Selection.Event.Event, Selection.Event.Dungeon, Selection.Event.Stage) = (current, dungeon, stage);
        // With nothing remaining for this event the stage selection is passed over and the
        // dungeon's page opens instead.
        if (Selection.GetEventStageRemainderNum(current, Quests.MakeAllList<MemberEventStage>()) == 0)
            Pages.ChangeToEventDungeon(dungeon, deleteFlg: true);
        else
            Pages.ChangeToEventStageSelection(dungeon, deleteFlg: true);
        return true;
    }
}
