/// <summary>The loading screen.</summary>
public sealed class NowLoading : Korvid.SingletonBehaviour<NowLoading>
{
    /// <summary>
    /// Runs onCovered before returning, not in a later frame.
    /// </summary>
    public void StartLoadingAfterFade(Action onCovered) => onCovered();
}
