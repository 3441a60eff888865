/*
 * Shapes the loudness and vibrato of held notes through controller messages: the render loop calls
 * Begin at each note-on and Shape once per block, with both times in samples.
 */
using MeltySynth;

namespace Builder.Sound;

/// <summary>Lets long notes of winds and strings swell and sway; held still, they sound like an organ.</summary>
sealed class Breath(Instrument instrument)
{
    const int Modulation = 1, Expression = 11;

    readonly bool living = instrument.Touch is Touch.Blown or Touch.Bowed;
    Note? note;
    int begun;

    public void Begin(Note next, int now) => (note, begun) = (next, now);

    public void Shape(Synthesizer synth, int channel, int now)
    {
        if (!living || note is null || (now - begun) % (4 * Timeline.Step) != 0)
            return;
        var age = (double)(now - begun) / Pcm.Rate;
        var share = Math.Min(1, (now - begun) / note.Length);
        // Past half a second the square root puts the peak of 122 a quarter of the way through the
        // note; shorter notes stay at 110.
        var swell = note.Length > Pcm.Samples(0.5) ? 22 * Math.Sin(Math.PI * Math.Sqrt(share)) : 10;
        synth.ProcessMidiMessage(channel, 0xB0, Expression, (int)(100 + swell));
        var sway = instrument.Desks > 1 ? 0 : Math.Clamp((age - 0.35) * 90, 0, 34);
        synth.ProcessMidiMessage(channel, 0xB0, Modulation, (int)sway);
    }
}
