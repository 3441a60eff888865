namespace Engine;

/// <summary>
/// A node's rectangle in a user interface. Its anchors are shares of the parent's rectangle; position and extent are
/// counted from them. The size is right at any moment, also in a created hook.
/// </summary>
public sealed class UiRect
{
    readonly Transform transform;
    Vector2 anchorMin = new(0.5f);
    Vector2 anchorMax = new(0.5f);
    Vector2 pivot = new(0.5f);
    Vector2 anchored;
    Vector2 extent;
    Vector2 size;

    internal UiRect(Transform transform) => this.transform = transform;

    public SceneNode Node => transform.Node;

    /// <summary>Lower left anchor as a share of the parent.</summary>
    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Change(ref anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Change(ref anchorMax, value);
    }

    /// <summary>The point, as a share of the own size, that is placed, turned and scaled.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Change(ref pivot, value);
    }

    /// <summary>The pivot's distance from its point between the anchors.</summary>
    public Vector2 Anchored
    {
        get => anchored;
        set => Change(ref anchored, value);
    }

    /// <summary>How much larger the rectangle is than the distance of its anchors.</summary>
    public Vector2 Extent
    {
        get => extent;
        set => Change(ref extent, value);
    }

    /// <summary>Width and height. Writing keeps anchors and pivot.</summary>
    public Vector2 Size
    {
        get
        {
            transform.Resolve();
            return size;
        }
        set => Extent += value - Size;
    }

    public float Width => Size.X;

    public float Height => Size.Y;

    /// <summary>Lower left corner relative to the pivot.</summary>
    public Vector2 Min => -pivot * Size;

    public Vector2 Max => Min + Size;

    /// <summary>Distance of the lower left corner from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchored - extent * pivot;
        set
        {
            var change = OffsetMin - value;
            Extent += change;
            Anchored -= change * (Vector2.One - pivot);
        }
    }

    /// <summary>Distance of the upper right corner from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchored + extent * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            Extent += change;
            Anchored += change * pivot;
        }
    }

    /// <summary>Whether a point, relative to the pivot, lies inside.</summary>
    public bool Contains(Vector3 point) =>
        point.X >= Min.X && point.Y >= Min.Y && point.X <= Max.X && point.Y <= Max.Y;

    /// <summary>Fills the parent but for margins.</summary>
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        OffsetMin = new Vector2(left, bottom);
        OffsetMax = new Vector2(-right, -top);
    }

    internal void Move(Vector2 way) => anchored += way;

    internal void CopyFrom(UiRect other)
    {
        (anchorMin, anchorMax, pivot) = (other.anchorMin, other.anchorMax, other.pivot);
        (anchored, extent) = (other.anchored, other.extent);
        transform.Invalidate();
    }

    /// <summary>Works out the size; returns the pivot's place relative to the parent's pivot.</summary>
    internal Vector2 Resolve(UiRect? parent)
    {
        var (around, origin) = parent is null ? (Vector2.Zero, Vector2.Zero) : (parent.size, -parent.pivot * parent.size);
        size = around * (anchorMax - anchorMin) + extent;
        return origin + around * (anchorMin + (anchorMax - anchorMin) * pivot) + anchored;
    }

    void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        transform.Invalidate();
    }
}
