namespace Engine;

/// <summary>Plays the clips of one file on its node, one at a time.</summary>
public sealed class ClipPlayer : Component
{
    const float UnknownClipLength = 0.3f;

    ClipState[]? states;
    ClipState? playing;
    bool awaitsStart;

    [Setting]
    public ClipSet? Clips
    {
        get;
        set => (field, states, playing) = (value, null, null);
    }

    /// <summary>Name of the default clip; without one it is the file's first.</summary>
    [Setting]
    public string Default { get; set; } = "";

    /// <summary>Plays the default clip whenever the node is switched on.</summary>
    [Setting]
    public bool PlaysByItself { get; set; } = true;

    /// <summary>Whether every clip is repeated; when left open, each does as its file says.</summary>
    [Setting]
    public bool? Loops { get; set; }

    [Setting]
    public bool InRealTime { get; set; }

    /// <summary>Each clip with its time and speed; all of them can be set while it plays or before.</summary>
    public IReadOnlyList<ClipState> States => states ??= [.. (Clips?.Clips ?? []).Select(clip => new ClipState(clip))];

    public ClipState? this[string name] => States.FirstOrDefault(state => state.Name == name);

    public bool IsPlaying => playing is not null || awaitsStart && PlaysByItself && DefaultState is not null;

    /// <summary>Length of the default clip in seconds.</summary>
    public float Length => DefaultState?.Length ?? 0;

    ClipState? DefaultState => Default == "" ? States.FirstOrDefault() : this[Default];

    /// <summary>Plays the default clip on from its present time.</summary>
    public void Play()
    {
        if (DefaultState is { } state)
            Play(state);
    }

    /// <summary>Plays a clip on from its present time; another one that runs is stopped.</summary>
    public void Play(string name) => Play(this[name] ?? AddUnknown(name));

    /// <summary>Ends the clip where it stands and rewinds it.</summary>
    public void Stop()
    {
        awaitsStart = false;
        playing?.Rewind();
        playing = null;
    }

    protected internal override void OnEnabled() => awaitsStart = true;

    protected internal override void OnDisabled() => Stop();

    protected internal override void AnimationStep()
    {
        if (awaitsStart && playing is null && PlaysByItself)
            Play();
        awaitsStart = false;
        if (playing is not { } state)
            return;
        var clock = Live.Clock;
        if (!state.Advance(Node, InRealTime ? clock.UnscaledDelta : clock.Delta, Loops ?? state.Clip.Loops) && ReferenceEquals(playing, state))
            Stop();
    }

    void Play(ClipState state)
    {
        if (!ReferenceEquals(playing, state))
            Stop();
        playing = state;
    }

    ClipState AddUnknown(string name)
    {
        Log.Warn($"{Node.Path}: there is no clip {name}.");
        var state = new ClipState(Clip.Empty(name, UnknownClipLength));
        states = [.. States, state];
        return state;
    }
}
