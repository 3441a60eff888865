/*
 * Paints the picture of one lottery in layers: a glow in its colour, the figures, then the words.
 * The figures stand in a canvas layer of their own so that a mask can fade them out at the bottom
 * without touching the glow. Places gives each name a spot and a size, Stand paints it there, and
 * Words sets note and title on a dark band after the layer is closed, so they keep their full
 * strength.
 */
using Builder.Characters;
using Builder.Interface;

namespace Builder.Lottery;

/// <summary>
/// Whom a lottery promises, standing in the summoning ring, with its name below. Lists show the middle of the picture, which
/// therefore has faces and words.
/// </summary>
static class KeyArt
{
    /// <param name="heroes">Who stands in the middle, then at the left and the right.</param>
    public static void Paint(SKCanvas canvas, SKRect box, string[] heroes, SKColor colour, string note, string title)
    {
        Brush.Glow(canvas, new(box.MidX, box.Top + box.Height * 0.42f), box.Height * 0.5f, colour.Mix(SKColors.White, 0.3f).WithAlpha(120));
        canvas.SaveLayer();
        foreach (var (hero, x, size) in Places(heroes).Reverse())
            Stand(canvas, box, hero, x, size);
        // DstIn keeps what is there in proportion to the alpha of the mask. In a box 400 high the
        // figures are whole down to 288 and gone at 392.
        Brush.Fade(canvas, Shapes.Round(SKRect.Inflate(box, 20, 0), 0), [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, 0.72f, 0.98f], SKBlendMode.DstIn);
        canvas.Restore();
        Words(canvas, box, colour, note, title);
    }

    /// <summary>
    /// Zip ends with the shorter list: one name stands in the middle, a second goes left, a third
    /// right, and further names are dropped. Paint goes through them backwards so that the middle
    /// one lies in front.
    /// </summary>
    static IEnumerable<(string Hero, float X, float Size)> Places(string[] heroes) =>
        heroes.Zip([(0f, 1f), (-0.33f, 0.9f), (0.33f, 0.9f)], (hero, place) => (hero, place.Item1, place.Item2));

    static void Stand(SKCanvas canvas, SKRect box, string hero, float x, float size)
    {
        var middle = box.MidX + x * box.Width;
        // This word stands for the lantern instead of a figure. Its 110 by 170 is fixed and
        // follows neither the box nor the size.
        if (hero == "lantern")
        {
            Brush.Glow(canvas, new(middle, box.Top + box.Height * 0.4f), 130, Colours.Hex("#ffb050", 0.7f));
            OldLantern.Paint(canvas, SKRect.Create(middle - 55, box.Top + box.Height * 0.2f, 110, 170), Flame.Bronze);
            return;
        }
        var isPerson = Figures.IsPerson(hero);
        // A person is nearly twice as high as the box, so the lower part runs out of it and the
        // face is large.
        var high = box.Height * (isPerson ? 1.95f : 1.3f) * size;
        // A person hangs from the top, others stand on a line at 0.72 of the height. In a box 400
        // high the middle person starts at 8 and is 780 high; one at the side starts at 44 and is
        // 702 high.
        var top = box.Top + box.Height * (isPerson ? 0.02f + (1 - size) * 0.9f : 0.72f) - (isPerson ? 0 : high);
        Figures.Illustration(canvas, hero, new(middle - high * 0.3f, top, middle + high * 0.3f, top + high), Crop.Full, isPerson && x == 0 ? Mood.Happy : Mood.Calm);
    }

    static void Words(SKCanvas canvas, SKRect box, SKColor colour, string note, string title)
    {
        var middle = box.Top + box.Height * 0.69f;
        // Fits the title into 0.84 of the width, reckoning one size per letter and 0.35 for having
        // spaces at all, but never above 62. In a box 456 wide, twelve letters in two words give
        // 383 / 12.35, about 31; six letters in one word stop at 62.
        var size = Math.Min(62, box.Width * 0.84f / (title.Replace(" ", "").Length + (title.Contains(' ') ? 0.35f : 0)));
        Shade(canvas, SKRect.Create(box.Left, middle - size * 1.15f, box.Width, size * 2.1f));
        Letters.Draw(canvas, note, box.MidX, middle - size * 0.82f, 21, Tones.GoldLight, SKTextAlign.Center, Letters.Black, Palette.Ink, 6);
        var metal = new LetterMetal("#ffffff", "#fff6fb", Code(colour.Mix(SKColors.White, 0.55f)), Code(colour.Mix(Palette.Ink, 0.25f)), "#1d2238", "#ffffff");
        Kit.Lettering(canvas, title, new(box.MidX, middle), size, metal, slant: -0.06f, hasRim: false);
    }

    /// <summary>Dusk behind the words that fades to all sides.</summary>
    static void Shade(SKCanvas canvas, SKRect where)
    {
        using var band = Shapes.Round(where, 0);
        // The second fade multiplies the alpha of the first, which needs a layer; straight on the
        // canvas it would wipe out the picture behind. Half way into the left quarter, 190 becomes
        // 95.
        canvas.SaveLayer();
        Brush.Fade(canvas, band, [Tones.NightDeep.WithAlpha(0), Tones.NightDeep.WithAlpha(190), Tones.NightDeep.WithAlpha(190), Tones.NightDeep.WithAlpha(0)], [0, 0.35f, 0.7f, 1]);
        Brush.Fade(canvas, band, [SKColors.Transparent, SKColors.Black, SKColors.Black, SKColors.Transparent], [0, 0.25f, 0.75f, 1], SKBlendMode.DstIn, across: true);
        canvas.Restore();
    }

    /// <summary>
    /// LetterMetal takes its colours as text. The alpha is dropped, and two digits for each part
    /// keep small values in place, as 5 becomes 05.
    /// </summary>
    static string Code(SKColor colour) => $"#{colour.Red:x2}{colour.Green:x2}{colour.Blue:x2}";
}
