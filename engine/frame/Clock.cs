namespace Engine;

/// <summary>Game time, real time and the frame count. Sums are kept in double, so that n waits of 1/60 s are n frames.</summary>
public sealed class Clock
{
    public const double FixedDelta = 0.02;

    /// <summary>A frame that took longer counts this much, so that nothing leaps after a long load.</summary>
    public const double LongestFrame = 0.1;

    /// <summary>Whatever misses less than this is due: sums of 1/60 s never land on the point.</summary>
    public const double Tolerance = 0.0005;

    long fixedSteps;

    /// <summary>Game seconds since the start; stands still at scale 0.</summary>
    public double Time { get; private set; }

    public float Delta { get; private set; }

    public double UnscaledTime { get; private set; }

    public float UnscaledDelta { get; private set; }

    /// <summary>Real seconds since the start, long frames in full.</summary>
    public double RealTime { get; private set; }

    /// <summary>How many times as fast as the world outside everything here runs.</summary>
    public double Speed { get; set; } = 1;

    /// <summary>Seconds in the world outside: servers take no less time where the game runs faster.</summary>
    public double OutsideTime { get; private set; }

    public int FrameCount { get; private set; }

    /// <summary>How fast game time runs: 0 pauses, 2 is twice as fast. Takes effect with the next frame.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Frames a second that the loop keeps.</summary>
    public int TargetRate { get; set; } = 60;

    internal void Advance(double seconds)
    {
        var counted = Math.Min(seconds, LongestFrame);
        RealTime += seconds;
        OutsideTime += seconds / Speed;
        UnscaledTime += counted;
        UnscaledDelta = (float)counted;
        Time += counted * Scale;
        Delta = (float)(counted * Scale);
        FrameCount++;
    }

    internal bool TakeFixedStep()
    {
        if (Scale <= 0 || (fixedSteps + 1) * FixedDelta > Time + Tolerance)
            return false;
        fixedSteps++;
        return true;
    }
}
