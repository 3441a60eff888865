namespace Game.UI.Screens.Equipment;

/// <summary>Shows a piece of equipment over whatever page is open; nothing can be changed here.</summary>
public sealed class EquipStatusWindow : GameWindow
{
    const string TemplatePath = "UI/Common/Prefabs/EquipStatusWindow";

    public EquipStatus Status = null!;
    public Button CloseBtn = null!;

    public static EquipStatusWindow Create(SceneNode? parent, EquipData? piece, int sortingOrder = TemplateOrder)
    {
        var window = Open<EquipStatusWindow>(TemplatePath, parent, sortingOrder);
        window.Status.SetData(piece);
        window.Status.SetVisibleOfLockStatusSwitch(false);
        return window;
    }

    protected override void Start() => CloseBtn.SetButtonOnClick(Close);
}
