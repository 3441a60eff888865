namespace Builder.Scenery;

/// <summary>Places and effects.</summary>
public static class World
{
    public static IEnumerable<string> Effects => Scenery.Effects.Names;

    public static IEnumerable<string> Particles => Scenery.Particles.Names;

    /// <summary>A painted background that covers the rectangle.</summary>
    public static void Place(SKCanvas canvas, string name, SKRect where) => Scenery.Places.Paint(canvas, name, where);

    /// <summary>A soft round shadow for a unit's feet.</summary>
    public static void Shadow(SKCanvas canvas, SKPoint feet, float width) => UnitShadow.Paint(canvas, feet, width);

    /// <summary>
    /// One moment (0 to 1) of an effect.
    /// It stays within a square of the size around the middle; its ground lies 0.28 sizes below the middle.
    /// </summary>
    public static void Effect(SKCanvas canvas, string name, SKPoint middle, float size, float moment = 0.4f) => Scenery.Effects.Paint(canvas, name, middle, size, moment);

    /// <summary>A small thing that flies about.</summary>
    public static void Particle(SKCanvas canvas, string name, SKPoint middle, float size) => Scenery.Particles.Paint(canvas, name, middle, size);
}
