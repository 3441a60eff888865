/*
 * Opens a window over the given parent, fills it with one item's details through ItemStatus, and
 * closes it by its button.
 */
namespace Game.UI.Screens.Items;

/// <summary>Tells what a thing is, over whatever page is open.</summary>
public sealed class ItemStatusWindow : GameWindow
{
    const string TemplatePath = "UI/Common/Prefabs/ItemStatusWindow";

    public ItemStatus Status = null!;
    public Button CloseBtn = null!;

    /// <summary>
    /// The item is filled in before the window is returned, so callers need no further step.
    /// </summary>
    public static ItemStatusWindow Create(SceneNode? parent, ItemData item, int sortingOrder = TemplateOrder)
    {
        var window = Open<ItemStatusWindow>(TemplatePath, parent, sortingOrder);
        window.Status.SetData(item);
        return window;
    }

    protected override void Start() => CloseBtn.SetButtonOnClick(Close);
}
