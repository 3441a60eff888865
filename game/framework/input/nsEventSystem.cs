namespace Game.Framework;

/// <summary>
/// Switches touches and the back key together. What was switched off with high priority stays off until somebody
/// switches it on with high priority.
/// </summary>
public static class nsEventSystem
{
    public static bool IsEnable => Live.Events.IsOn;

    public static void Enable(bool isHighPriority = false)
    {
        Live.Events.SwitchOn(isHighPriority);
        if (Live.Events.IsOn)
            BackButtonControllerUtility.Enable();
    }

    public static void Disable(bool isHighPriority = false)
    {
        Live.Events.SwitchOff(isHighPriority);
        BackButtonControllerUtility.Disable();
    }
}
