/*
 * Turns a skeleton's pose into triangles in two stages. Arrange lays out what depends only on
 * skin, pictures and drawing order: the list of shown pictures, their UVs and indices. Refresh
 * then writes positions and colours through Place, and only if pose, place or tint differ from
 * last time. AddTo serves canvases: it shares the layout but works out its corners at each call.
 * Both get their points from PointOf, which blends the bones that hold a point.
 */
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The triangles of one skeleton, worked out anew when it has moved and somebody looks at it.</summary>
public sealed class SkeletonMesh
{
    readonly Skeleton skeleton;
    readonly SkeletonLook look;
    readonly List<(SlotPicture Picture, int Slot)> shown = [];
    Vertex[] vertices = [];
    ushort[] indices = [];
    UiVertex[] corners = [];
    int vertexCount;
    int indexCount;
    int poseVersion = -1;
    int placeVersion;
    Color tint;
    int skin = -1;

    internal SkeletonMesh(Skeleton skeleton)
    {
        this.skeleton = skeleton;
        look = new SkeletonLook(skeleton.Plan);
    }

    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, vertexCount);

    public ReadOnlySpan<ushort> Indices => indices.AsSpan(0, indexCount);

    /// <param name="place">What takes the skeleton's points to where they are drawn.</param>
    /// <param name="version">Another number whenever the place has changed.</param>
    public void Refresh(in Matrix4x4 place, int version)
    {
        // This has to come before the version test: Arrange sets poseVersion back to -1, so that a
        // new layout also gets new positions although the skeleton hasn't moved.
        if (skin != skeleton.Skin || !look.Equals(skeleton.Look))
            Arrange();
        if (poseVersion == skeleton.Version && placeVersion == version && tint == skeleton.Tint)
            return;
        (poseVersion, placeVersion, tint) = (skeleton.Version, version, skeleton.Tint);
        // The pictures are walked in the order in which Arrange laid them out, so positions meet
        // the UVs that are already there.
        var first = 0;
        foreach (var (picture, slot) in shown)
        {
            Place(picture, vertices.AsSpan(first), place, Vertex.Pack(skeleton.ColorOf(slot) * skeleton.Tint));
            first += picture.Uvs.Length;
        }
    }

    /// <summary>Writes what stays the same until a slot shows another picture.</summary>
    void Arrange()
    {
        look.CopyFrom(skeleton.Look);
        (skin, poseVersion) = (skeleton.Skin, -1);
        shown.Clear();
        (vertexCount, indexCount) = (0, 0);
        // Later slots land on top. A slot without a picture, or whose picture isn't found, takes
        // no room.
        foreach (var slot in look.Order)
            if (look.Pictures[slot] is { } name && skeleton.Find(slot, name) is { } picture)
            {
                shown.Add((picture, slot));
                vertexCount += picture.Uvs.Length;
                indexCount += picture.Triangles.Length;
            }
        // Buffers only grow; the counts cut off what is left over. The corners grow along, as
        // AddTo needs room for the largest picture.
        if (vertices.Length < vertexCount)
            (vertices, corners) = (new Vertex[vertexCount], new UiVertex[vertexCount]);
        if (indices.Length < indexCount)
            indices = new ushort[indexCount];
        var (vertex, index) = (0, 0);
        foreach (var (picture, _) in shown)
        {
            // A picture counts its points from 0. After one with four points, the next one's 0, 1,
            // 2 become 4, 5, 6. The UVs follow afterwards because they move the offset on.
            foreach (var corner in picture.Triangles)
                indices[index++] = (ushort)(vertex + corner);
            foreach (var uv in picture.Uvs)
                vertices[vertex++].Uv = uv;
        }
    }

    /// <summary>Adds the skeleton to a canvas's mesh, drawn in canvas units.</summary>
    public void AddTo(UiMesh mesh, Color color, float scale)
    {
        if (skin != skeleton.Skin || !look.Equals(skeleton.Look))
            Arrange();
        foreach (var (picture, slot) in shown)
        {
            var tone = skeleton.ColorOf(slot) * skeleton.Tint * color;
            var hold = 0;
            for (var i = 0; i < picture.Uvs.Length; i++)
                corners[i] = new UiVertex(PointOf(picture, i, ref hold) * scale, picture.Uvs[i], tone);
            mesh.AddTriangles(skeleton.Plan.Texture, corners.AsSpan(0, picture.Uvs.Length), picture.Triangles);
        }
    }

    void Place(SlotPicture picture, Span<Vertex> target, in Matrix4x4 place, uint color)
    {
        // The skeleton is flat, so the third row of the matrix plays no part.
        var right = new Vector3(place.M11, place.M12, place.M13);
        var up = new Vector3(place.M21, place.M22, place.M23);
        var origin = place.Translation;
        var hold = 0;
        for (var i = 0; i < picture.Uvs.Length; i++)
        {
            var point = PointOf(picture, i, ref hold);
            target[i].Position = origin + right * point.X + up * point.Y;
            target[i].Color = color;
        }
    }

    /// <summary>Where a point of a picture is now; points are asked for in their order.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    Vector2 PointOf(SlotPicture picture, int index, ref int hold)
    {
        // Holds carry their point already multiplied by the share, so only the bone's translation
        // still needs it. The cursor isn't set back between points: with ends 1 and 3, point 0
        // takes hold 0 and point 1 takes holds 1 and 2.
        var (x, y) = (0f, 0f);
        for (var end = picture.HoldEnds[index]; hold < end; hold++)
        {
            ref readonly var by = ref picture.Holds[hold];
            ref readonly var bone = ref skeleton.PlaceOf(by.Bone);
            x += by.Point.X * bone.M11 + by.Point.Y * bone.M21 + by.Share * bone.M31;
            y += by.Point.X * bone.M12 + by.Point.Y * bone.M22 + by.Share * bone.M32;
        }
        return new Vector2(x, y);
    }
}
