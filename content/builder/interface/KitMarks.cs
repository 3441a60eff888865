using Builder.Scenery;

namespace Builder.Interface;

/// <summary>Small marks on cards, rows and lists.</summary>
static partial class Kit
{
    /// <summary>A star in the metal of a rarity's group: silver, bronze-gold, gold, rose.</summary>
    public static void Star(SKCanvas canvas, SKRect box, string light, string shade)
    {
        using var star = Shapes.Star(new(box.MidX, box.MidY), box.Width / 2);
        Brush.Line(canvas, star, Palette.Ink, box.Width * 0.25f);
        Brush.FillCel(canvas, star, SKColor.Parse(light), SKColor.Parse(shade), 0.55f);
    }

    /// <summary>A number or letter on a pointed plate.</summary>
    public static void Mark(SKCanvas canvas, SKRect box, string text, (SKColor Light, SKColor Shade) face)
    {
        using var shape = Shapes.Pointed(box, box.Height * 0.25f);
        Brush.Line(canvas, shape, Palette.Ink, 4);
        Brush.FillCel(canvas, shape, face, 0.5f);
        Letters.Draw(canvas, text, box.MidX, box.MidY, box.Height * 0.62f, SKColors.White, SKTextAlign.Center, Letters.Black, Palette.Ink, 3, box.Width - 8);
    }

    /// <summary>A round badge with a sign, for states and scenes; an arrow tells whether a value goes up or down.</summary>
    public static void State(SKCanvas canvas, SKRect box, string icon, bool good, bool arrow)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        var colour = good ? Palette.Teal : Palette.Coral;
        Medal(canvas, middle, box.Width / 2, colour.Lighter(0.1f), colour.Darker(0.25f));
        Icon(canvas, icon, Around(middle, box.Width * 0.3f), SKColors.White, colour.Darker(0.65f), 3);
        if (arrow)
            Icon(canvas, good ? "own-up" : "own-down", Shapes.Box(box.Right - 13, good ? box.Top - 1 : box.Bottom - 12, 13, 13), good ? Tones.GoldLight : SKColors.White, Palette.Ink, 3);
    }

    /// <summary>How one stands to somebody: a sign on a face of its own colour, to be tapped.</summary>
    public static void Relation(SKCanvas canvas, SKRect box, string icon, SKColor colour)
    {
        var (middle, radius) = (new SKPoint(box.MidX, box.MidY), box.Width / 2 - 2);
        using var ring = Shapes.Circle(middle, radius);
        Brush.Shadow(canvas, ring, 3, 3, 110);
        Medal(canvas, middle, radius, colour.Lighter(0.12f), colour.Darker(0.2f));
        Icon(canvas, icon, Around(middle, radius * 0.56f), Palette.Paper, colour.Darker(0.65f), 2.5f);
    }

    /// <summary>The emblem of a rank: its name or letter on a medal between laurels.</summary>
    public static void RankEmblem(SKCanvas canvas, SKRect box, string letter, int metal)
    {
        var tones = MetalOf(metal);
        var middle = new SKPoint(box.MidX, box.MidY);
        Icon(canvas, "laurels", SKRect.Inflate(box, -1, -1), tones[1], Palette.Ink, 3);
        Medal(canvas, middle, box.Width * 0.3f, tones[0], tones[2]);
        Letters.Draw(canvas, letter, middle.X, middle.Y, box.Width * (letter.Length > 2 ? 0.2f : 0.3f), SKColors.White, SKTextAlign.Center, Letters.Black, Palette.Ink, 4);
    }

    /// <summary>The guild's seal in red wax, on whatever has arrived.</summary>
    public static void Seal(SKCanvas canvas, SKRect box)
    {
        var (middle, radius) = (new SKPoint(box.MidX, box.MidY), box.Width / 2 - 2);
        // Wax runs out unevenly.
        using var wax = Shapes.Ovals(Enumerable.Range(0, 8).Select(i => float.SinCos(i * float.Tau / 8)).Select((way, i) =>
            (middle.X + way.Sin * radius * 0.4f, middle.Y + way.Cos * radius * 0.4f, radius * (i % 3 == 0 ? 0.6f : 0.53f), radius * 0.57f)));
        using var press = Shapes.Circle(middle, radius * 0.74f);
        Brush.Shadow(canvas, wax, 1, 2, 110);
        Brush.Line(canvas, wax, Palette.Ink, 3.5f);
        Brush.FillCel(canvas, wax, Tones.CoralFace, 0.55f);
        Brush.Fill(canvas, press, Palette.Coral.Darker(0.28f));
        Sign(canvas, "raven", Around(middle, radius * 0.56f), Palette.Paper);
    }

    /// <summary>A small lantern that tells how far a unit is awakened.</summary>
    public static void Lamp(SKCanvas canvas, SKRect box, SKColor? light)
    {
        if (light is { } lit)
            Brush.Glow(canvas, new(box.MidX, box.MidY), box.Width * 0.75f, lit.WithAlpha(170));
        Icon(canvas, "lantern-flame", box, light ?? SKColor.Parse("#59628a"), Palette.Ink, 3);
    }

    /// <summary>A sign that stands beside a head in a story.</summary>
    public static void Emotion(SKCanvas canvas, SKRect box, string icon, SKColor colour)
    {
        using var bubble = Shapes.Circle(new(box.MidX, box.MidY - 2), box.Width / 2 - 2);
        using var tail = Shapes.Polygon(new(box.Left + 10, box.Bottom - 16), new(box.Left + 4, box.Bottom + 2), new(box.Left + 24, box.Bottom - 6));
        using var whole = bubble.Op(tail, SKPathOp.Union);
        Brush.Shadow(canvas, whole, 2, 2);
        Brush.Line(canvas, whole, Palette.Ink, 4.5f);
        Brush.Fade(canvas, whole, SKColors.White, Palette.Paper);
        Icon(canvas, icon, Around(new(box.MidX, box.MidY - 2), box.Width * 0.3f), colour, Palette.Ink, 3);
    }

    /// <summary>What an enchantment adds; a share in percent has a second ring.</summary>
    public static void Enchantment(SKCanvas canvas, SKRect box, string? icon, SKColor colour, bool share)
    {
        using var stone = Shapes.Diamond(new(box.MidX, box.MidY), box.Width / 2);
        Brush.Line(canvas, stone, Palette.Ink, 3);
        Brush.FillCel(canvas, stone, share ? colour.Darker(0.2f) : Tones.NightLight, share ? colour.Darker(0.45f) : Palette.Night, 0.5f);
        Brush.Line(canvas, stone, colour, 1.4f);
        if (icon != null)
            Icon(canvas, icon, Around(new(box.MidX, box.MidY), box.Width * 0.27f), share ? SKColors.White : colour.Lighter(0.2f), Tones.NightDeep, 2.5f);
    }

    /// <summary>The ground of a unit's picture in the colour of its element.</summary>
    public static void ElementCard(SKCanvas canvas, SKRect box, Element element)
    {
        var colour = Palette.Of(element);
        using var outer = Shapes.Ticket(box, 8);
        Brush.Shadow(canvas, outer, 3, 3, 110);
        Brush.Line(canvas, outer, Palette.Ink, 4);
        Brush.Fade(canvas, outer, colour.Lighter(0.45f), colour, colour.Darker(0.25f));
        using var face = Shapes.Ticket(Shapes.Inset(box, 4), 7);
        Brush.Fade(canvas, face, colour.Mix(SKColors.White, 0.6f), colour.Mix(Tones.NightLight, 0.45f));
        Brush.Inside(canvas, face, () => Rays(canvas, new(box.MidX, box.MidY), box.Height, SKColors.White.WithAlpha(40)));
        Brush.Line(canvas, face, Palette.Ink, 1.6f);
    }

    /// <summary>A place in a gold ring.</summary>
    public static void PlaceMedal(SKCanvas canvas, SKRect box, string place)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        Medal(canvas, middle, box.Width / 2 - 3, Palette.Night, Palette.Night);
        using var face = Shapes.Circle(middle, box.Width * 0.38f);
        Brush.Inside(canvas, face, () => World.Place(canvas, place, SKRect.Create(box.Left, box.MidY - box.Width * 0.46f, box.Width, box.Width * 5 / 3)));
        Brush.Line(canvas, face, Palette.Ink, 1.5f);
    }
}
