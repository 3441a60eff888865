/*
 * Paints one frame of an explosion, in the air or on the ground, from the moment alone. InAir and
 * OnGround choose a set of balls and an origin, and Paint lays down embers, spikes and then the
 * cloud over them. The cloud is fire in nested layers until 0.56 and puffs of smoke after that.
 * Both forms take their places from At, so the smoke continues where the fire was.
 */
namespace Builder.Scenery;

/// <summary>A burst of fire: a white flash with spikes, a glowing cloud, and smoke that tears apart.</summary>
static class Explosion
{
    readonly record struct Ball(float X, float Y, float Size, float Delay);

    static readonly Tone Smoke = new("#d6c4cc", "#9c8699", "#64506e");

    static readonly Ball[] Round = [.. Enumerable.Range(0, 13).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * 2.4f);
        var far = 61 * MathF.Sqrt(i / 13f);
        // The balls shrink from 35 to 21.8 outwards. Since 7 and 13 share no factor, each gets a
        // different delay below 0.14 in a mixed order: ball 1 waits 0.075, ball 2 only 0.011.
        return new Ball(cos * far, sin * far, 35 - i * 1.1f, i * 7 % 13 / 13f * 0.14f);
    })];

    /// <summary>Wide at its foot, with a head that rises.</summary>
    static readonly Ball[] Column =
    [
        new(-58, 74, 17, 0.1f), new(60, 75, 16, 0.07f), new(-32, 67, 23, 0.02f), new(33, 67, 23, 0.04f), new(0, 64, 26, 0), new(-14, 36, 24, 0.05f), new(15, 32, 23, 0.03f),
        new(0, 6, 26, 0.08f), new(-31, -24, 26, 0.1f), new(33, -28, 25, 0.12f), new(0, -40, 34, 0.1f), new(-17, -60, 21, 0.15f), new(20, -57, 20, 0.14f),
    ];

    public static void InAir(SKCanvas canvas, float moment) => Paint(canvas, moment, Round, new(0, 0), 1);

    public static void OnGround(SKCanvas canvas, float moment) => Paint(canvas, moment, Column, new(0, 66), 0.5f);

    /// <summary>
    /// The origin is where balls, spikes and embers start from. The last argument says how far the
    /// hot layers are also drawn together in height: 1 fully, 0.5 by half.
    /// </summary>
    static void Paint(SKCanvas canvas, float moment, Ball[] balls, SKPoint from, float deep)
    {
        Embers(canvas, moment, from);
        Spikes(canvas, from, Time.Swell(moment, -0.08f, 0.09f, 0.3f));
        if (moment < 0.56f)
            Fire(canvas, moment, balls, from, deep);
        else
            Puffs.Crown(canvas, [.. balls.Select(ball => (ball, size: ball.Size * Left(ball, moment))).Where(puff => puff.size > 2)
                .Select(puff => (At(puff.ball, moment, from).X, At(puff.ball, moment, from).Y, puff.size, puff.size * 0.94f))], Smoke, 7, 5, 2.4f, SKColor.Parse("#33243e"));
    }

    /// <summary>Each hotter layer is the whole cloud again, smaller and nearer to where it began.</summary>
    static void Fire(SKCanvas canvas, float moment, Ball[] balls, SKPoint from, float deep)
    {
        var cool = Time.Even(moment, 0.26f, 0.6f);
        // The first two layers have the same share, and the extra edge of 4.5 makes the first a
        // contour around the second.
        foreach (var (share, edge, hot, cold) in new[]
        {
            (1f, 4.5f, "#5c1430", "#33243e"), (1f, 0f, "#e8432a", "#7d4560"), (0.87f, 0f, "#ff8a24", "#c2543c"), (0.7f, 0f, "#ffce42", "#ff8a2c"), (0.5f, 0f, "#fffbdc", "#ffd860"),
        })
        {
            // The outer layers keep their size, while the inner ones shrink faster the smaller
            // they are. When cool is 1, a share of 0.87 falls to about 0.63 and one of 0.5 to
            // 0.175.
            var scale = share == 1 ? 1 : share * (1 - cool * (1.15f - share));
            var layer = Shapes.Ovals(balls.Select(ball =>
            {
                var (at, size) = (At(ball, moment, from), ball.Size * Time.Out(moment, ball.Delay - 0.08f, ball.Delay + 0.2f));
                // With a scale of 0.5 and a depth of 0.5 the height keeps 0.75 of its distance, so
                // the glow stays tall within the column. The filter after it drops balls that have
                // not yet grown beyond one unit, edge aside.
                return (from.X + (at.X - from.X) * scale, from.Y + (at.Y - from.Y) * (1 - (1 - scale) * deep), size * scale + edge, size * scale + edge);
            }).Where(oval => oval.Item3 > edge + 1));
            Brush.Fill(canvas, layer, SKColor.Parse(hot).Mix(SKColor.Parse(cold), cool));
        }
    }

    /// <summary>
    /// Moves a ball out from the origin to its place; the 0.3 gives it a head start. The last term
    /// lifts the whole cloud with the square of the moment, by 3.5 units at 0.5.
    /// </summary>
    static SKPoint At(Ball ball, float moment, SKPoint from)
    {
        var way = 0.3f + 0.7f * Time.Out(moment, 0, 0.42f);
        return new(from.X + (ball.X - from.X) * way, from.Y + (ball.Y - from.Y) * way - 14 * moment * moment);
    }

    /// <summary>
    /// The share of a ball that remains as smoke. Its delay shifts the beginning and the end alike,
    /// so the cloud comes apart ball by ball.
    /// </summary>
    static float Left(Ball ball, float moment) => 1 - MathF.Pow(Time.Even(moment, 0.48f + ball.Delay, 0.86f + ball.Delay), 1.4f);

    static void Spikes(SKCanvas canvas, SKPoint from, float size)
    {
        if (size <= 0.02f)
            return;
        canvas.Save();
        // The bursts are made around zero, so the canvas is moved to the origin of the explosion
        // instead.
        canvas.Translate(from);
        foreach (var (share, colour) in new[] { (1f, "#8a1f38"), (0.93f, "#ffb02e"), (0.74f, "#fff6b8"), (0.52f, "#ffffff") })
            Brush.Fill(canvas, Strokes.Burst(52 * share * size, 98 * share * size, 15, 6), SKColor.Parse(colour));
        canvas.Restore();
    }

    static void Embers(SKCanvas canvas, float moment, SKPoint from)
    {
        // The generator starts afresh in each frame with the same seed, so every ember keeps its
        // reach, delay and size while it flies.
        var chance = new Random(14);
        for (var i = 0; i < 16; i++)
        {
            var (angle, reach, delay) = (i * 2.4f, 74 + chance.NextSingle() * 20, 0.06f + chance.NextSingle() * 0.1f);
            var far = reach * Time.Out(moment, delay, delay + 0.6f);
            var size = (4 + chance.NextSingle() * 4) * Time.Swell(moment, delay, delay + 0.1f, delay + 0.66f);
            // Skipping is only right after all three draws for this ember, or the later embers
            // would change their paths.
            if (size < 0.6f)
                continue;
            // On the ground, where the origin is at 66, the embers centre on 33 and their circle
            // is flattened to 0.6. In the air it stays round.
            var place = new SKPoint(from.X + MathF.Cos(angle) * far, from.Y * 0.5f + MathF.Sin(angle) * far * (from.Y > 0 ? 0.6f : 1));
            Brush.Fill(canvas, Shapes.Diamond(place, size + 2.4f), SKColor.Parse("#5c1430"));
            Brush.Fill(canvas, Shapes.Diamond(place, size), SKColor.Parse(i % 2 == 0 ? "#ffe27a" : "#ff9a3c"));
        }
    }
}
