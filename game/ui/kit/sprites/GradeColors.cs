namespace Game.UI.Kit;

/// <summary>The colours of values that were strengthened step by step: by rebirth, or by enchanting once more.</summary>
static class GradeColors
{
    static readonly string[] Codes = ["#FFFFFF", "#69FFF6", "#CBBA5C", "#BC6CFF"];

    static readonly Color[] Colors = Array.ConvertAll(Codes, code => Color.TryParse(code, out var color) ? color : Color.White);

    public static Color Of(int steps) => Colors[PlaceOf(steps)];

    /// <summary>The same for a part of a text.</summary>
    public static string CodeOf(int steps) => Codes[PlaceOf(steps)];

    static int PlaceOf(int steps) => Math.Clamp(steps, 0, Codes.Length - 1);
}
