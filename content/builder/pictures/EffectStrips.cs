using Builder.Scenery;

namespace Builder.Pictures;

/// <summary>Effects as strips of frames, and the small things that fly about in them.</summary>
static class EffectStrips
{
    const int Frames = 16, FramesPerSecond = 24, Size = 160;

    /// <summary>Effects that go on for ever: their last frame leads to the first one.</summary>
    static readonly string[] Endless = ["aura", "sleep"];

    public static IEnumerable<Step> All =>
    [
        .. World.Effects.Select(name => new Atlas($"Effect/Strips/{name}", Code.Scenery, () => Strip(name), FramesPerSecond)),
        new Atlas("Effect/Textures/particles", Code.Scenery, () => World.Particles.Select(name =>
            new Cut(name, 32, 32, (canvas, box) => World.Particle(canvas, name, new(box.MidX, box.MidY), 32), Room: 1))),
        .. SignPictures.All,
    ];

    static IEnumerable<Cut> Strip(string name)
    {
        // An effect that ends begins just after its first moment, in which nothing is seen.
        var (first, last) = Endless.Contains(name) ? (0f, 1f) : (0.04f, 1f);
        return Enumerable.Range(0, Frames).Select(i =>
            new Cut($"{name}{i:00}", Size, Size, (canvas, box) => World.Effect(canvas, name, new(box.MidX, box.MidY), Size, first + (last - first) * i / Frames), Room: 0));
    }
}
