namespace Game.Framework;

/// <summary>The back key for everyone; without its service, as in a scene that is tried out alone, nothing happens.</summary>
public static class BackButtonControllerUtility
{
    static BackButtonController? Controller => BackButtonController.Instance;

    public static bool IsBackButtonPress => Controller is { IsBackButtonPress: true };

    /// <summary>Puts an action on top. Give a method, never a lambda: it is taken off by an equal one.</summary>
    public static void AddAction(Action action, bool isLocked = false) => Controller?.AddAction(action, isLocked);

    public static void RemoveAction(Action action) => Controller?.RemoveAction(action);

    public static void ClearAction() => Controller?.ClearAction();

    /// <summary>Nothing is counted: the last one to switch the key on or off decides.</summary>
    public static void Enable() => Switch(true);

    public static void Disable() => Switch(false);

    static void Switch(bool isOn)
    {
        if (Controller is { } controller)
            controller.IsEnabled = isOn;
    }
}
