namespace Game.Tools;

/// <summary>Layers that follow pages at their own speeds: what is far moves little, and the sky goes on by itself.</summary>
public sealed class Panorama : Component
{
    const float SkyShare = 0.05f, FarShare = 0.2f, CloudShare = 1.1f;

    /// <summary>Units a second, and after how many the sky is the same again.</summary>
    const float SkySpeed = 6, SkyLength = 1440;

    float drift;

    public PagedView Road = null!;
    public SceneNode Pages = null!;
    public SceneNode Sky = null!, Far = null!, Clouds = null!;

    /// <summary>On the first page, each to one of the others.</summary>
    public List<Button> Menu = [];

    public Character2D Character2D = null!;

    /// <summary>A picture in place of the landscape.</summary>
    public PictureSlot BgImage = null!;

    protected override void Start()
    {
        Road.SetPages(Pages.Children.Count, Pages.Children[0].Rect!.Width);
        for (var i = 0; i < Menu.Count; i++)
        {
            var page = i + 1;
            Menu[i].SetButtonOnClick(() => Road.GoTo(page));
        }
    }

    protected override void LateStep()
    {
        var way = Pages.Rect!.Anchored.X;
        drift += SkySpeed * Live.Clock.Delta;
        Move(Sky, (way * SkyShare - drift) % SkyLength);
        Move(Far, way * FarShare);
        Move(Clouds, way * CloudShare);

        static void Move(SceneNode layer, float place) => layer.Rect!.Anchored = layer.Rect.Anchored with { X = place };
    }
}
