namespace Builder.Interface;

public static partial class Kit
{
    /// <summary>Health turns from green over gold to coral.</summary>
    public static SKColor HealthColour(float part) => part > 0.5f ? SKColor.Parse("#5fcf80") : part > 0.25f ? Palette.Gold : Palette.Coral;

    public static void Gauge(SKCanvas canvas, SKRect box, float part, SKColor colour)
    {
        var radius = box.Height / 2;
        using var groove = Shapes.Round(box, radius);
        Brush.Line(canvas, groove, Palette.Ink, MathF.Min(4, box.Height * 0.45f));
        Brush.Fill(canvas, groove, Tones.NightDeep);
        Brush.Inside(canvas, groove, () =>
        {
            var width = box.Width * part;
            using var fill = Shapes.Polygon(new(box.Left, box.Top), new(box.Left + width, box.Top), new(box.Left + width - radius * 0.8f, box.Bottom), new(box.Left, box.Bottom));
            Brush.FillCel(canvas, fill, Colours.Lighter(colour, 0.22f), Colours.Mix(colour, Palette.Ink, 0.16f), 0.5f);
            if (box.Height >= 7)
                canvas.DrawRect(Shapes.Box(box.Left + radius, box.Top + box.Height * 0.16f, MathF.Max(0, width - radius * 2), box.Height * 0.14f), new SKPaint { Color = SKColors.White.WithAlpha(170) });
        });
    }

    /// <summary>A gauge with its short name before it and its numbers over it.</summary>
    public static void NamedGauge(SKCanvas canvas, SKRect box, string name, string value, float part, SKColor colour)
    {
        var left = Letters.Draw(canvas, name, box.Left, box.MidY, 13, Palette.Gold, SKTextAlign.Left, Letters.Black, Palette.Ink, 3.5f) + 8;
        Gauge(canvas, new(box.Left + left, box.MidY - 5, box.Right, box.MidY + 5), part, colour);
        Letters.Draw(canvas, value, box.Right - 6, box.MidY - 6, 13, SKColors.White, SKTextAlign.Right, Letters.Black, Palette.Ink, 4);
    }

    /// <summary>How many things wait: coral, at the upper right of a button.</summary>
    public static void Badge(SKCanvas canvas, SKPoint middle, string number)
    {
        var width = MathF.Max(22, Letters.Width(number, 13, Letters.Black) + 12);
        BadgeFace(canvas, Shapes.Box(middle.X - width / 2, middle.Y - 11, width, 22));
        Letters.Draw(canvas, number, middle.X, middle.Y, 13, SKColors.White, SKTextAlign.Center, Letters.Black);
    }

    public static void BadgeFace(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Round(box, box.Height / 2);
        Brush.Line(canvas, shape, Palette.Ink, 4);
        Brush.Line(canvas, shape, SKColors.White, 1.5f);
        Brush.FillCel(canvas, shape, Tones.CoralFace, 0.55f);
    }

    public static void NewMark(SKCanvas canvas, SKPoint middle)
    {
        canvas.Save();
        canvas.RotateDegrees(-8, middle.X, middle.Y);
        Tag(canvas, middle, "NEW");
        canvas.Restore();
    }

    /// <summary>A short coral word on the edge of a card or a button: recommended, limited, new.</summary>
    public static void Tag(SKCanvas canvas, SKPoint middle, string word)
    {
        var width = Letters.Width(word, 13, Letters.Black) + 20;
        using var shape = Shapes.Pointed(Shapes.Box(middle.X - width / 2, middle.Y - 10, width, 20), 6);
        Brush.Line(canvas, shape, Palette.Ink, 4);
        Brush.FillCel(canvas, shape, Tones.CoralFace, 0.5f);
        Letters.Draw(canvas, word, middle.X, middle.Y, 13, SKColors.White, SKTextAlign.Center, Letters.Black, Tones.CoralShade, 2);
    }

    /// <summary>Money and stamina in the header. The plus opens the place where more is had.</summary>
    public static void Currency(SKCanvas canvas, SKRect box, string icon, SKColor colour, string amount, bool plus = true)
    {
        CurrencyPlate(canvas, box);
        Icon(canvas, icon, Around(new(box.Left + 12, box.MidY), 13), colour, Palette.Ink, 3.5f);
        var right = box.Right - 10;
        if (plus)
        {
            Plus(canvas, new(box.Right - box.Height / 2, box.MidY), box.Height / 2 - 3);
            right = box.Right - box.Height - 2;
        }
        Letters.Draw(canvas, amount, right, box.MidY, 14, Palette.Paper, SKTextAlign.Right, Letters.Bold, null, 0, right - box.Left - 28);
    }

    public static void Plus(SKCanvas canvas, SKPoint middle, float radius)
    {
        using var face = Shapes.Circle(middle, radius);
        Brush.FillCel(canvas, face, Tones.GoldFace);
        Sign(canvas, "own-plus", Around(middle, radius - 4), Tones.GoldDeep);
    }

    public static void CurrencyPlate(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Round(box, box.Height / 2);
        Brush.Line(canvas, shape, Palette.Ink, 3.5f);
        Brush.Fade(canvas, shape, Tones.NightDeep.WithAlpha(235), Palette.Night.WithAlpha(235));
        Brush.Line(canvas, shape, Tones.NightLine, 1);
    }

    /// <summary>One to six stars, from the left. Six are rose instead of gold.</summary>
    public static void Stars(SKCanvas canvas, SKPoint left, int count, float radius, int places = 0)
    {
        for (var i = 0; i < Math.Max(count, places); i++)
        {
            using var star = Shapes.Star(new(left.X + radius + i * radius * 1.75f, left.Y), radius);
            Brush.Line(canvas, star, Palette.Ink, radius * 0.5f);
            if (i >= count)
                Brush.Fill(canvas, star, SKColor.Parse("#59628a"));
            else if (count == 6)
                Brush.FillCel(canvas, star, SKColor.Parse("#ffc2d8"), SKColor.Parse("#f0608e"), 0.55f);
            else
                Brush.FillCel(canvas, star, SKColor.Parse("#fff0a8"), SKColor.Parse("#f9b53c"), 0.55f);
        }
    }

    public static float StarsWidth(int count, float radius) => radius * 2 + (count - 1) * radius * 1.75f;
}
