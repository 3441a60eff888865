namespace Engine;

/// <summary>One motion on a track, from the call that asked for it until it has faded out.</summary>
public sealed class PlayedMotion
{
    internal PlayedMotion(string name, int track, bool loops, Motion? motion) => (Name, Track, Loops, Motion) = (name, track, loops, motion);

    public string Name { get; }

    public int Track { get; }

    public bool Loops { get; }

    public float Speed { get; set; } = 1;

    /// <summary>Seconds in which it takes over from the motion before it; counts when the next step begins.</summary>
    public float MixSeconds { get; set; } = 0.2f;

    /// <summary>Seconds since its beginning, all rounds together.</summary>
    public double Time { get; set; }

    /// <summary>Whether it has played through once.</summary>
    public bool IsComplete { get; internal set; }

    internal Motion? Motion { get; }

    /// <summary>A motion that isn't there: the pose of the moment stands for it.</summary>
    internal bool HoldsPose { get; init; }

    /// <summary>Seconds between the end of the motion before and the beginning, for one that waits.</summary>
    internal float Delay { get; init; }

    /// <summary>What it is taking over from.</summary>
    internal PlayedMotion? From { get; set; }

    internal float MixTime { get; set; }

    internal bool IsUnderWay { get; set; }

    internal float Length => Motion?.Length ?? 0;

    /// <summary>How far it has taken over, 0 to 1.</summary>
    internal float Mix
    {
        get
        {
            var share = MixSeconds <= 0 ? 1 : Math.Min(MixTime / MixSeconds, 1);
            return share * share * (3 - 2 * share);
        }
    }

    internal float Moment => (float)(Loops && Length > 0 ? Time % Length : Math.Clamp(Time, 0, Length));

    /// <summary>Lets time pass. The first step shows the motion where it was put.</summary>
    internal void Advance(float seconds)
    {
        if (IsUnderWay && !HoldsPose)
            Time += seconds * Speed;
        IsUnderWay = true;
        MixTime += seconds;
    }
}
