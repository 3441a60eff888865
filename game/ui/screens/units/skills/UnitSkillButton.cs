namespace Game.UI.Screens.Units;

/// <summary>A skill that tells about itself as long as a finger is on it.</summary>
public sealed class UnitSkillButton : SkillFace, IPointerDown, IPointerUp, IPointerExit
{
    Action<UnitSkillButton>? down;
    Action? up;

    public Button SkillButton = null!;

    /// <param name="downCallback">Told when it is pressed, <paramref name="upCallback"/> when it is let go.</param>
    public void Setup(CommonSkillOfActiveAndPassive? data, Action<UnitSkillButton>? downCallback, Action? upCallback)
    {
        (down, up) = (downCallback, upCallback);
        Show(data);
        SkillButton.Enabled = data != null;
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        if (SkillButton.Enabled)
            down?.Invoke(this);
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer) => up?.Invoke();

    void IPointerExit.OnPointerExit(PointerEvent pointer) => up?.Invoke();
}
