namespace Engine;

/// <summary>A part of the drawing on a grid of points, each held by one bone or by several.</summary>
public sealed class SlotPicture
{
    internal SlotPicture(Vector2[] uvs, ushort[] triangles, Hold[] holds, int[] holdEnds) =>
        (Uvs, Triangles, Holds, HoldEnds) = (uvs, triangles, holds, holdEnds);

    internal Vector2[] Uvs { get; }

    internal ushort[] Triangles { get; }

    /// <summary>For each point those who hold it, one after another.</summary>
    internal Hold[] Holds { get; }

    /// <summary>Where each point's holds end.</summary>
    internal int[] HoldEnds { get; }
}

/// <summary>How a bone holds a point: the point as the bone sees it, multiplied by the bone's share, and the share.</summary>
readonly record struct Hold(int Bone, Vector2 Point, float Share);
