namespace Game.Common;

/// <summary>Draws every canvas. There is one, and it survives all scenes.</summary>
public sealed class UICamera : SceneCamera
{
    /// <summary>None before the services are there.</summary>
    public static UICamera? Instance => Live.Stage.Interface.Camera is { IsDestroyed: false } camera ? camera.GetComponent<UICamera>() : null;

    public static void setBackGroundColor(Color color)
    {
        if (Instance is { } shared)
            shared.getCamera.Background = color;
    }

    protected override void OnCreated() => (Name, Live.Stage.Interface.Camera) = (nameof(UICamera), getCamera);
}
