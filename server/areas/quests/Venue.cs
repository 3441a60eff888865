using Server.Http;
using Server.Master;

namespace Server.Areas;

/// <summary>A stage as a battle sees it: of the story or of an event.</summary>
abstract class Venue
{
    public const int Story = 1;
    public const int Event = 2;

    public abstract string Id { get; }
    public abstract int Category { get; }
    public abstract int Type { get; }
    public abstract int Level { get; }

    /// <summary>What the next battle costs.</summary>
    public abstract int ActPoints { get; }

    public abstract int Exp { get; }
    public abstract bool CanBeSkipped { get; }
    public abstract bool IsCleared { get; }
    public abstract List<Wave> Waves { get; }
    public abstract List<Prize> StageRewards { get; }
    public abstract List<Prize> EpisodeRewards { get; }

    /// <summary>Elements that may come in; empty for all.</summary>
    public virtual List<int> Elements => [];

    /// <summary>Some may be played only so often a day.</summary>
    public virtual void Enter(int times)
    {
    }

    public abstract void Clear();

    public static Venue Find(Call call, int category, string id)
    {
        var master = call.Master;
        if (category == Event && master.EventStages.Find(id) is { } eventStage && call.Events.IsOpen(eventStage))
            return new EventVenue(eventStage, master, call.Events);
        if (category == Story && master.Stages.Find(id) is { } stage && call.Story.IsOpen(stage))
            return new StoryVenue(stage, master, call.Story);
        throw new Refusal(ErrorCode.StageNotOpen);
    }

    protected static List<Wave> FindWaves(MasterTable<Wave> waves, int count, params ReadOnlySpan<long> ids)
    {
        var found = new List<Wave>();
        foreach (var id in ids[..count])
            found.Add(waves.Find(id)!);
        return found;
    }

    protected static Prize Reward(int type, int id, int number) => new() { item_type = type, item_id = id, item_num = number };
}

sealed class StoryVenue(Stage stage, MasterData master, StoryProgress progress) : Venue
{
    const int MainLine = 1;
    const int Normal = 1;

    public override string Id => stage.id;
    public override int Category => Story;
    public override int Type => stage.type;
    public override int Level => stage.lv;

    // The way forward is free: only going again costs.
    public override int ActPoints => stage is { type: MainLine, lv: Normal } && !IsCleared ? 0 : stage.act;

    public override int Exp => stage.exp;
    public override bool CanBeSkipped => stage.is_skip > 0;
    public override bool IsCleared => progress.IsCleared(stage);

    public override List<Wave> Waves => FindWaves(master.Waves, stage.battle_count,
        stage.m_quest_wave_map_id1, stage.m_quest_wave_map_id2, stage.m_quest_wave_map_id3, stage.m_quest_wave_map_id4, stage.m_quest_wave_map_id5);

    public override List<Prize> StageRewards => [Reward(stage.stage_clear_item_type, stage.stage_clear_item_id, stage.stage_clear_item_num)];

    public override List<Prize> EpisodeRewards =>
    [
        Reward(stage.episode_clear_item_type, stage.episode_clear_item_id, stage.episode_clear_item_num),
        Reward(stage.chapter_clear_item_type, stage.chapter_clear_item_id, stage.chapter_clear_item_num),
    ];

    public Stage Stage => stage;

    public override void Clear() => progress.Clear(stage);
}

sealed class EventVenue(EventStage stage, MasterData master, EventProgress progress) : Venue
{
    public override string Id => stage.id;
    public override int Category => Event;
    public override int Type => 0;
    public override int Level => 1;
    public override int ActPoints => stage.act;
    public override int Exp => stage.exp;
    public override bool CanBeSkipped => stage.is_skip > 0;
    public override bool IsCleared => progress.IsCleared(stage);

    public override List<Wave> Waves => FindWaves(master.EventWaves, stage.battle_count,
        stage.m_event_wave_map_id1, stage.m_event_wave_map_id2, stage.m_event_wave_map_id3, stage.m_event_wave_map_id4, stage.m_event_wave_map_id5);

    public override List<Prize> StageRewards => [Reward(stage.stage_clear_item_type, stage.stage_clear_item_id, stage.stage_clear_item_num)];
    public override List<Prize> EpisodeRewards => [];
    public override List<int> Elements => [.. stage.entry_attributes.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    public override void Enter(int times) => progress.Enter(stage, times);

    public override void Clear() => progress.Clear(stage);
}
