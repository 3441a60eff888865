namespace Game.UI;

/// <summary>Gives buttons what they do, and how that sounds. Wiring a button again replaces what it did.</summary>
public static class ButtonExtensions
{
    /// <summary>For buttons that are not to be heard.</summary>
    public const int NoSound = -1;

    public static void SetButtonOnClick(this Button button, Action? action, int seId = SoundPlayer.SE_ENTER)
    {
        if (button.GetComponent<LongClickEventTrigger>() is { } trigger)
            trigger.OnClick = trigger.OnLongClick = null;
        button.Clicked.Clear();
        button.Clicked.Add(() => Run(button, action, seId));
    }

    /// <summary>Tells a tap from a button that is held.</summary>
    public static void SetButtonOnClickAndOnLongClick(
        this Button button, Action? clickAction, Action? longAction, RepeatedleSetting? repeat = null, int seId = SoundPlayer.SE_ENTER)
    {
        var trigger = button.Node.AddComponentWithCheck<LongClickEventTrigger>();
        button.Clicked.Clear();
        trigger.BaseButton = button;
        trigger.OnClick = clickAction is null ? null : () => Run(button, clickAction, seId);
        trigger.OnLongClick = () => Run(button, longAction, seId);
        if (repeat is { } setting)
            trigger.Setting = setting;
    }

    /// <summary>Switches a button on or off and colours its word to match.</summary>
    public static void SetInteractable(this Button button, bool isInteractable, Color textColor)
    {
        button.Interactable = isInteractable;
        if (button.Node.GetInTree<Text>() is { } word)
            word.Color = textColor;
    }

    internal static void PlaySound(int seId)
    {
        if (seId != NoSound)
            SoundPlayer.PlaySE(seId);
    }

    static void Run(Button button, Action? action, int seId)
    {
        if (button.Interactable)
            PlaySound(seId);
        action?.Invoke();
    }
}
