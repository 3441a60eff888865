using System.Globalization;

namespace Builder.Skeletons;

/// <summary>
/// One motion as it is written down: a heading "attack1 sword spear 54 loop", and a line for each control below it, indented.
/// Controls that it doesn't name do what the stance says.
/// </summary>
sealed class Score
{
    readonly Dictionary<string, Control> controls = [];

    Score(string name, string[] kinds, int length, bool loops, bool adds) =>
        (Name, Kinds, Length, Loops, Adds) = (name, kinds, length, loops, adds);

    public string Name { get; }

    /// <summary>Weapons or beings that move like this; none is everybody.</summary>
    public string[] Kinds { get; }

    /// <summary>In frames, 60 a second.</summary>
    public int Length { get; }

    public bool Loops { get; }

    /// <summary>Lies over another motion and adds to it.</summary>
    public bool Adds { get; }

    /// <summary>What a slot shows from a frame on.</summary>
    public Dictionary<string, (float Frame, string Value)[]> Pictures { get; } = [];

    /// <summary>Which group of pieces lies over everything from a frame on.</summary>
    public (float Frame, string Value)[] Over { get; private set; } = [];

    /// <summary>The control's values at a frame; nothing when the score has none.</summary>
    public float[]? At(string control, float frame) => controls.TryGetValue(control, out var found) ? found.At(frame) : null;

    /// <summary>Where this one stands at a frame of another while it goes round under it, in as many whole rounds as fit.</summary>
    public float FrameUnder(Score other, float frame)
    {
        var rounds = Math.Max(1, MathF.Round((float)other.Length / Length));
        return frame / other.Length * rounds * Length % Length;
    }

    public static List<Score> Read(string file)
    {
        var scores = new List<Score>();
        foreach (var (line, number) in File.ReadLines(file).Select((line, index) => (line, index + 1)))
            try
            {
                if (line.Trim() is "" or ['#', ..])
                    continue;
                if (char.IsWhiteSpace(line[0]))
                    scores[^1].ReadControl(line.Trim());
                else
                    scores.Add(ReadHeading(line));
            }
            catch (Exception error) when (error is FormatException or ArgumentException or IndexOutOfRangeException)
            {
                throw new InvalidDataException($"{file}({number}): {error.Message}");
            }
        return scores;
    }

    static Score ReadHeading(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var length = Array.FindLastIndex(words, word => char.IsDigit(word[0]));
        return new Score(words[0], words[1..length], int.Parse(words[length], CultureInfo.InvariantCulture), words.Contains("loop"), words.Contains("adds"));
    }

    void ReadControl(string line)
    {
        var words = line.Split(' ', 2, StringSplitOptions.TrimEntries);
        switch (words[0])
        {
            case "show":    // "show face 0 angry, 30 calm"
                var slot = words[1].Split(' ', 2);
                Pictures[slot[0]] = ReadMoments(slot[1]);
                break;
            case "over":    // "over 10 weapon-arm, 30 nothing"
                Over = ReadMoments(words[1]);
                break;
            default:
                controls[words[0]] = Control.Read(words[1], Length, Loops);
                break;
        }
    }

    static (float Frame, string Value)[] ReadMoments(string text) =>
        [.. text.Split(',', StringSplitOptions.TrimEntries).Select(moment => moment.Split(' ')).Select(words => (float.Parse(words[0], CultureInfo.InvariantCulture), words[1]))];
}
