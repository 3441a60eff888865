/*
 * Tells Road how many pages there are and how wide, then places the three layers anew from the
 * position of Pages.
 */
using Game.UI;

namespace Game.Tools;

/// <summary>Layers that follow pages at their own speeds: what is far moves little.</summary>
public sealed class Panorama : Component
{
    /// <summary>
    /// With the pages at -1000 the sky stands at -50, the far layer at -200 and the clouds at
    /// -1100, ahead of the pages.
    /// </summary>
    const float SkyShare = 0.05f, FarShare = 0.2f, CloudShare = 1.1f;

    public PagedView Road = null!;
    public SceneNode Pages = null!;
    public SceneNode Sky = null!, Far = null!, Clouds = null!;
    public SDCharacterController Court = null!;

    /// <summary>
    /// The first page's width stands for all, so there must be at least one.
    /// </summary>
    protected override void Start() => Road.SetPages(Pages.Children.Count, Pages.Children[0].Rect!.Width);

    protected override void LateStep()
    {
        var way = Pages.Rect!.Anchored.X;
        Move(Sky, SkyShare);
        Move(Far, FarShare);
        Move(Clouds, CloudShare);

        void Move(SceneNode layer, float share) => layer.Rect!.Anchored = layer.Rect.Anchored with { X = way * share };
    }
}
