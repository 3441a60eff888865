namespace Engine;

/// <summary>How a surface mixes with what is there.</summary>
public enum BlendMode
{
    /// <summary>Covers by alpha.</summary>
    Alpha,
    Add,
    Subtract,
    Multiply,

    /// <summary>Turns what is there into its negative, where this is bright.</summary>
    Negative,

    /// <summary>Covers what is there and hides what is drawn behind it later.</summary>
    Opaque,
}
