/*
 * Paints the jelly as three parts: sprout, body and face. The body's pivot is the ground point
 * itself, so its outline is in the being's own coordinates and the offsets of sprout and face
 * count from there. Parts fixes mood and line width, and the drawing waits until an action gets a
 * canvas. Only Face reads the mood, and only for the eyes.
 */
namespace Builder.Characters;

/// <summary>Dew that came alive: clear jelly around a drowned lantern light, with a sprout on top.</summary>
static class Slime
{
    static readonly Tone Jelly = new("#c9f3ff", "#59bdea", "#3d86cf");

    /// <summary>
    /// The sprout goes by the name tail. Its root, at -176 + 8 = -168, lies below the jelly's top
    /// at -184, so the two overlap and leave no gap; move the pivot if the top of the body changes.
    /// </summary>
    public static List<Part> Parts(Mood mood, float line)
    {
        Action<SKCanvas> On(Action<Ink> draw) => canvas => draw(new Ink(canvas, line));
        return
        [
            new("tail", "body", new(-14, -176), On(ink =>
            {
                ink.Cel("0,8! -14,-26 -50,-50 -84,-40! -70,-12 -36,4!", Tone.Of("#6cc05a"), 7, 3);
                ink.Cel("0,8! 6,-36 40,-66 76,-60! 68,-24 34,0!", Tone.Of("#6cc05a"), 7, 3);
                ink.Line("0,8 -24,-20 -60,-32", 3);
                ink.Line("0,8 26,-24 56,-44", 3);
            })),
            new("body", null, new(0, 0), On(Body)),
            new("face", "body", new(-24, -66), On(ink => Face(ink, mood))),
        ];
    }

    static void Body(Ink ink) =>
        ink.Cel("-14,-184 30,-168 78,-126 112,-66 122,-18 88,2 0,8 -88,3 -124,-18 -116,-66 -84,-124 -44,-164", Jelly, 24, 7, 1, () =>
        {
            // The light sinks from an alpha of 200 at the centre to 0 at a radius of 110. The
            // shader lives only until the callback returns, so Fill has to use it here.
            using var glow = SKShader.CreateRadialGradient(new(10, -50), 110, [SKColor.Parse("#e4fbff").WithAlpha(200), SKColor.Parse("#9fe6ff").WithAlpha(0)], SKShaderTileMode.Clamp);
            ink.Fill(Shapes.Oval(10, -50, 110, 90), glow);
            ink.Flat("-92,-60 -82,-104 -52,-134 -30,-142! -54,-112 -70,-70 -78,-44", SKColors.White.WithAlpha(215));
            ink.Flat(Shapes.Oval(-84, -28, 7, 9), SKColors.White.WithAlpha(200));
            // Edge strokes the outline alone, so the jelly shows through the bubbles.
            foreach (var (x, y, radius) in new[] { (66, -96, 9), (84, -60, 6), (46, -130, 5), (70, -24, 8) })
                ink.Edge(Shapes.Oval(x, y, radius, radius), SKColors.White.WithAlpha(190), 3);
        });

    static void Face(Ink ink, Mood mood)
    {
        Creature.Eye(ink, -38, 0, 17, SKColor.Parse("#2d4f9a"), mood == Mood.Calm ? Mood.Angry : mood, -1);
        // Calm takes the angry lid, and other moods pass unchanged. With radius 19 and side 1, Eye
        // works out a tilt of -9.5, which puts the lid's inner end at -9.5 and its outer end at
        // -28.5: a frown. The left eye needs side -1 to mirror that.
        Creature.Eye(ink, 34, 0, 19, SKColor.Parse("#2d4f9a"), mood == Mood.Calm ? Mood.Angry : mood, 1);
        ink.Cel("-22,24! -4,30 18,23! 12,42 -4,46 -16,40", Tone.Of("#b8476a"), 0, 0);
        ink.Flat("6,27! 14,25! 11,36!", SKColors.White);
        ink.Flat(Shapes.Oval(-56, 22, 11, 6), Palette.Coral.WithAlpha(130));
        ink.Flat(Shapes.Oval(54, 22, 12, 6), Palette.Coral.WithAlpha(130));
    }
}
