namespace Game.UI;

/// <summary>What routines wait for in an animator. A state that isn't there counts as reached when the present one has played.</summary>
public static class AnimatorWaits
{
    public static Delay WaitTillStateIsReached(this Animator animator, string state, int layer = 0) => Delay.Until(() => animator.IsIn(state, layer));

    /// <summary>Until the present state has played once.</summary>
    public static Delay WaitForAnimation(this Animator animator, int layer = 0) => Delay.Until(() => animator.Played(layer) >= 1);

    /// <summary>Calls back once the state is reached, at once if it is already. To cancel, stop what is returned.</summary>
    public static Routine WaitTillStateIsReachedForCallback(this Animator animator, string state, Action callback, int layer = 0)
    {
        return animator.StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return animator.WaitTillStateIsReached(state, layer);
            callback();
        }
    }
}
