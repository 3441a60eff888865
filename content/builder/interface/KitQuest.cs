/*
 * Paints cards and rows that show a place with figures in front of it. The cards for road, feast,
 * forge and duel hand their painting to Card, which clips it to the box and darkens the lower
 * edge; ClosedCard runs such a painter and lays night and a lock over the result. FloorRow builds
 * its own slanted view, and FloorLock has the same slant so that it can cover it. Places and
 * figures are drawn far larger than the card, so the clips are what keeps them inside.
 */
using Builder.Characters;
using Builder.Scenery;

namespace Builder.Interface;

/// <summary>The great pictures of the ways that an adventure can take, with room for words on their lower edge.</summary>
static partial class Kit
{
    /// <summary>The road of the story, with the tower that waits at its end.</summary>
    public static void RoadCard(SKCanvas canvas, SKRect box) => Card(canvas, box, () =>
    {
        // Places are laid out 5 high to 3 wide. A card 240 wide gets one of 280 by about 467,
        // pushed up by 118 so that a chosen strip of it shows; the clip in Card removes the rest.
        World.Place(canvas, "meadow", Shapes.Box(box.Left - 40, box.Top - 118, box.Width + 40, (box.Width + 40) * 5 / 3));
        Brush.Shine(canvas, box.MidX - 10, box.Top + 40, 200, Colours.Hex("#fff0b0"), 0.5f);
        Standing(canvas, "4001", box.Left + 96, box.Top + 34, 0.5f, Mood.Happy);
        Standing(canvas, "1001", box.Right - 88, box.Top + 36, 0.5f, Mood.Happy);
        // Comes last and larger than the other two, so that this figure stands in front of them.
        Standing(canvas, "5001", box.MidX + 4, box.Top + 8, 0.62f, Mood.Happy);
    });

    /// <summary>Events: whoever is hungry knows the way.</summary>
    public static void FeastCard(SKCanvas canvas, SKRect box) => Card(canvas, box, () =>
    {
        World.Place(canvas, "home", Shapes.Box(box.Left - 60, box.Top - 34, box.Width + 120, (box.Width + 120) * 5 / 3));
        Rays(canvas, new(box.MidX, box.MidY + 10), box.Height, SKColors.White.WithAlpha(70));
        // Each sweet has its middle, counted from the card's upper left corner, then its size, its
        // turn in degrees and its colour.
        foreach (var (icon, x, y, size, turn, colour) in ((string, float, float, float, float, string)[])
            [("cookie", 34, 46, 38, -14, "#e8a458"), ("cupcake", 184, 44, 42, 12, "#ff9ab0"), ("spiral-lollipop", 32, 112, 40, -20, "#8fd8d0"), ("croissant", 190, 106, 40, 16, "#f2b860")])
        {
            canvas.Save();
            // Moving to the sweet's middle before turning makes it turn on the spot. Save and
            // Restore around each one keep the turns and moves from adding up.
            canvas.Translate(box.Left + x, box.Top + y);
            canvas.RotateDegrees(turn);
            Icon(canvas, icon, Shapes.Box(-size / 2, -size / 2, size, size), Colours.Hex(colour), Palette.Ink, 5);
            canvas.Restore();
        }
        // Drawn after rays and sweets, so it covers those that reach behind it.
        Figures.Illustration(canvas, "6006", Shapes.Box(box.MidX - 104, box.Top - 30, 208, 208), Crop.Full, Mood.Happy);
    });

    /// <summary>Practice, and iron that gets better by being hit.</summary>
    public static void ForgeCard(SKCanvas canvas, SKRect box) => Card(canvas, box, () =>
    {
        World.Place(canvas, "inn", Shapes.Box(box.Left - 30, box.Top - 60, box.Width + 60, (box.Width + 60) * 5 / 3));
        // A veil of ember colours over the room. It comes before the figure and the anvil, which
        // keep their own colours that way.
        Brush.Fade(canvas, Shapes.Round(box, 0), Colours.Hex("#b8402c").WithAlpha(60), Colours.Hex("#ff8a3c").WithAlpha(120));
        Standing(canvas, "3004", box.MidX + 30, box.Top + 14, 0.5f, Mood.Happy);
        Brush.Shine(canvas, box.Left + 46, box.Top + 84, 84, Colours.Hex("#ffc060"), 0.95f);
        Icon(canvas, "anvil", Shapes.Box(box.Left + 8, box.Top + 76, 80, 80), Colours.Hex("#8f9ac0"), Palette.Ink, 6);
        // Sparks above the anvil, as offsets from the card's upper left corner and a size. They
        // are painted last, in front of the figure.
        foreach (var (x, y, size) in ((float, float, float)[])[(48, 62, 15), (24, 50, 9), (74, 46, 10), (56, 30, 7)])
        {
            using var spark = Sky.Star(box.Left + x, box.Top + y, size, 0.24f);
            Brush.Line(canvas, spark, Palette.Ink, 4);
            Brush.Fill(canvas, spark, Tones.GoldLight);
        }
    });

    /// <summary>Two who want to know who is better.</summary>
    public static void DuelCard(SKCanvas canvas, SKRect box) => Card(canvas, box, () =>
    {
        World.Place(canvas, "ruins", Shapes.Box(box.Left, box.Top - 170, box.Width, box.Width * 5 / 3));
        // Where the dividing line meets the upper and lower edge. In a card from 0 to 240 that is
        // 154 and 86, a lean of 68. Both halves use these same two points, so no gap opens between
        // them.
        var (top, bottom) = (box.MidX + 34, box.MidX - 34);
        using var own = Shapes.Polygon(new(box.Left, box.Top), new(top, box.Top), new(bottom, box.Bottom), new(box.Left, box.Bottom));
        using var other = Shapes.Polygon(new(box.Right, box.Top), new(top, box.Top), new(bottom, box.Bottom), new(box.Right, box.Bottom));
        Half(own, Palette.Teal, "3006", box.Left + 112, Mood.Angry);
        Half(other, Palette.Coral, "5002", box.Right - 112, Mood.Calm);
        // The path is text, so its numbers need a decimal point whatever the culture: with a
        // comma, 12.5 would be read as two numbers. The line runs 4 units past both edges so that
        // its ends are clipped away.
        using var edge = Shapes.Path(FormattableString.Invariant($"M{top} {box.Top - 4} L{bottom} {box.Bottom + 4}"));
        // Painted after both halves, to hide the cut where the figures are clipped. Each line is
        // narrower than the last and leaves a rim of it.
        Brush.Line(canvas, edge, Palette.Ink, 11);
        Brush.Line(canvas, edge, Palette.Gold, 6);
        Brush.Line(canvas, edge, Tones.GoldLight, 2);
        Brush.Shine(canvas, box.MidX, box.MidY - 6, 90, Colours.Hex("#fff4c8"), 0.9f);
        Icon(canvas, "crossed-swords", Around(new(box.MidX, box.MidY - 8), 33), Tones.GoldLight, Palette.Ink, 7);

        // Clips to one side, so that neither figure nor rays cross the middle. The tint is
        // translucent and lets the ruins through; x is the middle of both the rays and the figure.
        void Half(SKPath side, SKColor colour, string id, float x, Mood mood) => Brush.Inside(canvas, side, () =>
        {
            Brush.Fade(canvas, side, colour.Lighter(0.2f).WithAlpha(190), colour.Darker(0.35f).WithAlpha(215));
            Rays(canvas, new(x, box.MidY), box.Width, SKColors.White.WithAlpha(46));
            Standing(canvas, id, x, box.Top - 6, 0.58f, mood);
        });
    });

    /// <summary>The same way while it is closed: night lies over it, and a lock.</summary>
    public static void ClosedCard(SKCanvas canvas, SKRect box, Action<SKCanvas, SKRect> open)
    {
        // Any painter with this signature will do, such as RoadCard. It has to run first, because
        // multiplying darkens what is already on the canvas; the padlock comes last and stays
        // bright.
        open(canvas, box);
        using var whole = Shapes.Round(box, 0);
        Brush.Fill(canvas, whole, Colours.Hex("#6a76a8"), SKBlendMode.Multiply);
        Brush.Fade(canvas, whole, Palette.Night.WithAlpha(120), Tones.NightDeep.WithAlpha(200));
        Icon(canvas, "padlock", Around(new(box.MidX, box.MidY - 14), 26), Tones.TextOnNightQuiet, Palette.Ink, 6);
    }

    /// <summary>The ground of an event's stage: a row of a list with a view of the place at its left.</summary>
    public static void FloorRow(SKCanvas canvas, SKRect box, string place, string member)
    {
        StageRow(canvas, box, false);
        using var row = Shapes.Ticket(Shapes.Inset(box, 2), 8);
        Brush.Inside(canvas, row, () =>
        {
            // The view is 156 wide at the top and 138 at the foot, for its right side leans by 18.
            var (left, right) = (box.Left, box.Left + 156);
            using var edge = Shapes.Path(FormattableString.Invariant($"M{right} {box.Top - 4} L{right - 18} {box.Bottom + 4}"));
            using var view = Shapes.Polygon(new(left, box.Top), new(right, box.Top), new(right - 18, box.Bottom), new(left, box.Bottom));
            Brush.Inside(canvas, view, () =>
            {
                World.Place(canvas, place, Shapes.Box(left - 60, box.Top - 74, 300, 500));
                Brush.Shine(canvas, left + 76, box.MidY, 90, SKColors.White, 0.45f);
                // People are drawn by Standing, with a mood and their legs cut off by the clip;
                // anyone else gets a whole illustration in a square of 124.
                if (Figures.IsPerson(member))
                    Standing(canvas, member, left + 98, box.Top - 6, 0.36f, Mood.Calm);
                else
                    Figures.Illustration(canvas, member, Shapes.Box(left + 26, box.Top - 2, 124, 124), Crop.Full);
            });
            // Drawn outside the view's clip, which would halve the line, but still inside the
            // row's, which trims its ends.
            Brush.Line(canvas, edge, Tones.GoldDeep, 6);
            Brush.Line(canvas, edge, Palette.Gold, 3);
        });
        Brush.Line(canvas, row, Tones.GoldDeep, 1.5f);
    }

    /// <summary>Lies over the view of a stage that is still closed.</summary>
    public static void FloorLock(SKCanvas canvas, SKRect box)
    {
        // The lean of 18 has to stay equal to the one in FloorRow, and the box has to be the
        // view's, or a strip would stay uncovered.
        using var veil = Shapes.Polygon(new(box.Left, box.Top), new(box.Right, box.Top), new(box.Right - 18, box.Bottom), new(box.Left, box.Bottom));
        Brush.Fill(canvas, veil, Tones.NightDeep.WithAlpha(165));
        // Six units left of the middle, since the lean takes space away on the right.
        Icon(canvas, "padlock", Around(new(box.MidX - 6, box.MidY), 19), Palette.Paper, Palette.Ink, 5);
    }

    /// <summary>
    /// Frame of the cards: paint runs at once, inside the clip. The dark fade over the lowest 84
    /// units follows it, so that it lies over the figures too and words can be read there.
    /// </summary>
    static void Card(SKCanvas canvas, SKRect box, Action paint)
    {
        using var whole = Shapes.Round(box, 0);
        Brush.Inside(canvas, whole, () =>
        {
            paint();
            Brush.Fade(canvas, Shapes.Block(box.Left, box.Bottom - 84, box.Width, 84), Tones.NightDeep.WithAlpha(0), Tones.NightDeep.WithAlpha(215));
        });
    }

    /// <summary>
    /// Here x is the middle of the figure and top its upper edge. At a scale of 0.5 the picture is
    /// 600 by 480 and starts 300 left of x, so callers need a clip around it.
    /// </summary>
    static void Standing(SKCanvas canvas, string id, float x, float top, float scale, Mood mood) =>
        Figures.WithFace(canvas, id, Shapes.Box(x - 600 * scale, top, 1200 * scale, 960 * scale), mood);
}
