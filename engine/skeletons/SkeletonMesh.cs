namespace Engine;

/// <summary>The triangles of one skeleton, worked out anew when it has moved and somebody looks at it.</summary>
sealed class SkeletonMesh
{
    readonly Skeleton skeleton;
    readonly SkeletonLook look;
    readonly List<(SlotPicture Picture, int Slot)> shown = [];
    Vertex[] vertices = [];
    ushort[] indices = [];
    int vertexCount;
    int indexCount;
    int poseVersion = -1;
    int placeVersion;
    Color tint;
    int skin = -1;

    public SkeletonMesh(Skeleton skeleton)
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
        if (skin != skeleton.Skin || !look.Equals(skeleton.Look))
            Arrange();
        if (poseVersion == skeleton.Version && placeVersion == version && tint == skeleton.Tint)
            return;
        (poseVersion, placeVersion, tint) = (skeleton.Version, version, skeleton.Tint);
        var first = 0;
        foreach (var (picture, slot) in shown)
        {
            Place(picture, vertices.AsSpan(first), place, ColorOf(slot));
            first += picture.Uvs.Length;
        }
    }

    /// <summary>Writes what stays the same until a slot shows another picture.</summary>
    void Arrange()
    {
        look.CopyFrom(skeleton.Look);
        (skin, poseVersion) = (skeleton.Skin, -1);
        shown.Clear();
        foreach (var slot in look.Order)
            if (look.Pictures[slot] is { } name && skeleton.Find(slot, name) is { } picture)
                shown.Add((picture, slot));
        (vertexCount, indexCount) = (shown.Sum(part => part.Picture.Uvs.Length), shown.Sum(part => part.Picture.Triangles.Length));
        if (vertices.Length < vertexCount)
            vertices = new Vertex[vertexCount];
        if (indices.Length < indexCount)
            indices = new ushort[indexCount];
        var (vertex, index) = (0, 0);
        foreach (var (picture, _) in shown)
        {
            foreach (var corner in picture.Triangles)
                indices[index++] = (ushort)(vertex + corner);
            foreach (var uv in picture.Uvs)
                vertices[vertex++].Uv = uv;
        }
    }

    void Place(SlotPicture picture, Span<Vertex> target, in Matrix4x4 place, uint color)
    {
        var right = new Vector3(place.M11, place.M12, place.M13);
        var up = new Vector3(place.M21, place.M22, place.M23);
        var origin = place.Translation;
        var holds = picture.Holds;
        var ends = picture.HoldEnds;
        var hold = 0;
        for (var i = 0; i < ends.Length; i++)
        {
            var (x, y) = (0f, 0f);
            for (; hold < ends[i]; hold++)
            {
                ref readonly var by = ref holds[hold];
                ref readonly var bone = ref skeleton.PlaceOf(by.Bone);
                x += by.Point.X * bone.M11 + by.Point.Y * bone.M21 + by.Share * bone.M31;
                y += by.Point.X * bone.M12 + by.Point.Y * bone.M22 + by.Share * bone.M32;
            }
            ref var vertex = ref target[i];
            vertex.Position = origin + right * x + up * y;
            vertex.Color = color;
        }
    }

    uint ColorOf(int slot)
    {
        var own = skeleton.ColorOf(slot);
        return Vertex.Pack(own * skeleton.Tint);
    }
}
