namespace Engine;

/// <summary>
/// The second tap of a double one isn't meant for what the first has brought under the finger: it reaches what the first one
/// reached, or nothing. Where nothing has changed, everything can be tapped as quickly as a hand can.
/// </summary>
sealed class DoubleTap(EventSystem events, Clock clock)
{
    /// <summary>From letting go to the next touch.</summary>
    const double Seconds = 0.3;

    /// <summary>Screen points that a hand strays meanwhile.</summary>
    const float Range = 48;

    Vector2 place;
    object? reached;
    double endedAt = double.NegativeInfinity;

    public void Begin(Vector2 position, SceneNode? reached) => (place, this.reached, endedAt) = (position, reached, clock.UnscaledTime);

    /// <summary>Whatever lies there now is another thing, even where it is the same control.</summary>
    public void Renew() => reached = this;

    /// <summary>
    /// Whether a touch there would be such a second tap, and reach something else. A long frame in which a page was built counts
    /// little: nobody has seen that page yet.
    /// </summary>
    public bool Misses(Vector2 position) =>
        clock.UnscaledTime - endedAt < Seconds * clock.Speed && Vector2.Distance(position, place) < Range
        && !ReferenceEquals(events.ReachedAt(position), reached) && !ReferenceEquals(events.ReachedAt(place), reached);
}
