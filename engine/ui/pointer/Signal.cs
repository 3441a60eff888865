namespace Engine;

/// <summary>
/// Something that happens to a control, and those who listen: they run in the order in which they came. They can be
/// replaced as a whole, and one can be taken off by an equal one (the same method of the same object).
/// </summary>
public sealed class Signal
{
    Action? listeners;

    public void Add(Action listener) => listeners += listener;

    public void Remove(Action listener) => listeners -= listener;

    public void Clear() => listeners = null;

    /// <summary>Calls everyone who listened when the call began; the failure of one doesn't keep the others from it.</summary>
    public void Invoke() => Guard.RunAll(listeners);
}

/// <summary>A <see cref="Signal"/> that says something with it.</summary>
public sealed class Signal<T>
{
    Action<T>? listeners;

    public void Add(Action<T> listener) => listeners += listener;

    public void Remove(Action<T> listener) => listeners -= listener;

    public void Clear() => listeners = null;

    public void Invoke(T value) => Guard.RunAll(listeners, value);
}
