using Game.Common;
using Korvid;

namespace Game.Effect;

/// <summary>Sparks where the player touches the screen, in every scene.</summary>
public sealed class TouchEffect : BaseBehaviour
{
    /// <summary>How far before the camera they fly.</summary>
    const float Distance = 1;

    List<ParticleSystem> sparks = [];

    public static TouchEffect Create(SceneNode parent) => Template.Create<TouchEffect>("UI/Common/Prefabs/Tap", parent);

    protected override void OnCreated() => sparks = Node.GetAllInTree<ParticleSystem>(includeInactive: true);

    protected override void FrameStep()
    {
        if (!World.Input.WentDown() || UICamera.Instance is not { } camera)
            return;
        Transform.Position = camera.getCamera.ToWorld(new Vector3(World.Input.Position, Distance));
        foreach (var system in sparks)
            system.Restart();
    }
}
