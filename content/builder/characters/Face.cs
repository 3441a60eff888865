namespace Builder.Characters;

/// <summary>
/// What makes one face differ from another. Lid below 1 is a cool look, a positive slant lifts the eyes' outer corners (degrees),
/// the mouth at rest is "smile", "grin", "smirk" or "still".
/// </summary>
sealed record Features(Tone Skin, string Eyes, bool Male = false, float Lid = 1, float BrowWeight = 1, float Slant = 0, string Mouth = "smile");

/// <summary>
/// The small figure's head without hair, turned a little to the left of the picture: few, bold shapes that read at the size of a thumb.
/// The skull is a circle of radius 100 around 0,0, as in the portrait.
/// </summary>
static class Face
{
    static readonly SKPath Outline = Curve.Closed("-88,-30 -91,10 -87,40 -86,60 -70,92 -36,111 -14,112 26,104 66,84 88,48 94,8 95,-30 62,-88 0,-104 -60,-84");

    /// <summary>Skin and ear, with the shadow that the fringe throws.</summary>
    public static void Skull(Ink ink, Features features, SKPath fringe)
    {
        var skin = features.Skin;
        ink.Cel("84,14! 98,6 110,18 106,42 92,60 82,56!", skin, 5, 0);
        ink.Line("90,22 100,20 97,40", 2.5f, Lines(skin));
        ink.Cel(Outline, skin, 0, 0, 1, () =>
        {
            ink.Flat("96,-20 70,38 52,78 22,108 -12,124 40,130 120,80 120,-20", skin.Shade); // the jaw's dark side
            ink.Flat(fringe.Moved(-2, 9), skin.Shade);
            Blush(ink, -62, 74);
            Blush(ink, 46, 76);
        });
    }

    /// <summary>Eyes, brows, nose and mouth.</summary>
    public static void Expression(Ink ink, Features features, Mood mood, SKColor hair)
    {
        var line = Lines(features.Skin);
        ink.Line("-32,74 -36,78 -31,80", 3, line);
        ink.At(-25, 91, 0, 1.15f, 1.15f, () => Mouth.Draw(ink, mood, features, line));
        const float EyeLine = 42;
        const float Width = 1.2f;
        var height = features.Male ? 1.12f : 1.22f;
        var dark = Palette.Ink.Mix(hair, 0.1f);
        Eye(ink, new(28, EyeLine), Width, height, 1, features, mood, dark);
        Eye(ink, new(-57, EyeLine), Width * 0.82f, height, -1, features, mood, dark);
        Brows(ink, features, mood, hair);
    }

    static SKColor Lines(Tone skin) => skin.Shade.Mix(SKColor.Parse("#7a2f3c"), 0.62f);

    static void Blush(Ink ink, float x, float y)
    {
        var colour = Palette.Coral;
        using var shader = SKShader.CreateRadialGradient(new(x, y), 26, [colour.WithAlpha(80), colour.WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Fill(Shapes.Oval(x, y, 26, 15), shader);
    }

    static void Eye(Ink ink, SKPoint at, float width, float height, int side, Features features, Mood mood, SKColor dark)
    {
        // anger lifts the outer corners, sorrow lets them hang
        var turn = (mood switch { Mood.Angry => -9, Mood.Sad => 7, _ => 0 } - features.Slant) * side;
        ink.At(at.X, at.Y, turn, width, height, () =>
        {
            if (mood == Mood.Happy)
            {
                ink.Line(side > 0 ? "-24,10 -12,-5 4,-9 18,-2 28,10" : "24,10 12,-5 -4,-9 -18,-2 -28,10", 7, dark, 0.25f, 0.2f);
                return;
            }
            if (mood == Mood.Hurt)
            {
                ink.Line(side > 0 ? "26,-10 8,-2 -16,4 8,8 26,16" : "-26,-10 -8,-2 16,4 -8,8 -26,16", 7, dark, 0.4f, 0.4f);
                return;
            }
            var open = mood switch { Mood.Amazed => 1.14f, Mood.Angry => 0.82f, Mood.Sad => 0.88f, _ => 0.95f } * features.Lid;
            var white = Turned("-23,10! -19,-8 -5,-20 11,-19 24,-4! 21,12 8,22 -10,21", side, open);
            ink.Flat(white, SKColor.Parse("#fffdfb"));
            ink.Inside(white, () =>
            {
                Iris(ink, SKColor.Parse(features.Eyes), mood == Mood.Amazed ? 0.84f : 1);
                ink.Flat(Turned("-40,20! -23,12! -18,-1 -5,-12 11,-12 24,3! 40,0! 40,-40! -40,-40!", side, open), Palette.Night.WithAlpha(70));
            });
            // the upper lid carries the look: heavy in the middle, with a flick at the outer corner
            ink.Flat(Turned(features.Male
                ? "-27,10! -22,-9 -8,-24 12,-25 25,-14 31,-5! 27,1 24,4! 21,-7 10,-17 -5,-17.5 -17,-7 -22,4"
                : "-28,13! -23,-9 -8,-25 12,-27 27,-17 37,-17! 31,-7 26,5! 21,-7 10,-17 -5,-17.5 -17,-7 -22,5", side, open), dark);
            if (!features.Male)
                ink.Flat(Turned("23,-4! 36,-5! 24,7!", side, open), dark);
            ink.Flat(Curve.Brush(Turned(Curve.Open("21,13 12,21 -2,23"), side, 1), 2.6f), dark.Mix(features.Skin.Shade, 0.3f));
            ink.Flat(Curve.Brush(Turned(Curve.Open("-16,-23 -2,-31 16,-30"), side, open), 2.2f), features.Skin.Shade.Mix(dark, 0.35f));
        });
    }

    static void Iris(Ink ink, SKColor colour, float size)
    {
        ink.At(-1, 1, 0, size, size, () =>
        {
            var dark = colour.Mix(SKColor.Parse("#20163c"), 0.72f);
            var iris = Shapes.Oval(0, 0, 18, 23.5f);
            using var shader = SKShader.CreateLinearGradient(new(0, -21), new(0, 23),
                [dark, colour.Mix(dark, 0.25f), colour, colour.Mix(SKColors.White, 0.55f)], [0, 0.36f, 0.66f, 1], SKShaderTileMode.Clamp);
            ink.Fill(iris, shader);
            ink.Edge(iris, dark, 3);
            ink.Flat(Shapes.Oval(0, -1, 7, 10), dark.Mix(Palette.Ink, 0.5f));
            ink.Flat("-12,9 0,18 12,9 9,19 0,22.5 -9,19", colour.Mix(SKColors.White, 0.72f));
            ink.Flat(Shapes.Oval(-7, -9, 6, 7), SKColors.White);
            ink.Flat(Shapes.Oval(7, 8, 2.8f, 3.2f), SKColors.White.WithAlpha(230));
        });
    }

    static SKPath Turned(string text, int side, float open) => Turned(Curve.Closed(text), side, open);

    /// <summary>Mirrors for the far eye and opens the upper lid more or less.</summary>
    static SKPath Turned(SKPath path, int side, float open)
    {
        var turned = new SKPath();
        path.Transform(SKMatrix.CreateScale(side, open, 0, 20), turned);
        return turned;
    }

    /// <summary>How far a mood moves the brows' inner and outer ends down.</summary>
    public static (int Inner, int Outer) BrowShift(Mood mood) => mood switch
    {
        Mood.Happy => (-6, -4), Mood.Angry => (11, -6), Mood.Sad or Mood.Hurt => (-9, 6), Mood.Amazed => (-10, -10), _ => (0, 0),
    };

    static void Brows(Ink ink, Features features, Mood mood, SKColor hair)
    {
        var colour = hair.Mix(Palette.Ink, 0.55f);
        var (inner, outer) = BrowShift(mood);
        const int Line = -4;
        var width = (features.Male ? 9.4f : 6.2f) * features.BrowWeight;
        ink.Line($"4,{Line + inner} 26,{Line - 8 + (inner + outer) / 2} 54,{Line - 1 + outer}", width, colour, 0.7f, 0.1f);
        ink.Line($"-38,{Line + inner} -54,{Line - 7 + (inner + outer) / 2} -77,{Line + 1 + outer}", width, colour, 0.7f, 0.1f);
    }
}
