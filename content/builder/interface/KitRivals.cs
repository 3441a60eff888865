/*
 * Draws the pictures of competition: emblem, rosette, the player's row, split arena, battle point
 * and trophy, and the scene of a colossus with onlookers on a ledge. Each method paints straight
 * on to the caller's canvas from back to front, so the order of its calls decides what covers
 * what. Sizes are mostly fractions of the given box, while stroke widths are fixed. The colossus
 * is the intricate one: Remembered has Towering draw the same figure twice in nested layers, once
 * to be darkened and once to be cut down to its lit openings. Nothing is kept between calls.
 */
using Builder.Characters;
using Builder.Scenery;

namespace Builder.Interface;

/// <summary>Where one measures oneself with others.</summary>
static partial class Kit
{
    /// <summary>The emblem of a rank of the arena: what its members carry, between laurels.</summary>
    public static void SignEmblem(SKCanvas canvas, SKRect box, string icon, int metal)
    {
        // At least three tones are needed: the second colours the laurels, the first and third are
        // mixed for the medal, and the third darkened gives the icon its edge.
        var tones = MetalOf(metal);
        var middle = new SKPoint(box.MidX, box.MidY);
        Icon(canvas, "laurels", SKRect.Inflate(box, -1, -1), tones[1], Palette.Ink, 3);
        // The medal covers the middle of the laurels and the icon comes last. In a box 100 wide
        // the medal has a radius of 31 and the icon is given 20, which leaves a rim of metal
        // around it.
        Medal(canvas, middle, box.Width * 0.31f, tones[0].Mix(tones[2], 0.35f), tones[2].Darker(0.25f));
        Icon(canvas, icon, Around(middle, box.Width * 0.2f), SKColors.White, tones[2].Darker(0.7f), 3);
    }

    /// <summary>The rosette of a place in a ranking; the first three carry their number.</summary>
    public static void Rosette(SKCanvas canvas, SKRect box, string word, SKColor colour)
    {
        // The middle is raised to leave room for the ribbons. In a box of 100 by 100 it lies at 46
        // from the top with a radius of 42; the petals get 45.4 and so end near 91, while the
        // ribbons go on to 100.
        var middle = new SKPoint(box.MidX, box.MidY - box.Height * 0.08f);
        var radius = box.Width * 0.42f;
        // The sign mirrors one ribbon to the left and to the right. Both come before the petals,
        // which hide their upper ends.
        foreach (var side in (float[])[-1, 1])
        {
            // The fourth point lies 0.3 of the radius above the bottom, between two that reach it,
            // and so cuts the notch into the ribbon's end.
            using var ribbon = Shapes.Polygon(new(middle.X + side * radius * 0.1f, middle.Y + radius * 0.3f), new(middle.X + side * radius * 0.82f, middle.Y + radius * 0.5f),
                new(middle.X + side * radius * 0.96f, box.Bottom), new(middle.X + side * radius * 0.52f, box.Bottom - radius * 0.3f), new(middle.X + side * radius * 0.2f, box.Bottom + radius * 0.02f));
            Brush.Line(canvas, ribbon, Palette.Ink, 4);
            Brush.FillCel(canvas, ribbon, colour.Darker(0.05f), colour.Darker(0.3f), 0.5f);
        }
        using var petals = Burst(middle, radius * 1.08f, radius * 1.08f, 12, 0.86f);
        Brush.Line(canvas, petals, Palette.Ink, 4);
        Brush.FillCel(canvas, petals, colour.Lighter(0.3f), colour, 0.55f);
        Medal(canvas, middle, radius * 0.74f, colour.Lighter(0.45f), colour.Darker(0.12f));
        // Only the empty word chooses the star; null is not equal to it and would go on to the
        // letters.
        if (word == "")
            Icon(canvas, "round-star", Around(middle, radius * 0.42f), SKColors.White, colour.Darker(0.6f), 3);
        else
            Letters.Draw(canvas, word, middle.X, middle.Y, radius * 0.9f, SKColors.White, SKTextAlign.Center, Letters.Black, colour.Darker(0.7f), 4);
    }

    /// <summary>The player's own line of a ranking.</summary>
    public static void OwnRow(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Ticket(box, 7);
        Brush.Shadow(canvas, shape, 2, 2, 70);
        // A stroke lies half outside its path, and the fill that follows covers the inner half.
        // What stays is 1.25 of gold and beyond it 1.25 of the deeper tone, so the row reaches 2.5
        // over its box.
        Brush.Line(canvas, shape, Tones.GoldDeep, 5);
        Brush.Line(canvas, shape, Palette.Gold, 2.5f);
        Brush.Fade(canvas, shape, SKColor.Parse("#fffbe4"), SKColor.Parse("#ffe08c"));
        // The fine inner line has to follow the fill, which would otherwise cover it.
        using var line = Shapes.Ticket(Shapes.Inset(box, 4), 7);
        Brush.Line(canvas, line, Tones.GoldShade.WithAlpha(170), 1);
    }

    /// <summary>Two sides of an arena that meet on a blade of light: the other one above, the own one below.</summary>
    public static void Opposed(SKCanvas canvas, SKRect box)
    {
        // The arena goes first because both halves are slightly transparent and let it show
        // through.
        Places.Paint(canvas, Arena.Paint, box);
        // The seam falls 52 below the middle on the left and rises 52 above it on the right,
        // whatever the size of the box: with a middle at 400 it runs from 452 to 348. Both
        // polygons use the same two points, so they meet without a gap, and the seam crosses the
        // middle where the shine is set.
        var (left, right) = (box.MidY + 52, box.MidY - 52);
        using var other = Shapes.Polygon(new(box.Left, box.Top), new(box.Right, box.Top), new(box.Right, right), new(box.Left, left));
        using var own = Shapes.Polygon(new(box.Left, box.Bottom), new(box.Right, box.Bottom), new(box.Right, right), new(box.Left, left));
        Half(other, Palette.Coral, new(box.MidX, box.Top + box.Height * 0.24f));
        Half(own, Palette.Teal, new(box.MidX, box.Bottom - box.Height * 0.24f));
        // The blade starts and ends 8 outside the box, so that its blunt ends lie beyond the
        // sides. The 1 down and up carries on the slope, exactly so in a box 832 wide. Invariant
        // formatting keeps a decimal comma out of the path, where it would separate two numbers.
        using var edge = Shapes.Path(FormattableString.Invariant($"M{box.Left - 8} {left + 1} L{box.Right + 8} {right - 1}"));
        // The widest stroke must come first. Each narrower one leaves a border of the last: 3.5 of
        // ink and 3 of gold on either side of the light core.
        foreach (var (colour, width) in ((SKColor, float)[])[(Palette.Ink, 16), (Palette.Gold, 9), (Tones.GoldLight, 3)])
            Brush.Line(canvas, edge, colour, width);
        Brush.Shine(canvas, box.MidX, box.MidY, 170, Colours.Hex("#fff0b8"), 0.9f);

        // Colour and rays are painted inside the half's own shape, so the long rays of one side
        // don't run into the other.
        void Half(SKPath side, SKColor colour, SKPoint middle) => Brush.Inside(canvas, side, () =>
        {
            Brush.Fade(canvas, side, colour.Darker(0.55f).WithAlpha(236), colour.Darker(0.3f).WithAlpha(222));
            Rays(canvas, middle, box.Width * 1.2f, SKColors.White.WithAlpha(22));
        });
    }

    /// <summary>A battle point: two blades that are ready, or their empty place.</summary>
    public static void BattlePoint(SKCanvas canvas, SKRect box, bool isHeld)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        // The glow lies under the stone and reaches 0.72 of the width from the middle, against 0.5
        // for the stone, so it shows beyond the box.
        if (isHeld)
            Brush.Glow(canvas, middle, box.Width * 0.72f, Palette.Coral.WithAlpha(120));
        using var stone = Shapes.Diamond(middle, box.Width / 2);
        Brush.Line(canvas, stone, Palette.Ink, 3.5f);
        if (isHeld)
            Brush.FillCel(canvas, stone, Tones.CoralFace.Light.Lighter(0.2f), Tones.CoralFace.Shade, 0.5f);
        else
            Brush.Fill(canvas, stone, Tones.NightDeep);
        Brush.Line(canvas, Shapes.Diamond(middle, box.Width / 2 - 1.8f), isHeld ? Tones.GoldLight : Tones.NightLine, 1.1f);
        Icon(canvas, "crossed-swords", Around(middle, box.Width * 0.25f), isHeld ? SKColors.White : Tones.NightLine, isHeld ? Tones.CoralShade.Darker(0.5f) : Tones.NightDeep, isHeld ? 2.4f : 0.5f);
    }

    /// <summary>What an arena leaves one with: a cup in the metal of the grade, or thanks for taking part.</summary>
    public static void Trophy(SKCanvas canvas, SKRect box, int grade)
    {
        // Grades 1 to 3 get a cup; any other number, zero and negative ones too, gets the swords.
        var (icon, metal) = grade switch { 1 => ("laurels-trophy", "#ffc93c"), 2 => ("trophy-cup", "#c9d8f4"), 3 => ("trophy", "#e09a60"), _ => ("swords-emblem", "#8fa0d8") };
        var middle = new SKPoint(box.MidX, box.MidY);
        var colour = SKColor.Parse(metal);
        Brush.Glow(canvas, middle, box.Width * 0.62f, colour.WithAlpha(150));
        // The same icon is drawn twice: the edge of 12 in ink first, then the edge of 4 in a dark
        // tone of the metal, which leaves a rim of ink outside.
        Icon(canvas, icon, Around(middle, box.Width * 0.44f), colour.Mix(Tones.GoldDeep, 0.05f), Palette.Ink, 12);
        Icon(canvas, icon, Around(middle, box.Width * 0.44f), colour, colour.Darker(0.55f), 4);
        // The icon's outline is fitted from its 512 by 512 field into the same square as the drawn
        // icon, so that the pale band stays on the metal. That band ends at 44% of the width at
        // the top and at 30% at the bottom.
        using var shape = Shapes.Fit(Assets.Icon(icon), new(0, 0, 512, 512), Around(middle, box.Width * 0.44f));
        Brush.Inside(canvas, shape, () => Brush.Fill(canvas, Shapes.Polygon(new(box.Left, box.Top), new(box.Left + box.Width * 0.44f, box.Top), new(box.Left + box.Width * 0.3f, box.Bottom), new(box.Left, box.Bottom)), SKColors.White.WithAlpha(90)));
        // Places and sizes are fractions of the box: at a width of 100 the first star is given a
        // size of 11.2.
        foreach (var (x, y, size) in ((float, float, float)[])[(0.16f, 0.2f, 0.07f), (0.86f, 0.3f, 0.055f), (0.8f, 0.1f, 0.035f)])
            Brush.Fill(canvas, Sky.Star(box.Left + box.Width * x, box.Top + box.Height * y, box.Width * size * 1.6f, 0.2f), SKColors.White);
    }

    /// <summary>The colossus as it stood before the sky when the islands were still whole: it is seen from below, its lights burn, its feet are in the mist.</summary>
    public static void Remembered(SKCanvas canvas, SKRect box, string who)
    {
        using var whole = Shapes.Round(box, 0);
        // This layer holds the figure alone. The blend modes below work on what is already in the
        // layer; without it they would also tint and fade the sky behind.
        canvas.SaveLayer();
        Towering(canvas, box, who);
        // SrcATop colours only where the figure has pixels. The tint thickens from 0.3 at the top
        // to 0.84 at the bottom.
        Brush.Fade(canvas, whole, [Colours.Hex("#6a5ac4", 0.3f), Colours.Hex("#4a3a98", 0.56f), Colours.Hex("#2c2470", 0.84f)], [0, 0.45f, 1], SKBlendMode.SrcATop);
        // Its own fire keeps its colour, and lights the stone around it.
        (float X, float Y, float Reach)[] fires = [(0.489f, 0.335f, 0.22f), (0.489f, 0.76f, 0.26f), (0.199f, 0.24f, 0.16f), (0.812f, 0.19f, 0.16f)];
        // Positions are fractions of the finished box, after Towering has bent the figure, and
        // reach is a fraction of the width. The last two entries are used again below as openings,
        // so their order in the list matters.
        foreach (var (x, y, reach) in fires)
        {
            // The gradient is made for a circle of radius 1 and brought to size by the canvas: at
            // a box width of 400 a reach of 0.22 becomes 88.
            using var light = SKShader.CreateRadialGradient(new(0, 0), 1, [Colours.Hex("#ffb04a", 0.75f), Colours.Hex("#ff8a3c", 0.25f), Colours.Hex("#ff8a3c", 0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
            canvas.Save();
            canvas.Translate(box.Left + box.Width * x, box.Top + box.Height * y);
            canvas.Scale(box.Width * reach);
            canvas.DrawCircle(0, 0, 1, new SKPaint { Shader = light, BlendMode = SKBlendMode.SrcATop });
            canvas.Restore();
        }
        // A second, untinted figure goes into its own layer, to be cut down to the openings that
        // glow.
        canvas.SaveLayer();
        Towering(canvas, box, who);
        // The mask has a layer of its own. When that is restored, DstIn keeps the bright figure
        // only where a shape was filled; the black counts by its opacity alone, and the blur
        // softens the rims.
        canvas.SaveLayer(new SKPaint { BlendMode = SKBlendMode.DstIn, ImageFilter = SKImageFilter.CreateBlur(2.5f, 2.5f) });
        Brush.Fill(canvas, Shapes.Block(box.Left + box.Width * 0.424f, box.Top + box.Height * 0.292f, box.Width * 0.127f, box.Height * 0.082f, 6), SKColors.Black);
        Brush.Fill(canvas, Stone.Arch(box.Left + box.Width * 0.489f, box.Top + box.Height * 0.868f, box.Width * 0.152f, box.Height * 0.23f, pointed: true), SKColors.Black);
        foreach (var (x, y, _) in fires[2..])
            Brush.Fill(canvas, Shapes.Oval(box.Left + box.Width * x, box.Top + box.Height * y, box.Width * 0.034f, box.Height * 0.046f), SKColors.Black);
        // The first restore applies the mask to the bright figure, the second lays what is left
        // over the darkened one.
        canvas.Restore();
        canvas.Restore();
        // Full down to 84% of the height, half gone at 92% and clear at the bottom. It must run
        // before the last restore, or it would wipe out the background too.
        Brush.Fade(canvas, whole, [SKColors.Black, SKColors.Black, SKColors.Black.WithAlpha(0)], [0, 0.84f, 1], SKBlendMode.DstIn);
        canvas.Restore();
        // These two lights come after the layer is closed, so neither tint nor fade touches them.
        // They lie evenly on both sides of the first fire, at 0.489.
        foreach (var x in (float[])[0.455f, 0.523f])
            Brush.Glow(canvas, new(box.Left + box.Width * x, box.Top + box.Height * 0.33f), box.Width * 0.05f, Colours.Hex("#fff0c0", 0.85f));
    }

    /// <summary>What towers grows narrower towards the top.</summary>
    static void Towering(SKCanvas canvas, SKRect box, string who)
    {
        // The divisor falls from 1.34 at the top to 1 at the bottom of the picture. The top keeps
        // its width, half the height is 1.15 times as wide and lands at 0.57, and the bottom is
        // 1.34 times as wide and lands at 1.34 of the height. Whoever changes this must move the
        // fires and openings in Remembered as well.
        const float narrow = 0.34f;
        canvas.Save();
        // The last move applies first: the top middle goes to the origin, is bent there, and is
        // taken back. Otherwise the figure would lean away from its axis.
        canvas.Translate(box.MidX, box.Top);
        canvas.Concat(new SKMatrix(1 + narrow, 0, 0, 0, 1 + narrow, 0, 0, -narrow / box.Height, 1 + narrow));
        canvas.Translate(-box.MidX, -box.Top);
        Figures.Illustration(canvas, who, box, Crop.Full);
        canvas.Restore();
    }

    /// <summary>Those who look up at it from the ledge: a few small people with one lantern. It goes on to both sides, for wide windows.</summary>
    public static void Ledge(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        // Only the middle and the top of the box count; from here on all measures are fixed, and
        // the ledge is 980 wide.
        canvas.Translate(box.MidX, box.Top + 70);
        (string Id, float X, float Y, float Height)[] people = [("3003", -112, 12, 46), ("5001", -72, 3, 50), ("4001", -42, 4, 48), ("3006", -14, 0, 52), ("6006", 12, 30, 24), ("3011", 40, 9, 49), ("5004", 74, 9, 50)];
        Brush.Glow(canvas, new(-20, 34), 102, Colours.Hex("#ffc070", 0.8f));
        // The layer tints all the people together with a night colour of about 69%, and leaves the
        // glow before it and the lantern after it as they are.
        canvas.SaveLayer(new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Colours.Hex("#2a2760").WithAlpha(176), SKBlendMode.SrcATop) });
        // Each gets a field twice as wide as high, centred on X. Y plus height is where the feet
        // stand: 12 + 46 = 58 for the first, just at the ledge's edge there. A new contour of the
        // ledge needs new heights here.
        foreach (var (id, x, y, height) in people)
            Figures.Illustration(canvas, id, Shapes.Box(x - height, y, height * 2, height), Crop.Full);
        canvas.Restore();
        using var ledge = Shapes.Path("M-490 120 V70 L-430 78 L-360 64 L-290 72 L-244 74 L-200 62 L-130 64 L-90 52 L-4 52 L60 60 L112 56 L180 72 L244 66 L310 76 L380 62 L440 74 L490 68 V120 Z");
        Brush.Cel(canvas, ledge, new("#7a70c4", "#2f3272", "#22265c"), 0, 3, 2);
        Brush.Fade(canvas, ledge, Colours.Hex("#3a3a80"), Tones.NightDeep);
        Sky.Lantern(canvas, -28, 30, 8, 1.4f);
        canvas.Restore();
    }
}
