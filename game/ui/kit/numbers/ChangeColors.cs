namespace Game.UI;

/// <summary>The colours of values that a change would raise, lower or leave.</summary>
static class ChangeColors
{
    public static readonly Color Normal = Color.White;
    public static readonly Color Plus = new(0, 1, 0);
    public static readonly Color Minus = new(1, 0, 0);
    public static readonly Color Locked = new(0.5f, 0.5f, 0.5f);

    static readonly Color StatusPlus = Color.FromBytes(0x9B, 0xFF, 0x30);
    static readonly Color StatusMinus = Color.FromBytes(0xFF, 0x43, 0x30);

    public static Color Of(int change) => change > 0 ? Plus : change < 0 ? Minus : Normal;

    /// <summary>The same for the values of a unit.</summary>
    public static Color OfStatus(int change) => change > 0 ? StatusPlus : change < 0 ? StatusMinus : Normal;
}
