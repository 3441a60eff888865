/*
 * Steps a whole number up and down between two limits, shows the word for it, and reports each
 * step that was really taken.
 */
namespace Game.UI.Screens.Account;

/// <summary>An option with steps, each of which has its word.</summary>
public sealed class OptionValueItem : Component
{
    int value;
    Func<int, string> wordOf = null!;

    public Text ValueText = null!;
    public Button Down = null!;
    public Button Up = null!;

    public void Init(int start, int min, int max, Func<int, string> wordOf, Action<int> changed)
    {
        // Must be set before Show, which calls it.
        this.wordOf = wordOf;
        // A stored value outside the limits is moved to the nearest one, without a report.
        Show(Math.Clamp(start, min, max));
        Down.SetButtonOnClick(() => Change(value - 1));
        Up.SetButtonOnClick(() => Change(value + 1));

        void Change(int wanted)
        {
            // At either end a tap changes and reports nothing.
            if (wanted < min || wanted > max)
                return;
            Show(wanted);
            changed(value);
        }
    }

    void Show(int shown)
    {
        value = shown;
        ValueText.Value = wordOf(value);
    }
}
