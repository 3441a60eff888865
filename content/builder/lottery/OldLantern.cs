/*
 * Paints an old lantern, lit or out, from a Flame that holds only colours. Whether the flame is
 * null decides three things together: the metal, what is behind the glass, and the dust on top.
 * Paint centres the lantern in its box and builds it from the ring and the pane to the bars, foot
 * and roof, which cover the edges of the glass. The paths are all written around the origin, so
 * Ring, Pane and Dust rely on the canvas that Paint has prepared.
 */
namespace Builder.Lottery;

/// <summary>What a lantern burns with: the rarer who answers, the nobler the flame.</summary>
sealed record Flame(string Heart, string Body, string Edge, string Glass)
{
    /// <summary>
    /// Heart is the colour of the innermost flame and Body that of the flame around it. Glass, Edge
    /// and Body colour the pane from top to bottom.
    /// </summary>
    public static readonly Flame
        Bronze = new("#fff6d8", "#ffb25a", "#e8682e", "#7a3f2c"),
        Silver = new("#ffffff", "#a8e4ff", "#4f8fe8", "#2f5590"),
        Gold = new("#ffffff", "#ffe45a", "#ff8ac0", "#a8552c");
}

/// <summary>A lantern of the summoning ring, which somebody once swore by. Painted around the origin, 136 high.</summary>
static class OldLantern
{
    static readonly Tone Brass = new("#fff0b4", "#e2a548", "#9a5f30");

    /// <summary>Nobody has polished it for a long time.</summary>
    static readonly Tone Tarnish = new("#a9b4d8", "#66709f", "#3f4674");

    /// <summary>
    /// One path shared by all lanterns for as long as the program runs, so a painter must neither
    /// change nor dispose it. It is widest at 12, where the crossbar lies.
    /// </summary>
    static readonly SKPath Glass = Shapes.Path("M-25 -26 H25 L34 12 L25 40 H-25 L-34 12 Z");

    /// <param name="flame">None while it is out.</param>
    public static void Paint(SKCanvas canvas, SKRect box, Flame? flame)
    {
        canvas.Save();
        canvas.Translate(box.MidX, box.MidY);
        // Only the height sets the scale; the width just helps to find the middle. A box 170 high
        // gives 1.25.
        canvas.Scale(box.Height / 136);
        var metal = flame is null ? Tarnish : Brass;
        Ring(canvas, metal);
        Pane(canvas, flame);
        // The bars bend with the glass: 18.5 from the middle at top and bottom and 25.2 at the
        // height of 12.
        foreach (var x in (float[])[-0.42f, 0.42f])
            Brush.Line(canvas, Shapes.Path($"M{x * 44} -26 L{x * 60} 12 L{x * 44} 40"), metal.Shade, 3.2f);
        Brush.Line(canvas, Shapes.Path("M-34 12 H34"), metal.Shade, 3.2f);
        // Starts at 38, two units above the lower edge of the glass, and so covers the ends of the
        // bars.
        Brush.Cel(canvas, Shapes.Path("M-30 38 H30 L36 50 L24 58 H-24 L-36 50 Z"), metal, 6, 2.5f, 2.5f);
        // The roof is a folded wing on each side.
        Brush.Cel(canvas, Shapes.Path("M0 -58 C8 -48 24 -42 42 -32 L34 -22 H-34 L-42 -32 C-24 -42 -8 -48 0 -58 Z"), metal, 7, 2.5f, 2.5f);
        Brush.Line(canvas, Shapes.Path("M0 -50 V-24 M-14 -42 L-19 -24 M14 -42 L19 -24"), metal.Shade, 2);
        if (flame is null)
            Dust(canvas);
        canvas.Restore();
    }

    /// <summary>
    /// An open curve stroked twice; the metal of 4 on ink of 8.5 leaves 2.25 of ink on each side.
    /// </summary>
    static void Ring(SKCanvas canvas, Tone metal)
    {
        var ring = Shapes.Path("M-11 -56 C-14 -70 14 -70 11 -56");
        Brush.Line(canvas, ring, Palette.Ink, 8.5f);
        Brush.Line(canvas, ring, metal.Flat, 4);
    }

    static void Pane(SKCanvas canvas, Flame? flame)
    {
        Brush.Line(canvas, Glass, Palette.Ink, 5);
        if (flame is null)
        {
            Brush.Fade(canvas, Glass, Colours.Hex("#3a4478"), Colours.Hex("#232a56"));
            // The streak of light reaches to -40 and 44, past the edge of the glass, and is
            // therefore painted through Brush.Inside.
            Brush.Inside(canvas, Glass, () => Brush.Fill(canvas, Shapes.Path("M-30 -30 L-8 -30 L-24 44 L-40 44 Z"), Colours.Hex("#8fa0e0", 0.2f)));
            // The bare wick. The return that follows keeps an unlit lantern from reaching the
            // colours of a flame that is null.
            Brush.Line(canvas, Shapes.Path("M0 40 V28"), Colours.Hex("#8590bc"), 3);
            return;
        }
        Brush.Fade(canvas, Glass, [Colours.Hex(flame.Glass), Colours.Hex(flame.Edge), Colours.Hex(flame.Body)], [0, 0.45f, 1]);
        Brush.Inside(canvas, Glass, () =>
        {
            // From the outside in: a glow, the flame, and its heart, which is the smaller shape
            // and would vanish under the flame if it came first.
            Brush.Glow(canvas, new(0, 16), 46, Colours.Hex(flame.Heart, 0.85f));
            Brush.Fill(canvas, Shapes.Path("M0 -24 C3 -10 19 -2 17 16 C16 30 8 36 0 36 C-8 36 -16 30 -17 16 C-18 4 -6 0 -8 -12 C-4 -12 -1 -18 0 -24 Z"), Colours.Hex(flame.Body));
            Brush.Fill(canvas, Shapes.Path("M1 -4 C4 6 11 10 9 21 C8 29 4 33 0 33 C-5 33 -9 29 -9 21 C-9 12 -1 8 1 -4 Z"), Colours.Hex(flame.Heart));
        });
    }

    /// <summary>A web from the roof to the glass, and a crack.</summary>
    static void Dust(SKCanvas canvas)
    {
        // Thin and partly clear, and called last for a lantern that is out, so the web lies over
        // both roof and glass.
        Brush.Line(canvas, Shapes.Path("M-32 -22 L-20 8 M-32 -22 L-6 -12 M-28 -4 Q-18 -4 -14 -16 M-25 3 Q-12 -2 -8 -13"), Colours.Hex("#dfe6ff", 0.4f), 1);
        Brush.Line(canvas, Shapes.Path("M27 -6 L19 4 L24 10 L16 22"), Colours.Hex("#dfe6ff", 0.5f), 1.3f);
    }
}
