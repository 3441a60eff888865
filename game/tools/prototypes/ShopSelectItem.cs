/*
 * Fills one row of the made-up shop from the item's index, as ShopController's list binding asks.
 */
namespace Game.Tools;

/// <summary>Something that the first shop sells.</summary>
public sealed class ShopSelectItem : Component
{
    const int PriceStep = 100;

    public Text ItemTitle = null!, Description = null!, PriceNum = null!;
    public Button BuyButton = null!;

    /// <summary>
    /// The price follows from the index: item 0 costs 100, item 9 costs 1000. The button's action
    /// is set along with the texts, so that both belong to the same item.
    /// </summary>
    public void UpdateItem(int item, bool canBuy, Action buy)
    {
        (ItemTitle.Value, Description.Value, PriceNum.Value) = ($"道具名={item}。", $"道具 {item}説明內容。", $"{(item + 1) * PriceStep}元");
        BuyButton.Interactable = canBuy;
        BuyButton.SetButtonOnClick(buy);
    }
}
