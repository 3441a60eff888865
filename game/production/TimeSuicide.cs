namespace Game.Production;

/// <summary>Ends its node after some seconds of game time or, without a number, when its animation has played out.</summary>
public sealed class TimeSuicide : BaseBehaviour
{
    const string HiddenLayer = "HIDE";

    ClipPlayer? anime;
    float timer;

    /// <summary>0 or less: as long as the animation plays; without one, for ever.</summary>
    public float timeleft = -1;

    /// <summary>What happens in place of the end. It is asked for in every frame until the time is set anew.</summary>
    public Action? deadFunction;

    public void timerReset() => timer = 0;

    /// <summary>Puts what the node shows where no camera looks, so that it can be used again.</summary>
    public void hideEffect() => Node.SetLayerForEffect(HiddenLayer);

    protected override void Start() => anime = Node.GetInTree<ClipPlayer>();

    protected override void FrameStep()
    {
        timer += Live.Clock.Delta;
        if (timeleft > 0 ? timer <= timeleft : anime == null || anime.IsPlaying)
            return;
        if (deadFunction is null)
            Node.Destroy();
        else
            deadFunction();
    }
}
