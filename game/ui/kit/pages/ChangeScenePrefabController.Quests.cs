using Game.Data.DataGroup;
using Game.Data.Model;

namespace Game.UI;

// Ways into the quests from elsewhere. Back leads through the pages that the player would have come by.
public sealed partial class ChangeScenePrefabController
{
    static QuestSelectionData Selection => DataStorageWhenChangeScenePrefab.Instance!.QuestSelection;

    public void ChangeToQuestCategorySelection(IReadOnlyList<object>? dataList = null) =>
        ChangeSceneAndDeleteOldScene(ScenePrefab.QuestCategorySelection, dataList, ScenePrefab.Home);

    public void ChangeToQuestChapterSelection(IReadOnlyList<object>? dataList = null, bool deleteFlg = false) =>
        ChangeSceneOnWay(ScenePrefab.QuestChapterSelection, ScenePrefab.QuestCategorySelection, [], deleteFlg, dataList);

    public void ChangeToQuestStorySelection(IReadOnlyList<object>? dataList = null, bool deleteFlg = false) =>
        ChangeSceneOnWay(ScenePrefab.QuestStorySelection, ScenePrefab.QuestEpisodeSelection,
            [ScenePrefab.QuestCategorySelection, ScenePrefab.QuestChapterSelection], deleteFlg, dataList);

    public void ChangeToSPQuestSelection(IReadOnlyList<object>? dataList = null, bool deleteFlg = false) =>
        ChangeToDungeons(DungeonMode.SPQuest, dataList, deleteFlg);

    public void ChangeToEnhancementDungeonSelection(IReadOnlyList<object>? dataList = null, bool deleteFlg = false) =>
        ChangeToDungeons(DungeonMode.Enhancement, dataList, deleteFlg);

    /// <summary>Shows the dungeons of a division, on its own tab.</summary>
    public void ChangeToEventDungeon(Event.DisplayDivision division, IReadOnlyList<object>? dataList = null, bool deleteFlg = false)
    {
        Selection.SetupDungeonCanvasTabNum(division);
        ChangeToDungeons(DungeonSetting.FindMode(division), dataList, deleteFlg);
    }

    public void ChangeToEventDungeon(EventDungeon? dungeon, IReadOnlyList<object>? dataList = null, bool deleteFlg = false)
    {
        if (dungeon != null)
            ChangeToEventDungeon(dungeon.GetDisplayDivision(), dataList, deleteFlg);
    }

    /// <summary>Shows the stages of the dungeon that is selected.</summary>
    public void ChangeToEventStageSelection(IReadOnlyList<object>? dataList = null, bool deleteFlg = false) =>
        ChangeSceneOnWay(ScenePrefab.QuestEventStageSelection, ScenePrefab.QuestEventDungeonSelection, [ScenePrefab.QuestCategorySelection], deleteFlg, dataList);

    public void ChangeToEventStageSelection(EventDungeon? dungeon, IReadOnlyList<object>? dataList = null, bool deleteFlg = false)
    {
        if (dungeon == null)
            return;
        Selection.SetupDungeonCanvasTabNum(dungeon.GetDisplayDivision());
        Selection.DungeonCanvasSetting = new DungeonSetting(DungeonSetting.FindMode(dungeon.GetDisplayDivision()));
        ChangeToEventStageSelection(dataList, deleteFlg);
    }

    public void ChangeToArenaEntrance(IReadOnlyList<object>? dataList = null, bool deleteFlg = false) =>
        ChangeSceneOnWay(ScenePrefab.ArenaEntranceList, ScenePrefab.QuestCategorySelection, [], deleteFlg, dataList);

    void ChangeToDungeons(DungeonMode mode, IReadOnlyList<object>? dataList, bool deleteFlg)
    {
        Selection.DungeonCanvasSetting = new DungeonSetting(mode);
        ChangeSceneOnWay(ScenePrefab.QuestEventDungeonSelection, ScenePrefab.QuestCategorySelection, [], deleteFlg, dataList);
    }
}
