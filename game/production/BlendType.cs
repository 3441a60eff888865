namespace Game.Production;

/// <summary>How an effect mixes with what lies behind it.</summary>
public enum BlendType
{
    /// <summary>As the names of its materials say.</summary>
    DEFAULT,
    OPACITY,
    ALPHATEST,
    BLEND,
    ADD,
    SUB,
    NEGA,
}
