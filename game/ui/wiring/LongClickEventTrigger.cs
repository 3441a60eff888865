namespace Game.UI;

/// <summary>
/// Tells a tap from a long press on its node. Once the long action has run, letting go is no tap any more; while the
/// button can't be used, the time stands still.
/// </summary>
public sealed class LongClickEventTrigger : Component, IPointerDown, IPointerUp, IPointerClick, IPointerExit
{
    bool isPressing;
    bool isLetGo;
    float requiredTime;
    int invokedCount;

    public Button BaseButton { get; set; } = null!;

    public RepeatedleSetting Setting { get; set; } = new(isLongActionRepeatedly: false, ValidTime: 1, MinValidTime: 0.03f, DecreaseTime: 0.01f);

    public Action? OnClick { get; set; }

    public Action? OnLongClick { get; set; }

    /// <summary>A second finger ends the press of the first.</summary>
    public void OnPointerDown(PointerEvent pointer)
    {
        isPressing = !isPressing && BaseButton.Interactable;
        (isLetGo, invokedCount, requiredTime) = (false, 0, Setting.ValidTime);
    }

    public void OnPointerUp(PointerEvent pointer) => isLetGo = true;

    public void OnPointerClick(PointerEvent pointer)
    {
        var isTap = isPressing && invokedCount == 0;
        isPressing = false;
        if (isTap)
            OnClick?.Invoke();
    }

    public void OnPointerExit(PointerEvent pointer) => isPressing = false;

    protected override void FrameStep()
    {
        if (!isPressing || isLetGo || !BaseButton.Interactable)
            return;
        requiredTime -= Live.Clock.Delta;
        if (requiredTime > Clock.Tolerance)
            return;
        invokedCount++;
        requiredTime = Math.Max(Setting.MinValidTime, Setting.ValidTime - invokedCount * Setting.DecreaseTime);
        isPressing = Setting.isLongActionRepeatedly;
        OnLongClick?.Invoke();
    }
}
