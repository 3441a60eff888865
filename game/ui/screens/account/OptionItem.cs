namespace Game.UI.Screens.Account;

/// <summary>An option with two ways.</summary>
public sealed class OptionItem : Component
{
    public Toggle On = null!;
    public Toggle Off = null!;

    public bool NowValue { get; private set; }

    public void Init(bool value, Action<bool> changed)
    {
        NowValue = value;
        (On.IsOn, Off.IsOn) = (value, !value);
        // Both change at every choice; one of them tells.
        On.SetToggleOnClick(() =>
        {
            if (NowValue == On.IsOn)
                return;
            NowValue = On.IsOn;
            changed(NowValue);
        });
    }
}
