namespace Engine;

/// <summary>Triangles in the space of whatever node shows them.</summary>
public sealed class Mesh(Vector3[] points, Vector2[] uvs, ushort[] triangles) : EngineObject
{
    /// <summary>One unit wide and high, around its middle.</summary>
    public static readonly Mesh Square = new(
        [new(-0.5f, -0.5f, 0), new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), new(0.5f, -0.5f, 0)],
        [Vector2.Zero, Vector2.UnitY, Vector2.One, Vector2.UnitX],
        [0, 1, 2, 0, 2, 3]);

    /// <summary>Whoever moves them calls <see cref="MarkChanged"/>.</summary>
    public Vector3[] Points => points;

    public Vector2[] Uvs => uvs;

    public ushort[] Triangles => triangles;

    internal int Version { get; private set; }

    public void MarkChanged() => Version++;
}
