namespace Game.UI.Screens.Account;

/// <summary>The number by which others find the player, and the player's game. A tap copies it.</summary>
public sealed class MyId : Component
{
    const double FadeInSeconds = 0.1, FadeOutSeconds = 0.3, ShownSeconds = 1.5;

    Routine? telling;

    public Text MyIDText = null!;
    public Button CopyButton = null!;

    /// <summary>Says that it is copied.</summary>
    public CanvasGroup Copied = null!;

    protected override void OnCreated()
    {
        Copied.Alpha = 0;
        MyIDText.Value = DisplayId.Of(MemberAccount.Instance.GetMemberId()).ToString();
        CopyButton.SetButtonOnClick(Copy);
    }

    void Copy()
    {
        Live.Device.Clipboard = MyIDText.Value;
        telling?.Stop();
        Live.Tweens.Stop(Copied);
        telling = StartRoutine(Tell());
    }

    IEnumerator Tell()
    {
        yield return Copied.FadeTo(1, FadeInSeconds, Ease.Linear);
        yield return Delay.Seconds(ShownSeconds);
        yield return Copied.FadeTo(0, FadeOutSeconds, Ease.Linear);
    }
}
