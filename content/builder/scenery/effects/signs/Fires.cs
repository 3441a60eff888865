/*
 * Paints fire, smoke, dust and dark flame as single frames around the origin, picked by a frame
 * number that starts at 0. Flame, Blast and Puff build their outline in a local Layer function,
 * stroke it first as a dark edge, then fill smaller layers over it from dark to light, while Shade
 * lays two strokes and a fill on one outline. Nothing is kept between calls, so frames can be
 * drawn in any order.
 */
namespace Builder.Scenery;

/// <summary>Fire in a few clear frames, from its brightest to its last one.</summary>
static class Fires
{
    /// <summary>A flame that rises, splits and comes free of its root.</summary>
    public static void Flame(SKCanvas canvas, int frame)
    {
        SKPath Layer(float share)
        {
            // Width and height shrink with share while the foot moves up by at most 5, so inner
            // layers sit a little above the root. For frame 1 and share 0.7 that gives 19.6 wide,
            // 61.6 high and a foot at 42.5.
            var (wide, high, foot) = (share * (frame switch { 0 => 25, 1 => 28, 2 => 21, _ => 12 }), share * (frame switch { 0 => 66, 1 => 88, 2 => 74, _ => 44 }), frame switch { 0 => 44, 1 => 44, 2 => 34, _ => 8 } - 5 * (1 - share));
            var tongue = Strokes.Tongue(0, foot, wide, high, frame % 2 == 0 ? 11 : -9);
            // Only frames 0 and 1 have a second, lower tongue to the right, joined by a union so
            // that the edge runs round both.
            return frame < 2 ? tongue.Op(Strokes.Tongue(wide * 0.7f, foot, wide * 0.55f, high * 0.55f, 9), SKPathOp.Union) : tongue;
        }
        using var whole = Layer(1);
        Brush.Line(canvas, whole, Colours.Hex("#8a1e10"), 7);
        Brush.Fade(canvas, whole, Colours.Hex("#ff6a1c"), Colours.Hex("#ff8a24"));
        // The last frame ends here, without the yellow and white heart.
        if (frame == 3)
            return;
        Brush.Fill(canvas, Layer(0.7f), Colours.Hex("#ffc83a"));
        Brush.Fill(canvas, Layer(0.4f), Colours.Hex("#fffbe0"));
    }

    /// <summary>A ball of fire that bursts and turns into smoke.</summary>
    public static void Blast(SKCanvas canvas, int frame)
    {
        (float X, float Y, float Size)[] balls = [(0, 0, 26), (-25, 4, 17), (19, 14, 20), (-14, -20, 21), (17, -18, 15), (-6, 25, 15)];
        // Spread moves the balls outwards and size changes their radii. In frame 4 the ball (-25,
        // 4, 17) lands at (-32.5, 5.2) with radius 10.2.
        var (spread, size) = frame switch { 0 => (0.62f, 0.8f), 1 => (0.9f, 1.05f), 2 => (1f, 1.08f), 3 => (1.08f, 1f), _ => (1.3f, 0.6f) };
        SKPath Layer(float share, float up) => Shapes.Ovals(balls.Select(ball => (ball.X * spread * share, ball.Y * spread * share - up, ball.Size * size * share, ball.Size * size * share)));
        // One row for each frame, from outer to inner tone. The frame indexes it directly, so it
        // must lie between 0 and 4.
        string[][] tones = [["#ffc030", "#fff2a0", "#ffffff"], ["#ff7a1c", "#ffd04a", "#fffbe0"], ["#d8401c", "#ff8a24", "#ffd860"], ["#5c3a4c", "#7a4e58", "#e06a30"], ["#6a5a70", "#8a7a90", "#a89ab0"]];
        Brush.Line(canvas, Layer(1, 0), Colours.Hex(frame < 3 ? "#7a1a14" : "#3a2638"), frame == 0 ? 3 : 6);
        Brush.Fill(canvas, Layer(1, 0), Colours.Hex(tones[frame][0]));
        Brush.Fill(canvas, Layer(0.74f, 4), Colours.Hex(tones[frame][1]));
        Brush.Fill(canvas, Layer(0.4f, 6), Colours.Hex(tones[frame][2]));
    }

    /// <summary>Dust: a whole puff, one that opens, and its last bits. It takes any colour.</summary>
    public static void Puff(SKCanvas canvas, int frame)
    {
        (float X, float Y, float Size)[] balls = frame switch
        {
            0 => [(0, 2, 27), (-19, 9, 18), (19, 7, 19), (-6, -15, 18), (12, -13, 15)],
            1 => [(-25, 8, 17), (24, 6, 18), (-13, -20, 17), (13, -21, 14), (0, 22, 16), (-3, 4, 14)],
            _ => [(-30, 2, 10), (28, -4, 11), (-9, -28, 9), (6, 26, 9), (20, 20, 5)],
        };
        // Only the radii change here, not the distances between balls, so the shaded rim is
        // equally thick on small and large ones.
        SKPath Layer(float grow, float up) => Shapes.Ovals(balls.Select(ball => (ball.X, ball.Y - up, Math.Max(1, ball.Size + grow), Math.Max(1, ball.Size + grow))));
        Brush.Line(canvas, Layer(0, 0), Colours.Hex("#7a6a70"), 6);
        Brush.Fill(canvas, Layer(0, 0), Colours.Hex("#dccfca"));
        // The last bits are small, so they shrink by 3 instead of 4: the ball of 5 keeps a light
        // core of 2.
        Brush.Fill(canvas, Layer(frame == 2 ? -3 : -4, frame == 2 ? 2 : 4), Colours.Hex("#fffdf8"));
    }

    /// <summary>A flame that swallows light: black at heart, with a violet edge.</summary>
    public static void Shade(SKCanvas canvas, int frame)
    {
        var (wide, high) = frame switch { 0 => (26f, 72f), 1 => (25f, 88f), _ => (14f, 56f) };
        var foot = frame == 2 ? 24 : 42;
        var tongue = Strokes.Tongue(0, foot, wide, high, frame % 2 == 0 ? 12 : -10);
        // Wide before narrow, or the pale outer line would cover the violet one.
        Brush.Line(canvas, tongue, Colours.Hex("#d48aff"), 9);
        Brush.Line(canvas, tongue, Colours.Hex("#8a34d8"), 4);
        Brush.Fade(canvas, tongue, Colours.Hex("#4a1a80"), Colours.Hex("#160a2c"));
    }
}
