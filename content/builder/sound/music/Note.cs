namespace Builder.Sound;

/// <summary>A note as it is played; times are in samples.</summary>
public sealed record Note(int Key, double Start, double Length, int Velocity)
{
    public double End => Start + Length;

    /// <summary>Written as a letter, not taken from the chord: a melody's note.</summary>
    public bool Written { get; init; }

    /// <summary>Marked with ~: it rubs against the chord on purpose.</summary>
    public bool Leaning { get; init; }

    /// <summary>Goes on from the chord before where that had the same note.</summary>
    public bool Tied { get; init; }

    /// <summary>Ends each string's old note before it is struck anew: the synthesizer would end both.</summary>
    public static List<Note> Apart(IEnumerable<Note> notes)
    {
        var apart = new List<Note>();
        foreach (var key in notes.GroupBy(n => n.Key))
        {
            var ordered = key.OrderBy(n => n.Start).ToArray();
            for (var i = 0; i < ordered.Length; i++)
            {
                var room = i + 1 < ordered.Length ? ordered[i + 1].Start - ordered[i].Start - 2 * Timeline.Step : double.MaxValue;
                if (room > 0)
                    apart.Add(ordered[i] with { Length = Math.Min(ordered[i].Length, room) });
            }
        }
        return [.. apart.OrderBy(n => n.Start)];
    }
}
