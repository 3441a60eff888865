namespace Game.UI;

/// <summary>Draws every canvas. There is one that survives all scenes; a scene may bring its own, which draws as long as it is there.</summary>
public sealed class UICamera : SceneCamera
{
    // One list a thread, as the game is. The youngest draws.
    [ThreadStatic] static List<UICamera>? all;

    /// <summary>None before the services are there.</summary>
    public static UICamera? Instance => Live.Stage.Interface.Camera is { IsDestroyed: false } camera ? camera.GetComponent<UICamera>() : null;

    public static void setBackGroundColor(Color color)
    {
        if (Instance is { } shared)
            shared.getCamera.Background = color;
    }

    protected override void OnCreated()
    {
        (all ??= []).Add(this);
        (Name, Live.Stage.Interface.Camera) = (nameof(UICamera), getCamera);
    }

    protected override void OnDestroyed()
    {
        all!.Remove(this);
        Live.Stage.Interface.Camera = all.Count == 0 ? null : all[^1].getCamera;
    }
}
