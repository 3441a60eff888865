/*
 * Composes pictures of the story from backgrounds, figures and props that other classes draw. The
 * public methods layer from back to front: a background, light behind the subject, the subject,
 * whatever stands before it, and often a last pass of light or shadow. Letter, Thing and Glance
 * fit themselves to a given box, while the others use fixed coordinates, some at half scale so
 * that scenery 960 wide fills 480. At places a part that has its own coordinates and then undoes
 * the move; Beams builds on it. Random details take their seed from a constant or an id, so a
 * picture comes out the same each time.
 */
using Builder.Characters;
using Builder.Interface;
using Builder.Scenery;

namespace Builder.Films;

/// <summary>Still pictures of the story.</summary>
static class Moments
{
    /// <summary>The letter that came back unopened: the guild's seal on it, and the mark of a beak.</summary>
    public static void Letter(SKCanvas canvas, SKRect box)
    {
        Table(canvas, box);
        canvas.Save();
        canvas.Translate(box.MidX - 6, box.MidY + 8);
        canvas.RotateDegrees(-6);
        var paper = new Tone("#fffaf0", "#f4e2bf", "#d6b98a");
        var sheet = Shapes.Block(-132, -82, 264, 164, 5);
        Brush.Shadow(canvas, sheet, 9, 8, 150);
        Brush.Cel(canvas, sheet, paper, 5, 2, 2.5f);
        // Each polygon goes to its second point and back, so it shows as a single fold from a
        // lower corner of the sheet towards the middle.
        foreach (var side in (float[])[-1, 1])
            Brush.Line(canvas, Shapes.Polygon(new(side * 130, 79), new(side * 26, 0), new(side * 130, 79)), paper.Shade, 2.2f);
        var flap = Shapes.Path("M-130 -79 L-14 14 Q0 24 14 14 L130 -79 Z");
        Brush.Shadow(canvas, flap, 4, 4, 90);
        // The line is drawn before the fill, which covers its inner half and leaves a thin outline
        // of about 1.3 outside the flap.
        Brush.Line(canvas, flap, Palette.Ink, 2.6f);
        // The flap reaches from -79 to its control point at 24, so the tones meet at -79 + 0.62 *
        // 103, about -15.
        Brush.FillCel(canvas, flap, SKColor.Parse("#fff3d8"), SKColor.Parse("#f8e8c8"), 0.62f);
        Seal(canvas, 0, 14);
        Bite(canvas, 118, 60);
        canvas.Restore();
        // The letter's move and turn are undone by now, so the feather is placed from the lower
        // right corner of the box.
        Feather(canvas, box.Right - 62, box.Bottom - 44, -38);
        Lamplight(canvas, box);
    }

    /// <summary>A thing on the table, large, with the light of the lamp on it.</summary>
    public static void Thing(SKCanvas canvas, SKRect box, string icon, string colour, float turn = -8)
    {
        Table(canvas, box);
        canvas.Save();
        canvas.Translate(box.MidX, box.MidY);
        canvas.RotateDegrees(turn);
        var place = Shapes.Box(-98, -98, 196, 196);
        // The shadow belongs to the layer and is cast only when the layer is restored, so it
        // follows the outline of the finished icon and isn't tinted by the light drawn below.
        canvas.SaveLayer(new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(9, 12, 6, 6, Palette.Ink.WithAlpha(170)) });
        Kit.Icon(canvas, icon, place, Colours.Hex(colour), Palette.Ink, 7);
        using var light = SKShader.CreateLinearGradient(new(-90, -90), new(80, 90),
            [Colours.Hex("#fff3c8").WithAlpha(150), SKColors.White.WithAlpha(0), Palette.Ink.WithAlpha(110)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        // SrcATop colours only what the icon has already covered. The rectangle is 20 larger on
        // each side so that strokes running past the icon's box are shaded too.
        canvas.DrawRect(SKRect.Inflate(place, 20, 20), new SKPaint { Shader = light, BlendMode = SKBlendMode.SrcATop });
        // This closes the layer; the next Restore undoes the move and the turn.
        canvas.Restore();
        canvas.Restore();
        Lamplight(canvas, box);
    }

    /// <summary>The tower of the meadow burns, and whoever lit it stands before it; or it has gone out, and nobody is there.</summary>
    public static void Tower(SKCanvas canvas, bool isLit)
    {
        // From here on lengths count double: the night is 960 wide and fills 480. The scale is
        // still set on return, so a caller that goes on drawing has to save the canvas before and
        // restore it after.
        canvas.Scale(0.5f);
        At(canvas, 0, -260, 1, () => Mist.Night(canvas));
        if (isLit)
        {
            // The lamp lies near 320, 220 in the tower's own coordinates. The tower is moved by
            // 180, 210 below, so light and beams are centred on 500, 430.
            Brush.Shine(canvas, 500, 430, 820, Colours.Hex("#ff9a4a"), 0.55f);
            Beams(canvas, 500, 430, 1, -14);
        }
        At(canvas, 180, 210, 1, () => LampTower.Paint(canvas, isLit));
        // The dark tower gets a third bank and starts 120 higher, so more of it sinks into the
        // mist. Rows have to stay within 0 to 2, as each picks one of three tones in Mist.
        for (var row = 0; row < (isLit ? 2 : 3); row++)
            At(canvas, -120 - row * 200, (isLit ? 780 : 660) + row * 190, 1, () => Mist.Bank(canvas, row, 1700));
        if (!isLit)
            return;
        foreach (var (x, y, size) in ((float, float, float)[])[(120, 300, 26), (820, 250, 20), (230, 560, 34), (860, 660, 40), (70, 760, 22)])
            Sky.Lantern(canvas, x, y, size, glow: 0.8f);
        At(canvas, 0, 1100, 1, () => Hill.Paint(canvas));
        At(canvas, 352, 1010, 0.2f, () => GuildMaster.Body(canvas));
    }

    /// <summary>One island after the other answers with its light.</summary>
    public static void Islands(SKCanvas canvas)
    {
        canvas.Scale(0.5f);
        Mist.Night(canvas);
        (float X, float Y, float Size, float Turn)[] towers = [(770, 560, 0.17f, 8), (330, 640, 0.26f, -6), (640, 780, 0.4f, 5), (150, 830, 0.62f, -9)];
        // Towers are listed from the farthest and smallest to the nearest. Each pass ends with
        // mist, so the next tower stands in front of it.
        for (var i = 0; i < towers.Length; i++)
        {
            var (x, y, size, turn) = towers[i];
            Brush.Shine(canvas, x, y, 900 * size, Colours.Hex("#ffb060"), 0.7f);
            Beams(canvas, x, y, size, turn);
            // 320 and 220 are the lamp's place within the tower. Scaling them by size keeps the
            // lamp at x, y however small the tower is.
            At(canvas, x - 320 * size, y - 220 * size, size, () => LampTower.Paint(canvas, isLit: true));
            // The mist begins 200 * 0.8 = 160 below the bank's top, which is at y + 480 * size +
            // 10, a little above the island's ground at y + 580 * size. The fourth tower reuses
            // tone 2, the last there is.
            At(canvas, -100 - i * 130, y + 480 * size - 150, 0.8f, () => Mist.Bank(canvas, Math.Min(i, 2), 1800));
        }
        foreach (var (x, y, size) in ((float, float, float)[])[(480, 1040, 34), (700, 1120, 26), (310, 1210, 44), (820, 1010, 20), (600, 1300, 38)])
            Sky.Lantern(canvas, x, y, size);
    }

    /// <summary>What everybody took for a mountain takes a step.</summary>
    public static void Colossus(SKCanvas canvas)
    {
        var whole = new SKRect(0, 0, 480, 800);
        Brush.Fade(canvas, Shapes.Round(whole, 0), Colours.Hex("#3a2f78"), Colours.Hex("#c2658c"), Colours.Hex("#ffc890"));
        Brush.Shine(canvas, 330, 420, 420, Colours.Hex("#ffe0a8"), 0.8f);
        // The filter works on the layer as a whole when it is restored: it pulls the figure about
        // 78 percent (200 of 255) towards dusk and leaves the sky around it alone.
        canvas.SaveLayer(new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Colours.Hex("#4a3a78").WithAlpha(200), SKBlendMode.SrcATop) });
        Figures.Illustration(canvas, "9006", Shapes.Box(-40, 110, 600, 560), Crop.Full, Mood.Hurt);
        canvas.Restore();
        canvas.Save();
        canvas.Scale(0.5f);
        Stone.Peaks(canvas, 1330, [(90, 1010, 420), (880, 960, 460), (480, 1130, 380)], new("#8a6aa8", "#5a4688", "#3a2f66"), 4);
        for (var row = 0; row < 3; row++)
            At(canvas, -120 - row * 200, 860 + row * 170, 1, () => Mist.Bank(canvas, row, 1440));
        // The half scale ends here because the vignette is measured in full units, 480 by 800.
        canvas.Restore();
        Vignette(canvas, whole);
    }

    /// <summary>The keeper has come back to his tower.</summary>
    public static void Reunion(SKCanvas canvas)
    {
        var whole = new SKRect(0, 0, 480, 800);
        Night.Paint(canvas, "volcano", whole);
        Brush.Shine(canvas, 250, 300, 420, Colours.Hex("#ffb45a"), 0.75f);
        Figures.Illustration(canvas, "9006", Shapes.Box(-60, 24, 600, 560), Crop.Full, Mood.Happy);
        // The light before the figure makes a halo behind it; this one lies over the figure and
        // warms it.
        Brush.Shine(canvas, 250, 270, 260, Colours.Hex("#ffe0a0"), 0.45f);
        Figures.Illustration(canvas, "5002", Shapes.Box(40, 392, 190, 224), Crop.Full);
        Brush.Shine(canvas, 136, 480, 170, Colours.Hex("#ffb45a"), 0.35f);
        Vignette(canvas, whole);
    }

    /// <summary>A raven sits down on a shoulder, and stays.</summary>
    public static void Chosen(SKCanvas canvas)
    {
        World.Place(canvas, "title", new(0, 0, 480, 800));
        Brush.Shine(canvas, 240, 330, 420, Colours.Hex("#ffd79a"), 0.6f);
        At(canvas, 236, 520, 0.62f, () =>
        {
            GuildMaster.Body(canvas);
            // The raven is placed inside the body's move and scale, so its offset shrinks as well:
            // 104, 40 becomes about 64, 25 on the picture.
            At(canvas, 104, 40, 1, () => GuildMaster.Raven(canvas));
        });
    }

    /// <summary>Everybody has come for soup, and a tower looks over the wall.</summary>
    public static void Evening(SKCanvas canvas)
    {
        var whole = new SKRect(0, 0, 480, 800);
        World.Place(canvas, "evening", whole);
        Figures.Illustration(canvas, "9006", Shapes.Box(180, 20, 300, 420), Crop.Full, Mood.Happy);
        Brush.Shine(canvas, 330, 170, 200, Colours.Hex("#ffc46a"), 0.5f);
        (string Id, float X, float Y, float Height, Mood Mood)[] people =
        [
            ("5002", 70, 250, 330, Mood.Happy), ("3011", 150, 262, 310, Mood.Calm), ("3006", 232, 246, 330, Mood.Happy), ("3004", 316, 258, 320, Mood.Calm), ("5005", 402, 256, 320, Mood.Happy),
            ("3002", 34, 350, 310, Mood.Happy), ("4001", 112, 356, 305, Mood.Happy), ("5004", 372, 340, 330, Mood.Happy), ("3003", 446, 356, 305, Mood.Happy),
            ("5001", 178, 400, 330, Mood.Happy), ("1001", 300, 408, 315, Mood.Amazed), ("3015", 60, 440, 320, Mood.Happy), ("6006", 240, 462, 230, Mood.Happy),
        ];
        // The list runs from the back row to the front, since later figures cover earlier ones. x
        // is the middle and y the upper edge: 70, 250 at height 330 gives a box from -12.5 to
        // 152.5 across and 250 to 580 down.
        foreach (var (id, x, y, height, mood) in people)
            Figures.Illustration(canvas, id, Shapes.Box(x - height / 4, y, height / 2, height), Crop.Full, mood);
        Brush.Shine(canvas, 240, 640, 260, Colours.Hex("#ffb45a"), 0.3f);
        Vignette(canvas, whole);
    }

    /// <summary>A strip with nothing but a look, between slanting edges.</summary>
    public static void Glance(SKCanvas canvas, SKRect box, string id, Mood mood)
    {
        // An id that isn't in the cast makes First throw before anything is drawn.
        var colour = Palette.Of(Figures.Cast.First(member => member.Id == id).Element);
        var strip = Shapes.Polygon(new(box.Left - 8, box.Top + 26), new(box.Right + 8, box.Top + 8), new(box.Right + 8, box.Bottom - 26), new(box.Left - 8, box.Bottom - 8));
        Brush.Shadow(canvas, strip, 4, 5, 150);
        // Both lines are centred on the edge, and the picture inside covers their inner halves.
        // What stays is 3.5 of gold with 2.5 of ink around it.
        Brush.Line(canvas, strip, Palette.Ink, 12);
        Brush.Line(canvas, strip, Palette.Gold, 7);
        Brush.Inside(canvas, strip, () =>
        {
            Brush.Fade(canvas, strip, [colour.Darker(0.55f), colour.Darker(0.1f), colour.Lighter(0.35f)], null, across: true);
            // The last character of the id is the seed, so ids that end alike get the same pattern
            // of streaks.
            var chance = new Random(id[^1]);
            for (var i = 0; i < 46; i++)
            {
                var (y, x, length, thick) = (box.Top + chance.NextSingle() * box.Height, chance.NextSingle() * box.Width, 120 + chance.NextSingle() * 260, 1 + chance.NextSingle() * 5);
                Brush.Fill(canvas, Shapes.Polygon(new(x - length, y + length * 0.04f), new(x + length, y - length * 0.04f), new(x, y + thick)), SKColors.White.WithAlpha((byte)(30 + chance.Next(80))));
            }
            Figures.WithEyesAt(canvas, id, new(box.MidX, box.MidY + 4), 1.3f, mood);
        });
        Brush.Line(canvas, strip, Tones.GoldDeep, 1.2f);
    }

    /// <summary>
    /// Moving comes before scaling, so x and y count in the caller's units and only the drawing
    /// shrinks. draw runs at once, which lets callers pass lambdas that use a loop variable; run
    /// later, they would see its final value.
    /// </summary>
    static void At(SKCanvas canvas, float x, float y, float size, Action draw)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        draw();
        canvas.Restore();
    }

    /// <summary>The two beams of a tower whose lamp is at a place.</summary>
    static void Beams(SKCanvas canvas, float x, float y, float size, float turn)
    {
        foreach (var side in (float[])[turn, turn + 180])
            At(canvas, x, y, size, () =>
            {
                canvas.RotateDegrees(side);
                // A beam is 300 wide with its middle at 150. Lifting it by that much after the
                // turn sends its middle line through the lamp.
                canvas.Translate(0, -150);
                LampTower.Beam(canvas);
            });
    }

    /// <summary>
    /// Darkens the top and bottom and leaves 25 to 70 percent of the height clear: 200 to 560 on a
    /// picture 800 high.
    /// </summary>
    static void Vignette(SKCanvas canvas, SKRect whole) =>
        Brush.Fade(canvas, Shapes.Round(whole, 0), [Tones.NightDeep.WithAlpha(120), Tones.NightDeep.WithAlpha(0), Tones.NightDeep.WithAlpha(0), Tones.NightDeep.WithAlpha(150)], [0, 0.25f, 0.7f, 1]);

    /// <summary>
    /// Has to come after the things on the table so that they share the light from the upper left
    /// and the dusk below.
    /// </summary>
    static void Lamplight(SKCanvas canvas, SKRect box)
    {
        Brush.Shine(canvas, box.Left + 40, box.Top + 8, 240, Colours.Hex("#ffc670"), 0.5f);
        Brush.Fade(canvas, Shapes.Round(box, 0), [Tones.NightDeep.WithAlpha(0), Tones.NightDeep.WithAlpha(0), Tones.NightDeep.WithAlpha(120)], [0, 0.62f, 1]);
    }

    /// <summary>Boards under the light of a lamp.</summary>
    static void Table(SKCanvas canvas, SKRect box)
    {
        Brush.Fade(canvas, Shapes.Round(box, 0), Colours.Hex("#a8643c"), Colours.Hex("#7a4030"), Colours.Hex("#4c2838"));
        var chance = new Random(3);
        for (var i = 0; i < 5; i++)
        {
            // Seams lie 62 apart, starting 8 above the box, so the five boards end about 302 below
            // its top. A taller box shows only the plain fade beneath them.
            var y = box.Top + i * 62 - 8;
            Brush.Fill(canvas, Shapes.Block(box.Left, y, box.Width, 3), Colours.Hex("#3a1e2c").WithAlpha(170));
            Brush.Fill(canvas, Shapes.Block(box.Left, y + 3, box.Width, 2), Colours.Hex("#e09a5c").WithAlpha(80));
            for (var grain = 0; grain < 5; grain++)
            {
                // Grain starts 12 to 54 below the seam, which keeps it on its own board.
                var (x, up) = (box.Left + chance.NextSingle() * box.Width, y + 12 + chance.NextSingle() * 42);
                // The invariant culture writes decimals with a point; in path data a comma would
                // split one number into two.
                Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x} {up} q40 {chance.Next(-6, 6)} {60 + chance.Next(60)} 0")), Colours.Hex("#5a2e2c").WithAlpha(110), 1.8f);
            }
        }
    }

    static void Seal(SKCanvas canvas, float x, float y)
    {
        var wax = new Tone("#ff9a84", "#e2543f", "#a8323c");
        var blob = Shapes.Soft(Shapes.Ovals([(x, y, 29, 28), (x - 18, y + 17, 13, 12), (x + 20, y + 13, 12, 13), (x + 12, y - 20, 14, 12), (x - 20, y - 12, 12, 13)]), 5);
        Brush.Shadow(canvas, blob, 3, 3, 120);
        Brush.Cel(canvas, blob, wax, 4, 2.5f, 2.5f);
        // The tones run the other way round from the blob's, with the shade first, so the middle
        // looks pressed in.
        Brush.Cel(canvas, Shapes.Circle(new(x, y), 21), new(wax.Shade, Colours.Hex("#cc4438"), wax.Flat), 2, 2);
        Kit.Icon(canvas, "raven", Shapes.Box(x - 16, y - 16, 32, 32), Colours.Hex("#ffb8a0"), wax.Shade, 2);
    }

    /// <summary>Somebody was hungry on the way.</summary>
    static void Bite(SKCanvas canvas, float x, float y)
    {
        // The hole reaches 24 to the right of x. On the letter that is 142, past the sheet's edge
        // at 132, so the bite opens to the outside.
        var hole = Shapes.Path(FormattableString.Invariant($"M{x + 16} {y - 22} L{x - 8} {y - 10} L{x + 2} {y} L{x - 12} {y + 12} L{x + 8} {y + 24} L{x + 24} {y + 24} L{x + 24} {y - 22} Z"));
        Brush.Fill(canvas, hole, Colours.Hex("#6a3830"));
        // Only the torn teeth are inked, as the hole's other sides lie beyond the paper.
        Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x + 15} {y - 22} L{x - 8} {y - 10} L{x + 2} {y} L{x - 12} {y + 12} L{x + 8} {y + 23}")), Palette.Ink, 2.6f);
    }

    static void Feather(SKCanvas canvas, float x, float y, float turn)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        var vane = Shapes.Path("M-58 4 C-34 -22 30 -22 56 -4 C40 6 44 6 30 10 C26 8 24 9 20 13 C-10 18 -36 16 -58 4 Z");
        Brush.Shadow(canvas, vane, 5, 4, 140);
        Brush.Cel(canvas, vane, new Tone("#6d7cc4", "#39447e", "#232b58"), 3, 2, 2.4f);
        // The quill starts at -82, 24 before the vane, and so sticks out as a bare stem.
        Brush.Line(canvas, Shapes.Path("M-82 10 Q-40 2 48 -3"), Colours.Hex("#aab6ec"), 2.4f);
        canvas.Restore();
    }
}
