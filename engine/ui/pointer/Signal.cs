namespace Engine;

/// <summary>
/// Something that happens to a control, and those who listen: they run in the order in which they came. They can be
/// replaced as a whole, and one can be taken off by an equal one (the same method of the same object).
/// </summary>
public sealed class Signal
{
    readonly List<Action> listeners = [];

    public int Count => listeners.Count;

    public void Add(Action listener) => listeners.Add(listener);

    public void Remove(Action listener) => listeners.Remove(listener);

    public void Clear() => listeners.Clear();

    /// <summary>Calls everyone who listened when the call began; the failure of one doesn't keep the others from it.</summary>
    public void Invoke()
    {
        if (listeners.Count == 0)
            return;
        using var snapshot = Snapshot<Action>.Of(listeners);
        foreach (var listener in snapshot.Items)
            Guard.Run(listener.Target, listener);
    }
}

/// <summary>A <see cref="Signal"/> that says something with it.</summary>
public sealed class Signal<T>
{
    readonly List<Action<T>> listeners = [];

    public int Count => listeners.Count;

    public void Add(Action<T> listener) => listeners.Add(listener);

    public void Remove(Action<T> listener) => listeners.Remove(listener);

    public void Clear() => listeners.Clear();

    public void Invoke(T value)
    {
        if (listeners.Count == 0)
            return;
        using var snapshot = Snapshot<Action<T>>.Of(listeners);
        foreach (var listener in snapshot.Items)
            try
            {
                listener(value);
            }
            catch (Exception error)
            {
                Guard.Report(listener.Target, error);
            }
    }
}
