namespace Game.UI.Screens.Units;

/// <summary>Two materials that are spent together: how many there are, and how many it takes.</summary>
public sealed class StoneButton : Component
{
    public Button Button = null!;
    public PictureSlot ItemIcon1 = null!, ItemIcon2 = null!;
    public Text Stone1Cnt = null!, Stone2Cnt = null!;

    /// <param name="price">Null for units that have none.</param>
    /// <param name="isRebirthLv">Whether the unit is far enough.</param>
    public void UpdateItemData(RebirthConfig.RebirthItemData? price, bool isRebirthLv)
    {
        Node.Active = price != null;
        if (price == null)
            return;
        var hasStones = Show(price.stone_id, price.stone_num, ItemIcon1, Stone1Cnt);
        var hasCrystals = Show(price.crystal_id, price.crystal_num, ItemIcon2, Stone2Cnt);
        Button.Interactable = isRebirthLv && hasStones && hasCrystals;
    }

    static bool Show(int id, int needed, PictureSlot icon, Text count)
    {
        var item = DataStorageWhenChangeScenePrefab.Instance!.Item.SelectById(id)!;
        icon.Show(item.IconPath);
        count.Value = UnitStrItemButton.HeldAndNeeded(item, needed);
        return item.GetHaveNum() >= needed;
    }
}
