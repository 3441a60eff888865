namespace Engine;

/// <summary>Plays without a sound, as fast as it is told to: for hidden runs, tests, and machines without a device.</summary>
public sealed class SilentOutput : ISoundOutput
{
    Sound? sound;
    double owed;

    public void Start(Sound sound) => this.sound = sound;

    public void Advance(double seconds)
    {
        owed += seconds * Sound.Rate;
        var samples = (int)(owed + 0.001); // sums of 1/60 s end a little below the whole number
        owed -= samples;
        sound?.Skip(samples);
    }

    public void Dispose() { }
}
