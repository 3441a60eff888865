namespace Game.Tools;

/// <summary>The first list of units: four in a row, all as figures or all as portraits.</summary>
public sealed class CharaController : PrototypeScene
{
    public SavedUnits Units = null!;

    /// <summary>Only the one that changes something is there.</summary>
    public Button PortraitButton = null!, FigureButton = null!;

    protected override void Start()
    {
        PortraitButton.SetButtonOnClick(() => Change(areFigures: false));
        FigureButton.SetButtonOnClick(() => Change(areFigures: true));
    }

    void Change(bool areFigures)
    {
        (PortraitButton.Node.Active, FigureButton.Node.Active) = (areFigures, !areFigures);
        Units.Show(areFigures);
    }
}
