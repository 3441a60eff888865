namespace Game.Battle.UI;

/// <summary>Counts down to the next battle, in real time. A touch anywhere ends that.</summary>
public sealed class RetryCountDown : Component
{
    const int Seconds = 3;

    /// <summary>How long the zero can be read.</summary>
    const double ZeroSeconds = 1.0 / 6;

    public Text RetryCount = null!;

    /// <summary>Whether nobody has touched the screen.</summary>
    public bool HasRunOut { get; private set; }

    public IEnumerator Run()
    {
        (Node.Active, HasRunOut) = (true, false);
        for (double left = Seconds; left > -ZeroSeconds; left -= Live.Clock.UnscaledDelta)
        {
            RetryCount.Value = $"{Math.Max(0, (int)Math.Ceiling(left))}";
            if (Live.Input.Touches.Any(static touch => touch.WentUp))
            {
                Node.Active = false;
                yield break;
            }
            yield return null;
        }
        HasRunOut = true;
    }
}
