using Korvid;

namespace Game.Production;

/// <summary>
/// Lets all that moves leave a trace: each picture of the battlefield is laid over the fading ones before it. It belongs on
/// the last of the battlefield's cameras.
/// </summary>
public sealed class CameraBlur : BaseBehaviour
{
    readonly Material plain = new();
    Material blend = null!;
    RenderTarget? picture;
    RenderTarget? trace;

    static Vector2 Pixels => Live.Stage.Screen.Pixels;

    /// <summary>None is drawn into while everything goes straight to the screen.</summary>
    bool IsOn => picture != null;

    /// <param name="alpha">How much of the new picture covers the old ones; 1 leaves no trace.</param>
    public void SetBlur(bool enable, float alpha)
    {
        blend.Set("_Blend", alpha);
        if (enable != IsOn)
            Draw(enable);
    }

    protected override void OnCreated()
    {
        blend = new Material(Live.Resources.Load<Shader>("Shaders/Effect/cameraBlur"));
        GetComponent<Camera>()!.Drawn += Show;
    }

    protected override void FrameStep()
    {
        // The window has another size now.
        if (IsOn && new Vector2(picture!.Width, picture.Height) != Pixels)
            Draw(isAside: true);
    }

    protected override void OnDestroyed() => Draw(isAside: false);

    /// <summary>Lets all cameras of the battlefield draw into a picture of their own, or onto the screen again.</summary>
    void Draw(bool isAside)
    {
        picture?.Destroy();
        trace?.Destroy();
        (picture, trace) = (isAside ? new RenderTarget((int)Pixels.X, (int)Pixels.Y) : null, null);
        foreach (var camera in Node.Parent!.GetAllInTree<Camera>(includeInactive: true))
            camera.ColorTarget = picture;
    }

    void Show()
    {
        if (!IsOn || Live.Stage.Cameras.Device is not { } device)
            return;
        if (trace == null)
            device.Copy(picture!, trace = new RenderTarget(picture!.Width, picture.Height), plain);
        else
            device.Copy(picture!, trace, blend);
        device.Copy(trace, null, plain);
    }
}
