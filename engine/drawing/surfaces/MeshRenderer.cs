namespace Engine;

/// <summary>Shows a mesh in the world, or a square when nobody gives one.</summary>
public sealed class MeshRenderer : SurfaceRenderer
{
    static readonly Vector4 Unstretched = new(0, 0, 1, 1);

    [Setting]
    public Mesh Mesh { get; set; } = Mesh.Square;

    /// <summary>A picture of its own in place of the material's.</summary>
    [Setting]
    public Texture? Texture { get; set; }

    /// <summary>The part of the picture that it shows: lower left corner and size, as shares.</summary>
    [Setting]
    public Vector4 Cell { get; set; } = new(0, 0, 1, 1);

    protected override Surface? Shown => new Surface(Mesh, Texture ?? SharedMaterial?.Texture ?? Texture.White, Cell, Unstretched);
}
