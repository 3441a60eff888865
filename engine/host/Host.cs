using System.Diagnostics;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Engine;

/// <summary>Runs a stage in a window, or hidden, until the player closes it or the game quits.</summary>
public sealed class Host : IDisposable
{
    /// <summary>How long a hidden frame waits for requests and loads under way, in real seconds.</summary>
    const double LongestWait = 2;

    readonly HostOptions options;
    readonly DesktopDevice device;
    readonly Display display;
    readonly PosixSignalRegistration[] signals;

    public Host(HostOptions options, params IResourceStore[] stores)
    {
        this.options = options;
        device = new DesktopDevice(options.DataFolder);
        // First of all, so that the player sees at once that something happens.
        var window = new Window(options);
        Stage = new Stage(device, stores) { Sound = options.IsHidden ? new Sound(new SilentOutput()) : Sound.Open() };
        Stage.Screen.Size = window.Size;
        if (!options.IsHidden)
            Stage.Clock.Speed = options.Speed;
        display = new Display(window, Stage, device);
        signals = [PosixSignalRegistration.Create(PosixSignal.SIGINT, End), PosixSignalRegistration.Create(PosixSignal.SIGTERM, End)];
    }

    public Stage Stage { get; }

    /// <summary>What the last frame took of this thread, without waiting for the next one.</summary>
    public TimeSpan FrameWork { get; private set; }

    /// <summary>How often the graphics card was asked to draw, since the start.</summary>
    public int DrawCalls => display.DrawCalls;

    /// <summary>Runs frames until the game ends, or until somebody has seen enough.</summary>
    public void Run(Func<bool>? isOver = null)
    {
        var pacer = new FramePacer(() => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency, seconds => SDL_DelayPrecise((ulong)(seconds * 1e9)));
        while (!display.IsClosed && !device.HasQuit && isOver?.Invoke() != true)
            RunFrame(options.IsHidden ? WaitForOthers() : pacer.Next(Stage.Clock.TargetRate * options.Speed) * options.Speed);
        Stage.NotifyQuitting();
    }

    /// <summary>Runs one frame that counts so many seconds, and shows it.</summary>
    public void RunFrame(double seconds)
    {
        var start = Stopwatch.GetTimestamp();
        display.Read();
        Stage.Step(seconds);
        display.Finish();
        FrameWork = Stopwatch.GetElapsedTime(start);
        display.Swap();
    }

    public void Dispose()
    {
        foreach (var signal in signals)
            signal.Dispose();
        Stage.Dispose();
        display.Dispose();
    }

    /// <summary>Whoever ends the game from a terminal loses as little as one who closes the window; the second time it ends at once.</summary>
    void End(PosixSignalContext signal)
    {
        signal.Cancel = !device.HasQuit;
        device.Quit();
    }

    /// <summary>A hidden run is as fast as it can be, but never outruns what it waits for.</summary>
    double WaitForOthers()
    {
        for (var start = Stopwatch.GetTimestamp(); Stage.Background.IsWorking && Stopwatch.GetElapsedTime(start).TotalSeconds < LongestWait;)
        {
            display.UploadWaiting();
            Thread.Sleep(1);
        }
        return 1.0 / Stage.Clock.TargetRate;
    }
}
