namespace Engine;

/// <summary>How the mouse's pointer looks.</summary>
public enum PointerLook
{
    Arrow,

    /// <summary>Over what can be clicked.</summary>
    Hand,

    /// <summary>Over what can be typed into.</summary>
    Text,
}
