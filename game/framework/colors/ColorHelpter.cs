namespace Game.Framework;

/// <summary>Colours that go with a colour. What comes out is opaque.</summary>
public static class ColorHelpter
{
    const float StepsOfTheCircle = 24;

    /// <summary>The colour on the other side of the colour circle.</summary>
    public static Color GetComplementaryColor(Color color) => Turn(color, 0.5f);

    /// <summary>A neighbour on the colour circle, so many steps of 15 degrees away.</summary>
    public static Color GetAnalogousColor(Color color, float steps) => Turn(color, steps / StepsOfTheCircle);

    static Color Turn(Color color, float share)
    {
        var (hue, saturation, value) = color.ToHsv();
        return Color.FromHsv(hue + share, saturation, value);
    }
}
