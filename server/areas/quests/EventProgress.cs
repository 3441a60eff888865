/*
 * Keeps one record for each event, holding the furthest stage reached and the plays left today.
 * Find is the way in for changes: it creates the record on first use and renews the daily plays
 * when the date has changed, so Enter, AddPlays and Clear go through it. IsCleared only reads, and
 * takes a missing record as nothing cleared; IsOpen builds on it to check the stage before.
 */
namespace Server.Areas;

/// <summary>How far the player has come in the events, and how often they may still go today.</summary>
sealed class EventProgress(Player player, MasterData master, ServerClock clock)
{
    public GameEvent? EventOf(EventStage stage) => master.Events.All.FirstOrDefault(game => game.m_event_dungeon_id == stage.m_event_dungeon_id);

    public bool IsOpen(EventStage stage) =>
        EventOf(stage) is { } game && ServerClock.Read(game.date_from) < clock.Now && clock.Now <= ServerClock.Read(game.date_to)
        && (stage.before_id == 0 || master.EventStages.Find(stage.before_id) is { } before && IsCleared(before));

    /// <summary>
    /// Stage ids are compared as numbers: with stage 12 recorded, 11 is cleared by its lower id, 12
    /// only once is_cleared is set.
    /// </summary>
    public bool IsCleared(EventStage stage) =>
        player.EventStages.Find(EventOf(stage)!.id) is { } reached
        && (int.Parse(reached.m_event_stage_id) > int.Parse(stage.id) || reached.m_event_stage_id == stage.id && reached.is_cleared > 0);

    public void Clear(EventStage stage)
    {
        var reached = Find(EventOf(stage)!);
        if (int.Parse(stage.id) < int.Parse(reached.m_event_stage_id))
            return;
        reached.m_event_stage_id = stage.id;
        reached.is_cleared = 1;
    }

    /// <summary>Plays that were opened with keys are used after those of the day.</summary>
    public void Enter(EventStage stage, int times)
    {
        var game = EventOf(stage)!;
        // An event with num 0 has no limit, so nothing is counted.
        if (game.num == 0)
            return;
        var reached = Find(game);
        Refusal.If(reached.base_cnt + reached.append_cnt < times, ErrorCode.DailyLimit);
        // With 2 plays of the day, 3 from keys and 4 asked for, 2 come from each.
        var fromDay = Math.Min(reached.base_cnt, times);
        reached.base_cnt -= fromDay;
        reached.append_cnt -= times - fromDay;
        reached.daily_cnt += times;
    }

    public void AddPlays(GameEvent game, int keys) => Find(game).append_cnt += game.num_recovery * keys;

    /// <summary>One record for each event, with the plays of the present day.</summary>
    public EventStageProgress Find(GameEvent game)
    {
        var reached = player.EventStages.Find(game.id) ?? player.EventStages.Put(new EventStageProgress
        {
            id = game.id,
            m_event_id = game.id,
            m_event_dungeon_id = game.m_event_dungeon_id,
            m_event_stage_id = master.EventStages.All.First(stage => stage.m_event_dungeon_id == game.m_event_dungeon_id && stage.no == 1).id,
        });
        if (reached.count_date != clock.Today)
        {
            // append_cnt is left alone here, so unused plays from keys carry over to the next day.
            reached.count_date = clock.Today;
            reached.daily_cnt = 0;
            reached.base_cnt = game.num;
        }
        return reached;
    }
}
