namespace Engine;

/// <summary>How a scroll view's content lies in its window, in the window's own coordinates.</summary>
sealed class ScrollExtent(ScrollView scroll)
{
    /// <summary>How much a content that is pulled past its end resists.</summary>
    const float Softness = 0.55f;

    public SceneNode View => scroll.View == null ? scroll.Node : scroll.View;

    /// <summary>The part of the content that the window shows, along each axis.</summary>
    public Vector2 VisibleShare => Vector2.Min(Vector2.One, View.AddRect().Size / Vector2.Max(Box.Size, Vector2.One));

    public Vector2 Share
    {
        get
        {
            var (hidden, low) = (Box.Size - View.AddRect().Size, View.AddRect().Min - Box.Min);
            return new Vector2(hidden.X > 0 ? low.X / hidden.X : 0, hidden.Y > 0 ? low.Y / hidden.Y : 1);
        }
    }

    /// <summary>How far the content's start, at the left and above, has gone out of the window.</summary>
    public Vector2 Gone
    {
        get
        {
            var (min, size) = Box;
            return new Vector2(View.AddRect().Min.X - min.X, min.Y + size.Y - View.AddRect().Max.Y);
        }
    }

    (Vector2 Min, Vector2 Size) Box
    {
        get
        {
            var place = scroll.Content!.Transform;
            var (scale, rect) = (new Vector2(place.LocalScale.X, place.LocalScale.Y), scroll.Content.AddRect());
            return (new Vector2(place.LocalPosition.X, place.LocalPosition.Y) + rect.Min * scale, rect.Size * scale);
        }
    }

    /// <summary>The way to a place between the ends, along those axes on which something is hidden.</summary>
    public Vector2 StepTo(Vector2 share)
    {
        var hidden = Box.Size - View.AddRect().Size;
        var step = View.AddRect().Min - hidden * share - Box.Min;
        return new Vector2(hidden.X > 0 ? step.X : 0, hidden.Y > 0 ? step.Y : 0);
    }

    /// <summary>The way on which the content, moved by a step, comes back to its nearest end; none while it fills the window.</summary>
    public Vector2 WayBack(Vector2 step)
    {
        if (scroll.Movement == ScrollMovement.Unrestricted)
            return Vector2.Zero;
        var (min, size) = Box;
        min += step;
        var (viewMin, viewMax) = (View.AddRect().Min, View.AddRect().Max);
        return new Vector2(
            scroll.Horizontal ? Way(viewMin.X - min.X, viewMax.X - min.X - size.X, startsLow: true) : 0,
            scroll.Vertical ? Way(viewMin.Y - min.Y, viewMax.Y - min.Y - size.Y, startsLow: false) : 0);
    }

    /// <summary>Shortens a pull, the more the further it goes.</summary>
    public Vector2 Soften(Vector2 pull)
    {
        var size = View.AddRect().Size;
        return new Vector2(Soften(pull.X, size.X), Soften(pull.Y, size.Y));
    }

    /// <param name="low">The way to the lower end of the window; negative if there is a gap.</param>
    /// <param name="high">The way to the upper end; positive if there is a gap.</param>
    /// <param name="startsLow">Where a content smaller than the window stands.</param>
    static float Way(float low, float high, bool startsLow) =>
        low > high ? Math.Max(0, high) + Math.Min(0, low)
        : startsLow ? low : high;

    static float Soften(float pull, float size) => size <= 0 ? 0 : (1 - 1 / (MathF.Abs(pull) * Softness / size + 1)) * size * MathF.Sign(pull);
}
