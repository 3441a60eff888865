namespace Engine;

/// <summary>One clip of a player: where it stands and how fast it runs.</summary>
public sealed class ClipState(Clip clip)
{
    ClipPose? pose;
    double time;
    bool isUnderWay;

    public Clip Clip => clip;

    public string Name => clip.Name;

    public float Length => clip.Length;

    /// <summary>Seconds from the clip's beginning. Playing goes on from here.</summary>
    public float Time
    {
        get => (float)time;
        set => time = value;
    }

    /// <summary>1 is as made, 0 holds the pose for ever, below 0 runs backwards.</summary>
    public float Speed { get; set; } = 1;

    internal void Rewind() => (time, isUnderWay) = (0, false);

    /// <summary>Shows the pose, the first one without letting time pass; false once it has played out.</summary>
    internal bool Advance(SceneNode node, float delta, bool loops)
    {
        pose ??= new ClipPose(clip, node);
        var before = time;
        if (isUnderWay)
            time += (double)delta * Speed;
        else
        {
            isUnderWay = true;
            pose.Begin();
            before -= 2 * Clock.Tolerance;
        }
        pose.Show(time, loops);
        var hasEnded = !loops && (Speed > 0 ? time + Clock.Tolerance >= Length : Speed < 0 && time <= Clock.Tolerance);
        pose.Call(before, time, loops);
        return !hasEnded;
    }
}
