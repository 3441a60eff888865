/*
 * Reads a text file of curves, one per line, and hands them out by name. Read splits the file into
 * lines, ReadCurve splits a line at its commas, and ReadKey turns each piece into a key.
 */
using System.Globalization;

namespace Engine;

/// <summary>Named curves from a text file. A line holds a name, a colon, and keys: "rise: 0 0 0 2, 1 1" (time, value, slopes).</summary>
public sealed class CurveSet(IReadOnlyDictionary<string, Curve> curves) : EngineObject
{
    public IReadOnlyDictionary<string, Curve> Curves => curves;

    public Curve? this[string name] => curves.GetValueOrDefault(name);

    internal static CurveSet Read(ResourceFile file)
    {
        var curves = new Dictionary<string, Curve>();
        foreach (var line in file.ReadText().Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            if (line.StartsWith('#'))
                continue;
            var colon = line.IndexOf(':');
            // The line must have a colon, or the slice throws. A later line of the same name
            // replaces the earlier curve.
            curves[line[..colon].Trim()] = ReadCurve(line[(colon + 1)..]);
        }
        return new CurveSet(curves);
    }

    /// <summary>Reads keys: "0 0 0 2, 1 1".</summary>
    internal static Curve ReadCurve(string keys) => new(keys.Split(',').Select(ReadKey).ToArray());

    static CurveKey ReadKey(string text)
    {
        var numbers = text.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray();
        // Time and value are required, missing slopes are 0. Keys stay in written order, and
        // Curve.Evaluate needs their times rising.
        return new CurveKey(numbers[0], numbers[1], numbers.ElementAtOrDefault(2), numbers.ElementAtOrDefault(3));
    }
}
