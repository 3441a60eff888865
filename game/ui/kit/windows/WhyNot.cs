namespace Game.UI.Kit;

/// <summary>Beside a button: says why it can't be used now, when it is tapped all the same.</summary>
public sealed class WhyNot : Component, IPointerDown, IPointerClick
{
    Button button = null!;
    Func<string> reason = null!;
    bool isRefused;

    public static void Explain(Button button, Func<string> reason)
    {
        var answer = button.Node.AddComponentWithCheck<WhyNot>();
        (answer.button, answer.reason) = (button, reason);
    }

    /// <summary>Whoever has just used up all there was while holding it has no question.</summary>
    void IPointerDown.OnPointerDown(PointerEvent pointer) => isRefused = !button.Interactable;

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (!isRefused || button.Interactable)
            return;
        SoundPlayer.PlaySE(SoundPlayer.SE_CANCEL);
        MessageDialogCanvas.Tell(reason());
    }
}
