/*
 * Dresses a draw button to fit the state of its lottery: priced, free or used up. SetButton picks
 * pictures, texts and colours and ties the tap to the caller's action, while ShowMoney shows what
 * the draw is paid with. Calling it again sets all of this anew, so one button can serve different
 * lotteries.
 */
namespace Game.UI.Screens.Lottery;

/// <summary>One way to draw: how many answers, and the price.</summary>
public sealed class GachaButton : Component
{
    const float PriceSize = 15, FreeSize = 26, UsedUpSize = 17;
    static readonly Color PaidOutline = Utility.ToColor(ColorCodeConst.OUTLINE_RED), FreeOutline = Utility.ToColor(ColorCodeConst.OUTLINE_BLUE);

    public Button button = null!;
    public Image BassImage = null!;
    public Text Title = null!;
    public SceneNode Dia = null!, Ruby = null!;

    /// <summary>Whatever else it takes, such as a ticket.</summary>
    public PictureSlot Ticket = null!;

    public Text Price = null!;
    public SceneNode ExtraTextObj = null!;
    public Sprite DefaultSprite = null!, DefaultPressedSprite = null!, FreeSprite = null!, FreePressedSprite = null!;

    /// <param name="hasExtra">Whether something comes on top.</param>
    public void SetButton(Gachas lottery, int draws, int price, bool hasExtra, Action push)
    {
        // Both can be true at once. The button then keeps the free picture and outline, but used
        // up decides the text, its size and that it cannot be pressed.
        var (isFree, isUsedUp) = (lottery.IsFree(), lottery.IsUsedUp());
        (BassImage.Sprite, button.PressedSprite) = isFree ? (FreeSprite, FreePressedSprite) : (DefaultSprite, DefaultPressedSprite);
        button.Interactable = !isUsedUp;
        (Title.Value, Title.Outline) = (TextManager.GetFormat(TextId.GACHA_BUTTON_TEXT, draws), isFree ? FreeOutline : PaidOutline);
        // An empty list hides all money signs, as nothing is to be paid.
        ShowMoney(isFree || isUsedUp ? [] : lottery.GetItemIdList());
        (Price.Value, Price.Size) = isUsedUp ? (TextManager.Get(TextId.GACHA_USED_UP), UsedUpSize) : isFree ? (TextManager.Get(TextId.FREE), FreeSize) : (NumberText.Of(price), PriceSize);
        ExtraTextObj.Active = hasExtra;
        button.SetButtonOnClick(push);
    }

    void ShowMoney(List<int> items)
    {
        Dia.Active = items.Contains(ServerConst.ITEM_ID_CRI1);
        Ruby.Active = items.Contains(ServerConst.ITEM_ID_CRI2);
        // The ticket picture stands in only when neither diamonds nor rubies are taken, and it
        // shows the first item of the list.
        Ticket.Node.Active = items.Count > 0 && !Dia.Active && !Ruby.Active;
        if (Ticket.Node.Active && DataBaseManagerUtility.GetData<Item>(items[0]) is { } item)
            Ticket.Show(PathUtility.GetItemIconPath(item.pic_id));
    }
}
