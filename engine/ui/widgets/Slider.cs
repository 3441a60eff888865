namespace Engine;

/// <summary>A value between two others, set by a knob on a track; without a knob a gauge.</summary>
public class Slider : Control, IPotentialDrag, IDrag
{
    float min;
    float max = 1;
    float value;
    bool isWhole;

    /// <summary>Says the new value whenever it changes, whoever changed it.</summary>
    public Signal<float> Changed { get; } = new();

    [Setting]
    public float Min
    {
        get => min;
        set => SetRange(value, max);
    }

    [Setting]
    public float Max
    {
        get => max;
        set => SetRange(min, value);
    }

    /// <summary>Whole numbers only.</summary>
    [Setting]
    public bool IsWhole
    {
        get => isWhole;
        set
        {
            isWhole = value;
            Value = this.value;
        }
    }

    [Setting]
    public float Value
    {
        get => value;
        set => Set(value);
    }

    [Setting]
    public Axis Axis { get; set; }

    /// <summary>Reaches from the start of its parent to the value; a picture with a fill method is cut there instead of stretched.</summary>
    [Setting]
    public SceneNode? Fill { get; set; }

    /// <summary>Stands at the value, on its parent.</summary>
    [Setting]
    public SceneNode? Knob { get; set; }

    /// <summary>The value's place between both ends, 0 to 1.</summary>
    public float Share => max > min ? Math.Clamp((value - min) / (max - min), 0, 1) : 0;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    /// <summary>Takes the drag away from a list around the slider.</summary>
    public void OnPotentialDrag(PointerEvent pointer) { }

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        ShowValue();
    }

    /// <summary>Puts fill and knob in their places; for who has exchanged them.</summary>
    public void ShowValue()
    {
        if (Fill?.GetComponent<Image>() is { Fill: not FillMethod.None } picture)
            picture.Amount = Share;
        else if (Fill != null)
            Fill.AddRect().Cover(Axis, 0, Share);
        if (Knob != null)
            Knob.AddRect().Cover(Axis, Share, Share);
    }

    void Follow(PointerEvent pointer)
    {
        var track = (Knob ?? Fill)?.Parent ?? Node;
        if (Interactable && pointer.ShareOn(track, Axis) is { } share)
            Value = min + (max - min) * Math.Clamp(share, 0, 1);
    }

    void SetRange(float newMin, float newMax)
    {
        (min, max) = (newMin, newMax);
        if (Node.IsLive)
        {
            Value = value;
            ShowValue();
        }
    }

    void Set(float wanted)
    {
        if (!Node.IsLive)
        {
            value = wanted;
            return;
        }
        var allowed = Math.Clamp(isWhole ? MathF.Round(wanted) : wanted, min, Math.Max(min, max));
        if (allowed == value || float.IsNaN(allowed))
            return;
        value = allowed;
        ShowValue();
        Changed.Invoke(value);
    }
}
