/*
 * Paints a face from back to front: ears, skull with its blush and the fringe's shadow, nose,
 * mouth, eyes and brows. Seen blends a frontal and a turned position by the bearing's Turn, and
 * the parts take their places from it. Eye picks a closed form or calls Open, which builds the
 * lids, Iris and Lights. Brows can also be called on its own, to repeat the brows over the hair.
 * The fringe passed to Draw must be in the same skull coordinates as the face.
 */
namespace Builder.Characters;

/// <summary>How a head is held. Turn 0 looks at us, 1 to the left of the picture; mirrored it looks to the right. Tilt in degrees.</summary>
sealed record Bearing(float Turn = 1, float Tilt = 3, bool Mirrored = false);

/// <summary>
/// The face of the illustrations, without hair. The skull is a circle of radius 100 around 0,0; the eyes lie on y = 36, the chin on y = 120.
/// </summary>
sealed class Portrait(Ink ink, Features features, Mood mood, Twitch twitch, SKColor hair, Bearing bearing)
{
    // the same points of the outline, seen from the front and turned to the left, from the far temple over the chin
    static readonly SKPoint[] Front = Points("-92,-34 -93,0 -89,26 -85,48 -74,72 -50,97 -20,117 0,121 20,117 50,97 74,72 85,46 92,0 94,-34 62,-88 0,-104 -60,-84");
    /// <summary>
    /// Must keep the number and order of the points in Front, as must Jaw, because Draw combines
    /// the three by index. The last four points equal those of Front, so the top of the skull stays
    /// still while the chin moves from 0,121 to -25,119.
    /// </summary>
    static readonly SKPoint[] Aside = Points("-84,-34 -87,-2 -82,25 -83,46 -75,71 -58,96 -40,114 -25,119 -8,115 26,98 62,71 82,38 90,0 94,-34 62,-88 0,-104 -60,-84");
    // how a man's jaw is stronger
    static readonly SKPoint[] Jaw = Points("0,0 0,0 0,0 0,2 -1,5 -3,6 -3,7 0,7 4,8 6,8 4,6 1,3 0,0 0,0 0,0 0,0 0,0");

    readonly SKColor lineColour = features.Skin.Shade.Mix(SKColor.Parse("#7a2f3c"), 0.62f);
    readonly SKColor lashColour = Palette.Ink.Mix(hair, 0.12f);
    readonly bool isMale = features.Male;

    /// <summary>
    /// Expects single spaces between the pairs; a doubled one gives an empty word, which
    /// float.Parse rejects. It runs while the static fields are set, so a bad number makes the type
    /// itself fail to load.
    /// </summary>
    static SKPoint[] Points(string text) => [.. text.Split(' ').Select(word => word.Split(',')).Select(pair => new SKPoint(float.Parse(pair[0]), float.Parse(pair[1])))];

    /// <summary>
    /// Turn 0 gives front, 1 gives aside: Seen(42, 29) at 0.5 is 35.5. Nothing is clamped, so a
    /// Turn outside 0 to 1 runs past both. Tilt and Mirrored have no effect in this class.
    /// </summary>
    float Seen(float front, float aside) => front + (aside - front) * bearing.Turn;

    public void Draw(SKPath fringe)
    {
        var skin = features.Skin;
        // The near ear stays at 92 whatever the turn. Ears are drawn before the skull, which
        // covers their inner edge.
        Ear(1, Seen(92, 92));
        // From a turn of 0.6 the far ear is left out, hidden by the head.
        if (bearing.Turn < 0.6f)
            Ear(-1, Seen(-90, -70));
        // Jaw is added after the blend and only for men: the chin, point 7, lies at 119 when fully
        // turned and at 126 for a man.
        var points = Front.Select((point, index) => new SKPoint(
            Seen(point.X, Aside[index].X) + (isMale ? Jaw[index].X : 0), Seen(point.Y, Aside[index].Y) + (isMale ? Jaw[index].Y : 0))).ToArray();
        ink.Cel(Curve.Smooth(points, true), skin, 0, 0, 1, () =>
        {
            // the cheek turns away from the light along the cheekbone and the jaw
            ink.Flat("100,-40! 84,20 66,50 62,66 44,88 14,106 -10,116! 20,140 120,90 130,-40!", skin.Shade);
            // The blush on the far cheek moves outwards and the near one inwards, following the
            // turn.
            Glow(Seen(-50, -64), 70, 27, Palette.Coral, 88);
            Glow(Seen(50, 44), 72, 29, Palette.Coral, 88);
            // Only the fringe's shadow is drawn here: a broad one 13 lower, then a darker one just
            // 5 lower on top of it.
            ink.Flat(fringe.Moved(-2, 13), skin.Shade);
            ink.Flat(fringe.Moved(-1, 5), skin.Shade.Mix(SKColor.Parse("#8f4a6a"), 0.22f));
        });
        Nose();
        // Talking changes the mood for the mouth alone; eyes and brows keep the real one.
        ink.At(Seen(0, -25), isMale ? 99 : 95, 0, Seen(1.05f, 0.95f), 1, () => Mouth.Draw(ink, twitch == Twitch.Talk ? Mouth.Talking(mood) : mood, features, lineColour));
        var (height, width) = isMale ? (0.86f, 1.0f) : (1.12f, 1.12f);
        var eyeLine = isMale ? 34 : 37;
        Eye(new(Seen(42, 29), eyeLine), width, height, 1);
        // Side -1 mirrors the far eye. It also narrows with the turn, to 82 percent at Turn 1, so
        // a woman's 1.12 becomes about 0.92.
        Eye(new(Seen(-42, -56), eyeLine), width * Seen(1, 0.82f), height, -1);
        Brows(255);
    }

    void Ear(int side, float x) => ink.At(x, 28, 0, side, 1, () =>
    {
        ink.Cel("-8,-16! 6,-24 17,-12 13,12 0,32 -10,28!", features.Skin, 4, 0);
        ink.Line("-2,-10 8,-12 6,6 0,16", 2, lineColour);
    });

    void Glow(float x, float y, float radius, SKColor colour, byte alpha)
    {
        // The colour fades from the given alpha at the centre to nothing at the radius. The shader
        // is disposed on return, so Fill has to be done with it by then.
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius, [colour.WithAlpha(alpha), colour.WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Fill(Shapes.Oval(x, y, radius, radius * 0.62f), shader);
    }

    void Nose()
    {
        var x = Seen(-1, -33);
        ink.At(x, 70, 0, 1, 1, () =>
        {
            ink.Line(isMale ? "1,-26 -3,-14 -6,-4" : "-1,-14 -4,-6 -5,-2", 1.8f, lineColour.WithAlpha(110), 0, 0.5f);
            ink.Flat("2,-2! -5,6 3,9! 8,5!", features.Skin.Shade);
            ink.Line("-4,2 -5,7 3,8.5", 2.4f, lineColour, 0.3f, 0.1f);
            ink.Flat(Shapes.Oval(-2, -4, 2, 2.6f), features.Skin.Light);
        });
    }

    /// <summary>
    /// The eye is drawn with its outer corner at positive x, and a negative width mirrors it. Slant
    /// is multiplied by side so that the turn mirrors too: anger with no slant of its own turns the
    /// near eye by -8 and the far one by 8, and both outer corners rise.
    /// </summary>
    void Eye(SKPoint at, float width, float height, int side)
    {
        // anger lifts the outer corners, sorrow lets them hang
        var slant = (mood switch { Mood.Angry => -8, Mood.Sad => 7, _ => 0 } - features.Slant) * side;
        ink.At(at.X, at.Y, slant, width * side, height, () =>
        {
            // Happy eyes are closed arcs and are tested before the blink, so a happy face does not
            // blink.
            if (mood == Mood.Happy)
            {
                ink.Line("-25,9 -13,-6 4,-10 18,-3 30,10", 6.5f, lashColour, 0.2f, 0.25f);
                Lashes("24,2 33,3 40,-1", "18,-5 27,-7 34,-12");
                return;
            }
            // Hurt eyes are squeezed shut already, so they skip the blink and reach their own
            // branch below.
            if (mood != Mood.Hurt && twitch == Twitch.Blink)
            {
                ink.Line("-24,4 -12,12 4,15 18,11 30,2", 6, lashColour, 0.2f, 0.25f);
                Lashes("24,7 33,9 41,6", "17,12 25,17 32,16");
                return;
            }
            if (mood == Mood.Hurt)
            {
                ink.Line("29,-12 8,-3 -17,4! 8,9 29,17", 5.5f, lashColour, 0.3f, 0.3f);
                return;
            }
            Open(side);
        });
    }

    void Open(int side)
    {
        // Mood and the features' own lid multiply: anger with a Lid of 0.9 opens to about 0.76.
        var open = mood switch { Mood.Amazed => 1.12f, Mood.Angry => 0.84f, Mood.Sad => 0.88f, _ => 0.98f } * features.Lid;
        // Lid shapes go through the same opening, so the white, the shadow and the upper lid keep
        // fitting each other.
        SKPath Lid(string text) => Opened(Curve.Closed(text), open);
        var white = Lid(isMale ? "-24,7! -17,-9 -4,-19 12,-19 24,-9 28,1! 20,13 7,19 -9,18 -19,13" : "-24,9! -18,-7 -5,-19 10,-20 23,-9 28,2! 20,15 7,21 -9,20 -19,14");
        ink.Flat(white, SKColor.Parse("#fffdfb"));
        ink.Inside(white, () =>
        {
            // both eyes look the same way: the far one is mirrored
            var (look, size) = (side > 0 ? -1.5f : 2.5f, mood == Mood.Amazed ? 0.84f : 1);
            // Look is measured in the eye's own frame. The far eye's frame is mirrored, so its 2.5
            // points left on the picture just as the near eye's -1.5 does. Amazement shrinks the
            // iris to 84 percent.
            ink.At(look, 0, 0, size, size, Iris);
            ink.Flat(Lid("-40,20! -24,17! -18,3 -5,-9 11,-10 24,1! 40,0! 40,-40! -40,-40!"), SKColor.Parse("#3a2f6a").WithAlpha(84));
            ink.At(look, 0, 0, size, size, () => Lights(side));
        });
        // Towards both corners the lid takes on some of the skin's line colour; in between it is
        // plain lash colour.
        using var ends = SKShader.CreateLinearGradient(new(-26, 0), new(36, 0),
            [lineColour.Mix(lashColour, 0.25f), lashColour, lashColour, lashColour.Mix(lineColour, 0.45f)], [0, 0.3f, 0.75f, 1], SKShaderTileMode.Clamp);
        ink.Fill(Lid(isMale
            ? "-28,10! -22,-10 -7,-24 13,-25 27,-14 33,-5! 28,1! 23,-8 11,-17.5 -4,-17.5 -16,-8 -23,6!"
            : "-26,11! -21,-10 -7,-24.5 11,-27.5 28,-18 41,-14! 34,-4 29,5! 24,-7 10,-19 -5,-18.5 -17.5,-8 -23.5,9!"), ends);
        if (isMale)
            ink.Flat(Opened(Curve.Brush("31,-7 27,2 23,8", 3, 0.4f, 0), open), lashColour);
        else
            Lashes("27,-17 36,-22 42,-29");
        // Not passed through Opened: the lower lid lies near the height that the opening leaves in
        // place.
        ink.Line("26,8 19,17 7,22.5 -6,22", 2.2f, lashColour.Mix(lineColour, 0.5f), 0.5f, 0);
        ink.Flat(Opened(Curve.Brush("-19,-22 -6,-32 12,-34 27,-27", 2, 0, 0.2f), open), lineColour.WithAlpha(210));
    }

    /// <summary>
    /// Does nothing for men, so callers need not ask.
    /// </summary>
    void Lashes(params string[] lines)
    {
        if (!isMale)
            foreach (var lash in lines)
                ink.Flat(Curve.Brush(lash, 2.6f, 0.9f, 0), lashColour);
    }

    void Iris()
    {
        var colour = SKColor.Parse(features.Eyes);
        var dark = colour.Mix(SKColor.Parse("#20163c"), 0.74f);
        var glow = colour.Mix(SKColor.Parse("#fff6c8"), 0.62f);
        var iris = Shapes.Oval(0, 0, 18, 23.5f);
        using var shader = SKShader.CreateLinearGradient(new(0, -22), new(0, 23),
            [dark, colour.Mix(dark, 0.45f), colour, glow], [0.08f, 0.38f, 0.66f, 1], SKShaderTileMode.Clamp);
        ink.Fill(iris, shader);
        ink.Inside(iris, () =>
        {
            // fibres around the pupil, and the light that the iris gathers opposite the window
            for (var angle = 20; angle <= 160; angle += 14)
            {
                // y grows downwards, so 20 to 160 degrees fans eleven fibres over the lower half.
                // At 90 degrees one runs from 0,11 to 0,21.
                var (x, y) = (MathF.Cos(angle * MathF.PI / 180), MathF.Sin(angle * MathF.PI / 180));
                ink.Flat(Curve.Brush(Curve.Smooth([new(x * 8, y * 11), new(x * 16, y * 21)], false), 1.5f, 0, 0.6f), glow.WithAlpha(130));
            }
            ink.Flat("-15,7 -7,15 0,17 7,15 15,7 12,17 0,23 -12,17", glow.WithAlpha(180));
        });
        // Drawn after the clipped fibres, to cover their ends at the rim.
        ink.Edge(iris, dark, 2.4f);
        ink.Flat(Shapes.Oval(0, -1, 7.2f, 10.5f), dark.Mix(Palette.Ink, 0.6f));
        ink.Flat(Shapes.Oval(0, 4, 3.4f, 4), colour.Mix(dark, 0.45f));
    }

    /// <summary>The lights stand on the same side in both eyes, and on top of the lid's shadow.</summary>
    void Lights(int side)
    {
        // Side undoes the mirroring of the far eye: there x becomes 7.5, which the mirrored frame
        // puts back on the left.
        ink.Flat(Shapes.Oval(-7.5f * side, -8, 6, 7.2f), SKColors.White);
        ink.Flat(Shapes.Oval(8 * side, 9, 3, 3.6f), SKColors.White.WithAlpha(235));
        ink.Flat(Shapes.Oval(-9 * side, 5, 1.6f, 2), SKColors.White.WithAlpha(210));
    }

    /// <summary>Opens the upper lid more or less.</summary>
    static SKPath Opened(SKPath path, float open)
    {
        var turned = new SKPath();
        // Scales only the height, around y = 20, so the lower lid hardly moves. With an opening of
        // 0.84 a point at -19 comes down to about -12.8.
        path.Transform(SKMatrix.CreateScale(1, open, 0, 20), turned);
        return turned;
    }

    /// <summary>Drawn once under the hair and once more, thinly, over it: the brows tell the mood even behind a fringe.</summary>
    public void Brows(byte alpha)
    {
        var colour = hair.Mix(Palette.Ink, 0.5f).WithAlpha(alpha);
        // Shifts of the inner and outer ends; larger ones lower the brow. The middle point takes
        // their mean, so the arch follows both.
        var (inner, outer) = Face.BrowShift(mood);
        var line = isMale ? 4 : -4;
        var width = (isMale ? 7.5f : 4.6f) * features.BrowWeight;
        var (near, far) = (Seen(42, 28), Seen(-42, -56));
        // Shortens the far brow as the head turns, as Draw narrows the far eye.
        var slim = Seen(1, 0.8f);
        ink.Flat(Curve.Brush(Curve.Smooth([new(near - 25, line + inner), new(near - 3, line - 8 + (inner + outer) / 2), new(near + 28, line + outer)], false), width, 0.65f, 0.05f), colour);
        ink.Flat(Curve.Brush(Curve.Smooth([new(far + 23 * slim, line + inner), new(far + 2, line - 7 + (inner + outer) / 2), new(far - 27 * slim, line + 1 + outer)], false), width, 0.65f, 0.05f), colour);
    }
}
