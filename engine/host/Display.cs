using SDL;

namespace Engine;

/// <summary>The window with what draws into it, and what the player does in it.</summary>
sealed class Display : IDisposable
{
    readonly Stage stage;
    readonly DesktopDevice device;
    readonly Window window;
    readonly GlDevice drawing;
    bool isFinished;

    public Display(Window window, Stage stage, DesktopDevice device)
    {
        (this.window, this.stage, this.device) = (window, stage, device);
        stage.Cameras.Device = drawing = new GlDevice(Window.FindFunction, stage.Screen, stage.Resources.Uploads);
        FitScreen();
    }

    /// <summary>Whether the player has closed the window.</summary>
    public bool IsClosed { get; private set; }

    public int DrawCalls => drawing.Calls;

    WindowFrame Frame => new(stage.Screen.Size, window.Size, window.PixelSize);

    /// <summary>Sends up pictures that were read; called whenever there is time.</summary>
    public void UploadWaiting() => drawing.UploadWaiting();

    /// <summary>Hands the stage the window's size and everything that has happened in it.</summary>
    public void Read()
    {
        stage.Cameras.AreSeen = window.IsSeen;
        window.PointerLook = stage.Input.PointerLook;
        FitScreen();
        var frame = Frame;
        window.FollowText(stage.Input.TextArea is { } area ? frame.ToWindow(area) : null);
        while (window.Read(out var happened))
        {
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                    IsClosed = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                    stage.NotifyPaused(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                    stage.NotifyPaused(false);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    stage.Sound.HasListener = false;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    stage.Sound.HasListener = true;
                    break;
                case SDL_EventType.SDL_EVENT_LOW_MEMORY:
                    stage.NotifyMemoryLow();
                    break;
                default:
                    if (InputReader.Read(happened, frame) is { } input)
                        stage.Input.Add(input);
                    break;
            }
        }
        window.Show(device.DueNotice);
    }

    /// <summary>Brings the finished picture into the window, without letting the player see it yet.</summary>
    public void Finish()
    {
        var pixels = window.PixelSize;
        isFinished = stage.Cameras.AreSeen && drawing.Show((int)pixels.X, (int)pixels.Y);
        drawing.UploadWaiting();
    }

    public void Swap()
    {
        if (isFinished)
            window.Swap();
    }

    public void Dispose()
    {
        drawing.Dispose();
        window.Dispose();
    }

    void FitScreen()
    {
        if (Frame is { HasRoom: true } frame)
            stage.Screen.Pixels = frame.Pixels;
    }
}
