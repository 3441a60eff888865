namespace Engine;

/// <summary>How a game is shown.</summary>
public sealed record HostOptions
{
    public required string Title { get; init; }

    /// <summary>By which the system knows the program, for example to put its windows together.</summary>
    public string? Id { get; init; }

    public required string DataFolder { get; init; }

    /// <summary>The window's size until the player changes it. The screen has the shape in which the window opens.</summary>
    public Vector2 WindowSize { get; init; } = new(480, 800);

    /// <summary>Whether the window opens where it was last, and as large.</summary>
    public bool RemembersWindow { get; init; }

    /// <summary>A PNG file as wide as the window, which is seen until the game shows something.</summary>
    public string? StartPicture { get; init; }

    /// <summary>What surrounds the start picture.</summary>
    public Color StartGround { get; init; } = Color.Black;

    /// <summary>A PNG file for the window's corner and the list of programs.</summary>
    public string? Icon { get; init; }

    /// <summary>Without a window: as fast as frames can be drawn, on a clock that counts whole frames, and silent.</summary>
    public bool IsHidden { get; init; }

    /// <summary>How many times as fast the game runs.</summary>
    public double Speed { get; init; } = 1;
}

/// <summary>There is no way to show the game here. The message is for the player.</summary>
public sealed class HostException(string message) : Exception(message);
