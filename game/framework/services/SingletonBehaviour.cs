namespace Game.Framework;

/// <summary>
/// A component that is the one reachable service of its type from the moment it is created. The latest one wins;
/// <see cref="Instance"/> never makes one.
/// </summary>
public abstract class SingletonBehaviour<T> : BaseBehaviour where T : SingletonBehaviour<T>
{
    // One a thread, as the engine's stage is: tests run side by side.
    [ThreadStatic] static T? m_this;

    public static T? Instance => m_this;

    protected override void OnCreated() => m_this = (T)this;

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(m_this, this))
            m_this = null;
    }
}
