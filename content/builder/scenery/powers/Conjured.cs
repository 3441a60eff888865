/*
 * Paints single objects such as a fist, a bomb or a sword around the origin, in a field that runs
 * from about -100 to 100 both ways, with y downwards. A caller picks a painter from the table by
 * its name and hands it to Paint, which shrinks the canvas and runs it. The painters keep no state
 * and share only the tones and the ink declared at the top. They work from back to front, so the
 * order of their calls decides what covers what. Where one turns, moves or mirrors the canvas, it
 * saves and restores it around that step.
 */
namespace Builder.Scenery;

/// <summary>Things that somebody makes of sheer force, and that are gone after the blow.</summary>
static class Conjured
{
    static readonly Tone Bone = new("#ffffff", "#f2f6ff", "#a9b8e4"), Steel = new("#f6fbff", "#a8c8f6", "#5f7fd0"), Fur = new("#8a6ac8", "#5a3a9a", "#3a2270");
    static readonly SKColor Ink = SKColor.Parse("#1c1f4a");

    /// <summary>
    /// The table holds delegates, so building it paints nothing. One painter can serve several
    /// entries: the weapons differ only in three path strings, the instruments in a number and the
    /// lunches in a flag.
    /// </summary>
    public static readonly (string Name, Action<SKCanvas> Paint)[] All =
    [
        ("jaw", Jaw), ("fist", Fist), ("shield", Shield), ("rift", Rift), ("eye", Eye), ("butterfly", Butterfly),
        ("bat", Bat), ("bomb", Bomb), ("ball", Ball), ("umbrella", Umbrella), ("slate", Slate),
        ("arrow", canvas => Weapon(canvas, "M-96 0 L-62 -17 L-68 0 L-62 17 Z", "M-66 -5 H66 V5 H-66 Z", "M56 -4 L74 -20 H98 L84 0 L98 20 H74 L56 4 Z")),
        ("sword", canvas => Weapon(canvas, "M-98 0 L-72 -15 L36 -15 V15 L-72 15 Z", "M50 -7 H84 V7 H50 Z", "M34 -36 H50 V36 H34 Z M84 -11 H98 V11 H84 Z")),
        ("spear", canvas => Weapon(canvas, "M-98 0 L-58 -22 L-34 -8 V8 L-58 22 Z", "M-34 -6 H98 V6 H-34 Z", "M-38 -15 H-24 V15 H-38 Z")),
        ("axe", canvas => Weapon(canvas, "M-70 -8 C-92 -30 -96 -62 -76 -78 C-58 -60 -36 -50 -14 -50 L-22 -8 V8 L-14 50 C-36 50 -58 60 -76 78 C-96 62 -92 30 -70 8 Z", "M-84 -7 H94 V7 H-84 Z", "M-46 -12 H-24 V12 H-46 Z")),
        ("hammer", canvas => Weapon(canvas, "M-92 -54 H-34 V54 H-92 Z", "M-34 -7 H94 V7 H-34 Z", "M-74 -60 H-52 V60 H-74 Z M-38 -13 H-24 V13 H-38 Z")),
        ("scythe", canvas => Weapon(canvas, "M-66 -6 C-84 36 -60 78 4 92 C-30 62 -42 32 -42 -6 Z", "M-72 -7 H96 V7 H-72 Z", "M-76 -13 H-36 V13 H-76 Z")),
        ("lunch", canvas => Belongings.Lunch(canvas, isFull: true)), ("lunch-empty", canvas => Belongings.Lunch(canvas, isFull: false)), ("sprout", Sprout), ("wok", Belongings.Wok),
        ("locker", Belongings.Locker), ("give-way", Belongings.GiveWay), ("tub", Belongings.Tub), ("placard", Belongings.Placard), ("thread", Belongings.Thread), ("slip", Belongings.Slip), ("flacon", Belongings.Flacon),
        ("dentist-mirror", canvas => Belongings.Instrument(canvas, 0)), ("dentist-probe", canvas => Belongings.Instrument(canvas, 1)), ("dentist-drill", canvas => Belongings.Instrument(canvas, 2)), ("firework", Firework),
    ];

    /// <summary>A little smaller than its field, which leaves room for the contour.</summary>
    public static void Paint(SKCanvas canvas, Action<SKCanvas> thing)
    {
        // The scale stays on the canvas after the return, so a caller that paints more must save
        // before and restore after. A point at 98 lands at about 90, which leaves some 10 units
        // for ink that spreads beyond the path.
        canvas.Scale(0.92f);
        thing(canvas);
    }

    /// <summary>The upper half of a mouth: a row of teeth that points down.</summary>
    static void Jaw(SKCanvas canvas)
    {
        var gum = Shapes.Path("M-96 22 C-84 -46 -44 -70 0 -70 C44 -70 84 -46 96 22 C70 -14 38 -26 0 -26 C-38 -26 -70 -14 -96 22 Z");
        using var teeth = new SKPathBuilder();
        // Each tooth is its middle x, the y of its root, half its width and its length. The tip is
        // drawn towards the middle by 6 percent of x: the tooth at 80 ends at 75.2, the one at -56
        // at -52.64. The numbers are formatted invariantly, since a decimal comma would spoil the
        // path string.
        foreach (var (x, y, wide, high) in new[] { (-80f, -14f, 12f, 42f), (-56f, -30f, 14f, 88f), (-30f, -36f, 12f, 50f), (-10f, -38f, 10f, 40f), (10f, -38f, 10f, 40f), (30f, -36f, 12f, 50f), (56f, -30f, 14f, 88f), (80f, -14f, 12f, 42f) })
            teeth.AddPath(Shapes.Path(FormattableString.Invariant($"M{x - wide} {y} C{x - wide * 0.7f} {y + high * 0.5f} {x - wide * 0.3f} {y + high * 0.8f} {x - x * 0.06f} {y + high} C{x + wide * 0.4f} {y + high * 0.8f} {x + wide * 0.8f} {y + high * 0.5f} {x + wide} {y} Z")));
        using var row = teeth.Detach();
        // Both contours go down before either filling, so no ink is left between gum and teeth.
        // The gum comes last because it has to hide the flat roots: in the middle they start at
        // -38, while its lower edge lies at -26.
        Brush.Line(canvas, row, Ink, 12);
        Brush.Line(canvas, gum, Ink, 12);
        Brush.Cel(canvas, row, Bone, 9);
        Brush.Cel(canvas, gum, new("#b8c8ff", "#6f86e0", "#4456b4"), 12, 4);
    }

    /// <summary>A fist that strikes to the left.</summary>
    static void Fist(SKCanvas canvas)
    {
        // The forearm comes first, since the hand reaches to x = 46 and covers the wrist, which
        // begins at 34.
        Brush.Cel(canvas, Shapes.Path("M34 -34 L92 -42 C98 -16 98 18 92 44 L34 38 Z"), Steel, 14, 4, 8, Ink);
        Brush.Cel(canvas, Shapes.Block(-66, -62, 112, 122, 34), Steel, 18, 6, 8, Ink);
        // The fingers are 33 high but only 30 apart, so each laps 3 units over the one above and
        // no gap opens between them.
        for (var i = 0; i < 4; i++)
            Brush.Cel(canvas, Shapes.Block(-88, -64 + i * 30, 60, 33, 15), Steel, 8, 4, 6, Ink);
        // The thumb lies across hand and fingers and so has to come after them.
        Brush.Cel(canvas, Shapes.Path("M-30 8 C-6 -8 26 -4 30 16 C32 34 8 40 -20 34 C-40 30 -44 18 -30 8 Z"), Steel, 8, 4, 6, Ink);
    }

    /// <summary>A shield with a star, whose rim shines.</summary>
    static void Shield(SKCanvas canvas)
    {
        const string outline = "M0 -92 C26 -74 54 -68 78 -68 C82 -4 58 62 0 94 C-58 62 -82 -4 -78 -68 C-54 -68 -26 -74 0 -92 Z";
        Brush.Cel(canvas, Shapes.Path(outline), new("#ffffff", "#9fd4ff", "#5a8ae0"), 0, 0, 8, Ink);
        canvas.Save();
        // The same outline at 0.8 leaves a rim of the pale one beneath: at the top the edge moves
        // from 92 to 73.6. Ink shrinks along with it, from 5 to 4. The star needs the full scale
        // again, hence the restore before it.
        canvas.Scale(0.8f);
        Brush.Cel(canvas, Shapes.Path(outline), new("#6f9cf0", "#3f62c8", "#2a3f9a"), 20, 6, 5, Ink);
        canvas.Restore();
        Brush.Line(canvas, Sky.Star(0, -6, 48, 0.3f), Ink, 8);
        Brush.Fill(canvas, Sky.Star(0, -6, 48, 0.3f), SKColor.Parse("#ffe48a"));
        Brush.Fill(canvas, Sky.Star(0, -6, 28, 0.3f), SKColors.White);
    }

    /// <summary>The air itself is broken, and something shines through.</summary>
    static void Rift(SKCanvas canvas)
    {
        // The four bursts differ only in size and colour and are painted from the largest to the
        // smallest, so each leaves a band of the one before. The second number goes from 98 over
        // 88.2 and 76.4 down to 60.8.
        foreach (var (grow, colour) in new[] { (1f, "#f0dcff"), (0.9f, "#a860ff"), (0.78f, "#3a1670"), (0.62f, "#0d0618") })
            Brush.Fill(canvas, Strokes.Burst(40 * grow, 98 * grow, 11, 8), SKColor.Parse(colour));
        // The fixed seed gives the stars the same sizes at each painting.
        var chance = new Random(4);
        for (var i = 0; i < 14; i++)
        {
            // A step of 2.4 radians is close to the golden angle, and the square root below spaces
            // the distances so that the stars spread evenly over a disc. The first sits in the
            // middle, the last at about 42, well within the dark part.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = 44 * MathF.Sqrt(i / 14f);
            Brush.Fill(canvas, Sky.Star(cos * far, sin * far, 3 + chance.NextSingle() * 5, 0.3f), SKColor.Parse(i % 3 == 0 ? "#ffffff" : "#c89aff"));
        }
    }

    /// <summary>An eye without a face.</summary>
    static void Eye(SKCanvas canvas)
    {
        var lids = Shapes.Path("M-96 0 C-60 -58 60 -58 96 0 C60 58 -60 58 -96 0 Z");
        // This line is 22 wide and the ink that follows is 9, so a violet seam of about 6.5 units
        // remains around the lids.
        Brush.Line(canvas, lids, SKColor.Parse("#8a44e8"), 22);
        Brush.Cel(canvas, lids, new("#ffffff", "#f0e4ff", "#b090e0"), 10, 0, 9, SKColor.Parse("#1c0f3c"));
        // Nothing clips the iris. Its radius of 41 fits only because the lids open to 43.5 at the
        // middle, so a larger iris or narrower lids would let it run over the edge.
        Brush.Cel(canvas, Shapes.Oval(0, 0, 41, 41), new("#ff8ad0", "#c83a9a", "#7a1a70"), 12, 5, 6, SKColor.Parse("#1c0f3c"));
        Brush.Fill(canvas, Shapes.Oval(0, 0, 11, 34), SKColor.Parse("#1c0f3c"));
        Brush.Fill(canvas, Shapes.Oval(-14, -17, 9, 7), SKColors.White);
    }

    /// <summary>
    /// Paints one half for x above zero and mirrors it for the other. The lower wing comes before
    /// the upper one, which overlaps it.
    /// </summary>
    static void Butterfly(SKCanvas canvas)
    {
        foreach (var side in new[] { -1f, 1 })
        {
            canvas.Save();
            // Scaling by -1 turns the left half over. Without the save and restore the second pass
            // would multiply 1 by that -1 and paint the left side again.
            canvas.Scale(side, 1);
            Brush.Cel(canvas, Shapes.Path("M4 8 C30 6 66 22 62 56 C58 84 24 80 4 34 Z"), new("#ffe0ff", "#e88af0", "#a84ac8"), 10, 5, 7, Ink);
            Brush.Cel(canvas, Shapes.Path("M4 6 C8 -50 52 -88 84 -72 C104 -58 88 2 44 16 C26 20 10 16 4 6 Z"), new("#ffffff", "#c89aff", "#8a5ae0"), 14, 6, 7, Ink);
            Brush.Fill(canvas, Shapes.Oval(60, -42, 15, 13), SKColors.White.WithAlpha(200));
            Brush.Line(canvas, Shapes.Path("M2 -20 Q8 -52 26 -62"), Ink, 5);
            canvas.Restore();
        }
        // The wings start 4 units from the middle, and the body, 8 units to each side, closes the
        // gap between them.
        Brush.Fill(canvas, Shapes.Oval(0, 10, 8, 34), Ink);
    }

    /// <summary>
    /// Mirrors a wing and an ear to both sides, then lays the body over their roots. Eyes and fangs
    /// come last, on top of the body.
    /// </summary>
    static void Bat(SKCanvas canvas)
    {
        foreach (var side in new[] { -1f, 1 })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            Brush.Cel(canvas, Shapes.Path("M12 -4 C30 -48 66 -56 98 -38 C84 -26 84 -8 88 10 C72 0 62 6 58 22 C46 8 34 12 28 28 C22 14 16 12 10 14 Z"), Fur, 12, 4, 7, Ink);
            Brush.Cel(canvas, Shapes.Path("M4 -24 L20 -58 L28 -18 Z"), Fur, 4, 0, 6, Ink);
            canvas.Restore();
        }
        Brush.Cel(canvas, Shapes.Oval(0, 4, 28, 32), Fur, 12, 4, 7, Ink);
        foreach (var x in new[] { -11f, 11 })
            Brush.Fill(canvas, Shapes.Oval(x, -2, 6, 8), SKColor.Parse("#ffe04a"));
        Brush.Fill(canvas, Shapes.Through(-12, 16, -5, 30, 0, 16), SKColors.White);
        Brush.Fill(canvas, Shapes.Through(0, 16, 5, 30, 12, 16), SKColors.White);
    }

    /// <summary>A round bomb whose fuse burns.</summary>
    static void Bomb(SKCanvas canvas)
    {
        // The fuse is one path drawn twice, 13 wide in ink and 6 wide in colour, which leaves a
        // contour of 3.5 on each side. It precedes the cap, which hides its lower end.
        Brush.Line(canvas, Shapes.Path("M34 -46 C46 -74 66 -62 74 -82"), Ink, 13);
        Brush.Line(canvas, Shapes.Path("M34 -46 C46 -74 66 -62 74 -82"), SKColor.Parse("#e8c890"), 6);
        Brush.Cel(canvas, Shapes.Oval(-6, 18, 74, 74), new("#7a86c0", "#3a4274", "#20264e"), 20, 7, 8, SKColor.Parse("#10122c"));
        canvas.Save();
        canvas.Translate(30, -44);
        // The cap sits up and to the right of the ball's centre, in a direction some 30 degrees
        // from the vertical, so this turn makes it stand straight on the surface.
        canvas.RotateDegrees(32);
        // Tone.Steel is a member of Tone, not the Steel declared in this class.
        Brush.Cel(canvas, Shapes.Block(-20, -13, 40, 26, 5), Tone.Steel, 7, 3, 7, SKColor.Parse("#10122c"));
        canvas.Restore();
        Brush.Fill(canvas, Shapes.Oval(-34, -12, 15, 10), SKColors.White.WithAlpha(230));
        Brush.Fill(canvas, Sky.Star(76, -82, 20, 0.4f), SKColor.Parse("#ff8a24"));
        Brush.Fill(canvas, Sky.Star(76, -82, 12, 0.4f), SKColor.Parse("#fff6b8"));
    }

    /// <summary>A ball for children, in coloured stripes.</summary>
    static void Ball(SKCanvas canvas)
    {
        var body = Shapes.Oval(0, 0, 88, 88);
        Brush.Cel(canvas, body, new("#ffffff", "#fff4e0", "#d8c0c8"), 18, 6, 8, Ink);
        Brush.Inside(canvas, body, () =>
        {
            // One stripe is painted three times, 120 degrees apart, and the white body shows
            // between them. It runs out to x = 100, past the radius of 88, and relies on the clip
            // to be cut off round.
            foreach (var (start, colour) in new[] { (-90f, "#ee6a56"), (30f, "#f0b64a"), (150f, "#2fa8a0") })
            {
                canvas.Save();
                canvas.RotateDegrees(start);
                Brush.Fill(canvas, Shapes.Path("M10 0 C40 -34 70 -38 100 -30 L100 34 C70 20 40 14 10 0 Z"), SKColor.Parse(colour));
                canvas.Restore();
            }
        });
        // The stripes reach the edge of the body, so the contour is drawn once more on top of
        // them. The white button after it covers the place where they meet.
        Brush.Line(canvas, body, Ink, 6);
        Brush.Fill(canvas, Shapes.Oval(0, 0, 13, 13), SKColors.White);
        Brush.Fill(canvas, Shapes.Oval(-38, -44, 15, 10), SKColors.White.WithAlpha(220));
    }

    /// <summary>An open umbrella.</summary>
    static void Umbrella(SKCanvas canvas)
    {
        Brush.Line(canvas, Shapes.Path("M0 -40 V70 C0 92 28 92 28 72"), Ink, 13);
        Brush.Line(canvas, Shapes.Path("M0 -40 V70 C0 92 28 92 28 72"), SKColor.Parse("#e8c890"), 6);
        var roof = Shapes.Path("M-96 12 C-92 -52 -50 -84 0 -88 C50 -84 92 -52 96 12 C84 -4 62 -4 50 12 C38 -4 12 -4 0 12 C-12 -4 -38 -4 -50 12 C-62 -4 -84 -4 -96 12 Z");
        Brush.Cel(canvas, roof, new("#ffb0a0", "#ee6a56", "#b03a48"), 16, 6, 8, Ink);
        // The roof has four panels, from -96 over -50, 0 and 50 to 96, and the second and fourth
        // are lightened. Their lower edges repeat the curves of the roof, so a change to its hem
        // has to be made here too. At an alpha of 150 the shading beneath still shows.
        Brush.Inside(canvas, roof, () => Brush.Fill(canvas, Shapes.Path("M0 -88 C-44 -60 -50 -20 -50 12 C-38 -4 -12 -4 0 12 Z M0 -88 C44 -60 50 -20 50 12 C62 -4 84 -4 96 12 C92 -52 50 -84 0 -88 Z"), SKColors.White.WithAlpha(150)));
        Brush.Line(canvas, Shapes.Path("M0 -88 V-98"), Ink, 7);
    }

    /// <summary>A slate that claps when a scene begins.</summary>
    static void Slate(SKCanvas canvas)
    {
        Brush.Cel(canvas, Shapes.Block(-86, -28, 172, 116, 8), new("#5a6aa8", "#35427a", "#232b4d"), 12, 4, 8, SKColor.Parse("#10122c"));
        // The lower bar lies flat on the board and the upper one is open by 13 degrees.
        foreach (var (turn, y) in new[] { (0f, -42f), (-13f, -66f) })
        {
            canvas.Save();
            // Moving before turning puts the hinge at the left end of the bar, where its own x is
            // zero. The right end, 170 units away, therefore rises by about 38.
            canvas.Translate(-84, y);
            canvas.RotateDegrees(turn);
            var bar = Shapes.Block(0, -11, 170, 24, 4);
            Brush.Cel(canvas, bar, new("#ffffff", "#fbf3e2", "#c8c0c8"), 4, 0, 8, SKColor.Parse("#10122c"));
            Brush.Inside(canvas, bar, () =>
            {
                // Stripes start at 8, 52, 96 and 140. Each is 22 wide at a distance of 44, so dark
                // and light are equal. The lower end of the first reaches back to -4, and the clip
                // trims it.
                for (var x = 8; x < 170; x += 44)
                    Brush.Fill(canvas, Shapes.Through(x, -11, x + 22, -11, x + 10, 13, x - 12, 13), SKColor.Parse("#232b4d"));
            });
            canvas.Restore();
        }
        Brush.Line(canvas, Shapes.Path("M-68 8 H68 M-68 38 H68 M0 38 V78"), Colours.Hex("#fbf3e2", 0.7f), 4);
    }

    /// <summary>A firework at its widest. It is white, to be coloured.</summary>
    static void Firework(SKCanvas canvas)
    {
        // The long outer rays come first, then a shorter inner ring, each given by its count,
        // start, end and half width.
        foreach (var (rays, from, to, wide) in new[] { (16, 34f, 92f, 7f), (12, 14f, 56f, 6f) })
            for (var i = 0; i < rays; i++)
            {
                // The inner ring is turned by half a step, or 15 degrees, so that its rays do not
                // line up with the outer ones. It is known by its count of 12, so a new count in
                // the table needs the same number here.
                var (sin, cos) = MathF.SinCos((i + (rays == 12 ? 0.5f : 0)) * MathF.Tau / rays);
                // Turns a distance along the ray and one across it into a point. The factor of
                // 0.96 presses the ring slightly flat: the first outer ray ends at y = 88.3
                // instead of 92.
                SKPoint At(float far, float aside) => new(sin * far + cos * aside, cos * far * 0.96f - sin * aside);
                // A ray starts as a point, is widest near its end and closes 3 units further out,
                // where the dot painted next covers the blunt end.
                Brush.Fill(canvas, Shapes.Polygon(At(from, 0), At(to, wide), At(to + 3, 0), At(to, -wide)), SKColors.White.WithAlpha(235));
                var tip = At(to, 0);
                Brush.Fill(canvas, Shapes.Oval(tip.X, tip.Y, wide * 1.1f, wide * 1.1f), SKColors.White);
            }
        Brush.Glow(canvas, new(0, 0), 30, SKColors.White);
    }

    /// <summary>What grows on somebody who has sat long enough. It stands on its lower end.</summary>
    static void Sprout(SKCanvas canvas)
    {
        // Ink first and green over it leaves a contour of 6 on each side. The leaves follow,
        // because they both grow from the origin and hide the top of the stalk.
        foreach (var (colour, width) in new[] { (Ink, 22f), (SKColor.Parse("#62b84c"), 10f) })
            Brush.Line(canvas, Shapes.Path("M0 94 C-6 60 6 30 0 -4"), colour, width);
        Tone leaf = new("#d8f88a", "#7ad05a", "#2f8a50");
        Brush.Cel(canvas, Shapes.Path("M0 0 C-14 -54 -60 -72 -96 -54 C-88 -10 -44 16 0 0 Z"), leaf, 12, 5, 8, Ink);
        Brush.Cel(canvas, Shapes.Path("M0 0 C8 -46 46 -74 92 -66 C92 -22 50 14 0 0 Z"), leaf, 12, 5, 8, Ink);
        Brush.Line(canvas, Shapes.Path("M-12 -8 C-34 -28 -54 -40 -76 -44 M12 -8 C30 -28 50 -46 74 -52"), SKColor.Parse("#2f8a50"), 5);
    }

    /// <summary>A weapon that flies by itself, its point to the left.</summary>
    static void Weapon(SKCanvas canvas, string blade, string shaft, string fitting)
    {
        // The shaft is painted first although it is the second argument. The fitting has to come
        // last, since it hides the joint: the spear's blade and shaft meet at -34, under a fitting
        // from -38 to -24.
        Brush.Cel(canvas, Shapes.Path(shaft), Tone.Leather, 4, 2, 8, Ink);
        Brush.Cel(canvas, Shapes.Path(blade), Steel, 10, 5, 8, Ink);
        Brush.Cel(canvas, Shapes.Path(fitting), Tone.Gold, 5, 3, 7, Ink);
    }
}
