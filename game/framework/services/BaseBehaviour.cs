namespace Game.Framework;

/// <summary>Base of nearly every component of the game.</summary>
public abstract class BaseBehaviour : Component
{
    /// <summary>Whether the component's own node is switched on, whatever its parents are.</summary>
    public virtual bool IsActive => Node.Active;
}
