/*
 * Holds the painters of very large pictures, and Sheets, the table that sorts them. A lookup by
 * sheet gives an array of picture names, each with the action that paints it; some actions are
 * methods here, some belong to Belongings, and some are lambdas that fix a flag or a word. A
 * painter works around the origin and lays its shapes from back to front, so a line that is moved
 * changes what covers what. The painters share colours, but no state besides the canvas they are
 * given.
 */
using static Builder.Scenery.Contoured;

namespace Builder.Scenery;

/// <summary>Beings and things as large as a house that a command calls up. They are drawn three times as fine as other powers.</summary>
static class Giants
{
    static readonly Tone Iron = new("#b4bce0", "#6a72a4", "#434a7c"), Night = new("#8a96e0", "#4a54a4", "#2c3270"),
        Cape = new("#7a4ab0", "#3c2060", "#1e0f38"), Skin = new("#a87098", "#5c3a66", "#38224a");

    static readonly SKColor Glow = SKColor.Parse("#ffb02c");

    /// <summary>Their pictures by sheet: what is seen together lies in one.</summary>
    public static readonly Dictionary<string, (string Name, Action<SKCanvas> Paint)[]> Sheets = new()
    {
        ["boiler"] = [("boiler", Boiler)], ["owl"] = [("owl", Owl)], ["count"] = [("count", canvas => Count(canvas, bites: false)), ("count-bites", canvas => Count(canvas, bites: true))],
        ["band"] = [("band", Band), ("conductor", Conductor)], ["salamander"] = [("salamander", Salamander)],
        ["tree"] = [("tree", Tree)], ["book"] = [("book", Book), ("book-shut", ShutBook)], ["dragon"] = [("dragon", Dragon)],
        ["sun"] = [("sun", canvas => Sun(canvas, isHit: false)), ("sun-hit", canvas => Sun(canvas, isHit: true))], ["cries"] = [("caw", canvas => Cry(canvas, "嘎", 108)), ("crack", canvas => Cry(canvas, "喀啦", 70)), ("snort", canvas => Cry(canvas, "呼！", 84)), ("hush", canvas => Cry(canvas, "噓！", 84))], ["horse"] = [("horse", Horse)], ["pillow"] = [("pillow", Belongings.Pillow)],
        ["sheep"] = [("sheep", Belongings.Sheep)], ["stamp"] = [("stamp", Belongings.Stamp), ("postmark", Belongings.Postmark)],
        ["mug"] = [("mug", Belongings.Mug)], ["boat"] = [("boat", canvas => Belongings.Boat(canvas, isArmed: false))], ["broadside"] = [("broadside", canvas => Belongings.Boat(canvas, isArmed: true))],
        ["lantern"] = [("lantern", Belongings.Lantern), ("beam", Belongings.Beam)], ["lighthouse"] = [("lighthouse", Belongings.Lighthouse)],
        ["tap"] = [("tap", Belongings.Tap), ("gush", Belongings.Gush)],
        ["speech"] = [("speech", canvas => Belongings.Speech(canvas, isStone: false)), ("silence", canvas => Belongings.Speech(canvas, isStone: true))],
        ["radish"] = [("radish", Belongings.Radish)], ["parcel"] = [("parcel", Belongings.Parcel)],
    };

    /// <summary>A bathhouse's boiler in a bad mood; its mouth of fire is on the right.</summary>
    static void Boiler(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (-50f, -88f, 10f), (-66f, -82f, 7f) })
            Ball(canvas, x, y, size, size * 0.8f, Cream, 3, 0, 3);
        // Pipe and feet come before the body, which runs from y = -46 to 58 and so hides their
        // inner ends at -30 and 44.
        Cel(canvas, "M-66 -72 H-30 V-30 H-66 Z M-72 -78 H-24 V-66 H-72 Z", Iron);
        Cel(canvas, "M-70 44 H-46 L-42 84 H-78 Z M20 44 H44 L52 84 H16 Z", Iron);
        Brush.Cel(canvas, Shapes.Block(-92, -46, 150, 104, 44), Iron, 14, 5, 5, Ink);
        Cel(canvas, "M-52 -46 H-38 V58 H-52 Z M0 -46 H14 V58 H0 Z", Tone.Gold, 4, 2, 3);
        // Ten rivets in two columns: the first five sit on the left band at x = -45, the rest on
        // the right one at 7. For i = 7 the row is 2, which gives (7, 6).
        for (var i = 0; i < 10; i++)
            Brush.Fill(canvas, Shapes.Oval(i < 5 ? -45 : 7, -36 + i % 5 * 21, 2.6f, 2.6f), Ink);
        Ball(canvas, 52, 6, 40, 54, Iron, 10, 5, 5);
        Ball(canvas, 60, 20, 27, 28, new("#fff6b0", "#ff9a2c", "#e0481c"), 7, 4, 5);
        Ball(canvas, 62, 24, 15, 16, new("#ffffff", "#fff2a0", "#ffd050"), 0, 0, 0);
        Cel(canvas, "M36 8 L43 24 L50 6 Z M54 -4 L62 14 L70 -3 Z M74 2 L79 18 L85 10 Z", Cream, 0, 0, 2.5f);
        foreach (var (x, y) in new[] { (38f, -24f), (70f, -24f) })
        {
            Ball(canvas, x, y, 12, 12, Cream, 3, 0, 4);
            // Invariant writes numbers with a point whatever the machine's culture is. A decimal
            // comma would be read as a separator in path data and bend the stroke, so the other
            // paths built from numbers do the same.
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x} {y} L{x + 6} {y + 5}")), SKColor.Parse("#dc4438"), 4);
        }
        Brush.Line(canvas, Shapes.Path("M24 -44 L50 -34 M84 -44 L60 -34"), Ink, 7);
    }

    /// <summary>A night watch's owl on the wing, with a lantern in its claws.</summary>
    static void Owl(SKCanvas canvas)
    {
        Cel(canvas, "M-44 0 C-52 -34 -64 -66 -94 -84 C-90 -62 -96 -52 -92 -40 C-84 -34 -84 -22 -76 -14 C-66 -6 -56 0 -44 0 Z", Night, 10, 4);
        Cel(canvas, "M20 42 L74 66 L68 78 L46 76 L52 90 L22 78 L2 56 Z", Night, 6, 3);
        Cel(canvas, "M-58 -2 C-26 -16 16 2 34 44 C10 66 -34 52 -54 26 Z", Cream, 10, 4);
        // Nine small feathers in three rows, each row 12 lower and 5 further right than the last.
        // i = 7 is column 1 of row 2 and starts at (-12, 36).
        for (var i = 0; i < 9; i++)
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{-40 + i % 3 * 18 + i / 3 * 5} {12 + i / 3 * 12} l5 6 l5 -6")), SKColor.Parse("#a88a78"), 3);
        Cel(canvas, "M-34 2 C-26 -46 12 -86 88 -94 C82 -80 92 -72 96 -62 C84 -54 90 -42 90 -32 C78 -28 80 -16 76 -8 C64 -8 62 4 56 12 C44 8 38 18 28 22 C6 24 -20 18 -34 2 Z", Night, 14, 5, 5);
        Brush.Line(canvas, Shapes.Path("M-12 4 C12 -8 40 -34 74 -40 M-4 12 C20 6 40 -8 62 -14 M-14 -8 C4 -40 36 -62 72 -70"), SKColor.Parse("#9aa6ee"), 4);
        Cel(canvas, "M-82 -30 L-76 -20 H-50 L-42 -32 C-36 -14 -38 12 -62 12 C-86 12 -88 -12 -82 -30 Z", Night, 5, 3);
        // Cream, yellow and pupil are stacked from large to small. The upper two are moved 1
        // toward the beak and 2 up, so both eyes look ahead.
        Brush.Fill(canvas, Shapes.Ovals([(-69, -6, 10, 11), (-55, -6, 10, 11)]), Cream.Flat);
        Brush.Fill(canvas, Shapes.Ovals([(-68, -8, 5.5f, 6), (-56, -8, 5.5f, 6)]), SKColor.Parse("#ffc020"));
        Brush.Fill(canvas, Shapes.Ovals([(-68, -8, 2.6f, 3.4f), (-56, -8, 2.6f, 3.4f)]), Ink);
        Brush.Fill(canvas, Shapes.Path("M-66 -3 H-58 L-62 7 Z"), SKColor.Parse("#f08a2c"));
        // Claws and handle go before the lantern, so that its lid, which starts at y = 16, closes
        // off the handle. The ball of light then laps over lid and base.
        Brush.Line(canvas, Shapes.Path("M-50 24 L-58 16 M-62 10 V16"), Ink, 4);
        Cel(canvas, "M-74 16 H-50 L-54 22 H-70 Z M-72 40 H-52 V45 H-72 Z", Tone.Gold, 2, 1, 3);
        Ball(canvas, -62, 31, 13, 11, new("#ffffff", "#bff4ff", "#5ac8ff"), 4, 2, 3);
    }

    /// <summary>A vampire who fills the sky and is looking forward to somebody's teeth.</summary>
    static void Count(SKCanvas canvas, bool bites)
    {
        // One half is drawn twice, once mirrored by a scale of -1. Restore has to end each pass:
        // without it the second scale would multiply with the first, -1 times 1, and the right
        // half would land on the left again.
        foreach (var side in new[] { -1f, 1 })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            Cel(canvas, "M10 0 C24 -52 52 -84 98 -92 C88 -70 94 -54 98 -38 C84 -36 80 -22 84 -6 C70 -8 64 6 66 20 C48 10 34 18 26 30 Z", Cape, 12, 4, 4);
            Cel(canvas, "M6 40 C30 24 36 -4 58 -26 C66 10 70 56 84 96 H4 Z", Lacquer, 8, 0, 4);
            Cel(canvas, "M30 40 C48 20 46 -4 58 -26 C74 10 80 56 96 96 H44 C50 74 42 56 30 40 Z", Cape, 8, 3, 4);
            Cel(canvas, "M28 -14 L44 -28 L36 4 Z", Cream, 4, 0, 3);
            canvas.Restore();
        }
        // The open mouth reaches down to y = 46, so the chin drops from 34 to 56 to hold it. The
        // control points of the cheeks follow 14 above it, at 42 instead of 20.
        var chin = bites ? 56 : 34;
        Brush.Cel(canvas, Shapes.Path(FormattableString.Invariant($"M-34 -34 C-38 -4 -32 {chin - 14} 0 {chin} C32 {chin - 14} 38 -4 34 -34 C20 -50 -20 -50 -34 -34 Z")), new("#ffffff", "#e8e4fc", "#b0a4dc"), 8, 3, 4, Ink);
        Cel(canvas, "M-38 -14 C-44 -62 -20 -74 0 -72 C20 -74 44 -62 38 -14 C34 -30 22 -38 14 -38 L0 -22 L-14 -38 C-22 -38 -34 -30 -38 -14 Z", Cape, 6, 3, 4);
        foreach (var side in new[] { -1f, 1 })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            Brush.Fill(canvas, Shapes.Path("M7 -10 L27 -18 C28 -6 14 -2 7 -10 Z"), Ink);
            Brush.Fill(canvas, Shapes.Path("M11 -10 L24 -15 C24 -7 16 -5 11 -10 Z"), SKColor.Parse("#ff3a50"));
            canvas.Restore();
        }
        // This one path is contour, fill and clip, so the three can't drift apart. An open shape
        // that reaches lower also needs a lower chin.
        var mouth = Shapes.Path(bites ? "M-24 4 C-10 10 10 10 24 4 C28 30 14 46 0 46 C-14 46 -28 30 -24 4 Z" : "M-22 8 C-8 14 8 14 22 8 C18 24 -18 24 -22 8 Z");
        Brush.Line(canvas, mouth, Ink, 5);
        Brush.Fill(canvas, mouth, SKColor.Parse("#7a1430"));
        // Teeth and tongue are cut at the edge of the mouth, which lets one drawing serve both
        // faces. The fangs reach y = 28 and the tongue starts at 34, but the smile ends near 20:
        // there the fangs are trimmed and the tongue doesn't show.
        Brush.Inside(canvas, mouth, () =>
        {
            Brush.Fill(canvas, Shapes.Path("M-24 0 H24 V12 L18 10 L14 28 L8 12 H-8 L-14 28 L-18 10 L-24 12 Z"), SKColors.White);
            Brush.Fill(canvas, Shapes.Oval(0, 48, 15, 14), SKColor.Parse("#f0587a"));
        });
    }

    /// <summary>A wedding's band in its gate, below a horn that could wake an island. The horn's mouth is far above the middle.</summary>
    static void Band(SKCanvas canvas)
    {
        Brush.Cel(canvas, Shapes.Block(-88, 62, 176, 34, 4), Lacquer, 6, 3, 4, Ink);
        // Block is given the left edge, so -82 and 68 with a width of 14 make posts from -82 to
        // -68 and from 68 to 82, even about the middle.
        foreach (var x in new[] { -82f, 68 })
            Brush.Cel(canvas, Shapes.Block(x, -58, 14, 122, 3), Lacquer, 4, 2, 4, Ink);
        Cel(canvas, "M-98 -58 C-70 -60 -50 -74 0 -74 C50 -74 70 -60 98 -58 L90 -42 H-90 Z", new("#7ad8c8", "#2f9c90", "#1c6464"), 6, 3);
        foreach (var x in new[] { -58f, 58 })
        {
            // The cord ends at y = -28 and the tassel starts at 0, just where the lantern, 14 high
            // each way around -14, begins and ends.
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x} -42 V-28 M{x} 0 V12")), Tone.Gold.Flat, 4);
            Ball(canvas, x, -14, 16, 14, new("#ffd8a0", "#ff5a40", "#b42430"), 5, 3);
        }
        Cel(canvas, "M-12 -30 H12 L8 34 H-8 Z", Tone.Gold, 5, 3);
        Ball(canvas, 0, -53, 43, 41, Tone.Gold, 8, 5, 5);
        Ball(canvas, 0, -53, 29, 27, new("#c87a3c", "#7a3420", "#4a1a1c"), 6, 0, 3);
        Ball(canvas, 0, -53, 11, 10, new("#ffffff", "#ffe9a8", "#f0b64a"), 0, 0, 0);
        // The birds come after the horn, whose tube they cover at its lower end, and before the
        // instruments, which then seem to be in their hands.
        foreach (var x in new[] { -50f, 0, 50 })
            Bird(canvas, x, 44, 0.92f);
        Ball(canvas, -50, 62, 21, 17, Lacquer, 5, 3);
        Ball(canvas, -50, 57, 18, 9, Cream, 2, 0, 3);
        Cel(canvas, "M-6 54 H4 L16 80 H-18 Z", Tone.Gold, 4, 2);
        Ball(canvas, 54, 62, 18, 18, Tone.Gold, 5, 3);
        Ball(canvas, 54, 62, 6, 6, Tone.Gold, 2, 1, 2);
    }

    /// <summary>A raven in its best clothes, from the front.</summary>
    static void Bird(SKCanvas canvas, float x, float y, float size)
    {
        // Moving before scaling keeps x and y in the caller's measure: (50, 44) at 0.92 stays
        // where it is, while the other order would put it at about (46, 40.5).
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        Cel(canvas, "M-22 34 C-28 6 -20 -22 0 -24 C20 -22 28 6 22 34 Z", Night, 6, 3);
        Brush.Fill(canvas, Shapes.Ovals([(-8, -8, 5, 6), (8, -8, 5, 6)]), SKColors.White);
        Brush.Fill(canvas, Shapes.Ovals([(-7, -7, 2.4f, 3.2f), (7, -7, 2.4f, 3.2f)]), Ink);
        Cel(canvas, "M-6 -2 H6 L0 10 Z", Tone.Gold, 2, 1, 2.5f);
        Brush.Fill(canvas, Shapes.Path("M-11 13 L0 17 L11 13 V23 L0 19 L-11 23 Z"), SKColor.Parse("#ee4a48"));
        canvas.Restore();
    }

    /// <summary>The raven who conducts, with its baton up.</summary>
    static void Conductor(SKCanvas canvas)
    {
        Brush.Line(canvas, Shapes.Path("M-14 70 V90 M14 70 V90 M-24 92 H-6 M6 92 H24"), Tone.Gold.Shade, 7);
        Cel(canvas, "M32 -2 C58 8 66 32 60 54 C46 46 34 34 28 22 Z", Night, 6, 3);
        // Bird is called at the origin with size 1, and the canvas does the placing. Its body then
        // spans from about y = -36 to 75, which covers the tops of the legs at 70 and carries the
        // brim of the hat at -40 to -34. Another scale or shift here means moving legs, wings and
        // hat as well.
        canvas.Save();
        canvas.Translate(0, 10);
        canvas.Scale(1.9f);
        Bird(canvas, 0, 0, 1);
        canvas.Restore();
        Cel(canvas, "M-32 6 C-52 0 -66 -20 -70 -42 C-52 -38 -36 -22 -28 -12 Z", Night, 6, 3);
        // The same path in dark at 9 and then in white at 4 leaves a rim of 2.5 on both sides.
        Brush.Line(canvas, Shapes.Path("M-66 -34 L-88 -84"), Ink, 9);
        Brush.Line(canvas, Shapes.Path("M-66 -34 L-88 -84"), SKColors.White, 4);
        Cel(canvas, "M-26 -40 H26 V-34 H-26 Z M-17 -74 H17 V-40 H-17 Z", Cape, 4, 2);
        Brush.Fill(canvas, Shapes.Block(-17, -50, 34, 8), SKColor.Parse("#ee4a48"));
    }

    /// <summary>A tree that was old when the first house was built.</summary>
    static void Tree(SKCanvas canvas)
    {
        Cel(canvas, "M-40 96 C-22 84 -18 60 -20 30 L-52 -6 L-42 -14 L-14 8 L-8 -30 H8 L14 8 L44 -16 L54 -8 L20 30 C18 60 24 84 42 96 C26 94 14 92 8 84 C4 94 -6 94 -10 84 C-16 92 -26 95 -40 96 Z", Tone.Wood, 10, 4, 5);
        Brush.Line(canvas, Shapes.Path("M-6 22 C-8 40 -8 56 -12 74 M6 34 C6 50 8 62 12 76"), Tone.Wood.Shade, 4);
        // The crown comes last, because it has to hide the upper end of the trunk at y = -30.
        Puffs.Crown(canvas, [(-42, -56, 40, 24), (40, -58, 42, 25), (0, -74, 46, 25), (-62, -26, 34, 20), (62, -28, 34, 20), (0, -36, 50, 24)],
            new("#c8f07a", "#62b84c", "#2f8048"), 11, 5, 5, Ink);
    }

    /// <summary>An open book that nobody could carry home.</summary>
    static void Book(SKCanvas canvas)
    {
        Cel(canvas, "M-98 -50 L0 -38 L98 -50 V58 L0 76 L-98 58 Z", Lacquer, 8, 4, 5);
        foreach (var side in new[] { -1f, 1 })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            Cel(canvas, "M0 -34 C18 -62 60 -66 90 -58 V46 C60 40 20 44 0 66 Z", Cream, 9, 3, 4);
            // Six lines to a page, at y = -38, -25, -12, 1, 14 and 27. Each rises from y + 6 near
            // the spine to y - 5 at the outer edge, to follow the bend of the paper.
            for (var y = -38; y < 30; y += 13)
                Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M14 {y + 6} C32 {y - 7} 56 {y - 9} 78 {y - 5}")), SKColor.Parse("#c8a888"), 4);
            canvas.Restore();
        }
        // The spine comes after both pages, to cover the seam where the mirrored halves meet at x
        // = 0.
        Cel(canvas, "M-5 -36 H5 V92 L0 84 L-5 92 Z", Tone.Gold, 2, 1, 3);
    }

    /// <summary>The same book, back on its shelf. Somebody has stamped it.</summary>
    static void ShutBook(SKCanvas canvas)
    {
        Cel(canvas, "M-70 -86 L58 -96 L82 -84 V86 L58 96 L-70 88 Z", Lacquer, 8, 4, 5);
        Cel(canvas, "M58 -90 L76 -80 V80 L58 90 Z", Cream, 0, 0, 3);
        // The lines run from y = -72 to 72. Their left ends lie 1.1 times as far from the middle,
        // -79.2 against -72 for the first, so that they draw together toward the back.
        for (var y = -72; y < 80; y += 9)
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M60 {y * 1.1f} L74 {y}")), SKColor.Parse("#c8a888"), 2.5f);
        Cel(canvas, "M-70 -86 L58 -96 V96 L-70 88 Z", Lacquer, 7, 4, 5);
        Cel(canvas, "M-70 -86 L-52 -88 V89 L-70 88 Z M58 -96 V-66 L32 -94 Z M58 96 V66 L32 94 Z", Tone.Gold, 3, 2, 3);
        Ball(canvas, 2, -6, 42, 44, Cream, 5, 3, 4);
        canvas.Save();
        // The turn goes around (2, -6), which is also the centre of the seal and the anchor of the
        // word. The three must be moved together, or the word slides off.
        canvas.RotateDegrees(-14, 2, -6);
        Letters.Draw(canvas, "歸還", 2, -6, 36, SKColor.Parse("#dc4438"), SKTextAlign.Center, Letters.Black);
        canvas.Restore();
    }

    /// <summary>An evening sun that somebody has hit once, long ago. It hasn't forgotten.</summary>
    static void Sun(SKCanvas canvas, bool isHit)
    {
        Tone fire = new("#ffe08a", "#ff9a44", "#e0583a");
        // Points around the disc: odd ones are notches at 76, even ones are tips at 98 and 89 in
        // turn, so i = 0 to 3 give 98, 76, 89, 76. The notches have to stay outside the disc of
        // radius 70 that is painted over them. With the sine for x, the first tip points straight
        // down.
        var rays = Enumerable.Range(0, 32).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 32);
            var far = i % 2 == 1 ? 76 : i % 4 == 0 ? 98 : 89;
            return new SKPoint(sin * far, cos * far);
        }).ToArray();
        Brush.Cel(canvas, Shapes.Polygon(rays), new("#ffc86a", "#f0703c", "#b83a44"), 5, 3, 4, Ink);
        Ball(canvas, 0, 0, 70, 70, fire, 11, 5, 4);
        foreach (var x in new[] { -24f, 22 })
        {
            Brush.Fill(canvas, Shapes.Oval(x * 2, 22, 13, 8), SKColor.Parse("#ff6a5a").WithAlpha(170));
            // A hit shuts the eyes to wedges that point at the middle, and skips eyeball, pupil
            // and brow. The cheek above is painted in both cases.
            if (isHit)
            {
                Brush.Line(canvas, Shapes.Path(x < 0 ? "M-36 -12 L-16 -2 L-36 8" : "M34 -12 L14 -2 L34 8"), Ink, 6);
                continue;
            }
            Ball(canvas, x, -2, 14, 17, Cream, 2, 0, 4);
            Brush.Fill(canvas, Shapes.Oval(x + 7, 3, 5.5f, 7.5f), Ink);
            Brush.Line(canvas, Shapes.Path(x < 0 ? "M-42 -24 L-16 -34" : "M40 -24 L14 -34"), Ink, 5);
        }
        if (isHit)
            Ball(canvas, 0, 34, 12, 15, new("#b8283c", "#7a1430", "#4a0c20"), 0, 0, 4);
        else
            Brush.Line(canvas, Shapes.Path("M-15 35 C-10 28 -5 28 0 34 C5 40 10 40 15 33"), Ink, 5);
        // The mark at (34, -44) is in both pictures, the second one just in the hit one. The
        // bracketed list has no type of its own and takes it from new[] in the other branch.
        foreach (var (x, y) in isHit ? [(34f, -44f), (-50f, 34f)] : new[] { (34f, -44f) })
        {
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x - 15} {y - 5} L{x} {y} L{x + 13} {y - 9} M{x - 6} {y + 15} L{x} {y} L{x + 14} {y + 8}")), Ink, 3);
            Brush.Fill(canvas, Shapes.Oval(x, y, 8, 8), Ink);
        }
    }

    /// <summary>A horse that retired at sixty. It sits in a deck chair at the side of the road, and gives marks.</summary>
    static void Horse(SKCanvas canvas)
    {
        Tone coat = new("#f0c89a", "#b87c4e", "#7c4c38"), mane = new("#ffffff", "#dcd4e4", "#a89cb8");
        Cel(canvas, "M14 -22 L74 -60 L84 -46 L30 62 H-44 L-50 44 H10 Z", new("#ffffff", "#fff2d8", "#e8c8a8"), 6, 3, 4);
        Brush.Line(canvas, Shapes.Path("M36 -36 L-2 50 M56 -48 L14 54"), SKColor.Parse("#4a9ad8"), 8);
        // The whole frame is stroked in dark at 13 and then in wood at 6. That leaves a rim of 3.5
        // and no dark seams where the bars cross.
        foreach (var (width, colour) in new[] { (13f, Ink), (6f, Tone.Wood.Flat) })
            Brush.Line(canvas, Shapes.Path("M80 -58 L18 92 M-50 50 L44 92 M-54 50 H28"), colour, width);
        Cel(canvas, "M44 -20 C60 -4 56 34 20 44 C-8 52 -34 44 -34 30 C-30 12 -2 12 8 -8 C16 -24 32 -30 44 -20 Z", coat, 9, 4);
        // Here one leg is finished, hoof included, before the next begins, so the second keeps its
        // dark rim where it crosses the first.
        foreach (var (x, y) in new[] { (-62f, 58f), (-44f, 68f) })
        {
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M-20 34 Q{x + 10} 26 {x} {y}")), Ink, 24);
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M-20 34 Q{x + 10} 26 {x} {y}")), coat.Flat, 15);
            Ball(canvas, x, y + 6, 11, 9, new("#8a7a9c", "#5a4a6c", "#3a2c4c"), 3, 2, 4);
        }
        Cel(canvas, "M38 -46 C58 -42 66 -26 60 -8 C50 -16 44 -24 34 -28 Z", mane, 4, 2, 4);
        Cel(canvas, "M20 -66 L18 -88 L34 -70 Z M36 -66 L42 -88 L50 -64 Z", coat, 3, 2, 4);
        Cel(canvas, "M16 -60 C30 -74 52 -66 54 -46 C56 -28 40 -18 24 -18 C8 -14 -14 -10 -20 -20 C-26 -32 -4 -44 16 -60 Z", coat, 8, 4, 5);
        Ball(canvas, -10, -24, 15, 12, new("#fff0dc", "#f0d0b0", "#c8a088"), 4, 2, 0);
        Brush.Fill(canvas, Shapes.Ovals([(-16, -27, 3, 3.6f), (-4, -29, 3, 3.6f)]), Ink);
        Brush.Line(canvas, Shapes.Path("M-16 -17 C-8 -13 2 -14 8 -18"), Ink, 3.5f);
        Brush.Line(canvas, Shapes.Path("M14 -44 q6 5 12 0 M32 -46 q6 5 12 0"), Ink, 4);
        // The glasses are rings without a fill, so the closed lids drawn before them still show.
        Brush.Line(canvas, Shapes.Ovals([(20, -43, 9, 9), (38, -45, 9, 9)]), Tone.Gold.Flat, 3);
        Cel(canvas, "M18 -66 C24 -82 44 -80 50 -66 C42 -62 38 -56 34 -64 C28 -58 24 -60 18 -66 Z", mane, 3, 2, 4);
        foreach (var (width, colour) in new[] { (20f, Ink), (12f, coat.Flat) })
            Brush.Line(canvas, Shapes.Path("M14 4 Q-26 0 -46 -22"), colour, width);
        Brush.Line(canvas, Shapes.Path("M-46 -12 V-44"), Ink, 9);
        Brush.Cel(canvas, Shapes.Block(-84, -94, 76, 52, 6), Cream, 5, 3, 5, Ink);
        // The mark stands at (-46, -68), the middle of the board, which runs from x = -84 to -8
        // and from y = -94 to -42. Move the two together.
        Letters.Draw(canvas, "9.8", -46, -68, 36, SKColor.Parse("#dc4438"), SKTextAlign.Center, Letters.Black);
        Ball(canvas, -46, -24, 10, 9, new("#8a7a9c", "#5a4a6c", "#3a2c4c"), 3, 2, 4);
    }

    /// <summary>What is heard, as loud as it is.</summary>
    static void Cry(SKCanvas canvas, string word, float size)
    {
        // Odd points are notches at 66. Even ones reach 86 plus the rest of 7 * i divided by 11:
        // 86, 89, 92, 95 and 87 for i = 0, 2, 4, 6 and 8. That looks uneven without chance and
        // never passes 96. The factor 0.9 makes the burst wider than it is high.
        var noise = Enumerable.Range(0, 26).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 26 + 0.1f);
            var far = i % 2 == 1 ? 66 : 86 + i * 7 % 11;
            return new SKPoint(sin * far, cos * far * 0.9f);
        }).ToArray();
        Brush.Cel(canvas, Shapes.Polygon(noise), new("#ffffff", "#fff2b8", "#ffc85a"), 6, 0, 5, Ink);
        // The turn comes after the burst, so that just the word leans. It stays on the canvas when
        // the method returns.
        canvas.RotateDegrees(-9);
        Brush.Cel(canvas, Letters.Outline(word, 0, 0, size, SKTextAlign.Center), new("#7a8cf0", "#35409a", "#1e2460"), 5, 2.5f, 6, SKColors.White);
    }

    /// <summary>A river dragon in the air, who looks to the left with his mouth open.</summary>
    static void Dragon(SKCanvas canvas)
    {
        // The numbers below go past 100: a whisker has a control point at x = -104, which this
        // scale brings to about -97. It stays on the canvas when the method returns.
        canvas.Scale(0.93f);
        Tone scales = new("#9af0c8", "#2fa88c", "#176a68"), mane = new("#fff4b8", "#f4bc48", "#c07a2c");
        // The line runs from the tail to the neck. That direction counts: the growing size, and
        // which side is back or belly, hang on it.
        using var spine = Shapes.Path("M84 -84 C46 -100 10 -84 26 -52 C40 -26 92 -22 84 24 C78 72 8 92 -26 66 C-56 42 -34 8 -40 -24");
        using var measure = new SKPathMeasure(spine);
        // Ninety points at equal steps along the line; dividing by 89 puts the last one right at
        // its end. The size grows from 4, over about 14 at i = 45, to 19. ToArray measures once
        // for the passes below.
        var body = Enumerable.Range(0, 90).Select(i =>
        {
            measure.GetPositionAndTangent(measure.Length * i / 89, out var at, out var along);
            return (At: at, Along: along, Size: 4 + 15 * MathF.Pow(i / 89f, 0.6f));
        }).ToArray();
        Cel(canvas, "M80 -84 C92 -98 98 -88 96 -74 C104 -66 92 -60 88 -68 C80 -62 74 -74 80 -84 Z", mane, 4, 2, 4);
        foreach (var (at, along, size) in body.Where((_, i) => i % 6 == 3))
        {
            // out1 stands at right angles to the line and reaches 10 past the body; back is 8
            // along it, toward the head. The tip of a fin so leans toward the tail: where the line
            // goes right and the size is 14, it lies 24 above the point and 8 to its left. The
            // body, painted later, hides the base.
            var (out1, back) = (new SKPoint(along.Y * (size + 10), -along.X * (size + 10)), new SKPoint(along.X * 8, along.Y * 8));
            Brush.Cel(canvas, Shapes.Through(at.X + back.X, at.Y + back.Y, at.X + out1.X - back.X, at.Y + out1.Y - back.Y, at.X - back.X, at.Y - back.Y), mane, 2, 1, 4, Ink);
        }
        // Each colour covers the whole body before the next begins, so the discs melt into one
        // tube; disc by disc, the dark rims would show as rings. The flat colour is 2.5 smaller
        // and moved 1.5 toward the fins, which leaves 1 of shade there and 4 at the belly.
        foreach (var (grow, colour, aside) in new[] { (4.5f, Ink, 0f), (0f, scales.Shade, 0f), (-2.5f, scales.Flat, 1.5f) })
            foreach (var (at, along, size) in body)
                Brush.Fill(canvas, Shapes.Oval(at.X + along.Y * aside, at.Y - along.X * aside, size + grow, size + grow), colour);
        // Every fourth point gets a belly plate on the side away from the fins. It scales with the
        // body: at size 19 it runs from about 16 to 2 off the line and is 6.5 wide.
        foreach (var (at, along, size) in body.Where((_, i) => i % 4 == 0))
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{at.X - along.Y * size * 0.85f} {at.Y + along.X * size * 0.85f} L{at.X - along.Y * size * 0.1f} {at.Y + along.X * size * 0.1f}")), Cream.Flat, size * 0.34f);
        Cel(canvas, "M-44 34 C-60 36 -72 46 -70 58 L-82 60 L-72 66 L-76 76 L-64 68 L-56 78 L-54 64 C-46 58 -40 52 -32 50 Z M64 44 C70 60 72 66 66 76 L56 82 L68 84 L70 94 L78 84 L88 86 L82 74 C86 62 84 50 80 38 Z", scales, 4, 2, 4);
        Cel(canvas, "M-42 -66 L-18 -84 L-18 -66 L2 -70 L-8 -52 L10 -44 L-8 -34 L4 -18 L-14 -18 L-16 -2 L-30 -12 Z", mane, 8, 3, 4);
        foreach (var (width, colour) in new[] { (12f, Ink), (6f, mane.Light) })
            Brush.Line(canvas, Shapes.Path("M-40 -58 C-38 -76 -26 -90 -8 -96 M-33 -76 L-42 -94 M-54 -58 C-58 -74 -56 -86 -48 -96"), colour, width);
        // The red goes before the jaws, which cover its edges and leave the gap of the mouth. The
        // teeth have to wait until both jaws are there.
        Brush.Cel(canvas, Shapes.Path("M-80 -24 L-36 -36 L-36 -14 L-70 -4 Z"), new("#ff8a6a", "#b8283c", "#6a1430"), 4, 0, 4, Ink);
        Cel(canvas, "M-84 -10 C-76 -4 -56 -12 -40 -22 L-24 -14 C-34 6 -62 12 -78 4 C-84 0 -88 -6 -84 -10 Z", scales, 5, 2, 4);
        Cel(canvas, "M-26 -58 C-44 -68 -60 -62 -64 -50 C-74 -54 -84 -54 -92 -50 C-100 -44 -98 -32 -90 -30 C-74 -28 -58 -28 -44 -26 L-26 -14 C-12 -26 -12 -48 -26 -58 Z", scales, 9, 4, 5);
        Brush.Fill(canvas, Shapes.Path("M-88 -31 L-84 -18 L-79 -30 Z M-72 -29 L-68 -19 L-64 -29 Z M-56 -28 L-53 -20 L-48 -27 Z M-76 -7 L-73 -17 L-68 -9 Z M-60 -12 L-57 -20 L-52 -15 Z"), SKColors.White);
        Ball(canvas, -48, -46, 9, 8, new("#ffffff", "#ffe05a", "#f0a030"), 3, 0, 4);
        Brush.Fill(canvas, Shapes.Oval(-51, -45, 2.6f, 6), Ink);
        Brush.Line(canvas, Shapes.Path("M-64 -54 L-38 -52"), Ink, 6);
        Brush.Fill(canvas, Shapes.Oval(-88, -43, 3, 2.4f), Ink);
        foreach (var (width, colour) in new[] { (8f, Ink), (4f, mane.Light) })
            Brush.Line(canvas, Shapes.Path("M-90 -36 C-104 -20 -96 6 -84 22 M-80 -50 C-88 -70 -78 -86 -70 -88"), colour, width);
    }

    /// <summary>A salamander that keeps fires warm. It sits, and is pleased with itself.</summary>
    static void Salamander(SKCanvas canvas)
    {
        Cel(canvas, "M24 52 C54 70 78 58 70 30 C64 10 82 -8 92 12 C104 60 66 100 18 88 Z", Skin, 8, 4, 5);
        Cel(canvas, "M-40 -14 C-64 26 -62 82 -32 92 H42 C70 82 60 16 36 -22 Z", Skin, 14, 5, 5);
        Cel(canvas, "M-36 4 C-54 40 -48 80 -24 88 H10 C30 70 24 26 8 2 Z", Cream, 8, 3, 3);
        Brush.Line(canvas, Shapes.Path("M-43 34 C-26 42 2 42 20 32 M-45 54 C-26 62 4 62 23 52 M-40 73 C-24 79 2 79 19 71"), SKColor.Parse("#e0b890"), 3);
        foreach (var x in new[] { -36f, 34 })
            Ball(canvas, x, 86, 25, 11, Skin, 5, 3, 5);
        Cel(canvas, "M-38 6 C-62 10 -74 28 -66 42 C-54 46 -46 34 -28 30 Z M18 4 C36 14 28 42 6 46 C-4 42 0 32 6 26 Z", Skin, 5, 3, 5);
        Cel(canvas, "M-90 -32 C-88 -60 -52 -72 -22 -70 C16 -68 36 -50 34 -26 C32 -2 6 10 -26 10 C-60 10 -92 -6 -90 -32 Z", Skin, 12, 5, 5);
        // The spots of head, body, tail and feet are filled at once, so they must follow those
        // parts: (80, 40) lies on the tail, (36, 84) on a foot.
        Brush.Fill(canvas, Shapes.Ovals([(8, -50, 11, 8), (22, -30, 6, 7), (-41, -36, 6, 4), (-78, -34, 5, 6), (44, 20, 7, 11), (48, 50, 6, 9), (80, 40, 6, 9), (66, 70, 9, 6), (-52, 22, 6, 5), (36, 84, 8, 4), (-38, 84, 8, 4)]), Glow);
        Brush.Line(canvas, Shapes.Path("M-82 -22 C-64 -4 -18 -2 16 -18 L20 -24"), Ink, 5);
        Brush.Fill(canvas, Shapes.Path("M-60 -11 L-54 2 L-47 -8 Z M-20 -8 L-13 3 L-8 -10 Z"), SKColors.White);
        // Pupil and gleam are moved 3 and 6 to the left in both eyes, so that they look the same
        // way.
        foreach (var x in new[] { -62f, -20 })
        {
            Ball(canvas, x, -56, 17, 17, Cream, 4, 0, 5);
            Brush.Fill(canvas, Shapes.Oval(x - 3, -54, 8, 10), Ink);
            Brush.Fill(canvas, Shapes.Oval(x - 6, -59, 3, 3.5f), SKColors.White);
        }
    }
}
