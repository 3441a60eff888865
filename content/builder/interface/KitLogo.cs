namespace Builder.Interface;

public static partial class Kit
{
    /// <summary>"KORVID TACTICS" before the raven; 400 units wide, 260 high at full size.</summary>
    public static void Logo(SKCanvas canvas, SKPoint middle, float width = 400)
    {
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(width / 400);
        Raven.Draw(canvas, new(0, -24), 400);
        using var ground = Shapes.Round(new(-178, 8, 178, 67), 20);
        Brush.Fill(canvas, ground, Tones.NightDeep);
        using var name = LogoLetters.Word("KORVID", new(-2, 34), 68, 15);
        LogoWord(canvas, name, 1);
        using var kind = LogoLetters.Word("TACTICS", new(0, 100), 28, 26);
        foreach (var side in (float[])[-1, 1])
        {
            using var blade = Shapes.Polygon(new(side * 122, 99), new(side * 190, 102), new(side * 122, 105), new(side * 128, 102));
            Brush.Line(canvas, blade, Palette.Ink, 6);
            Brush.Fill(canvas, blade, Palette.Gold);
        }
        LogoWord(canvas, kind, 0.55f);
        canvas.Restore();
    }

    /// <summary>Ink, gold and ink again around letters of paper that turn to gold below.</summary>
    static void LogoWord(SKCanvas canvas, SKPath word, float scale)
    {
        canvas.Save();
        canvas.Translate(0, 4 * scale);
        Brush.Line(canvas, word, Palette.Ink, 20 * scale);
        canvas.Restore();
        Brush.Line(canvas, word, Palette.Ink, 20 * scale);
        Brush.Line(canvas, word, Palette.Gold, 13 * scale);
        Brush.Line(canvas, word, Palette.Ink, 9 * scale);
        Brush.FillCel(canvas, word, SKColor.Parse("#fffaf0"), SKColor.Parse("#ffcb63"), 0.54f);
        Brush.Inside(canvas, word, () =>
        {
            canvas.Translate(1.6f * scale, 2 * scale);
            Brush.Line(canvas, word, SKColors.White.WithAlpha(200), 1.6f * scale);
        });
    }
}
