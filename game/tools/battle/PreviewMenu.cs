namespace Game.Tools;

/// <summary>A panel of a preview. It slides in while its tab is chosen, and the field is free while none is.</summary>
public sealed class PreviewMenu : BaseBehaviour
{
    const float SlideSeconds = 0.3f;

    public Toggle Selector = null!;

    float home;
    Tween? slide;

    protected override void Start()
    {
        home = Transform.LocalPosition.Y;
        Selector.Changed.Add(Show);
        Node.Active = Selector.IsOn;
    }

    void Show(bool isShown)
    {
        var outside = home - 2 * Node.Rect!.Size.Y;
        slide?.Stop();
        if (isShown && !Node.Active)
            Transform.LocalPosition = Transform.LocalPosition with { Y = outside };
        Node.Active = true;
        slide = Transform.MoveLocalTo(Transform.LocalPosition with { Y = isShown ? home : outside }, SlideSeconds, isShown ? Ease.OutCubic : Ease.InCubic)
            .OnComplete(() => Node.Active = isShown);
    }
}
