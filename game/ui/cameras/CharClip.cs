namespace Game.UI;

/// <summary>Keeps a figure upright in the picture, however the field below it is turned.</summary>
public sealed class CharClip : Component
{
    public bool LookAtCam { get; set; } = true;

    protected override void FrameStep()
    {
        if (LookAtCam && Live.Find(nameof(MainCamera)) is { } camera)
            Transform.Rotation = camera.Transform.Rotation;
    }
}
