namespace Builder.Characters;

/// <summary>Cel drawing: flat colour, one hard shade at the lower right, a rim light at the upper left, an ink line around.</summary>
/// <param name="line">The width of inner lines.</param>
/// <param name="large">
/// For illustrations: written line widths follow the line, light comes from the picture's upper left however a thing is turned,
/// shades end in reflected light, and things throw shadows.
/// </param>
sealed class Ink(SKCanvas canvas, float line = 3, bool large = false)
{
    // while it is set, only whole shapes are painted with it: for the outer contour and for thrown shadows
    SKPaint? silhouette;
    // while it is set, shapes are only measured, in the picture's pixels
    SKRect? covered;

    public SKCanvas Canvas => canvas;

    public bool Large => large;

    /// <summary>Draws twice: first only the silhouette in ink, a little wider, so that the outer line is thicker than the inner ones.</summary>
    public void Contoured(float width, Action draw)
    {
        using (silhouette = new SKPaint
        {
            Color = Palette.Ink, IsAntialias = true, Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = line + width * 2, StrokeJoin = SKStrokeJoin.Round,
        })
            draw();
        silhouette = null;
        draw();
    }

    /// <summary>Draws something that throws its shadow on what lies behind it in the same layer.</summary>
    public void Casting(float x, float y, Action draw)
    {
        if (large && silhouette == null)
        {
            using var shadow = new SKPaint { Color = SKColors.Black.WithAlpha(84), BlendMode = SKBlendMode.SrcATop };
            var way = Turned(x, y);
            var area = Measure(draw);
            area.Offset(way);
            canvas.SaveLayer(area, shadow);
            canvas.Translate(way.X, way.Y);
            using (silhouette = new SKPaint { Color = SKColor.Parse("#35205c"), IsAntialias = true })
                draw();
            silhouette = null;
            canvas.Restore();
        }
        draw();
    }

    /// <summary>What a drawing covers; layers that are no larger cost far less.</summary>
    SKRect Measure(Action draw)
    {
        covered = SKRect.Empty;
        silhouette = new SKPaint();
        draw();
        silhouette.Dispose();
        silhouette = null;
        var area = canvas.TotalMatrix.Invert().MapRect(covered.Value);
        covered = null;
        area.Inflate(2, 2);
        return area;
    }

    /// <summary>
    /// One solid shape. Depth is the width of the shade, rim the width of the light edge, weight thickens the line.
    /// Where the shape grows out of its root it has neither line nor shade nor rim.
    /// </summary>
    public void Cel(SKPath shape, Tone tone, float depth = 9, float rim = 2.5f, float weight = 1, Action? inside = null, SKPath? root = null)
    {
        if (covered is { } area)
        {
            var more = canvas.TotalMatrix.MapRect(shape.Bounds);
            covered = area.IsEmpty ? more : SKRect.Union(area, more);
            return;
        }
        if (canvas.QuickReject(SKRect.Inflate(shape.Bounds, 24, 24)))
            return;
        if (silhouette != null)
        {
            canvas.DrawPath(shape, silhouette);
            return;
        }
        Flat(shape, tone.Flat);
        var body = root == null ? shape : shape.Op(root, SKPathOp.Union);
        Inside(shape, () =>
        {
            if (rim > 0)
                Except(Shifted(body, rim, rim * 0.8f), tone.Light);
            if (depth > 0)
                Except(Shifted(body, -depth, -depth * 0.55f), tone.Shade);
            if (large && depth > 7)
                Except(Shifted(body, -3, -1), tone.Shade.Mix(SKColor.Parse("#8fa6ee"), 0.22f));
            inside?.Invoke();
        });
        if (weight == 0)
            return;
        canvas.Save();
        if (root != null)
            canvas.ClipPath(root, SKClipOperation.Difference, true);
        // in a large picture the inner lines take on a little of what they enclose
        Edge(shape, large ? Palette.Ink.Mix(tone.Shade, 0.25f) : Palette.Ink, line * weight);
        canvas.Restore();
    }

    public void Cel(string closed, Tone tone, float depth = 9, float rim = 2.5f, float weight = 1, Action? inside = null) =>
        Cel(Curve.Closed(closed), tone, depth, rim, weight, inside);

    /// <summary>The shape moved by a way in the picture.</summary>
    public SKPath Shifted(SKPath shape, float x, float y)
    {
        var way = Turned(x, y);
        return shape.Moved(way.X, way.Y);
    }

    /// <summary>A way in the picture as seen from the thing that is being drawn, which may be turned or mirrored.</summary>
    SKPoint Turned(float x, float y)
    {
        if (!large)
            return new(x, y);
        var matrix = canvas.TotalMatrix;
        var way = new SKPoint(matrix.ScaleY * x - matrix.SkewX * y, matrix.ScaleX * y - matrix.SkewY * x);
        var scale = MathF.Sqrt(x * x + y * y) / MathF.Max(way.Length, 0.0001f);
        if (matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY < 0)
            scale = -scale;
        return new(way.X * scale, way.Y * scale);
    }

    /// <summary>
    /// A limb that grows out of another part: its line is open at the top, so that no ring shows at the joint.
    /// The first and the last point are the open end; the cap fills the joint.
    /// </summary>
    public void Joined(string open, Tone tone, float cap, float depth = 7, float rim = 3, Action? inside = null)
    {
        var side = Curve.Open(open);
        var bounds = side.GetPoint(0) + side.LastPoint;
        Cel(side.Op(Shapes.Oval(bounds.X / 2, bounds.Y / 2, cap, cap), SKPathOp.Union), tone, depth, 0, 0, () =>
        {
            Edge(side, tone.Light, line + rim * 1.4f);
            inside?.Invoke();
        });
        Edge(side, Palette.Ink);
    }

    public void Flat(SKPath shape, SKColor colour)
    {
        if (silhouette != null)
            return;
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        canvas.DrawPath(shape, paint);
    }

    public void Flat(string closed, SKColor colour) => Flat(Curve.Closed(closed), colour);

    public void Fill(SKPath shape, SKShader shader)
    {
        if (silhouette != null)
            return;
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawPath(shape, paint);
    }

    public void Edge(SKPath shape, SKColor colour, float? width = null) => Edge(shape, width ?? line, colour, null);

    public void Edge(SKPath shape, SKShader shader, float? width = null) => Edge(shape, width ?? line, SKColors.Black, shader);

    void Edge(SKPath shape, float width, SKColor colour, SKShader? shader)
    {
        if (silhouette != null)
            return;
        using var paint = new SKPaint
        {
            Color = colour, Shader = shader, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
        };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>A coloured band along a line, with ink at both its sides.</summary>
    public void Band(SKPath way, Tone tone, float width)
    {
        Edge(way, Palette.Ink, width + line * 2);
        Edge(way, tone.Flat, width);
    }

    /// <summary>A brush line that is thin at its ends.</summary>
    public void Line(string open, float width = 3, SKColor? colour = null, float start = 0.1f, float end = 0.1f) =>
        Flat(Curve.Brush(open, large ? width * MathF.Min(1, line / 2.4f) : width, start, end), colour ?? Palette.Ink);

    /// <summary>Draws only within the shape.</summary>
    public void Inside(SKPath shape, Action draw)
    {
        if (silhouette != null)
            return;
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        draw();
        canvas.Restore();
    }

    /// <summary>Draws moved, turned (degrees) and scaled about a point.</summary>
    public void At(float x, float y, float turn, float scaleX, float scaleY, Action draw)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(scaleX, scaleY);
        draw();
        canvas.Restore();
    }

    /// <summary>Colours everything within the present clip but the shape.</summary>
    public void Except(SKPath shape, SKColor colour)
    {
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Difference, true);
        canvas.DrawColor(colour, SKBlendMode.SrcOver);
        canvas.Restore();
    }
}
