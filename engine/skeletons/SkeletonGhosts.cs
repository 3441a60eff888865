namespace Engine;

/// <summary>Leaves copies of a moving skeleton behind it, which fade. The skeleton is the first one in the node's tree.</summary>
public sealed class SkeletonGhosts : Renderer
{
    public Color Color = new(1, 1, 1, 0.5f);

    /// <summary>Seconds from one copy to the next.</summary>
    public float Interval = 0.05f;

    /// <summary>Copies at the same time.</summary>
    public int Most = 10;

    /// <summary>How much of its strength a copy loses in a second; 2 lets it live for half a second.</summary>
    public float FadeSpeed = 2;

    readonly Queue<Ghost> ghosts = new();
    readonly Stack<Ghost> spare = new();
    SkeletonRenderer? source;
    float untilNext;

    protected internal override void LateStep()
    {
        foreach (var ghost in ghosts)
            ghost.Strength -= FadeSpeed * Live.Clock.Delta;
        untilNext -= Live.Clock.Delta;
        if (untilNext <= 0)
            Leave();
        while (ghosts.TryPeek(out var oldest) && (oldest.Strength <= 0 || ghosts.Count > Most))
            spare.Push(ghosts.Dequeue());
    }

    void Leave()
    {
        untilNext += Interval;
        if (source == null)
            source = Node.GetInTree<SkeletonRenderer>();
        if (source?.PlaceMesh() is { } mesh)
            ghosts.Enqueue((spare.TryPop(out var free) ? free : new Ghost()).Copy(mesh));
    }

    public override void Draw(DrawList list, Camera camera)
    {
        if (source == null || source!.SharedMaterial is not { } material)
            return;
        // Behind the skeleton itself, the oldest furthest away.
        var distance = camera.DepthOf(source.Transform.Position) + 0.01f * (ghosts.Count + 1);
        foreach (var ghost in ghosts)
        {
            distance -= 0.01f;
            ghost.Paint(Vertex.Pack(Color with { A = Color.A * ghost.Strength }));
            list.Add(SortKey.InWorld(source.SortingOrder, material.Queue, distance), material, source.Plan!.Texture, ghost.Vertices, ghost.Indices);
        }
    }

    sealed class Ghost
    {
        Vertex[] vertices = [];
        ushort[] indices = [];
        int vertexCount;
        int indexCount;

        public float Strength { get; set; }

        public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, vertexCount);

        public ReadOnlySpan<ushort> Indices => indices.AsSpan(0, indexCount);

        public Ghost Copy(SkeletonMesh mesh)
        {
            (Strength, vertexCount, indexCount) = (1, mesh.Vertices.Length, mesh.Indices.Length);
            if (vertices.Length < vertexCount)
                vertices = new Vertex[vertexCount];
            if (indices.Length < indexCount)
                indices = new ushort[indexCount];
            mesh.Vertices.CopyTo(vertices);
            mesh.Indices.CopyTo(indices);
            return this;
        }

        public void Paint(uint color)
        {
            for (var i = 0; i < vertexCount; i++)
                vertices[i].Color = color;
        }
    }
}
