namespace Game.UI;

/// <summary>Sparks where the player touches the screen, in every scene.</summary>
public sealed class TouchEffect : BaseBehaviour
{
    /// <summary>How far before the camera they fly.</summary>
    const float Distance = 1;

    SceneNode? sparks;

    protected override IEnumerator StartSteps()
    {
        var template = Live.Resources.Request<SceneNode>("UI/Common/Prefabs/Tap");
        yield return template;
        sparks = Live.Instantiate(template.Result, Node);
    }

    protected override void FrameStep()
    {
        if (sparks == null || !Live.Input.WentDown() || UICamera.Instance is not { } camera)
            return;
        Transform.Position = camera.getCamera.ToWorld(new Vector3(Live.Input.Position, Distance));
        foreach (var system in sparks.GetAllInTree<ParticleSystem>())
            system.Restart();
    }
}
