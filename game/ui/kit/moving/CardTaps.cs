namespace Game.UI.Kit;

/// <summary>Lies over cards, beside the <see cref="FlickPanel"/> that takes swipes there, and tells where somebody tapped.</summary>
public sealed class CardTaps : Component, IPointerClick
{
    public Signal<PointerEvent> Tapped { get; } = new();

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Vector2.Distance(pointer.Position, pointer.PressPosition) <= GetComponent<FlickPanel>()!.MinMoveRange)
            Tapped.Invoke(pointer);
    }

    public static bool Hits(PointerEvent pointer, SceneNode card) =>
        card.ActiveInHierarchy && pointer.PointOn(card) is { } point && card.AddRect() is var rect
        && point.X >= rect.Min.X && point.X <= rect.Max.X && point.Y >= rect.Min.Y && point.Y <= rect.Max.Y;
}
