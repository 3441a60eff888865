namespace Game.Framework;

/// <summary>Colours of words inside texts.</summary>
public static class ColorCodeConst
{
    public const string STRING_BLACK = "#000000";
    public const string STRING_WHITE = "#FFFFFF";
    public const string STRING_GLAY = "#808080";

    /// <summary>An increase, or enough of something.</summary>
    public const string STRING_YELLOWISH_GREEN = "#9BFF30";

    /// <summary>An increase on paper, where light green can't be read.</summary>
    public const string STRING_TEAL = "#1D7A80";

    /// <summary>A decrease, or too little of something.</summary>
    public const string STRING_RED = "#FF4330";
    public const string STRING_BLUE = "#009CFF";

    /// <summary>A name that stands out.</summary>
    public const string STRING_YELLOW = "#FFD449";

    /// <summary>A name that stands out on paper, where yellow can't be read.</summary>
    public const string STRING_DEEP_GOLD = "#8C5322";

    public const string STRING_ORANGE = "#FF8A00";
    public const string STRING_PURPLE = "#BC6CFF";
    public const string STRING_LIGHT_BLUE = "#69FFF6";
    public const string STRING_ENCHANT_PURPLE = "#BC75FF";
    public const string STRING_GOLD = "#CBBA5C";
    public const string OUTLINE_RED = "#652835";
    public const string OUTLINE_BLUE = "#282F65";
}
