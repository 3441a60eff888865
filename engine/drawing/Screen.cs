namespace Engine;

/// <summary>
/// The screen as the game sees it: its own points, counted from the lower left, whatever the window measures. What is
/// drawn takes the window's own pixels, so it is sharp at any size.
/// </summary>
public sealed class Screen
{
    /// <summary>Width and height in the game's points.</summary>
    public Vector2 Size { get; set; } = new(768, 1280);

    /// <summary>Width and height in the pixels that are drawn.</summary>
    public Vector2 Pixels { get; set; } = new(480, 800);
}
