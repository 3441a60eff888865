namespace Game.UI;

/// <summary>Two texts side by side: what is, and what will be.</summary>
public sealed class DiffText : Component
{
    public Text LeftText = null!;
    public Text RightText = null!;

    public void SetText(string left, string right) => (LeftText.Value, RightText.Value) = (left, right);

    public void SetText(int left, int right) => SetText(NumberText.Of(left), NumberText.Of(right));
}
