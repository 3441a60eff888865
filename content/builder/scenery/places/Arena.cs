/*
 * Paints an arena at dusk in an upright picture about 960 units wide, centred on x 480. Paint is
 * the way in and works from far to near: sky, outer wall, stands, gate and sand, with hanging
 * lanterns over all of it. Some parts are drawn larger than they appear and rely on later ones to
 * cover the rest, so the calls can't be swapped freely. The crowd is random from a fixed seed and
 * therefore the same in each run.
 */
namespace Builder.Scenery;

/// <summary>Where guilds find out who is better: full stands in lantern light around a ring of sand, on an island of its own.</summary>
static class Arena
{
    static readonly Tone Wall = new("#ffd9ae", "#cf9a92", "#86608c");
    static readonly Tone Seats = new("#e9a98c", "#a3688a", "#6b4478");
    static readonly Tone Sand = new("#ffe2ac", "#e8b988", "#c28d7c");
    static readonly SKColor Line = SKColor.Parse("#3f2a5c");

    public static void Paint(SKCanvas canvas)
    {
        Sky.Air(canvas, 640, ["#2a2d70", "#5a4298", "#c4648c", "#ffbd86"], [0, 0.36f, 0.74f, 1]);
        Sky.Stars(canvas, 420, 90, 31);
        Brush.Shine(canvas, 480, 470, 620, Colours.Hex("#ffb868"), 0.75f);
        var cloud = new Tone("#ffd2b8", "#d688a0", "#8a5a9c");
        Puffs.Cloud(canvas, 90, 330, 420, 90, cloud, 12);
        Puffs.Cloud(canvas, 890, 290, 460, 110, cloud, 27);
        foreach (var (x, y, size) in new[] { (300f, 150f, 19f), (352f, 178f, 13f), (676f, 128f, 16f) })
            Ravens.Far(canvas, x, y, size, Colours.Hex("#33265e"));
        Arcade(canvas);
        Stands(canvas);
        Gate(canvas);
        // The stands are whole ovals that reach down as far as y 954, and the court has to come
        // after them to cover their lower part.
        Court(canvas);
        foreach (var (x, y, size) in new[] { (92f, 214f, 34f), (872f, 176f, 40f), (236f, 96f, 22f), (742f, 70f, 20f) })
            Sky.Lantern(canvas, x, y, size, 0.9f);
    }

    /// <summary>The outer wall stands open to the evening.</summary>
    static void Arcade(SKCanvas canvas)
    {
        var wall = Shapes.Path("M-20 470 V372 Q480 268 980 372 V470 Z");
        for (var i = 0; i < 15; i++)
        {
            var x = -4 + i * 69.2f;
            // Cutting the arches out of the path, rather than painting over it, lets the sky
            // behind show through. The cosine makes them follow the curved top: about 73 high at
            // the left end, 86 in the middle.
            wall = wall.Op(Stone.Arch(x, 462, 36, 72 + 14 * MathF.Cos((x - 480) / 320)), SKPathOp.Difference);
        }
        Brush.Cel(canvas, wall, Wall, 7, 5, 3, Line);
        Brush.Line(canvas, Shapes.Path("M-20 386 Q480 282 980 386"), Wall.Shade, 5);
        for (var i = 0; i < 8; i++)
        {
            var x = 30 + i * 128.6f;
            // A parabola close to the top edge of the wall, so that the poles start on stone. At x
            // 30 it gives about 371, the pole starts 26 lower at 397, and the wall begins there at
            // about 362.
            var y = 352 + 0.00028f * (x - 480) * (x - 480) - 38;
            Pennant(canvas, x, y, i % 2 == 0 ? Palette.Teal : Palette.Coral);
        }
    }

    static void Pennant(SKCanvas canvas, float x, float y, SKColor colour)
    {
        // Path data needs a point as decimal mark, whatever the culture of the machine, hence
        // Invariant.
        Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x} {y + 26} V{y - 58}")), Line, 6);
        var cloth = Shapes.Path(FormattableString.Invariant($"M{x + 2} {y - 56} C{x + 20} {y - 66} {x + 34} {y - 42} {x + 58} {y - 48} L{x + 44} {y - 34} L{x + 54} {y - 20} C{x + 32} {y - 16} {x + 20} {y - 38} {x + 2} {y - 26} Z"));
        Brush.Cel(canvas, cloth, new(colour.Lighter(0.4f), colour, colour.Darker(0.3f)), 6, 2, 2.5f, Line);
    }

    /// <summary>Rows of people: heads against the light, and a lantern for everybody who came early.</summary>
    static void Stands(SKCanvas canvas)
    {
        var chance = new Random(8);
        for (var row = 0; row < 6; row++)
        {
            // From row to row the centre sinks by 24 and the height shrinks by 16, so the top edge
            // drops by 40, from 414 in the first row to 614 in the last. That leaves a step 40
            // high of the row behind for its people.
            var (wide, high, y) = (860f - row * 58, 250f - row * 16, 664f + row * 24);
            var tone = Seats.Toward("#3a2a66", 0.1f * (5 - row));
            Brush.Cel(canvas, Shapes.Oval(480, y, wide, high), tone, 0, 6, 2, Line);
            // Dividing by the width keeps people nearly 24 units apart at the middle of long and
            // short rows alike: some 105 places in the first, 70 in the last.
            for (var angle = 0.1f; angle < MathF.PI - 0.1f; angle += 24f / wide)
            {
                var at = new SKPoint(480 - MathF.Cos(angle) * (wide - 18), y - MathF.Sin(angle) * (high - 8));
                // Seats outside the picture are skipped before a random number is drawn, so moving
                // these limits changes the crowd that follows. Of the others about one in nine
                // stays empty.
                if (at.X is < -20 or > 980 || chance.Next(9) == 0)
                    continue;
                var size = 7.6f + row * 0.7f;
                // The var pattern always matches and only gives the list a name, so the empty text
                // is never used. The 5 has to agree with the number of colours.
                var colour = Colours.Mix(Colours.Hex((string[])["#5a3a72", "#7a4a78", "#46407e", "#8c5670", "#3d5a86"] is var all ? all[chance.Next(5)] : ""), Palette.Ink, 0.1f);
                Brush.Fill(canvas, Shapes.Oval(at.X, at.Y + size * 0.9f, size * 1.15f, size), colour);
                Brush.Fill(canvas, Shapes.Oval(at.X, at.Y - size * 0.2f, size * 0.72f, size * 0.76f), Colours.Hex("#f6c79c").Mix(colour, 0.25f));
                if (chance.Next(7) != 0)
                    continue;
                Brush.Shine(canvas, at.X + size, at.Y, 26, Colours.Hex("#ffb050"), 0.85f);
                Brush.Fill(canvas, Shapes.Oval(at.X + size, at.Y, 3.6f, 4.4f), Colours.Hex("#fff0b8"));
            }
        }
    }

    /// <summary>Whoever is called comes out of it.</summary>
    static void Gate(SKCanvas canvas)
    {
        foreach (var x in new[] { 372f, 588f })
        {
            Stone.Tower(canvas, x, 300, 640, 76, Wall, (int)x, 3.5f, Line, whole: true);
            Brush.Cel(canvas, Shapes.Block(x - 50, 284, 100, 24, 4), Wall, 6, 4, 3.5f, Line);
            foreach (var tooth in new[] { -40f, -12, 16 })
                Brush.Cel(canvas, Shapes.Block(x + tooth, 264, 24, 24, 3), Wall, 5, 3, 3, Line);
            Banner(canvas, x, 344, x < 480 ? Palette.Teal : Palette.Coral);
            Brush.Shine(canvas, x, 246, 110, Colours.Hex("#ff9a40"), 0.9f);
            Brush.Fill(canvas, Shapes.Path(FormattableString.Invariant($"M{x - 18} 262 C{x - 26} 236 {x - 4} 230 {x - 4} 204 C{x + 16} 222 {x + 24} 240 {x + 16} 262 Z")), Colours.Hex("#ff8a3c"));
            Brush.Fill(canvas, Shapes.Path(FormattableString.Invariant($"M{x - 9} 262 C{x - 12} 246 {x} 242 {x} 226 C{x + 10} 238 {x + 12} 250 {x + 8} 262 Z")), Colours.Hex("#ffe68a"));
        }
        var wall = Shapes.Path("M404 640 V366 H556 V640 Z");
        Brush.Cel(canvas, wall, Wall, 8, 4, 3.5f, Line);
        Brush.Cel(canvas, Shapes.Path("M396 372 L480 312 L564 372 Z"), Wall, 8, 5, 3.5f, Line);
        var way = Stone.Arch(480, 640, 104, 196);
        // Both lines go under the fill, which hides their inner halves. Outside the arch 2.5 units
        // of dark remain, then 3.5 of light.
        Brush.Line(canvas, way, Wall.Light, 12);
        Brush.Line(canvas, way, Line, 5);
        Brush.Fade(canvas, way, [Colours.Hex("#2a1c50"), Colours.Hex("#7a3f6c"), Colours.Hex("#ffb868")]);
        Brush.Fill(canvas, Sky.Star(480, 352, 20, 0.36f), Palette.Gold);
    }

    static void Banner(SKCanvas canvas, float x, float y, SKColor colour)
    {
        var cloth = Shapes.Path(FormattableString.Invariant($"M{x - 24} {y} H{x + 24} V{y + 128} L{x} {y + 154} L{x - 24} {y + 128} Z"));
        Brush.Cel(canvas, cloth, new(colour.Lighter(0.35f), colour, colour.Darker(0.3f)), 9, 3, 3, Line);
        Brush.Fill(canvas, Sky.Star(x, y + 58, 17, 0.36f), Tones.GoldLight);
        // The rod comes last to hide the upper edge of the cloth.
        Brush.Cel(canvas, Shapes.Block(x - 31, y - 6, 62, 11, 5), new("#ffe6a0", "#f0b64a", "#b0703a"), 0, 2, 2.5f, Line);
    }

    /// <summary>Sand, raked in rings, and a white line that nobody oversteps before the horn.</summary>
    static void Court(SKCanvas canvas)
    {
        Brush.Cel(canvas, Shapes.Path("M-20 720 Q480 590 980 720 V800 H-20 Z"), Wall, 0, 7, 3.5f, Line);
        var court = Shapes.Path("M-20 764 Q480 634 980 764 V1620 H-20 Z");
        // The dark fill shows as an edge 8 units high along the top, because the sand laid over it
        // starts that much lower.
        Brush.Fill(canvas, court, Line);
        Brush.Inside(canvas, court, () =>
        {
            Brush.Fade(canvas, Shapes.Path("M-20 772 Q480 642 980 772 V1620 H-20 Z"), Sand.Light, Sand.Flat, Sand.Shade, Colours.Hex("#7a5478"));
            for (var ring = 0; ring < 9; ring++)
                Brush.Line(canvas, Shapes.Oval(480, 1080, 130 + ring * 92, 52 + ring * 40), Sand.Shade.WithAlpha((byte)(120 - ring * 8)), 5);
            Brush.Line(canvas, Shapes.Oval(480, 1080, 388, 164), SKColors.White.WithAlpha(190), 12);
            Brush.Shine(canvas, 480, 800, 620, Colours.Hex("#ffc070"), 0.5f, 0.5f);
            Brush.Fade(canvas, Shapes.Block(-20, 1180, 1000, 440), Colours.Hex("#3a2a66").WithAlpha(0), Colours.Hex("#33265e").WithAlpha(190));
        });
    }
}
