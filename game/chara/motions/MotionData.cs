namespace Game.Chara;

/// <summary>How a motion is played. To play it otherwise once, change a copy: <c>motion with { TimeScale = 3 }</c>.</summary>
/// <param name="Name">The motion's name in the skeletons.</param>
/// <param name="Priority">On the battlefield, a character changes by itself only to a motion of higher priority.</param>
public sealed record MotionData(Motion.Id Id, string Name, bool Loop, int Priority = Motion.PRIORITY_BASE, Motion.Track Track = Motion.Track.MAIN)
{
    public float TimeScale { get; init; } = 1;

    /// <summary>Seconds in which it takes over from the motion before it.</summary>
    public float MixDuration { get; init; } = 0.2f;
}
