namespace Game.UI.Extensions;

/// <summary>A button together with its word.</summary>
public class TextAndButton : Component
{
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

    public void SetActive(bool isActive) => LvBtn.Node.Active = isActive;
}
