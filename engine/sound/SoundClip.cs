using NVorbis;

namespace Engine;

/// <summary>A sound in memory. A short one is decoded when it is read; music is decoded on a worker while it already plays.</summary>
public sealed class SoundClip : EngineObject
{
    const double LongSeconds = 10;

    readonly int channels;
    short[] samples = [];
    int ready;
    VorbisReader? waiting;

    public SoundClip(short[] samples, int channels, int rate) : this(samples.Length / channels, channels, rate) =>
        (this.samples, ready) = (samples, Length);

    SoundClip(int length, int channels, int rate) => (Length, this.channels, Rate) = (length, channels, rate);

    /// <summary>In samples.</summary>
    public int Length { get; }

    /// <summary>Samples a second.</summary>
    public int Rate { get; }

    public double Seconds => (double)Length / Rate;

    /// <summary>The samples between which the file wants to go round.</summary>
    public (int Start, int End)? Loop { get; private init; }

    internal (float Left, float Right) this[int at]
    {
        get
        {
            if (at >= Length)
                return default;
            var first = at * channels;
            return (samples[first] / 32768f, samples[first + channels - 1] / 32768f);
        }
    }

    public static SoundClip Read(byte[] ogg)
    {
        var reader = new VorbisReader(new MemoryStream(ogg));
        if (reader.TotalSamples == 0)
            throw new InvalidDataException("It holds no sound.");
        var clip = new SoundClip((int)reader.TotalSamples, reader.Channels, reader.SampleRate) { Loop = ReadLoop(reader) };
        if (clip.Seconds > LongSeconds)
            clip.waiting = reader;
        else
            clip.Decode(reader);
        return clip;
    }

    /// <summary>Has a long clip decoded, once it is really heard.</summary>
    internal void Prepare()
    {
        if (waiting is not null)
            StartDecoding(Interlocked.Exchange(ref waiting, null));
    }

    /// <summary>Whether a sample is decoded by now; what lies past the end always is.</summary>
    internal bool Has(int at) => Volatile.Read(ref ready) is var count && (at < count || count == Length);

    // On its own, because a lambda's memory is taken where its method begins, and the mixer calls Prepare all the time.
    void StartDecoding(VorbisReader? reader)
    {
        if (reader is not null)
            Task.Run(() => Decode(reader));
    }

    void Decode(VorbisReader reader)
    {
        samples = new short[Length * channels];
        try
        {
            var block = new float[4096 * channels];
            for (int done = 0, count; done < samples.Length && (count = reader.ReadSamples(block)) > 0; Volatile.Write(ref ready, done / channels))
                for (var i = 0; i < count && done < samples.Length; i++)
                    samples[done++] = (short)MathF.Round(block[i] * 32767);
        }
        catch (Exception error)
        {
            Log.Error($"Sound {Name} breaks off: {error.Message}");
        }
        finally
        {
            reader.Dispose();
            Volatile.Write(ref ready, Length); // the part that a broken file lacks is silent
        }
    }

    static (int, int)? ReadLoop(VorbisReader reader) =>
        int.TryParse(reader.Tags.GetTagSingle("LOOPSTART"), out var start)
        && int.TryParse(reader.Tags.GetTagSingle("LOOPLENGTH"), out var length)
        && start >= 0 && length > 0 && length <= reader.TotalSamples - start
            ? (start, start + length)
            : null;
}
