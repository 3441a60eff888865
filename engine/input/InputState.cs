namespace Engine;

/// <summary>A finger on the screen, or the mouse with its left button down; listed from the frame of the press to that of the release.</summary>
public sealed class Touch
{
    public int Finger { get; internal init; }

    /// <summary>In screen points, from the lower left.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Way since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    public bool WentDown { get; internal set; }

    public bool WentUp { get; internal set; }
}

/// <summary>
/// What the player holds and does, to be asked at any time. "Went down", "held" and "went up" stand for one whole frame,
/// and a press that was over before the frame began makes all three true.
/// </summary>
public sealed class InputState
{
    readonly List<RawInput> events = [];
    readonly List<Touch> touches = [];
    readonly Switches buttons = new();
    readonly Switches keys = new();
    readonly Stage stage;
    readonly Choice choice;

    internal InputState(Stage stage)
    {
        this.stage = stage;
        choice = new Choice(stage);
        stage.During(Phase.Input, Read);
        stage.Paused += LetGo;
    }

    /// <summary>Fingers in the order in which they went down.</summary>
    public IReadOnlyList<Touch> Touches => touches;

    /// <summary>Where the mouse or the last moved finger is, in screen points from the lower left.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>Steps of the wheel in this frame; up and right are positive.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>Whether a mouse button went down; 0 is the left one, or a finger.</summary>
    public bool WentDown(int button = 0) => buttons.WentDown(button);

    public bool IsHeld(int button = 0) => buttons.IsHeld(button);

    public bool WentUp(int button = 0) => buttons.WentUp(button);

    public bool WentDown(Key key) => keys.WentDown((int)key);

    public bool IsHeld(Key key) => keys.IsHeld((int)key);

    public bool WentUp(Key key) => keys.WentUp((int)key);

    /// <summary>Who leaves the game with a finger down is not pressing any more when they come back.</summary>
    void LetGo(bool paused)
    {
        if (!paused)
            return;
        buttons.Clear();
        keys.Clear();
        touches.Clear();
        stage.Events.EndPresses();
    }

    void Read()
    {
        buttons.BeginFrame();
        keys.BeginFrame();
        touches.RemoveAll(static touch => touch.WentUp);
        foreach (var touch in touches)
            (touch.WentDown, touch.Delta) = (false, Vector2.Zero);
        Wheel = Vector2.Zero;

        stage.Input.Take(events);
        for (var i = 0; i < events.Count; i++)
            if (!IsOvertaken(i))
                Guard.Run("input", (state: this, input: events[i]), static job => job.state.Read(job.input));
    }

    /// <summary>Of many moves in a row only the last one counts.</summary>
    bool IsOvertaken(int index) =>
        events[index].Kind == RawInputKind.PointerMoved && index + 1 < events.Count
        && events[index + 1].Kind == RawInputKind.PointerMoved && events[index + 1].Finger == events[index].Finger;

    void Read(in RawInput input)
    {
        switch (input.Kind)
        {
            case RawInputKind.PointerMoved:
                Follow(input);
                stage.Events.Move(input.Finger, input.Position);
                if (!buttons.IsHeld(0))
                    choice.Hover(input.Position);
                break;
            case RawInputKind.PointerDown:
                Follow(input);
                if (input.Button == 0)
                    Begin(input);
                else
                    buttons.Press(input.Button);
                break;
            case RawInputKind.PointerUp:
                buttons.Release(input.Button);
                Follow(input);
                if (input.Button == 0)
                    End(input);
                break;
            case RawInputKind.Wheel:
                Wheel += input.Wheel;
                stage.Events.Turn(Position, input.Wheel);
                break;
            case RawInputKind.KeyDown when stage.Interface.Focused is not { } field || !field.TakeKey(input.Key, input.IsShifted):
                if (!input.IsRepeated)
                    choice.Take(input.Key, input.IsShifted);
                keys.Press((int)input.Key);
                break;
            case RawInputKind.KeyUp:
                keys.Release((int)input.Key);
                break;
            case RawInputKind.Text:
                stage.Interface.Focused?.Type(input.Text);
                break;
            case RawInputKind.Composition:
                stage.Interface.Focused?.Compose(input.Text, input.Caret);
                break;
        }
    }

    void Follow(in RawInput input)
    {
        Position = input.Position;
        foreach (var touch in touches)
            if (touch.Finger == input.Finger && !touch.WentUp)
                (touch.Delta, touch.Position) = (touch.Delta + input.Position - touch.Position, input.Position);
    }

    void Begin(in RawInput input)
    {
        choice.Leave();
        var isStray = stage.Events.IsStray(input.Position);
        if (!isStray)
        {
            buttons.Press(input.Button);
            touches.Add(new Touch { Finger = input.Finger, Position = input.Position, WentDown = true });
        }
        stage.Events.Press(input.Finger, input.Position, isStray);
        stage.Interface.Focused?.EndUnlessAt(input.Position);
    }

    void End(in RawInput input)
    {
        foreach (var touch in touches)
            touch.WentUp |= touch.Finger == input.Finger;
        stage.Events.Release(input.Finger, input.Position);
    }
}
