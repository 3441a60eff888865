namespace Engine;

/// <summary>How a picture appears by and by, from its origin on.</summary>
public enum FillMethod
{
    /// <summary>All of it is there.</summary>
    None,
    Horizontal,
    Vertical,
    /// <summary>Around a corner, the middle of a side, or the middle.</summary>
    Quarter,
    Half,
    Circle,
}

/// <summary>Where a fill begins. A quarter starts at a corner: that before the side, clockwise.</summary>
public enum FillOrigin
{
    Left,
    Top,
    Right,
    Bottom,
}

/// <summary>A picture that fills its rectangle; margins of the sprite keep their size. Without a sprite it is a plain colour.</summary>
public sealed class Image : Graphic
{
    Sprite? sprite;
    Sprite? shown;
    bool needsSprite;
    bool keepsMargins = true;
    bool keepsRatio;
    bool cutsToFit;
    float room;
    FillMethod fill;
    FillOrigin origin;
    bool isClockwise = true;
    float amount = 1;

    [Setting]
    public Sprite? Sprite
    {
        get => sprite;
        set => Change(ref sprite, value);
    }

    /// <summary>What a control shows in place of the sprite, for example while it is pressed.</summary>
    internal Sprite? Shown
    {
        get => shown ?? sprite;
        set => Change(ref shown, value);
    }

    /// <summary>The texture and its part; a white pixel makes the plain colour.</summary>
    internal (Texture Texture, Vector2 UvMin, Vector2 UvMax) Picture =>
        Shown is { } picture ? (picture.Texture, picture.UvMin, picture.UvMax) : (Texture.White, Vector2.Zero, Vector2.One);

    /// <summary>Whether nothing is seen without a sprite, in place of the plain colour.</summary>
    [Setting]
    public bool NeedsSprite
    {
        get => needsSprite;
        set => Change(ref needsSprite, value);
    }

    /// <summary>Stretches only the middle of a sprite that has margins.</summary>
    [Setting]
    public bool KeepsMargins
    {
        get => keepsMargins;
        set => Change(ref keepsMargins, value);
    }

    /// <summary>How far the picture reaches beyond the rectangle, for sprites with shadow or glow around the thing they show.</summary>
    [Setting]
    public float Room
    {
        get => room;
        set => Change(ref room, value);
    }

    /// <summary>Makes the picture as large as fits without stretching it.</summary>
    [Setting]
    public bool KeepsRatio
    {
        get => keepsRatio;
        set => Change(ref keepsRatio, value);
    }

    /// <summary>Makes the picture just large enough to cover the rectangle without stretching it; what sticks out is cut off.</summary>
    [Setting]
    public bool CutsToFit
    {
        get => cutsToFit;
        set => Change(ref cutsToFit, value);
    }

    [Setting]
    public FillMethod Fill
    {
        get => fill;
        set => Change(ref fill, value);
    }

    [Setting]
    public FillOrigin Origin
    {
        get => origin;
        set => Change(ref origin, value);
    }

    [Setting]
    public bool IsClockwise
    {
        get => isClockwise;
        set => Change(ref isClockwise, value);
    }

    /// <summary>The share that is there, 0 to 1.</summary>
    [Setting]
    public float Amount
    {
        get => amount;
        set => Change(ref amount, Math.Clamp(value, 0, 1));
    }

    /// <summary>Gives the node the sprite's own size, without the room around it.</summary>
    public void SetNativeSize()
    {
        if (sprite != null)
            Node.AddRect().Size = sprite.Size - new Vector2(2 * room);
    }

    protected override void Build(UiMesh mesh, Vector2 min, Vector2 max)
    {
        if (amount <= 0 && fill != FillMethod.None || needsSprite && Shown is null)
            return;
        (min, max) = (min - new Vector2(room), max + new Vector2(room));
        if (cutsToFit && Shown is { } ground)
        {
            var (low, high) = Fit(min, max, ground.Size, Math.Max);
            SlicedShape.Add(mesh, this, low, high, min, max);
            return;
        }
        if (keepsRatio && Shown is { } picture)
            (min, max) = Fit(min, max, picture.Size, Math.Min);
        switch (fill)
        {
            case FillMethod.None:
                SlicedShape.Add(mesh, this, min, max, min, max);
                break;
            case FillMethod.Horizontal or FillMethod.Vertical:
                var (from, to) = Part(min, max);
                SlicedShape.Add(mesh, this, min, max, from, to);
                break;
            default:
                SweptShape.Add(mesh, this, min, max);
                break;
        }
    }

    static (Vector2 Min, Vector2 Max) Fit(Vector2 min, Vector2 max, Vector2 natural, Func<float, float, float> choose)
    {
        var middle = (min + max) / 2;
        var half = natural * choose((max.X - min.X) / natural.X, (max.Y - min.Y) / natural.Y) / 2;
        return (middle - half, middle + half);
    }

    /// <summary>The part that is filled; the room around the picture belongs to its ends.</summary>
    (Vector2 From, Vector2 To) Part(Vector2 min, Vector2 max)
    {
        if (amount >= 1)
            return (min, max);
        var (inner, size) = (new Vector2(room), max - min - new Vector2(2 * room));
        var way = fill == FillMethod.Horizontal ? new Vector2(size.X * amount, max.Y - min.Y) : new Vector2(max.X - min.X, size.Y * amount);
        var reach = way + (fill == FillMethod.Horizontal ? inner with { Y = 0 } : inner with { X = 0 });
        return origin is FillOrigin.Right or FillOrigin.Top ? (max - reach, max) : (min, min + reach);
    }
}
