/*
 * Adapts an event stage to what a battle asks of a Venue: fixed facts come from the stage's master
 * row, while plays and clearing go to EventProgress and the price to Campaigns.
 */
namespace Server.Areas;

/// <summary>A stage of an event.</summary>
sealed class EventVenue(EventStage stage, MasterData master, EventProgress progress, Campaigns campaigns) : Venue
{
    public override string Id => stage.id;
    public override int Category => Event;
    public override int Type => 0;
    public override int Level => 1;
    /// <summary>
    /// The event's tab is matched against the kind of each campaign; without a running match the
    /// full act is charged.
    /// </summary>
    public override int ActPoints => campaigns.Lower(stage.act, progress.EventOf(stage)!.tab);
    public override int Exp => stage.exp;
    public override int Opening => stage.m_speak_no_start;
    public override bool CanBeSkipped => stage.is_skip > 0;
    public override bool IsCleared => progress.IsCleared(stage);

    public override List<Wave> Waves => FindWaves(master.EventWaves, stage.battle_count,
        stage.m_event_wave_map_id1, stage.m_event_wave_map_id2, stage.m_event_wave_map_id3, stage.m_event_wave_map_id4, stage.m_event_wave_map_id5);

    public override List<Prize> StageRewards => [new(stage.stage_clear_item_type, stage.stage_clear_item_id, stage.stage_clear_item_num)];
    public override List<Prize> EpisodeRewards => [];
    /// <summary>
    /// The text "1,3" gives 1 and 3; an empty one gives an empty list, which Admits takes as no
    /// restriction.
    /// </summary>
    public override List<int> Elements => [.. stage.entry_attributes.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    public override void Enter(int times) => progress.Enter(stage, times);

    public override void Clear() => progress.Clear(stage);
}
