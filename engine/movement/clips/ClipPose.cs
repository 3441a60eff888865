/*
 * Binds a clip's tracks to their owners once, in the constructor, leaving out those that find
 * nothing, so that each frame only reads and writes values. Begin has to come before the first
 * Show, or tracks whose first key lies after 0 set out from zeros. Call works apart from the poses
 * and runs methods on the root for a span of time.
 */
namespace Engine;

/// <summary>A clip laid onto the nodes and components that it moves.</summary>
sealed class ClipPose
{
    readonly SceneNode root;
    readonly Mover[] movers;

    public ClipPose(Clip clip, SceneNode root)
    {
        (Clip, this.root) = (clip, root);
        movers = [.. clip.Tracks.Select(Connect).OfType<Mover>()];
    }

    public Clip Clip { get; }

    /// <summary>Remembers the values that are there, for tracks that set out from them.</summary>
    public void Begin()
    {
        foreach (var mover in movers)
            if (mover.Track.Way.StartsFromFound && !mover.IsGone)
                mover.Found = mover.Value.Get(mover.Owner);
    }

    public void Show(double time, bool loops)
    {
        // Floor also wraps times below 0: with a length of 2, -0.25 becomes 1.75, so a loop
        // running backwards continues from its end.
        var moment = (float)(loops && Clip.Length > 0 ? time - Math.Floor(time / Clip.Length) * Clip.Length : Math.Max(time, 0));
        foreach (var mover in movers)
            if (!mover.IsGone)
                mover.Value.Set(mover.Owner, mover.Track.Way.At(moment, mover.Found));
    }

    /// <summary>Runs the methods whose moment lies after the one time and not after the other.</summary>
    public void Call(double after, double until, bool loops)
    {
        if (Clip.Calls.Length == 0)
            return;
        // Starts with the round that holds the earlier time. Length 2, from 1.9 to 2.1: round 0
        // comes first, then round 2, where a call at 0.05 counts as 2.05 and runs.
        var round = loops && Clip.Length > 0 ? Math.Floor(Math.Max(after, 0) / Clip.Length) * Clip.Length : 0;
        do
        {
            // When time runs backwards, no call fits between the two bounds.
            foreach (var call in Clip.Calls)
                if (round + call.Time > after + Clock.Tolerance && round + call.Time <= until + Clock.Tolerance && !root.IsDestroyed)
                    call.Run(root);
            round += Clip.Length;
        }
        while (loops && Clip.Length > 0 && round <= until);
    }

    Mover? Connect(ClipTrack track)
    {
        var node = root.FindPath(track.Node) ?? root.Find(track.Node, includeInactive: true);
        if (node is not null && ClipValue.Find(node, track.Value) is { } found)
            return new Mover(track, found.Owner, found.Value);
        Log.Warn($"{root.Path}: clip {Clip.Name} moves {track.Value} of {track.Node}, which isn't there.");
        return null;
    }

    sealed class Mover(ClipTrack track, object owner, ClipValue value)
    {
        public ClipTrack Track => track;
        public object Owner => owner;
        public ClipValue Value => value;
        public Vector4 Found;

        public bool IsGone => ((EngineObject)owner).IsDestroyed;
    }
}
