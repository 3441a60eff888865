/*
 * Draws the game's logo, its round emblem and the window icon from one raven and lettered words.
 * The logo's parts use fixed coordinates around the origin in a space 400 units wide, and none of
 * them moves the canvas there itself, so a caller places them through InLogo. Logo paints from
 * back to front: the raven first, then the two words over it.
 */
namespace Builder.Interface;

public static partial class Kit
{
    /// <summary>"KORVID TACTICS" before the raven; 400 units wide, 260 high at full size.</summary>
    public static void Logo(SKCanvas canvas)
    {
        LogoRaven(canvas);
        LogoName(canvas);
        LogoKind(canvas);
    }

    /// <summary>Draws a part of the logo at its place.</summary>
    public static void InLogo(SKCanvas canvas, SKPoint middle, float width, Action draw)
    {
        // Width 400 gives scale 1 and width 200 gives 0.5; strokes and offsets inside draw shrink
        // along with the shapes.
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(width / 400);
        draw();
        canvas.Restore();
    }

    public static void LogoRaven(SKCanvas canvas) => Raven.Draw(canvas, new(0, -24), 400);

    /// <summary>The guild's sign: the raven rises out of a lantern-lit ring.</summary>
    public static void Emblem(SKCanvas canvas, SKPoint middle, float width) => InLogo(canvas, middle, width, () =>
    {
        const float radius = 132;
        using var disc = Shapes.Circle(default, radius * 0.84f);
        Medal(canvas, default, radius, Tones.NightLight, Palette.Night);
        Brush.Inside(canvas, disc, () => Rays(canvas, default, radius, Tones.GoldLight.WithAlpha(36)));
        // The raven covers part of the ring here, which the second medal below puts right.
        Raven.Draw(canvas, new(0, 58), 420);
        // Where its body ends the ring lies before it again, like a ribbon.
        using var ends = Shapes.Path("M-84 71V103M84 71V103");
        // At x = 84 the ring runs from about y = 72 to y = 102, so these strokes ink its cut ends.
        // The medal then covers their inner halves.
        Brush.Line(canvas, ends, Palette.Ink, 10);
        // Both clips together leave only the lower piece of the ring, so the raven on the disc
        // survives the second medal. They last until InLogo restores the canvas.
        canvas.ClipRect(new(-84, 60, 84, 200));
        canvas.ClipPath(disc, SKClipOperation.Difference, true);
        Medal(canvas, default, radius, Tones.NightLight, Palette.Night);
    });

    /// <summary>Small enough for a task bar: the raven's head alone.</summary>
    public static void WindowIcon(SKCanvas canvas, SKRect box)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        Medal(canvas, middle, box.Width / 2 - 6, Tones.NightLight, Palette.Night);
        using var face = Shapes.Circle(middle, box.Width / 2 - 15);
        Brush.Inside(canvas, face, () =>
        {
            Rays(canvas, middle, box.Width, Tones.GoldLight.WithAlpha(50));
            // Twice the box's width pushes most of the bird outside the clip. The shift of 16 and
            // 44 does not scale with the box.
            InLogo(canvas, new(middle.X + 16, middle.Y + 44), box.Width * 2, () => Raven.Draw(canvas, default, 400));
        });
    }

    public static void LogoName(SKCanvas canvas)
    {
        // Hides the raven between the letters.
        using var ground = Shapes.Round(new(-178, 8, 178, 67), 20);
        Brush.Fill(canvas, ground, Tones.NightDeep);
        using var name = LogoLetters.Word("KORVID", new(-2, 34), 68, 15);
        LogoWord(canvas, name, 1);
    }

    public static void LogoKind(SKCanvas canvas)
    {
        // The sign mirrors one blade to both sides of the word.
        foreach (var side in (float[])[-1, 1])
        {
            using var blade = Shapes.Polygon(new(side * 122, 99), new(side * 190, 102), new(side * 122, 105), new(side * 128, 102));
            Brush.Line(canvas, blade, Palette.Ink, 6);
            Brush.Fill(canvas, blade, Palette.Gold);
        }
        using var kind = LogoLetters.Word("TACTICS", new(0, 100), 28, 26);
        LogoWord(canvas, kind, 0.55f);
    }

    /// <summary>Ink, gold and ink again around letters of paper that turn to gold below.</summary>
    static void LogoWord(SKCanvas canvas, SKPath word, float scale)
    {
        canvas.Save();
        canvas.Translate(0, 4 * scale);
        // Strokes straddle the outline, so they must go from wide to narrow: at scale 1 they reach
        // 10, 6.5 and 4.5 units outwards, leaving 2 of gold between the inks.
        Brush.Line(canvas, word, Palette.Ink, 20 * scale);
        canvas.Restore();
        Brush.Line(canvas, word, Palette.Ink, 20 * scale);
        Brush.Line(canvas, word, Palette.Gold, 13 * scale);
        Brush.Line(canvas, word, Palette.Ink, 9 * scale);
        Brush.FillCel(canvas, word, SKColor.Parse("#fffaf0"), SKColor.Parse("#ffcb63"), 0.54f);
        Brush.Inside(canvas, word, () =>
        {
            // Shifted down and right, the line stays inside the letters only along their upper
            // left edges.
            canvas.Translate(1.6f * scale, 2 * scale);
            Brush.Line(canvas, word, SKColors.White.WithAlpha(200), 1.6f * scale);
        });
    }
}
