namespace Engine;

/// <summary>Toggles of which one at most is on.</summary>
public sealed class ToggleGroup : Component
{
    readonly List<Toggle> members = [];

    /// <summary>Whether the one that is on can be switched off without another taking its place.</summary>
    [Setting]
    public bool AllowsNone { get; set; }

    internal void Add(Toggle toggle)
    {
        if (members.Contains(toggle))
            return;
        members.Add(toggle);
        if (toggle.IsOn)
            SwitchOffOthers(toggle);
    }

    internal void Remove(Toggle toggle) => members.Remove(toggle);

    internal bool HasNoOtherThan(Toggle chosen) => !members.Exists(toggle => toggle.IsOn && toggle != chosen);

    internal void SwitchOffOthers(Toggle chosen)
    {
        foreach (var toggle in members.ToArray())
            if (toggle != chosen)
                toggle.IsOn = false;
    }
}
