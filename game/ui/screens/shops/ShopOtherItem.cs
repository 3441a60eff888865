namespace Game.UI.Screens.Shops;

/// <summary>How much the player has of something that a shop takes.</summary>
public sealed class ShopOtherItem : Component
{
    public PictureSlot Icon = null!;
    public Text NumText = null!;

    public void UpdateOtherItem(ItemData? item)
    {
        Icon.Show(item?.IconPath ?? "");
        NumText.Value = item?.ConvertNumToString() ?? "";
    }
}
