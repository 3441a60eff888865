using Builder.Characters;
using Builder.Scenery;

namespace Builder.Interface;

static partial class Kit
{
    /// <summary>A wide picture with somebody at its right and room for words at its left. It fills its frame up to the edge.</summary>
    public static void Banner(SKCanvas canvas, SKRect box, string place, string? member, string? note, string? title)
    {
        // The horizon of all places lies a quarter below their upper edge.
        var tall = box.Width * 5 / 3;
        canvas.Save();
        canvas.ClipRect(box);
        World.Place(canvas, place, SKRect.Create(box.Left, box.MidY - tall * 0.27f, box.Width, tall));
        using var ground = Shapes.Round(box, 0);
        Brush.Fade(canvas, ground, [Tones.NightDeep.WithAlpha(190), Tones.NightDeep.WithAlpha(90), Tones.NightDeep.WithAlpha(0)], [0, 0.45f, 0.75f], across: true);
        if (member != null)
        {
            var size = MathF.Min(MathF.Max(box.Height * 1.5f, 130), box.Width * 0.58f);
            Brush.Glow(canvas, new(box.Right - size * 0.5f, box.MidY), size * 0.62f, SKColors.White.WithAlpha(90));
            Figures.Illustration(canvas, member, SKRect.Create(box.Right - size * 1.3f - 4, box.Top - size * 0.03f, size * 1.6f, size), Crop.Bust);
        }
        canvas.Restore();
        var scale = box.Height / 88;
        if (note != null)
            Letters.Draw(canvas, note, box.Left + 18, box.MidY - 16 * scale, 13 * MathF.Sqrt(scale), Tones.GoldLight, SKTextAlign.Left, Letters.Black, Palette.Ink, 4);
        if (title != null)
            Letters.Draw(canvas, title, box.Left + 18, box.MidY + 10 * scale, 20 * MathF.Sqrt(scale), SKColors.White, SKTextAlign.Left, Letters.Black, Palette.Ink, 5);
    }

    /// <summary>The ground of one stage in a list: a row with a coloured end; hard ones glow.</summary>
    public static void StageRow(SKCanvas canvas, SKRect box, bool hard)
    {
        var colour = hard ? Palette.Coral : Palette.Gold;
        using var shape = Shapes.Ticket(Shapes.Inset(box, 2), 8);
        Brush.Line(canvas, shape, hard ? Tones.CoralShade : Tones.GoldDeep, 3);
        Brush.Fade(canvas, shape, hard ? [SKColor.Parse("#fff6f0"), SKColor.Parse("#fbdccf")] : [SKColors.White, Tones.PaperShade]);
        Brush.Inside(canvas, shape, () =>
        {
            canvas.DrawRect(Shapes.Box(box.Left, box.Top, 13, box.Height), new SKPaint { Color = colour });
            canvas.DrawRect(Shapes.Box(box.Left + 13, box.Top, 1.5f, box.Height), new SKPaint { Color = hard ? Tones.CoralShade : Tones.GoldDeep });
        });
        using var line = Shapes.Ticket(Shapes.Inset(box, 6), 8);
        Brush.Line(canvas, line, (hard ? Palette.Coral : Tones.PaperLine).WithAlpha(150), 1);
    }
}
