namespace Game.UI.Kit;

/// <summary>The colours of values that a change would raise, lower or leave; they can be read on night.</summary>
static class ChangeColors
{
    public static readonly Color Normal = Color.White;
    public static readonly Color Plus = Color.FromBytes(0x9B, 0xFF, 0x30);
    public static readonly Color Minus = Color.FromBytes(0xFF, 0x43, 0x30);
    public static readonly Color Locked = new(0.5f, 0.5f, 0.5f);

    public static Color Of(int change) => change > 0 ? Plus : change < 0 ? Minus : Normal;
}
