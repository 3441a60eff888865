namespace Engine;

/// <summary>How a control shows its state.</summary>
public enum Transition
{
    /// <summary>By sprites, colours and sinking.</summary>
    Look,
    /// <summary>By the animator on its node, which gets the triggers "Normal", "Pressed" and "Disabled".</summary>
    Animator,
    None,
}

/// <summary>
/// Something a finger operates. It shows whether it is pressed or can't be used now: by other sprites, by colour, and by
/// sinking. Disabled as a component it doesn't react either, but looks as ever.
/// </summary>
public abstract class Control : Component, IPointerDown, IPointerUp, IPointerExit
{
    const float SinkSeconds = 0.05f;
    const float RiseSeconds = 0.12f;

    /// <summary>What is added to the target's colours while the control is chosen.</summary>
    const float ChosenLight = 0.18f;

    const string Normal = "Normal", Pressed = "Pressed", Disabled = "Disabled";
    static readonly string[] States = [Normal, Pressed, Disabled];

    bool interactable = true;
    bool isPressed;
    float sunk;
    Tween? sinking;

    [Setting]
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value)
                return;
            interactable = value;
            if (IsAwake)
                ShowState();
        }
    }

    [Setting]
    public Transition Transition { get; set; }

    /// <summary>What shows the state; the node's own graphic unless said otherwise.</summary>
    [Setting]
    public Graphic? Target { get; set; }

    [Setting]
    public Sprite? PressedSprite { get; set; }

    [Setting]
    public Sprite? DisabledSprite { get; set; }

    /// <summary>Multiplied with the target's colour while it is pressed.</summary>
    [Setting]
    public Color PressedTint { get; set; } = Color.White;

    [Setting]
    public Color DisabledTint { get; set; } = Color.White;

    /// <summary>The word on the control, which has colours of its own while the control can't be used.</summary>
    [Setting]
    public Text? Word { get; set; }

    [Setting]
    public Color DisabledColor { get; set; } = new(0.91f, 0.92f, 0.957f);

    [Setting]
    public Color DisabledOutline { get; set; } = new(0.416f, 0.439f, 0.537f);

    /// <summary>What lies on the control and sinks with its face.</summary>
    [Setting]
    public SceneNode? Sinking { get; set; }

    /// <summary>How far the content sinks while it is pressed, in canvas units.</summary>
    [Setting]
    public float Depth { get; set; }

    /// <summary>Lit up: a click of the mouse that rests on it would operate it, or the enter key.</summary>
    internal bool IsChosen
    {
        get;
        set
        {
            field = value;
            ShowLight();
        }
    }

    public virtual void OnPointerDown(PointerEvent pointer) => Press(interactable);

    public virtual void OnPointerUp(PointerEvent pointer) => Press(false);

    public virtual void OnPointerExit(PointerEvent pointer) => Press(false);

    protected internal override void OnEnabled()
    {
        if (Target == null)
            Target = GetComponent<Graphic>();
        ShowState();
    }

    protected internal override void OnDisabled()
    {
        isPressed = IsChosen = false;
        sinking?.Stop();
        SinkTo(0);
        ShowState();
    }

    void Press(bool pressed)
    {
        if (isPressed == pressed)
            return;
        isPressed = pressed;
        ShowState();
        if (Depth == 0 || Sinking == null || Transition != Transition.Look)
            return;
        sinking?.Stop();
        sinking = Live.Tweens.To(this, () => sunk, SinkTo, pressed ? Depth : 0, pressed ? SinkSeconds : RiseSeconds, pressed ? Ease.OutQuad : Ease.OutBack).InRealTime();
    }

    /// <summary>Moves the content by the difference only, so that whoever places it meanwhile is right.</summary>
    void SinkTo(float value)
    {
        if (value != sunk && Sinking != null)
            Sinking.AddRect().Anchored += new Vector2(0, sunk - value);
        sunk = value;
    }

    void ShowState()
    {
        ShowLight();
        var state = !interactable ? Disabled : isPressed ? Pressed : Normal;
        if (Transition == Transition.Animator)
            Drive(GetComponent<Animator>(), state);
        else if (Transition == Transition.Look)
            ShowLook();
    }

    void ShowLight()
    {
        if (Target != null)
            Target.Light = IsChosen && interactable && !isPressed ? ChosenLight : 0;
    }

    static void Drive(Animator? animator, string state)
    {
        if (animator == null)
            return;
        foreach (var other in States)
            animator.ResetTrigger(other);
        animator.Trigger(state);
    }

    void ShowLook()
    {
        if (Word != null)
            Word.Shown = interactable ? null : (DisabledColor, DisabledOutline);
        if (Target == null)
            return;
        var (sprite, tint) = !interactable ? (DisabledSprite, DisabledTint) : isPressed ? (PressedSprite, PressedTint) : (null, Color.White);
        Target.Tint = tint;
        if (Target is Image image)
            image.Shown = sprite;
    }
}
