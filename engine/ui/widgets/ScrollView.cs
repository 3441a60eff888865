namespace Engine;

/// <summary>What happens at the ends of a scroll view.</summary>
public enum ScrollMovement
{
    /// <summary>There are no ends.</summary>
    Unrestricted,
    /// <summary>The content can be pulled past its end and springs back.</summary>
    Elastic,
    /// <summary>The content stops.</summary>
    Clamped,
}

/// <summary>
/// Moves a content that is larger than its view: by finger, which can throw it, by wheel, and by code. The content is a
/// child of the view; screens set its anchored position as they like.
/// </summary>
public class ScrollView : Component, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IWheel
{
    /// <summary>Share of the speed that is left after a second.</summary>
    const float Deceleration = 0.135f;

    /// <summary>How quickly a pulled content springs back, and one thrown against its end is caught.</summary>
    const float Spring = 12;
    const float Catch = 20;

    /// <summary>Canvas units a second below which it stands still.</summary>
    const float Standstill = 2;

    /// <summary>Canvas units a second above which nobody aims at anything inside: a touch only stops it.</summary>
    const float TooFastToTap = 300;

    /// <summary>Canvas units that one notch of the wheel moves, and how quickly.</summary>
    const float WheelStep = 80;
    const float WheelHaste = 16;

    /// <summary>Real seconds within which a tap that slips has to end: whoever pulls slowly wants to scroll, however short the way is.</summary>
    const double LongestSlip = 0.3;

    readonly ScrollExtent extent;
    bool isSlip;
    double pressTime;
    Vector2 grip;
    Vector2 gripPosition;
    Vector2 lastPosition;
    Vector2 wheelWay;

    public ScrollView() => extent = new ScrollExtent(this);

    /// <summary>Says the place between the ends, as in <see cref="Share"/>, whenever the content has moved.</summary>
    public Signal<Vector2> Changed { get; } = new();

    [Setting]
    public SceneNode? Content { get; set; }

    /// <summary>The window on the content; the node itself unless said otherwise.</summary>
    [Setting]
    public SceneNode? View { get; set; }

    [Setting]
    public bool Horizontal { get; set; }

    [Setting]
    public bool Vertical { get; set; } = true;

    [Setting]
    public ScrollMovement Movement { get; set; } = ScrollMovement.Elastic;

    /// <summary>Whether the content glides on after the finger has left.</summary>
    [Setting]
    public bool Inertia { get; set; } = true;

    [Setting]
    public ScrollBar? HorizontalBar { get; set; }

    [Setting]
    public ScrollBar? VerticalBar { get; set; }

    /// <summary>Screen points by which a tap on something inside may slip and still count, although the content follows.</summary>
    [Setting]
    public float Slip { get; set; }

    /// <summary>Canvas units a second.</summary>
    public Vector2 Velocity { get; set; }

    public bool IsDragging { get; private set; }

    /// <summary>The content's place between its ends: 0 at the left and below, 1 at the right and above; more where it is pulled further.</summary>
    public Vector2 Share
    {
        get => Content == null ? Vector2.Zero : extent.Share;
        set
        {
            if (Content != null)
                Position += extent.StepTo(value);
        }
    }

    /// <summary>How far the content has been scrolled on from its start, in canvas units; screens that come back keep it.</summary>
    public float Scrolled
    {
        get => Content == null ? 0 : Vertical ? extent.Gone.Y : extent.Gone.X;
        set
        {
            if (Content != null)
                Position += Vertical ? new Vector2(0, value - Scrolled) : new Vector2(Scrolled - value, 0);
        }
    }

    /// <summary>Length of the window along the way that the content moves.</summary>
    internal float ViewLength => Vertical ? extent.View.AddRect().Height : extent.View.AddRect().Width;

    Vector2 Position
    {
        get => Content!.AddRect().Anchored;
        set => Content!.AddRect().Anchored = value;
    }

    /// <summary>Ends every movement but a drag.</summary>
    public void Stop() => Velocity = wheelWay = Vector2.Zero;

    public virtual void OnPotentialDrag(PointerEvent pointer)
    {
        pointer.IsCatch = Velocity.Length() > TooFastToTap;
        Stop();
        pressTime = Live.Clock.UnscaledTime;
    }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        if (Content == null || pointer.PointOn(extent.View) is not { } point)
            return;
        (IsDragging, isSlip, grip, gripPosition) = (true, true, point, Position);
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!IsDragging || Content == null || pointer.PointOn(extent.View) is not { } point)
            return;
        isSlip &= Vector2.Distance(pointer.Position, pointer.PressPosition) < Slip;
        var wanted = gripPosition + Allowed(point - grip);
        var excess = -extent.WayBack(wanted - Position);
        Position = wanted - excess + (Movement == ScrollMovement.Elastic ? extent.Soften(excess) : Vector2.Zero);
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        pointer.IsSlip = IsDragging && isSlip && Live.Clock.UnscaledTime - pressTime < LongestSlip;
        IsDragging = false;
    }

    public virtual void OnWheel(PointerEvent pointer)
    {
        Velocity = Vector2.Zero;
        wheelWay += Allowed(Vertical ? new Vector2(pointer.Wheel.X, -pointer.Wheel.Y) : new Vector2(pointer.Wheel.X + pointer.Wheel.Y, 0)) * WheelStep;
    }

    protected internal override void OnEnabled()
    {
        if (Content != null)
            lastPosition = Position;
    }

    protected internal override void OnDisabled()
    {
        IsDragging = false;
        Stop();
    }

    protected internal override void LateStep()
    {
        if (Content == null || Live.Clock.UnscaledDelta is not (> 0 and var seconds))
            return;
        FollowBars();
        if (IsDragging)
            Velocity = Inertia ? Vector2.Lerp(Velocity, (Position - lastPosition) / seconds, Math.Min(1, seconds * 10)) : Vector2.Zero;
        else
            Glide(seconds);
        if (Position != lastPosition)
        {
            lastPosition = Position;
            Changed.Invoke(Share);
        }
        ShowBars();
    }

    void Glide(float seconds)
    {
        var back = extent.WayBack(Vector2.Zero);
        if (wheelWay != Vector2.Zero)
        {
            var step = wheelWay * (1 - MathF.Exp(-seconds * WheelHaste));
            wheelWay = wheelWay.Length() < 0.5f ? Vector2.Zero : wheelWay - step;
            Position += step + extent.WayBack(step);
        }
        else if (back != Vector2.Zero)
        {
            Velocity *= MathF.Exp(-seconds * Catch);
            Position += Movement == ScrollMovement.Clamped || back.Length() < 0.5f ? back : back * (1 - MathF.Exp(-seconds * Spring)) + Velocity * seconds;
        }
        else if (Velocity != Vector2.Zero)
        {
            Velocity = Velocity.Length() < Standstill ? Vector2.Zero : Velocity * MathF.Pow(Deceleration, seconds);
            Position += Velocity * seconds;
        }
    }

    Vector2 Allowed(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    /// <summary>Goes where somebody has moved a bar.</summary>
    void FollowBars()
    {
        var (x, y) = (HorizontalBar?.TakeMove(), VerticalBar?.TakeMove());
        if (x is null && y is null)
            return;
        Stop();
        Share = new Vector2(x ?? Share.X, y ?? Share.Y);
    }

    void ShowBars()
    {
        Show(HorizontalBar, Share.X, extent.VisibleShare.X);
        Show(VerticalBar, Share.Y, extent.VisibleShare.Y);
    }

    /// <summary>A content that is seen whole needs no bar.</summary>
    static void Show(ScrollBar? bar, float share, float visible)
    {
        if (bar == null)
            return;
        bar.Node.Active = visible < 1;
        bar.Show(share, visible);
    }
}
