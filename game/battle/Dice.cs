namespace Game.Battle;

/// <summary>
/// The chance in one battle. Nothing else draws from it, and a turn begins with a seed of its own: the same battle from
/// the same save gives the same rolls.
/// </summary>
public sealed class Dice
{
    Random generator = new(0);

    public int Draws { get; private set; }

    /// <summary>Keeps every draw if it is given a list. Two battles went alike when their traces are equal.</summary>
    public List<string>? Trace { get; set; }

    public void InitState(int seed)
    {
        generator = new Random(seed);
        Trace?.Add($"seed {seed}");
    }

    /// <summary>A whole number from min up to max - 1.</summary>
    public int Range(int min, int max) => max <= min ? min : Note(generator.Next(min, max));

    /// <summary>A number between min and max; both can be drawn.</summary>
    public float Range(float min, float max) => Note(min + (max - min) * (generator.Next(1 << 24) / (float)((1 << 24) - 1)));

    /// <summary>0 to 99, for chances in percent.</summary>
    public int Random() => Range(0, 100);

    /// <summary>Whether something with this chance in percent happens. From 100 on it always does.</summary>
    public bool Judge(float percent) => Range(0f, 100f) <= percent;

    /// <summary>Shuffles in place. Each place is swapped with one drawn from the whole list.</summary>
    public IList<T> Shuffle<T>(IList<T> list)
    {
        for (var i = 0; i < list.Count; i++)
        {
            var other = Range(0, list.Count);
            (list[i], list[other]) = (list[other], list[i]);
        }
        return list;
    }

    T Note<T>(T drawn)
    {
        Draws++;
        Trace?.Add(FormattableString.Invariant($"{drawn}"));
        return drawn;
    }
}
