namespace Game.UI;

/// <summary>Counts before and after something. The later one has the colour of its direction.</summary>
static class CountChange
{
    public static string WriteNext(int now, int next)
    {
        var color = next < now ? ColorCodeConst.STRING_RED : next > now ? ColorCodeConst.STRING_YELLOWISH_GREEN : ColorCodeConst.STRING_WHITE;
        return TextManager.ColoringText(color, next);
    }

    public static string WriteBoth(int now, int next) =>
        TextManager.GetFormat(TextId.UNIT_SELL_POINT, now, WriteNext(now, next));
}
