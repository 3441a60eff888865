/*
 * Marks event dungeons and their stages as open and cleared, going by the player's event records.
 * MapToEvent goes through the events, lets IsOpen decide about the dungeon, and passes it to Open
 * or Close, which set the stages through Mark. IsOpen may ask quests.IsPlayableEvent, which stays
 * false until UpdateLatestStoryStage has found a stage, so the story has to be mapped first. Where
 * two events share a dungeon, the later one writes over the marks of the earlier.
 */
namespace Game.Data;

// The same for events. Each opens a dungeon with stages of its own; several may open the same one.
public sealed partial class QuestProgressMapper
{
    /// <summary>The first stage of all events waits until the story is far enough.</summary>
    const long FirstEventStageId = 101;

    void MapToEvent()
    {
        var progresses = quests.MakeAllList<MemberEventStage>();
        foreach (var one in quests.MakeAllList<Event>())
        {
            if (quests.SelectById<EventDungeon>(one.m_event_dungeon_id) is not { } dungeon)
                continue;
            dungeon.SetDisplayDivision(one.GetDisplayDivision());
            // Sorted by no, since Open asks a stage's predecessor whether it is cleared, and one
            // in the same dungeon must have been marked by then.
            var stages = quests.MakeEventStageListByDungeon(dungeon).OrderBy(stage => stage.no).ToList();
            foreach (var stage in stages)
            {
                stage.SetStatusDisplayAvailability(dungeon.status_disp);
                stage.AssignBannerParam(dungeon.GetStageBannerId());
            }
            // The last record that fits event, dungeon and stage is the progress; the event is
            // checked too because another one may use the same dungeon.
            if (IsOpen(stages, progresses))
                Open(dungeon, stages, progresses.FindLast(progress =>
                    progress.m_event_id == one.id
                    && progress.m_event_dungeon_id == dungeon.id
                    && stages.Exists(stage => stage.IsEqualId(progress.m_event_stage_id))));
            else
                Close(dungeon, stages);
        }
    }

    /// <summary>A dungeon opens with the stage that its first one follows, wherever that is.</summary>
    bool IsOpen(List<EventStage> stages, List<MemberEventStage> progresses)
    {
        if (stages.Find(stage => stage.IsEqualNo(1)) is not { } first)
            return false;
        if (first.before_id == NoStage)
            return Ids.Number(first.id) != FirstEventStageId || quests.IsPlayableEvent();
        if (FindCondition(first) is not { } condition)
            return false;
        // With a before_id of 205, a record at 206 opens the dungeon, one at 205 does so only if
        // cleared, and without a record it stays shut. This relies on ids that grow in the order
        // of play.
        var progress = progresses.Find(one => condition.IsEqualDungeon(one.m_event_dungeon_id));
        return progress != null
            && Ids.Number(progress.m_event_stage_id) is var reached
            && (reached > first.before_id || (reached == first.before_id && progress.IsCleared()));
    }

    void Open(EventDungeon dungeon, List<EventStage> stages, MemberEventStage? progress)
    {
        var reached = Ids.Number(progress?.m_event_stage_id ?? "");
        foreach (var stage in stages)
        {
            var condition = FindCondition(stage);
            if (condition != null)
                stage.SetConditionStageName(condition.name);
            stage.SetEventDungeonType(dungeon.type);
            var id = Ids.Number(stage.id);
            // With the record at 303, stage 302 counts as cleared, 303 as the record says, and 304
            // can be chosen once its predecessor is cleared.
            if (id <= reached)
                Mark(stage, isSelectable: true, isCleared: id < reached || progress!.IsCleared());
            else if (stage.IsEqualNo(1))
                Mark(stage, isSelectable: true, isCleared: false);
            else if (condition != null)
                Mark(stage, isSelectable: condition.IsCleared(), isCleared: false);
        }
        dungeon.SetSelectable(true);
        // TrueForAll would also hold for an empty list, but IsOpen has already found a first
        // stage.
        dungeon.SetAllCleared(stages.TrueForAll(stage => stage.IsCleared()));
    }

    // Whether all was cleared stays known.
    static void Close(EventDungeon dungeon, List<EventStage> stages)
    {
        dungeon.SetSelectable(false);
        foreach (var stage in stages)
            Mark(stage, isSelectable: false, isCleared: false);
    }

    static void Mark(EventStage stage, bool isSelectable, bool isCleared)
    {
        stage.SetSelectable(isSelectable);
        stage.SetCleared(isCleared);
    }

    /// <summary>The stage to be cleared before this one.</summary>
    EventStage? FindCondition(EventStage stage) => stage.before_id > 0 ? quests.SelectById<EventStage>(stage.before_id.ToString()) : null;
}
