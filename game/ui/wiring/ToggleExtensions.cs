namespace Game.UI;

/// <summary>Gives toggles what they do, and how that sounds.</summary>
public static class ToggleExtensions
{
    /// <summary>
    /// Runs the action at every change, also one made by code. A toggle that carries an <see cref="EventTrigger"/> runs it
    /// at every tap instead, whether that changes anything or not.
    /// </summary>
    public static void SetToggleOnClick(this Toggle toggle, Action? action, int seId = SoundPlayer.SE_ENTER)
    {
        if (toggle.GetComponent<EventTrigger>() is { } trigger)
        {
            var entry = trigger.Entries.Find(entry => entry.Kind == PointerKind.Click);
            if (entry is null)
                trigger.Entries.Add(entry = new EventTrigger.Entry(PointerKind.Click));
            entry.Listeners.Clear();
            entry.Listeners.Add(_ =>
            {
                if (toggle.Interactable)
                    Run(action, seId);
            });
            return;
        }
        toggle.Changed.Clear();
        toggle.Changed.Add(_ => Run(action, seId));
    }

    /// <summary>Tells which of the toggles of a group has been switched on, as it is done with tabs.</summary>
    public static void SetTabsOnOpen(this IReadOnlyList<Toggle> tabs, Action<int> open)
    {
        for (var i = 0; i < tabs.Count; i++)
        {
            var number = i;
            tabs[i].Changed.Clear();
            tabs[i].Changed.Add(isOn =>
            {
                if (isOn)
                    Run(() => open(number), SoundPlayer.SE_ENTER);
            });
        }
    }

    static void Run(Action? action, int seId)
    {
        ButtonExtensions.PlaySound(seId);
        action?.Invoke();
    }
}
