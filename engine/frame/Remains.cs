namespace Engine;

/// <summary>What waits for its end: at the end of this frame, or some seconds of game time later.</summary>
sealed class Remains(Clock clock)
{
    readonly List<(EngineObject Thing, double Due)> waiting = [];

    public void Add(EngineObject thing, double after) => waiting.Add((thing, after <= 0 ? double.MinValue : clock.Time + after));

    public void Clear()
    {
        // Hooks of what goes may destroy more: that goes in the same round.
        for (var i = 0; i < waiting.Count; i++)
            if (IsDue(waiting[i].Due))
                waiting[i].Thing.DestroyNow();
        waiting.RemoveAll(entry => entry.Thing.IsDestroyed);
    }

    bool IsDue(double due) => due <= clock.Time + Clock.Tolerance;
}
