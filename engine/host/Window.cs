using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The game's window with its drawing context, or an unseen one of the same size.</summary>
sealed unsafe class Window : IDisposable
{
    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly string title;
    readonly WindowPlace? place;
    Vector4? textArea;
    Notice? notice;
    SDL_Cursor* pointer;

    public Window(HostOptions options)
    {
        title = options.Title;
        // Read while the system makes the window.
        var startPicture = options.StartPicture is { } file ? Task.Run(() => PngReader.Read(File.ReadAllBytes(file))) : null;
        // Elsewhere an unseen window needs a desktop all the same.
        if (options.IsHidden && OperatingSystem.IsLinux())
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        SDL_SetAppMetadata(options.Title, null, options.Id);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new HostException($"No screen was found ({SDL_GetError()}). Use --hidden to run without one.");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | (options.IsHidden
            ? SDL_WindowFlags.SDL_WINDOW_HIDDEN
            : SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        place = options is { RemembersWindow: true, IsHidden: false } ? new WindowPlace(Path.Combine(options.DataFolder, "window.txt")) : null;
        window = SDL_CreateWindow(options.Title, (int)options.WindowSize.X, (int)options.WindowSize.Y, flags);
        if (window is not null)
            place?.Restore(window);
        context = window is null ? null : SDL_GL_CreateContext(window);
        if (context is null)
            throw new HostException($"No driver for OpenGL 3.3 was found ({SDL_GetError()}).{(OperatingSystem.IsLinux() ? " On Debian: apt-get install libgl1 libegl1 libgl1-mesa-dri" : "")}");
        // The game keeps its own rate; waiting for the screen's would change it.
        SDL_GL_SetSwapInterval(0);
        if (startPicture is not null)
        {
            StartPicture.Show(FindFunction, startPicture.Result, options.StartGround, PixelSize);
            Swap();
            Log.Info("The window is open.");
        }
        if (options.Icon is { } icon)
            SetIcon(PngReader.Read(File.ReadAllBytes(icon)));
    }

    /// <summary>Whether anything of the window is on the screen, as far as the system tells.</summary>
    public bool IsSeen => (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED)) == 0;

    public PointerLook PointerLook
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            var former = pointer;
            pointer = SDL_CreateSystemCursor(value switch
            {
                PointerLook.Hand => SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER,
                PointerLook.Text => SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT,
                _ => SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT,
            });
            SDL_SetCursor(pointer);
            SDL_DestroyCursor(former);
        }
    }

    public static nint FindFunction(string name) => SDL_GL_GetProcAddress(name);

    /// <summary>Width and height in the positions that the mouse reports.</summary>
    public Vector2 Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(window, &width, &height);
            return new Vector2(width, height);
        }
    }

    public Vector2 PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return new Vector2(width, height);
        }
    }

    public bool Read(out SDL_Event next)
    {
        fixed (SDL_Event* place = &next)
            return SDL_PollEvent(place);
    }

    public void Swap() => SDL_GL_SwapWindow(window);

    /// <summary>Switches letters and input methods on while text is typed, with their windows beside it.</summary>
    public void FollowText(Vector4? area)
    {
        if (area == textArea)
            return;
        if (area is { } place)
        {
            var rectangle = new SDL_Rect { x = (int)place.X, y = (int)place.Y, w = (int)place.Z, h = (int)place.W };
            SDL_SetTextInputArea(window, &rectangle, 0);
        }
        if (area is null != textArea is null)
            _ = area is null ? SDL_StopTextInput(window) : SDL_StartTextInput(window);
        textArea = area;
    }

    /// <summary>Writes a notice where the player sees it while the window is minimised, and asks for a look at it.</summary>
    public void Show(Notice? due)
    {
        if (due == notice)
            return;
        notice = due;
        SDL_SetWindowTitle(window, due is null ? title : $"{due.Title} {due.Text}");
        SDL_FlashWindow(window, due is null ? SDL_FlashOperation.SDL_FLASH_CANCEL : SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    void SetIcon(Texture icon)
    {
        fixed (byte* pixels = icon.Pixels)
        {
            var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PIXELFORMAT_RGBA32, (nint)pixels, icon.Width * 4);
            SDL_SetWindowIcon(window, surface);
            SDL_DestroySurface(surface);
        }
    }

    public void Dispose()
    {
        place?.Keep(window);
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
