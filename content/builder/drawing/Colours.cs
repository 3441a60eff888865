/*
 * Parses hex colours with a given opacity and blends colours channel by channel; Lighter and
 * Darker are Mix toward white and toward the ink.
 */
namespace Builder.Drawing;

static class Colours
{
    public static SKColor Hex(string colour, float alpha = 1) => SKColor.Parse(colour).WithAlpha((byte)(alpha * 255));

    public static SKColor Mix(this SKColor from, SKColor to, float share)
    {
        // Share 0.5 between 100 and 200 gives 150. The clamp keeps a share outside 0 to 1 from
        // wrapping round the byte.
        byte Blend(byte a, byte b) => (byte)Math.Clamp(a + (b - a) * share, 0, 255);
        return new(Blend(from.Red, to.Red), Blend(from.Green, to.Green), Blend(from.Blue, to.Blue), Blend(from.Alpha, to.Alpha));
    }

    public static SKColor Lighter(this SKColor colour, float share = 0.35f) => colour.Mix(SKColors.White, share);

    public static SKColor Darker(this SKColor colour, float share = 0.35f) => colour.Mix(Palette.Ink, share);
}
