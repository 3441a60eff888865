namespace Game.App;

/// <summary>Shows who has made the game, and goes on.</summary>
public sealed class LogoController : BaseScene
{
    const double HoldSeconds = 2;
    const string FadeEnd = "EndFade";

    public Animator TextAnim = null!;

    protected override IEnumerator Setup()
    {
        // There is time now for what the first pages would wait for.
        EarlyCode.Compile(typeof(LogoController).Assembly, typeof(SceneNode).Assembly);
        Live.Stage.Fonts.LoadAhead();
        Live.Scenes.Prepare(SceneList.TITLE);
        yield return Fade("FadeIn");
        yield return Delay.Seconds(HoldSeconds);
        yield return Fade("FadeOut");
        SceneLoader.Instance!.ChangeScene(SceneList.STARTUP);
    }

    IEnumerator Fade(string trigger)
    {
        TextAnim.Trigger(trigger);
        // The trigger acts at the end of this frame.
        yield return null;
        yield return TextAnim.WaitTillStateIsReached(FadeEnd);
    }
}
