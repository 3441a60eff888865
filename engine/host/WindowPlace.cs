using System.Globalization;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Where the player had the window last, and how large, in a file of five numbers.</summary>
sealed unsafe class WindowPlace(string file)
{
    /// <summary>Puts the window there, unless that screen is gone.</summary>
    public void Restore(SDL_Window* window)
    {
        if (Read() is not [var left, var top, var width, var height, var isMaximized])
            return;
        var middle = new SDL_Point { x = left + width / 2, y = top + height / 2 };
        var screen = SDL_GetDisplayForPoint(&middle);
        SDL_Rect room;
        if (width <= 0 || height <= 0 || !SDL_GetDisplayUsableBounds(screen, &room) || !SDL_PointInRect(&middle, &room))
            return;
        SDL_SetWindowSize(window, Math.Min(width, room.w), Math.Min(height, room.h));
        SDL_SetWindowPosition(window, left, top);
        if (isMaximized != 0)
            SDL_MaximizeWindow(window);
        // Some systems resize a window when they find time: whoever asks for its size now is to hear of the new one.
        SDL_SyncWindow(window);
    }

    public void Keep(SDL_Window* window)
    {
        var isMaximized = (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0;
        int left, top, width, height;
        SDL_GetWindowPosition(window, &left, &top);
        SDL_GetWindowSize(window, &width, &height);
        try
        {
            File.WriteAllText(file, string.Join(' ', left, top, width, height, isMaximized ? 1 : 0));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"The window's place was not kept: {error.Message}");
        }
    }

    int[] Read()
    {
        try
        {
            return File.Exists(file) ? [.. File.ReadAllText(file).Split(' ').Select(word => int.Parse(word, CultureInfo.InvariantCulture))] : [];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException or OverflowException)
        {
            return [];
        }
    }
}
