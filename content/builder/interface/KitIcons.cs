namespace Builder.Interface;

public static partial class Kit
{
    static readonly Dictionary<Element, string> ElementIcons = new()
    {
        [Element.None] = "star-shuriken", [Element.Fire] = "fire", [Element.Water] = "water-drop", [Element.Wood] = "linden-leaf", [Element.Light] = "own-sun", [Element.Darkness] = "own-moon",
    };

    /// <summary>An icon in two tones of a colour with a dark edge, so that the borrowed shapes belong to the style.</summary>
    public static void Icon(SKCanvas canvas, string name, SKRect box, SKColor colour, SKColor? edge = null, float edgeWidth = 3)
    {
        using var shape = Shapes.Fit(Assets.Icon(name), new(0, 0, 512, 512), box);
        Brush.Line(canvas, shape, edge ?? Palette.Ink, edgeWidth);
        Brush.FillCel(canvas, shape, Colours.Lighter(colour, 0.25f), Colours.Mix(colour, Tones.GoldDeep, 0.12f), 0.55f);
    }

    /// <summary>An icon in one flat colour, for signs on buttons.</summary>
    public static void Sign(SKCanvas canvas, string name, SKRect box, SKColor colour)
    {
        using var shape = Shapes.Fit(Assets.Icon(name), new(0, 0, 512, 512), box);
        Brush.Fill(canvas, shape, colour);
    }

    /// <summary>The element: always the same colour and the same sign, in a stone with a gold setting.</summary>
    public static void ElementIcon(SKCanvas canvas, Element element, SKPoint middle, float radius)
    {
        var colour = Palette.Of(element);
        Medal(canvas, middle, radius, Colours.Lighter(colour, 0.12f), Colours.Mix(colour, Palette.Ink, 0.25f));
        Icon(canvas, ElementIcons[element], Around(middle, radius * 0.6f), SKColors.White, Colours.Darker(colour, 0.6f), radius * 0.16f);
    }

    /// <summary>A command's picture: it fills its frame up to the edge.</summary>
    public static void SkillPicture(SKCanvas canvas, SKRect box, string icon, SKColor colour)
    {
        using var ground = Shapes.Round(box, 0);
        Brush.FillCel(canvas, ground, colour.Mix(SKColors.White, 0.08f), colour.Mix(Palette.Ink, 0.22f), 0.68f);
        Rays(canvas, new(box.MidX, box.MidY), box.Width, SKColors.White.WithAlpha(26));
        Icon(canvas, icon, Shapes.Inset(box, box.Width * 0.18f), Palette.Paper, colour.Darker(0.75f), 4);
    }

    /// <summary>Where no skill is set.</summary>
    public static void NoSkill(SKCanvas canvas, SKRect box)
    {
        using var ground = Shapes.Round(box, 0);
        Brush.Fade(canvas, ground, Palette.Night, Tones.NightDeep);
        using var ring = Shapes.Diamond(new(box.MidX, box.MidY), box.Width * 0.18f);
        Brush.Line(canvas, ring, Tones.NightLine, 2);
    }

    /// <summary>A skill that works by itself: a sign in its colour on a night medal.</summary>
    public static void PassivePicture(SKCanvas canvas, SKRect box, string icon, SKColor colour)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        Medal(canvas, middle, box.Width / 2 - 3, Tones.NightLight, Palette.Night);
        Icon(canvas, icon, Around(middle, box.Width * 0.3f), colour.Lighter(0.25f), Tones.NightDeep, 4);
    }

    /// <summary>A round face in a gold ring.</summary>
    static void Medal(SKCanvas canvas, SKPoint middle, float radius, SKColor light, SKColor shade)
    {
        using var ring = Shapes.Circle(middle, radius);
        Brush.Line(canvas, ring, Palette.Ink, MathF.Max(2, radius * 0.18f));
        Brush.Fade(canvas, ring, Tones.GoldLight, Palette.Gold, Tones.GoldShade);
        using var face = Shapes.Circle(middle, radius * 0.84f);
        Brush.Line(canvas, face, Tones.GoldDeep, MathF.Max(0.8f, radius * 0.05f));
        Brush.FillCel(canvas, face, light, shade, 0.58f);
    }

    static SKRect Around(SKPoint middle, float radius) => new(middle.X - radius, middle.Y - radius, middle.X + radius, middle.Y + radius);
}
