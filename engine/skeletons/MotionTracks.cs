namespace Engine;

/// <summary>
/// Plays motions on a skeleton. Each track has one at a time and others waiting behind it; higher tracks lay theirs over
/// lower ones. Tells when a motion starts, is interrupted, has played through, and has faded out.
/// </summary>
public sealed class MotionTracks
{
    public const int Count = 4;

    /// <summary>Motions of one track that fade out at the same time; asked for more, the oldest go at once.</summary>
    const int MostFading = 6;

    readonly Skeleton skeleton;
    readonly PlayedMotion?[] current = new PlayedMotion?[Count];
    readonly List<PlayedMotion> waiting = [];
    readonly float[] below;
    readonly float[] mixed;

    public MotionTracks(Skeleton skeleton)
    {
        this.skeleton = skeleton;
        below = new float[skeleton.Values.Length];
        mixed = new float[skeleton.Values.Length];
    }

    /// <summary>Makes a skeleton that rests; none without a plan.</summary>
    internal static MotionTracks? Of(SkeletonPlan? plan) => plan == null ? null : new MotionTracks(new Skeleton(plan));

    public event Action<PlayedMotion>? Started;

    /// <summary>Another motion has taken its place.</summary>
    public event Action<PlayedMotion>? Interrupted;

    /// <summary>It has played through: once, or one round of many.</summary>
    public event Action<PlayedMotion>? Completed;

    /// <summary>Nothing of it is seen any more.</summary>
    public event Action<PlayedMotion>? Ended;

    public Skeleton Skeleton => skeleton;

    /// <summary>How fast time runs for all tracks; 0 keeps the pose.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>The motion of a track; one that has played through stays, with its last pose.</summary>
    public PlayedMotion? Current(int track) => current[track];

    /// <summary>
    /// Plays a motion in place of the track's present one. The notices about both come inside this call; the change of
    /// pose begins with the next step. A motion that isn't there keeps the pose and counts as played through.
    /// </summary>
    public PlayedMotion Set(int track, string motion, bool loops = false)
    {
        waiting.RemoveAll(next => next.Track == track);
        var played = Make(track, motion, loops, 0);
        Begin(played);
        return played;
    }

    /// <summary>Goes round with a motion on the lowest track; does nothing without a name.</summary>
    internal void Begin(string motion)
    {
        if (motion != "")
            Set(0, motion, loops: true);
    }

    /// <summary>Plays a motion when those before it on the track have played through, or so many seconds later.</summary>
    public PlayedMotion Add(int track, string motion, bool loops = false, float delay = 0)
    {
        var played = Make(track, motion, loops, delay);
        if (current[track] is null)
            Begin(played);
        else
            waiting.Add(played);
        return played;
    }

    /// <summary>Takes everything from a track at once.</summary>
    public void Clear(int track)
    {
        waiting.RemoveAll(next => next.Track == track);
        var gone = current[track];
        current[track] = null;
        EndAll(gone);
    }

    /// <summary>Lets time pass and puts the skeleton into its new pose.</summary>
    public void Advance(float seconds)
    {
        for (var track = 0; track < Count; track++)
            if (current[track] is { } played)
                Advance(played, seconds * TimeScale);
        Pose();
    }

    PlayedMotion Make(int track, string name, bool loops, float delay)
    {
        var motion = skeleton.Plan.FindMotion(name);
        if (motion is null)
            Log.Warn($"{skeleton.Plan.Name} has no motion {name}.");
        return new PlayedMotion(name, track, loops, motion) { HoldsPose = motion is null, Delay = delay };
    }

    void Begin(PlayedMotion played)
    {
        var former = current[played.Track];
        played.From = former;
        current[played.Track] = played;
        if (former is not null)
            Guard.RunAll(Interrupted, former);
        Guard.RunAll(Started, played);
        EndOldest(played);
    }

    void EndOldest(PlayedMotion played)
    {
        var last = played;
        for (var i = 0; i < MostFading && last is not null; i++)
            last = last.From;
        if (last?.From is not { } oldest)
            return;
        last.From = null;
        EndAll(oldest);
    }

    void Advance(PlayedMotion played, float seconds)
    {
        var before = played.Time;
        played.Advance(seconds);
        for (var from = played.From; from is not null && !played.HoldsPose; from = from.From)
            from.Advance(seconds);
        if (played.Mix >= 1 && !played.HoldsPose && played.From is { } faded)
        {
            played.From = null;
            EndAll(faded);
        }
        var isThrough = HasPlayedThrough(played, before);
        if (isThrough)
        {
            played.IsComplete = true;
            Guard.RunAll(Completed, played);
        }
        if (ReferenceEquals(current[played.Track], played) && (isThrough || !played.Loops && played.IsComplete) && FindNext(played) is { } next)
        {
            waiting.Remove(next);
            Begin(next);
            next.Advance(seconds);
        }
    }

    /// <summary>Whether the end of the motion, or of one of its rounds, lies in the step just taken.</summary>
    static bool HasPlayedThrough(PlayedMotion played, double before)
    {
        if (!played.Loops || played.Length <= 0)
            return !played.IsComplete && played.Time + Clock.Tolerance >= played.Length;
        return Math.Floor((played.Time + Clock.Tolerance) / played.Length) > Math.Floor((before + Clock.Tolerance) / played.Length);
    }

    PlayedMotion? FindNext(PlayedMotion played)
    {
        foreach (var next in waiting)
            if (next.Track == played.Track)
                return played.Loops || played.Time + Clock.Tolerance >= played.Length + next.Delay ? next : null;
        return null;
    }

    /// <summary>Ends a motion and those it had not yet taken over from, oldest first.</summary>
    void EndAll(PlayedMotion? played)
    {
        if (played is null)
            return;
        EndAll(played.From);
        played.From = null;
        Guard.RunAll(Ended, played);
    }

    void Pose()
    {
        skeleton.Rest();
        foreach (var played in current)
            if (played is not null)
                Lay(played);
        skeleton.Resolve();
    }

    /// <summary>Lays one track over the pose so far: the oldest motion in full, then each younger one as far as it has taken over.</summary>
    void Lay(PlayedMotion played)
    {
        var pose = skeleton.Values;
        if (played.From is null)
        {
            Apply(played, pose);
            return;
        }
        pose.CopyTo(below, 0);
        LayChain(played);
    }

    void LayChain(PlayedMotion played)
    {
        if (played.From is null)
        {
            Apply(played, skeleton.Values);
            return;
        }
        LayChain(played.From);
        if (played.HoldsPose)
            return;
        below.CopyTo(mixed, 0);
        Apply(played, mixed);
        PoseValues.Blend(skeleton.Values, mixed, played.Mix, skeleton.Plan.Bones.Count);
    }

    void Apply(PlayedMotion played, float[] values)
    {
        if (played.Motion is not { } motion)
            return;
        motion.Apply(values, played.Moment);
        motion.Apply(skeleton.Look, played.Moment);
    }
}
