/*
 * Draws rock and masonry as flat shapes in the three shades of a Tone: a base in Flat, then a
 * shaded right side and a lit left side over it. Later fills cover earlier ones, so the order of
 * the calls makes the picture. Shapes that overshoot their outline are drawn through Brush.Inside,
 * while the others repeat points of the outline to meet it. Where chance plays a part, a seed
 * makes the result repeatable. Tower fills its wall with Bricks, and Window builds its frame and
 * its opening from Arch.
 */
namespace Builder.Scenery;

/// <summary>Rock, mountains and masonry.</summary>
static class Stone
{
    /// <summary>The hanging underside of a floating island: broad splinters, each with a lit and a shaded face and a ledge.</summary>
    public static void Underside(SKCanvas canvas, float left, float right, float top, float depth, Tone tone, int seed, int splinters = 7)
    {
        // Each splinter takes its numbers from this one generator in a fixed order, so an added or
        // moved call to Any changes the rock for the same seed.
        var chance = new Random(seed);
        float Any(float from, float to) => from + chance.NextSingle() * (to - from);
        var middle = (left + right) / 2;
        // A dark mass behind the splinters, which shows wherever two of them leave a gap.
        Brush.Fill(canvas, Shapes.Through(left, top, right, top, right - (right - left) * 0.2f, top + depth * 0.34f, middle, top + depth * 0.7f, left + (right - left) * 0.2f, top + depth * 0.34f), tone.Shade);
        // From the outside in, so that the long ones in the middle stand in front.
        foreach (var i in Enumerable.Range(0, splinters).OrderByDescending(i => Math.Abs(i - (splinters - 1) / 2f)))
        {
            var place = (i + 0.5f) / splinters;
            // From -1 at the left end to 1 at the right. The first of seven has place 0.07 and
            // side -0.86.
            var side = place * 2 - 1;
            // Above half a slot even at its smallest, so that neighbours overlap at the top edge.
            var half = (right - left) / splinters * Any(0.52f, 0.95f);
            var x = left + (right - left) * place;
            // Length shrinks towards the sides: the middle one may use the full depth, the
            // outermost of seven only about 0.36 of it, before chance takes off up to 22 percent.
            var tip = top + depth * (1 - MathF.Pow(Math.Abs(side), 1.4f) * 0.8f) * Any(0.78f, 1);
            // The lean has the opposite sign of side, so tips on both halves point towards the
            // middle.
            var (bend, lean) = (top + (tip - top) * Any(0.36f, 0.52f), -side * half * 0.7f);
            var ridge = x + half * Any(-0.1f, 0.25f);
            Brush.Fill(canvas, Shapes.Through(x - half, top, x + half, top, x + half * 0.72f + lean * 0.4f, bend, x + lean + half * 0.1f, tip, x + lean - half * 0.08f, tip - 8, x - half * 0.7f + lean * 0.4f, bend), tone.Flat);
            // Nothing clips this face, so its outer points repeat those of the flat shape above.
            // Change both together, or the shade leaves the rock.
            Brush.Fill(canvas, Shapes.Through(ridge, top, x + half, top, x + half * 0.72f + lean * 0.4f, bend, x + lean + half * 0.1f, tip, ridge - half * 0.2f + lean * 0.5f, bend + (tip - bend) * 0.3f, ridge + half * 0.16f, bend * 0.6f + top * 0.4f), tone.Shade);
            Brush.Fill(canvas, Shapes.Through(x - half, top, x - half * 0.78f, top, x - half * 0.52f + lean * 0.4f, bend, x - half * 0.2f + lean * 0.6f, bend + (tip - bend) * 0.36f, x - half * 0.7f + lean * 0.4f, bend), tone.Light);
            Brush.Fill(canvas, Shapes.Through(x - half * 0.3f, top + (bend - top) * 0.5f, ridge - half * 0.1f, top + (bend - top) * 0.42f, ridge - half * 0.14f, top + (bend - top) * 0.6f), Colours.Mix(tone.Flat, tone.Light, 0.5f));
        }
    }

    /// <summary>A row of mountains: every peak has a lit side and a shaded side with a broken edge.</summary>
    public static void Peaks(SKCanvas canvas, float bottom, (float X, float Y, float Width)[] peaks, Tone tone, int seed)
    {
        var chance = new Random(seed);
        foreach (var (x, y, width) in peaks)
        {
            // Width is measured from the summit to one side, so the foot of a peak is twice as
            // wide.
            var high = bottom - y;
            var shape = Shapes.Through(x - width, bottom, x - width * 0.62f, y + high * 0.66f, x - width * 0.42f, y + high * 0.5f, x - width * 0.16f, y + high * 0.14f,
                x, y, x + width * 0.13f, y + high * 0.16f, x + width * 0.34f, y + high * 0.36f, x + width * 0.5f, y + high * 0.6f, x + width, bottom);
            Brush.Fill(canvas, shape, tone.Flat);
            // The shaded side starts at the summit, runs down a jagged ridge and returns along the
            // right flank.
            var edge = new List<SKPoint> { new(x, y) };
            // Odd steps jump left and even ones right, by 0.6 to 1.6 times their share, while the
            // last term drifts right by 0.04 of the width a step. The sixth step ends on bottom.
            for (var i = 1; i <= 6; i++)
                edge.Add(new(x + width * (i % 2 == 0 ? 0.1f : -0.12f) * (0.6f + chance.NextSingle()) + width * 0.04f * i, y + high * i / 6));
            // The right flank of the shape in reverse order. These numbers have to match the
            // outline, as the shade isn't clipped.
            edge.AddRange([new(x + width, bottom), new(x + width * 0.5f, y + high * 0.6f), new(x + width * 0.34f, y + high * 0.36f), new(x + width * 0.13f, y + high * 0.16f)]);
            Brush.Fill(canvas, Shapes.Polygon([.. edge]), tone.Shade);
            Brush.Fill(canvas, Shapes.Through(x, y, x - width * 0.16f, y + high * 0.14f, x - width * 0.3f, y + high * 0.33f, x - width * 0.17f, y + high * 0.3f, x - width * 0.1f, y + high * 0.38f, x - width * 0.04f, y + high * 0.18f), tone.Light);
        }
    }

    /// <summary>A round tower seen from the front; the crown is broken, courses of stone show here and there.</summary>
    public static void Tower(SKCanvas canvas, float x, float top, float bottom, float width, Tone tone, int seed, float ink = 0, SKColor? inkColour = null, bool whole = false)
    {
        var chance = new Random(seed);
        // Half widths at the crown and at the foot, so a tower of width 100 stands on 116.
        var (narrow, wide) = (width * 0.5f, width * 0.58f);
        var tooth = width * 0.14f;
        // The broken crown rises to 1.3 teeth above top on the left and falls to 5.4 teeth below
        // it on the right. With a width of 100 that is 18 above and 76 below, so the wall has to
        // be higher than that.
        var shape = whole
            ? Shapes.Through(x - wide, bottom, x - narrow, top, x + narrow, top, x + wide, bottom)
            : Shapes.Through(x - wide, bottom, x - narrow, top + tooth, x - narrow, top - tooth, x - narrow * 0.62f, top - tooth * 1.3f, x - narrow * 0.5f, top + tooth * 0.2f, x - narrow * 0.16f, top,
                x - narrow * 0.05f, top + tooth * 1.4f, x + narrow * 0.3f, top + tooth * 1.7f, x + narrow * 0.42f, top + tooth * 3.2f, x + narrow * 0.74f, top + tooth * 3.4f, x + narrow * 0.83f, top + tooth * 5, x + narrow * 1.03f, top + tooth * 5.4f, x + wide, bottom);
        // Twice the ink, because the fill that follows covers the inner half of the line. Zero ink
        // leaves the outline out.
        if (ink > 0)
            Brush.Line(canvas, shape, inkColour ?? Palette.Ink, ink * 2);
        Brush.Fill(canvas, shape, tone.Flat);
        // The two faces reach beyond the wall at the sides and above the crown, so they depend on
        // being held inside the shape.
        Brush.Inside(canvas, shape, () =>
        {
            var high = bottom - top;
            Brush.Fill(canvas, Shapes.Through(x + width * 0.13f, top - high, x + width, top - high, x + width, bottom, x + width * 0.16f, bottom), tone.Shade);
            Brush.Fill(canvas, Shapes.Through(x - width, top - high, x - narrow * 0.86f, top - high, x - wide * 0.87f, bottom, x - width, bottom), tone.Light);
            Bricks(canvas, new(x - narrow * 0.8f, top, x + narrow * 0.9f, bottom), width * 0.13f, tone, chance.Next(), 0.2f);
        });
    }

    /// <summary>A fluted column on a plinth, broken at the top unless whole.</summary>
    public static void Pillar(SKCanvas canvas, float x, float top, float bottom, float width, Tone tone, float ink = 3, SKColor? inkColour = null, bool whole = false)
    {
        var half = width / 2;
        // The broken shaft peaks 0.2 of the width above top, and its right edge ends 0.8 below it.
        var shaft = whole ? Shapes.Block(x - half, top, width, bottom - top)
            : Shapes.Through(x - half, bottom, x - half, top + width * 0.1f, x - half * 0.5f, top - width * 0.2f, x - half * 0.1f, top + width * 0.24f, x + half * 0.4f, top + width * 0.3f, x + half * 0.6f, top + width * 0.7f, x + half, top + width * 0.8f, x + half, bottom);
        Brush.Cel(canvas, shaft, tone, width * 0.34f, width * 0.07f, ink, inkColour);
        Brush.Inside(canvas, shaft, () =>
        {
            // The grooves start at top even where the stone is broken off lower down; Inside cuts
            // them to what is left. They sit slightly to the right of an even spacing.
            foreach (var groove in new[] { -0.5f, -0.14f, 0.24f, 0.6f })
                Brush.Line(canvas, Shapes.Path($"M{x + half * groove} {top} V{bottom}"), tone.Shade.WithAlpha(190), width * 0.045f);
        });
        // Two steps that meet at 0.22 of the width above bottom. The lower and wider one goes 0.06
        // below it, so the pillar's foot covers a little of the ground.
        foreach (var (wide, y, high) in new[] { (1.3f, bottom - width * 0.42f, 0.2f), (1.62f, bottom - width * 0.22f, 0.28f) })
            Brush.Cel(canvas, Shapes.Block(x - half * wide, y, width * wide, width * high, 3), tone, width * 0.07f, width * 0.04f, ink, inkColour);
        // A broken pillar has lost its capital.
        if (!whole)
            return;
        // The upper slab comes second and overlaps this one by 0.02 of the width. It makes a whole
        // pillar 0.14 of the width higher than top.
        Brush.Cel(canvas, Shapes.Block(x - half * 1.2f, top + width * 0.1f, width * 1.2f, width * 0.16f, 3), tone, width * 0.06f, width * 0.04f, ink, inkColour);
        Brush.Cel(canvas, Shapes.Block(x - half * 1.5f, top - width * 0.14f, width * 1.5f, width * 0.26f, 3), tone, width * 0.06f, width * 0.04f, ink, inkColour);
    }

    /// <summary>Some stones of a wall: most of it stays plain, which reads as masonry without noise.</summary>
    public static void Bricks(SKCanvas canvas, SKRect wall, float size, Tone tone, int seed, float share = 0.25f)
    {
        var chance = new Random(seed);
        // Rows are 0.6 of size apart and odd rows shift by half a stone. Size has to be above
        // zero, or the loops don't come to an end.
        for (var row = 0; wall.Top + row * size * 0.6f < wall.Bottom; row++)
            for (var x = wall.Left + (row % 2) * size * 0.5f; x < wall.Right; x += size)
            {
                var y = wall.Top + row * size * 0.6f;
                // Share is the chance of a stone to be drawn. A skipped place uses one random
                // number and a drawn one three, so another share also changes which stones appear
                // and how they look.
                if (chance.NextSingle() > share)
                    continue;
                // From 0.8 to 1.3 of a place, so a stone can run into the next one or past the
                // wall's right edge; Tower clips that.
                var length = size * (0.8f + chance.NextSingle() * 0.5f);
                // One in three is lit on average. At 0.48 of size in height it leaves a joint of
                // 0.12 below it.
                Brush.Fill(canvas, Shapes.Block(x, y, length, size * 0.48f, size * 0.1f), chance.Next(3) == 0 ? tone.Light.WithAlpha(120) : tone.Shade.WithAlpha(110));
            }
    }

    /// <summary>A pointed or round arch opening.</summary>
    public static SKPath Arch(float x, float bottom, float width, float height, bool pointed = false)
    {
        // Spring is the height at which the straight sides turn into the curve. For width 100,
        // height 200 and bottom 300 it is 150 when round and 170 when pointed. Height has to be at
        // least 0.5 or 0.7 of the width, or the sides would start below bottom.
        var (left, right, spring) = (x - width / 2, x + width / 2, bottom - height + width * (pointed ? 0.7f : 0.5f));
        var top = bottom - height;
        // This is 0.56 of the radius, close to the 0.5523 with which a cubic curve follows a
        // quarter circle.
        var k = width * 0.28f;
        return Shapes.Path(pointed
            ? $"M{left} {bottom} V{spring} C{left} {spring - width * 0.36f} {x - width * 0.2f} {top + width * 0.14f} {x} {top} C{x + width * 0.2f} {top + width * 0.14f} {right} {spring - width * 0.36f} {right} {spring} V{bottom} Z"
            : $"M{left} {bottom} V{spring} C{left} {spring - k} {x - k} {top} {x} {top} C{x + k} {top} {right} {spring - k} {right} {spring} V{bottom} Z");
    }

    /// <summary>A window with evening light behind it and a lit sill.</summary>
    public static void Window(SKCanvas canvas, float x, float bottom, float width, float height, Tone tone, bool pointed = true)
    {
        Brush.Fill(canvas, Arch(x, bottom + width * 0.12f, width * 1.42f, height + width * 0.36f, pointed), tone.Light);
        // Shares its right and lower edge with the light arch behind it and ends 0.12 of the width
        // short of it at the left and the top, where a lit rim remains.
        Brush.Fill(canvas, Arch(x + width * 0.06f, bottom + width * 0.12f, width * 1.3f, height + width * 0.24f, pointed), tone.Shade);
        var hole = Arch(x, bottom, width, height, pointed);
        Brush.Fade(canvas, hole, [Colours.Hex("#f2813f"), Colours.Hex("#ffc65e"), Colours.Hex("#fff0b8")]);
        Brush.Line(canvas, Shapes.Path($"M{x} {bottom - height} V{bottom} M{x - width / 2} {bottom - height * 0.45f} H{x + width / 2}"), Colours.Hex("#7a3340"), width * 0.09f);
        // Comes last, so that the glow also falls on the frame and the wall around it.
        Brush.Shine(canvas, x, bottom - height / 2, height * 1.5f, Colours.Hex("#ff9a40"), 0.5f);
    }

    /// <summary>A steep tiled roof with a lit left face.</summary>
    public static void Roof(SKCanvas canvas, float x, float bottom, float width, float height, Tone tone)
    {
        // The eaves sag in the middle by 0.065 of the width, half the way to the curve's control
        // point.
        var shape = Shapes.Path($"M{x - width / 2} {bottom} C{x - width * 0.26f} {bottom - height * 0.3f} {x - width * 0.1f} {bottom - height * 0.66f} {x} {bottom - height} C{x + width * 0.1f} {bottom - height * 0.66f} {x + width * 0.26f} {bottom - height * 0.3f} {x + width / 2} {bottom} Q{x} {bottom + width * 0.13f} {x - width / 2} {bottom} Z");
        Brush.Fill(canvas, shape, tone.Flat);
        Brush.Inside(canvas, shape, () =>
        {
            Brush.Fill(canvas, Shapes.Through(x, bottom - height, x + width, bottom - height, x + width, bottom + width, x + width * 0.14f, bottom + width), tone.Shade);
            Brush.Fill(canvas, Shapes.Path($"M{x} {bottom - height} C{x - width * 0.1f} {bottom - height * 0.6f} {x - width * 0.22f} {bottom - height * 0.3f} {x - width * 0.4f} {bottom + 9} L{x - width} {bottom} V{bottom - height} Z"), tone.Light);
            for (var i = 1; i < 5; i++)
            {
                // Four rows between ridge and eaves. The power makes them follow the hollow sides:
                // the first is 0.06 of the width to either side, the fourth 0.37, where a straight
                // roof would have 0.1 and 0.4.
                var (y, half) = (bottom - height + height * i / 5f, width * 0.5f * MathF.Pow(i / 5f, 1.35f));
                Brush.Line(canvas, Shapes.Path($"M{x - half} {y} Q{x} {y + half * 0.32f} {x + half} {y}"), tone.Shade.WithAlpha(170), Math.Max(1.5f, width * 0.018f));
            }
        });
    }
}
