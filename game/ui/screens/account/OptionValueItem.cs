using Game.UI.Extensions;

namespace Game.UI;

/// <summary>An option that is counted.</summary>
public sealed class OptionValueItem : Component
{
    int value;

    public Text ValueText = null!;
    public Button Down = null!;
    public Button Up = null!;

    public void Init(int start, int min, int max, Action<int> changed)
    {
        Show(Math.Clamp(start, min, max));
        Down.SetButtonOnClick(() => Change(value - 1));
        Up.SetButtonOnClick(() => Change(value + 1));

        void Change(int wanted)
        {
            if (wanted < min || wanted > max)
                return;
            Show(wanted);
            changed(value);
        }
    }

    void Show(int shown)
    {
        value = shown;
        ValueText.Value = $"×{value}";
    }
}
