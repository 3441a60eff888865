namespace Game.Tools;

/// <summary>Tells when a node starts, is shown, is hidden and goes, without its being asked in every frame.</summary>
public sealed class TutorialObjectEventWatcher : Component
{
    public Action<SceneNode>? Started, Shown, Hidden, Destroyed;

    protected override void Start() => Started?.Invoke(Node);

    protected override void OnEnabled() => Shown?.Invoke(Node);

    protected override void OnDisabled() => Hidden?.Invoke(Node);

    protected override void OnDestroyed() => Destroyed?.Invoke(Node);
}
