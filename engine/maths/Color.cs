/*
 * Holds a colour as four floats and converts it to and from bytes, vectors, hue-saturation-value
 * and text. Text takes one of two routes, a look-up by name or a run of hex digits; both end in a
 * packed integer whose bytes go through FromBytes. Parts aren't clamped here, so tints above 1
 * survive multiplying and blending.
 */
using System.Globalization;

namespace Engine;

/// <summary>A colour with straight alpha; each part 0 to 1, more for glowing tints.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>
    /// Packed as 0xRRGGBB without alpha; the look-up ignores case.
    /// </summary>
    static readonly Dictionary<string, uint> Names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = 0xFFFFFF, ["black"] = 0x000000, ["red"] = 0xFF0000, ["green"] = 0x008000, ["blue"] = 0x0000FF,
        ["yellow"] = 0xFFFF00, ["cyan"] = 0x00FFFF, ["magenta"] = 0xFF00FF, ["gray"] = 0x808080, ["grey"] = 0x808080,
        ["orange"] = 0xFFA500, ["purple"] = 0x800080, ["brown"] = 0xA52A2A, ["silver"] = 0xC0C0C0, ["lime"] = 0x00FF00,
        ["aqua"] = 0x00FFFF, ["fuchsia"] = 0xFF00FF, ["maroon"] = 0x800000, ["navy"] = 0x000080, ["olive"] = 0x808000,
        ["teal"] = 0x008080, ["darkblue"] = 0x0000A0, ["lightblue"] = 0xADD8E6,
    };

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color FromBytes(byte r, byte g, byte b, byte a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>
    /// Blends all four parts, alpha included; a share outside 0 to 1 runs past the ends.
    /// </summary>
    public static Color Lerp(Color from, Color to, float share) => (Color)Vector4.Lerp(from, to, share);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static implicit operator Vector4(Color color) => new(color.R, color.G, color.B, color.A);

    public static explicit operator Color(Vector4 parts) => new(parts.X, parts.Y, parts.Z, parts.W);

    /// <summary>Hue, saturation and value, each 0 to 1.</summary>
    public static Color FromHsv(float hue, float saturation, float value)
    {
        // Only the fraction of the hue counts, so 1.25 and -0.75 both act as 0.25.
        var sector = (hue - MathF.Floor(hue)) * 6;
        float Part(float offset)
        {
            // For hue 0 with full saturation and value, k is 5, 3 and 1, which gives 1, 0 and 0:
            // red.
            var k = (offset + sector) % 6;
            return value - value * saturation * Math.Clamp(Math.Min(k, 4 - k), 0, 1);
        }
        return new Color(Part(5), Part(3), Part(1));
    }

    public (float Hue, float Saturation, float Value) ToHsv()
    {
        var most = Math.Max(R, Math.Max(G, B));
        var range = most - Math.Min(R, Math.Min(G, B));
        // Greys have no hue, and going on would divide by zero.
        if (range <= 0)
            return (0, 0, most);
        // Sixths of the circle, counted from the strongest part. Magenta gives (0 - 1) / 1 = -1,
        // which the next line lifts to 5, so its hue is 5/6.
        var hue = most == R ? (G - B) / range : most == G ? 2 + (B - R) / range : 4 + (R - G) / range;
        return ((hue < 0 ? hue + 6 : hue) / 6, range / most, most);
    }

    /// <summary>Reads "#rgb", "#rgba", "#rrggbb", "#rrggbbaa" or a colour's name.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        if (text.IsEmpty || text[0] != '#')
        {
            // Empty text lands here too and fails as an unknown name.
            if (!Names.TryGetValue(text.ToString(), out var named))
                return false;
            color = FromBytes((byte)(named >> 16), (byte)(named >> 8), (byte)named);
            return true;
        }
        var digits = text[1..];
        if (!uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;
        // The count of digits decides the format, as leading zeros are lost in the number.
        switch (digits.Length)
        {
            case 3:
                // Adds full alpha: "#f80" becomes 0xF80F, then 255, 136, 0, 255.
                bits = bits << 4 | 0xF;
                goto case 4;
            case 4:
                color = FromBytes(Twice(bits >> 12), Twice(bits >> 8), Twice(bits >> 4), Twice(bits));
                return true;
            case 6:
                bits = bits << 8 | 0xFF;
                goto case 8;
            case 8:
                color = FromBytes((byte)(bits >> 24), (byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// Keeps the lowest four bits and doubles the digit: 8 becomes 0x88.
    /// </summary>
    static byte Twice(uint digit) => (byte)((digit & 0xF) * 0x11);
}
