namespace Game.Production;

/// <summary>
/// Shows the battlefield's picture. It can let all that moves leave a trace: each picture is laid over the fading ones
/// before it. And it can be smaller than the screen, for machines that draw slowly. It belongs on the last of the
/// battlefield's cameras.
/// </summary>
public sealed class CameraBlur : BaseBehaviour
{
    readonly Material plain = new();
    Material blend = null!;
    RenderTarget? picture;
    RenderTarget? trace;
    bool isBlurred;

    /// <summary>The picture's size as a share of the screen's.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Otherwise everything goes straight to the screen.</summary>
    bool IsAside => isBlurred || Scale < 1;

    Vector2 Size => IsAside ? new Vector2((int)(Live.Stage.Screen.Pixels.X * Scale), (int)(Live.Stage.Screen.Pixels.Y * Scale)) : default;

    /// <param name="alpha">How much of the new picture covers the old ones; 1 leaves no trace.</param>
    public void SetBlur(bool enable, float alpha)
    {
        blend.Set("_Blend", alpha);
        isBlurred = enable;
        Fit();
    }

    protected override void OnCreated()
    {
        blend = new Material(Live.Resources.Load<Shader>("Shaders/Effect/cameraBlur"));
        GetComponent<Camera>()!.Drawn += Show;
    }

    protected override void FrameStep() => Fit();

    protected override void OnDestroyed()
    {
        (isBlurred, Scale) = (false, 1);
        Fit();
    }

    /// <summary>Lets all cameras of the battlefield draw into a picture of the right size, or onto the screen.</summary>
    void Fit()
    {
        if (!isBlurred || Size != SizeOf(trace))
            Let(ref trace);
        if (Size == SizeOf(picture))
            return;
        Let(ref picture);
        picture = IsAside ? new RenderTarget((int)Size.X, (int)Size.Y) : null;
        foreach (var camera in Node.Parent!.GetAllInTree<Camera>(includeInactive: true))
            camera.ColorTarget = picture;
    }

    static Vector2 SizeOf(RenderTarget? target) => target == null ? default : new Vector2(target.Width, target.Height);

    static void Let(ref RenderTarget? target)
    {
        target?.Destroy();
        target = null;
    }

    void Show()
    {
        if (picture == null || Live.Stage.Cameras.Device is not { } device)
            return;
        if (!isBlurred)
        {
            device.Copy(picture, null, plain);
            return;
        }
        if (trace == null)
            device.Copy(picture, trace = new RenderTarget(picture.Width, picture.Height), plain);
        else
            device.Copy(picture, trace, blend);
        device.Copy(trace, null, plain);
    }
}
