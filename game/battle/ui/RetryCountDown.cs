namespace Game.Battle.UI;

/// <summary>Counts down to the next battle, in real time. A touch anywhere ends that, and so does the back key of whoever shows it.</summary>
public sealed class RetryCountDown : Component
{
    const int Seconds = 3;

    /// <summary>How long the zero can be read.</summary>
    const double ZeroSeconds = 1.0 / 6;

    bool isCancelled;

    public Text RetryCount = null!;

    /// <summary>Whether nobody has ended it.</summary>
    public bool HasRunOut { get; private set; }

    public void Cancel() => isCancelled = true;

    public IEnumerator Run()
    {
        (Node.Active, HasRunOut, isCancelled) = (true, false, false);
        for (double left = Seconds; left > -ZeroSeconds; left -= Live.Clock.UnscaledDelta)
        {
            RetryCount.Value = $"{Math.Max(0, (int)Math.Ceiling(left))}";
            if (isCancelled || Live.Input.Touches.Any(static touch => touch.WentUp))
            {
                Node.Active = false;
                yield break;
            }
            yield return null;
        }
        HasRunOut = true;
    }
}
