namespace Builder.Sound;

public enum Touch { Plucked, Blown, Bowed, Struck }

/// <summary>A voice of the instrument bank, with what measuring it has shown.</summary>
/// <param name="Program">Its General MIDI number from 0; for drums the key that strikes it.</param>
/// <param name="Sharp">By how many cents the bank plays it too high.</param>
/// <param name="Air">Treble in decibels to add: most of the bank's samples are short of it, its bells are not.</param>
/// <param name="Desks">More than one: a group, rendered from slightly different players.</param>
public sealed record Instrument(string Name, int Program, string Range, Touch Touch, double Sharp = 6, int Desks = 1, double Wet = 0.25, double Air = 5)
{
    public int Low => Pitch.Key(Range.Split(' ')[0]);
    public int High => Pitch.Key(Range.Split(' ')[1]);
    public bool IsDrum => Touch == Touch.Struck;

    // Left out for their sound in this bank: tubular bells (out of tune), tremolo strings (noisy), choir (slow and flat).
    static readonly Instrument[] All =
    [
        new("piano", 0, "a1 c7", Touch.Plucked),
        new("celesta", 8, "c4 c7", Touch.Plucked, Wet: 0.35),
        new("musicbox", 10, "c4 c6", Touch.Plucked, 0, Wet: 0.35, Air: -4),
        new("vibraphone", 11, "f3 f6", Touch.Plucked, 0, Wet: 0.35, Air: -6),
        new("marimba", 12, "c3 c6", Touch.Plucked),
        new("dulcimer", 15, "g3 c6", Touch.Plucked, 5),
        new("accordion", 21, "g3 c6", Touch.Blown, 8),
        new("guitar", 24, "e2 c5", Touch.Plucked, -3, Wet: 0.2),
        new("steel", 25, "e2 e5", Touch.Plucked, -5, Wet: 0.2),
        new("bass", 32, "e1 g3", Touch.Plucked, -5, Wet: 0.08),
        new("violin", 40, "g3 e6", Touch.Bowed, 0),
        new("violins", 40, "g3 e6", Touch.Bowed, 0, 2, 0.3),
        new("viola", 41, "c3 c5", Touch.Bowed, -3),
        new("cello", 42, "c2 a4", Touch.Bowed, -4),
        new("cellos", 42, "c2 a4", Touch.Bowed, -4, 2),
        new("contrabass", 43, "e1 g3", Touch.Bowed, -4, Wet: 0.12),
        new("pizzicato", 45, "c2 c6", Touch.Plucked, 17, 2),
        new("harp", 46, "c2 g6", Touch.Plucked, 20, Wet: 0.35),
        new("strings", 48, "c2 e6", Touch.Bowed, 5, 2, 0.35),
        new("softstrings", 49, "c2 c6", Touch.Bowed, 5, 2, 0.4),
        new("oohs", 53, "a3 a5", Touch.Blown, -1, 2, 0.45),
        new("trumpet", 56, "g3 bb5", Touch.Blown, 8, Wet: 0.3),
        new("trombone", 57, "e2 c5", Touch.Blown),
        new("horn", 60, "f2 f5", Touch.Blown, Wet: 0.4),
        new("brass", 61, "f2 bb5", Touch.Blown, 6, 2, 0.3),
        new("oboe", 68, "bb3 f6", Touch.Blown),
        new("bassoon", 70, "bb1 d5", Touch.Blown, -3),
        new("clarinet", 71, "d3 g6", Touch.Blown),
        new("flute", 73, "c4 c7", Touch.Blown, 8, Wet: 0.35),
        new("recorder", 74, "c4 d7", Touch.Blown, 8, Wet: 0.35),
        new("ocarina", 79, "a3 f6", Touch.Blown, 8, Wet: 0.4),
        new("kalimba", 108, "c3 c6", Touch.Plucked),
        Drum("kick", 36, 0.08), Drum("rim", 37, 0.25), Drum("snare", 38, 0.2), Drum("clap", 39, 0.3),
        Drum("hat", 42, 0.1), Drum("openhat", 46, 0.15), Drum("cymbal", 57, 0.3), Drum("ride", 51, 0.2),
        Drum("lowtom", 41, 0.35), Drum("midtom", 45, 0.35), Drum("hightom", 48, 0.35),
        Drum("tambourine", 54, 0.25), Drum("shaker", 70, 0.2), Drum("cabasa", 69, 0.2), Drum("bongo", 61, 0.25),
        Drum("conga", 64, 0.25), Drum("woodblock", 77, 0.3), Drum("triangle", 81, 0.35), Drum("taiko", 87, 0.35),
        new("timpani", 47, "c2 c4", Touch.Plucked, 17, Wet: 0.35),
    ];

    public static Instrument Find(string name) =>
        Array.Find(All, i => i.Name == name) ?? throw new FormatException($"no instrument is called '{name}'");

    static Instrument Drum(string name, int key, double wet) => new(name, key, "c0 c9", Touch.Struck, 0, 1, wet, 0);
}
