/*
 * Paints signs such as hearts, bubbles, stars and chains around the origin, with fixed shapes and
 * colours. The usual way is a wide dark stroke along an outline, then a fill or a thinner stroke
 * on top, then highlights; the order matters because later paint covers the inner half of the
 * edge. Methods are independent of one another and share only the outline of the heart. Those that
 * turn the canvas put it back before they return.
 */
namespace Builder.Scenery;

/// <summary>Things with a dark edge that say what befalls a unit.</summary>
static class Marks
{
    /// <summary>
    /// Heart and HeartEdge both use this outline, so that the edge fits exactly when it is laid
    /// over the heart.
    /// </summary>
    const string HeartShape = "M0 42 C-46 12 -48 -14 -40 -26 C-31 -41 -9 -40 0 -20 C9 -40 31 -41 40 -26 C48 -14 46 12 0 42 Z";

    public static void Heart(SKCanvas canvas)
    {
        var heart = Shapes.Path(HeartShape);
        Brush.Line(canvas, heart, Colours.Hex("#8a1a50"), 9);
        Brush.Fade(canvas, heart, Colours.Hex("#ff9ac4"), Colours.Hex("#ff4a8c"));
        // The heart without a copy of itself moved 6 left and 8 up leaves a sliver along the lower
        // right, which becomes the shaded side.
        Brush.Inside(canvas, heart, () => Brush.Fill(canvas, heart.Op(Shapes.Moved(heart, -6, -8), SKPathOp.Difference), Colours.Hex("#e02a74")));
        Brush.Fill(canvas, Shapes.Path("M-33 -8 C-36 -22 -26 -31 -15 -28 C-24 -25 -29 -18 -28 -7 Z"), SKColors.White);
    }

    public static void HeartEdge(SKCanvas canvas)
    {
        // There are only strokes here and no fill, so the middle stays open.
        Brush.Line(canvas, Shapes.Path(HeartShape), Colours.Hex("#ff6aa8", 0.6f), 10);
        Brush.Line(canvas, Shapes.Path(HeartShape), Colours.Hex("#fff0f8"), 4);
    }

    public static void Bubble(SKCanvas canvas)
    {
        // The edge is a larger disc below, not a stroke: radius 48 against 39 leaves a rim of 9.
        Brush.Fill(canvas, Shapes.Oval(0, 0, 48, 48), Colours.Hex("#3a1a5c"));
        Brush.Fade(canvas, Shapes.Oval(0, 0, 39, 39), Colours.Hex("#d49aff"), Colours.Hex("#7a34c0"));
        Brush.Fill(canvas, Shapes.Oval(-14, -16, 11, 9), SKColors.White);
    }

    /// <summary>What is left of a bubble that bursts.</summary>
    public static void OpenBubble(SKCanvas canvas)
    {
        for (var i = 0; i < 6; i++)
        {
            // Without this pair of Save and Restore the turns would add up: the second piece would
            // stand at 12 + 72 = 84 degrees instead of 72.
            canvas.Save();
            canvas.RotateDegrees(i * 60 + 12);
            Brush.Line(canvas, Shapes.Path("M0 -44 V-30"), Colours.Hex("#3a1a5c"), 15);
            Brush.Line(canvas, Shapes.Path("M0 -44 V-30"), Colours.Hex("#c87aff"), 7);
            canvas.Restore();
        }
    }

    public static void Letter(SKCanvas canvas)
    {
        // A Z as a closed outline, so no font is involved and it can be stroked and faded like any
        // other shape.
        var letter = Shapes.Path("M-32 -36 H32 V-16 L-6 18 H32 V38 H-34 V18 L4 -16 H-32 Z");
        Brush.Line(canvas, letter, Colours.Hex("#2a3478"), 16);
        Brush.Fade(canvas, letter, SKColors.White, Colours.Hex("#a9c0ff"));
    }

    public static void Star(SKCanvas canvas)
    {
        var star = Shapes.Star(new(0, 3), 42);
        Brush.Line(canvas, star, Colours.Hex("#8a4a10"), 13);
        Brush.Fade(canvas, star, Colours.Hex("#fff6a8"), Colours.Hex("#ffb428"));
    }

    public static void Stone(SKCanvas canvas)
    {
        var stone = Shapes.Through(-34, 12, -18, -30, 16, -36, 38, -4, 22, 32, -12, 36);
        Brush.Line(canvas, stone, Colours.Hex("#3a2a34"), 14);
        Brush.Fill(canvas, stone, Colours.Hex("#a08878"));
        // The lit face uses the two upper points of the outline, (-18, -30) and (16, -36). Move
        // them in both places, or the face slips off the edge.
        Brush.Fill(canvas, Shapes.Through(-18, -30, 16, -36, 8, -6, -14, 0), Colours.Hex("#dcc8ac"));
    }

    /// <summary>A dead branch with two twigs, from a tree that has forgotten it.</summary>
    public static void Branch(SKCanvas canvas)
    {
        // The bough must stay first, since index 0 gets the thicker strokes in both loops below.
        SKPath[] wood = [Stick(-44, -6, 0, 6, 44, -4), Stick(-8, 5, 6, -14, 10, -32), Stick(14, 2, 26, 16, 34, 30)];
        // Dark edges of the whole branch come before any wood. In a single loop the edge of a twig
        // would cut across the bough.
        for (var i = 0; i < wood.Length; i++)
            Brush.Line(canvas, wood[i], Colours.Hex("#33261f"), i == 0 ? 20 : 14);
        for (var i = 0; i < wood.Length; i++)
            Brush.Line(canvas, wood[i], Colours.Hex("#8a6f58"), i == 0 ? 12 : 7);
        Brush.Line(canvas, Stick(-40, -9, 0, 2, 38, -7), Colours.Hex("#c2a684"), 3);

        // Gives an open centre line, so its thickness comes from the stroke. The middle point only
        // pulls the curve and is not touched by it.
        static SKPath Stick(float x1, float y1, float x2, float y2, float x3, float y3) => Shapes.Build(path =>
        {
            path.MoveTo(x1, y1);
            path.QuadTo(x2, y2, x3, y3);
        });
    }

    /// <summary>A white feather that shines, quill down.</summary>
    public static void Feather(SKCanvas canvas)
    {
        Brush.Glow(canvas, new(0, 0), 48, Colours.Hex("#ffe8a0", 0.5f));
        // The dark edge is a second feather, 92 long under one of 84, with the same place and
        // angle; change those in both calls.
        Particles.Feather(canvas, 0, 0, 92, -90, new("#c89a4a", "#8a6a48", "#8a6a48"));
        Particles.Feather(canvas, 0, 0, 84, -90, new("#ffffff", "#fffaf0", "#ead8b8"));
    }

    public static void Cross(SKCanvas canvas)
    {
        // The union removes the lines where the bars cross, so the edge runs only round the
        // outside.
        var cross = Shapes.Block(-40, -14, 80, 28, 6).Op(Shapes.Block(-14, -40, 28, 80, 6), SKPathOp.Union);
        Brush.Line(canvas, cross, Colours.Hex("#1a7a5c"), 14);
        Brush.Fade(canvas, cross, Colours.Hex("#f0fff4"), Colours.Hex("#5fe8a8"));
    }

    /// <summary>A whirl that turns in one's head.</summary>
    public static void Whirl(SKCanvas canvas)
    {
        var whirl = Shapes.Build(path =>
        {
            path.MoveTo(0, 0);
            for (var i = 1; i <= 90; i++)
            {
                // The angle and the radius both grow with i. After 90 steps the line has turned
                // 13.5 radians, a little over two rounds, and is 41.4 from the middle, which
                // leaves room for half of the 13 wide edge within the field of 50.
                var (sin, cos) = MathF.SinCos(i * 0.15f);
                path.LineTo(cos * i * 0.46f, sin * i * 0.46f);
            }
        });
        Brush.Line(canvas, whirl, Colours.Hex("#6a1a5c"), 13);
        Brush.Line(canvas, whirl, Colours.Hex("#ffa0e8"), 6.5f);
        Brush.Line(canvas, whirl, SKColors.White, 2);
    }

    /// <summary>A level run of links.</summary>
    public static void Chain(SKCanvas canvas)
    {
        for (var i = 0; i < 5; i++)
        {
            // Even links show their face, odd ones are seen from the side and are thinner. Steps
            // of 18 with side links of 20 make neighbours overlap by 1: the first ends at -27, the
            // second starts at -28. An odd count puts a broad link at both ends.
            var link = i % 2 == 0 ? Shapes.Block(-45 + i * 18, -7, 18, 14, 7) : Shapes.Block(-46 + i * 18, -3, 20, 6, 3);
            Brush.Line(canvas, link, Colours.Hex("#2a2448"), i % 2 == 0 ? 9 : 6);
            Brush.Line(canvas, link, Colours.Hex("#b4a8e8"), i % 2 == 0 ? 4 : 2);
        }
    }

    /// <summary>A wall of light in cells.</summary>
    public static void Cells(SKCanvas canvas)
    {
        // Corner 0 is straight above the centre and the others follow at 60 degrees, so cells
        // stand on a point and rows fit into one another.
        SKPath Cell(float x, float y, float radius) => Shapes.Polygon([.. Enumerable.Range(0, 6).Select(i => new SKPoint(x + MathF.Sin(i * MathF.PI / 3) * radius, y - MathF.Cos(i * MathF.PI / 3) * radius))]);
        for (var row = -2; row <= 2; row++)
            for (var column = -2; column <= 2; column++)
            {
                // Odd rows shift right by half a cell. Math.Abs makes row -1 shift the same way as
                // row 1, as -1 % 2 is -1 in C#. Row 1, column 1 lies at (30, 17.4).
                var (x, y) = ((column + Math.Abs(row) % 2 * 0.5f) * 20f, row * 17.4f);
                var far = MathF.Sqrt(x * x + y * y);
                // This cuts the grid to a hexagon of 19 cells, in rows of 3, 4, 5, 4 and 3. The
                // farthest kept centre is about 40.1 away, so a slightly smaller limit loses the
                // corners.
                if (far > 41)
                    continue;
                // The seven cells in the middle are at most about 20 away and get the fainter
                // colour, so the wall is clearer at its rim.
                Brush.Fill(canvas, Cell(x, y, 10.6f), Colours.Hex(far > 24 ? "#8adcff" : "#d8f6ff", far > 24 ? 0.6f : 0.3f));
                // A radius of 10.6 makes a cell about 18.4 wide on a step of 20; the line covers
                // the narrow gap that is left.
                Brush.Line(canvas, Cell(x, y, 10.6f), Colours.Hex("#f4fdff"), 1.6f);
            }
    }

    /// <summary>A cloud of darkness for somebody's eyes.</summary>
    public static void Mist(SKCanvas canvas)
    {
        SKPath Layer(float share) => Shapes.Ovals([(-30 * share, 2, 16 * share, 11 * share), (-10 * share, -5 * share, 19 * share, 15 * share), (13 * share, 4 * share, 20 * share, 14 * share), (33 * share, -2, 14 * share, 9 * share)]);
        Brush.Line(canvas, Layer(1), Colours.Hex("#a87aee"), 5);
        Brush.Fill(canvas, Layer(1), Colours.Hex("#3c2468"));
        Brush.Fill(canvas, Layer(0.74f), Colours.Hex("#160c2c"));
    }

    /// <summary>Water torn off by a blow.</summary>
    public static void Splash(SKCanvas canvas)
    {
        var splash = Shapes.Path("M0 -48 C6 -22 30 -8 27 16 C25 36 10 44 0 44 C-12 44 -26 34 -27 16 C-29 -6 -6 -20 0 -48 Z");
        Brush.Line(canvas, splash, Colours.Hex("#1a4aa0"), 11);
        Brush.Fade(canvas, splash, Colours.Hex("#e8fbff"), Colours.Hex("#4aa8f8"));
        Brush.Fill(canvas, Shapes.Oval(-9, 12, 6, 11), SKColors.White);
    }
}
