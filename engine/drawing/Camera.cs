namespace Engine;

/// <summary>What a camera wipes out before it draws.</summary>
public enum ClearMode
{
    /// <summary>Everything: the picture gets the background colour.</summary>
    Color,
    Depth,
    Nothing,
}

/// <summary>
/// Looks at the world along its z axis and draws what it sees into its target, or onto the screen. Its points are
/// pixels of that target, counted from the lower left. It converts points also while it is off.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Cameras draw in this order.</summary>
    [Setting]
    public int Order { get; set; }

    /// <summary>The layers that it sees.</summary>
    [Setting]
    public LayerMask Mask { get; set; } = LayerMask.All;

    [Setting]
    public ClearMode Clear { get; set; }

    [Setting]
    public Color Background { get; set; } = Color.Black;

    /// <summary>Without perspective: how much of the world fits into its width. 0: it sees in perspective.</summary>
    [Setting]
    public float FlatWidth { get; set; }

    /// <summary>With perspective: the angle from the lower to the upper edge, in degrees.</summary>
    [Setting]
    public float FieldOfView { get; set; } = 60;

    /// <summary>Nothing nearer is drawn.</summary>
    [Setting]
    public float Near { get; set; } = 0.3f;

    [Setting]
    public float Far { get; set; } = 1000;

    /// <summary>The part of the target that it fills: lower left corner and size, as shares.</summary>
    [Setting]
    public Vector4 Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>Where the picture goes; none is the screen.</summary>
    [Setting]
    public RenderTarget? ColorTarget { get; set; }

    /// <summary>Where distances go, for cameras that share them; none is the camera's own.</summary>
    [Setting]
    public RenderTarget? DepthTarget { get; set; }

    /// <summary>Draws everything with this shader in place of its own.</summary>
    [Setting]
    public Shader? ReplacementShader { get; set; }

    /// <summary>The finished picture goes once more through this material.</summary>
    [Setting]
    public Material? AfterDrawing { get; set; }

    /// <summary>The camera has drawn; what it drew can be taken on from here.</summary>
    public event Action? Drawn;

    /// <summary>Everything that it sees; keeps its memory from one picture to the next.</summary>
    internal DrawList List => field ??= new DrawList();

    /// <summary>Width and height of the target, in the points that this camera counts in.</summary>
    public Vector2 PixelSize => ColorTarget is { IsDestroyed: false } target ? new Vector2(target.Width, target.Height) : Live.Stage.Screen.Size;

    /// <summary>Takes the world to the camera's own space.</summary>
    public Matrix4x4 View
    {
        get
        {
            var place = Matrix4x4.CreateFromQuaternion(Transform.Rotation);
            place.Translation = Transform.Position;
            return Matrix4x4.Invert(place, out var view) ? view : Matrix4x4.Identity;
        }
    }

    public Matrix4x4 Projection
    {
        get
        {
            var shape = PixelSize * new Vector2(Viewport.Z, Viewport.W);
            var aspect = shape.Y == 0 ? 1 : shape.X / shape.Y;
            return FlatWidth > 0
                ? Matrix4x4.CreateOrthographicLeftHanded(FlatWidth, FlatWidth / aspect, Near, Far)
                : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * MathF.PI / 180, aspect, Near, Far);
        }
    }

    /// <summary>How much of the world fits into the picture's width at a distance.</summary>
    public float WidthAt(float distance) => 2 * (FlatWidth > 0 ? 1 : distance) / Projection.M11;

    /// <summary>How far a point lies in front of the camera, along its line of sight.</summary>
    public float DepthOf(Vector3 point) => Vector3.Dot(point - Transform.Position, Vector3.Transform(Vector3.UnitZ, Transform.Rotation));

    /// <summary>Where a point of the world appears, as shares of the viewport, with its distance in z.</summary>
    public Vector3 ToViewport(Vector3 world)
    {
        var seen = Vector4.Transform(new Vector4(world, 1), View * Projection);
        return new Vector3((seen.X / seen.W + 1) / 2, (seen.Y / seen.W + 1) / 2, DepthOf(world));
    }

    /// <summary>Where a point of the world appears, in pixels of the target, with its distance in z.</summary>
    public Vector3 ToPoint(Vector3 world)
    {
        var seen = ToViewport(world);
        var (corner, size) = (new Vector2(Viewport.X, Viewport.Y), new Vector2(Viewport.Z, Viewport.W));
        return new Vector3((corner + new Vector2(seen.X, seen.Y) * size) * PixelSize, seen.Z);
    }

    /// <summary>Where a point of the world appears on the screen, in its points, however large the camera's own picture is.</summary>
    public Vector2 ToScreen(Vector3 world)
    {
        var point = ToPoint(world);
        return new Vector2(point.X, point.Y) * Live.Stage.Screen.Size / PixelSize;
    }

    /// <summary>The point of the target that lies at a point of the screen.</summary>
    public Vector2 FromScreen(Vector2 screenPoint) => screenPoint * PixelSize / Live.Stage.Screen.Size;

    /// <summary>The place in the world that appears at a point of the target, at the distance in z.</summary>
    public Vector3 ToWorld(Vector3 point)
    {
        var (corner, size) = (new Vector2(Viewport.X, Viewport.Y), new Vector2(Viewport.Z, Viewport.W));
        var share = (new Vector2(point.X, point.Y) / PixelSize - corner) / size * 2 - Vector2.One;
        var projection = Projection;
        var reach = FlatWidth > 0 ? 1 : point.Z;
        var seen = new Vector3(share.X * reach / projection.M11, share.Y * reach / projection.M22, point.Z);
        return Transform.Position + Vector3.Transform(seen, Transform.Rotation);
    }

    /// <summary>Start and direction of the line of sight through a point of the target.</summary>
    public (Vector3 From, Vector3 Way) RayAt(Vector2 point)
    {
        var from = ToWorld(new Vector3(point, Near));
        return (from, Vector3.Normalize(ToWorld(new Vector3(point, Near + 1)) - from));
    }

    /// <summary>The node whose <see cref="PickArea"/> is met first at a point of the target.</summary>
    public SceneNode? Pick(Vector2 point)
    {
        var (from, way) = RayAt(point);
        return PickArea.Find(from, way);
    }

    internal void NotifyDrawn() => Guard.RunAll(Drawn);

    protected internal override void OnCreated() => Live.Stage.Cameras.Add(this);

    protected internal override void OnDestroyed() => Live.Stage.Cameras.Remove(this);
}
