namespace Engine;

/// <summary>Something that cameras see. It can be off while its node is active.</summary>
public abstract class Renderer : Component
{
    Material? material;

    /// <summary>Place in the one order that canvases, sprites, meshes, particles and skeletons share.</summary>
    [Setting]
    public int SortingOrder { get; set; }

    /// <summary>The material that this renderer shares with others.</summary>
    [Setting]
    public Material? SharedMaterial
    {
        get => material;
        set => (material, HasOwnMaterial) = (value, false);
    }

    /// <summary>The renderer's own copy of the material, made when somebody first asks for it.</summary>
    public Material? Material
    {
        get
        {
            if (material is not null && !HasOwnMaterial)
                (material, HasOwnMaterial) = (material.Copy(), true);
            return material;
        }
        set => (material, HasOwnMaterial) = (value, true);
    }

    bool HasOwnMaterial { get; set; }

    /// <summary>Adds the triangles, in the world, to the list of a camera that sees this node's layer.</summary>
    public abstract void Draw(DrawList list, Camera camera);

    private protected override void OnAwakeChanged()
    {
        if (IsAwake)
            World.Stage.Cameras.Add(this);
        else
            World.Stage.Cameras.Remove(this);
    }
}
