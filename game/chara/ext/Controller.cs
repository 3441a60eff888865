namespace Game.Chara;

/// <summary>Plays motions on a skeleton's tracks, and calls back when a track has finished: when nothing on it will end by itself any more.</summary>
public sealed class Controller
{
    readonly MotionTracks tracks;

    /// <summary>Those that end by themselves and have not yet.</summary>
    readonly List<PlayedMotion> playing = [];

    readonly List<Action>[] finishHandlers = [.. Enumerable.Range(0, MotionTracks.Count).Select(_ => new List<Action>())];

    public Controller(MotionTracks tracks)
    {
        this.tracks = tracks;
        tracks.Interrupted += OnFinishAnimation;
        tracks.Completed += OnFinishAnimation;
        tracks.Ended += OnFinishAnimation;
    }

    /// <summary>Plays a motion in place of whatever the track has.</summary>
    public PlayedMotion Set(int track, string name, bool loop)
    {
        var motion = tracks.Set(track, name, loop);
        playing.RemoveAll(former => former.Track == track);
        return Register(motion);
    }

    /// <summary>Plays a motion when the track's others have ended.</summary>
    public PlayedMotion Add(int track, string name, bool loop) => Register(tracks.Add(track, name, loop));

    /// <summary>Takes everything from a track. Other tracks count as finished with their next round.</summary>
    public void Clear(int track)
    {
        playing.Clear();
        tracks.Clear(track);
    }

    /// <summary>Whether the track has something that ends by itself.</summary>
    public bool IsPlaying(int track) => playing.Exists(motion => motion.Track == track);

    /// <summary>Whether the track goes round with this very motion.</summary>
    public bool IsLooping(int track, string name) => tracks.Current(track) is { Loops: true } motion && motion.Name == name;

    public bool HasAnimation(string name) => tracks.Skeleton.Plan.HasMotion(name);

    /// <summary>Calls back once, when the track has finished.</summary>
    public void AddFinishHandler(int track, Action onFinished) => finishHandlers[track].Add(onFinished);

    PlayedMotion Register(PlayedMotion motion)
    {
        if (!motion.Loops)
            playing.Add(motion);
        return motion;
    }

    void OnFinishAnimation(PlayedMotion motion)
    {
        playing.Remove(motion);
        if (finishHandlers[motion.Track].Count == 0 || IsPlaying(motion.Track))
            return;
        var finished = finishHandlers[motion.Track].ToArray();
        finishHandlers[motion.Track].Clear();
        foreach (var onFinished in finished)
            onFinished();
    }
}
