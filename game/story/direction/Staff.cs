namespace Game.Story;

/// <summary>One of those who bring a page to the screen, each a part of it. What isn't there is left out: a page always goes on.</summary>
public abstract class Staff(Director director)
{
    protected Director Director => director;

    protected UIHub Hub => director.Hub;

    protected StoryResources Resources => director.Resources;

    /// <summary>Whether something moves that a tap ends, in place of turning the page.</summary>
    public virtual bool IsDirecting => false;

    /// <summary>Whether something is still on its way out.</summary>
    public virtual bool IsWaitingFinish => false;

    /// <summary>Asks for what a page needs, long before it is shown.</summary>
    public virtual void Preload(Scenario page) { }

    /// <summary>Clears away what the page before has left.</summary>
    public virtual void DirectSetup(Scenario page) { }

    public virtual void DirectStart(Scenario page) { }

    public virtual void DirectFinish(Scenario page) { }

    /// <summary>Brings what moves to its end.</summary>
    public virtual void Skip() { }

    /// <summary>The story is over.</summary>
    public virtual void Complete() { }
}
