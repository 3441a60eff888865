/*
 * Paints ice around the origin of the canvas: two rows of prisms, a glint, splinters, a flower and
 * a spear. Back and Front share Prism, while Flower and Spear share Crystal, which draws along the
 * x axis and is put in place by moving and turning the canvas. Later shapes cover earlier ones, so
 * the order of the calls is the depth.
 */
namespace Builder.Scenery;

/// <summary>Ice grows in clear prisms from the ground at y = 96 and breaks into splinters.</summary>
static class Frost
{
    static readonly Tone Ice = new("#f4fdff", "#9fe2fa", "#4f9fe0");
    static readonly SKColor Edge = SKColor.Parse("#1f3f94");

    public static void Back(SKCanvas canvas)
    {
        // The outer pair comes first, so that the taller inner pair stands before it.
        foreach (var (x, lean, high, wide) in new[] { (-44f, -30f, 128f, 17f), (44f, 32f, 120f, 17f), (-18f, -10f, 178f, 23f), (20f, 12f, 166f, 22f) })
            Prism(canvas, x, lean, high, wide, Ice.Toward("#3f7fd0", 0.28f));
    }

    public static void Front(SKCanvas canvas)
    {
        foreach (var (x, lean, high, wide) in new[] { (-64f, -26f, 66f, 13f), (66f, 24f, 70f, 13f), (-38f, -12f, 88f, 18f), (40f, 14f, 82f, 18f), (2f, 3f, 62f, 20f) })
            Prism(canvas, x, lean, high, wide, Ice);
    }

    public static void Glint(SKCanvas canvas) => LightShapes.Star(canvas, new("#e8fbff", "#8fd8ff", "#2f6fd0"));

    public static void Splinters(SKCanvas canvas)
    {
        // The fixed seed gives the same splinters on every run. Each splinter takes two numbers,
        // first its tilt and then its size, so one more draw in between changes those that follow.
        var chance = new Random(19);
        for (var i = 0; i < 17; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 137.5f);
            // The distance grows with the root of i, from 28 for the first to about 82 for the
            // last, which keeps the outer splinters from thinning out.
            canvas.Translate(28 + 56 * MathF.Sqrt(i / 17f), 0);
            canvas.RotateDegrees(chance.NextSingle() * 60 - 30);
            var size = 8 + chance.NextSingle() * 8;
            Brush.Cel(canvas, Shapes.Through(-size, -size * 0.3f, size * 0.3f, -size * 0.5f, size * 1.3f, 0, -size * 0.2f, size * 0.5f), Ice, size * 0.3f, 1.5f, 2, Edge);
            canvas.Restore();
        }
    }

    /// <summary>A flower of ice with six arms, seen from above.</summary>
    public static void Flower(SKCanvas canvas)
    {
        for (var i = 0; i < 12; i++)
        {
            canvas.Save();
            // The short arms at 30, 90 and so on are drawn first; the long ones lie over them at
            // 0, 60 and so on, since i = 6 gives a full turn.
            canvas.RotateDegrees(i * 60 + (i < 6 ? 30 : 0));
            Crystal(canvas, i < 6 ? 58 : 97, i < 6 ? 13 : 15);
            if (i >= 6)
                foreach (var side in new[] { -46f, 46 })
                {
                    canvas.Save();
                    canvas.Translate(44, 0);
                    canvas.RotateDegrees(side);
                    Crystal(canvas, 34, 7);
                    canvas.Restore();
                }
            canvas.Restore();
        }
        Brush.Cel(canvas, Strokes.Burst(14, 20, 6, 2), Ice, 5, 2, 4, Edge);
    }

    /// <summary>A spear of ice that flies to the left.</summary>
    public static void Spear(SKCanvas canvas)
    {
        foreach (var (y, from, size) in new[] { (-26f, 62f, 84f), (24f, 78f, 92f), (0f, 96f, 192f) })
        {
            canvas.Save();
            canvas.Translate(from, y);
            // Crystal points to the right, so half a turn sends it left. The small share of y
            // tilts the two side crystals toward the middle one.
            canvas.RotateDegrees(180 + y * 0.12f);
            Crystal(canvas, size, size > 100 ? 27 : 14);
            canvas.Restore();
        }
    }

    /// <summary>One that grows from the origin to the right.</summary>
    static void Crystal(SKCanvas canvas, float length, float half)
    {
        var outline = Shapes.Through(0, 0, length * 0.6f, -half, length, 0, length * 0.6f, half);
        // The line goes under the fills, which cover its inner half and leave a rim of about 3.
        Brush.Line(canvas, outline, Edge, 6);
        Brush.Fill(canvas, outline, Ice.Flat);
        Brush.Fill(canvas, Shapes.Through(0, 0, length * 0.6f, -half, length, 0), Ice.Light);
        Brush.Fill(canvas, Shapes.Through(length * 0.1f, 0, length * 0.6f, half * 0.35f, length, 0, length * 0.6f, half), Ice.Shade);
    }

    static void Prism(SKCanvas canvas, float x, float lean, float high, float wide, Tone tone)
    {
        // The feet stand on an arc, as around somebody.
        var foot = 96 - x * x * 0.003f;
        var top = foot - high;
        // Turns shares of the half width and of the height into a point, narrowing by 12% toward
        // the top. With x = 40, lean 14, high 82 and wide 18, At(1, 0) is (58, 91.2).
        SKPoint At(float across, float up) => new(x + lean * up + across * wide * (1 - 0.12f * up), foot - high * up);
        var outline = Shapes.Polygon(At(-1, 0), At(-1.05f, 0.76f), new(x + lean * 1.02f - wide * 0.15f, top), At(1, 0.68f), At(1, 0));
        Brush.Line(canvas, outline, Edge, 6);
        Brush.Fill(canvas, outline, tone.Flat);
        Brush.Fill(canvas, Shapes.Polygon(At(0.28f, 0), At(0.22f, 0.62f), At(1, 0.68f), At(1, 0)), tone.Shade);
        Brush.Fill(canvas, Shapes.Polygon(At(-1.05f, 0.76f), new(x + lean * 1.02f - wide * 0.15f, top), At(1, 0.68f), At(0.22f, 0.62f)), tone.Light);
        Brush.Fill(canvas, Shapes.Polygon(At(-0.72f, 0.1f), At(-0.74f, 0.62f), At(-0.45f, 0.58f), At(-0.45f, 0.16f)), SKColors.White.WithAlpha(210));
    }
}
