/*
 * Builds vector shapes, mixes colours and paints both onto a Skia canvas. A caller makes a path
 * with Polygon, Oval, Box or Ovals, which go through Build, may round or shift it with Soft or
 * Moved, and hands it to Fill, Fade, Line or Cel. Cel stacks Line and Fill to show the three
 * colours of a Tone on one shape. No state is kept between calls: clips and transforms are undone
 * by Restore, so the order of calls alone decides what covers what.
 */
using SkiaSharp;

namespace Builder.Scenery;

/// <summary>Three tones of one material: the lit edge, the flat colour, the hard shade.</summary>
readonly record struct Tone(SKColor Light, SKColor Flat, SKColor Shade)
{
    public Tone(string light, string flat, string shade) : this(SKColor.Parse(light), SKColor.Parse(flat), SKColor.Parse(shade)) { }

    /// <summary>The same material seen through air, or under coloured light.</summary>
    public Tone Toward(SKColor air, float amount) =>
        new(Brush.Mix(Light, air, amount), Brush.Mix(Flat, air, amount), Brush.Mix(Shade, air, amount));

    public Tone Toward(string air, float amount) => Toward(SKColor.Parse(air), amount);
}

/// <summary>Cel painting: flat shapes with one hard shade; the light comes from the upper left.</summary>
static class Brush
{
    /// <summary>
    /// Moves the four channels, alpha included, in a straight line. An amount beyond 0 to 1
    /// overshoots and is clamped, and fractions are cut off: from 100 to 201 at 0.5 gives 150.
    /// </summary>
    public static SKColor Mix(SKColor from, SKColor to, float amount)
    {
        byte Blend(byte a, byte b) => (byte)Math.Clamp(a + (b - a) * amount, 0, 255);
        return new(Blend(from.Red, to.Red), Blend(from.Green, to.Green), Blend(from.Blue, to.Blue), Blend(from.Alpha, to.Alpha));
    }

    /// <summary>
    /// The alpha given here replaces one written in the string, even when it is left at 1. It must
    /// lie within 0 to 1 to fit a byte; 0.5 becomes 127.
    /// </summary>
    public static SKColor Hex(string colour, float alpha = 1) => SKColor.Parse(colour).WithAlpha((byte)(alpha * 255));

    public static SKPath Path(string drawing) => SKPath.ParseSvgPathData(drawing);

    /// <summary>
    /// Detach hands the finished path to the caller, so it outlives the builder that is disposed
    /// here.
    /// </summary>
    public static SKPath Build(Action<SKPathBuilder> draw)
    {
        using var builder = new SKPathBuilder();
        draw(builder);
        return builder.Detach();
    }

    public static SKPath Polygon(params SKPoint[] points) => Build(path => path.AddPoly(points, true));

    /// <summary>
    /// Reads the numbers as x, y pairs. The halving is whole-number division, so five numbers give
    /// two points and the last is dropped.
    /// </summary>
    public static SKPath Polygon(params float[] numbers) =>
        Polygon(Enumerable.Range(0, numbers.Length / 2).Select(i => new SKPoint(numbers[2 * i], numbers[2 * i + 1])).ToArray());

    /// <summary>
    /// x and y are the centre, width and height the reach to either side: a width of 10 gives an
    /// oval 20 across.
    /// </summary>
    public static SKPath Oval(float x, float y, float width, float height) =>
        Build(path => path.AddOval(new SKRect(x - width, y - height, x + width, y + height)));

    public static SKPath Box(float left, float top, float width, float height, float round = 0) =>
        Build(path => path.AddRoundRect(new SKRect(left, top, left + width, top + height), round, round));

    /// <summary>Several ovals as one shape.</summary>
    public static SKPath Ovals(IEnumerable<(float X, float Y, float Width, float Height)> ovals) => Build(path =>
    {
        foreach (var (x, y, width, height) in ovals) path.AddOval(new SKRect(x - width, y - height, x + width, y + height));
    });

    /// <summary>The shape with its corners rounded off.</summary>
    public static SKPath Soft(SKPath shape, float radius)
    {
        using var paint = new SKPaint { PathEffect = SKPathEffect.CreateCorner(radius) };
        // When Skia yields no path the argument itself comes back, so the result isn't always a
        // new object.
        return paint.GetFillPath(shape) ?? shape;
    }

    public static SKPath Moved(SKPath shape, float x, float y)
    {
        // Transform changes a path in place; the copy keeps the caller's shape where it was, which
        // Cel relies on.
        var moved = new SKPath(shape);
        moved.Transform(SKMatrix.CreateTranslation(x, y));
        return moved;
    }

    public static void Fill(SKCanvas canvas, SKPath shape, SKColor colour, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true, BlendMode = mode };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Fills from top to bottom with colours at equal or given distances.</summary>
    public static void Fade(SKCanvas canvas, SKPath shape, SKColor[] colours, float[]? stops = null, SKBlendMode mode = SKBlendMode.SrcOver, bool across = false)
    {
        // The gradient spans the bounds of the shape, not the canvas, so the first and last
        // colours meet its edges. Stops, when given, need one entry per colour.
        var box = shape.Bounds;
        using var paint = new SKPaint
        {
            IsAntialias = true, IsDither = true, BlendMode = mode,
            Shader = SKShader.CreateLinearGradient(new(box.Left, box.Top), across ? new(box.Right, box.Top) : new(box.Left, box.Bottom), colours, stops, SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>
    /// The stroke is centred on the outline: half its width falls inside the shape.
    /// </summary>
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
        // Drawn first at double width, because the fill then covers the inner half and leaves a
        // contour of the wanted width outside.
        if (ink > 0) Line(canvas, shape, inkColour ?? Palette.Ink, ink * 2);
        Fill(canvas, shape, shade > 0 ? tone.Shade : tone.Flat);
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        // The shape already lies in the shade tone. A flat copy moved up and left leaves a strip
        // of it: a shade of 10 shows 10 wide on the right and 7 high below.
        if (shade > 0) Fill(canvas, Moved(shape, -shade, -shade * 0.7f), tone.Flat);
        if (rim > 0)
        {
            // Cuts out the shape moved down and right, so the light colour reaches just the strip
            // on the upper left. It comes after the flat copy, which would cover it.
            canvas.ClipPath(Moved(shape, rim, rim), SKClipOperation.Difference, true);
            Fill(canvas, shape, tone.Light);
        }
        canvas.Restore();
    }

    /// <summary>Draws only inside a shape.</summary>
    public static void Inside(SKCanvas canvas, SKPath shape, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        // The callback must balance its own Save and Restore calls, or the Restore below would
        // undo the wrong state and leave the clip in force.
        draw();
        canvas.Restore();
    }

    /// <summary>Light that adds itself to what is there.</summary>
    public static void Glow(SKCanvas canvas, float x, float y, float radius, SKColor colour, float strength = 1, float flat = 1)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // The scale follows the move, so a flat below 1 squashes the glow around its own centre.
        canvas.Scale(1, flat);
        var lit = colour.WithAlpha((byte)(255 * Math.Clamp(strength, 0, 1)));
        // Falls to 35% of the centre's alpha at 0.4 of the radius and to nothing at the rim. The
        // last stop keeps the hue and drops just the alpha, so the edge doesn't darken.
        using var paint = new SKPaint
        {
            IsDither = true, BlendMode = SKBlendMode.Screen,
            Shader = SKShader.CreateRadialGradient(new(0, 0), radius, [lit, lit.WithAlpha((byte)(lit.Alpha * 0.35f)), colour.WithAlpha(0)], [0, 0.4f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(0, 0, radius, paint);
        canvas.Restore();
    }
}
