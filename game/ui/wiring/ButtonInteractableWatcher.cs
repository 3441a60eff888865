/*
 * Checks the control's Interactable in each LateStep against the value last shown, and only on a
 * difference recolours the graphics and passes the state on to the other controls.
 */
namespace Game.UI;

/// <summary>Greys out what belongs to a control, and switches off other controls with it, while it can't be used.</summary>
public sealed class ButtonInteractableWatcher : Component
{
    static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    public Text[] TextList = [];
    public Image[] ImageList = [];
    public Control[] SelectableList = [];

    Control button = null!;
    bool oldInteractable;

    protected override void Start()
    {
        button = GetComponent<Control>()!;
        // Paints once without comparing, because oldInteractable begins as false and a control
        // disabled from the start would count as already shown.
        Show();
    }

    protected override void LateStep()
    {
        if (button.Interactable != oldInteractable)
            Show();
    }

    void Show()
    {
        oldInteractable = button.Interactable;
        foreach (var graphic in TextList.Concat<Graphic>(ImageList))
        {
            graphic.Color = oldInteractable ? Color.White : Grey;
            if (!oldInteractable && graphic.GetComponent<GradientColor>() is { } gradient)
                gradient.colorMode = GradientColor.ColorMode.Multiply;
        }
        foreach (var other in SelectableList)
            other.Interactable = oldInteractable;
    }
}
