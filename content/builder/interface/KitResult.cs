/*
 * Paints the stars, titles, medal and chest of a result, each by a call of its own that keeps no
 * state. Sizes follow the box: stars and lettering take line widths from their radius or height,
 * while the chest is drawn on a fixed grid and scaled. Wide ink goes down first and narrower lines
 * and fills cover it, so the order of steps makes the rims. Whether a star is won or a chest open
 * is decided by the caller.
 */
namespace Builder.Interface;

/// <summary>What is seen after a battle that was won.</summary>
static partial class Kit
{
    /// <summary>A large star for a mission: cut like a stone, or an empty setting.</summary>
    public static void GreatStar(SKCanvas canvas, SKRect box, bool isWon)
    {
        // A star with five points reaches less far down than up, about 0.81 of its radius, so its
        // middle sits a little below the box's.
        var middle = new SKPoint(box.MidX, box.MidY + box.Height * 0.04f);
        var radius = box.Width / 2;
        using var star = Shapes.Star(middle, radius);
        Brush.Shadow(canvas, star, 4, 4, 130);
        // Half of each line lies outside the star, and the fill covers the other half. At a radius
        // of 50 the ink reaches 8.5 units out and the coloured rim 4.5.
        Brush.Line(canvas, star, Palette.Ink, radius * 0.34f);
        Brush.Line(canvas, star, isWon ? SKColor.Parse("#c9781d") : Tones.NightLine, radius * 0.18f);
        if (isWon)
            Brush.Fade(canvas, star, SKColor.Parse("#fff2b4"), SKColor.Parse("#ffcf52"), SKColor.Parse("#f39a2b"));
        else
            Brush.Fade(canvas, star, SKColor.Parse("#3a467c"), Palette.Night);
        // Ten triangles from the middle, dark and light in turn, make the cut of the stone.
        // Tip(10) falls on Tip(0) and closes the round. An empty setting has much fainter light
        // facets: alpha 16 instead of 90.
        for (var i = 0; i < 10; i++)
        {
            using var facet = Shapes.Polygon(middle, Tip(i), Tip(i + 1));
            Brush.Fill(canvas, facet, i % 2 == 0 ? Palette.Ink.WithAlpha((byte)(isWon ? 26 : 50)) : SKColors.White.WithAlpha((byte)(isWon ? 90 : 16)));
        }
        if (!isWon)
            return;
        using var shine = Shapes.Oval(middle.X - radius * 0.2f, middle.Y - radius * 0.3f, radius * 0.16f, radius * 0.1f);
        Brush.Fill(canvas, shine, SKColors.White.WithAlpha(220));

        // Goes round clockwise from the top in steps of 36 degrees: even numbers are points at the
        // full radius, odd ones notches at half of it. The cosine is subtracted because y grows
        // downwards.
        SKPoint Tip(int i)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 5);
            var reach = i % 2 == 0 ? radius : radius * 0.5f;
            return new(middle.X + sin * reach, middle.Y - cos * reach);
        }
    }

    /// <summary>Two words in the letters of the logo.</summary>
    public static void ResultTitle(SKCanvas canvas, SKRect box, string words)
    {
        // The height alone sets the size of the letters; the width isn't checked, so long words
        // can run out of the box.
        using var letters = LogoLetters.Word(words, new(box.MidX, box.MidY), box.Height, 11);
        LogoWord(canvas, letters, 0.62f);
    }

    /// <summary>A short call that jumps out of a card or a gauge.</summary>
    public static void Shout(SKCanvas canvas, SKRect box, string words, (SKColor Light, SKColor Shade) face)
    {
        canvas.Save();
        canvas.Translate(box.MidX, box.MidY);
        // The middle is at zero by now, so the lean doesn't shift the word: at a height of 50 its
        // top moves 3.5 right and its foot 3.5 left.
        canvas.Skew(-0.14f, 0);
        using var letters = Letters.Outline(words, 0, 0, box.Height, SKTextAlign.Center);
        Brush.Line(canvas, letters, Palette.Ink, box.Height * 0.42f);
        Brush.Line(canvas, letters, SKColors.White, box.Height * 0.22f);
        Brush.Line(canvas, letters, face.Shade.Darker(0.45f), box.Height * 0.1f);
        Brush.FillCel(canvas, letters, face, 0.52f);
        canvas.Restore();
    }

    /// <summary>The medal that holds the player's rank, between laurels.</summary>
    public static void RankMedal(SKCanvas canvas, SKRect box)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        Icon(canvas, "laurels", SKRect.Inflate(box, 1, 1), Palette.Gold, Palette.Ink, 4);
        // Covers the middle of the laurels with a medal 72 percent as wide as the box. The rank
        // itself isn't drawn here.
        Medal(canvas, middle, box.Width * 0.36f, Tones.NightLight, Palette.Night);
    }

    /// <summary>A chest of the spoils, closed, or open with light inside.</summary>
    public static void Chest(SKCanvas canvas, SKRect box, bool isOpen)
    {
        canvas.Save();
        canvas.Translate(box.Left, box.Top);
        // All numbers below are on a field 64 wide; the width sets the scale for both directions.
        canvas.Scale(box.Width / 64);
        var (light, shade) = (SKColor.Parse("#b8703f"), SKColor.Parse("#8a4a2a"));
        using var body = Shapes.Path("M5 28H59V48Q59 54 53 54H11Q5 54 5 48Z");
        using var lid = Shapes.Path(isOpen ? "M3 22L10 4Q12 0 17 0H47Q52 0 54 4L61 22Z" : "M5 27V18Q5 4 19 4H45Q59 4 59 18V27Z");
        using var hollow = Shapes.Path("M5 30L3 20H61L59 30Z");
        // Body and lid are joined so that shadow and contour go around the chest as a whole.
        using var whole = body.Op(lid, SKPathOp.Union);
        Brush.Shadow(canvas, whole, 3, 3, 120);
        Brush.Line(canvas, whole, Palette.Ink, 5);
        Brush.FillCel(canvas, lid, isOpen ? shade : light, isOpen ? shade.Darker(0.25f) : shade, 0.6f);
        Brush.FillCel(canvas, body, light, shade, 0.55f);
        if (isOpen)
        {
            Brush.Line(canvas, hollow, Palette.Ink, 4);
            Brush.Fade(canvas, hollow, SKColor.Parse("#fffbe0"), SKColor.Parse("#ffd569"));
        }
        // On an open chest the bands cover the body, from 31 to 54; on a closed one they start at
        // 5 and run over the lid too.
        foreach (var x in (float[])[12, 46])
        {
            using var band = Shapes.Block(x, isOpen ? 31 : 5, 6, isOpen ? 23 : 49);
            Brush.Line(canvas, band, Palette.Ink, 2.4f);
            Brush.FillCel(canvas, band, Tones.GoldFace, 0.5f);
        }
        // Comes after the bands and hides the seam: of lid and body when closed, of the hollow's
        // lower edge when open.
        using var rim = Shapes.Block(5, isOpen ? 29 : 25, 54, 6);
        Brush.Line(canvas, rim, Palette.Ink, 2.4f);
        Brush.FillCel(canvas, rim, Tones.GoldFace, 0.5f);
        // Bolt and keyhole both sit 7 units lower on an open chest, so their two offsets have to
        // change together.
        using var bolt = Shapes.Round(Shapes.Box(26, isOpen ? 29 : 22, 12, 15), 3);
        Brush.Line(canvas, bolt, Palette.Ink, 3);
        Brush.FillCel(canvas, bolt, SKColor.Parse("#fff0b4"), Palette.Gold, 0.5f);
        using var hole = Shapes.Circle(new(32, isOpen ? 36 : 29), 2.2f);
        Brush.Fill(canvas, hole, Palette.Ink);
        canvas.Restore();
    }
}
