/*
 * Turns a chord symbol into pitch classes, which are key numbers modulo 12. Parse splits the text
 * with the Spelling pattern, looks its kind up in Kinds and moves root and bass by the same number
 * of semitones. Has and Within then look for the resulting Tones among real keys.
 */
using System.Text.RegularExpressions;

namespace Builder.Sound;

/// <summary>A chord as a songbook writes it: D, Bm7, A/C#.</summary>
public sealed partial record Chord(string Name, int Root, int Bass, int[] Tones)
{
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["5"] = [0, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["add9"] = [0, 2, 4, 7],
        ["madd9"] = [0, 2, 3, 7],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["aug"] = [0, 4, 8],
    };

    public static Chord Parse(string text, int up = 0)
    {
        var match = Spelling().Match(text);
        if (!match.Success || !Kinds.TryGetValue(match.Groups[2].Value, out var kind))
            throw new FormatException($"'{text}' is no chord");
        var root = (Pitch.Class(match.Groups[1].Value) + up + 12) % 12;
        var bass = match.Groups[3].Success ? (Pitch.Class(match.Groups[3].Value) + up + 12) % 12 : root;
        // Root 9 with [0, 4, 7] gives 9, 1 and 4. A slash bass from outside the chord joins the
        // tones, so that Within finds it too; one from inside is not doubled.
        return new(text, root, bass, kind.Select(t => (root + t) % 12).Append(bass).Distinct().ToArray());
    }

    public bool Has(int key) => Tones.Contains(key % 12);

    /// <summary>The chord's notes within a range, from below.</summary>
    public int[] Within(int low, int high) => Enumerable.Range(low, high - low + 1).Where(Has).ToArray();

    [GeneratedRegex("^([A-G][#b]?)([a-z0-9]*)(?:/([A-G][#b]?))?$")]
    private static partial Regex Spelling();
}
