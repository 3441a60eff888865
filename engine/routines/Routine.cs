namespace Engine;

/// <summary>
/// A sequence of steps spread over frames, owned by a component and gone with it. The handle can be waited for and
/// stopped, from inside too.
/// </summary>
public sealed class Routine : IPending
{
    readonly RoutineRunner runner;
    readonly Stack<IEnumerator> steps = new();
    readonly IEnumerator root;
    List<Routine>? waiters;
    double due;
    bool isDueReal;
    Func<bool>? condition;
    bool isStepping;

    internal Routine(RoutineRunner runner, Component owner, IEnumerator steps)
    {
        this.runner = runner;
        Owner = owner;
        root = steps;
        this.steps.Push(steps);
    }

    public Component Owner { get; }

    public bool IsDone { get; private set; }

    /// <summary>Whether it has ended by an error, which is in the log.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>No step before this frame.</summary>
    internal int NotBefore { get; private set; }

    internal bool WaitsForEndOfFrame { get; private set; }

    internal bool IsDrivenBy(IEnumerator enumerator) => ReferenceEquals(root, enumerator);

    /// <summary>Ends the routine; a step under way still runs to its next yield.</summary>
    public void Stop() => End();

    internal bool IsReady(Clock clock)
    {
        if (IsDone || WaitsForEndOfFrame || clock.FrameCount < NotBefore)
            return false;
        if (due != 0)
            return (isDueReal ? clock.UnscaledTime : clock.Time) + Clock.Tolerance > due;
        return condition is null || IsConditionMet();
    }

    internal void Advance()
    {
        // A routine that is resumed by the end of its own child, inside its own step, goes on there.
        if (isStepping)
            return;
        isStepping = true;
        try
        {
            while (!IsDone && !StepOnce()) { }
        }
        catch (Exception error)
        {
            Fail(error);
        }
        isStepping = false;
        if (IsDone)
            Release();
    }

    /// <summary>Runs to the next yield. True when the routine now waits.</summary>
    bool StepOnce()
    {
        var top = steps.Peek();
        if (!top.MoveNext())
        {
            steps.Pop();
            if (steps.Count == 0)
                End();
            return false;
        }
        return !IsDone && WaitFor(top.Current);
    }

    bool WaitFor(object? yielded)
    {
        NotBefore = runner.Clock.FrameCount + 1;
        due = 0;
        condition = null;
        WaitsForEndOfFrame = false;
        switch (yielded)
        {
            case IEnumerator child:
                steps.Push(child);
                return false;
            case Routine other:
                if (other.IsDone)
                    return false;
                (other.waiters ??= []).Add(this);
                NotBefore = int.MaxValue;
                return true;
            case Delay.ForSeconds wait:
                isDueReal = wait.IsReal;
                if (wait.Length > 0)
                    due = (wait.IsReal ? runner.Clock.UnscaledTime : runner.Clock.Time) + wait.Length;
                return true;
            case Delay.ForCondition wait:
                condition = wait.Holds;
                return !wait.Holds();
            case IPending pending:
                condition = EndOf(pending);
                return !pending.IsDone;
            case Delay.FrameEnd:
                WaitsForEndOfFrame = true;
                return true;
            default:
                return true;
        }
    }

    /// <summary>Apart from the rest, or every wait of any kind would make an object for it.</summary>
    static Func<bool> EndOf(IPending pending) => () => pending.IsDone;

    bool IsConditionMet()
    {
        try
        {
            return condition!();
        }
        catch (Exception error)
        {
            Fail(error);
            return false;
        }
    }

    void Fail(Exception error)
    {
        Guard.Report(Owner, error);
        HasFailed = true;
        End();
    }

    void End()
    {
        if (IsDone)
            return;
        IsDone = true;
        Owner.Routines?.Remove(this);
        if (!isStepping)
            Release();
    }

    /// <summary>Cleans up what was stopped in the middle, and lets go on whoever waited, in this very frame.</summary>
    void Release()
    {
        while (steps.TryPop(out var stopped))
            Guard.Run(Owner, () => (stopped as IDisposable)?.Dispose());
        if (waiters is null)
            return;
        foreach (var waiter in waiters)
        {
            waiter.NotBefore = 0;
            runner.Resume(waiter);
        }
        waiters = null;
    }
}
