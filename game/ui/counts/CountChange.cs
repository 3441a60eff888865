namespace Game.UI;

/// <summary>Counts before and after something. The later one has the colour of its direction.</summary>
static class CountChange
{
    public static string Write(int count, int itemType = 0) =>
        (ItemData.ItemType)itemType is ItemData.ItemType.Coin or ItemData.ItemType.MaterialPoint or ItemData.ItemType.ChargedMoney or ItemData.ItemType.FreeMoney
            ? ItemData.ConvertMoneyToString(count)
            : count.ToString();

    public static string WriteNext(int now, int next, int itemType = 0)
    {
        var color = next < now ? ColorCodeConst.STRING_RED : next > now ? ColorCodeConst.STRING_YELLOWISH_GREEN : ColorCodeConst.STRING_WHITE;
        return TextManager.ColoringText(color, Write(next, itemType));
    }

    public static string WriteBoth(int now, int next, int itemType = 0) =>
        TextManager.GetFormat(TextId.UNIT_SELL_POINT, Write(now, itemType), WriteNext(now, next, itemType));
}
