namespace Game.UI.Kit;

/// <summary>A place that a <see cref="DragIcon"/> can be put on. It swells a little while one hovers over it.</summary>
public sealed class DropPlace : Component, IDrop, IPointerEnter, IPointerExit
{
    const float HoverScale = 1.08f;
    const double HoverSeconds = 0.1;

    bool isHovered;

    /// <summary>For its owner, who gives places their numbers.</summary>
    public int Place { get; set; }

    /// <summary>Told which icon was dropped here; not for one that never left.</summary>
    public Signal<DragIcon> Dropped { get; } = new();

    /// <summary>Told which icon is held over the place, and null when it has left or was dropped.</summary>
    public Signal<DragIcon?> Hovered { get; } = new();

    public void OnDrop(PointerEvent pointer)
    {
        Leave();
        if (DragIcon.Carried is not { } icon || icon.Place == Place)
            return;
        icon.IsTaken = true;
        Dropped.Invoke(icon);
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (DragIcon.Carried is not { } icon || icon.Place == Place)
            return;
        isHovered = true;
        Swell(HoverScale);
        Hovered.Invoke(icon);
    }

    public void OnPointerExit(PointerEvent pointer) => Leave();

    void Leave()
    {
        if (!isHovered)
            return;
        isHovered = false;
        Swell(1);
        Hovered.Invoke(null);
    }

    void Swell(float scale) => Transform.ScaleTo(scale, HoverSeconds).InRealTime();
}
