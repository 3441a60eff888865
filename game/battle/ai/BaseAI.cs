namespace Game.Battle;

/// <summary>One unit's mind.</summary>
public sealed class BaseAI
{
    /// <summary>Whether it decides for its unit.</summary>
    public bool IsActive { get; set; }
}
