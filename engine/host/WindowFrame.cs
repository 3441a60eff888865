namespace Engine;

/// <summary>Where the screen lies in the window: in its middle, as large as it fits, with borders if the shapes differ.</summary>
public readonly record struct WindowFrame(Vector2 Screen, Vector2 Window, Vector2 WindowPixels)
{
    /// <summary>Whether there is room for a picture; a minimised window has none.</summary>
    public bool HasRoom => Vector2.Min(Window, WindowPixels) is { X: > 0, Y: > 0 };

    float Scale => Math.Min(Window.X / Screen.X, Window.Y / Screen.Y);

    /// <summary>The pixels that the screen takes.</summary>
    public Vector2 Pixels
    {
        get
        {
            var exact = Screen * Scale * WindowPixels / Window;
            return new Vector2(Math.Max(1, MathF.Round(exact.X)), Math.Max(1, MathF.Round(exact.Y)));
        }
    }

    /// <summary>From a place in the window, counted from its upper left, to a point of the screen, from the lower left.</summary>
    public Vector2 ToScreen(Vector2 place)
    {
        var fromMiddle = (place - Window / 2) / Scale;
        return new Vector2(Screen.X / 2 + fromMiddle.X, Screen.Y / 2 - fromMiddle.Y);
    }

    /// <summary>A rectangle of the screen (lower left corner, size) in the window (upper left corner, size).</summary>
    public Vector4 ToWindow(Vector4 area)
    {
        var corner = Window / 2 + new Vector2(area.X - Screen.X / 2, Screen.Y / 2 - area.Y - area.W) * Scale;
        return new Vector4(corner, area.Z * Scale, area.W * Scale);
    }
}
