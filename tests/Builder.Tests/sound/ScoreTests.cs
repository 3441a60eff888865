/*
 * Checks each score as notes, without rendering sound. A score is loaded and laid on a Timeline,
 * and Player turns its parts into notes. Unplayable then compares each note with the range of the
 * part's instruments, while Rubs looks at what sounds together on the strong beats. Both return
 * sentences, which are joined into one message.
 */
using Builder;
using Builder.Sound;

namespace Tests;

/// <summary>Looks at what is written, before anything sounds.</summary>
public sealed class ScoreTests
{
    static readonly Folders Folders = Folders.Find();

    /// <summary>
    /// Each file in the score folder is a piece, except patterns.
    /// </summary>
    public static TheoryData<string> Pieces =>
        [.. Directory.GetFiles(Folders.Source(Score.Folder)).Select(file => Path.GetFileNameWithoutExtension(file)).Where(name => name != "patterns").Order()];

    [Theory]
    [MemberData(nameof(Pieces))]
    public void Melodies_can_be_played_and_do_not_rub_by_accident(string piece)
    {
        var score = Score.Load(Folders, piece);
        var time = new Timeline(score);
        // Drums are left out, and of the other parts only notes marked as Written are judged.
        var melodies = score.Parts.Where(part => !part.Lead.IsDrum)
            .Select(part => new Melody(part, [.. Player.Play(score, part, time).Where(note => note.Written)])).ToArray();

        var faults = melodies.SelectMany(Unplayable).Concat(StrongBeats(time).SelectMany(beat => Rubs(melodies, time, beat)));
        Assert.True(!faults.Any(), string.Join('\n', faults));
    }

    sealed record Melody(Part Part, Note[] Notes);

    sealed record Beat(Bar Bar, double Share)
    {
        /// <summary>
        /// In samples: a bar that starts at 1000 and lasts 400 has its middle, share 0.5, at 1200.
        /// </summary>
        public double At => Bar.Start + Share * Bar.Samples;

        public override string ToString() => $"section {Bar.Section.Name}, bar {Bar.Number + 1}{(Share > 0 ? " (middle)" : "")}";
    }

    /// <summary>
    /// A bar of four beats gives its start and its middle, a bar of another length only its start.
    /// </summary>
    static IEnumerable<Beat> StrongBeats(Timeline time) =>
        from bar in time.Bars
        from share in bar.Section.Beats == 4 ? new[] { 0, 0.5 } : [0]
        select new Beat(bar, share);

    /// <summary>
    /// A note must lie within the range of each instrument of its part, not just one of them.
    /// </summary>
    static IEnumerable<string> Unplayable(Melody melody) =>
        from note in melody.Notes
        from instrument in melody.Part.Instruments
        where note.Key < instrument.Low || note.Key > instrument.High
        select $"the {instrument.Name} of {melody.Part.Name} has no {Pitch.Name(note.Key)}";

    static IEnumerable<string> Rubs(Melody[] melodies, Timeline time, Beat beat)
    {
        var chord = time.ChordAt(beat.At);
        // Notes marked as Leaning may rub, so they are neither reported nor held against others.
        var sounding = melodies.SelectMany(melody => melody.Notes.Where(note => Sounds(note, beat.At) && !note.Leaning).Select(note => (melody.Part.Name, note.Key))).ToArray();
        foreach (var (part, key) in sounding)
        {
            // A key that belongs to the chord is accepted even if it lies beside another of its
            // tones.
            if (!chord.Has(key) && chord.Tones.Any(tone => AreNeighbours(tone, key)))
                yield return $"{beat}: {part}'s {Pitch.Name(key)} rubs against {chord.Name}";
            // Asking for the lower key first reports each pair once instead of twice.
            foreach (var (other, otherKey) in sounding)
                if (key < otherKey && AreNeighbours(key, otherKey))
                    yield return $"{beat}: {part}'s {Pitch.Name(key)} rubs against {other}'s {Pitch.Name(otherKey)}";
        }
    }

    // Begins here, give or take a hand's lateness, or is truly held on, not only ringing out.
    static bool Sounds(Note note, double at) =>
        Math.Abs(note.Start - at) < Pcm.Samples(0.03) || note.Start < at && note.End > at + Pcm.Samples(0.2);

    /// <summary>
    /// A semitone apart in whatever octave: 60 and 73 differ by 13, which leaves 1, and 60 and 71
    /// leave 11. Octaves leave 0 and pass.
    /// </summary>
    static bool AreNeighbours(int a, int b) => Math.Abs(a - b) % 12 is 1 or 11;
}
