/*
 * Paints shapes of light around the origin, mostly as a stack that goes from a dark or wide layer
 * to a small white heart. Star and Whirl also take a Tone, so that other powers can use their form
 * in another colour; the versions without one pass in gold. At turns angle and distance into a
 * point for the shapes laid out by angle, and Ray fills with a fading light for Halo and Rays.
 * Where chance is used its seed is fixed, so a picture comes out the same each time.
 */
namespace Builder.Scenery;

/// <summary>Light in clear shapes, golden with a dark edge unless it is given another colour; each in a field of 200 x 200 around the origin.</summary>
static class LightShapes
{
    /// <summary>From the edge to the heart.</summary>
    static readonly SKColor Edge = SKColor.Parse("#b0601c"), Gold = SKColor.Parse("#ffc23c"), Pale = SKColor.Parse("#fff0a4"), White = SKColors.White;

    /// <summary>A round light that falls off in soft steps.</summary>
    public static void Halo(SKCanvas canvas, SKColor colour)
    {
        // Each disc fades to nothing at its own rim, so no step shows an edge. In the middle the
        // three add up to about 0.93 of full cover.
        foreach (var (radius, strength) in new[] { (98f, 0.42f), (68f, 0.4f), (40f, 0.8f) })
            Ray(canvas, Shapes.Oval(0, 0, radius, radius), colour, radius, strength, 0.5f);
    }

    /// <summary>Wedges of light around a free middle.</summary>
    public static void Rays(SKCanvas canvas, SKColor colour)
    {
        var chance = new Random(31);
        for (var i = 0; i < 16; i++)
        {
            // The angle is moved by half a step at most, so the wedges keep their order and
            // spread. It is drawn before the width; swapping the two changes the picture.
            var (angle, half) = ((i + chance.NextSingle() * 0.5f) * MathF.Tau / 16, 0.05f + chance.NextSingle() * 0.08f);
            var far = i % 2 == 0 ? 98 : 74;
            Ray(canvas, Shapes.Polygon(At(angle, 8), At(angle - half, far), At(angle + half, far)), colour, far, 0.9f, 0.3f);
        }
    }

    /// <summary>A glint with four long points and four short ones.</summary>
    public static void Star(SKCanvas canvas) => Star(canvas, new(Pale, Gold, Edge));

    public static void Star(SKCanvas canvas, Tone tone)
    {
        Brush.Glow(canvas, new(0, 0), 62, tone.Flat.WithAlpha(200));
        // Size and waist shrink together, so each colour leaves a rim of the one below. The short
        // points are turned by 45 degrees, 0.44 as long and twice as thick in the waist.
        foreach (var (size, waist, colour) in new[] { (98f, 0.125f, tone.Shade), (95f, 0.11f, tone.Flat), (84f, 0.085f, tone.Light), (70f, 0.07f, White) })
        {
            Brush.Fill(canvas, Sky.Star(0, 0, size, waist), colour);
            canvas.Save();
            canvas.RotateDegrees(45);
            Brush.Fill(canvas, Sky.Star(0, 0, size * 0.44f, waist * 2), colour);
            canvas.Restore();
        }
        Brush.Fill(canvas, Shapes.Oval(0, 0, 13, 13), White);
    }

    public static void Ring(SKCanvas canvas)
    {
        // Five faint lines overlap to a soft glow: the first covers the radii 65 to 95, the last
        // 57 to 71, so it is strongest between 65 and 71. The clear ring then goes on top.
        for (var i = 0; i < 5; i++)
            Brush.Line(canvas, Shapes.Oval(0, 0, 80 - i * 4, 80 - i * 4), Gold.WithAlpha(30), 30 - i * 4);
        foreach (var (wide, colour) in new[] { (17f, Edge.WithAlpha(200)), (13f, Gold), (7f, Pale), (3f, White) })
            Brush.Line(canvas, Shapes.Oval(0, 0, 89, 89), colour, wide);
    }

    /// <summary>Light that blinds.</summary>
    public static void Disc(SKCanvas canvas)
    {
        Brush.Glow(canvas, new(0, 0), 98, Gold);
        foreach (var (radius, colour) in new[] { (73f, Edge.WithAlpha(170)), (70f, Gold), (63f, Pale), (55f, White) })
            Brush.Fill(canvas, Shapes.Oval(0, 0, radius, radius), colour);
    }

    /// <summary>Light that stands on the ground and ends in tongues above, in three clear layers.</summary>
    public static void Pillar(SKCanvas canvas)
    {
        foreach (var (half, top, colour, strength) in new[] { (76f, -58f, Gold, 0.7f), (54f, -80f, Pale, 0.85f), (30f, -98f, White, 1f) })
        {
            using var path = new SKPathBuilder();
            path.MoveTo(-half, 88);
            for (var i = 0; i <= 8; i++)
            {
                var side = i / 4f - 1;
                // Even i are tips, odd ones the notches between them. Both sink toward the sides,
                // and the rest of 17 * i by 9 makes the tips uneven. In the white layer i = 4
                // gives -98 + 0 + 10 = -88, and i = 3 a notch at -23.5.
                var tip = i % 2 == 0 ? top + Math.Abs(side) * 62 + i * 17 % 9 * 2 : top + 66 + Math.Abs(side) * 34;
                path.LineTo(side * half * (i % 2 == 0 ? 0.76f : 0.94f), tip);
            }
            path.LineTo(half, 88);
            path.QuadTo(0, 108, -half, 88);
            path.Close();
            using var shape = path.Detach();
            // Strength may not pass 1, or 255 * strength no longer fits into a byte.
            Brush.Fade(canvas, shape, [colour.WithAlpha(30), colour.WithAlpha((byte)(220 * strength)), colour.WithAlpha((byte)(255 * strength))], [0, 0.4f, 1]);
        }
    }

    /// <summary>Light that falls from a lamp at the upper edge and grows wide below.</summary>
    public static void Cone(SKCanvas canvas)
    {
        foreach (var (half, strength) in new[] { (96f, 0.5f), (66f, 0.5f), (34f, 0.6f) })
            Brush.Fade(canvas, Shapes.Path(FormattableString.Invariant($"M-5 -98 H5 L{half} 88 Q0 {88 + half * 0.1f} {-half} 88 Z")), [White.WithAlpha((byte)(255 * strength)), Pale.WithAlpha((byte)(200 * strength)), Pale.WithAlpha(20)], [0, 0.5f, 1]);
    }

    /// <summary>The sun, with flames for rays.</summary>
    public static void Sun(SKCanvas canvas)
    {
        Brush.Glow(canvas, new(0, 0), 99, SKColor.Parse("#ffb040"));
        foreach (var (size, colour) in new[] { (1f, "#c8401c"), (0.94f, "#ff8a24"), (0.8f, "#ffc83a") })
        {
            for (var i = 0; i < 14; i++)
            {
                canvas.Save();
                canvas.RotateDegrees(i * 360f / 14);
                // The flames are rooted 46 from the middle, inside even the smallest disc of 49.6,
                // so the disc painted after them hides their feet.
                Brush.Fill(canvas, Strokes.Tongue(0, -46, 15 * size, (i % 2 == 0 ? 50 : 38) * size, 9), SKColor.Parse(colour));
                canvas.Restore();
            }
            Brush.Fill(canvas, Shapes.Oval(0, 0, 62 * size, 62 * size), SKColor.Parse(colour));
        }
        Brush.Fill(canvas, Shapes.Oval(0, 0, 43, 43), SKColor.Parse("#fff2a8"));
        Brush.Fill(canvas, Shapes.Oval(-4, -5, 31, 31), White);
    }

    /// <summary>Strokes that point at the middle, for whatever gathers there.</summary>
    public static void Lines(SKCanvas canvas)
    {
        foreach (var (more, colour) in new[] { (1.3f, Edge), (0f, Gold), (-1f, White) })
        {
            // Each layer starts again from the same seed and takes four numbers a stroke, so edge,
            // gold and white fall on the same strokes. A draw made in one layer alone would pull
            // them apart.
            var chance = new Random(12);
            for (var i = 0; i < 22; i++)
            {
                var (angle, near) = ((i + chance.NextSingle() * 0.7f) * MathF.Tau / 22, 32 + chance.NextSingle() * 30);
                var (far, half) = (near + 24 + chance.NextSingle() * 26, 1.6f + chance.NextSingle() * 1.4f + more);
                var side = new SKPoint(-MathF.Sin(angle) * half, MathF.Cos(angle) * half);
                var thick = At(angle, near + (far - near) * 0.3f);
                // A stroke is a thin kite, thickest at 0.3 of its length from the inner end. The
                // value more widens and lengthens the edge layer and shrinks the white one; 99
                // keeps the outer tips in the field.
                Brush.Fill(canvas, Shapes.Polygon(At(angle, near - more * 2), thick + side, At(angle, Math.Min(far + more * 3, 99)), thick - side), colour);
            }
        }
    }

    /// <summary>Bent strokes that run around the middle.</summary>
    public static void Whirl(SKCanvas canvas) => Whirl(canvas, new(Pale, Gold, Edge));

    public static void Whirl(SKCanvas canvas, Tone tone)
    {
        foreach (var (wide, colour) in new[] { (1.35f, tone.Shade), (1f, tone.Flat), (0.5f, tone.Light) })
            for (var i = 0; i < 9; i++)
                Brush.Fill(canvas, Strokes.Sickle(90 - i % 3 * 22, i * 40 + i % 3 * 9, i * 40 + i % 3 * 9 + 84, (17 - i % 3 * 3) * wide, 1, 0.8f), colour);
    }

    /// <summary>Little stars that fly apart.</summary>
    public static void Sparks(SKCanvas canvas)
    {
        var chance = new Random(7);
        for (var i = 0; i < 20; i++)
        {
            // A step of 2.4 radians is about 137.5 degrees, so the stars never line up in spokes.
            // The root spreads them evenly from 28 out to about 91.
            var at = At(i * 2.4f, 28 + 60 * MathF.Sqrt(i / 20f) + chance.NextSingle() * 5);
            var size = 6 + chance.NextSingle() * 6;
            Brush.Fill(canvas, Sky.Star(at.X, at.Y, size + 2, 0.36f), Edge);
            Brush.Fill(canvas, Sky.Star(at.X, at.Y, size, 0.3f), Gold);
            Brush.Fill(canvas, Sky.Star(at.X, at.Y, size * 0.7f, 0.3f), White);
        }
    }

    /// <summary>
    /// The angle is in radians, with 0 to the right; as y grows downward, it turns clockwise.
    /// </summary>
    static SKPoint At(float angle, float far) => new(MathF.Cos(angle) * far, MathF.Sin(angle) * far);

    /// <summary>Fills a shape with a colour that fades away from the middle.</summary>
    static void Ray(SKCanvas canvas, SKPath shape, SKColor colour, float radius, float strength, float full)
    {
        var lit = colour.WithAlpha((byte)(255 * strength));
        // The light holds its strength up to half of full and is gone at the radius: with 98 and
        // 0.5 it starts to fade at 24.5. Clamp keeps what lies further out clear.
        using var shader = SKShader.CreateRadialGradient(new(0, 0), radius, [lit, lit, lit.WithAlpha(0)], [0, full * 0.5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, IsDither = true };
        canvas.DrawPath(shape, paint);
    }
}
