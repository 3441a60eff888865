/*
 * Fills in a stone's icon, name and number once, on creation, so ItemId must be set by then.
 * Without the storage or the item, it leaves all three untouched.
 */
namespace Game.UI.Screens.Equipment;

/// <summary>A kind of stone, and how many of them there are.</summary>
public sealed class InfusionObj : Component
{
    public int ItemId;
    public PictureSlot Icon = null!;
    public Text InfusionName = null!;
    public Text HaveCnt = null!;

    protected override void OnCreated()
    {
        if (DataStorageWhenChangeScenePrefab.Instance?.Item.SelectById(ItemId) is not { } item)
            return;
        Icon.Show(item.IconPath);
        (InfusionName.Value, HaveCnt.Value) = (item.GetName(), TextManager.GetFormat(TextId.QUANTITY, item.GetHaveNum()));
    }
}
