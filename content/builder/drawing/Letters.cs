/*
 * Measures text, draws it, or turns it into a path, with typefaces from the cache in Assets. Each
 * method makes its font through Of, so a width from Width holds for what Draw puts down with the
 * same weight and size, as long as fitWidth doesn't squeeze it.
 */
namespace Builder.Drawing;

/// <summary>Draws text. The given height is the middle of the letters, so that text and icons share one centre line.</summary>
public static class Letters
{
    public const string Regular = "500Medium", Bold = "700Bold", Black = "900Black";

    public static float Draw(SKCanvas canvas, string text, float x, float y, float size, SKColor colour, SKTextAlign align = SKTextAlign.Left, string weight = Bold, SKColor? edge = null, float edgeWidth = 3, float fitWidth = 0)
    {
        using var font = Of(weight, size);
        var width = font.MeasureText(text);
        if (fitWidth > 0 && width > fitWidth)
        {
            // Squeezes sideways and keeps the height: 200 wide into 150 gives a scale of 0.75.
            // Shorter text is not stretched, and a fitWidth of 0 turns this off.
            font.ScaleX = fitWidth / width;
            width = fitWidth;
        }
        // Text is placed by its baseline, so that goes 0.37 of the size below the wanted middle: y
        // 50 at size 100 gives 87. Outline must use the same share.
        var baseline = y + size * 0.37f;
        if (edge is { } line)
        {
            // The stroke runs along the middle of the outline and is drawn first, so the fill
            // covers its inner half.
            using var stroke = new SKPaint { Color = line, IsAntialias = true, IsStroke = true, StrokeWidth = edgeWidth, StrokeJoin = SKStrokeJoin.Round };
            canvas.DrawText(text, x, baseline, align, font, stroke);
        }
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        canvas.DrawText(text, x, baseline, align, font, paint);
        return width;
    }

    public static float Width(string text, float size, string weight = Bold)
    {
        using var font = Of(weight, size);
        return font.MeasureText(text);
    }

    /// <summary>The outline of a word, for letters with their own light and shade.</summary>
    public static SKPath Outline(string text, float x, float y, float size, SKTextAlign align = SKTextAlign.Left)
    {
        using var font = Of(Black, size);
        var width = font.MeasureText(text);
        // GetTextPath starts at a left edge and knows no alignment, so the start is worked out
        // from the measured width.
        var left = align switch { SKTextAlign.Center => x - width / 2, SKTextAlign.Right => x - width, _ => x };
        return font.GetTextPath(text, new SKPoint(left, y + size * 0.37f));
    }

    static SKFont Of(string weight, float size) => new(Assets.Font(weight), size) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };
}
