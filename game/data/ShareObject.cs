namespace Game.Data;

/// <summary>Something that one scene leaves for the next.</summary>
public abstract class ShareObject
{
    /// <summary>At most one object of each key waits.</summary>
    public abstract string GetKey();
}
