namespace Game.Production;

/// <summary>
/// One numbered place of a production: what stands in it, where that stood at first, and how it moves. There is one way,
/// one turn and one change of size at a time: a new one begins where the old one has come to.
/// </summary>
public sealed class ProductionManageObject
{
    readonly List<Renderer> renderers = [];
    readonly List<Image> images = [];
    SceneNode? node;
    FadeVector color = new();
    LimitedShake shake = new();
    Vector4 shownColor;
    Tween? way;
    Tween? curve;
    Tween? turn;
    Tween? scaling;

    /// <summary>None, too, when it has been destroyed.</summary>
    public SceneNode? SceneNode => node != null ? node : null;

    public Vector3 DefaultPos { get; set; }

    public Vector3 DefaultAngle { get; private set; }

    public Vector3 DefaultScale { get; private set; }

    public Vector3 DefaultSkelScale { get; private set; }

    public Vector3 SavePos { get; private set; }

    /// <summary>Whether what is asked of it is mirrored while the production faces right.</summary>
    public bool IsReverseEnable { get; set; } = true;

    public bool IsCurve => curve is { IsDone: false };

    /// <summary>What turns to the camera does so below its own node; its size is that of this child.</summary>
    public bool IsBillboard => Billboard != null;

    SceneNode? Billboard =>
        SceneNode is { Children: [{ } child, ..] } && child.GetComponent<ObjectBillboard>() is { Enabled: true } ? child : null;

    Transform Scaled => (Billboard ?? node!).Transform;

    Transform Place => node!.Transform;

    /// <summary>
    /// Puts a node here. The place that it has now is the one it goes back to. What stood here before moves on to where it
    /// was going.
    /// </summary>
    public void Initialize(SceneNode? newNode)
    {
        node = newNode;
        if (newNode is null)
            return;
        (way, curve, turn, scaling, shownColor) = (null, null, null, null, Vector4.One);
        (color, shake) = (new FadeVector(), new LimitedShake());
        (DefaultPos, DefaultAngle, DefaultScale) = (Place.LocalPosition, Place.LocalAngles, Place.LocalScale);
        SavePos = DefaultPos;
        if (Billboard is { } billboard)
            DefaultSkelScale = billboard.Transform.LocalScale;
        IsReverseEnable = true;
    }

    /// <summary>Forgets the node, which stays as it is.</summary>
    public void Reset() => node = null;

    public void SetSavePos() => SavePos = Place.LocalPosition;

    /// <summary>Figures look at the player, however the field lies. Where they stand now is where they find back to.</summary>
    public void Straighten()
    {
        Place.LocalAngles = Place.LocalAngles with { Y = 0 };
        SetSavePos();
    }

    public void ToDefaultTransform()
    {
        StopWay();
        turn?.Stop();
        scaling?.Stop();
        (Place.LocalPosition, Place.LocalAngles, Place.LocalScale) = (DefaultPos, DefaultAngle, DefaultScale);
        if (Billboard is { } billboard)
            billboard.Transform.LocalScale = DefaultSkelScale;
    }

    public void Move(Vector3 to, float duration, Ease ease, bool isJump, float jumpPower)
    {
        StopWay();
        way = isJump ? Place.JumpLocalTo(to, jumpPower, duration, ease) : Place.MoveLocalTo(to, duration, ease);
    }

    public void MoveInWorld(Vector3 to, float duration, Ease ease, bool isJump, float jumpPower)
    {
        StopWay();
        way = isJump ? Place.JumpTo(to, jumpPower, duration, ease) : Place.MoveTo(to, duration, ease);
    }

    /// <summary>Moves along a curve in the world that bends towards its points without touching them.</summary>
    public void MoveAlong(ReadOnlySpan<Vector3> points, float duration, Ease ease)
    {
        curve?.Stop();
        Vector3[] bend = [Place.Position, .. points];
        var place = Place;
        curve = Live.Tweens.To(node, static () => 0f, share => place.Position = PointOf(bend, Math.Min(share, 1)), 1, duration, ease);
    }

    public void Turn(Func<Transform, Tween> begin)
    {
        turn?.Stop();
        turn = begin(Place);
    }

    public void Scale(Func<Vector3, Vector3> to, float duration, Ease ease)
    {
        scaling?.Stop();
        scaling = Scaled.ScaleTo(to(Scaled.LocalScale), duration, ease);
    }

    public void FlipX() => Scaled.LocalScale *= new Vector3(-1, 1, 1);

    public void Shake(Vector3 vec, float duration, float interval, Ease strength) => shake.Begin(Place, vec, duration, interval, strength);

    /// <summary>
    /// Fades the colour that all materials of the node are multiplied with. One that is set at once is what the next fade
    /// begins with, even in the same frame.
    /// </summary>
    public void FadeColor(Func<Color, Color> to, float duration)
    {
        Vector4 end = to((Color)shownColor);
        color.setupVector4(shownColor, end, duration);
        if (duration <= 0)
            shownColor = end;
    }

    /// <summary>Lets a frame pass.</summary>
    public void Update()
    {
        if (color.Enable)
            Paint(color.CalclateVector4(Live.Clock.Delta));
        shake.Step(Place);
    }

    void Paint(Vector4 value)
    {
        shownColor = value;
        renderers.Clear();
        images.Clear();
        node!.GetAllInTree(renderers);
        node!.GetAllInTree(images);
        foreach (var renderer in renderers)
            renderer.Material?.Set("_SecondaryColor", value);
        foreach (var image in images)
            image.Material?.Set("_SecondaryColor", value);
    }

    void StopWay()
    {
        way?.Stop();
        curve?.Stop();
    }

    /// <summary>Halves the way between neighbours, or whatever the share is, until one point is left.</summary>
    static Vector3 PointOf(ReadOnlySpan<Vector3> points, float share)
    {
        Span<Vector3> left = stackalloc Vector3[points.Length];
        points.CopyTo(left);
        for (var count = points.Length - 1; count > 0; count--)
            for (var i = 0; i < count; i++)
                left[i] = Vector3.Lerp(left[i], left[i + 1], share);
        return left[0];
    }
}
