namespace Builder.Interface;

/// <summary>Pictures that stand in for what is not drawn yet.</summary>
static partial class Kit
{
    /// <summary>Somebody in a hood, before the colour of an element.</summary>
    public static void Stranger(SKCanvas canvas, SKRect box, Element element)
    {
        var colour = Palette.Of(element);
        using var ground = Shapes.Round(box, 0);
        Brush.Fade(canvas, ground, colour.Mix(SKColors.White, 0.5f), colour.Mix(Tones.NightLight, 0.5f));
        Rays(canvas, new(box.MidX, box.MidY), box.Height, SKColors.White.WithAlpha(40));
        Icon(canvas, "cowled", Shapes.Inset(box, box.Width * 0.1f), Tones.NightLine, Palette.Ink, 4);
    }

    /// <summary>A thing that has a number but no look.</summary>
    public static void NumberedThing(SKCanvas canvas, SKRect box, string number) => Card(canvas, Shapes.Inset(box, 5), 1, inside =>
    {
        Rays(canvas, new(box.MidX, box.MidY), box.Height, SKColors.White.WithAlpha(40));
        Icon(canvas, "swap-bag", Shapes.Inset(inside, 8), Tones.PaperLine, Palette.Ink, 3);
        Letters.Draw(canvas, number, inside.Right - 5, inside.Bottom - 9, 17, SKColors.White, SKTextAlign.Right, Letters.Black, Palette.Ink, 5);
    });
}
