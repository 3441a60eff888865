using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Runs a stage in a window, or hidden, until the player closes it or the game quits.</summary>
public sealed class Host : IDisposable
{
    /// <summary>How long a hidden frame waits for requests and loads under way, in real seconds.</summary>
    const double LongestWait = 2;

    readonly HostOptions options;
    readonly DesktopDevice device;
    readonly Window window;
    readonly GlDevice drawing;
    bool isClosed;

    public Host(HostOptions options, params IResourceStore[] stores)
    {
        this.options = options;
        device = new DesktopDevice(options.DataFolder);
        window = new Window(options);
        Stage = new Stage(device, stores) { Sound = options.IsHidden ? new Sound(new SilentOutput()) : Sound.Open() };
        drawing = new GlDevice(Window.FindFunction, Stage.Screen, Stage.Resources.Uploads);
        Stage.Cameras.Device = drawing;
        Stage.Screen.Size = options.WindowSize;
        FitScreen();
    }

    public Stage Stage { get; }

    /// <summary>What the last frame took of this thread, without waiting for the next one.</summary>
    public TimeSpan FrameWork { get; private set; }

    /// <summary>How often the graphics card was asked to draw, since the start.</summary>
    public int DrawCalls => drawing.Calls;

    /// <summary>Runs frames until the game ends, or until somebody has seen enough.</summary>
    public void Run(Func<bool>? isOver = null)
    {
        var pacer = new FramePacer(() => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency, seconds => SDL_DelayPrecise((ulong)(seconds * 1e9)));
        while (!isClosed && !device.HasQuit && isOver?.Invoke() != true)
            RunFrame(options.IsHidden ? WaitForOthers() : pacer.Next(Stage.Clock.TargetRate * options.Speed) * options.Speed);
        Stage.NotifyQuitting();
    }

    public void Dispose()
    {
        Stage.Dispose();
        drawing.Dispose();
        window.Dispose();
    }

    /// <summary>Runs one frame that counts so many seconds, and shows it.</summary>
    public void RunFrame(double seconds)
    {
        var start = Stopwatch.GetTimestamp();
        FitScreen();
        ReadEvents();
        window.Show(device.DueNotice);
        Stage.Step(seconds);
        var pixels = window.PixelSize;
        drawing.Show((int)pixels.X, (int)pixels.Y);
        drawing.UploadWaiting();
        FrameWork = Stopwatch.GetElapsedTime(start);
        window.Swap();
    }

    /// <summary>A hidden run is as fast as it can be, but never outruns what it waits for.</summary>
    double WaitForOthers()
    {
        for (var start = Stopwatch.GetTimestamp(); Stage.Background.IsWorking && Stopwatch.GetElapsedTime(start).TotalSeconds < LongestWait;)
        {
            drawing.UploadWaiting();
            Thread.Sleep(1);
        }
        return 1.0 / Stage.Clock.TargetRate;
    }

    WindowFrame Frame => new(Stage.Screen.Size, window.Size, window.PixelSize);

    void FitScreen()
    {
        if (Frame is { HasRoom: true } frame)
            Stage.Screen.Pixels = frame.Pixels;
    }

    void ReadEvents()
    {
        var frame = Frame;
        window.FollowText(Stage.Input.TextArea is { } area ? frame.ToWindow(area) : null);
        while (window.Read(out var happened))
        {
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                    isClosed = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                    Stage.NotifyPaused(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                    Stage.NotifyPaused(false);
                    break;
                default:
                    if (InputReader.Read(happened, frame) is { } input)
                        Stage.Input.Add(input);
                    break;
            }
        }
    }
}
