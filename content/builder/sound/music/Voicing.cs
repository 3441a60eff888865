namespace Builder.Sound;

/// <summary>Spreads chords over a part's range so that each voice moves as little as it can.</summary>
public sealed class Voicing(Part part, int voices)
{
    int[] last = [];

    public int[] Next(Chord chord)
    {
        var best = Choices(chord.Within(part.Low, part.High), voices).Where(c => Complete(c, chord)).MinBy(c => Cost(c, chord));
        return last = best ?? throw new FormatException($"{chord.Name} does not fit into {part.Name}'s range");
    }

    static IEnumerable<int[]> Choices(int[] keys, int count, int from = 0)
    {
        if (count == 0) { yield return []; yield break; }
        for (var i = from; i < keys.Length; i++)
            foreach (var above in Choices(keys, count - 1, i + 1))
                if (above.Length == 0 || above[0] - keys[i] is >= 3 and <= 9)
                    yield return [keys[i], .. above];
    }

    // The third gives a chord its colour, the last tone its name (a seventh, a ninth); the fifth can be missed.
    bool Complete(int[] keys, Chord chord)
    {
        var needed = chord.Tones.Where(t => (t - chord.Root + 12) % 12 is not (0 or 7));
        return needed.Take(voices).All(t => keys.Any(k => k % 12 == t));
    }

    double Cost(int[] keys, Chord chord)
    {
        var middle = (part.Low + part.High) / 2.0;
        var cost = Math.Abs(keys.Average() - middle) * 0.4;
        cost += (voices - keys.Select(k => k % 12).Distinct().Count()) * 3;
        if (last.Length == 0)
            return cost;
        cost += keys.Zip(last, (a, b) => Math.Abs(a - b)).Sum();
        return cost + 4 * Parallels(keys);
    }

    // Fifths and octaves that move together make two voices sound as one.
    int Parallels(int[] keys)
    {
        var count = 0;
        for (var i = 0; i < voices; i++)
            for (var j = i + 1; j < voices; j++)
                if (keys[i] != last[i] && (keys[j] - keys[i]) % 12 is 0 or 7 && keys[j] - keys[i] == last[j] - last[i])
                    count++;
        return count;
    }
}
