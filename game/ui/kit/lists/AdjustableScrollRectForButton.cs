namespace Game.UI.Kit;

/// <summary>A scroll view for fingers that tremble: who pulls a button only a little, and for a moment, has tapped it.</summary>
public sealed class AdjustableScrollRectForButton : ScrollView
{
    /// <summary>In points of the screen.</summary>
    public float EffectiveDistanceAsTouch = 50;

    public float EffectiveIntervalAsTouch = 0.3f;

    SceneNode? pressedObject;
    double pressedTime;

    public override void OnPotentialDrag(PointerEvent pointer)
    {
        base.OnPotentialDrag(pointer);
        (pressedObject, pressedTime) = (FindButton(pointer), Live.Clock.UnscaledTime);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
        if (pressedObject != null && FindButton(pointer) == pressedObject
            && Vector2.Distance(pointer.Position, pointer.PressPosition) < EffectiveDistanceAsTouch
            && Live.Clock.UnscaledTime - pressedTime < EffectiveIntervalAsTouch)
            Live.Events.Click(pressedObject);
    }

    static SceneNode? FindButton(PointerEvent pointer) => pointer.Hit?.GetUpward<Button>()?.Node;
}
