using SkiaSharp;

namespace Builder.Characters;

/// <summary>A flat colour with its hard-edged shade and its highlight.</summary>
readonly record struct Tone(SKColor Base, SKColor Shade, SKColor Light)
{
    /// <summary>The shade leans to violet and the light to warm paper, so that all colours stand in the same air.</summary>
    public static Tone Of(string colour) => Of(SKColor.Parse(colour));

    public static Tone Of(SKColor colour)
    {
        // the highlight of a dark colour stays in its hue, else it looks chalky
        var bright = (colour.Red * 0.3f + colour.Green * 0.6f + colour.Blue * 0.1f) / 255;
        return new(colour, Times(colour, 0.74f, 0.68f, 0.84f), Times(colour, 1.4f, 1.35f, 1.35f).Mix(SKColor.Parse("#fffbea"), 0.2f + 0.42f * bright));
    }

    public static readonly Tone Fair = new(SKColor.Parse("#ffe8da"), SKColor.Parse("#f3bcae"), SKColor.Parse("#fffaf4"));
    public static readonly Tone Warm = new(SKColor.Parse("#fbd9bd"), SKColor.Parse("#e3a48d"), SKColor.Parse("#fff1e0"));
    public static readonly Tone Tan = new(SKColor.Parse("#e6b48c"), SKColor.Parse("#c08068"), SKColor.Parse("#f8d9b6"));

    public static readonly Tone Steel = new(SKColor.Parse("#c9d3e4"), SKColor.Parse("#8490b4"), SKColor.Parse("#ffffff"));
    public static readonly Tone Gold = new(SKColor.Parse("#f0b64a"), SKColor.Parse("#b97a3c"), SKColor.Parse("#ffe9a8"));
    public static readonly Tone Wood = Of("#9a6a48");
    public static readonly Tone Leather = Of("#7d5240");

    static SKColor Times(SKColor colour, float red, float green, float blue) =>
        new((byte)MathF.Min(255, colour.Red * red), (byte)MathF.Min(255, colour.Green * green), (byte)MathF.Min(255, colour.Blue * blue));
}

static class Colours
{
    public static SKColor Mix(this SKColor from, SKColor to, float share) => new(
        (byte)(from.Red + (to.Red - from.Red) * share),
        (byte)(from.Green + (to.Green - from.Green) * share),
        (byte)(from.Blue + (to.Blue - from.Blue) * share));
}
