namespace Engine;

/// <summary>Something a routine can wait for; asked once a frame.</summary>
public interface IPending
{
    bool IsDone { get; }
}

/// <summary>A result that is still being made. It always ends, with a result or with an error.</summary>
public sealed class Pending<T> : IPending
{
    Action<Pending<T>>? continuation;

    public bool IsDone { get; private set; }

    public T? Result { get; private set; }

    public Exception? Error { get; private set; }

    public static Pending<T> Of(T? result) => new() { IsDone = true, Result = result };

    /// <summary>Calls back on the main thread once it is done; at once if it is done already.</summary>
    public Pending<T> Then(Action<Pending<T>> next)
    {
        if (IsDone)
            next(this);
        else
            continuation += next;
        return this;
    }

    internal void Complete(Task<T> ended)
    {
        if (ended.IsCompletedSuccessfully)
            Result = ended.Result;
        else
            Error = ended.Exception?.InnerException ?? new OperationCanceledException();
        IsDone = true;
        Guard.RunAll(continuation, this);
        continuation = null;
    }
}
