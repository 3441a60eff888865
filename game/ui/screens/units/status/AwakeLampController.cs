namespace Game.UI.Screens.Units;

/// <summary>Lies over a lantern while it is lit, and goes when that is over.</summary>
public sealed class AwakeLampController : Component
{
    public Animator Anim = null!;

    Action? ChangeImageCallback;

    /// <param name="changeImageCallback">Runs at the moment in which the picture below should change.</param>
    public void SetCallback(Action? changeImageCallback, Action? animEndCallback = null)
    {
        ChangeImageCallback = changeImageCallback;
        Anim.WhenEntered("End", () =>
        {
            animEndCallback?.Invoke();
            Node.Destroy();
        });
    }

    /// <summary>Called by the animation.</summary>
    public void OnChangeImage() => ChangeImageCallback?.Invoke();
}
