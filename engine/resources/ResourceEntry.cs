namespace Engine;

/// <summary>One loaded resource: read once, whoever asks first, and read again after it was destroyed or let go.</summary>
sealed class ResourceEntry(Func<EngineObject?> read)
{
    readonly Lock gate = new();
    EngineObject? held;
    WeakReference<EngineObject>? loose;
    bool isMissing;

    public EngineObject? Value
    {
        get
        {
            lock (gate)
            {
                if (IfLoaded is { } there)
                    return held = there;
                if (isMissing)
                    return null;
                held = read();
                isMissing = held is null;
                return held;
            }
        }
    }

    public EngineObject? IfLoaded
    {
        get
        {
            var there = held ?? (loose is not null && loose.TryGetTarget(out var target) ? target : null);
            return there is { IsDestroyed: false } ? there : null;
        }
    }

    /// <summary>Keeps the object only as long as somebody else holds it.</summary>
    public void Loosen()
    {
        lock (gate)
        {
            if (held is null)
                return;
            loose = new WeakReference<EngineObject>(held);
            held = null;
        }
    }
}
