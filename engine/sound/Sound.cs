namespace Engine;

/// <summary>
/// Everything that is heard. It mixes on its output's thread, needs neither window nor scene, and goes on while game
/// time stands still.
/// </summary>
public sealed class Sound : IDisposable
{
    /// <summary>Samples a second of the mix, in stereo.</summary>
    public const int Rate = 44100;

    /// <summary>Change of the whole mix a sample, when the listener goes or comes back: half a second for all of it.</summary>
    const float FadeStep = 2f / Rate;

    readonly List<SoundSource> sources = [];
    readonly ISoundOutput output;
    float masterGain = 1;
    float nearness = 1;

    public Sound(ISoundOutput output)
    {
        this.output = output;
        output.Start(this);
    }

    /// <summary>Held while a block is mixed and while a source is changed: never for long.</summary>
    internal Lock Gate { get; } = new();

    public float MasterVolume { get; set; } = 1;

    /// <summary>Whether the player is at the game. Without a listener everything fades out and goes on unheard.</summary>
    public bool HasListener { get; set; } = true;

    /// <summary>Plays through the system's device, or in silence where there is none.</summary>
    public static Sound Open() => new(DeviceOutput.Open() ?? (ISoundOutput)new SilentOutput());

    /// <summary>Starts a clip. What comes back is the handle to this one playing of it.</summary>
    public SoundSource Play(SoundClip clip, float volume = 1, float pitch = 1, bool isLooping = false)
    {
        lock (Gate)
        {
            var twin = sources.Find(other => other.IsTwinOf(clip, pitch));
            var source = new SoundSource(this, clip, twin) { Pitch = pitch, IsLooping = isLooping, Volume = volume };
            source.Resume();
            return source;
        }
    }

    /// <summary>Real time went by; a frame says so, for outputs that have no clock.</summary>
    public void Advance(double seconds) => output.Advance(seconds);

    /// <summary>Fills a block with the next samples, left and right by turns.</summary>
    public void Mix(Span<float> block)
    {
        block.Clear();
        lock (Gate)
        {
            for (var i = sources.Count - 1; i >= 0; i--)
                if (!sources[i].AddTo(block))
                    sources.RemoveAt(i);
        }
        for (var i = 0; i < block.Length; i += 2)
        {
            masterGain = SoundSource.Approach(masterGain, MasterVolume, SoundSource.GainStep);
            nearness = SoundSource.Approach(nearness, HasListener ? 1 : 0, FadeStep);
            block[i] = Soften(block[i] * masterGain) * nearness;
            block[i + 1] = Soften(block[i + 1] * masterGain) * nearness;
        }
    }

    /// <summary>Goes on by so many samples without making them.</summary>
    public void Skip(int samples)
    {
        lock (Gate)
        {
            for (var i = sources.Count - 1; i >= 0; i--)
                if (!sources[i].Advance(samples))
                    sources.RemoveAt(i);
        }
    }

    public void Dispose() => output.Dispose();

    internal void Add(SoundSource source)
    {
        if (!sources.Contains(source))
            sources.Add(source);
    }

    // Where many sounds meet, their sum would be cut off harshly; this bends it over instead.
    static float Soften(float sample)
    {
        const float Straight = 0.8f;
        var size = MathF.Abs(sample);
        return size <= Straight ? sample : MathF.CopySign(Straight + (1 - Straight) * MathF.Tanh((size - Straight) / (1 - Straight)), sample);
    }
}
