namespace Engine;

/// <summary>Shows which part of something long is in view, and moves through it.</summary>
public sealed class ScrollBar : Control, IDrag
{
    const float SmallestHandle = 0.08f;

    float value;
    float size = 1;
    bool isMoved;

    /// <summary>Says the new value whenever it changes, also when the view moves.</summary>
    public Signal<float> Changed { get; } = new();

    /// <summary>0 is the end at the left or below, 1 that at the right or above.</summary>
    [Setting]
    public float Value
    {
        get => value;
        set => isMoved |= Set(value, size);
    }

    /// <summary>The share that is in view.</summary>
    [Setting]
    public float Size
    {
        get => size;
        set => Set(this.value, value);
    }

    [Setting]
    public Axis Axis { get; set; } = Axis.Vertical;

    [Setting]
    public SceneNode? Handle { get; set; }

    /// <summary>However long the whole is, the handle can be seen and taken hold of.</summary>
    float HandleSize => Math.Max(size, SmallestHandle);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        ShowValue();
    }

    /// <summary>Shows where a view stands.</summary>
    internal void Show(float share, float visible) => Set(share, visible);

    /// <summary>The value if anybody but the view has changed it since the last time.</summary>
    internal float? TakeMove()
    {
        var moved = isMoved;
        isMoved = false;
        return moved ? value : null;
    }

    bool Set(float newValue, float newSize)
    {
        var (oldValue, oldSize) = (value, size);
        (value, size) = (Math.Clamp(newValue, 0, 1), Math.Clamp(newSize, 0, 1));
        if (value == oldValue && size == oldSize)
            return false;
        ShowValue();
        if (value != oldValue)
            Changed.Invoke(value);
        return value != oldValue;
    }

    void Follow(PointerEvent pointer)
    {
        if (Interactable && size < 1 && Handle?.Parent is { } track && pointer.ShareOn(track, Axis) is { } share)
            Value = (share - HandleSize / 2) / (1 - HandleSize);
    }

    void ShowValue()
    {
        var from = value * (1 - HandleSize);
        if (Handle != null)
            Handle.AddRect().Cover(Axis, from, from + HandleSize);
    }
}
