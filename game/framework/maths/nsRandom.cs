namespace Game.Framework;

/// <summary>
/// The game's own dice. One sequence for the whole program, known from its seed: battles are played again from it, so
/// every draw counts.
/// </summary>
public static class nsRandom
{
    [ThreadStatic] static Random? generator;

    static Random Generator => generator ??= new Random(0);

    public static void InitState(int seed) => generator = new Random(seed);

    /// <summary>A whole number from min up to max - 1.</summary>
    public static int Range(int min, int max) => max <= min ? min : Generator.Next(min, max);

    /// <summary>A number between min and max; both can be drawn.</summary>
    public static float Range(float min, float max) => min + (max - min) * (Generator.Next(1 << 24) / (float)((1 << 24) - 1));

    /// <summary>0 to 99, for chances in percent.</summary>
    public static int Random() => Range(0, 100);

    /// <summary>Shuffles in place. Each place is swapped with one drawn from the whole list.</summary>
    public static IList<T> Shuffle<T>(this IList<T> list)
    {
        for (var i = 0; i < list.Count; i++)
        {
            var other = Range(0, list.Count);
            (list[i], list[other]) = (list[other], list[i]);
        }
        return list;
    }
}
