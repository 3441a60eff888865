namespace Engine;

/// <summary>Steps all routines once a frame, in the order in which they were started.</summary>
public sealed class RoutineRunner
{
    readonly List<Routine> running = [];
    bool isRunning;

    internal RoutineRunner(Clock clock) => Clock = clock;

    internal Clock Clock { get; }

    /// <summary>
    /// Runs the first step inside this call. On an inactive node nothing starts; the same enumerator started twice is
    /// one routine.
    /// </summary>
    public Routine Start(Component owner, IEnumerator steps)
    {
        if (owner.FindRoutine(steps) is { } known)
            return known;
        var routine = new Routine(this, owner, steps);
        if (owner.IsDestroyed || !owner.Node.ActiveInHierarchy || !owner.Node.IsLive)
        {
            Log.Warn($"{owner.GetType().Name} on {owner.Node.Path}: an inactive node starts no routine.");
            routine.Stop();
            return routine;
        }
        owner.Adopt(routine);
        routine.Advance();
        if (!routine.IsDone)
            running.Add(routine);
        return routine;
    }

    internal void Run()
    {
        isRunning = true;
        var ended = false;
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = running[i];
            if (routine.IsReady(Clock))
                routine.Advance();
            ended |= routine.IsDone;
        }
        isRunning = false;
        if (ended)
            running.RemoveAll(static routine => routine.IsDone);
    }

    internal void RunEndOfFrame()
    {
        // Whoever starts now and waits for the end of a frame means the next one.
        var count = running.Count;
        for (var i = 0; i < count; i++)
            if (running[i] is { WaitsForEndOfFrame: true, IsDone: false } routine)
                routine.Advance();
    }

    /// <summary>Whoever waited for an ended routine goes on at once while routines run, else when they run next.</summary>
    internal void Resume(Routine waiter)
    {
        if (isRunning && !waiter.IsDone)
            waiter.Advance();
    }
}
