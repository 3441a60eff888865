namespace Game.UI.Screens.Decks;

/// <summary>One thing that an ace gains. What brings nothing is grey.</summary>
public sealed class AceBonusText : Component
{
    const float Dimmed = 0.5f;

    public Text Title = null!;
    public Text Value = null!;

    public void Show(string value, bool isGained)
    {
        var light = isGained ? 1 : Dimmed;
        Value.Value = value;
        Title.Color = new Color(light, light, light);
        var green = Utility.ToColor(ColorCodeConst.STRING_YELLOWISH_GREEN);
        Value.Color = new Color(green.R * light, green.G * light, green.B * light);
    }
}
