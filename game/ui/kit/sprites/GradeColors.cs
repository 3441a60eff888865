namespace Game.UI;

/// <summary>The colours of values that were strengthened step by step: by rebirth, or by enchanting once more.</summary>
static class GradeColors
{
    static readonly Color[] Colors =
        [Color.White, Color.FromBytes(0x69, 0xFF, 0xF6), Color.FromBytes(0xCB, 0xBA, 0x5C), Color.FromBytes(0xBC, 0x6C, 0xFF)];

    public static Color Of(int steps) => Colors[Math.Clamp(steps, 0, Colors.Length - 1)];
}
