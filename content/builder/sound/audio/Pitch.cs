/*
 * Converts between note names and key numbers, twelve to the octave.
 */
namespace Builder.Sound;

/// <summary>Note names and their numbers; c4 is the middle C, number 60.</summary>
public static class Pitch
{
    static readonly string[] Names = ["c", "c#", "d", "eb", "e", "f", "f#", "g", "ab", "a", "bb", "b"];

    /// <summary>
    /// A letter's place in the string is its semitone, and any second sign but # lowers it: "eb" is
    /// 4 - 1 = 3.
    /// </summary>
    public static int Class(string name) =>
        "c d ef g a b".IndexOf(char.ToLowerInvariant(name[0])) + (name.EndsWith('#') ? 1 : name.Length > 1 ? -1 : 0);

    /// <summary>
    /// "a4" gives 9 + 12 * 5 = 69.
    /// </summary>
    public static int Key(string name) => char.IsDigit(name[^1])
        ? Class(name[..^1]) + 12 * (name[^1] - '0' + 1)
        : throw new FormatException($"the note '{name}' needs an octave");

    public static string Name(int key) => Names[key % 12] + (key / 12 - 1);
}
