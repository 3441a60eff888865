namespace Builder.Sound;

public sealed record Bar(Section Section, int Number, double Start, int Samples)
{
    public double Beat => Samples / Section.Beats;

    /// <summary>How loud the section has grown by this point of the bar, in per cent.</summary>
    public double LoudAt(double share) =>
        Section.From + (Section.To - Section.From) * (Number + share) / Section.Length;
}

/// <summary>When each bar and chord of a piece sounds.</summary>
public sealed class Timeline
{
    /// <summary>The synthesizer's step. Bars are whole steps long, so that each turn of the loop is the same to the sample.</summary>
    public const int Step = 64;

    public readonly List<Bar> Bars = [];
    public readonly List<(double Start, double End, Chord Chord)> Chords = [];
    public readonly int LoopStart, LoopEnd;

    /// <summary>
    /// The samples between which the player goes round. They lie a little later than the bars: the end's echo rings in
    /// the loop's first bars, while the first turn still begins after the introduction's own echo.
    /// </summary>
    public readonly (int Start, int End)? Loop;

    /// <summary>With the beginning of the second turn, or with the time in which the last echo fades.</summary>
    public readonly int Length;

    /// <summary>Notes from here on belong to the loop: a hand can be a little early.</summary>
    public double LoopNotes => LoopStart - Pcm.Samples(0.03);

    public Timeline(Score score)
    {
        LoopStart = Lay(score.Intro, 0);
        LoopEnd = Lay(score.Loop, LoopStart);
        var echo = Pcm.Samples(score.Room * 2) / Step * Step;
        Loop = score.Loop.Count > 0 ? (LoopStart + echo, LoopEnd + echo) : null;
        Length = LoopEnd + echo + Pcm.Samples(0.1); // some players miss a file's last samples
    }

    public Chord ChordAt(double time) => Chords.FindLast(c => c.Start <= time + 1).Chord ?? Chords[0].Chord;

    /// <summary>A bar is shared out evenly among its words; words in brackets share one place.</summary>
    public static IEnumerable<(double Start, double Length, string Word)> Divide(string text, double start, double length)
    {
        var places = Places(text);
        var each = length / Math.Max(1, places.Count);
        for (var i = 0; i < places.Count; i++)
        {
            if (places[i][0] != '(')
                yield return (start + i * each, each, places[i]);
            else
                foreach (var inner in Divide(places[i][1..^1], start + i * each, each))
                    yield return inner;
        }
    }

    int Lay(List<Section> sections, int now)
    {
        foreach (var section in sections)
        {
            var seconds = 60 / section.Tempo * section.Beats;
            var samples = (int)Math.Round(seconds * Pcm.Rate / Step) * Step;
            for (var i = 0; i < section.Length; i++, now += samples)
            {
                Bars.Add(new(section, i, now, samples));
                foreach (var (start, length, word) in Divide(section.Bars["chords"][i], now, samples))
                    Chords.Add((start, start + length, word == "-" ? Chords[^1].Chord : Chord.Parse(word, section.Up)));
            }
        }
        return now;
    }

    static List<string> Places(string text)
    {
        var places = new List<string>();
        var depth = 0;
        foreach (var word in text.Replace("(", " ( ").Replace(")", " ) ").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (depth == 0)
                places.Add(word);
            else
                places[^1] += " " + word;
            depth += word == "(" ? 1 : word == ")" ? -1 : 0;
        }
        return places;
    }
}
