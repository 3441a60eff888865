namespace Game.Battle.Scene;

/// <summary>Works out what a battle's stage costs now: campaigns begin and end while somebody fights.</summary>
public static class StageCampaigns
{
    public static void Apply(BattleData data)
    {
        var campaigns = new QuestDataStorage(DataBaseManagerUtility.GetDBUser()).MakeCampaignHandler();
        if (data.getStageType() == BattleData.StageType.Quest && DataBaseManagerUtility.GetData<Stage>(data.StageId) is { } story)
            campaigns.AssignToStoryStage([story]);
        else if (data.getStageType() == BattleData.StageType.Event && DataBaseManagerUtility.GetData<EventStage>(data.StageId) is { } stage)
            campaigns.AssignToEventStage([stage], DataBaseManagerUtility.GetDBUser().GetOrNull<EventDungeon>(stage.m_event_dungeon_id));
    }
}
