namespace Engine;

/// <summary>Lets code listen to what the pointer does to a node. It takes part only in the kinds that it has entries for.</summary>
public sealed class EventTrigger : Component
{
    /// <summary>Listeners for one kind. A list may have several entries of the same kind.</summary>
    public sealed class Entry(PointerKind kind)
    {
        public PointerKind Kind => kind;

        public Signal<PointerEvent> Listeners { get; } = new();
    }

    public List<Entry> Entries { get; } = [];

    /// <summary>Adds a listener in an entry of its own.</summary>
    public void Add(PointerKind kind, Action<PointerEvent> listener)
    {
        var entry = new Entry(kind);
        entry.Listeners.Add(listener);
        Entries.Add(entry);
    }

    internal bool Handles(PointerKind kind)
    {
        foreach (var entry in Entries)
            if (entry.Kind == kind)
                return true;
        return false;
    }

    internal void Invoke(PointerKind kind, PointerEvent pointer)
    {
        for (var i = 0; i < Entries.Count; i++)
            if (Entries[i].Kind == kind)
                Entries[i].Listeners.Invoke(pointer);
    }
}
