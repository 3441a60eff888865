namespace Builder.Scenery;

/// <summary>Where force meets something, in a field of 200 x 200 around the origin.</summary>
static class Bursts
{
    static readonly (float Angle, float Reach)[] Rays = [.. Enumerable.Range(0, 14).Select(i => (i * MathF.Tau / 14 + 0.35f * MathF.Sin(i * 5.1f), i % 4 == 0 ? 96f : i % 2 == 0 ? 72 : 54 + 9 * MathF.Sin(i * 2.3f)))];

    /// <summary>A star that bursts open at once, whose rays tear off and fly outward as needles.</summary>
    public static void Star(SKCanvas canvas, float moment, Force force)
    {
        var (grow, off) = (Time.Out(moment, 0, 0.2f), MathF.Pow(Time.Even(moment, 0.26f, 1.02f), 0.55f));
        var heart = 34 * grow * (1 - Time.Even(moment, 0.25f, 0.6f));
        SKPath Layer(float size)
        {
            using var all = new SKPathBuilder();
            if (heart > 1)
                all.AddPath(Shapes.Oval(0, 0, heart * size, heart * size));
            foreach (var (angle, reach) in Rays)
            {
                var (near, far) = (reach * 0.86f * off, reach * grow * (0.5f + 0.5f * size));
                var wide = (reach * 0.1f + 4.5f) * size * (1 - 0.96f * off);
                if (far > near + 3 && wide > 0.4f)
                    all.AddPath(Needle(angle, near + (1 - size) * 5 * off, far, wide, off > 0 ? 0.4f : 0.12f));
            }
            return all.Detach();
        }
        force.Paint(canvas, Layer, 4.5f * (1 - 0.6f * off), 0.7f, 0.46f);
    }

    /// <summary>A spray that shoots from the left edge's middle to the right and tears into drops.</summary>
    public static void Spray(SKCanvas canvas, float moment, Force force)
    {
        var (grow, off) = (Time.Out(moment, 0, 0.24f), MathF.Pow(Time.Even(moment, 0.28f, 1.02f), 0.55f));
        SKPath Layer(float size)
        {
            using var all = new SKPathBuilder();
            for (var i = 0; i < 9; i++)
            {
                var angle = (i - 4) * 0.155f + 0.04f * MathF.Sin(i * 4f);
                var reach = (i % 2 == 0 ? 186 : 132) * MathF.Cos((i - 4) * 0.24f);
                var (near, far) = (reach * 0.84f * off, reach * grow * (0.55f + 0.45f * size));
                var wide = 12.5f * size * (1 - 0.95f * off);
                if (far > near + 3 && wide > 0.4f)
                    all.AddPath(Needle(angle, near + (1 - size) * 6, far, wide, 0.55f));
            }
            return all.Detach();
        }
        canvas.Translate(-96, 0);
        force.Paint(canvas, Layer, 4.5f * (1 - 0.6f * off), 0.7f, 0.44f);
        canvas.Translate(96, 0);
    }

    /// <summary>The arc of a blade that sweeps downward on the right; its tail follows its head.</summary>
    public static void Arc(SKCanvas canvas, float moment)
    {
        var (head, tail) = (Time.Out(moment, 0, 0.3f), MathF.Pow(Time.Even(moment, 0.28f, 1.03f), 1.3f));
        SKPath Layer(float size) => Strokes.Sickle(84 + 5 * (1 - size), -118 + 222 * tail + 8 * (1 - size), -112 + 226 * head - 6 * (1 - size), 42 * size * (1 - 0.72f * tail), 1, 0.62f);
        if (head - tail > 0.06f)
            Force.Air.Paint(canvas, Layer, 4.5f * (1 - 0.5f * tail), 0.7f, 0.42f);
    }

    /// <summary>A ball of force that opens into a thin ring.</summary>
    public static void Ball(SKCanvas canvas, float moment)
    {
        var (radius, hollow) = (72 + 20 * Time.Out(moment, 0, 1), Time.Out(moment, 0.2f, 1));
        SKPath Layer(float size)
        {
            var thick = radius * (1 - 0.97f * hollow);
            return hollow <= 0 ? Shapes.Oval(-(1 - size) * 16, -(1 - size) * 18, radius * size, radius * size) : Strokes.Hoop(0, 0, radius - thick * (1 - size) * 0.5f, thick * size, 1);
        }
        Force.Air.Paint(canvas, Layer, 4 * (1 - 0.5f * hollow), 0.8f, 0.5f);
    }

    /// <summary>A glint: four long points and four short ones.</summary>
    public static void Glint(SKCanvas canvas)
    {
        SKPath Layer(float size)
        {
            using var all = new SKPathBuilder();
            all.AddPath(Sky.Star(0, 0, 94 * (0.4f + 0.6f * size), 0.13f * size + 0.02f));
            using var second = Sky.Star(0, 0, 46 * size, 0.26f);
            using var turned = new SKPath();
            second.Transform(SKMatrix.CreateRotationDegrees(45), turned);
            all.AddPath(turned);
            return all.Detach();
        }
        Force.Charm.Paint(canvas, Layer, 3.4f, 0.74f, 0.5f);
    }

    /// <summary>The light that a hit throws on everything near it.</summary>
    public static void Shine(SKCanvas canvas) => Brush.Shine(canvas, 0, 0, 100, Colours.Hex("#ffdf9a"));

    static SKPath Needle(float angle, float near, float far, float wide, float belly)
    {
        var ((sin, cos), at) = (MathF.SinCos(angle), near + (far - near) * belly);
        return Shapes.Through(cos * far, sin * far, cos * at - sin * wide, sin * at + cos * wide, cos * near, sin * near, cos * at + sin * wide, sin * at - cos * wide);
    }
}
