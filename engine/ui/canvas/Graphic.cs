namespace Engine;

/// <summary>Something drawn in a canvas: it fills triangles once, and they are kept until it changes.</summary>
public abstract class Graphic : Component, IVisible
{
    const float LetterRoom = 60;

    readonly UiMesh mesh = new();
    readonly PlacedMesh placed = new();
    PlacedMesh? placedLight;
    Color color = Color.White;
    Color tint = Color.White;
    float light;
    Material? material;
    bool isStale = true;
    Vector2 builtSize;
    UiScope? placedIn;
    int placedVersion;
    int scopeVersion;
    bool isAway;

    [Setting]
    public Color Color
    {
        get => color;
        set => Change(ref color, value);
    }

    /// <summary>A material of its own, for effects; without one the canvas has one for all.</summary>
    [Setting]
    public Material? Material
    {
        get => material;
        set => Change(ref material, value);
    }

    /// <summary>Whether a touch can hit this, whatever its alpha.</summary>
    [Setting]
    public bool TakesTouches { get; set; } = true;

    /// <summary>A second colour that controls multiply the first with, so that they don't overwrite it.</summary>
    internal Color Tint
    {
        get => tint;
        set => Change(ref tint, value);
    }

    /// <summary>The share of its own colours that is added to it; 0 for none.</summary>
    internal float Light
    {
        get => light;
        set => Change(ref light, value);
    }

    /// <summary>Fills the mesh anew before the next picture.</summary>
    public void MarkStale() => isStale = true;

    /// <summary>Fills the triangles; the corners of the node's rectangle, like everything in the mesh, count from its pivot.</summary>
    protected abstract void Build(UiMesh mesh, Vector2 min, Vector2 max);

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        isStale = true;
    }

    /// <summary>Puts the graphic into a camera's list, behind what was added before.</summary>
    internal void Draw(DrawList list, SortKey key, UiScope scope)
    {
        var toWorld = Transform.LocalToWorld;
        var hasMoved = placedVersion != Transform.Version;
        if (hasMoved || !isAway && (isStale || !IsAtRest) || scopeVersion != scope.Version || !ReferenceEquals(placedIn, scope))
        {
            toWorld.Translation += FitToPixels(scope.Canvas, hasMoved && placedIn is not null);
            Place(toWorld, scope);
        }
        placed.Draw(list, key, material ?? scope.Canvas.Material, mesh);
        if (light > 0)
            placedLight?.Draw(list, key, material ?? scope.Canvas.Material, mesh);
    }

    /// <summary>For letters, which are sharp only on whole pixels: the step to the next one. What is moving glides instead.</summary>
    internal virtual Vector3 FitToPixels(Canvas canvas, bool isMoving) => Vector3.Zero;

    /// <summary>False while the graphic wants to be placed again in the next frame, though nothing has changed.</summary>
    internal virtual bool IsAtRest => true;

    /// <summary>Whether a point on the canvas lies over the node's rectangle.</summary>
    internal bool Covers(Vector3 worldPoint)
    {
        var scale = Transform.WorldScale;
        return scale.X != 0 && scale.Y != 0 && Node.Rect!.Contains(Transform.ToLocal(worldPoint));
    }

    void Place(in Matrix4x4 toWorld, UiScope scope)
    {
        var rect = Node.Rect!;
        // Letters may stand over their rectangle.
        var room = Vector2.Max(rect.Size, new Vector2(LetterRoom));
        isAway = placed.HidesOutside(rect.Min - room, rect.Max + room, toWorld, scope);
        (placedIn, placedVersion, scopeVersion) = (scope, Transform.Version, scope.Version);
        if (isAway)
            return;
        if (isStale || builtSize != rect.Size)
            Rebuild(rect);
        placed.Place(mesh, toWorld, scope, tint);
        if (light > 0)
            (placedLight ??= new PlacedMesh()).Place(mesh, toWorld, scope, new Color(light, light, light) * tint, isLight: true);
    }

    void Rebuild(UiRect rect)
    {
        isStale = false;
        builtSize = rect.Size;
        mesh.Clear();
        Build(mesh, rect.Min, rect.Max);
        foreach (var component in Node.Components)
            if (component is MeshEffect { IsAwake: true } effect)
                effect.Change(mesh.Face, rect.Min, rect.Max);
    }

    protected internal override void OnCreated()
    {
        Node.AddRect();
    }

    protected internal override void OnEnabled() => Live.Stage.Interface.NoteChange();

    protected internal override void OnDisabled() => Live.Stage.Interface.NoteChange();
}
