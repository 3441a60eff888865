/*
 * Turns a score into a stereo recording. For each part, Record gets the notes from Player, and
 * Turns repeats the loop's notes after its end. Add then renders every instrument of the part
 * through a fresh synthesizer, measures it, and mixes it into left, right and a mono send. Only
 * when all parts are in does AddRoom make the echo from the send, and Master sets the final
 * loudness last, because it measures the whole mix, echo included.
 */
using MeltySynth;

namespace Builder.Sound;

/// <summary>Renders each part on its own, sets its level by measuring, and puts all into one room.</summary>
public sealed class Orchestra(SoundFont bank)
{
    public const double Loud = -18;

    public Recording Record(Score score)
    {
        var time = new Timeline(score);
        var (left, right, send) = (new float[time.Length], new float[time.Length], new float[time.Length]);
        // Minutes of sound are dozens of megabytes, so all tracks come and go in the same place.
        var track = new float[time.Length];
        foreach (var part in score.Parts)
        {
            var notes = Turns(Player.Play(score, part, time), time);
            for (var i = 0; i < part.Instruments.Length && notes.Count > 0; i++)
                Add(part, i, notes, track, left, right, send);
        }
        AddRoom(left, right, send, score.Room);
        Master(left, right);
        return new([left, right], time.Loop);
    }

    // The piece plays on into its second turn.
    static List<Note> Turns(List<Note> notes, Timeline time)
    {
        if (time.Loop is null)
            return notes;
        // Copies move by exactly one loop length. Their first notes can fall on keys still
        // sounding from the first turn, hence the second pass through Apart.
        var again = notes.Where(n => n.Start >= time.LoopNotes).Select(n => n with { Start = n.Start + time.LoopEnd - time.LoopStart });
        return Note.Apart([.. notes, .. again]);
    }

    void Add(Part part, int number, List<Note> notes, float[] track, float[] left, float[] right, float[] send)
    {
        var instrument = part.Instruments[number];
        // Instruments after the first sit 4 dB lower. Two desks lose 3 dB each, so that together
        // they are about as loud as one.
        var level = part.Level - (number == 0 ? 0 : 4) - 10 * Math.Log10(instrument.Desks);
        var gain = 0.0;
        for (var desk = 0; desk < instrument.Desks; desk++)
        {
            Render(instrument, notes, desk, track);
            // Measured on the first desk alone and kept for the others, so that the desks stay
            // equal.
            if (desk == 0)
                gain = Pcm.Gain(level - 24 - Loudness.Foreground(track));
            var spread = instrument.Desks == 1 ? 0 : 0.6 * (2 * desk - 1);
            // Equal power: place -1 gives angle 0 and only the left side, place 0 gives 0.71 on
            // both. Two desks stand 0.6 to either side of the part's place.
            var angle = (Math.Clamp(part.Place + spread, -1, 1) + 1) * Math.PI / 4;
            Mix(left, track, gain * Math.Cos(angle));
            Mix(right, track, gain * Math.Sin(angle));
            Mix(send, track, gain * instrument.Wet);
        }
    }

    void Render(Instrument instrument, List<Note> notes, int desk, float[] track)
    {
        // Every sample of the track is overwritten below, so the shared buffer needs no clearing
        // between renders.
        var synth = new Synthesizer(bank, new SynthesizerSettings(Pcm.Rate) { BlockSize = Timeline.Step, EnableReverbAndChorus = false });
        var channel = instrument.IsDrum ? 9 : 0;
        if (!instrument.IsDrum)
            synth.ProcessMidiMessage(channel, 0xC0, instrument.Program, 0);
        // Cancels the bank's mistuning; of two desks one plays 7 cents flat, the other 7 sharp and
        // 11 ms later.
        Tune(synth, channel, -instrument.Sharp + (instrument.Desks > 1 ? 14 * desk - 7 : 0));

        var late = desk * Pcm.Samples(0.011);
        // At equal times false sorts before true, so an old note ends before a new one on the same
        // key begins.
        var events = notes.SelectMany(n => new[] { (At: n.Start + late, Note: n, On: true), (At: n.End + late, Note: n, On: false) })
            .OrderBy(e => e.At).ThenBy(e => e.On).ToArray();
        var (left, right) = (new float[Timeline.Step], new float[Timeline.Step]);
        var air = Biquad.HighShelf(2500, instrument.Air);
        var breath = new Breath(instrument);
        for (int now = 0, next = 0; now < track.Length; now += Timeline.Step)
        {
            // Events take effect at the start of the block they fall in, so a note may sound up to
            // one step early.
            for (; next < events.Length && events[next].At < now + Timeline.Step; next++)
            {
                var (_, note, on) = events[next];
                var key = instrument.IsDrum ? instrument.Program : note.Key;
                if (on)
                    synth.NoteOn(channel, key, note.Velocity);
                else
                    synth.NoteOff(channel, key);
                if (on)
                    breath.Begin(note, now);
            }
            breath.Shape(synth, channel, now);
            var size = Math.Min(Timeline.Step, track.Length - now);
            synth.Render(left.AsSpan(0, size), right.AsSpan(0, size));
            for (var i = 0; i < size; i++)
                track[now + i] = air.Next(left[i] + right[i]);
        }
    }

    static void Tune(Synthesizer synth, int channel, double cents)
    {
        // A 14-bit bend with 8192 as its centre and 200 cents as its full width: -6 cents gives
        // 7947, sent as low 11 and high 62.
        var bend = 8192 + (int)(cents / 200 * 8192);
        synth.ProcessMidiMessage(channel, 0xE0, bend & 127, bend >> 7);
    }

    static void Mix(float[] into, float[] samples, double gain)
    {
        for (var i = 0; i < into.Length; i++)
            into[i] += samples[i] * (float)gain;
    }

    static void AddRoom(float[] left, float[] right, float[] send, double seconds)
    {
        var reverb = new Reverb(seconds);
        var tidy = Biquad.HighPass(180); // bass in the echo would blur the harmony
        // The echo starts 22 ms after the dry sound, which keeps the attacks clear.
        var wait = Pcm.Samples(0.022);
        for (var i = wait; i < send.Length; i++)
        {
            var (l, r) = reverb.Next(tidy.Next(send[i - wait]));
            left[i] += l;
            right[i] += r;
        }
    }

    static void Master(float[] left, float[] right)
    {
        foreach (var side in new[] { left, right })
        {
            var rumble = Biquad.HighPass(32);
            for (var i = 0; i < side.Length; i++)
                side[i] = rumble.Next(side[i]);
        }
        // Measured after the rumble is gone and applied to both sides alike, so the stereo balance
        // holds.
        var gain = Pcm.Gain(Loud - Loudness.Integrated(left, right));
        for (var i = 0; i < left.Length; i++)
        {
            left[i] = Round(left[i] * gain);
            right[i] = Round(right[i] * gain);
        }
    }

    // Bends the highest peaks over instead of cutting them. It has no memory, so the loop stays the same each turn.
    static float Round(double sample)
    {
        // Up to 0.55 nothing changes; above it the curve nears 0.92 without reaching it. A sample
        // of 1.0 comes out at about 0.86.
        var size = Math.Abs(sample);
        return (float)(size < 0.55 ? sample : Math.Sign(sample) * (0.55 + 0.37 * Math.Tanh((size - 0.55) / 0.37)));
    }
}
