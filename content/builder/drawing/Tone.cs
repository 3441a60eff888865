namespace Builder.Drawing;

/// <summary>Three tones of one material: the lit edge, the flat colour, the hard shade.</summary>
readonly record struct Tone(SKColor Light, SKColor Flat, SKColor Shade)
{
    public static readonly Tone Fair = new("#fffaf4", "#ffe8da", "#f3bcae");
    public static readonly Tone Warm = new("#fff1e0", "#fbd9bd", "#e3a48d");
    public static readonly Tone Tan = new("#f8d9b6", "#e6b48c", "#c08068");

    public static readonly Tone Steel = new("#ffffff", "#c9d3e4", "#8490b4");
    public static readonly Tone Gold = new("#ffe9a8", "#f0b64a", "#b97a3c");
    public static readonly Tone Wood = Of("#9a6a48");
    public static readonly Tone Leather = Of("#7d5240");

    public Tone(string light, string flat, string shade) : this(SKColor.Parse(light), SKColor.Parse(flat), SKColor.Parse(shade)) { }

    /// <summary>The shade leans to violet and the light to warm paper, so that all colours stand in the same air.</summary>
    public static Tone Of(string colour) => Of(SKColor.Parse(colour));

    public static Tone Of(SKColor colour)
    {
        // the highlight of a dark colour stays in its hue, else it looks chalky
        var bright = (colour.Red * 0.3f + colour.Green * 0.6f + colour.Blue * 0.1f) / 255;
        return new(Times(colour, 1.4f, 1.35f, 1.35f).Mix(SKColor.Parse("#fffbea"), 0.2f + 0.42f * bright), colour, Times(colour, 0.74f, 0.68f, 0.84f));
    }

    /// <summary>The same material seen through air, or under coloured light.</summary>
    public Tone Toward(SKColor air, float share) => new(Light.Mix(air, share), Flat.Mix(air, share), Shade.Mix(air, share));

    public Tone Toward(string air, float share) => Toward(SKColor.Parse(air), share);

    static SKColor Times(SKColor colour, float red, float green, float blue) =>
        new((byte)MathF.Min(255, colour.Red * red), (byte)MathF.Min(255, colour.Green * green), (byte)MathF.Min(255, colour.Blue * blue));
}
