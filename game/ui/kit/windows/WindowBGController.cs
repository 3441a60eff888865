namespace Game.UI.Kit;

/// <summary>Shows behind a window what was on the screen when it opened, out of focus.</summary>
public sealed class WindowBGController : Component
{
    const string BlurPath = "UI/Common/Blur";

    /// <summary>Empty until the picture is there.</summary>
    public RawImage Picture = null!;

    protected override void OnCreated()
    {
        Picture.Enabled = false;
        ScreenCapture.Run(this, Show);
    }

    void Show(Texture screen)
    {
        (Picture.Texture, Picture.Enabled) = (screen, true);
        Picture.Material = new Material(Live.Resources.Load<Shader>(BlurPath));
    }

    protected override void OnDestroyed()
    {
        if (Picture != null && Picture.Texture != null)
            Picture.Texture.Destroy();
    }
}
