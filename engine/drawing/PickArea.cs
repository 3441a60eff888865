namespace Engine;

/// <summary>A box in the node's own space, or a rectangle without one of the three lengths, that a pointer can meet in the world.</summary>
public sealed class PickArea : Component
{
    [Setting]
    public Vector3 Middle { get; set; }

    [Setting]
    public Vector3 Size { get; set; } = Vector3.One;

    /// <summary>The node whose area comes first along a line of sight.</summary>
    public static SceneNode? Find(Vector3 from, Vector3 way)
    {
        var (nearest, found) = (float.MaxValue, default(SceneNode));
        foreach (var area in Live.Stage.Cameras.PickAreas)
            if (area.IsAwake && area.Hit(from, way) is { } distance && distance < nearest)
                (nearest, found) = (distance, area.Node);
        return found;
    }

    /// <summary>Lengths along a line keep their shares in the node's own space, whatever its scale.</summary>
    float? Hit(Vector3 from, Vector3 way)
    {
        var toLocal = Transform.WorldToLocal;
        return new Bounds(Middle - Size / 2, Middle + Size / 2).Hit(Vector3.Transform(from, toLocal), Vector3.TransformNormal(way, toLocal));
    }

    protected internal override void OnCreated() => Live.Stage.Cameras.PickAreas.Add(this);

    protected internal override void OnDestroyed() => Live.Stage.Cameras.PickAreas.Remove(this);
}
