namespace Builder.Interface;

public static partial class Kit
{
    /// <summary>The ground of a speaker's name.</summary>
    public static void NamePlate(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Pointed(box, 11);
        Brush.Shadow(canvas, shape, 2, 2);
        Brush.Line(canvas, shape, Palette.Ink, 4.5f);
        Brush.FillCel(canvas, shape, Tones.GoldFace, 0.54f);
        using var line = Shapes.Pointed(Shapes.Inset(box, 5), 8);
        Brush.Line(canvas, line, Tones.GoldDeep.WithAlpha(120), 1.2f);
    }

    /// <summary>What somebody on the screen says to the player. Its tail lies over the edge, on the side of who speaks.</summary>
    public static void Bubble(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Round(box, 14);
        Brush.Shadow(canvas, shape);
        Brush.Line(canvas, shape, Palette.Ink, 4.5f);
        Brush.Fade(canvas, shape, SKColors.White, Palette.Paper);
    }

    public static void BubbleTail(SKCanvas canvas, SKRect box)
    {
        using var tail = Shapes.Polygon(new(box.Left, box.Top + 8), new(box.Right - 2, box.Top + 14), new(box.Left, box.Bottom - 14));
        canvas.ClipRect(new(box.Left, box.Top - 8, box.Right + 8, box.Bottom + 8));
        Brush.Line(canvas, tail, Palette.Ink, 4.5f);
        canvas.DrawRect(Shapes.Box(box.Left, box.Top + 10.5f, 3, box.Height - 27), new SKPaint { Color = Colours.Mix(SKColors.White, Palette.Paper, 0.5f) });
        Brush.Fill(canvas, tail, Colours.Mix(SKColors.White, Palette.Paper, 0.5f));
    }

    /// <summary>Eight feathers in a ring; the brightest one walks round while the game waits.</summary>
    public static void Spinner(SKCanvas canvas, SKPoint middle, float radius, int step = 0)
    {
        for (var i = 0; i < 8; i++)
        {
            var bright = ((i - step) % 8 + 8) % 8 / 7f;
            canvas.Save();
            canvas.Translate(middle.X, middle.Y);
            canvas.RotateDegrees(i * 45);
            using var feather = Shapes.Path(FormattableString.Invariant(
                $"M0 {-radius * 0.38f}Q{radius * 0.26f} {-radius * 0.55f} {radius * 0.14f} {-radius * 0.9f}L0 {-radius}Q{-radius * 0.2f} {-radius * 0.7f} 0 {-radius * 0.38f}Z"));
            Brush.Line(canvas, feather, Palette.Ink, radius * 0.1f);
            Brush.Fill(canvas, feather, Colours.Mix(Tones.NightLight, Tones.GoldLight, bright * bright));
            canvas.Restore();
        }
    }
}
