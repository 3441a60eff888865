namespace Engine;

/// <summary>
/// One playing of a clip, and the handle to it. Once it has ended it stays silent whatever is asked of it, so an old
/// handle never touches a newer sound.
/// </summary>
public sealed class SoundSource
{
    /// <summary>Loudness that jumps is heard as a click; so a gain takes 5 ms from nothing to full.</summary>
    internal const float GainStep = 1 / (0.005f * Sound.Rate);

    enum State { Paused, Playing, Ended }

    readonly Sound sound;
    readonly SoundSource? twin;
    State state;
    double position;
    int loopStart, loopEnd;
    float volume, goal, fadeStep;
    float gain, left, right;

    /// <param name="twin">The same clip at the same pitch, begun in the same moment: both together would only be louder.</param>
    internal SoundSource(Sound sound, SoundClip clip, SoundSource? twin)
    {
        (this.sound, Clip, this.twin) = (sound, clip, twin);
        (loopStart, loopEnd) = clip.Loop ?? (0, clip.Length);
    }

    public SoundClip Clip { get; }

    public bool IsPlaying => state == State.Playing;

    public bool IsLooping { get; set; }

    /// <summary>Also the speed: 2 is an octave higher and over in half the time.</summary>
    public float Pitch
    {
        get;
        set => field = Math.Max(0, value);
    }

    /// <summary>Setting it ends a fade.</summary>
    public float Volume
    {
        get => volume;
        set => Fade(value, 0);
    }

    /// <summary>In samples of the clip; 0 once the sound has ended.</summary>
    public int Position
    {
        get => (int)position;
        set
        {
            lock (sound.Gate)
                if (state != State.Ended)
                    position = Math.Clamp(value, 0, Clip.Length - 1);
        }
    }

    /// <summary>Moves the volume evenly, in real time.</summary>
    public void Fade(float to, double seconds)
    {
        lock (sound.Gate)
        {
            goal = Math.Max(0, to);
            if (seconds <= 0)
                volume = goal;
            else
                fadeStep = (float)(Math.Abs(goal - volume) / (seconds * Sound.Rate));
        }
    }

    /// <summary>
    /// Names the samples between which the clip goes round while it loops. A clip whose file says so itself is right.
    /// </summary>
    public void LoopBetween(int start, int end)
    {
        if (Clip.Loop is not null || start < 0 || start >= end || end > Clip.Length)
            return;
        lock (sound.Gate)
            (loopStart, loopEnd) = (start, end);
    }

    public void Pause() => Leave(State.Paused);

    public void Stop() => Leave(State.Ended);

    public void Resume()
    {
        lock (sound.Gate)
        {
            if (state != State.Paused)
                return;
            if (position == 0)
                gain = twin is null ? volume : 0;
            state = State.Playing;
            sound.Add(this);
        }
    }

    internal static float Approach(float value, float goal, float step) =>
        value < goal ? Math.Min(value + step, goal) : Math.Max(value - step, goal);

    internal bool IsTwinOf(SoundClip clip, float pitch) => ReferenceEquals(Clip, clip) && Pitch == pitch && IsPlaying && position == 0 && twin is null;

    /// <summary>Adds the next samples to the mix; false when nothing is left to be heard.</summary>
    internal bool AddTo(Span<float> block)
    {
        Clip.Prepare();
        for (var i = 0; i < block.Length; i += 2)
        {
            var isReady = Clip.Has((int)position + 1);
            if (IsPlaying && isReady)
            {
                Read();
                Advance(1);
            }
            // A sound that was cut off leaves its last sample behind, which fades away.
            gain = Approach(gain, IsPlaying && isReady && twin is not { IsPlaying: true } ? volume : 0, GainStep);
            block[i] += left * gain;
            block[i + 1] += right * gain;
        }
        return IsPlaying || gain > 0;
    }

    /// <summary>Goes on by samples of the mix; false when the sound no longer plays.</summary>
    internal bool Advance(int samples)
    {
        if (!IsPlaying)
            return false;
        volume = Approach(volume, goal, fadeStep * samples);
        position += samples * (double)Pitch * Clip.Rate / Sound.Rate;
        if (IsLooping && position >= loopEnd)
            position = loopStart + (position - loopStart) % (loopEnd - loopStart);
        else if (position >= Clip.Length)
            Stop();
        return IsPlaying;
    }

    // Between two samples the sound lies on the line that joins them; after the loop's last one comes its first.
    void Read()
    {
        var at = (int)position;
        var next = IsLooping && at + 1 == loopEnd ? loopStart : at + 1;
        var share = (float)(position - at);
        var (from, to) = (Clip[at], Clip[next]);
        left = from.Left + share * (to.Left - from.Left);
        right = from.Right + share * (to.Right - from.Right);
    }

    void Leave(State next)
    {
        lock (sound.Gate)
        {
            if (state != State.Ended)
                state = next;
            if (state == State.Ended)
                position = 0;
        }
    }
}
