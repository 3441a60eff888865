/*
 * Paints the tower giant as eight parts around a body pivot 262 above the ground point. Parts
 * wraps each drawing in an action that makes its Ink only when a canvas arrives; legs, arms and
 * lanterns share one method per pair. Within a method later shapes cover earlier ones, so the
 * order of calls sets what lies in front. Bricks adds the joints to the stone of legs, arms and
 * trunk from inside their Cel callbacks. Only Head reads the mood.
 */
namespace Builder.Characters;

/// <summary>The boss: a ruined watchtower that stood up; the lantern room is its head.</summary>
static class Colossus
{
    static readonly Tone Stone = new("#d3d6e2", "#8d93ad", "#5b5f86");
    static readonly Tone Dark = new("#9aa0bd", "#666b8e", "#474b70");
    static readonly Tone Roof = new("#86bccb", "#3f6f8c", "#2c4a70");
    /// <summary>
    /// WithAlpha returns a changed copy, so the glows can vary the opacity without touching this
    /// shared colour.
    /// </summary>
    static readonly SKColor Fire = SKColor.Parse("#ffb347");

    /// <summary>
    /// The names are slots rather than descriptions: the two floating lanterns go by wing-far and
    /// wing-near. Some children stand before body in the list, so a parent has to be found by name,
    /// not by position. Child pivots count from the body's: the head sits at -262 - 262 = -524, and
    /// its flag, whose highest point is -318, reaches -842, inside the -860 top of this being's
    /// Whole.
    /// </summary>
    public static List<Part> Parts(Mood mood, float line)
    {
        // Outlines are a fifth heavier here than the caller asks, so a line of 2 is drawn with
        // 2.4.
        Action<SKCanvas> On(Action<Ink> draw) => canvas => draw(new Ink(canvas, line * 1.2f));
        return
        [
            new("leg-far", "body", new(-84, 80), On(Leg)),
            new("leg-near", "body", new(92, 80), On(Leg)),
            new("arm-near", "body", new(196, -210), On(ink => ink.At(0, 0, 0, -1, 1, () => Arm(ink)))),
            new("body", null, new(0, -262), On(Body)),
            new("head", "body", new(-10, -262), On(ink => Head(ink, mood))),
            new("arm-far", "body", new(-190, -210), On(Arm)),
            new("wing-far", "body", new(-250, -400), On(Lantern)),
            new("wing-near", "body", new(262, -440), On(Lantern)),
        ];
    }

    /// <summary>
    /// The soles lie 184 below the hip, which puts them at -262 + 80 + 184 = 2, about level with
    /// the ground point. A longer leg needs a higher body pivot.
    /// </summary>
    static void Leg(Ink ink)
    {
        ink.Cel("-54,-40! -60,60! 58,60! 54,-40!", Dark, 14, 4);
        ink.Cel("-70,44! -84,176! 76,176! 68,44! 0,36!", Stone, 18, 6, 1, () => Bricks(ink, -80, 70, 80, 176));
        ink.Cel("-92,150! -98,184! 88,184! 84,150!", Dark, 8, 4);
    }

    /// <summary>
    /// Drawn for the left side; Parts flips x for arm-near, so the fist's outermost point at -144
    /// swings to 144 on the right.
    /// </summary>
    static void Arm(Ink ink)
    {
        ink.Cel("30,-30! -30,-24 -74,30 -84,100! -20,108! -2,60 40,30!", Dark, 14, 4);
        ink.Cel("-72,-74! 24,-90! 66,-30! 50,44! -50,52! -96,-6!", Stone, 20, 8, 1, () =>
        {
            Bricks(ink, -90, -40, 60, 40);
            ink.Flat("-100,-20! -40,-40 10,-92! -60,-90!", SKColor.Parse("#7fa860"));
        });
        ink.Cel("-116,90! -128,210! 6,214! 4,92!", Stone, 20, 7, 1, () => Bricks(ink, -120, 120, 10, 210));
        ink.Cel("-122,196! -144,250 -130,306! -40,316 18,300! 22,206!", Dark, 16, 6);
        ink.Line("-100,250 -98,282 -92,308", 6);
        ink.Line("-58,252 -58,284 -54,312", 6);
        ink.Line("-18,250 -20,280 -16,306", 6);
        ink.Cel("-134,172! -134,202! 14,206! 12,176!", Tone.Gold, 7, 3);
    }

    static void Body(Ink ink)
    {
        // The moss patches run past the stone's outline, to -200 and -270, and count on Cel to
        // keep the callback's shapes inside.
        ink.Cel("-170,-220! -196,-120 -150,20 -130,110! 0,124! 134,110! 156,20 206,-120 178,-220! 100,-262! -90,-262!", Stone, 40, 10, 1, () =>
        {
            Bricks(ink, -190, -190, 200, 110);
            ink.Flat("-200,-150! -150,-190 -90,-220 -60,-270! -200,-270!", SKColor.Parse("#7fa860"));
            ink.Flat("60,-270! 80,-236 120,-220 140,-180! 200,-200! 190,-270!", SKColor.Parse("#5d8a5c"));
            ink.Line("40,-80 70,-40 50,0 84,50", 7);
        });
        // the gate in the breast holds the fire
        ink.Cel("-66,30! -70,-70 -8,-130 56,-70 52,30!", Tone.Gold, 10, 4);
        ink.Cel("-50,26! -54,-62 -8,-108 40,-62 36,26!", new("#8a3a44", "#5a2438", "#3c1a34"), 8, 0, 1, () =>
        {
            // The light fades to nothing at radius 90, the size of the oval, so it ends without a
            // visible rim. The shader is disposed when the callback ends, so Fill has to stay
            // within it.
            using var glow = SKShader.CreateRadialGradient(new(-8, 0), 90, [Fire, Fire.WithAlpha(0)], SKShaderTileMode.Clamp);
            ink.Fill(Shapes.Oval(-8, 0, 90, 90), glow);
            ink.Flat("-36,30! -40,-10 -18,-30 -12,-74! 10,-40 26,-10 22,30!", SKColor.Parse("#ff8a3c"));
            ink.Flat("-22,30! -24,4 -8,-34! 10,4 8,30!", SKColor.Parse("#ffe68a"));
        });
        // The bars come after the fire so that they cross in front of it.
        foreach (var x in new[] { -30, -8, 16 })
            ink.Line($"{x},-90 {x},-30 {x},30", 6, null, 0.9f, 0.9f);
        ink.Cel("-140,84! -146,126! 0,142! 150,126! 142,84! 0,98!", Tone.Gold, 10, 4);
        ink.Cel("-52,116! -60,200! -34,184! -8,212! 20,184! 44,200! 38,118!", Tone.Of("#b23a44"), 10, 4);
    }

    /// <summary>A lantern that floats beside the shoulders.</summary>
    static void Lantern(Ink ink)
    {
        // The halo is painted first, so that the lamp keeps its full colours on top of its own
        // light.
        using var glow = SKShader.CreateRadialGradient(new(0, 0), 90, [Fire.WithAlpha(170), Fire.WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Fill(Shapes.Oval(0, 0, 90, 90), glow);
        ink.Cel("-24,-30! -34,0 -24,34! 24,34! 34,0 24,-30!", new("#fff3c4", "#ffcf6b", "#f0893c"), 12, 5);
        ink.Line("0,-28 0,0 0,32", 4, SKColor.Parse("#b5562e"), 0.8f, 0.8f);
        ink.Cel("-30,-28! -18,-44! 18,-44! 30,-28!", Dark, 5, 3);
        ink.Cel("-28,32! -16,46! 16,46! 28,32!", Dark, 5, 3);
    }

    static void Head(Ink ink, Mood mood)
    {
        ink.Cel("-74,20! -64,-24! 64,-24! 74,20!", Dark, 12, 4);
        ink.Cel("-66,-20! -62,-120! 62,-120! 66,-20!", new("#8a3a44", "#5a2438", "#3c1a34"), 0, 0, 1, () =>
        {
            // The rim keeps an alpha of 30, and Clamp carries that value on where the oval, 100 to
            // each side, outruns the radius of 90.
            using var glow = SKShader.CreateRadialGradient(new(-10, -64), 90, [Fire.WithAlpha(240), Fire.WithAlpha(30)], SKShaderTileMode.Clamp);
            ink.Fill(Shapes.Oval(-10, -64, 100, 90), glow);
            // Windows have no lids, so Hurt and Happy dim the lights instead: 255 * 0.35 = 89.25,
            // cut to an alpha of 89. A blink shows the same way, since Creature.Twitching turns
            // Calm into Hurt. The remaining moods look alike here.
            var open = mood is Mood.Hurt or Mood.Happy ? 0.35f : 1;
            ink.Flat(Curve.Closed("-54,-88! -20,-70! -26,-50 -46,-54"), SKColors.White.WithAlpha((byte)(255 * open)));
            ink.Flat(Curve.Closed("38,-88! 2,-70! 8,-50 30,-54"), SKColors.White.WithAlpha((byte)(255 * open)));
        });
        // The posts come after the windows and the gold sill after the posts, so that the sill
        // hides their lower ends at -14.
        foreach (var x in new[] { -64, 62 })
            ink.Cel($"{x - 10},-14! {x - 10},-124! {x + 10},-124! {x + 10},-14!", Stone, 5, 3);
        ink.Cel("-86,-6! -80,-34! 80,-34! 86,-6!", Tone.Gold, 7, 4);
        ink.Cel("-104,-112! -60,-176 -20,-222 0,-268! 24,-222 62,-176 108,-112! 0,-98", Roof, 24, 7, 1, () =>
        {
            // Each row of tiles sags by 16: for -136 the ends lie at -142 and the middle at -126.
            foreach (var row in new[] { -136, -166, -196 })
                ink.Line($"-110,{row - 6} 0,{row + 10} 110,{row - 6}", 4, Roof.Shade.Mix(Palette.Ink, 0.4f), 0.8f, 0.8f);
        });
        ink.Cel(Shapes.Oval(0, -272, 13, 13), Tone.Gold, 5, 3);
        ink.Cel("4,-286! 60,-318 96,-296! 64,-284 50,-262 6,-268!", Tone.Of("#b23a44"), 7, 3);
    }

    /// <summary>A few rows of joints; the gaps in them keep the wall from looking like a grid.</summary>
    static void Bricks(Ink ink, float left, float top, float right, float bottom)
    {
        var colour = Stone.Shade.Mix(Palette.Ink, 0.15f);
        var row = 0;
        // The bottom limits where a row may start, not where it ends: between 70 and 176 the rows
        // start at 70, 112 and 154, and the last upright joints run on to 194. Callers therefore
        // draw the joints inside a Cel.
        for (var y = top; y < bottom; y += 42, row++)
        {
            // The remainders shift both ends in a fixed pattern, so the wall comes out the same on
            // each drawing. Rows 0 to 3 start 0, 37, 14 and 51 in from the left and stop 0, 53, 26
            // and 79 short of the right.
            var from = left + row * 37 % 60;
            // A comma parts x from y in the path text, so the numbers need a decimal point
            // whatever the culture: a midpoint of 18.5 written as 18,5 would read as two numbers.
            ink.Line(FormattableString.Invariant($"{from},{y} {(from + right) / 2},{y + 3} {right - row * 53 % 80},{y}"), 4.5f, colour, 0.4f, 0.2f);
            // Odd rows start 32 further in than even ones, so that the upright joints do not line
            // up: between -80 and 80 they stand at -50 and 42, then at -18 and 74.
            for (var x = left + (row % 2 == 0 ? 30 : 62); x < right; x += 92)
                ink.Line(FormattableString.Invariant($"{x},{y + 2} {x + 1},{y + 20} {x},{y + 40}"), 4.5f, colour, 0.6f, 0.5f);
        }
    }
}
