/*
 * Paints the air of a scene straight onto the caller's canvas. The gradient covers the ground that
 * the stars lie on, so it has to be painted before them, with the same bottom for both. Star only
 * builds a path, which Stars fills for its larger glints. The lantern stands apart: it draws
 * itself in a scaled space of its own.
 */
namespace Builder.Scenery;

/// <summary>What is seen in the air: the sky, stars and floating lanterns.</summary>
static class Sky
{
    /// <summary>
    /// The block runs from -20 to 980, so it overlaps the 960 units over which stars are strewn by
    /// 20 on either side.
    /// </summary>
    public static void Air(SKCanvas canvas, float bottom, string[] colours, float[] stops) =>
        Brush.Fade(canvas, Shapes.Block(-20, -20, 1000, bottom + 20), [.. colours.Select(SKColor.Parse)], stops);

    /// <summary>
    /// The same seed gives the same sky. An extra draw from the generator would move the stars that
    /// follow it.
    /// </summary>
    public static void Stars(SKCanvas canvas, float bottom, int count, int seed)
    {
        var chance = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            // The power crowds stars towards the top: a draw of 0.5 lands at 0.35 of bottom, not
            // at half.
            var (x, y) = (chance.NextSingle() * 960, MathF.Pow(chance.NextSingle(), 1.5f) * bottom);
            var clear = 1 - y / bottom;
            var size = i % 9 == 0 ? 7 + chance.NextSingle() * 5 : 1 + chance.NextSingle() * 1.4f;
            var star = i % 9 == 0 ? Star(x, y, size) : Shapes.Oval(x, y, size, size);
            // Opacity falls from 240 at the top to 60 at bottom, where clear reaches 0.
            Brush.Fill(canvas, star, Palette.Paper.WithAlpha((byte)(60 + 180 * clear)));
        }
    }

    /// <summary>A glint with four thin rays.</summary>
    public static SKPath Star(float x, float y, float size, float waist = 0.13f)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < 8; i++)
        {
            // Even corners are tips and odd ones the waist, 45 degrees apart, starting straight
            // up.
            var far = i % 2 == 0 ? size : size * waist;
            var point = new SKPoint(x + MathF.Sin(i * MathF.PI / 4) * far, y - MathF.Cos(i * MathF.PI / 4) * far);
            if (i == 0) path.MoveTo(point); else path.LineTo(point);
        }
        path.Close();
        return path.Detach();
    }

    /// <summary>A floating paper lantern: a warm body in a dark frame, with its light around it.</summary>
    public static void Lantern(SKCanvas canvas, float x, float y, float size, float glow = 1)
    {
        Brush.Shine(canvas, x, y, size * 3.4f, Colours.Hex("#ffa040"), 0.55f * glow);
        canvas.Save();
        canvas.Translate(x, y);
        // The paths below are drawn for size 50, where the scale is 1.
        canvas.Scale(size / 50);
        var body = Shapes.Path("M-24 -34 C-42 -14 -40 18 -22 36 L22 36 C40 18 42 -14 24 -34 Z");
        // Drawn before the body, whose fill then hides the inner half of this line.
        Brush.Line(canvas, body, Colours.Hex("#6b2d3a"), 7);
        Brush.Fade(canvas, body, [Colours.Hex("#f79a45"), Colours.Hex("#ffd873"), Colours.Hex("#fff3c4"), Colours.Hex("#ffc65e")], [0, 0.4f, 0.72f, 1]);
        Brush.Line(canvas, Shapes.Path("M-9 -34 C-17 -10 -16 16 -8 36 M9 -34 C17 -10 16 16 8 36"), Colours.Hex("#d9783a", 0.75f), 3);
        Brush.Fill(canvas, Shapes.Path("M-28 -42 H28 V-32 H-28 Z M-25 34 H25 V43 H-25 Z"), Colours.Hex("#7a3340"));
        Brush.Fill(canvas, Shapes.Path("M-28 -42 H2 V-38 H-28 Z"), Colours.Hex("#f0b64a"));
        Brush.Line(canvas, Shapes.Path("M-14 -43 C-12 -60 12 -60 14 -43 M0 44 V62"), Colours.Hex("#6b2d3a"), 3.5f);
        Brush.Fill(canvas, Shapes.Path("M-5 60 H5 L7 82 H-7 Z"), Colours.Hex("#ee6a56"));
        canvas.Restore();
    }
}
