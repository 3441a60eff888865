/*
 * Fills one icon from an ItemData, and can be filled again with another. SetItemData shows the
 * picture, then FindSummoned looks up a unit by the item's id and ShowSummoned shows its face, or
 * hides the face's holder for null. The face is a UnitIconController, made at the first stone that
 * needs it and reused after that.
 */
namespace Game.UI.Kit;

/// <summary>The square picture of a thing. On summon stones is the face of whom they summon.</summary>
public class ItemIcon : Component
{
    const string TemplatePath = "UI/Item/Prefabs/ItemIcon";

    public SceneNode ScalingObject = null!;
    public PictureSlot Icon = null!;
    public Image Frame = null!;
    public SceneNode UnitIconPos = null!;

    /// <summary>
    /// Stays null until a unit has to be shown, so check it before use.
    /// </summary>
    UnitIconController? UnitIcon;

    public ItemData? ItemData { get; private set; }

    public static ItemIcon Instantiate(SceneNode parent, ItemData? item)
    {
        var icon = Template.Create<ItemIcon>(TemplatePath, parent);
        icon.SetItemData(item);
        return icon;
    }

    /// <summary>Without a thing the frame is empty.</summary>
    public virtual void SetItemData(ItemData? item)
    {
        ItemData = item;
        Icon.Show(item?.IconPath ?? "");
        ShowSummoned(item is null ? null : FindSummoned(item));
    }

    public void SetScale(CommonIcon.ScaleType type) => SetScale(CommonIcon.ScaleOf(type));

    public void SetScale(Vector3 scale) => ScalingObject.Transform.LocalScale = scale;

    public void SetImageColor(Color color)
    {
        (Frame.Color, Icon.Image.Color) = (color, color);
        if (UnitIcon != null)
            UnitIcon.SetImageColor(color);
    }

    /// <summary>A unit's stones have its id; those that summon any unit belong to none.</summary>
    static Unit? FindSummoned(ItemData item) =>
        item.GetItemType() == (int)ItemData.ItemType.SummonStone
        && item.GetId() is not (ServerConst.ITEM_ID_RAINBOW_STONE_SMALL or ServerConst.ITEM_ID_RAINBOW_STONE_LARGE)
            ? DataBaseManagerUtility.GetData<Unit>(item.GetId())
            : null;

    void ShowSummoned(Unit? unit)
    {
        UnitIconPos.Active = unit != null;
        if (unit == null)
            return;
        if (UnitIcon == null)
        {
            UnitIcon = UnitIconController.InstantiateEmpty(UnitIconPos);
            // The factor here is 0.1953125, which makes 25 of 128.
            UnitIcon.SetScale(CommonIcon.ScaleType.E_25PX);
        }
        UnitIcon.UpdateItem(new UICharacter(unit, null, null, equipment: ReferToDatabase.None));
        // Has to come after UpdateItem, which switches the text frame on again for each unit.
        UnitIcon.HideLabel();
    }
}
