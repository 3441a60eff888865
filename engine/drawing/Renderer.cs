namespace Engine;

/// <summary>Something that cameras see. It can be hidden while its node is active.</summary>
public abstract class Renderer : Component, IVisible
{
    Material? material;
    bool hasOwnMaterial;

    /// <summary>Place in the one order that canvases, sprites, meshes, particles and skeletons share.</summary>
    [Setting]
    public int SortingOrder { get; set; }

    /// <summary>How it mixes with what is there, unless it is given a material, which says so itself.</summary>
    [Setting]
    public BlendMode Blend { get; set; }

    /// <summary>The material that this renderer shares with others. Only templates may be without one.</summary>
    [Setting]
    public Material? SharedMaterial
    {
        get => material ?? (Node.IsLive ? Live.Stage.Cameras.MaterialOf(Blend) : null);
        set => (material, hasOwnMaterial) = (value, false);
    }

    /// <summary>The renderer's own copy of the material, made when somebody first asks for it.</summary>
    public Material? Material
    {
        get
        {
            if (!hasOwnMaterial && SharedMaterial is { } shared)
                (material, hasOwnMaterial) = (shared.Copy(), true);
            return material;
        }
        set => (material, hasOwnMaterial) = (value, true);
    }

    /// <summary>Adds the triangles, in the world, to the list of a camera that sees this node's layer.</summary>
    public abstract void Draw(DrawList list, Camera camera);

    /// <summary>Its place in a camera's list.</summary>
    protected internal SortKey KeyFor(Camera camera) => SortKey.InWorld(SortingOrder, SharedMaterial!.Queue, camera.DepthOf(Transform.Position));

    private protected override void OnAwakeChanged()
    {
        if (IsAwake)
            Live.Stage.Cameras.Add(this);
        else
            Live.Stage.Cameras.Remove(this);
    }
}
