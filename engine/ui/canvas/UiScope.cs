namespace Engine;

/// <summary>What canvas, groups and masks above a graphic do to it. All graphics between the same ones share it.</summary>
sealed class UiScope
{
    readonly Surround owner;
    Plane[] edges = [];
    int ownerVersion = -1;
    int outerVersion = -1;
    (float PixelsPerUnit, bool HasOrder) seenGround;

    public UiScope(UiScope? outer, Surround owner)
    {
        (Outer, this.owner) = (outer, owner);
        Canvas = owner as Canvas ?? outer!.Canvas;
    }

    public UiScope? Outer { get; }

    /// <summary>The nearest canvas.</summary>
    public Canvas Canvas { get; }

    public float Alpha { get; private set; } = 1;

    /// <summary>The sides of all masks; what is to be seen lies before all of them.</summary>
    public ReadOnlySpan<Plane> Edges => edges;

    /// <summary>Grows when something about it has changed.</summary>
    public int Version { get; private set; }

    /// <summary>The nearest canvas and all groups have a say.</summary>
    public bool TakesTouches => Canvas.TakesTouches && GroupsTakeTouches;

    bool GroupsTakeTouches => owner is not CanvasGroup { TakesTouches: false } && Outer is not { GroupsTakeTouches: false };

    /// <summary>Looks what has changed since the last frame; outer ones go first.</summary>
    public void Refresh()
    {
        var alpha = (Outer?.Alpha ?? 1) * (owner is CanvasGroup group ? Math.Clamp(group.Alpha, 0, 1) : 1);
        var ground = owner is Canvas canvas ? (canvas.PixelsPerUnit, canvas.Order is not null) : default;
        if (alpha == Alpha && outerVersion == (Outer?.Version ?? 0) && (owner is not Mask || ownerVersion == owner.Transform.Version) && ground == seenGround)
            return;
        seenGround = ground;
        Alpha = alpha;
        outerVersion = Outer?.Version ?? 0;
        Version++;
        if (owner is Mask)
            AddSides();
        else
            // A canvas with an order of its own lies over everything, masks included: that's what lists that open are for.
            edges = owner is Canvas { Order: not null } ? [] : Outer?.edges ?? [];
    }

    void AddSides()
    {
        var outerCount = Outer!.edges.Length;
        if (edges.Length != outerCount + 4)
            edges = new Plane[outerCount + 4];
        Outer.edges.CopyTo(edges, 0);
        ReadSides(owner.Node, edges.AsSpan(outerCount));
        ownerVersion = owner.Transform.Version;
    }

    /// <summary>Four planes through the rectangle's sides, upright on it.</summary>
    static void ReadSides(SceneNode node, Span<Plane> sides)
    {
        var (rect, toWorld) = (node.AddRect(), node.Transform.LocalToWorld);
        var (lower, upper) = (Vector3.Transform(new Vector3(rect.Min, 0), toWorld), Vector3.Transform(new Vector3(rect.Max, 0), toWorld));
        var (right, up) = (Vector3.TransformNormal(Vector3.UnitX, toWorld), Vector3.TransformNormal(Vector3.UnitY, toWorld));
        sides[0] = Through(lower, up, right);
        sides[1] = Through(upper, up, -right);
        sides[2] = Through(lower, right, up);
        sides[3] = Through(upper, right, -up);
    }

    static Plane Through(Vector3 point, Vector3 along, Vector3 inward)
    {
        var normal = inward - along * (Vector3.Dot(inward, along) / Math.Max(along.LengthSquared(), 1e-12f));
        normal /= Math.Max(normal.Length(), 1e-12f);
        return new Plane(normal, -Vector3.Dot(normal, point));
    }
}
