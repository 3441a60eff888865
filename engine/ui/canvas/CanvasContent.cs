namespace Engine;

/// <summary>The graphics of one canvas, in drawing order; with them those of canvases inside it that have no order of their own.</summary>
sealed class CanvasContent(Canvas canvas)
{
    readonly List<(Graphic Graphic, UiScope Scope)> graphics = [];
    readonly List<UiScope> scopes = [];

    public Canvas Canvas => canvas;

    /// <summary>Its place among all canvases in the tree.</summary>
    public int Place { get; set; }

    /// <summary>Back to front: by camera, then by order, then by the place in the tree.</summary>
    public int CompareTo(CanvasContent other) =>
        (canvas.Viewer?.Order ?? int.MaxValue, canvas.SortingOrder, Place).CompareTo((other.Canvas.Viewer?.Order ?? int.MaxValue, other.Canvas.SortingOrder, other.Place));

    /// <summary>Takes over what has changed in groups and masks.</summary>
    public void Refresh()
    {
        foreach (var scope in scopes)
            scope.Refresh();
    }

    public void Draw(DrawList list, LayerMask seen)
    {
        var order = canvas.SortingOrder;
        foreach (var (graphic, scope) in graphics)
            if (graphic.Enabled && IsSeen(graphic.Node, seen))
                // One that fails is missing from the picture; the others are there.
                Guard.Run(graphic, (graphic, scope, list, key: SortKey.InCanvas(order, (graphic.Material ?? canvas.Material).Queue, Place)),
                    static job => job.graphic.Draw(job.list, job.key, job.scope));
    }

    /// <summary>Walks the tree anew; canvases that stand for themselves are handed to <paramref name="found"/>.</summary>
    public void Collect(UiScope? outer, Action<Canvas, UiScope?> found)
    {
        graphics.Clear();
        scopes.Clear();
        Collect(canvas.Node, Enter(canvas, outer), found);
    }

    void Collect(SceneNode node, UiScope scope, Action<Canvas, UiScope?> found)
    {
        Mask? mask = null;
        foreach (var component in node.Components)
            switch (component)
            {
                // A second canvas on the same node has nothing to add.
                case Canvas inner when !ReferenceEquals(node, canvas.Node):
                    if (!inner.IsAwake)
                        return;
                    if (inner.Order is not null)
                    {
                        found(inner, scope);
                        return;
                    }
                    scope = Enter(inner, scope);
                    break;
                case CanvasGroup { IsAwake: true } group:
                    scope = Enter(group, scope);
                    break;
                case Mask { IsAwake: true } own:
                    mask = own;
                    break;
            }
        foreach (var component in node.Components)
            if (component is Graphic { IsAwake: true } graphic)
                graphics.Add((graphic, scope));
        if (mask is not null)
            scope = Enter(mask, scope);
        foreach (var child in node.Children)
            if (child.ActiveInHierarchy)
                Collect(child, scope, found);
    }

    /// <summary>What nobody has put on a layer of its own goes with its canvas.</summary>
    static bool IsSeen(SceneNode node, LayerMask seen) => node.Layer == 0 || seen.Has(node.Layer);

    UiScope Enter(Surround owner, UiScope? outer)
    {
        if (owner.Scope is null || !ReferenceEquals(owner.Scope.Outer, outer))
            owner.Scope = new UiScope(outer, owner);
        scopes.Add(owner.Scope);
        return owner.Scope;
    }

    /// <summary>Adds the nodes under a point, topmost first.</summary>
    public void FindAt(Vector2 screenPoint, List<SceneNode> found, int most)
    {
        if (canvas.Viewer is { IsAwake: false })
            return;
        var point = canvas.ToWorld(screenPoint);
        for (var i = graphics.Count - 1; i >= 0 && found.Count < most; i--)
        {
            var (graphic, scope) = graphics[i];
            if (graphic.TakesTouches && graphic.Enabled && graphic.IsAwake && scope.TakesTouches && graphic.Covers(point) && IsShown(point, scope) && !IsRefused(graphic, screenPoint))
                found.Add(graphic.Node);
        }
    }

    static bool IsShown(Vector3 point, UiScope scope)
    {
        foreach (ref readonly var edge in scope.Edges)
            if (Plane.DotCoordinate(edge, point) < 0)
                return false;
        return true;
    }

    static bool IsRefused(Graphic graphic, Vector2 screenPoint)
    {
        foreach (var component in graphic.Node.Components)
            if (component.IsAwake && component is ITouchFilter filter && !filter.Takes(screenPoint))
                return true;
        return false;
    }
}
