namespace Engine;

/// <summary>Shows a surface in the world. Its corners are placed anew only when something has changed.</summary>
public abstract class SurfaceRenderer : Renderer
{
    Vertex[] corners = [];
    Texture? other;
    (Surface Surface, int MeshVersion, Color Color, int Place) placedFor;

    /// <summary>Multiplies the material's colours, for this renderer alone.</summary>
    [Setting]
    public Color Color { get; set; } = Color.White;

    /// <summary>
    /// The whole picture of which it shows a part. Another one that is laid out alike can take its place, for example one in
    /// other colours.
    /// </summary>
    public Texture? Picture
    {
        get => other ?? Source;
        set => other = value;
    }

    /// <summary>The box around it in the world; without a surface it is a point.</summary>
    public Bounds Bounds
    {
        get
        {
            if (Shown is not { } surface)
                return new Bounds(Transform.Position, Transform.Position);
            Place(surface);
            var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
            foreach (ref readonly var corner in corners.AsSpan())
                (min, max) = (Vector3.Min(min, corner.Position), Vector3.Max(max, corner.Position));
            return new Bounds(min, max);
        }
    }

    protected abstract Surface? Shown { get; }

    private protected virtual Texture? Source => Shown?.Texture;

    public override void Draw(DrawList list, Camera camera)
    {
        if (Shown is not { } surface)
            return;
        Place(surface);
        list.Add(KeyFor(camera), SharedMaterial!, other ?? surface.Texture, corners, surface.Mesh.Triangles);
    }

    void Place(in Surface surface)
    {
        var now = (surface, surface.Mesh.Version, Color, Transform.Version);
        if (now.Equals(placedFor))
            return;
        placedFor = now;
        var (points, uvs) = (surface.Mesh.Points, surface.Mesh.Uvs);
        if (corners.Length != points.Length)
            corners = new Vertex[points.Length];
        var stretched = Matrix4x4.CreateScale(surface.Stretch.Z, surface.Stretch.W, 1);
        stretched.Translation = new Vector3(surface.Stretch.X, surface.Stretch.Y, 0);
        var toWorld = stretched * Transform.LocalToWorld;
        var (cell, cellSize) = (new Vector2(surface.Cell.X, surface.Cell.Y), new Vector2(surface.Cell.Z, surface.Cell.W));
        var color = Vertex.Pack(Color);
        for (var i = 0; i < points.Length; i++)
            corners[i] = new Vertex(Vector3.Transform(points[i], toWorld), cell + uvs[i] * cellSize, color);
    }
}
