/*
 * Wraps common Skia drawing steps so that callers need no paints of their own. Each call builds
 * its paint, draws at once and disposes what it made; the canvas and path stay with the caller.
 * Nothing is kept between calls, and moves and clips are undone before returning.
 */
using SkiaSharp;

namespace Builder.Interface;

/// <summary>Fills, lines and shadows in one call each.</summary>
public static class Brush
{
    /// <summary>
    /// A call with a single colour binds here and not to the params overload, which spreads its
    /// colours evenly.
    /// </summary>
    public static void Fill(SKCanvas canvas, SKPath shape, SKColor colour)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>A soft change of colour from the top of the shape to its bottom.</summary>
    public static void Fill(SKCanvas canvas, SKPath shape, params SKColor[] colours)
    {
        var box = shape.Bounds;
        using var shader = SKShader.CreateLinearGradient(new(0, box.Top), new(0, box.Bottom), colours, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, IsDither = true };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Two flat tones that meet in a hard edge at a part of the height: the shade of cel drawing.</summary>
    public static void FillCel(SKCanvas canvas, SKPath shape, SKColor light, SKColor shade, float edge = 0.55f)
    {
        var box = shape.Bounds;
        // Two stops at the same place leave no room for a blend. With a height of 100 and edge
        // 0.55, light ends and shade begins at 55.
        using var shader = SKShader.CreateLinearGradient(new(0, box.Top), new(0, box.Bottom), [light, light, shade, shade], [0, edge, edge, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, IsDither = true };
        canvas.DrawPath(shape, paint);
    }

    public static void FillCel(SKCanvas canvas, SKPath shape, (SKColor Light, SKColor Shade) face, float edge = 0.55f) =>
        FillCel(canvas, shape, face.Light, face.Shade, edge);

    /// <summary>
    /// The line is centred on the path, so half its width lies outside the shape.
    /// </summary>
    public static void Line(SKCanvas canvas, SKPath shape, SKColor colour, float width)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true, IsStroke = true, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>
    /// Draw it before the shape, which then covers all but the lower rim. The drop follows the
    /// canvas, so under a turn the shadow turns too.
    /// </summary>
    public static void Shadow(SKCanvas canvas, SKPath shape, float drop = 3, float blur = 3, byte alpha = 110)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { Color = Tones.NightDeep.WithAlpha(alpha), IsAntialias = true, MaskFilter = filter };
        canvas.Save();
        canvas.Translate(0, drop);
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }

    public static void Glow(SKCanvas canvas, SKPoint middle, float radius, SKColor colour)
    {
        // At 45 percent of the radius a third of the alpha is left: 90 falls to 30, then to 0 at
        // the rim.
        using var shader = SKShader.CreateRadialGradient(middle, radius, [colour, colour.WithAlpha((byte)(colour.Alpha / 3)), colour.WithAlpha(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, IsDither = true };
        canvas.DrawCircle(middle, radius, paint);
    }

    /// <summary>Draws only inside the shape.</summary>
    public static void Inside(SKCanvas canvas, SKPath shape, Action draw)
    {
        // A clip can only be narrowed, so restoring the saved state is what lifts it.
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        draw();
        canvas.Restore();
    }
}
