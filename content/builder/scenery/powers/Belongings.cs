/*
 * Draws one object per public method, from fixed path data around the origin and mostly within a
 * hundred units of it. The methods take no position or size, so both come from the transform the
 * canvas already has. Pieces go down from back to front, and the order matters: later ones hide
 * the loose ends of earlier ones. Lines get their outline by being drawn twice, first wide in ink
 * and then narrower in colour. The methods don't call each other and share nothing but the
 * constant colours; a few take a flag or number that picks a variant.
 */
using static Builder.Scenery.Contoured;

namespace Builder.Scenery;

/// <summary>What heroes have at home or at work, and what their commands make of it: larger, or more of it.</summary>
static class Belongings
{
    /// <summary>
    /// Face colours the sheep's head, ear and legs but also the underside of the stamp, so a change
    /// to it shows in both drawings.
    /// </summary>
    static readonly Tone Wool = new("#ffffff", "#fbf0e4", "#cfc0d8"), Face = new("#7a6a8c", "#4c4064", "#332a4c"), Cocoa = new("#c88a5c", "#8a4e30", "#5c2e22");
    /// <summary>
    /// One flat red serves the whole postmark, since a print has neither shading nor an ink
    /// outline.
    /// </summary>
    static readonly SKColor Wax = SKColor.Parse("#e8402c");

    /// <summary>A sheep in the middle of its leap, with its eyes closed. It leaps to the left.</summary>
    public static void Sheep(SKCanvas canvas)
    {
        // Legs come before the wool, which hides their upper ends. Each takes ink 19 wide and then
        // colour 11 wide, so 4 of ink stay on either side.
        foreach (var leg in new[] { "M-40 36 L-70 62", "M-24 42 L-44 76", "M34 42 L62 72", "M50 34 L82 56" })
        {
            Brush.Line(canvas, Shapes.Path(leg), Ink, 19);
            Brush.Line(canvas, Shapes.Path(leg), Face.Flat, 11);
        }
        Puffs.Crown(canvas, [(72, -8, 15, 14), (-30, 2, 38, 36), (36, 4, 40, 36), (2, -14, 44, 38), (4, 18, 46, 30)], Wool, 8, 5, 5, Ink);
        Cel(canvas, "M-50 -28 C-34 -40 -22 -32 -26 -20 C-34 -14 -44 -16 -50 -28 Z", Face, 4, 2, 4);
        Ball(canvas, -66, -14, 25, 22, Face, 7, 3, 5);
        // The tuft follows the head because it has to lie over the forehead; drawn with the rest
        // of the wool, it would vanish behind the head.
        Puffs.Crown(canvas, [(-58, -36, 19, 12)], Wool, 7, 3, 4, Ink);
        // Closed lids are arcs that hang down, as y grows downwards. The first runs from -84 to
        // -74, and its control point 7 lower makes it sag by half of that, 3.5.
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
        // A small envelope marks the stamp as the post's: a cream sheet from 30 to 54, within the
        // red body that spans 20 to 64, and a flap line that dips to 46.
        Brush.Fill(canvas, Shapes.Path("M-24 30 H24 V54 H-24 Z"), Cream.Flat);
        Brush.Line(canvas, Shapes.Path("M-24 31 L0 46 L24 31"), Lacquer.Shade, 4);
    }

    /// <summary>What the stamp leaves: a ring with a letter in it, and waves that make the rest worthless.</summary>
    public static void Postmark(SKCanvas canvas)
    {
        Brush.Line(canvas, Shapes.Oval(0, 0, 90, 90), Wax, 12);
        Brush.Line(canvas, Shapes.Oval(0, 0, 68, 68), Wax, 6);
        // Twelve stars stand 30 degrees apart at radius 79, halfway between the rings at 90 and
        // 68. Star 0 is at (79, 0) on the right, and star 3 at (0, 79) below, since y grows
        // downwards.
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            Brush.Fill(canvas, Sky.Star(cos * 79, sin * 79, 7, 0.4f), Wax);
        }
        Brush.Line(canvas, Shapes.Path("M-40 -24 H40 V30 H-40 Z M-40 -22 L0 10 L40 -22"), Wax, 9);
        // Each t mirrors the control point before it, so the single q makes four half waves that
        // go up and down in turn. They are 25 wide each and run from -50 to 50.
        Brush.Line(canvas, Shapes.Path("M-50 48 q12 -10 25 0 t25 0 t25 0 t25 0"), Wax, 6);
    }

    /// <summary>A mug of cocoa, full to the rim, with something sweet on top.</summary>
    public static void Mug(SKCanvas canvas)
    {
        // Steam rises from y -58 to -92 in three wisps, 28 apart. Invariant formatting keeps a
        // culture's decimal comma or its own minus sign out of the path data, where it could not
        // be read as a number; the other interpolated paths need it for the same reason.
        foreach (var x in new[] { -34f, -6, 22 })
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x} -58 c-12 -12 12 -18 0 -34")), SKColors.White.WithAlpha(200), 7);
        // The handle is drawn before the body, which covers both its ends. 24 of ink under 14 of
        // cream leaves 5 on either side, the same as the body's own outline.
        Brush.Line(canvas, Shapes.Path("M44 -14 C92 -22 90 42 40 38"), Ink, 24);
        Brush.Line(canvas, Shapes.Path("M44 -14 C92 -22 90 42 40 38"), Cream.Flat, 14);
        Cel(canvas, "M-62 -34 H50 L42 64 C34 80 -46 80 -54 64 Z", Cream, 14, 5, 5);
        Cel(canvas, "M-58 10 H46 L44 34 H-56 Z", Lacquer, 6, 0, 3);
        // Cream rim and cocoa are two flat ovals, 56 by 16 and 46 by 11. The smaller sits 2 lower,
        // so the far rim looks broader than the near one.
        Ball(canvas, -6, -34, 56, 16, Cream, 3, 0, 5);
        Ball(canvas, -6, -32, 46, 11, Cocoa, 3, 0, 0);
        foreach (var (x, y) in new[] { (-22f, -38f), (2f, -34f), (14f, -42f) })
            Brush.Cel(canvas, Shapes.Block(x - 10, y - 9, 20, 16, 6), Cream, 4, 0, 3, Ink);
    }

    /// <summary>A radish that has had a good year, with its leaves up.</summary>
    public static void Radish(SKCanvas canvas)
    {
        // The two side leaves mirror each other and the upright one goes over both. The root is
        // drawn afterwards and covers the stalks, which end between y -36 and -42.
        foreach (var leaf in new[] { "M-6 -38 C-34 -50 -62 -58 -70 -84 C-42 -86 -18 -70 -2 -42 Z", "M6 -38 C34 -50 62 -58 70 -84 C42 -86 18 -70 2 -42 Z", "M-10 -36 C-26 -62 -18 -88 0 -98 C18 -88 26 -62 10 -36 Z" })
            Cel(canvas, leaf, new("#c8f07a", "#62b84c", "#2f8048"), 7, 3, 5);
        Cel(canvas, "M-44 -30 C-24 -46 24 -46 44 -30 C58 -2 34 44 12 70 C6 80 6 92 2 98 C-4 92 -4 80 -12 70 C-34 44 -58 -2 -44 -30 Z", new("#ffffff", "#f6f0ee", "#cdbcd4"), 14, 5, 5);
        Brush.Line(canvas, Shapes.Path("M-40 -8 q14 6 26 2 M42 4 q-12 8 -24 4 M-26 26 q10 5 18 2"), SKColor.Parse("#c4b2cc"), 4);
        Brush.Line(canvas, Shapes.Path("M-18 -6 q6 7 12 0 M8 -6 q6 7 12 0 M-4 8 q5 5 10 0"), Ink, 5);
    }

    /// <summary>A parcel on its way down, under a parachute in the post's colours.</summary>
    public static void Parcel(SKCanvas canvas)
    {
        // The cords come first: their lower ends at y 30 disappear under the box, whose top is at
        // 28.
        Brush.Line(canvas, Shapes.Path("M-74 -34 L-30 30 M74 -34 L30 30 M-26 -28 L-12 30 M26 -28 L12 30"), Ink, 5);
        var roof = Shapes.Path("M-82 -32 C-82 -78 -44 -96 0 -96 C44 -96 82 -78 82 -32 C70 -44 40 -44 28 -30 C16 -44 -16 -44 -28 -30 C-40 -44 -70 -44 -82 -32 Z");
        Brush.Cel(canvas, roof, Cream, 10, 4, 5, Ink);
        Brush.Inside(canvas, roof, () => Brush.Fill(canvas, Shapes.Path("M-28 -30 C-26 -70 -14 -92 0 -96 C14 -92 26 -70 28 -30 C16 -44 -16 -44 -28 -30 Z"), Lacquer.Flat));
        // The red panel inside the roof has covered the inner half of the outline where they
        // touch, so the outline is drawn once more.
        Brush.Line(canvas, roof, Ink, 5);
        Brush.Cel(canvas, Shapes.Block(-38, 28, 76, 64, 6), new("#f0cfa0", "#d0a06a", "#9c6c48"), 9, 4, 5, Ink);
        // Both ribbons stop 2 short of the box's edges (-38 to 38 and 28 to 92), which keeps its
        // ink outline from being painted over along the middle.
        Brush.Fill(canvas, Shapes.Path("M-6 30 H6 V90 H-6 Z M-36 54 H36 V64 H-36 Z"), Lacquer.Flat);
        Brush.Fill(canvas, Shapes.Block(12, 68, 20, 16, 2), Cream.Flat);
    }

    /// <summary>A rowing boat with a flag: seen from its side, it is a fleet.</summary>
    public static void Boat(SKCanvas canvas, bool isArmed)
    {
        // An unarmed boat gets an empty list, so the loop does nothing and the rest of the drawing
        // is the same for both. Guns come before the hull, which hides their lower ends.
        foreach (var x in isArmed ? new[] { -56f, -12, 32 } : [])
        {
            // For x -56 the barrel runs from (-44, 16) up to (-76, -36), so the guns lean to the
            // left.
            var barrel = Shapes.Path(FormattableString.Invariant($"M{x + 12} 16 L{x - 20} -36"));
            Brush.Line(canvas, barrel, Ink, 27);
            Brush.Line(canvas, barrel, SKColor.Parse("#6a74a8"), 17);
            // The gold band lies square across the muzzle: it goes 26 right and 16 up where the
            // barrel goes 32 left and 52 up. Change one slope and the other must follow.
            foreach (var (colour, width) in new[] { (Ink, 17f), (Tone.Gold.Flat, 9) })
                Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x - 36} -32 L{x - 10} -48")), colour, width);
        }
        Brush.Line(canvas, Shapes.Path("M64 16 V-84"), Ink, 11);
        Brush.Line(canvas, Shapes.Path("M64 16 V-84"), Tone.Wood.Light, 5);
        Cel(canvas, "M66 -82 C78 -90 86 -74 98 -80 V-50 C86 -44 78 -60 66 -52 Z", Lacquer, 4, 2, 4);
        Brush.Fill(canvas, Sky.Star(82, -66, 9, 0.4f), SKColors.White);
        Cel(canvas, "M-98 2 C-60 16 60 16 96 -4 C94 34 66 58 40 60 H-48 C-76 56 -94 32 -98 2 Z", Tone.Wood, 12, 5, 5);
        Cel(canvas, "M-98 0 C-60 14 60 14 96 -6 L96 6 C60 26 -60 26 -97 12 Z", Tone.Gold, 3, 2, 4);
        Brush.Line(canvas, Shapes.Path("M-88 32 C-50 42 50 42 86 26"), Tone.Wood.Shade, 4);
        // The oar is drawn after the hull because it hangs over the near side, and its blade comes
        // after the shaft to cover the lower end.
        Brush.Line(canvas, Shapes.Path("M-4 12 L-46 84"), Ink, 12);
        Brush.Line(canvas, Shapes.Path("M-4 12 L-46 84"), Tone.Wood.Light, 6);
        Cel(canvas, "M-40 64 L-28 70 L-48 98 L-62 90 Z", Tone.Wood, 4, 2, 4);
    }

    /// <summary>A lunch box, open: rice with a plum, and what goes with it.</summary>
    public static void Lunch(SKCanvas canvas, bool isFull)
    {
        Brush.Cel(canvas, Shapes.Block(-96, -44, 192, 108, 22), new("#ff8a6a", "#c8323c", "#7a1a30"), 16, 5, 8, Ink);
        // One shape serves as floor, as limit for the food and as the last outline, so the three
        // can't drift apart.
        var inside = Shapes.Block(-84, -36, 168, 66, 14);
        Brush.Fill(canvas, inside, SKColor.Parse("#3a1226"));
        Brush.Inside(canvas, inside, () =>
        {
            // This return leaves just the lambda. The outline after it is still drawn, so an empty
            // box keeps its inner edge around three leftover grains.
            if (!isFull)
            {
                Brush.Fill(canvas, Shapes.Ovals([(-40, 16, 7, 4), (-22, 4, 5, 3), (34, 14, 6, 4)]), SKColors.White);
                return;
            }
            Brush.Cel(canvas, Shapes.Ovals([(-58, 0, 30, 28), (-28, 4, 30, 28), (-44, 16, 40, 20)]), new("#ffffff", "#f6f2ff", "#c8c4e0"), 8, 0);
            Brush.Cel(canvas, Shapes.Oval(-42, -4, 13, 12), new("#ff9a9a", "#e0405a", "#9a1e40"), 4, 2, 4, Ink);
            // The leaf parts the rice from the rest. It has to follow the rice, whose right side
            // reaches under it.
            Brush.Cel(canvas, Shapes.Path("M2 -40 C22 -30 22 24 4 40 L-6 36 C6 10 6 -14 -4 -36 Z"), new("#c8f07a", "#62b84c", "#2f8048"), 3, 2, 3, Ink);
            // Two blocks 26 wide, from 19 to 45 and from 49 to 75, with a gap of 4. The piece
            // drawn next overlaps their lower edges.
            foreach (var x in new[] { 32f, 62 })
                Brush.Cel(canvas, Shapes.Block(x - 13, -28, 26, 26, 7), new("#fff6b0", "#ffd04a", "#e0962c"), 4, 2, 4, Ink);
            Brush.Cel(canvas, Shapes.Path("M20 8 C30 -2 66 -2 78 8 L74 34 L64 24 L56 34 L48 24 L40 34 L30 24 L22 32 Z"), new("#ffb09a", "#ee5a48", "#a82a3a"), 4, 2, 4, Ink);
        });
        Brush.Line(canvas, inside, Ink, 5);
    }

    /// <summary>The seventh locker of a lost property office, shut.</summary>
    public static void Locker(SKCanvas canvas)
    {
        // The side goes first: it starts at x 44, while the front drawn over it reaches 46, so no
        // gap opens between them.
        Brush.Cel(canvas, Shapes.Path("M44 -94 L62 -86 V88 L44 96 Z"), new("#7a90b8", "#4a5a88", "#2c3660"), 4, 0, 8, Ink);
        Brush.Cel(canvas, Shapes.Block(-62, -94, 108, 190, 5), new("#c8dcf4", "#86a4d4", "#5570a4"), 12, 5, 8, Ink);
        Brush.Line(canvas, Shapes.Block(-52, -84, 88, 170, 4), SKColor.Parse("#5570a4"), 4);
        // Gives three air slots, at y 46, 57 and 68; the next would be 79 and fails the test.
        for (var y = 46; y < 76; y += 11)
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M-34 {y} H18")), Ink, 5);
        Brush.Cel(canvas, Shapes.Oval(-8, -46, 27, 27), new("#ffffff", "#fff2d8", "#dcc0a8"), 4, 2, 6, Ink);
        Letters.Draw(canvas, "7", -8, -46, 42, SKColor.Parse("#dc4438"), SKTextAlign.Center, Letters.Black);
        // The shackle's ends at y 6 are hidden by the lock's body, which is drawn later and starts
        // at 4.
        Brush.Line(canvas, Shapes.Path("M14 6 V-4 C14 -16 30 -16 30 -4 V6"), Ink, 11);
        Brush.Line(canvas, Shapes.Path("M14 6 V-4 C14 -16 30 -16 30 -4 V6"), SKColor.Parse("#e8e4fc"), 5);
        Brush.Cel(canvas, Shapes.Block(6, 4, 32, 26, 5), Tone.Gold, 5, 2, 6, Ink);
    }

    /// <summary>A wooden tub full of hot water. Who bathes in it stands behind its front.</summary>
    public static void Tub(SKCanvas canvas)
    {
        // The foam is drawn before the wood, so whatever hangs below y -22 is hidden: the first
        // bubble is 12 high either way and would reach -10. A bather has to be painted before this
        // method is called, or they would stand in front of the tub.
        foreach (var (x, y, size) in new[] { (-58f, -22f, 15f), (-30f, -30f, 19f), (4f, -27f, 17f), (34f, -31f, 19f), (60f, -22f, 14f) })
            Brush.Cel(canvas, Shapes.Oval(x, y, size, size * 0.8f), new("#ffffff", "#f0faff", "#bcdcf4"), 4, 0, 6, Ink);
        Brush.Cel(canvas, Shapes.Path("M-88 -22 H88 L74 58 C40 70 -40 70 -74 58 Z"), new("#ffd8a0", "#dc9c5a", "#a0643c"), 14, 5, 8, Ink);
        Brush.Line(canvas, Shapes.Path("M-56 -14 L-48 58 M-28 -14 L-24 62 M0 -14 V64 M28 -14 L24 62 M56 -14 L48 58"), SKColor.Parse("#a0643c"), 4);
        // The hoops end on the slanting sides: the wall is 88 from the middle at y -22 and 74 at y
        // 58, which makes about 83.5 at y 4 and 77 at y 40. A new slant needs new ends.
        Brush.Line(canvas, Shapes.Path("M-84 4 C-40 14 40 14 84 4 M-77 40 C-40 52 40 52 77 40"), Ink, 13);
        Brush.Line(canvas, Shapes.Path("M-84 4 C-40 14 40 14 84 4 M-77 40 C-40 52 40 52 77 40"), Tone.Gold.Flat, 6);
    }

    /// <summary>A museum asks its visitors for something.</summary>
    public static void Placard(SKCanvas canvas)
    {
        Brush.Cel(canvas, Shapes.Path("M-7 20 H7 V88 H-7 Z M-34 86 H34 V97 H-34 Z"), Tone.Gold, 3, 2, 7, Ink);
        Brush.Cel(canvas, Shapes.Block(-94, -62, 188, 88, 8), new("#ffffff", "#fff6e6", "#dcc8b4"), 8, 3, 8, Ink);
        // The text is centred on the board, which spans y -62 to 26 and so has its middle at -18.
        Letters.Draw(canvas, "請勿觸摸", 0, -18, 40, SKColor.Parse("#232b4d"), SKTextAlign.Center, Letters.Black);
    }

    /// <summary>A wok from the side, its handle to the right. Who is in it stands behind its front.</summary>
    public static void Wok(SKCanvas canvas)
    {
        // The handle comes first so that the pan covers its root. The rim comes after the pan and
        // hides the pan's straight upper edge at y -8. As with the tub, a figure inside has to be
        // on the canvas before the call.
        Brush.Cel(canvas, Shapes.Path("M58 -6 L96 -26 L99 -14 L66 12 Z"), Tone.Leather, 4, 2, 7, Ink);
        Brush.Cel(canvas, Shapes.Path("M-78 -8 H70 C66 40 34 62 -4 62 C-42 62 -74 40 -78 -8 Z"), new("#8a90b0", "#4a4e70", "#2a2c4a"), 14, 5, 8, Ink);
        Brush.Cel(canvas, Shapes.Block(-84, -14, 160, 12, 6), new("#c0c6e0", "#7a80a4", "#4a4e70"), 3, 2, 6, Ink);
        Brush.Fill(canvas, Shapes.Path("M-56 12 C-48 34 -32 46 -14 50 C-34 50 -54 36 -56 12 Z"), SKColors.White.WithAlpha(110));
    }

    /// <summary>A pillow that has everybody's weight in feathers, and sleeps itself.</summary>
    public static void Pillow(SKCanvas canvas)
    {
        Tone linen = new("#ffffff", "#fff4e8", "#d8c4d8");
        Cel(canvas, "M-94 -46 C-70 -40 -30 -66 0 -62 C34 -66 70 -40 94 -46 C84 -24 90 20 96 50 C70 42 34 66 0 62 C-34 66 -70 42 -96 50 C-88 20 -84 -24 -94 -46 Z", linen, 14, 6, 5);
        // The blue seam repeats the pillow's outline, drawn in by some 20 units. It is separate
        // path data, so reshaping the pillow means reshaping the seam too.
        Brush.Line(canvas, Shapes.Path("M-74 -32 C-50 -32 -26 -48 0 -46 C26 -48 52 -32 74 -32 C68 -12 70 12 76 36 C52 34 26 48 0 46 C-26 48 -52 34 -76 36 C-70 12 -68 -12 -74 -32 Z"), SKColor.Parse("#8ab4ee"), 5);
        foreach (var x in new[] { -26f, 26 })
        {
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x - 11} -6 C{x - 6} 3 {x + 6} 3 {x + 11} -6")), Ink, 5);
            // Multiplying by 1.7 pushes each cheek outwards from its eye, from 26 to 44.2, and the
            // sign of x keeps the two sides even.
            Brush.Fill(canvas, Shapes.Oval(x * 1.7f, 10, 10, 6), SKColor.Parse("#ff9aa8").WithAlpha(170));
        }
        Brush.Fill(canvas, Shapes.Oval(0, 14, 6, 7), SKColor.Parse("#b8485a"));
        // The creases at the corners repeat the third colour of linen as a literal, so the two
        // have to be changed together.
        Brush.Line(canvas, Shapes.Path("M-84 -30 L-70 -24 M84 -30 L70 -24 M-86 34 L-72 26 M86 34 L72 26"), SKColor.Parse("#d8c4d8"), 4);
    }

    /// <summary>What ties two who suit each other: a red thread with a bow in its middle.</summary>
    public static void Thread(SKCanvas canvas)
    {
        // Thread, loops and tails are one path, and its parts meet in the knot at (0, 22). Both
        // strokes take the same constant, so the dark edge, 13 under 7, stays 3 wide throughout.
        const string bow = "M-100 -6 C-70 16 -40 22 0 22 C40 22 70 16 100 -6 M0 22 C-30 -8 -46 6 -34 20 C-28 28 -12 26 0 22 C30 -8 46 6 34 20 C28 28 12 26 0 22 M0 22 C-6 36 -14 44 -22 50 M0 22 C6 36 14 44 22 50";
        Brush.Line(canvas, Shapes.Path(bow), SKColor.Parse("#7a1430"), 13);
        Brush.Line(canvas, Shapes.Path(bow), SKColor.Parse("#ff4a60"), 7);
    }

    /// <summary>A library's last word, with paste on its back.</summary>
    public static void Slip(SKCanvas canvas)
    {
        // The lower edge is cut in points that reach 96 and notches that go up to 84. The red
        // frame ends at 72 and so stays clear of them.
        Brush.Cel(canvas, Shapes.Path("M-44 -96 H44 V84 L30 96 L16 84 L0 96 L-16 84 L-30 96 L-44 84 Z"), new("#fffbe0", "#ffe9a0", "#e0b060"), 8, 4, 8, Ink);
        Brush.Line(canvas, Shapes.Block(-34, -86, 68, 158, 4), SKColor.Parse("#dc4438"), 4);
        // The two characters read downwards. Their middles are 66 apart at a size of 58, which
        // leaves about 8 between them.
        Letters.Draw(canvas, "逾", 0, -42, 58, SKColor.Parse("#dc4438"), SKTextAlign.Center, Letters.Black);
        Letters.Draw(canvas, "期", 0, 24, 58, SKColor.Parse("#dc4438"), SKTextAlign.Center, Letters.Black);
    }

    /// <summary>A bottle of scent that sprays to the left when its ball is pressed. Only what has a colour takes another.</summary>
    public static void Flacon(SKCanvas canvas)
    {
        // Glass goes to just the ball and the scent. The other pieces are white, ink or pale
        // greys, so giving one of them a strong colour would break the rule above.
        Tone glass = new("#e4ffd8", "#7ed860", "#3c9a48"), silver = new("#ffffff", "#d8dcec", "#9298b4");
        // The tube comes first because the ball and the spray head, drawn later, cover its two
        // ends.
        Brush.Line(canvas, Shapes.Path("M6 -50 C40 -74 58 -50 62 -28"), Ink, 15);
        Brush.Line(canvas, Shapes.Path("M6 -50 C40 -74 58 -50 62 -28"), silver.Flat, 7);
        Brush.Cel(canvas, Shapes.Oval(68, -6, 26, 22), glass, 8, 4, 8, Ink);
        Brush.Line(canvas, Shapes.Path("M74 16 L70 36 M80 14 L84 34"), Ink, 5);
        Brush.Cel(canvas, Shapes.Path("M-26 -62 L-52 -68 V-44 L-26 -48 Z M-26 -68 H14 V-40 H-26 Z M-20 -40 H8 V-22 H-20 Z"), silver, 5, 3, 7, Ink);
        Brush.Cel(canvas, Shapes.Path("M-20 -22 H8 C40 -14 56 14 50 46 C46 76 24 94 -6 94 C-36 94 -58 76 -62 46 C-68 14 -52 -14 -20 -22 Z"), new("#ffffff", "#f0f4ff", "#c4c8e4"), 12, 5, 8, Ink);
        Brush.Cel(canvas, Shapes.Path("M-56 22 C-36 10 -22 32 -6 22 C12 12 26 30 44 20 C50 62 34 86 -6 86 C-46 86 -62 62 -56 22 Z"), glass, 10, 0);
        Brush.Fill(canvas, Shapes.Path("M-44 6 C-40 -6 -34 -10 -26 -12 C-34 0 -38 10 -40 26 Z"), SKColors.White);
    }

    /// <summary>One of a dentist's instruments, its business end to the left: mirror, probe or drill.</summary>
    public static void Instrument(SKCanvas canvas, int which)
    {
        Tone steel = new("#ffffff", "#ccd6f0", "#7a88b4");
        // 2 is the drill, a drawing of its own that returns early. The others share the slim
        // handle below: 0 adds the mirror, and any other number, not just 1, ends as the probe.
        if (which == 2)
        {
            Brush.Cel(canvas, Shapes.Path("M-98 0 L-70 -8 L-62 8 Z M-74 -13 H-40 V13 H-74 Z"), Tone.Gold, 4, 2, 7, Ink);
            Brush.Cel(canvas, Shapes.Path("M-44 -20 H30 C52 -18 60 -12 96 -12 V12 C60 12 52 18 30 20 H-44 Z"), steel, 10, 4, 7, Ink);
            Brush.Line(canvas, Shapes.Path("M-28 -20 V20 M-12 -20 V20"), SKColor.Parse("#dc4438"), 6);
            return;
        }
        Brush.Cel(canvas, Shapes.Path("M-40 -4 L10 -9 H98 V9 H10 L-40 4 Z"), steel, 5, 2, 7, Ink);
        Brush.Line(canvas, Shapes.Path("M26 -9 V9 M40 -9 V9 M54 -9 V9"), Ink, 3);
        if (which == 0)
        {
            // The glass is 10 smaller than its steel disc either way, and what is left of the disc
            // is the frame.
            Brush.Cel(canvas, Shapes.Oval(-66, 0, 31, 29), steel, 5, 3, 7, Ink);
            Brush.Cel(canvas, Shapes.Oval(-66, 0, 21, 19), new("#ffffff", "#a8e4ff", "#5aa8e0"), 7, 4);
            return;
        }
        // The hook starts at -38, just inside the handle's tip at -40, so the two join. 14 of ink
        // under 6 of steel leaves 4 on either side.
        foreach (var (width, colour) in new[] { (14f, Ink), (6f, steel.Flat) })
            Brush.Line(canvas, Shapes.Path("M-38 0 H-62 C-84 0 -92 -12 -86 -34"), colour, width);
    }

    /// <summary>A sign that asks for the way, on a post that can be carried along.</summary>
    public static void GiveWay(SKCanvas canvas)
    {
        // The post starts at y 20, well behind the sign, whose rounded tip ends near 67; drawn
        // later, it would cut through the red and white.
        Brush.Cel(canvas, Shapes.Block(-7, 20, 14, 78, 4), new("#ffffff", "#c4cce4", "#7a88b4"), 5, 0, 7, Ink);
        Brush.Cel(canvas, Shapes.Path("M-82 -96 H82 C98 -96 102 -84 94 -70 L15 60 C8 70 -8 70 -15 60 L-94 -70 C-102 -84 -98 -96 -82 -96 Z"), Lacquer, 8, 4, 8, Ink);
        Brush.Fill(canvas, Shapes.Path("M-62 -78 H62 C68 -78 70 -74 66 -68 L7 30 C4 36 -4 36 -7 30 L-66 -68 C-70 -74 -68 -78 -62 -78 Z"), SKColors.White);
        Letters.Draw(canvas, "讓", 0, -42, 60, SKColor.Parse("#232b4d"), SKTextAlign.Center, Letters.Black);
    }

    /// <summary>A night watch's lantern, as bright as can be.</summary>
    public static void Lantern(SKCanvas canvas)
    {
        Brush.Line(canvas, Shapes.Path("M-46 -34 C-66 -112 66 -112 46 -34"), Ink, 13);
        Brush.Line(canvas, Shapes.Path("M-46 -34 C-66 -112 66 -112 46 -34"), Tone.Gold.Flat, 6);
        Ball(canvas, 0, 8, 54, 50, new("#fffbe0", "#ffe48a", "#ffb84a"), 10, 5, 5);
        Ball(canvas, 0, 16, 21, 27, new("#ffffff", "#fff6c8", "#ffd050"), 4, 0, 0);
        // The ribs lie over both the paper and the glow. They run from y -38 to 54, and the gold
        // cap and foot are drawn afterwards to cover those ends.
        Brush.Line(canvas, Shapes.Path("M-24 -38 C-34 -10 -34 26 -24 54 M24 -38 C34 -10 34 26 24 54 M-54 8 C-30 20 30 20 54 8"), Ink, 5);
        Cel(canvas, "M-44 -34 C-40 -58 -20 -66 -12 -78 H12 C20 -66 40 -58 44 -34 Z", Tone.Gold, 8, 4, 5);
        Cel(canvas, "M-40 50 H40 L52 84 H-52 Z", Tone.Gold, 8, 4, 5);
    }

    /// <summary>A tap for two opinions. Its mouth is below its middle.</summary>
    public static void Tap(SKCanvas canvas)
    {
        Tone steel = new("#ffffff", "#ccd6f0", "#7a88b4");
        Cel(canvas, "M-16 -98 H16 V-30 H-16 Z", steel, 6, 3, 5);
        Cel(canvas, "M-68 -36 H68 V-2 H30 C30 20 34 34 34 60 H-34 C-34 34 -30 20 -30 -2 H-68 Z", steel, 12, 5, 5);
        Brush.Cel(canvas, Shapes.Block(-42, 56, 84, 18, 6), steel, 5, 2, 5, Ink);
        // Cold is on the left and hot on the right. The word and the colour travel together in one
        // entry, so swapping the sides means exchanging just the two x values.
        foreach (var (x, word, tone) in new[] { (-70f, "冷", new Tone("#c8ecff", "#4a9af0", "#2a5ab4")), (70f, "熱", Lacquer) })
        {
            Brush.Cel(canvas, Shapes.Path(FormattableString.Invariant($"M{x - 8} -58 H{x + 8} V22 H{x - 8} Z M{x - 28} -26 H{x + 28} V-10 H{x - 28} Z")), steel, 4, 2, 5, Ink);
            // The ball sits where the two bars of the handle cross: one spans y -58 to 22 and the
            // other -26 to -10, and both have their middle at -18. It also hides the inked lines
            // of the crossing.
            Ball(canvas, x, -18, 26, 26, tone, 6, 3, 5);
            Letters.Draw(canvas, word, x, -18, 30, SKColors.White, SKTextAlign.Center, Letters.Black);
        }
    }

    /// <summary>What comes from a tap and splashes below, without a colour of its own.</summary>
    public static void Gush(SKCanvas canvas)
    {
        Tone water = new("#ffffff", "#e4e4ec", "#b4b4c4");
        // The splash goes down before the jet, so the water seems to fall into it. Its outline is
        // a grey instead of Ink, in keeping with a drawing that has no colour.
        Puffs.Crown(canvas, [(-62, 74, 26, 18), (62, 74, 26, 18), (-32, 66, 28, 24), (32, 66, 28, 24), (0, 76, 36, 20)], water, 6, 4, 4, SKColor.Parse("#8a8aa0"));
        Cel(canvas, "M-26 -98 H26 C22 -50 30 0 34 74 H-34 C-30 0 -22 -50 -26 -98 Z", water, 10, 4, 0);
        Brush.Line(canvas, Shapes.Path("M-10 -94 C-8 -40 -14 20 -16 66 M8 -94 C8 -50 14 0 14 50"), SKColors.White, 5);
    }

    /// <summary>What somebody says who says a lot; or what is left of it, in stone.</summary>
    public static void Speech(SKCanvas canvas, bool isStone)
    {
        Cel(canvas, "M-62 -70 H62 C86 -70 96 -54 96 -34 V14 C96 36 84 48 62 48 H18 L-8 88 L-14 48 H-62 C-86 48 -96 36 -96 14 V-34 C-96 -54 -86 -70 -62 -70 Z",
            isStone ? new("#d8d4ec", "#9a94b8", "#5c5680") : new("#ffffff", "#fffaf0", "#dccce0"), 10, 5, 6);
        // Stone and speech share the bubble's outline and differ in tone. Stone gets three dots
        // and some cracks and returns here, so no words are written on it.
        if (isStone)
        {
            Brush.Fill(canvas, Shapes.Ovals([(-46, -10, 13, 13), (0, -10, 13, 13), (46, -10, 13, 13)]), Ink);
            Brush.Line(canvas, Shapes.Path("M-88 -30 L-70 -36 L-62 -54 M86 18 L70 14 L60 30 L48 28"), SKColor.Parse("#5c5680"), 5);
            return;
        }
        Letters.Draw(canvas, "嘰哩", -6, -38, 46, SKColor.Parse("#dc4438"), SKTextAlign.Center, Letters.Black);
        Letters.Draw(canvas, "呱啦！", 8, 14, 46, SKColor.Parse("#dc4438"), SKTextAlign.Center, Letters.Black);
    }

    /// <summary>The last lighthouse. It looks over the shoulder of whoever keeps it.</summary>
    public static void Lighthouse(SKCanvas canvas)
    {
        var tower = Shapes.Path("M-24 -44 H24 L38 98 H-38 Z");
        Brush.Cel(canvas, tower, Cream, 12, 5, 4, Ink);
        // The bands are 100 wide, more than the tower anywhere, so that Brush.Inside can trim them
        // to its slanting sides. They cover the inner half of the outline, which is why the tower
        // is outlined again next.
        Brush.Inside(canvas, tower, () => Brush.Fill(canvas, Shapes.Path("M-50 12 H50 V40 H-50 Z M-50 68 H50 V100 H-50 Z"), Lacquer.Flat));
        Brush.Line(canvas, tower, Ink, 4);
        Brush.Cel(canvas, Shapes.Block(-20, -74, 40, 30, 5), new("#ffffff", "#fff2a0", "#ffc850"), 5, 2, 4, Ink);
        Brush.Line(canvas, Shapes.Path("M-7 -74 V-46 M7 -74 V-46"), Ink, 3);
        Cel(canvas, "M-28 -72 C-22 -88 -8 -94 0 -98 C8 -94 22 -88 28 -72 Z", Lacquer, 6, 3);
        Brush.Cel(canvas, Shapes.Block(-34, -48, 68, 10, 4), Tone.Gold, 3, 2, 4, Ink);
        foreach (var x in new[] { -16f, 6 })
        {
            Brush.Cel(canvas, Shapes.Oval(x, -16, 8, 10), new("#ffffff", "#ffffff", "#dcd4ec"), 2, 0, 3, Ink);
            // The pupil sits 3 left of the eye's middle and 2 below it, and that shift alone gives
            // the look its direction.
            Brush.Fill(canvas, Shapes.Oval(x - 3, -14, 4, 5.5f), Ink);
        }
        Brush.Line(canvas, Shapes.Path("M-26 -32 L-10 -28 M14 -28 L0 -30 M-12 2 C-8 -2 0 -2 4 2"), Ink, 4);
    }

    /// <summary>What a lamp shows of the night, to its left.</summary>
    public static void Beam(SKCanvas canvas)
    {
        // Three cones of growing strength lie over each other, and their cover adds up: the outer
        // one alone hides about 27 percent of what is behind it, the three together in the middle
        // about 68. That makes a soft edge without a gradient.
        foreach (var (wide, alpha) in new[] { (44f, 70), (34f, 80), (22f, 90) })
            Brush.Fill(canvas, Shapes.Path(FormattableString.Invariant($"M98 -5 L-76 {-wide} C-104 {-wide} -104 {wide} -76 {wide} L98 5 Z")), SKColor.Parse("#fff0a0").WithAlpha((byte)alpha));
    }
}
