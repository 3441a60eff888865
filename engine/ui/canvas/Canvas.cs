namespace Engine;

/// <summary>
/// The ground of a user interface: 480 units wide, as high as the screen's shape asks for, right before its camera.
/// A canvas inside another one can be hidden and refuse touches apart, and take an order of its own.
/// </summary>
public sealed class Canvas : Surround
{
    public const float Width = 480;

    int? order;
    Vector2 pixels = new(Width);
    (Vector3, Quaternion, Vector3) hung;
    int hungVersion;

    public Canvas() => Content = new CanvasContent(this);

    /// <summary>Place in the one order that canvases, sprites, meshes, particles and skeletons share; without one, the outer canvas's.</summary>
    [Setting]
    public int? Order
    {
        get => order;
        set
        {
            if (order == value)
                return;
            order = value;
            if (Node.IsLive)
                Live.Stage.Interface.NoteChange();
        }
    }

    /// <summary>The order that counts, wherever it comes from. Setting it gives the canvas an order of its own.</summary>
    public int SortingOrder
    {
        get => order ?? Outer?.SortingOrder ?? 0;
        set => Order = value;
    }

    /// <summary>A camera of its own in place of the one that all share.</summary>
    [Setting]
    public Camera? Camera { get; set; }

    /// <summary>Whether touches reach the graphics that have this as their nearest canvas.</summary>
    [Setting]
    public bool TakesTouches { get; set; } = true;

    /// <summary>How far it hangs before a camera that sees in perspective.</summary>
    [Setting]
    public float Distance { get; set; } = 100;

    /// <summary>Pixels of the window that one canvas unit takes.</summary>
    public float PixelsPerUnit => Ground.pixels.X / Width;

    /// <summary>The canvas around this one; none for those that hang right before a camera.</summary>
    public Canvas? Outer => Node.Parent?.GetUpward<Canvas>();

    /// <summary>The camera that shows it.</summary>
    internal Camera? Viewer => Outer is { } outer ? outer.Viewer : Camera == null ? Live.Stage.Interface.Camera : Camera;

    internal CanvasContent Content { get; }

    internal Material Material => Live.Stage.Interface.Material;

    /// <summary>The canvas that a node belongs to.</summary>
    public static Canvas? Of(SceneNode node) => node.GetUpward<Canvas>();

    /// <summary>Where a screen point lies on the canvas, in the world.</summary>
    public Vector3 ToWorld(Vector2 screenPoint)
    {
        var rect = Ground.Node.AddRect();
        return Ground.Transform.ToWorld(new Vector3(rect.Min + screenPoint / Live.Stage.Screen.Size * rect.Size, 0));
    }

    /// <summary>The screen point at which a place in the world lies on the canvas.</summary>
    public Vector2 ToScreen(Vector3 world)
    {
        var (rect, place) = (Ground.Node.AddRect(), Ground.Transform.ToLocal(world));
        return (new Vector2(place.X, place.Y) - rect.Min) / rect.Size * Live.Stage.Screen.Size;
    }

    /// <summary>The step from a place in the world to the nearest whole pixel of the window.</summary>
    internal Vector3 StepToPixel(Vector3 world)
    {
        var (ground, place) = (Ground.Node.Rect!, Ground.Transform.ToLocal(world));
        var scale = Ground.pixels / ground.Size;
        var pixel = (new Vector2(place.X, place.Y) - ground.Min) * scale;
        var step = (new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y)) - pixel) / scale;
        return Vector3.TransformNormal(new Vector3(step, 0), Ground.Transform.LocalToWorld);
    }

    /// <summary>The outermost canvas.</summary>
    Canvas Ground => Outer?.Ground ?? this;

    /// <summary>Hangs an outermost canvas before its camera, so that it fills what the camera sees.</summary>
    internal void Hang()
    {
        if (Outer is not null)
            return;
        var (viewer, screen) = (Viewer, Live.Stage.Screen);
        var part = viewer == null ? Vector2.One : new Vector2(viewer.Viewport.Z, viewer.Viewport.W);
        var shape = part * (viewer == null ? screen.Size : viewer.PixelSize);
        pixels = part * (viewer?.ColorTarget == null ? screen.Pixels : viewer.PixelSize);
        Node.AddRect().Extent = new Vector2(Width, Width * shape.Y / shape.X);
        if (viewer != null)
            HangBefore(viewer);
    }

    void HangBefore(Camera viewer)
    {
        // A flat camera shows everything alike, so windows may stand far before and behind the canvas.
        var depth = viewer.FlatWidth > 0 ? (viewer.Near + viewer.Far) / 2 : Distance;
        var place = (
            viewer.Transform.Position + Vector3.Transform(Vector3.UnitZ, viewer.Transform.Rotation) * depth,
            viewer.Transform.Rotation,
            new Vector3(viewer.WidthAt(depth) / Width));
        if (place == hung && Transform.Version == hungVersion)
            return;
        Transform.Invalidate();
        Transform.WriteWorld(place);
        Transform.Resolve();
        (hung, hungVersion) = (place, Transform.Version);
    }

    protected internal override void OnCreated()
    {
        Live.Stage.Interface.Add(this);
        Hang();
    }

    protected internal override void OnDestroyed() => Live.Stage.Interface.Remove(this);
}
