/*
 * Notes where each layer stands before its first shake in DirectStart; DirectFinish stops the
 * shakes and puts the layers back there.
 */
namespace Game.Story;

/// <summary>Shakes layers while a page stands, and puts them back when it ends.</summary>
sealed class ShakeEffector(Director director) : Staff(director)
{
    readonly Dictionary<SceneNode, Vector3> origins = [];

    public override void DirectStart(Scenario page)
    {
        foreach (var shake in page.Shakes)
        {
            var layer = LayerOf(shake.Target);
            // BG and STIF both shake BackgroundGroup; only the first place is kept, since the
            // layer may have moved by the second.
            origins.TryAdd(layer, layer.Transform.LocalPosition);
            layer.Transform.Shake(shake.Duration, shake.Strength, shake.Kind).Repeat(shake.Loop);
        }
    }

    public override void DirectFinish(Scenario page)
    {
        foreach (var (layer, origin) in origins)
        {
            // Stopped first, or a running shake could move the layer off its origin again.
            Live.Tweens.Stop(layer);
            layer.Transform.LocalPosition = origin;
        }
        origins.Clear();
    }

    SceneNode LayerOf(ShakeTarget target) => target switch
    {
        ShakeTarget.Character => Hub.CharacterLayer,
        ShakeTarget.StillImage => Hub.StillImageLayer,
        _ => Hub.BackgroundGroup,
    };
}
