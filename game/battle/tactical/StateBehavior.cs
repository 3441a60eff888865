namespace Game.Battle;

/// <summary>How a state goes by.</summary>
public enum StateBehavior
{
    /// <summary>It lies on a square and never ages by itself.</summary>
    Permanent = 1,

    /// <summary>It ages with its holder's turns.</summary>
    Temporary = 2,

    /// <summary>It neither ages nor is it used up.</summary>
    Hidden = 4,
}
