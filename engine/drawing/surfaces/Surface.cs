namespace Engine;

/// <summary>What a renderer shows: a mesh, and the part of a picture that lies on it.</summary>
/// <param name="Cell">Lower left corner and size of the part, as shares of the picture.</param>
/// <param name="Stretch">Where the mesh's own unit square comes to lie: middle and size.</param>
public readonly record struct Surface(Mesh Mesh, Texture Texture, Vector4 Cell, Vector4 Stretch);
