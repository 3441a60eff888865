using static Builder.Scenery.Contoured;

namespace Builder.Scenery;

/// <summary>What heroes have at home or at work, and what their commands make of it: larger, or more of it.</summary>
static class Belongings
{
    static readonly Tone Wool = new("#ffffff", "#fbf0e4", "#cfc0d8"), Face = new("#7a6a8c", "#4c4064", "#332a4c"), Cocoa = new("#c88a5c", "#8a4e30", "#5c2e22");
    static readonly SKColor Wax = SKColor.Parse("#e8402c");

    /// <summary>A sheep in the middle of its leap, with its eyes closed. It leaps to the left.</summary>
    public static void Sheep(SKCanvas canvas)
    {
        foreach (var leg in new[] { "M-40 36 L-70 62", "M-24 42 L-44 76", "M34 42 L62 72", "M50 34 L82 56" })
        {
            Brush.Line(canvas, Shapes.Path(leg), Ink, 19);
            Brush.Line(canvas, Shapes.Path(leg), Face.Flat, 11);
        }
        Puffs.Crown(canvas, [(72, -8, 15, 14), (-30, 2, 38, 36), (36, 4, 40, 36), (2, -14, 44, 38), (4, 18, 46, 30)], Wool, 8, 5, 5, Ink);
        Cel(canvas, "M-50 -28 C-34 -40 -22 -32 -26 -20 C-34 -14 -44 -16 -50 -28 Z", Face, 4, 2, 4);
        Ball(canvas, -66, -14, 25, 22, Face, 7, 3, 5);
        Puffs.Crown(canvas, [(-58, -36, 19, 12)], Wool, 7, 3, 4, Ink);
        Brush.Line(canvas, Shapes.Path("M-84 -16 q5 7 10 0 M-66 -16 q5 7 10 0"), SKColors.White, 4);
        Brush.Line(canvas, Shapes.Path("M-82 0 q6 5 12 0"), SKColors.White, 3);
    }

    /// <summary>An office's hand stamp, its face down.</summary>
    public static void Stamp(SKCanvas canvas)
    {
        Cel(canvas, "M-13 -52 H13 L22 16 H-22 Z", Tone.Wood, 7, 3, 5);
        Ball(canvas, 0, -66, 32, 27, Tone.Wood, 10, 4, 5);
        Brush.Cel(canvas, Shapes.Block(-30, 6, 60, 18, 6), Tone.Gold, 5, 3, 5, Ink);
        Brush.Cel(canvas, Shapes.Block(-84, 20, 168, 44, 12), Lacquer, 12, 4, 5, Ink);
        Brush.Cel(canvas, Shapes.Block(-76, 62, 152, 22, 4), Face, 6, 0, 5, Ink);
        Brush.Fill(canvas, Shapes.Path("M-24 30 H24 V54 H-24 Z"), Cream.Flat);
        Brush.Line(canvas, Shapes.Path("M-24 31 L0 46 L24 31"), Lacquer.Shade, 4);
    }

    /// <summary>What the stamp leaves: a ring with a letter in it, and waves that make the rest worthless.</summary>
    public static void Postmark(SKCanvas canvas)
    {
        Brush.Line(canvas, Shapes.Oval(0, 0, 90, 90), Wax, 12);
        Brush.Line(canvas, Shapes.Oval(0, 0, 68, 68), Wax, 6);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            Brush.Fill(canvas, Sky.Star(cos * 79, sin * 79, 7, 0.4f), Wax);
        }
        Brush.Line(canvas, Shapes.Path("M-40 -24 H40 V30 H-40 Z M-40 -22 L0 10 L40 -22"), Wax, 9);
        Brush.Line(canvas, Shapes.Path("M-50 48 q12 -10 25 0 t25 0 t25 0 t25 0"), Wax, 6);
    }

    /// <summary>A mug of cocoa, full to the rim, with something sweet on top.</summary>
    public static void Mug(SKCanvas canvas)
    {
        foreach (var x in new[] { -34f, -6, 22 })
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x} -58 c-12 -12 12 -18 0 -34")), SKColors.White.WithAlpha(200), 7);
        Brush.Line(canvas, Shapes.Path("M44 -14 C92 -22 90 42 40 38"), Ink, 24);
        Brush.Line(canvas, Shapes.Path("M44 -14 C92 -22 90 42 40 38"), Cream.Flat, 14);
        Cel(canvas, "M-62 -34 H50 L42 64 C34 80 -46 80 -54 64 Z", Cream, 14, 5, 5);
        Cel(canvas, "M-58 10 H46 L44 34 H-56 Z", Lacquer, 6, 0, 3);
        Ball(canvas, -6, -34, 56, 16, Cream, 3, 0, 5);
        Ball(canvas, -6, -32, 46, 11, Cocoa, 3, 0, 0);
        foreach (var (x, y) in new[] { (-22f, -38f), (2f, -34f), (14f, -42f) })
            Brush.Cel(canvas, Shapes.Block(x - 10, y - 9, 20, 16, 6), Cream, 4, 0, 3, Ink);
    }

    /// <summary>A rowing boat with a flag: seen from its side, it is a fleet.</summary>
    public static void Boat(SKCanvas canvas)
    {
        Brush.Line(canvas, Shapes.Path("M64 16 V-84"), Ink, 11);
        Brush.Line(canvas, Shapes.Path("M64 16 V-84"), Tone.Wood.Light, 5);
        Cel(canvas, "M66 -82 C78 -90 86 -74 98 -80 V-50 C86 -44 78 -60 66 -52 Z", Lacquer, 4, 2, 4);
        Brush.Fill(canvas, Sky.Star(82, -66, 9, 0.4f), SKColors.White);
        Cel(canvas, "M-98 2 C-60 16 60 16 96 -4 C94 34 66 58 40 60 H-48 C-76 56 -94 32 -98 2 Z", Tone.Wood, 12, 5, 5);
        Cel(canvas, "M-98 0 C-60 14 60 14 96 -6 L96 6 C60 26 -60 26 -97 12 Z", Tone.Gold, 3, 2, 4);
        Brush.Line(canvas, Shapes.Path("M-88 32 C-50 42 50 42 86 26"), Tone.Wood.Shade, 4);
        Brush.Line(canvas, Shapes.Path("M-4 12 L-46 84"), Ink, 12);
        Brush.Line(canvas, Shapes.Path("M-4 12 L-46 84"), Tone.Wood.Light, 6);
        Cel(canvas, "M-40 64 L-28 70 L-48 98 L-62 90 Z", Tone.Wood, 4, 2, 4);
    }
}
