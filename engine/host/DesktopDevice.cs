/*
 * Answers what the engine asks of a desktop machine, mostly through SDL. Notices and the wish to
 * quit are only recorded here: Display polls DueNotice in each Read, and Host.Run checks HasQuit
 * before each frame.
 */
using System.ComponentModel;
using System.Diagnostics;
using static SDL.SDL3;

namespace Engine;

/// <summary>The player's own machine.</summary>
sealed class DesktopDevice(string dataFolder) : IDevice
{
    static readonly TimeSpan LongestSearch = TimeSpan.FromSeconds(3);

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
        // Each assignment restarts the delay: a notice with a Delay of 5 s becomes due 5 s after
        // it was last set, and stays due until replaced.
        set => (field, noticeTime) = (value, Stopwatch.GetTimestamp());
    }

    /// <summary>The notice whose time has come.</summary>
    public Notice? DueNotice => Notice is { } notice && Stopwatch.GetElapsedTime(noticeTime) >= notice.Delay ? notice : null;

    public string PushToken => "";

    public bool HasQuit { get; private set; }

    /// <summary>
    /// On Linux the wait for the opener runs on another thread, so the frame goes on and the answer
    /// comes with a later one.
    /// </summary>
    public Pending<bool> OpenPage(string address) =>
        !WebAddress.IsSafe(address) ? Pending<bool>.Of(false)
        : OperatingSystem.IsLinux() ? Live.Stage.Background.Run(() => OpenWithDesktop(address))
        : Pending<bool>.Of(SDL_OpenURL(address));

    /// <summary>Only the exit code tells whether a program was found; one that goes on running was.</summary>
    static async Task<bool> OpenWithDesktop(string address)
    {
        try
        {
            using var opener = Process.Start("xdg-open", [address]);
            await Task.WhenAny(opener.WaitForExitAsync(), Task.Delay(LongestSearch));
            return !opener.HasExited || opener.ExitCode == 0;
        }
        catch (Win32Exception)
        {
            // Thrown when xdg-open cannot be started, as when it is not installed; the caller gets
            // false rather than an Error.
            return false;
        }
    }

    public Pending<string> AskAdvertisingId() => Pending<string>.Of("");

    public void Quit() => HasQuit = true;
}
