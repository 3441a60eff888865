namespace Engine;

/// <summary>Something that is on or off, alone or as one choice of a group.</summary>
public class Toggle : Control, IPointerClick
{
    bool isOn;
    ToggleGroup? group;

    /// <summary>Says the new state whenever it changes, whoever changed it.</summary>
    public Signal<bool> Changed { get; } = new();

    [Setting]
    public bool IsOn
    {
        get => isOn;
        set => Set(value);
    }

    [Setting]
    public ToggleGroup? Group
    {
        get => group;
        set
        {
            if (IsAwake)
                group?.Remove(this);
            group = value;
            if (IsAwake)
                group?.Add(this);
        }
    }

    /// <summary>Shown while it is on.</summary>
    [Setting]
    public SceneNode? OnNode { get; set; }

    /// <summary>Shown while it is off.</summary>
    [Setting]
    public SceneNode? OffNode { get; set; }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (Interactable)
            IsOn = !IsOn;
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        group?.Add(this);
        ShowChoice();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        group?.Remove(this);
    }

    void Set(bool value)
    {
        if (isOn == value)
            return;
        if (!Node.IsLive)
        {
            isOn = value;
            return;
        }
        if (!value && IsAwake && group != null && !group.AllowsNone && group.HasNoOtherThan(this))
            return;
        isOn = value;
        ShowChoice();
        if (isOn && IsAwake)
            group?.SwitchOffOthers(this);
        Changed.Invoke(isOn);
    }

    void ShowChoice()
    {
        if (OnNode != null)
            OnNode.Active = isOn;
        if (OffNode != null)
            OffNode.Active = !isOn;
    }
}
