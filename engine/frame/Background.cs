using System.Collections.Concurrent;

namespace Engine;

/// <summary>Runs work on other threads and hands its results in on the main thread, at the start of a frame.</summary>
public sealed class Background
{
    readonly ConcurrentQueue<Action> finished = new();
    int underWay;

    /// <summary>How many pieces of work have not been handed in yet; a hidden run waits for them.</summary>
    public int UnderWay => Volatile.Read(ref underWay);

    /// <summary>Whether something is still being made, rather than waiting to be handed in.</summary>
    public bool IsWorking => UnderWay > finished.Count;

    /// <summary>Starts the work; the answer is done from the frame on in which it is handed in. A failure is logged, whoever looks at it.</summary>
    public Pending<T> Run<T>(Func<T> work) => Run(() => Task.FromResult(work()));

    public Pending<T> Run<T>(Func<Task<T>> work) => Await(Task.Run(work));

    /// <summary>Hands in the result of something that is under way by itself.</summary>
    public Pending<T> Await<T>(Task<T> work)
    {
        var pending = new Pending<T>();
        Interlocked.Increment(ref underWay);
        work.ContinueWith(ended =>
        {
            if (ended.Exception is { InnerException: { } error })
                Guard.Report("work on another thread", error);
            finished.Enqueue(() => pending.Complete(ended));
        }, TaskContinuationOptions.ExecuteSynchronously);
        return pending;
    }

    internal void HandIn()
    {
        // Only what is there now: who starts more work when it is told must not keep the frame.
        for (var count = finished.Count; count > 0 && finished.TryDequeue(out var action); count--)
        {
            Interlocked.Decrement(ref underWay);
            Guard.Run("result of other thread", action);
        }
    }
}
