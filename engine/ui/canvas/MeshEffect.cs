namespace Engine;

/// <summary>Changes the corners of the graphic on its node, most often their colours. Rectangles, and so letters, have four each.</summary>
public abstract class MeshEffect : Component
{
    /// <summary>Changes the corners; min and max are those of the node's rectangle.</summary>
    protected internal abstract void Change(Span<UiVertex> corners, Vector2 min, Vector2 max);

    /// <summary>For setters: the graphic fills its triangles again and asks this effect anew.</summary>
    protected void MarkStale() => Node?.GetComponent<Graphic>()?.MarkStale();

    protected internal override void OnEnabled() => MarkStale();

    protected internal override void OnDisabled() => MarkStale();
}
