/*
 * Translates one SDL event at a time into a RawInput, or into null for events and keys that have
 * no counterpart. Read chooses by the event's type; mouse events then pass through Pointer, which
 * needs the current frame to turn window positions into screen points, and key events through a
 * lookup in one of two tables. Nothing is remembered between calls, so a result depends only on
 * the event and the frame.
 */
using SDL;

namespace Engine;

/// <summary>Turns the window's events into the game's.</summary>
static class InputReader
{
    /// <summary>
    /// Several codes may lead to one key, as both enter keys do. Letters have no entry and so give
    /// no key here; typed characters arrive through SDL's text events instead.
    /// </summary>
    static readonly Dictionary<SDL_Keycode, Key> Keys = new()
    {
        [SDL_Keycode.SDLK_ESCAPE] = Key.Escape, [SDL_Keycode.SDLK_AC_BACK] = Key.Escape,
        [SDL_Keycode.SDLK_RETURN] = Key.Enter, [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
        [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace, [SDL_Keycode.SDLK_DELETE] = Key.Delete,
        [SDL_Keycode.SDLK_LEFT] = Key.Left, [SDL_Keycode.SDLK_RIGHT] = Key.Right,
        [SDL_Keycode.SDLK_UP] = Key.Up, [SDL_Keycode.SDLK_DOWN] = Key.Down,
        [SDL_Keycode.SDLK_HOME] = Key.Home, [SDL_Keycode.SDLK_END] = Key.End,
        [SDL_Keycode.SDLK_TAB] = Key.Tab, [SDL_Keycode.SDLK_SPACE] = Key.Space,
        [SDL_Keycode.SDLK_F1] = Key.F1, [SDL_Keycode.SDLK_F2] = Key.F2, [SDL_Keycode.SDLK_F3] = Key.F3,
        [SDL_Keycode.SDLK_F4] = Key.F4, [SDL_Keycode.SDLK_F5] = Key.F5, [SDL_Keycode.SDLK_F6] = Key.F6,
        [SDL_Keycode.SDLK_F7] = Key.F7, [SDL_Keycode.SDLK_F8] = Key.F8, [SDL_Keycode.SDLK_F9] = Key.F9,
        [SDL_Keycode.SDLK_F10] = Key.F10, [SDL_Keycode.SDLK_F11] = Key.F11, [SDL_Keycode.SDLK_F12] = Key.F12,
    };

    /// <summary>With the control or command key.</summary>
    static readonly Dictionary<SDL_Keycode, Key> Commands = new()
    {
        [SDL_Keycode.SDLK_C] = Key.Copy, [SDL_Keycode.SDLK_X] = Key.Cut,
        [SDL_Keycode.SDLK_V] = Key.Paste, [SDL_Keycode.SDLK_A] = Key.SelectAll,
    };

    /// <summary>
    /// A wheel event has the pointer's place in mouse_x and mouse_y; its x and y are the amount
    /// turned, which the frame must not scale.
    /// </summary>
    public static RawInput? Read(in SDL_Event happened, WindowFrame frame) => happened.Type switch
    {
        SDL_EventType.SDL_EVENT_MOUSE_MOTION => Pointer(RawInputKind.PointerMoved, happened.motion.x, happened.motion.y, frame),
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN => Press(RawInputKind.PointerDown, happened.button, frame),
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP => Press(RawInputKind.PointerUp, happened.button, frame),
        SDL_EventType.SDL_EVENT_MOUSE_WHEEL => Pointer(RawInputKind.Wheel, happened.wheel.mouse_x, happened.wheel.mouse_y, frame)
            with { Wheel = new Vector2(happened.wheel.x, happened.wheel.y) },
        SDL_EventType.SDL_EVENT_KEY_DOWN => Press(RawInputKind.KeyDown, happened.key),
        SDL_EventType.SDL_EVENT_KEY_UP => Press(RawInputKind.KeyUp, happened.key),
        SDL_EventType.SDL_EVENT_TEXT_INPUT => new RawInput(RawInputKind.Text) { Text = happened.text.GetText() ?? "" },
        SDL_EventType.SDL_EVENT_TEXT_EDITING => new RawInput(RawInputKind.Composition) { Text = happened.edit.GetText() ?? "", Caret = happened.edit.start },
        _ => null,
    };

    /// <summary>
    /// Positions are not clamped: with a 480 by 800 screen in a 960 by 800 window, the window's
    /// upper left corner becomes (-240, 800), left of the screen.
    /// </summary>
    static RawInput Pointer(RawInputKind kind, float x, float y, WindowFrame frame) =>
        new(kind) { Position = frame.ToScreen(new Vector2(x, y)) };

    /// <summary>
    /// Right gives 1, middle 2, and any other button, the left included, 0.
    /// </summary>
    static RawInput Press(RawInputKind kind, SDL_MouseButtonEvent button, WindowFrame frame) =>
        Pointer(kind, button.x, button.y, frame) with { Button = button.Button switch { SDLButton.SDL_BUTTON_RIGHT => 1, SDLButton.SDL_BUTTON_MIDDLE => 2, _ => 0 } };

    static RawInput? Press(RawInputKind kind, SDL_KeyboardEvent key)
    {
        // Each mask covers the left and the right key, so one common bit is enough.
        var isCommand = (key.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        // Just one table is asked: C gives Copy with control held and null without it, while an
        // arrow key with control gives null.
        return (isCommand ? Commands : Keys).TryGetValue(key.key, out var known) ? new RawInput(kind) { Key = known, IsShifted = (key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0, IsRepeated = key.repeat } : null;
    }
}
