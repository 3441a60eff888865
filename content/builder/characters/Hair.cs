/*
 * Paints hair in two passes, Back for what hangs behind and Front for the locks. Back fills its
 * masses in a darkened tone and lets strands run inside them. Front stacks the style's layers,
 * with Gaps adding lines that run toward the shared point Whorl, and then puts light and one
 * outline over the whole mass. Large drawings get strands and a thin rim of light, small ones the
 * prepared ring in Shine.
 */
namespace Builder.Characters;

/// <summary>Draws hair: locks with their gaps, the light on them, and what hangs behind.</summary>
static class Hair
{
    static readonly SKPoint Whorl = new(20, -112);

    /// <summary>
    /// The long version is used if the figure is tall and the style has one; a tall figure without
    /// it gets the ordinary masses, still with the style's fall. Masses and strands take the same
    /// fall, so that they keep fitting together.
    /// </summary>
    public static void Back(Ink ink, HairStyle style, Tone tone, bool tall = false)
    {
        var dark = new Tone(tone.Flat, tone.Flat.Mix(tone.Shade, 0.75f), tone.Shade.Mix(Palette.Ink, 0.3f));
        var (masses, flow) = tall && style.Long is { } falling ? falling : (style.Back, style.Flow);
        var fall = tall ? style.Fall : 1;
        foreach (var mass in masses)
            ink.Cel(Curve.Closed(mass, fall), dark, 14, 3);
        if (flow.Length > 0)
            ink.Inside(HairStyle.Join(masses.Select(mass => Curve.Closed(mass, fall))), () =>
            {
                foreach (var spine in flow.Select(strand => Curve.Open(strand, fall)))
                {
                    ink.Flat(Curve.Brush(spine, 16, 0, 0.1f).Moved(6, 0), dark.Shade);
                    ink.Flat(Curve.Brush(spine, tall ? 2.6f : 4.5f, 0, 0.4f), Palette.Ink);
                    if (tall)
                        Strands.Beside(ink, spine, dark);
                }
            });
    }

    public static void Front(Ink ink, HairStyle style, Tone tone)
    {
        // the layers grow out of one mass: their lines and shades fade towards the crown, only the mass has a whole outline
        using var line = SKShader.CreateLinearGradient(new(0, -60), new(0, 0), [Palette.Ink.WithAlpha(0), Palette.Ink], SKShaderTileMode.Clamp);
        using var fade = SKShader.CreateLinearGradient(new(0, -50), new(0, 20), [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = fade, BlendMode = SKBlendMode.DstIn };
        foreach (var layer in style.Front)
        {
            var shape = Curve.Closed(layer);
            var first = layer == style.Front[0];
            ink.Cel(shape, tone, 0, 0, 0, () =>
            {
                if (ink.Large)
                    Strands.Draw(ink, tone);
                Gaps(ink, layer, tone, 0.46f);
                // The layer is needed because DstIn multiplies whatever the target already holds:
                // without it the mask would fade the locks and not just their shade. At y -15,
                // half way from -50 to 20, half of the shade is left.
                ink.Canvas.SaveLayer();
                ink.Except(shape.Moved(-8, -4.4f), tone.Shade);
                if (!first)
                    ink.Canvas.DrawPaint(mask);
                ink.Canvas.Restore();
            });
            ink.Edge(shape, line);
        }
        var mass = style.Mass;
        ink.Inside(mass, () =>
        {
            if (ink.Large)
                ink.Except(ink.Shifted(mass, 3.2f, 2), tone.Light.WithAlpha(190));
            else
                Gloss(ink, tone);
        });
        ink.Edge(mass, Palette.Ink);
    }

    /// <summary>From the gaps between the locks a line runs up to the whorl, with a wedge of shade beside it.</summary>
    static void Gaps(Ink ink, string text, Tone tone, float length)
    {
        foreach (var gap in Curve.Stars(text))
        {
            var way = Whorl - gap;
            // Goes along the way to the whorl and aside at right angles to it, both as shares of
            // the distance: with length 0.46, a gap at 20,0 has its end Up(1, 0) at 20,-51.5.
            SKPoint Up(float share, float aside) => new(gap.X + way.X * share * length - way.Y * aside, gap.Y + way.Y * share * length + way.X * aside);
            var bow = gap.X < Whorl.X ? -0.05f : 0.05f;
            ink.Flat(Curve.Brush(Curve.Smooth([Up(0, 0.03f), Up(0.6f, bow + 0.05f), Up(1.3f, 0.02f)], false), 13, 0.15f, 0), tone.Shade);
            ink.Flat(Curve.Brush(Curve.Smooth([gap, Up(0.5f, bow), Up(1, 0)], false), ink.Large ? 2.6f : 4.5f, 0.75f, 0), Palette.Ink);
        }
    }

    /// <summary>
    /// Built once and shared by later drawings, so these paths must not be altered. Angles are in
    /// degrees, and 270 is the top, because y grows downwards.
    /// </summary>
    static readonly SKPath[] Shine = [Ring(192, 298, 8), Ring(308, 334, 2)];

    /// <summary>The ring of light around the crown, drawn as tongues that follow the strands.</summary>
    static void Gloss(Ink ink, Tone tone)
    {
        foreach (var piece in Shine)
            ink.Flat(piece, tone.Light);
    }

    static SKPath Ring(float from, float to, int tongues)
    {
        var upper = new List<string>();
        var lower = new List<string>();
        for (var step = 0; step <= tongues; step++)
        {
            var share = step / (float)tongues;
            // The sine is 0 at both ends, where the two edges meet, and 1 in the middle: with
            // eight tongues, step 4 spans the radii 62 to 94.
            var thick = MathF.Sin(MathF.PI * share);
            upper.Add(Point(share, 88 + thick * 6));
            lower.Add(Point(share, 88 - thick * (step % 2 == 0 ? 26 : 16)) + (step == 0 ? "" : " ^0.2"));
        }
        // The contour goes out along the upper edge and must come back along the lower one;
        // unreversed, it would cross itself.
        lower.Reverse();
        return Curve.Closed(string.Join(' ', upper.Select(point => point.TrimEnd('!')).Concat(lower)));

        string Point(float share, float radius)
        {
            var angle = (from + (to - from) * share) * MathF.PI / 180;
            return FormattableString.Invariant($"{4 + radius * 1.08f * MathF.Cos(angle):0.0},{2 + radius * MathF.Sin(angle):0.0}!");
        }
    }
}
