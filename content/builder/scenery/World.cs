using Builder.Scenery;

namespace Builder;

/// <summary>Places, the battle board and effects.</summary>
public static class World
{
    public static readonly string[] Places = ["title", "home", "meadow", "forest", "ruins", "volcano", "summoning", "inn", "chapter"];
    public static readonly string[] Effects = ["slash", "fire", "water", "wood", "light", "darkness", "heal", "hit", "summon", "guard"];
    public static readonly string[] Particles = ["spark", "petal", "drop", "leaf", "feather", "mote", "smoke", "star"];

    /// <summary>A painted background that covers the rectangle.</summary>
    public static void Place(SKCanvas canvas, string name, SKRect where) => Scenery.Places.Paint(canvas, name, where);

    /// <summary>The screen points of the chapter map's stations, from the first to the last.</summary>
    public static SKPoint[] Stations(SKRect where) => Scenery.Places.Stations(where);

    /// <summary>The screen point of the middle of a square of the battle board drawn with Place and Board.</summary>
    public static SKPoint Square(SKRect where, int row, int column) => new BattleView(where).Square(row, column);

    /// <summary>The width of a square on the screen in that row: the measure for units and shadows.</summary>
    public static float SquareSize(SKRect where, int row) => new BattleView(where).Size(BattleView.Middle(row, 0).Z);

    public enum Mark { Move, Attack, Target, Chosen }

    /// <summary>The tiles of a battle board of 5 rows and 6 columns with the marked squares; the moment (0 to 1) moves a target's corners.</summary>
    public static void Board(SKCanvas canvas, SKRect where, IReadOnlyDictionary<(int Row, int Column), Mark> marks, float moment = 0) =>
        Tiles.Paint(canvas, new(where), marks, moment);

    /// <summary>A soft round shadow for a unit's feet.</summary>
    public static void Shadow(SKCanvas canvas, SKPoint feet, float width) => Tiles.Shadow(canvas, feet, width);

    /// <summary>
    /// One moment (0 to 1) of an effect: "slash", "fire", "water", "wood", "light", "darkness", "heal", "hit", "summon", "guard".
    /// It stays within a square of the size around the middle; its ground lies 0.28 sizes below the middle.
    /// </summary>
    public static void Effect(SKCanvas canvas, string name, SKPoint middle, float size, float moment = 0.4f) => Scenery.Effects.Paint(canvas, name, middle, size, moment);

    /// <summary>A small thing that flies about: "spark", "petal", "drop", "leaf", "feather", "mote", "smoke", "star".</summary>
    public static void Particle(SKCanvas canvas, string name, SKPoint middle, float size) => Scenery.Particles.Paint(canvas, name, middle, size);
}
