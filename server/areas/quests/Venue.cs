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

    /// <summary>The scene before the battle, 0 for none.</summary>
    public abstract int Opening { get; }

    public abstract bool CanBeSkipped { get; }
    public abstract bool IsCleared { get; }
    public abstract List<Wave> Waves { get; }
    public abstract List<Prize> StageRewards { get; }
    public abstract List<Prize> EpisodeRewards { get; }

    /// <summary>Elements that may come in; empty for all.</summary>
    public virtual List<int> Elements => [];

    public bool Admits(Card card) => Elements.Count == 0 || Elements.Contains(card.attribute);

    /// <summary>Some may be played only so often a day.</summary>
    public virtual void Enter(int times)
    {
    }

    public abstract void Clear();

    public static Venue Find(Call call, int category, string id)
    {
        var master = call.Master;
        if (category == Event && master.EventStages.Find(id) is { } eventStage && call.Events.IsOpen(eventStage))
            return new EventVenue(eventStage, master, call.Events, call.Campaigns);
        if (category == Story && master.Stages.Find(id) is { } stage && call.Story.IsOpen(stage))
            return new StoryVenue(stage, master, call.Story, call.Campaigns);
        throw new Refusal(ErrorCode.StageNotOpen);
    }

    protected static List<Wave> FindWaves(MasterTable<Wave> waves, int count, params ReadOnlySpan<long> ids)
    {
        var found = new List<Wave>();
        foreach (var id in ids[..count])
            found.Add(waves.Find(id)!);
        return found;
    }
}
