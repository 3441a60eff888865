namespace Game.UI;

/// <summary>A button together with its word.</summary>
public class TextAndButton : Component
{
    /// <summary>Halves all light; doubling it brings back exactly what was there.</summary>
    const float Shade = 0.5f;

    bool isGrey;

    public Button LvBtn = null!;
    public Text LvBtnText = null!;

    public bool interactable
    {
        get => LvBtn.Interactable;
        set => LvBtn.Interactable = value;
    }

    public string text
    {
        set => LvBtnText.Value = value;
    }

    public Color textColor
    {
        set => LvBtnText.Color = value;
    }

    public void SetButtonOnClick(Action action) => LvBtn.SetButtonOnClick(action);

    /// <summary>Greys the whole button out; it can be tapped all the same, and says then why.</summary>
    public void SetGrey(bool isGrey)
    {
        if (isGrey == this.isGrey)
            return;
        this.isGrey = isGrey;
        var light = isGrey ? Shade : 1 / Shade;
        foreach (var graphic in LvBtn.Node.GetAllInTree<Graphic>(includeInactive: true))
            graphic.Color = new Color(graphic.Color.R * light, graphic.Color.G * light, graphic.Color.B * light, graphic.Color.A);
    }

    public void SetActive(bool isActive) => LvBtn.Node.Active = isActive;
}
