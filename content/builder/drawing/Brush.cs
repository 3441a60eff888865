namespace Builder.Drawing;

/// <summary>Fills, lines, light and shadow in one call each. Light comes from the upper left.</summary>
static class Brush
{
    public static void Fill(SKCanvas canvas, SKPath shape, SKColor colour, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true, BlendMode = mode };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Fills from top to bottom with colours at equal or given distances.</summary>
    public static void Fade(SKCanvas canvas, SKPath shape, SKColor[] colours, float[]? stops = null, SKBlendMode mode = SKBlendMode.SrcOver, bool across = false)
    {
        var box = shape.Bounds;
        using var paint = new SKPaint
        {
            IsAntialias = true, IsDither = true, BlendMode = mode,
            Shader = SKShader.CreateLinearGradient(new(box.Left, box.Top), across ? new(box.Right, box.Top) : new(box.Left, box.Bottom), colours, stops, SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Fills evenly from top to bottom.</summary>
    public static void Fade(SKCanvas canvas, SKPath shape, params SKColor[] colours) => Fade(canvas, shape, colours, null);

    /// <summary>Two flat tones that meet in a hard edge at a part of the height: the shade of cel drawing.</summary>
    public static void FillCel(SKCanvas canvas, SKPath shape, SKColor light, SKColor shade, float edge = 0.55f)
    {
        var box = shape.Bounds;
        using var shader = SKShader.CreateLinearGradient(new(0, box.Top), new(0, box.Bottom), [light, light, shade, shade], [0, edge, edge, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, IsDither = true };
        canvas.DrawPath(shape, paint);
    }

    public static void FillCel(SKCanvas canvas, SKPath shape, (SKColor Light, SKColor Shade) face, float edge = 0.55f) =>
        FillCel(canvas, shape, face.Light, face.Shade, edge);

    public static void Line(SKCanvas canvas, SKPath shape, SKColor colour, float width, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint
        {
            Color = colour, IsAntialias = true, IsStroke = true, StrokeWidth = width, BlendMode = mode,
            StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
        };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>A shape with its shade on the lower right, a lit rim on the upper left and an ink contour.</summary>
    public static void Cel(SKCanvas canvas, SKPath shape, Tone tone, float shade = 0, float rim = 0, float ink = 0, SKColor? inkColour = null)
    {
        if (ink > 0)
            Line(canvas, shape, inkColour ?? Palette.Ink, ink * 2);
        Fill(canvas, shape, shade > 0 ? tone.Shade : tone.Flat);
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        if (shade > 0)
            Fill(canvas, shape.Moved(-shade, -shade * 0.7f), tone.Flat);
        if (rim > 0)
        {
            canvas.ClipPath(shape.Moved(rim, rim), SKClipOperation.Difference, true);
            Fill(canvas, shape, tone.Light);
        }
        canvas.Restore();
    }

    /// <summary>Draws only inside a shape.</summary>
    public static void Inside(SKCanvas canvas, SKPath shape, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        draw();
        canvas.Restore();
    }

    public static void Shadow(SKCanvas canvas, SKPath shape, float drop = 3, float blur = 3, byte alpha = 110)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { Color = Tones.NightDeep.WithAlpha(alpha), IsAntialias = true, MaskFilter = filter };
        canvas.Save();
        canvas.Translate(0, drop);
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }

    /// <summary>A soft round light that covers what lies below it.</summary>
    public static void Glow(SKCanvas canvas, SKPoint middle, float radius, SKColor colour)
    {
        using var shader = SKShader.CreateRadialGradient(middle, radius, [colour, colour.WithAlpha((byte)(colour.Alpha / 3)), colour.WithAlpha(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, IsDither = true };
        canvas.DrawCircle(middle, radius, paint);
    }

    /// <summary>Light that adds itself to what is there.</summary>
    public static void Shine(SKCanvas canvas, float x, float y, float radius, SKColor colour, float strength = 1, float flat = 1)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1, flat);
        var lit = colour.WithAlpha((byte)(255 * Math.Clamp(strength, 0, 1)));
        using var paint = new SKPaint
        {
            IsDither = true, BlendMode = SKBlendMode.Screen,
            Shader = SKShader.CreateRadialGradient(new(0, 0), radius, [lit, lit.WithAlpha((byte)(lit.Alpha * 0.35f)), colour.WithAlpha(0)], [0, 0.4f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(0, 0, radius, paint);
        canvas.Restore();
    }
}
