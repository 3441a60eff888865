/*
 * Draws small particles by name, each around the origin in a field 100 wide. Paint looks the name
 * up in Painters, then moves and scales the canvas, so a painter needs no knowledge of place or
 * size. Feather stands apart: other effects call it directly with their own place, length, angle
 * and tone, so it saves and restores the canvas itself.
 */
namespace Builder.Scenery;

/// <summary>Small things that fly about, drawn in a field of 100 x 100 around the origin.</summary>
static class Particles
{
    /// <summary>
    /// A new particle needs only an entry here; Names and Paint both read this table, so each
    /// listed name can be painted.
    /// </summary>
    static readonly Dictionary<string, Action<SKCanvas>> Painters = new()
    {
        ["spark"] = Spark, ["petal"] = Petal, ["drop"] = Drop, ["smoke"] = Smoke, ["mote"] = Mote, ["star"] = Star,
        ["leaf"] = canvas => Trees.Leaf(canvas, -42, 26, 98, -32, new("#e8ffa0", "#7acc54", "#3d9450"), 0.32f),
        ["feather"] = canvas => Feather(canvas, 0, 0, 96, -40, new("#8a94d8", "#39406e", "#232848")),
    };

    public static IEnumerable<string> Names => Painters.Keys;

    public static void Paint(SKCanvas canvas, string name, SKPoint middle, float size)
    {
        canvas.Save();
        canvas.Translate(middle);
        canvas.Scale(size / 100);
        // A name that is not in the table throws here. The painters may leave the canvas turned,
        // as Petal does, because Restore follows.
        Painters[name](canvas);
        canvas.Restore();
    }

    static void Spark(SKCanvas canvas)
    {
        Brush.Shine(canvas, 0, 0, 50, Colours.Hex("#ff8a30"), 0.9f);
        Brush.Fill(canvas, Shapes.Through(0, -44, 13, 0, 0, 44, -13, 0), Colours.Hex("#ffb83f"));
        Brush.Fill(canvas, Shapes.Through(0, -28, 7, 0, 0, 28, -7, 0), Colours.Hex("#fffbe0"));
    }

    static void Petal(SKCanvas canvas)
    {
        canvas.RotateDegrees(32);
        // The two lobes reach y = -44 and the notch between them y = -32.
        var petal = Shapes.Path("M0 44 C-40 22 -40 -26 -12 -44 L0 -32 L12 -44 C40 -26 40 22 0 44 Z");
        Brush.Cel(canvas, petal, new("#fff4f4", "#ffb8c4", "#e87a98"), 11, 6);
        Brush.Line(canvas, Shapes.Path("M0 38 Q-4 6 0 -16"), Colours.Hex("#e87a98"), 3);
    }

    static void Drop(SKCanvas canvas)
    {
        var drop = Shapes.Path("M0 -46 C8 -20 30 -4 30 18 C30 36 16 46 0 46 C-16 46 -30 36 -30 18 C-30 -4 -8 -20 0 -46 Z");
        Brush.Cel(canvas, drop, new("#d8f8ff", "#5fb8f8", "#2f78d8"), 10, 5);
        Brush.Fill(canvas, Shapes.Oval(-12, 16, 6, 10), SKColors.White);
    }

    static void Smoke(SKCanvas canvas) => Puffs.Crown(canvas, [(-16, 6, 26, 24), (18, 8, 24, 22), (2, -14, 27, 24)], new("#f4f0fa", "#c8c4d8", "#8f8aa8"), 7, 3);

    static void Mote(SKCanvas canvas)
    {
        Brush.Shine(canvas, 0, 0, 50, Colours.Hex("#ffe890"), 1);
        Brush.Fill(canvas, Shapes.Oval(0, 0, 13, 13), Colours.Hex("#fffce8"));
    }

    static void Star(SKCanvas canvas)
    {
        Brush.Shine(canvas, 0, 0, 50, Palette.Gold, 0.7f);
        Brush.Fill(canvas, Sky.Star(0, 0, 48, 0.24f), Palette.Gold);
        Brush.Fill(canvas, Sky.Star(0, 0, 36, 0.22f), Colours.Hex("#fffbe4"));
    }

    /// <summary>A feather from quill to tip, with two notches in its vane.</summary>
    public static void Feather(SKCanvas canvas, float x, float y, float length, float degrees, Tone tone)
    {
        canvas.Save();
        // The given point is the middle of the feather, not its quill: at length 100 it runs from
        // x = -50 to 50, with the tip towards positive x before the turn. A length of zero would
        // flatten the scale; the effects skip sizes of 2 or less.
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(length / 100);
        var vane = Shapes.Path("M-34 2 C-30 -14 -10 -20 8 -19 L10 -13 L17 -18 C30 -17 42 -10 50 0 C40 8 28 12 16 13 L10 7 L6 14 C-10 15 -28 12 -34 2 Z");
        Brush.Cel(canvas, vane, tone, 0, 4);
        // The shade reaches past the vane, to x = -40 and 54 and down to y = 30, so it has to be
        // held inside it.
        Brush.Inside(canvas, vane, () => Brush.Fill(canvas, Shapes.Path("M-40 2 Q10 -4 54 0 V30 H-40 Z"), tone.Shade));
        Brush.Line(canvas, Shapes.Path("M-50 5 Q0 -4 44 0"), tone.Light, 3);
        canvas.Restore();
    }
}
