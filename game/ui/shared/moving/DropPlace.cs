namespace Game.UI;

/// <summary>A place that a <see cref="DragIcon"/> can be put on. It swells a little while one hovers over it.</summary>
public sealed class DropPlace : Component, IDrop, IPointerEnter, IPointerExit
{
    const float HoverScale = 1.08f;
    const double HoverSeconds = 0.1;

    /// <summary>For its owner, who gives places their numbers.</summary>
    public int Place { get; set; }

    /// <summary>Told which icon was dropped here; not for one that never left.</summary>
    public Signal<DragIcon> Dropped { get; } = new();

    public void OnDrop(PointerEvent pointer)
    {
        Swell(1);
        if (DragIcon.Carried is not { } icon || icon.Place == Place)
            return;
        icon.IsTaken = true;
        Dropped.Invoke(icon);
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (DragIcon.Carried != null)
            Swell(HoverScale);
    }

    public void OnPointerExit(PointerEvent pointer) => Swell(1);

    void Swell(float scale)
    {
        if (Transform.LocalScale.X != scale)
            Transform.ScaleTo(scale, HoverSeconds).InRealTime();
    }
}
