/*
 * Fills a row with an item and two counts and checks the text and the icon, which arrives some
 * steps later.
 */
using Game.UI;
using static Game.Data.ItemData;

namespace Tests;

public sealed class CountTests : IDisposable
{
    readonly FrameStage frame = new();

    public void Dispose() => frame.Dispose();

    /// <summary>
    /// The colour follows the direction: red when the count falls, green when it rises and white
    /// when it stays. Thousands are separated by commas.
    /// </summary>
    [Theory]
    [InlineData(ItemType.Coin, 12450, 450, "12,450 → <color=#FF4330>450</color>")]
    [InlineData(ItemType.SummonStone, 5, 1000, "5 → <color=#9BFF30>1,000</color>")]
    [InlineData(ItemType.SummonStone, 5, 5, "5 → <color=#FFFFFF>5</color>")]
    public void A_row_shows_an_item_and_which_way_its_count_goes(ItemType type, int now, int next, string expected)
    {
        var texts = frame.Stage.Run(TextManager.Instance!.Setup(TextManager.LANGUAGE.JAPANESE));
        frame.Stage.StepUntil(() => texts.IsDone);
        var row = UsageItem.Create(new SceneNode("grid"));
        row.SetItemData(new ItemData(new Item { item_type = (int)type, pic_id = 1301 }, new MemberItem { item_num = now }), next);

        Assert.Equal(expected, row.ItemCntText.Value);
        var icon = row.IconImage.GetComponent<Image>()!;
        // The row is usable before its picture has loaded, so the sprite is empty at first and
        // must be waited for.
        Assert.Null(icon.Sprite);
        frame.Stage.StepUntil(() => icon.Sprite is not null);
        Assert.Equal("item_icon1301", icon.Sprite!.Name);
    }
}
