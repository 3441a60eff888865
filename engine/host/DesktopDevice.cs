using static SDL.SDL3;

namespace Engine;

/// <summary>The player's own machine.</summary>
sealed class DesktopDevice(string dataFolder) : IDevice
{
    public string DataFolder { get; } = Directory.CreateDirectory(dataFolder).FullName;

    public long FreeSpace => new DriveInfo(DataFolder).AvailableFreeSpace;

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public bool MaySleep
    {
        get => SDL_ScreenSaverEnabled();
        set => _ = value ? SDL_EnableScreenSaver() : SDL_DisableScreenSaver();
    }

    public bool HasQuit { get; private set; }

    public void OpenPage(string address)
    {
        if (WebAddress.IsSafe(address) && !SDL_OpenURL(address))
            Log.Warn($"The browser could not be opened: {SDL_GetError()}");
    }

    public void Quit() => HasQuit = true;
}
