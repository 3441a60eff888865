/*
 * Adapts a story stage to what a battle asks of a Venue, with facts from the master row, clearing
 * from StoryProgress and the price from Campaigns. Enter isn't overridden, so the story has no
 * limit of plays a day.
 */
namespace Server.Areas;

/// <summary>A stage of the story.</summary>
sealed class StoryVenue(Stage stage, MasterData master, StoryProgress progress, Campaigns campaigns) : Venue
{
    const int MainLine = 1;
    const int Normal = 1;

    public override string Id => stage.id;
    public override int Category => Story;
    public override int Type => stage.type;
    public override int Level => stage.lv;

    // The way forward is free: only going again costs.
    public override int ActPoints => stage is { type: MainLine, lv: Normal } && !IsCleared ? 0 : campaigns.Lower(stage.act, Campaigns.OfStory);

    public override int Exp => stage.exp;
    public override int Opening => stage.m_speak_no_start;
    public override bool CanBeSkipped => stage.is_skip > 0;
    public override bool IsCleared => progress.IsCleared(stage);

    /// <summary>
    /// Only the first battle_count of the five ids are looked up, so with 3 the last two are
    /// ignored.
    /// </summary>
    public override List<Wave> Waves => FindWaves(master.Waves, stage.battle_count,
        stage.m_quest_wave_map_id1, stage.m_quest_wave_map_id2, stage.m_quest_wave_map_id3, stage.m_quest_wave_map_id4, stage.m_quest_wave_map_id5);

    public override List<Prize> StageRewards => [new(stage.stage_clear_item_type, stage.stage_clear_item_id, stage.stage_clear_item_num)];

    /// <summary>
    /// Two prizes in a fixed order: that of the episode, then that of the chapter.
    /// </summary>
    public override List<Prize> EpisodeRewards =>
    [
        new(stage.episode_clear_item_type, stage.episode_clear_item_id, stage.episode_clear_item_num),
        new(stage.chapter_clear_item_type, stage.chapter_clear_item_id, stage.chapter_clear_item_num),
    ];

    public Stage Stage => stage;

    public override void Clear() => progress.Clear(stage);
}
