using static Game.Data.ItemData;

namespace Game.UI.Kit;

/// <summary>
/// The icon of whatever one gets or spends: a unit, a piece of equipment or a thing, with its count. It can't be tapped;
/// what it lies on may be.
/// </summary>
public sealed partial class CommonIcon : Component
{
    static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>Where the icon stands.</summary>
    public SceneNode IconPos = null!;

    public Text CntText = null!;

    UnitIconController? unitIcon;
    EquipIcon? equipIcon;
    ItemIcon? itemIcon;
    ScaleType scale = ScaleType.E_64PX;
    string name = "";

    /// <summary>The icon that is shown now.</summary>
    public SceneNode? TargetIcon { get; private set; }

    /// <summary>The piece of equipment that is shown now, if it is one.</summary>
    public EquipData? Equipment => equipIcon != null && TargetIcon == equipIcon.Node ? equipIcon.EquipData : null;

    /// <summary>Shows something that a table or an answer names.</summary>
    public void CreateIcon(int itemId, int itemType, int itemCnt, int rank = 0)
    {
        switch ((ItemType)itemType)
        {
            case ItemType.Unit when DataBaseManagerUtility.GetData<Unit>(itemId) is { } unit:
                CreateIcon(new UICharacter(unit, null, null, equipment: ReferToDatabase.None));
                break;
            case ItemType.Equipment when DataBaseManagerUtility.GetData<Equipment>(itemId) is { } equipment:
                CreateIcon(Equip.Create(equipment, new MemberEquip
                {
                    rank = Math.Max(rank, 0),
                    enchant_type_base = equipment.eq_category == (int)Equip.CATEGORY.ManaStone ? 1 : 0,
                }));
                break;
            case ItemType.Unit or ItemType.Equipment:
                Clear();
                break;
            default:
                if (DataBaseManagerUtility.GetData<Item>(itemId) is { } item)
                    CreateIcon(new ItemData(item, new MemberItem { item_id = itemId, item_type = itemType, item_num = (ItemType)itemType == ItemType.Formation ? 0 : itemCnt }));
                else
                    Clear();
                break;
        }
    }

    public void CreateIcon(UICharacter unit)
    {
        unitIcon = unitIcon == null ? UnitIconController.InstantiateEmpty(IconPos) : unitIcon;
        unitIcon.UpdateItem(unit);
        // A prize is bright, whether the player has the unit or not.
        if (unit.charaData.charaMember == null)
            unitIcon.HideLabel();
        unitIcon.SetButtonActive(false);
        Show(unitIcon.Node, unit.StatusData.name, count: 0);
    }

    public void CreateIcon(EquipData equipment)
    {
        equipIcon = equipIcon == null ? EquipIcon.Create(IconPos) : equipIcon;
        equipIcon.SetEquipData(equipment);
        equipIcon.SetRaycastTarget(false);
        Show(equipIcon.Node, equipment.parameter.Name, count: 0);
    }

    public void CreateIcon(ItemData item)
    {
        itemIcon = itemIcon == null ? ItemIcon.Instantiate(IconPos, item) : itemIcon;
        itemIcon.SetItemData(item);
        Show(itemIcon.Node, item.GetName(), item.GetHaveNum());
    }

    public void Clear() => Show(null, "", count: 0);

    public void SetIconScale(ScaleType type)
    {
        scale = type;
        IconPos.Transform.LocalScale = new Vector3(new Vector2(ScaleList[(int)type]), 1);
    }

    public string GetTargetName() => name;

    public void SetDispGray(bool isGrey)
    {
        var color = isGrey ? Grey : Color.White;
        if (unitIcon != null)
            unitIcon.SetImageColor(color);
        if (equipIcon != null)
            equipIcon.ChangeImageColor(color);
        if (itemIcon != null)
            itemIcon.SetImageColor(color);
    }

    /// <summary>One icon of each kind is kept: lists show now one, now another in the same place.</summary>
    void Show(SceneNode? icon, string name, int count)
    {
        if (TargetIcon != null && TargetIcon != icon)
            TargetIcon.Active = false;
        (TargetIcon, this.name) = (icon, name);
        SetIconScale(scale);
        if (icon != null)
            icon.Active = true;
        CntText.Value = NumberText.Times(count);
    }
}
