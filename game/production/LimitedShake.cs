namespace Game.Production;

/// <summary>
/// Throws a node from one side to the other. It changes sides in real time, lasts for game time, and is as strong as a
/// curve says; in the end the node stands where it would have stood. While the game is paused, nothing shakes.
/// </summary>
public sealed class LimitedShake
{
    Vector3 reach;
    Vector3 offset;
    Ease strength = Ease.Linear;
    float interval;
    float untilNextSide;
    float length;
    float timeLeft;

    public bool IsRunning { get; private set; }

    public void Begin(Transform place, Vector3 vec, float duration, float interval, Ease strength)
    {
        Shift(place, Vector3.Zero);
        (reach, this.strength, this.interval, untilNextSide) = (vec, strength, interval, interval);
        (length, timeLeft, IsRunning) = (duration, duration, true);
    }

    public void Step(Transform place)
    {
        if (!IsRunning || Live.Clock.Delta <= 0)
            return;
        timeLeft -= Live.Clock.Delta;
        untilNextSide -= Live.Clock.UnscaledDelta;
        if (timeLeft <= Clock.Tolerance)
        {
            IsRunning = false;
            Shift(place, Vector3.Zero);
        }
        else if (untilNextSide <= Clock.Tolerance)
        {
            (reach, untilNextSide) = (-reach, interval);
            Shift(place, reach * strength.At(1 - timeLeft / length));
        }
    }

    void Shift(Transform place, Vector3 to)
    {
        place.LocalPosition += to - offset;
        offset = to;
    }
}
