namespace Engine;

/// <summary>
/// A scroll view that comes to rest on whole pages. Beside a <see cref="RecyclingList"/> its cells are the pages, and it
/// goes round without an end if the list does.
/// </summary>
public class PagedView : ScrollView
{
    /// <summary>Share of a page that a finger must pull further than whole pages to turn one more; or so quickly, in units a second.</summary>
    const float TurningShare = 0.3f;
    const float TurningSpeed = 400;

    /// <summary>How quickly it glides to its page, and from how near it is there.</summary>
    const float Haste = 10;
    const float Near = 0.5f;

    float pageLength;
    bool isEndless;
    bool isGliding;

    public PagedView() => (Horizontal, Vertical) = (true, false);

    /// <summary>Told when another page is the one in view, also in the middle of a movement.</summary>
    public Signal<int> Turned { get; } = new();

    /// <summary>Told when it has come to rest on a page.</summary>
    public Signal<int> Arrived { get; } = new();

    public int Pages { get; private set; }

    /// <summary>The page nearest to the middle of the view, from 0 on.</summary>
    public int PageInView { get; private set; }

    /// <summary>The page that it rests on or goes to; goes on counting where there is no end.</summary>
    int Target { get; set; }

    public void SetPages(int count, float length, bool isEndless = false)
    {
        (Pages, pageLength, this.isEndless) = (count, length, isEndless && count > 1);
        Horizontal = count > 1;
        Target = Limit(Target);
        PageInView = Wrap(Target);
        Scrolled = PlaceOf(Target);
    }

    /// <summary>Goes to a page on the shortest way. While a finger drags, the finger decides.</summary>
    public void GoTo(int page, bool atOnce = false)
    {
        var way = page - Wrap(Target);
        if (isEndless && Math.Abs(way) > Pages / 2f)
            way -= Math.Sign(way) * Pages;
        Turn(way, atOnce);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
        if (pageLength <= 0)
            return;
        var way = Scrolled / pageLength - Target;
        var whole = (int)way;
        var isThrown = -Velocity.X * way > 0 && Math.Abs(Velocity.X) > TurningSpeed;
        Turn(Math.Abs(way - whole) > TurningShare || isThrown ? whole + Math.Sign(way) : whole);
    }

    public override void OnWheel(PointerEvent pointer)
    {
        if (!isGliding)
            Turn(-Math.Sign(pointer.Wheel.X + pointer.Wheel.Y));
    }

    protected internal override void LateStep()
    {
        base.LateStep();
        if (pageLength <= 0)
            return;
        if (isGliding && !IsDragging)
            Glide();
        var inView = Wrap(Limit((int)MathF.Round(Scrolled / pageLength)));
        if (inView == PageInView)
            return;
        PageInView = inView;
        Turned.Invoke(inView);
    }

    void Turn(int pages, bool atOnce = false)
    {
        if (IsDragging || pageLength <= 0)
            return;
        Stop();
        Target = Limit(Target + pages);
        isGliding = true;
        if (atOnce)
            Scrolled = PlaceOf(Target);
    }

    void Glide()
    {
        Stop();
        var rest = PlaceOf(Target) - Scrolled;
        if (Math.Abs(rest) > Near)
        {
            Scrolled += rest * (1 - MathF.Exp(-Live.Clock.UnscaledDelta * Haste));
            return;
        }
        Scrolled = PlaceOf(Target);
        isGliding = false;
        Arrived.Invoke(Wrap(Target));
    }

    float PlaceOf(int page) => page * pageLength;

    int Limit(int page) => isEndless ? page : Math.Clamp(page, 0, Math.Max(0, Pages - 1));

    int Wrap(int page) => Pages == 0 ? 0 : (page % Pages + Pages) % Pages;
}
