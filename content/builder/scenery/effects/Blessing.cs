/*
 * Draws single moments of two effects around the canvas origin, from a moment between 0 and 1.
 * Heal layers a glow, two rings on the ground, rising beams and small crosses made by Cross. Guard
 * is one hexagon whose size and opacity come from two values, grow and leave, that its fill,
 * cells, streaks and outlines share. Paint order matters in both, since later layers cover earlier
 * ones.
 */
namespace Builder.Scenery;

/// <summary>Help for a friend: healing rises softly, a guard closes like glass.</summary>
static class Blessing
{
    public static void Heal(SKCanvas canvas, float moment)
    {
        var warm = Time.Swell(moment, 0, 0.4f, 1);
        Brush.Shine(canvas, 0, 10, 100, Colours.Hex("#5ff0b0"), 0.75f * warm);
        Runes.Flat(canvas, 0, Effects.Ground, 0.36f, () =>
        {
            Brush.Line(canvas, Shapes.Oval(0, 0, 84 * Time.Out(moment, 0, 0.4f), 84 * Time.Out(moment, 0, 0.4f)), Colours.Hex("#d8fff0", warm), 9);
            Brush.Line(canvas, Shapes.Oval(0, 0, 62 * Time.Out(moment, 0.1f, 0.5f), 62 * Time.Out(moment, 0.1f, 0.5f)), Colours.Hex("#4fe0a0", warm), 6);
        });
        for (var i = 0; i < 9; i++)
        {
            // Multiplying by 5 modulo 9 shuffles the delays without repeating one: 0, 5, 1, 6 and
            // so on, times 0.035. The longest is 0.28, so the slowest beam ends at 0.28 + 0.72 =
            // 1.
            var (x, delay) = ((i - 4) * 19f, i * 5 % 9 * 0.035f);
            // Top and foot travel the same 150, but the foot sets out 0.22 later. The beam
            // therefore stretches, then shrinks to nothing as the foot catches up.
            var (top, foot) = (Effects.Ground - 150 * Time.Out(moment, delay, delay + 0.55f), Effects.Ground - 150 * Time.Even(moment, delay + 0.22f, delay + 0.72f));
            if (foot - top > 3)
                Brush.Fade(canvas, Shapes.Block(x - 3.5f, top, 7, foot - top, 3.5f), [Colours.Hex("#f0fff4"), Colours.Hex("#4fe0a0", 0.15f)]);
        }
        var chance = new Random(4);
        for (var i = 0; i < 11; i++)
        {
            // The eleven columns come in mixed order, from -75 to 75 with none used twice. Some
            // crosses share a delay.
            var (x, delay) = ((i * 4 % 11 - 5) * 15f, i * i * 3 % 11 * 0.036f);
            var size = (9 + chance.NextSingle() * 8) * Time.Swell(moment, delay, delay + 0.22f, delay + 0.6f);
            if (size > 1)
                Cross(canvas, x, Effects.Ground - 14 - 116 * Time.Out(moment, delay, delay + 0.7f), size);
        }
    }

    static void Cross(SKCanvas canvas, float x, float y, float size)
    {
        var arm = size * 0.36f;
        // Joined into one outline; two separate bars would show contour lines across the middle.
        var cross = Shapes.Block(x - size, y - arm, size * 2, arm * 2, arm * 0.6f).Op(Shapes.Block(x - arm, y - size, arm * 2, size * 2, arm * 0.6f), SKPathOp.Union);
        Brush.Line(canvas, cross, Colours.Hex("#1f8a70"), 5);
        Brush.Fill(canvas, cross, Colours.Hex("#7af0b8"));
        // The pale copy is moved up and left and clipped, which leaves a green strip as shade on
        // the lower right.
        Brush.Inside(canvas, cross, () => Brush.Fill(canvas, Shapes.Moved(cross, -arm * 0.4f, -arm * 0.4f), Colours.Hex("#f4fff8")));
    }

    public static void Guard(SKCanvas canvas, float moment)
    {
        var (grow, leave) = (Time.Out(moment, 0, 0.28f), Time.Even(moment, 0.62f, 1));
        // Grows from 50.4 to 84, then swells to 98 while it fades.
        var size = 84 * (0.6f + 0.4f * grow) + 14 * leave;
        // Is 0 before the guard has grown and again once it has left, so whatever is multiplied by
        // it vanishes at both ends.
        var clear = grow * (1 - leave);
        Brush.Shine(canvas, 0, 0, 108, Colours.Hex("#4fb8ff"), 0.6f * clear);
        // Corner 0 points straight up and the others follow clockwise.
        SKPath Hexagon(float x, float y, float radius) => Shapes.Polygon([.. Enumerable.Range(0, 6).Select(i => new SKPoint(x + MathF.Sin(i * MathF.PI / 3) * radius, y - MathF.Cos(i * MathF.PI / 3) * radius))]);
        var whole = Hexagon(0, 0, size);
        Brush.Fade(canvas, whole, [Colours.Hex("#c8f4ff", 0.62f * clear), Colours.Hex("#3f8ff0", 0.34f * clear), Colours.Hex("#2f6ae0", 0.6f * clear)]);
        Brush.Inside(canvas, whole, () =>
        {
            // Cells light up from the middle outward.
            for (var row = -3; row <= 3; row++)
                for (var column = -3; column <= 3; column++)
                {
                    // Odd rows shift by half a column; for negative ones the remainder is -1, so
                    // they shift left instead, which fits the pattern as well.
                    var (x, y) = ((column + row % 2 * 0.5f) * size * 0.46f, row * size * 0.4f);
                    // Distance delays the light: a cell 42 from the middle follows 0.1 later. All
                    // share the end at 0.8.
                    var lit = Time.Swell(moment, 0.1f + MathF.Sqrt(x * x + y * y) / 420, 0.3f + MathF.Sqrt(x * x + y * y) / 420, 0.8f);
                    var cell = Hexagon(x, y, size * 0.25f);
                    Brush.Fill(canvas, cell, Time.Alpha("#a8ecff", 0.42f * lit * clear));
                    Brush.Line(canvas, cell, Time.Alpha("#e8fcff", 0.75f * clear), 2);
                }
            // At both ends of this run the corners of the streaks lie outside the hexagon, which
            // reaches about 73 to each side, so the clip hides them before and after.
            var shine = -170 + 340 * Time.Even(moment, 0.2f, 0.62f);
            Brush.Fill(canvas, Shapes.Through(shine - 20, -100, shine + 20, -100, shine - 40, 100, shine - 80, 100), Time.Alpha("#ffffff", 0.75f * clear));
            Brush.Fill(canvas, Shapes.Through(shine + 30, -100, shine + 40, -100, shine - 20, 100, shine - 30, 100), Time.Alpha("#ffffff", 0.75f * clear));
        });
        Brush.Line(canvas, whole, Time.Alpha("#1f3f9c", 0.9f * clear), 12);
        Brush.Line(canvas, whole, Time.Alpha("#5fc8ff", clear), 8);
        Brush.Line(canvas, whole, Time.Alpha("#ffffff", clear), 3);
        for (var i = 0; i < 6; i++)
        {
            // The same sine and cosine as in Hexagon, so the stars sit on its corners and move
            // with its size.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            Brush.Fill(canvas, Sky.Star(sin * size, -cos * size, 17 * Time.Swell(moment, 0.14f, 0.34f, 0.95f), 0.24f), SKColors.White);
            // At a leave of 0 the shards would have their full size of 16, so they are held back
            // until the guard begins to break up.
            if (leave > 0)
                Blow.Shard(canvas, i * MathF.PI / 3, size + 4 * leave, 16 * (1 - leave), "#c8f4ff");
        }
    }
}
