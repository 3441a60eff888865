namespace Builder.Scenery;

/// <summary>Effects are drawn around the origin in a field of 200 x 200, with the ground at y = 62, and scaled to the wanted size.</summary>
static class Effects
{
    public const float Ground = 62;

    static readonly Dictionary<string, Action<SKCanvas, float>> Painters = new()
    {
        ["slash"] = Blow.Slash, ["hit"] = Blow.Hit, ["fire"] = Flame.Paint, ["water"] = Splash.Paint, ["wood"] = Growth.Paint,
        ["light"] = Radiance.Paint, ["darkness"] = Shadow.Paint, ["heal"] = Blessing.Heal, ["guard"] = Blessing.Guard, ["summon"] = Calling.Paint,
        ["buff"] = Change.Up, ["debuff"] = Change.Down, ["smoke"] = Air.Smoke, ["glitter"] = Air.Glitter, ["aura"] = Air.Aura,
        ["thunder"] = Ailments.Thunder, ["poison"] = Ailments.Poison, ["sleep"] = Ailments.Sleep,
    };

    public static IEnumerable<string> Names => Painters.Keys;

    public static void Paint(SKCanvas canvas, string name, SKPoint middle, float size, float moment)
    {
        canvas.Save();
        canvas.Translate(middle);
        // A little less than the field, so that no frame of a strip is cut at its edge.
        canvas.Scale(size / 218);
        Painters[name](canvas, Math.Clamp(moment, 0, 1));
        canvas.Restore();
    }
}

/// <summary>When things happen within an effect.</summary>
static class Time
{
    /// <summary>0 before the span, 1 after it; starts fast and arrives slowly.</summary>
    public static float Out(float moment, float from, float to) => 1 - MathF.Pow(1 - Even(moment, from, to), 3);

    public static float Even(float moment, float from, float to) => Math.Clamp((moment - from) / (to - from), 0, 1);

    /// <summary>Rises from 0 to 1 at the peak and falls back to 0 at the end.</summary>
    public static float Swell(float moment, float from, float peak, float to) => moment < peak ? Out(moment, from, peak) : 1 - MathF.Pow(Even(moment, peak, to), 1.6f);

    public static SKColor Alpha(string colour, float amount) => Colours.Hex(colour, Math.Clamp(amount, 0, 1));
}

/// <summary>Shapes that several effects share.</summary>
static class Strokes
{
    /// <summary>A sickle along a circle, pointed at both ends and fullest near its head.</summary>
    public static SKPath Sickle(float radius, float from, float to, float width, float flat = 1, float full = 0.68f)
    {
        const int steps = 36;
        var points = new List<SKPoint>();
        float Width(float part) => width * MathF.Pow(part < full ? part / full : (1 - part) / (1 - full), part < full ? 1.2f : 0.6f);
        SKPoint At(float part, float side)
        {
            var (sin, cos) = MathF.SinCos((from + (to - from) * part) * MathF.PI / 180);
            var far = radius + Width(part) * side;
            return new(cos * far, sin * far * flat);
        }
        for (var i = 0; i <= steps; i++)
            points.Add(At(i / (float)steps, 0.35f));
        for (var i = steps; i >= 0; i--)
            points.Add(At(i / (float)steps, -0.65f));
        return Shapes.Polygon([.. points]);
    }

    /// <summary>A long drop: round at its root, pointed at its tip, bent sideways.</summary>
    public static SKPath Tongue(float x, float y, float width, float height, float bend) => Shapes.Path(
        $"M{x} {y} C{x - width * 0.8f} {y} {x - width * 0.7f} {y - height * 0.36f} {x - width * 0.2f + bend * 0.3f} {y - height * 0.56f} C{x + bend * 0.6f} {y - height * 0.7f} {x + bend} {y - height * 0.84f} {x + bend} {y - height} C{x + bend + width * 0.4f} {y - height * 0.74f} {x + width * 0.9f} {y - height * 0.5f} {x + width * 0.66f} {y - height * 0.2f} C{x + width * 0.56f} {y - height * 0.04f} {x + width * 0.3f} {y} {x} {y} Z");

    /// <summary>Spikes of changing length around the middle.</summary>
    public static SKPath Burst(float inner, float outer, int spikes, int seed, float turn = 0)
    {
        var chance = new Random(seed);
        return Shapes.Polygon([.. Enumerable.Range(0, spikes * 2).Select(i =>
        {
            var far = i % 2 == 0 ? inner : outer * (i % 4 == 1 ? 1 : 0.66f) * (0.85f + chance.NextSingle() * 0.25f);
            var (sin, cos) = MathF.SinCos(turn + (i + (chance.NextSingle() - 0.5f) * 0.4f) * MathF.PI / spikes);
            return new SKPoint(cos * far, sin * far);
        })]);
    }

    /// <summary>A ring whose middle opens until nothing is left.</summary>
    public static SKPath Hoop(float x, float y, float radius, float thick, float flat) =>
        Shapes.Oval(x, y, radius, radius * flat).Op(Shapes.Oval(x, y, Math.Max(0, radius - thick), Math.Max(0, (radius - thick) * flat)), SKPathOp.Difference);
}
