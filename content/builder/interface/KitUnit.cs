using Builder.Characters;

namespace Builder.Interface;

static partial class Kit
{
    /// <summary>A page about one unit takes its colour from the element: rays and two rings behind the figure.</summary>
    public static void UnitGround(SKCanvas canvas, SKRect box, SKColor colour)
    {
        var middle = new SKPoint(box.Left + box.Width * 0.6f, box.Top + box.Height * 0.35f);
        using var ground = Shapes.Round(box, 0);
        Brush.Fade(canvas, ground, colour.Mix(Palette.Night, 0.35f), colour.Mix(SKColors.White, 0.45f), colour.Mix(Palette.Night, 0.5f));
        Rays(canvas, new(middle.X, middle.Y + 20), 700, SKColors.White.WithAlpha(22), 16);
        using var ring = Shapes.Circle(middle, 176);
        Brush.Line(canvas, ring, SKColors.White.WithAlpha(70), 2);
        using var inner = Shapes.Circle(middle, 164);
        Brush.Line(canvas, inner, SKColors.White.WithAlpha(40), 8);
    }

    /// <summary>The stone that calls a unit, in its colour. Who it calls is shown on it by the icon.</summary>
    public static void SummonStone(SKCanvas canvas, SKRect box, Member member)
    {
        Card(canvas, Shapes.Inset(box, 5), member.Rarity, inside =>
        {
            Rays(canvas, new(box.MidX, box.MidY), box.Height, SKColors.White.WithAlpha(40));
            Icon(canvas, "emerald", Shapes.Inset(inside, inside.Width * 0.14f), Palette.Of(member.Element));
        });
    }

    /// <summary>A unit that has become a piece of equipment: its face in a burning ring.</summary>
    public static void SoulPicture(SKCanvas canvas, SKRect box, Member member)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        Icon(canvas, "fire-ring", Shapes.Inset(box, 2), Palette.Of(member.Element), Palette.Ink, 3);
        FaceInGlass(canvas, middle, box.Width * 0.3f, member, Tones.NightLight);
    }

    static void FaceInGlass(SKCanvas canvas, SKPoint middle, float radius, Member member, SKColor colour)
    {
        using var glass = Shapes.Circle(middle, radius);
        Brush.Line(canvas, glass, Palette.Ink, 5);
        Brush.Line(canvas, glass, Palette.Gold, 2.5f);
        Brush.Fade(canvas, glass, colour.Lighter(0.6f), colour.Darker(0.3f));
        Brush.Inside(canvas, glass, () => Figures.Illustration(canvas, member.Id, Around(middle, radius), Crop.Face));
        using var shine = Shapes.Circle(new(middle.X - radius * 0.5f, middle.Y - radius * 0.55f), radius * 0.16f);
        Brush.Fill(canvas, shine, SKColors.White.WithAlpha(200));
    }
}
