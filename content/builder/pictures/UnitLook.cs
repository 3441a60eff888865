using Builder.Characters;

namespace Builder.Pictures;

/// <summary>One unit as the game names it: family, variant, element. A variant is its family in another colour.</summary>
sealed record UnitLook(Member Member, int Variant, Element Element)
{
    public static readonly UnitLook[] All =
    [
        .. Figures.Cast.Select(member => new UnitLook(member, 1, member.Element)),
        new(Figures.Cast.First(member => member.Id == "9001"), 2, Element.Fire),
        new(Figures.Cast.First(member => member.Id == "9002"), 2, Element.Fire),
        new(Figures.Cast.First(member => member.Id == "9003"), 2, Element.Light),
    ];

    /// <summary>As it stands in paths: "5001_01_01".</summary>
    public string Code => $"{Member.Id}_{Variant:00}_{(int)Element:00}";

    /// <summary>The unit's number in the game's data: 5001011.</summary>
    public string Number => $"{Member.Id}{Variant:00}{(int)Element}";

    /// <summary>The guild's own can be called and turned into equipment; what the Hush has emptied can't.</summary>
    public bool IsHero => Member.Id[0] != '9';

    public void Draw(SKCanvas canvas, SKRect where, Crop crop, Mood mood = Mood.Calm) =>
        Coloured(canvas, () => Figures.Illustration(canvas, Member.Id, where, crop, mood));

    public void DrawWithFace(SKCanvas canvas, SKRect where, Mood mood, Twitch twitch = Twitch.None) =>
        Coloured(canvas, () => Figures.WithFace(canvas, Member.Id, where, mood, twitch));

    /// <summary>How much lower it ends than a grown person, as a share of a whole picture's height.</summary>
    /// <param name="shape">The picture's width by its height.</param>
    public float MissingHeight(float shape)
    {
        if (Heroes.Find(Member.Id) is { } hero)
            return Tall.MissingHeight(hero);
        var being = Creature.Find(Member.Id)!;
        var view = being.View(Crop.Full, shape);
        return Math.Max(0, (being.Whole.Top - view.Top) / view.Height - 0.05f);
    }

    /// <summary>Draws in the colours of the variant.</summary>
    public void Coloured(SKCanvas canvas, Action draw)
    {
        if (Variant == 1)
            draw();
        else
            Figures.Tinted(canvas, Element, draw);
    }
}
