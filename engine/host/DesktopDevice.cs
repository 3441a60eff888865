using System.Diagnostics;
using static SDL.SDL3;

namespace Engine;

/// <summary>The player's own machine.</summary>
sealed class DesktopDevice(string dataFolder) : IDevice
{
    long noticeTime;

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

    public Notice? Notice
    {
        get;
        set => (field, noticeTime) = (value, Stopwatch.GetTimestamp());
    }

    /// <summary>The notice whose time has come.</summary>
    public Notice? DueNotice => Notice is { } notice && Stopwatch.GetElapsedTime(noticeTime) >= notice.Delay ? notice : null;

    public string PushToken => "";

    public bool HasQuit { get; private set; }

    public bool OpenPage(string address)
    {
        if (!WebAddress.IsSafe(address))
            return false;
        var isOpened = SDL_OpenURL(address);
        if (!isOpened)
            Log.Warn($"The browser could not be opened: {SDL_GetError()}");
        return isOpened;
    }

    public Pending<string> AskAdvertisingId() => Pending<string>.Of("");

    public void Quit() => HasQuit = true;
}
