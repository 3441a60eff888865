using Korvid;

namespace Game.UI.Extensions;

/// <summary>The second tap of a double one isn't meant for what the first has brought under the finger.</summary>
public static class DoubleTap
{
    /// <summary>How soon it comes.</summary>
    public const double Seconds = 0.3;

    /// <summary>Keeps it from what has just been opened.</summary>
    public static IEnumerator WaitOut(SceneNode opened)
    {
        var group = opened.AddComponentWithCheck<CanvasGroup>();
        group.TakesTouches = false;
        try
        {
            yield return Delay.RealSeconds(Seconds);
        }
        finally
        {
            // Also when the page has been left by then.
            group.TakesTouches = true;
        }
    }
}
