namespace Game.UI.Kit;

/// <summary>Reads the windows that a player may open next, beside the game, so that none of them holds up a frame.</summary>
public sealed class TemplatesAhead : BaseBehaviour
{
    public List<TemplateLink> Templates = [];

    protected override IEnumerator StartSteps()
    {
        // What is seen first comes first.
        yield return Delay.Until(() => NowLoading.Instance is not { IsRunning: true });
        foreach (var template in Templates)
            yield return template.Request();
    }
}
