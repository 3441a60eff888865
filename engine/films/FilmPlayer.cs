namespace Engine;

/// <summary>
/// Shows a film in its rectangle of a canvas, as large as fits. It runs on the clock on the wall: game time may stand
/// still meanwhile.
/// </summary>
public sealed class FilmPlayer : Component
{
    readonly List<SoundSource> sounds = [];
    readonly List<FilmStage> scenes = [];
    SceneNode ground = null!;
    double time;
    int nextSound;

    /// <summary>Another film begins from its beginning, once it is played.</summary>
    public Film? Film
    {
        get;
        set
        {
            Stop();
            field = value;
        }
    }

    /// <summary>Of all its sounds that begin from now on.</summary>
    public float Volume { get; set; } = 1;

    public bool IsPlaying { get; private set; }

    /// <summary>The film has come to its end by itself. Its last picture stays.</summary>
    public event Action? Ended;

    /// <summary>Begins, or goes on after a pause.</summary>
    public void Play()
    {
        if (Film is null)
            return;
        if (scenes.Count == 0)
            scenes.AddRange(Film.Scenes.Select(scene => new FilmStage(scene, ground)));
        IsPlaying = true;
        foreach (var sound in sounds)
            sound.Resume();
    }

    public void Pause()
    {
        IsPlaying = false;
        foreach (var sound in sounds)
            sound.Pause();
    }

    /// <summary>Ends it: nothing of it is seen or heard any more.</summary>
    public void Stop()
    {
        IsPlaying = false;
        foreach (var scene in scenes)
            scene.Root.Destroy();
        foreach (var sound in sounds)
            sound.Stop();
        scenes.Clear();
        sounds.Clear();
        (time, nextSound) = (0, 0);
    }

    protected internal override void OnCreated()
    {
        ground = new SceneNode("Film");
        ground.SetParent(Node, keepWorld: false);
        ground.AddComponent<Mask>();
    }

    protected internal override void OnDestroyed() => Stop();

    protected internal override void AnimationStep()
    {
        if (!IsPlaying || Film is not { } film)
            return;
        Fit(film.Size);
        foreach (var scene in scenes)
            scene.Show(time);
        for (; nextSound < film.Sounds.Length && film.Sounds[nextSound] is var sound && sound.Start <= time + Clock.Tolerance; nextSound++)
            sounds.Add(Live.Stage.Sound.Play(sound.Clip, sound.Volume * Volume));
        time += Live.Clock.UnscaledDelta;
        if (time + Clock.Tolerance < film.Seconds)
            return;
        IsPlaying = false;
        Guard.RunAll(Ended);
    }

    void Fit(Vector2 size)
    {
        var room = Node.AddRect().Size / size;
        ground.AddRect().Extent = size;
        ground.Transform.LocalScale = new Vector3(Math.Min(room.X, room.Y));
    }
}
