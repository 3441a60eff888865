namespace Engine;

/// <summary>
/// What the engine creates and destroys: nodes, components and loaded resources. A destroyed object equals
/// <c>null</c> through <c>==</c>, however long somebody keeps a reference to it. (<c>is null</c>, <c>?.</c> and
/// <c>??</c> don't know that: keep them off engine objects that may die.)
/// </summary>
public abstract class EngineObject
{
    public virtual string Name { get; set; } = "";

    public bool IsDestroyed { get; private set; }

    /// <summary>Its end has begun: its hooks still run, but nothing can join it any more.</summary>
    internal bool IsGoing { get; private set; }

    /// <summary>Destroys this at the end of the frame, or so many seconds of game time later. Until then it lives in full.</summary>
    public void Destroy(double after = 0) => Live.Stage.Remains.Add(this, after);

    /// <summary>Destroys this at once; the caller's own step still runs to its end.</summary>
    public void DestroyNow()
    {
        if (IsGoing)
            return;
        IsGoing = true;
        TakeApart();
        IsDestroyed = true;
    }

    /// <summary>Lets go of what this holds, with its hooks; runs once.</summary>
    protected internal virtual void TakeApart() { }

    public static bool operator ==(EngineObject? a, EngineObject? b) =>
        ReferenceEquals(a, b) || (a is null || a.IsDestroyed) && (b is null || b.IsDestroyed);

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);

    public override string ToString() => IsDestroyed ? $"{GetType().Name} (destroyed)" : $"{GetType().Name} \"{Name}\"";
}

public static class Liveness
{
    /// <summary>Whether this is neither null nor a destroyed engine object; for references whose type is an interface.</summary>
    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this object? thing) =>
        thing is EngineObject engineObject ? !engineObject.IsDestroyed : thing is not null;
}
