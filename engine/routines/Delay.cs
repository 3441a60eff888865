namespace Engine;

/// <summary>
/// What a routine may yield besides <c>null</c> (the next frame), another routine, an enumerator, or anything
/// <see cref="IPending"/>.
/// </summary>
public abstract class Delay
{
    Delay() { }

    /// <summary>After this frame has been drawn.</summary>
    public static readonly Delay EndOfFrame = new FrameEnd();

    /// <summary>Seconds of game time; 0 is the next frame.</summary>
    public static Delay Seconds(double seconds) => new ForSeconds(seconds, isReal: false);

    /// <summary>Seconds that run on while the game is paused.</summary>
    public static Delay RealSeconds(double seconds) => new ForSeconds(seconds, isReal: true);

    /// <summary>Until the condition holds. It is tested at once: if it holds already, no frame passes.</summary>
    public static Delay Until(Func<bool> condition) => new ForCondition(condition);

    internal sealed class FrameEnd : Delay;

    internal sealed class ForSeconds(double seconds, bool isReal) : Delay
    {
        public double Length => seconds;
        public bool IsReal => isReal;
    }

    internal sealed class ForCondition(Func<bool> condition) : Delay
    {
        public bool Holds() => condition();
    }
}
