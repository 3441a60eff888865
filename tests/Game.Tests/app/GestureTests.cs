/*
 * Sends raw pointer input through FrameStage and checks what InputManager makes of it: gestures
 * for registered listeners, long presses, objects picked in the world, and taps on the world. Each
 * Send steps one frame, so the state read after it belongs to that very input.
 */
using System.Numerics;
using Game.UI;

namespace Tests;

public sealed class GestureTests : IDisposable
{
    readonly FrameStage frame = new();
    readonly List<string> log = [];

    InputManager Input => InputManager.Instance!;

    public void Dispose() => frame.Dispose();

    [Fact]
    public void Who_accepts_the_press_is_told_of_the_whole_gesture()
    {
        // Registered out of order on purpose: the lower Order is told first. The deaf one comes
        // before both, and its refusal doesn't keep the press from them.
        Input.RegistGesture(Listener("late", order: 2, accepts: true));
        Input.RegistGesture(Listener("early", order: 1, accepts: true));
        Input.RegistGesture(Listener("deaf", order: 0, accepts: false));

        frame.Send(RawInputKind.PointerDown, new Vector2(100));
        frame.Send(RawInputKind.PointerMoved, new Vector2(140, 100));
        // 80 to the right within three frames counts as a flick, which is told after all have
        // heard of the release.
        frame.Send(RawInputKind.PointerUp, new Vector2(180, 100));

        Assert.Equal(["early down", "late down", "early up", "late up", "early flick", "late flick"], log);
    }

    [Fact]
    public void A_held_pointer_pulses_every_two_fifths_of_a_second()
    {
        frame.Send(RawInputKind.PointerDown, new Vector2(100));
        var pulses = new List<int>();
        for (var i = 1; i <= 60; i++)
        {
            frame.Stage.Step();
            if (Input.IsButtonLongPress)
                pulses.Add(i);
        }
        // 0.4 seconds are 24 frames at 60 a second. The flag holds for a single frame, or the
        // frames after 24 would be listed too.
        Assert.Equal([24, 48], pulses);
    }

    [Fact]
    public void The_world_is_out_of_reach_under_the_user_interface()
    {
        var eye = new SceneNode("eye").AddComponent<Camera>();
        eye.ColorTarget = new RenderTarget(384, 640);
        Input.Camera = eye;
        var thing = new SceneNode("thing");
        thing.Transform.Position = new Vector3(0, 0, 5);
        thing.AddComponent<PickArea>();

        frame.Send(RawInputKind.PointerMoved, Live.Stage.Screen.Size / 2);
        // The middle of the screen becomes the middle of the camera's 384 by 640 target, where the
        // thing lies straight ahead.
        Assert.Equal(new Vector2(192, 320), Input.GetPosition);
        Assert.Equal(thing, Input.GetPointObject(Input.GetPosition));

        NowLoading.Instance!.StartLoading(isNoFade: true);
        frame.Stage.Step();
        Assert.Null(Input.GetPointObject(Input.GetPosition));
    }

    [Fact]
    public void Whoever_closes_a_window_taps_nothing_behind_it()
    {
        var window = MessageDialogCanvas.Tell("");
        frame.Stage.Step(frames: 30);

        frame.Tap("OkButton");
        Assert.False(window.IsOpen);
        // Read in the frame of the release that closed the window, which mustn't count as a tap on
        // the world.
        Assert.False(Input.IsWorldTapped);

        frame.Stage.Step(frames: 30);
        frame.Send(RawInputKind.PointerDown, new Vector2(100));
        frame.Send(RawInputKind.PointerUp, new Vector2(100));
        Assert.True(Input.IsWorldTapped);
    }

    /// <summary>
    /// The answer to IsGestureProcess at the press decides whether this listener hears of the rest.
    /// </summary>
    InputGesture Listener(string name, int order, bool accepts) => new()
    {
        Order = order,
        IsGestureProcess = _ => accepts,
        OnGestureDown = _ => log.Add($"{name} down"),
        OnGestureUp = _ => log.Add($"{name} up"),
        OnGestureFlick = _ => log.Add($"{name} flick"),
    };
}
