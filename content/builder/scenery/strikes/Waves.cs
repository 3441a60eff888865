namespace Builder.Scenery;

/// <summary>What runs round a band, in a field of 100 x 100 whose sides meet: a wave's front lies along the upper edge.</summary>
static class Waves
{
    /// <summary>Long scales that overlap to one edge, and slivers that fall behind it, in a field four times as wide.</summary>
    static readonly (float X, float Half, float Depth, float Thick)[]
        Scales = [(30, 74, 0, 36), (130, 66, 0, 27), (216, 58, 0, 40), (318, 84, 0, 30)],
        Slivers = [(70, 52, 54, 15), (196, 38, 62, 12), (330, 62, 58, 17)];

    /// <summary>A front that swells, tears into scales and thins out, with slivers in its wake.</summary>
    public static void Front(SKCanvas canvas, float moment)
    {
        var (swell, torn) = (Time.Out(moment, 0, 0.24f), MathF.Pow(Time.Even(moment, 0.34f, 1.04f), 0.85f));
        SKPath Layer(float size)
        {
            using var all = new SKPathBuilder();
            var (top, full) = (8 + 4 * (1 - size) * swell, (0.35f + 0.65f * swell) * size);
            if (torn < 0.45f)
                all.AddPath(Shapes.Block(-20, top, 440, 25 * full * (1 - 2.2f * torn)));
            foreach (var round in new[] { -400, 0, 400 })
            {
                foreach (var (x, half, _, thick) in Scales)
                    all.AddPath(Scale(x + round, half * (1 - 0.62f * torn) * (0.86f + 0.14f * size), top, thick * full * (1 - 0.84f * torn)));
                foreach (var (x, half, depth, thick) in Slivers)
                    if (swell > 0.5f)
                        all.AddPath(Scale(x + round + 40 * torn, half * (1 - torn) * (0.8f + 0.2f * size), depth * (0.6f + 0.4f * swell) + thick * (1 - size) * 0.5f, thick * size * (1 - torn)));
            }
            return all.Detach();
        }
        Force.Air.Paint(canvas, Layer, 4.4f * (1 - 0.6f * torn), 0.76f, 0.3f);
    }

    static SKPath Scale(float x, float half, float top, float thick) => Shapes.Path(
        $"M{x - half} {top + thick * 0.2f} Q{x - half * 0.6f} {top} {x} {top} Q{x + half * 0.6f} {top} {x + half} {top + thick * 0.2f} Q{x + half * 0.4f} {top + thick} {x} {top + thick} Q{x - half * 0.4f} {top + thick} {x - half} {top + thick * 0.2f} Z");

    /// <summary>Needles that shoot up from the lower edge and tear off it, in the same wide field.</summary>
    public static void Needles(SKCanvas canvas, float moment)
    {
        var (grow, off) = (Time.Out(moment, 0, 0.24f), MathF.Pow(Time.Even(moment, 0.26f, 1.03f), 0.7f));
        SKPath Layer(float size)
        {
            using var all = new SKPathBuilder();
            foreach (var (x, reach, half) in new[] { (26f, 92f, 15f), (92f, 58f, 11f), (150f, 80f, 13f), (214f, 50f, 10f), (272f, 94f, 16f), (342f, 64f, 12f) })
            {
                var (tip, root, wide) = (100 - reach * grow * (0.5f + 0.5f * size), 100 - reach * 0.82f * off, half * size * (1 - 0.9f * off));
                if (root > tip + 4 && wide > 0.5f)
                    all.AddPath(Shapes.Through(x, tip, x + wide, root - (root - tip) * 0.28f, x, root + 8 * (1 - off), x - wide, root - (root - tip) * 0.28f));
            }
            return all.Detach();
        }
        Force.Air.Paint(canvas, Layer, 4 * (1 - 0.5f * off), 0.7f, 0.45f);
    }

    /// <summary>A ribbon of signs between two lines.</summary>
    public static void Signs(SKCanvas canvas, Force force)
    {
        foreach (var (y, thick) in new[] { (10f, 9f), (90f, 9f) })
        {
            Brush.Fill(canvas, Shapes.Block(-10, y - thick, 120, thick * 2), Colours.Hex(force.Ink));
            Brush.Fill(canvas, Shapes.Block(-10, y - thick * 0.5f, 120, thick), Colours.Hex(force.Edge));
            Brush.Fill(canvas, Shapes.Block(-10, y - thick * 0.2f, 120, thick * 0.4f), SKColors.White);
        }
        foreach (var (x, sign) in new[] { (18f, 0), (50f, 1), (82f, 2) })
            MagicCircles.Sign(canvas, x, 50, 0.62f, sign, force);
    }

    /// <summary>Lines that rush by along the height of the field; the fourth step leads to the first.</summary>
    public static void Rush(SKCanvas canvas, int step)
    {
        var chance = new Random(12);
        for (var i = 0; i < 6; i++)
        {
            var (x, y, length, wide) = (9 + i * 16.4f, chance.Next(100), 34 + chance.Next(34), 2.4f + chance.NextSingle() * 2.2f);
            foreach (var round in new[] { -100, 0, 100 })
            {
                var top = (y + step * 25) % 100 + round;
                var line = Shapes.Through(x, top, x + wide, top + length * 0.7f, x, top + length, x - wide, top + length * 0.7f);
                Brush.Line(canvas, line, Colours.Hex(Force.Air.Ink, 0.7f), 2);
                Brush.Fill(canvas, line, Colours.Hex(i % 3 == 0 ? Force.Air.Edge : "#ffffff"));
            }
        }
    }
}
