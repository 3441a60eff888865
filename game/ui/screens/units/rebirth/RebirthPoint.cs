/*
 * Writes a unit's rebirth count and its two kinds of points, each as what is there now and the
 * maximum; the owner calls UpdatePoints whenever they change.
 */
namespace Game.UI.Screens.Units;

/// <summary>How often a unit was reborn, and its points: those that rebirths gave, and those from things.</summary>
public sealed class RebirthPoint : Component
{
    public Text CntText = null!;
    public Text PointText = null!, PointMaxText = null!;
    public Text ItemPointText = null!, ItemPointMaxText = null!;
    public PictureSlot ItemIcon = null!;

    public void UpdatePoints(UICharacter unit)
    {
        CntText.Value = NumberText.Of(unit.GetRebirthCnt);
        (PointText.Value, PointMaxText.Value) = (NumberText.Of(unit.GetNowRebirthPoint), NumberText.Of(unit.GetMaxRebirthPoint));
        (ItemPointText.Value, ItemPointMaxText.Value) = (NumberText.Of(unit.NowItemRebirthPoint), NumberText.Of(unit.GetMaxItemRebirthPoitnt));
    }

    protected override void Start()
    {
        // The icon is that of the big item for every unit, so it is set once; without master data
        // for the item the slot is left as it is.
        if (DataBaseManagerUtility.GetData<Item>(RebirthConfig.RebirthItemBigId) is { } item)
            ItemIcon.Show(PathUtility.GetItemIconPath(item.pic_id));
    }
}
