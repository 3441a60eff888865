/*
 * Turns the text of one part into notes with times, lengths and velocities. Play runs the whole
 * path: Strokes cuts the bars into words with their lengths, Strike sends each word to Written for
 * a named pitch or to Chordal for one taken from the harmony, and Add gives it swing, small errors
 * and loudness. Tidy then joins tied notes and separates repeated ones. Strokes must be struck in
 * order of time, because the octave, the voicing and the random hand carry over from one to the
 * next.
 */
namespace Builder.Sound;

/// <summary>Reads one part's bars and plays them as a person would: nearly in time, nearly even.</summary>
public sealed class Player
{
    sealed record Stroke(Bar Bar, double Start, string Word)
    {
        /// <summary>
        /// Can still grow after creation: each following dash adds its own length.
        /// </summary>
        public double Length;
        public double End => Start + Length;
    }

    readonly Score score;
    readonly Part part;
    readonly Timeline time;
    readonly Random hand;
    readonly Voicing voicing;
    readonly List<Note> notes = [];
    Section? section;
    /// <summary>
    /// The last octave digit read; notes without a digit take it over.
    /// </summary>
    string octave = "";

    Player(Score score, Part part, Timeline time)
    {
        (this.score, this.part, this.time) = (score, part, time);
        // Seeded from the characters of both names, as string.GetHashCode differs from one process
        // to the next. Renaming a score or part therefore changes its small errors.
        hand = new Random(score.Name.Concat(part.Name).Aggregate(7, (seed, c) => seed * 31 + c)); // the same on every run
        voicing = new Voicing(part, part.High - part.Low < 14 ? 2 : part.Lead.Touch == Touch.Plucked ? 4 : 3);
    }

    public static List<Note> Play(Score score, Part part, Timeline time)
    {
        var player = new Player(score, part, time);
        foreach (var stroke in player.Strokes())
            player.Strike(stroke);
        return player.Tidy();
    }

    List<Stroke> Strokes()
    {
        var strokes = new List<Stroke>();
        foreach (var bar in time.Bars)
        {
            // A part that the section doesn't mention rests. The rest is a stroke of its own, so a
            // dash after it can't prolong an earlier note.
            if (!bar.Section.Bars.TryGetValue(part.Name, out var bars))
                bars = ["."];
            foreach (var (start, length, word) in Timeline.Divide(bars[bar.Number % bars.Count], bar.Start, bar.Samples))
            {
                // A dash also reaches back over the bar line; at the very start of the piece, with
                // nothing to prolong, it is dropped.
                if (word != "-")
                    strokes.Add(new(bar, start, word) { Length = length });
                else if (strokes.Count > 0)
                    strokes[^1].Length += length;
            }
        }
        return strokes;
    }

    void Strike(Stroke stroke)
    {
        var word = stroke.Word.TrimEnd('!', '\'', '~');
        if (word == ".")
            return;
        // Drum strokes and written notes last for the whole stroke. All other words are struck
        // anew for each chord they overlap; the margin of one sample keeps rounding from adding a
        // sliver of the neighbouring chord.
        if (word is "x" or "X" or "o")
            Add(stroke, part.Lead.Program, stroke.Start, stroke.End);
        else if (word[0] is >= 'a' and <= 'g')
            Add(stroke, Written(stroke, word), stroke.Start, stroke.End);
        else
            foreach (var (start, end, chord) in time.Chords)
                if (end > stroke.Start + 1 && start < stroke.End - 1)
                    Chordal(stroke, word, chord, Math.Max(start, stroke.Start), Math.Min(end, stroke.End));
    }

    int Written(Stroke stroke, string word)
    {
        // Each section names its first octave, so that sections can be put in any order.
        if (section != stroke.Bar.Section)
            (section, octave) = (stroke.Bar.Section, "");
        // After "d5", a plain "e" is read as "e5", until another digit comes.
        if (char.IsDigit(word[^1]))
            (octave, word) = (word[^1..], word[..^1]);
        return Pitch.Key(word + octave) + stroke.Bar.Section.Up;
    }

    void Chordal(Stroke stroke, string word, Chord chord, double start, double end)
    {
        var tones = chord.Within(part.Low, part.High);
        // The part's range must contain the chord's bass, or First throws; a range of twelve keys
        // or more always does.
        var bass = tones.First(t => t % 12 == chord.Bass);
        // Digits count the chord's tones from the bottom of the part's range: with tones 42, 45,
        // 50, 54, 57, "135" plays 42, 50 and 57. A digit past the top takes the highest tone.
        var keys = word switch
        {
            "R" => [bass],
            "O" => [bass + 12],
            "V" => [Fifth(chord, bass)],
            "*" or "=" => voicing.Next(chord),
            _ when word.All(c => c is >= '1' and <= '9') => word.Select(digit => tones[Math.Min(digit - '1', tones.Length - 1)]).ToArray(),
            _ => throw new FormatException($"{score.Name}, section {stroke.Bar.Section.Name}: {part.Name} can't read '{word}'"),
        };
        // Fingers and hammers reach the strings one after the other, from below.
        var roll = part.Lead.Touch == Touch.Plucked && keys.Length > 2 ? Pcm.Samples(0.016) : 0;
        for (var i = 0; i < keys.Length; i++)
            Add(stroke, keys[i], start + i * roll, end, word == "=");
    }

    // Below the bass note where it would leave the range: so a bass line stays low.
    int Fifth(Chord chord, int bass)
    {
        // Takes the chord tone nearest to seven semitones above the bass, so a diminished chord
        // gives its flat fifth and not a foreign note.
        var fifth = chord.Within(bass + 1, bass + 11).MinBy(t => Math.Abs(t - bass - 7));
        return fifth > part.High ? fifth - 12 : fifth;
    }

    void Add(Stroke stroke, int key, double start, double end, bool tied = false)
    {
        var written = char.IsLetter(stroke.Word[0]) && char.IsLower(stroke.Word[0]) && !part.Lead.IsDrum;
        var played = Swing(stroke.Bar, start) + Pcm.Samples(Wander(part.Lead.IsDrum ? 0.003 : 0.006));
        // Measured between the swung times without the random error, which so moves a note but
        // doesn't stretch it.
        var length = Swing(stroke.Bar, end) - Swing(stroke.Bar, start);
        length = stroke.Word.Contains('\'') ? length * 0.5 : length * 0.98 + Ring(written, start, end);
        notes.Add(new(key, Math.Max(0, played), length, Velocity(stroke, start))
        {
            Written = written, Leaning = stroke.Word.Contains('~'), Tied = tied,
        });
    }

    // A plucked string of an accompaniment rings until the harmony changes.
    double Ring(bool written, double start, double end)
    {
        if (part.Lead.Touch != Touch.Plucked)
            return 0;
        if (written)
            return Pcm.Samples(0.12);
        // A note that ends one second before its chord does rings for that second; 1.5 seconds is
        // the limit.
        var change = time.Chords.Find(c => c.End > start + 1).End;
        return Math.Clamp(change - end, 0, Pcm.Samples(1.5));
    }

    int Velocity(Stroke stroke, double start)
    {
        var share = (start - stroke.Bar.Start) / stroke.Bar.Samples;
        var beat = share * stroke.Bar.Section.Beats;
        var accent = beat < 0.01 ? 6 : Math.Abs(beat - Math.Round(beat)) < 0.01 ? 0 : -6;
        if (stroke.Word.Contains('!') || stroke.Word[0] == 'X')
            accent += 18;
        if (stroke.Word[0] == 'o')
            accent -= 22;
        // At loudness 80 the first beat gives about 99 and an offbeat about 89, each give or take
        // 6.
        return (int)Math.Clamp(30 + 0.8 * (stroke.Bar.LoudAt(share) + accent) + Wander(4), 20, 126);
    }

    // The second half of each beat comes later, by the share that the score names.
    double Swing(Bar bar, double at)
    {
        if (score.Swing == 0)
            return at;
        var beats = (at - bar.Start) / bar.Beat;
        var whole = Math.Floor(beats + 1e-6);
        var rest = Math.Max(0, beats - whole);
        // With a swing of 0.1 the middle of a beat moves from 0.5 to 0.6, and 0.75 to 0.8, while
        // the beats themselves stay put. The swing must stay below 0.5, or the second half would
        // shrink to nothing.
        rest = rest < 0.5 ? rest * (1 + 2 * score.Swing) : 1 - (1 - rest) * (1 - 2 * score.Swing);
        return bar.Start + (whole + rest) * bar.Beat;
    }

    /// <summary>
    /// Three draws added together favour the middle; the result lies within 1.5 times the width
    /// either way.
    /// </summary>
    double Wander(double width) => (hand.NextDouble() + hand.NextDouble() + hand.NextDouble() - 1.5) * width;

    List<Note> Tidy() => Note.Apart(notes.GroupBy(n => n.Key).SelectMany(Tie));

    // Voices that stay where they are when the chord changes are not bowed anew.
    IEnumerable<Note> Tie(IEnumerable<Note> sameKey)
    {
        Note? held = null;
        foreach (var note in sameKey.OrderBy(n => n.Start))
        {
            // The gap allowed covers the shortened lengths and the random errors. A note may not
            // be joined across the loop's start: Turns repeats only notes that begin there or
            // later, so the second turn would lack it.
            var goesOn = held is not null && note.Tied && note.Start - held.End < Pcm.Samples(0.1)
                && held.Length < Pcm.Samples(4) && held.Start < time.LoopNotes == note.Start < time.LoopNotes;
            if (!goesOn && held is not null)
                yield return held;
            held = goesOn ? held! with { Length = note.End - held.Start } : note;
        }
        if (held is not null)
            yield return held;
    }
}
