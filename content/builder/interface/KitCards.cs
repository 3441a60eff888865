namespace Builder.Interface;

public static partial class Kit
{
    /// <summary>The metal of each rarity: light, middle, shade.</summary>
    static readonly SKColor[][] Metals =
    [
        Metal("#d5dbe6", "#9aa3b5", "#667089"),
        Metal("#eec29a", "#b97a4c", "#7a4630"),
        Metal("#f2f8ff", "#a9c3e4", "#6a82b4"),
        Metal("#fff0b4", "#f0b64a", "#b0691f"),
        Metal("#ffd9c8", "#ee6a56", "#a02f55"),
        Metal("#d8fff4", "#b58cff", "#f0608e"),
    ];

    static SKColor[] Metal(params string[] tones) => [.. tones.Select(SKColor.Parse)];

    public static SKColor[] MetalOf(int rarity) => Metals[Math.Clamp(rarity, 1, 6) - 1];

    /// <summary>The frame of a unit's card with its ground; the picture is drawn between the two by the caller's action.</summary>
    public static void Card(SKCanvas canvas, SKRect box, int rarity, Action<SKRect> picture)
    {
        var metal = MetalOf(rarity);
        using var outer = Shapes.Ticket(box, 8);
        Brush.Shadow(canvas, outer, 3, 3, 110);
        Brush.Line(canvas, outer, Palette.Ink, 4);
        if (rarity == 6)
            Brush.Fade(canvas, outer, SKColor.Parse("#ffe29a"), SKColor.Parse("#ff9fb8"), SKColor.Parse("#b58cff"), SKColor.Parse("#6fe0d2"));
        else
            Brush.Fade(canvas, outer, metal);
        var inside = Shapes.Inset(box, 4);
        using var face = Shapes.Ticket(inside, 7);
        Brush.Fade(canvas, face, Colours.Mix(metal[0], SKColors.White, 0.35f), Colours.Mix(metal[1], Tones.NightLight, 0.35f), Colours.Mix(metal[2], Palette.Night, 0.45f));
        Brush.Inside(canvas, face, () => picture(inside));
        Brush.Line(canvas, face, Palette.Ink, 1.6f);
        using var rim = Shapes.Ticket(Shapes.Inset(box, 1.5f), 8);
        Brush.Line(canvas, rim, SKColors.White.WithAlpha(130), 1);
    }

    /// <summary>A thing one can own, on a ground of its rarity that is dark enough for gold.</summary>
    public static void ItemCard(SKCanvas canvas, SKRect box, string icon, SKColor colour, int rarity) => Card(canvas, box, rarity, inside =>
    {
        var metal = MetalOf(rarity);
        using var ground = Shapes.Round(inside, 0);
        Brush.Fade(canvas, ground, metal[2].Mix(Palette.Night, 0.55f), metal[2].Mix(Tones.NightDeep, 0.8f));
        Rays(canvas, new(box.MidX, box.MidY), box.Height, metal[0].WithAlpha(28));
        Brush.Glow(canvas, new(box.MidX, box.MidY), box.Width * 0.5f, metal[1].WithAlpha(90));
        Thing(canvas, icon, Shapes.Inset(inside, inside.Width * 0.14f), colour);
    });

    /// <summary>An icon, and on it the sign that its name has after a plus: what a stone is good for.</summary>
    public static void Thing(SKCanvas canvas, string icon, SKRect box, SKColor colour)
    {
        var names = icon.Split('+');
        Icon(canvas, names[0], box, colour, Palette.Ink, 4);
        if (names.Length == 1)
            return;
        using var face = Shapes.Circle(new(box.MidX, box.MidY), box.Width * 0.33f);
        Brush.Fill(canvas, face, colour.Darker(0.65f));
        Sign(canvas, names[1], Around(new(box.MidX, box.MidY), box.Width * 0.25f), Palette.Paper);
    }

    /// <summary>Flat rays from a middle: the ground of cards, prizes and titles.</summary>
    public static void Rays(SKCanvas canvas, SKPoint middle, float reach, SKColor colour, int count = 12)
    {
        for (var i = 0; i < count; i++)
        {
            var angle = MathF.Tau * i / count;
            var half = MathF.PI / count / 2;
            using var ray = Shapes.Polygon(middle,
                new(middle.X + MathF.Cos(angle - half) * reach, middle.Y + MathF.Sin(angle - half) * reach),
                new(middle.X + MathF.Cos(angle + half) * reach, middle.Y + MathF.Sin(angle + half) * reach));
            Brush.Fill(canvas, ray, colour);
        }
    }
}
