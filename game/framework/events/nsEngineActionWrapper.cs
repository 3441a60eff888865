namespace Game.Framework;

/// <summary>An event that can always be raised, and whose listeners can be taken off all at once.</summary>
public abstract class ListenerChain<TAction> where TAction : Delegate
{
    readonly List<TAction> m_delegates = [];

    public void Add(TAction listener) => m_delegates.Add(listener);

    /// <summary>Takes one listener off; of equal ones the latest.</summary>
    public void Remove(TAction listener)
    {
        var last = m_delegates.LastIndexOf(listener);
        if (last >= 0)
            m_delegates.RemoveAt(last);
    }

    public void Clear() => m_delegates.Clear();

    /// <summary>The listeners as they are now: one may take itself off while it is called.</summary>
    protected TAction[] Listeners => m_delegates.ToArray();
}

public sealed class nsEngineActionWrapper : ListenerChain<Action>
{
    public void Invoke()
    {
        foreach (var listener in Listeners)
            listener();
    }
}

public sealed class nsEngineActionWrapper<T> : ListenerChain<Action<T>>
{
    public void Invoke(T argument)
    {
        foreach (var listener in Listeners)
            listener(argument);
    }
}

public sealed class nsEngineActionWrapper<T1, T2> : ListenerChain<Action<T1, T2>>
{
    public void Invoke(T1 first, T2 second)
    {
        foreach (var listener in Listeners)
            listener(first, second);
    }
}
