/*
 * Opens quest pages with a way back that is laid out here, in place of the page the player really
 * came from. The dungeon entries, and the stage entry that takes a dungeon, first write tab or
 * mode into the shared quest selection and then start the change, which itself hands nothing to
 * the page.
 */
namespace Game.UI.Kit;

// Ways into the quests from elsewhere. Back leads through the pages that the player would have come by.
public sealed partial class ChangeScenePrefabController
{
    static QuestSelectionData Selection => DataStorageWhenChangeScenePrefab.Instance!.QuestSelection;

    /// <summary>
    /// Lets go of the other pages and resets the way back to a single Home, since the stack does
    /// not take the same page twice in a row.
    /// </summary>
    public void ChangeToQuestCategorySelection() =>
        ChangeSceneAndDeleteOldScene(ScenePrefab.QuestCategorySelection, backSceneId: ScenePrefab.Home);

    /// <summary>
    /// The empty way is not null, so the stack is still reset: it ends as Home,
    /// QuestCategorySelection.
    /// </summary>
    public void ChangeToQuestChapterSelection(bool deleteFlg = false) =>
        ChangeSceneOnWay(ScenePrefab.QuestChapterSelection, ScenePrefab.QuestCategorySelection, [], deleteFlg);

    /// <summary>
    /// The stack becomes Home, category, chapter, episode, so the first step back shows the
    /// episodes.
    /// </summary>
    public void ChangeToQuestStorySelection(bool deleteFlg = false) =>
        ChangeSceneOnWay(ScenePrefab.QuestStorySelection, ScenePrefab.QuestEpisodeSelection,
            [ScenePrefab.QuestCategorySelection, ScenePrefab.QuestChapterSelection], deleteFlg);

    public void ChangeToSPQuestSelection(bool deleteFlg = false) =>
        ChangeToDungeons(DungeonMode.SPQuest, deleteFlg);

    public void ChangeToEnhancementDungeonSelection(bool deleteFlg = false) =>
        ChangeToDungeons(DungeonMode.Enhancement, deleteFlg);

    /// <summary>Shows the dungeons of a division, on its own tab.</summary>
    public void ChangeToEventDungeon(Event.DisplayDivision division, bool deleteFlg = false)
    {
        Selection.SetupDungeonCanvasTabNum(division);
        ChangeToDungeons(DungeonSetting.FindMode(division), deleteFlg);
    }

    public void ChangeToEventDungeon(EventDungeon? dungeon, bool deleteFlg = false)
    {
        if (dungeon != null)
            ChangeToEventDungeon(dungeon.GetDisplayDivision(), deleteFlg);
    }

    /// <summary>Shows the stages of the dungeon that is selected.</summary>
    public void ChangeToEventStageSelection(bool deleteFlg = false) =>
        ChangeSceneOnWay(ScenePrefab.QuestEventStageSelection, ScenePrefab.QuestEventDungeonSelection, [ScenePrefab.QuestCategorySelection], deleteFlg);

    public void ChangeToEventStageSelection(EventDungeon? dungeon, bool deleteFlg = false)
    {
        if (dungeon == null)
            return;
        Selection.SetupDungeonCanvasTabNum(dungeon.GetDisplayDivision());
        // The overload called next only changes the page, so the mode must be set here; otherwise
        // the selection would keep that of an earlier visit.
        Selection.DungeonCanvasSetting = new DungeonSetting(DungeonSetting.FindMode(dungeon.GetDisplayDivision()));
        ChangeToEventStageSelection(deleteFlg);
    }

    public void ChangeToArenaEntrance(bool deleteFlg = false) =>
        ChangeSceneOnWay(ScenePrefab.ArenaEntranceList, ScenePrefab.QuestCategorySelection, [], deleteFlg);

    void ChangeToDungeons(DungeonMode mode, bool deleteFlg)
    {
        Selection.DungeonCanvasSetting = new DungeonSetting(mode);
        ChangeSceneOnWay(ScenePrefab.QuestEventDungeonSelection, ScenePrefab.QuestCategorySelection, [], deleteFlg);
    }
}
