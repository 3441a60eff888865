namespace Engine;

/// <summary>All tweens of a stage. Those on one thing run side by side; the later one has the last word.</summary>
public sealed class Tweens
{
    readonly List<Tween> running = [];
    readonly Clock clock;

    internal Tweens(Clock clock) => this.clock = clock;

    /// <summary>Moves a value of any kind, for example the fill of a gauge. The target is what has to live for it, and what finds it.</summary>
    public Tween To<T>(object? target, Func<T> get, Action<T> set, T end, double seconds, Ease? ease = null) =>
        To(target, get, set, _ => end, Mixing.Of<T>(), seconds, ease);

    /// <summary>An empty sequence, to which tweens are added.</summary>
    public Sequence Sequence()
    {
        var sequence = new Sequence();
        Add(sequence);
        return sequence;
    }

    public bool IsPlaying(object targetOrId)
    {
        foreach (var tween in running)
            if (!tween.IsDone && Concerns(tween, targetOrId))
                return true;
        return false;
    }

    /// <summary>Ends the tweens of a node, a component or an id where they stand; returns how many.</summary>
    public int Stop(object targetOrId) => EndAll(targetOrId, static tween => tween.Stop());

    /// <summary>Brings the tweens of a node, a component or an id to their end, callbacks included; returns how many.</summary>
    public int Complete(object targetOrId) => EndAll(targetOrId, static tween => tween.Complete());

    internal Tween To<T>(object? target, Func<T> get, Action<T> set, Func<T, T> end, Func<T, T, float, T> mix, double seconds, Ease? ease)
    {
        var tween = new ValueTween<T>(target, get, set, end, mix, seconds, ease);
        if (seconds <= 0)
            tween.WriteNow();
        Add(tween);
        return tween;
    }

    internal void Add(Tween tween)
    {
        if (tween.IsListed || tween.IsPart)
            return;
        tween.IsListed = true;
        running.Add(tween);
    }

    internal void Step()
    {
        // What callbacks add now sets out with the next step.
        var count = running.Count;
        for (var i = 0; i < count; i++)
            Guarded(running[i], static (tween, delta) => tween.Prepare(delta));
        for (var i = 0; i < count; i++)
            Guarded(running[i], static (tween, delta) => tween.Move(delta));
        running.RemoveAll(Leaves);
    }

    void Guarded(Tween tween, Action<Tween, double> step)
    {
        try
        {
            if (!tween.IsPart)
                step(tween, tween.IsReal ? clock.UnscaledDelta : clock.Delta);
        }
        catch (Exception error)
        {
            Guard.Report(tween.Target ?? "tween", error);
            tween.Stop();
        }
    }

    int EndAll(object targetOrId, Action<Tween> end)
    {
        var ended = 0;
        var count = running.Count;
        for (var i = 0; i < count; i++)
            if (running[i] is { IsDone: false, IsPart: false } tween && Concerns(tween, targetOrId))
            {
                end(tween);
                ended++;
            }
        return ended;
    }

    static bool Concerns(Tween tween, object targetOrId) =>
        ReferenceEquals(tween.Target, targetOrId) || Equals(tween.Id, targetOrId)
        || tween.Target is Component component && ReferenceEquals(component.Node, targetOrId);

    static bool Leaves(Tween tween)
    {
        if (!tween.IsDone && !tween.IsPart)
            return false;
        tween.IsListed = false;
        return true;
    }
}
