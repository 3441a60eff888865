namespace Builder.Interface;

public static partial class Kit
{
    /// <summary>A page of the home scene and the sign that stands for it everywhere.</summary>
    public sealed record PageButton(string Name, string Icon);

    /// <summary>The first place belongs to the way out into the world; on other pages the way home takes it.</summary>
    public static readonly PageButton Quest = new("出發", "own-compass"), Home = new("公會", "camping-tent");

    public static readonly PageButton[] Pages =
        [new("角色", "cowled"), new("裝備", "crossed-swords"), new("轉蛋", "crystal-ball"), new("商店", "swap-bag"), new("選單", "own-menu")];

    public const float HeaderHeight = 56, FooterHeight = 80;

    /// <summary>The strip at the top of a page: the way back, the page's name, money.</summary>
    public static void PageHeader(SKCanvas canvas, float width, string title, string gems, string coins)
    {
        Strip(canvas, new(0, 0, width, HeaderHeight), below: true);
        RoundButton(canvas, new(30, 27), 21, "own-back");
        Letters.Draw(canvas, title, 62, 27, 21, Palette.Paper, SKTextAlign.Left, Letters.Black, Tones.NightDeep, 4);
        Currency(canvas, Shapes.Box(width - 232, 14, 108, 26), "cut-diamond", Tones.Diamond, gems);
        Currency(canvas, Shapes.Box(width - 114, 14, 106, 26), "two-coins", Palette.Gold, coins, plus: false);
    }

    /// <summary>Five page buttons, the chosen one lit, and the large one at the right, under the thumb.</summary>
    public static void Footer(SKCanvas canvas, float width, float bottom, int chosen = -1, int badge = -1, bool atHome = false)
    {
        var top = bottom - FooterHeight;
        Strip(canvas, new(0, top, width, bottom + 4), below: false);
        const float place = 73;
        for (var i = 0; i < Pages.Length; i++)
        {
            var middle = new SKPoint(6 + place * (i + 0.5f), top + 34);
            var lit = i == chosen;
            if (lit)
                Brush.Glow(canvas, middle, 40, Palette.Gold.WithAlpha(150));
            Icon(canvas, Pages[i].Icon, Around(middle, lit ? 20 : 18), lit ? Palette.Gold : Palette.Paper, Tones.NightDeep, 4.5f);
            Letters.Draw(canvas, Pages[i].Name, middle.X, top + 65, 14, lit ? Tones.GoldLight : Palette.Paper, SKTextAlign.Center, Letters.Black, Tones.NightDeep, 3.5f);
            if (i > 0)
                canvas.DrawRect(Shapes.Box(6 + place * i - 0.5f, top + 20, 1, FooterHeight - 36), new SKPaint { Color = Tones.NightLine.WithAlpha(120) });
            if (i == badge)
                Badge(canvas, new(middle.X + 20, top + 16), "1");
        }
        GreatButton(canvas, new(width - 54, top + 24), atHome ? Quest : Home, atHome);
    }

    /// <summary>The way out (gold) or the way home (night): larger than the rest and above the strip's edge.</summary>
    public static void GreatButton(SKCanvas canvas, SKPoint middle, PageButton page, bool primary)
    {
        var radius = primary ? 46f : 38f;
        if (primary)
            Brush.Glow(canvas, middle, radius * 1.5f, Palette.Gold.WithAlpha(120));
        using var ring = Shapes.Circle(middle, radius);
        Brush.Shadow(canvas, ring, 4, 4, 140);
        var (light, shade) = primary ? Tones.GoldFace : Tones.NightFace;
        Medal(canvas, middle, radius, light, shade);
        using var line = Shapes.Circle(middle, radius * 0.74f);
        Brush.Line(canvas, line, (primary ? Tones.GoldDeep : Tones.NightLine).WithAlpha(130), 1.2f);
        foreach (var (x, y) in ((float, float)[])[(0, -1), (-1, 0), (1, 0)])
            Gem(canvas, new(middle.X + x * radius * 0.93f, middle.Y + y * radius * 0.93f), 4.5f);
        Icon(canvas, page.Icon, Around(new(middle.X, middle.Y - radius * 0.26f), radius * 0.43f), Palette.Paper, primary ? SKColor.Parse("#6b3413") : Tones.NightDeep, 4.5f);
        Letters.Draw(canvas, page.Name, middle.X, middle.Y + radius * 0.44f, primary ? 20 : 15, Palette.Paper, SKTextAlign.Center, Letters.Black, primary ? SKColor.Parse("#6b3413") : Palette.Ink, 6);
    }

    /// <summary>The ground of the header (edge below) and of the footer (edge above).</summary>
    public static void Strip(SKCanvas canvas, SKRect box, bool below)
    {
        using var shape = Shapes.Path(FormattableString.Invariant($"M{box.Left} {box.Top}H{box.Right}V{box.Bottom}H{box.Left}Z"));
        Brush.Shadow(canvas, shape, below ? 3 : -3, 5, 130);
        Brush.Fade(canvas, shape, below ? [Tones.NightDeep, Palette.Night] : [Tones.NightLight, Palette.Night, Tones.NightDeep]);
        var edge = below ? box.Bottom : box.Top;
        canvas.DrawRect(Shapes.Box(box.Left, edge - 2.5f, box.Width, 5), new SKPaint { Color = Palette.Ink });
        canvas.DrawRect(Shapes.Box(box.Left, edge - 1.2f, box.Width, 2.4f), new SKPaint { Color = Palette.Gold });
        canvas.DrawRect(Shapes.Box(box.Left, below ? edge - 7 : edge + 6, box.Width, 1), new SKPaint { Color = Tones.NightLine.WithAlpha(150) });
    }
}
