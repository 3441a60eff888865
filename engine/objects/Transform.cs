namespace Engine;

/// <summary>
/// Where a node stands. x points right, y up, z away from the viewer; angles are degrees. World values are worked out
/// when somebody asks for them.
/// </summary>
public sealed class Transform
{
    Vector3 position;
    Quaternion rotation = Quaternion.Identity;
    Vector3 scale = Vector3.One;
    Matrix4x4 world = Matrix4x4.Identity;
    Quaternion worldRotation = Quaternion.Identity;
    Vector3 worldScale = Vector3.One;
    bool isStale = true;

    internal Transform(SceneNode node) => Node = node;

    public SceneNode Node { get; }

    public UiRect? Rect { get; private set; }

    /// <summary>Place relative to the parent's pivot.</summary>
    public Vector3 LocalPosition
    {
        get
        {
            if (Rect is not null)
                Resolve();
            return position;
        }
        set
        {
            if (Rect is null)
                position = value;
            else
            {
                Resolve();
                Rect.Move(new Vector2(value.X - position.X, value.Y - position.Y));
                position.Z = value.Z;
            }
            Invalidate();
        }
    }

    public Quaternion LocalRotation
    {
        get => rotation;
        set
        {
            rotation = value;
            Invalidate();
        }
    }

    /// <summary>Turned about z first, then x, then y; read as 0 to 360.</summary>
    public Vector3 LocalAngles
    {
        get => Angles.FromRotation(rotation);
        set => LocalRotation = Angles.ToRotation(value);
    }

    public Vector3 LocalScale
    {
        get => scale;
        set
        {
            scale = value;
            Invalidate();
        }
    }

    public Vector3 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = Parent is null ? value : Vector3.Transform(value, Parent.WorldToLocal);
    }

    public Quaternion Rotation
    {
        get
        {
            Resolve();
            return worldRotation;
        }
        set
        {
            if (Parent is null)
                LocalRotation = value;
            else
                LocalRotation = Mirror(Quaternion.Conjugate(Parent.Rotation) * value, Parent.WorldScale);
        }
    }

    public Vector3 WorldAngles
    {
        get => Angles.FromRotation(Rotation);
        set => Rotation = Angles.ToRotation(value);
    }

    /// <summary>The scales of all parents and the own one multiplied, axis by axis.</summary>
    public Vector3 WorldScale
    {
        get
        {
            Resolve();
            return worldScale;
        }
    }

    /// <summary>Takes local points to the world.</summary>
    public Matrix4x4 LocalToWorld
    {
        get
        {
            Resolve();
            return world;
        }
    }

    public Matrix4x4 WorldToLocal => Matrix4x4.Invert(LocalToWorld, out var inverse) ? inverse : Matrix4x4.Identity;

    /// <summary>Grows whenever this place may have changed; for whoever keeps something worked out from it.</summary>
    public int Version { get; private set; }

    Transform? Parent => Node.Parent?.Transform;

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, LocalToWorld);

    public Vector3 ToLocal(Vector3 world) => Vector3.Transform(world, WorldToLocal);

    internal UiRect AddRect()
    {
        if (Rect is null)
        {
            Rect = new UiRect(this);
            Rect.Move(new Vector2(position.X, position.Y));
            Invalidate();
        }
        return Rect;
    }

    internal void CopyLocal(Transform other)
    {
        (position, rotation, scale) = (other.LocalPosition, other.rotation, other.scale);
        Invalidate();
    }

    /// <summary>Marks this place and all places below it as to be worked out anew.</summary>
    internal void Invalidate()
    {
        if (isStale)
            return;
        isStale = true;
        Version++;
        foreach (var child in Node.Children)
            child.Transform.Invalidate();
    }

    internal (Vector3 Position, Quaternion Rotation, Vector3 Scale) ReadWorld() => (Position, Rotation, WorldScale);

    internal void WriteWorld((Vector3 Position, Quaternion Rotation, Vector3 Scale) placement)
    {
        Invalidate();
        Rotation = placement.Rotation;
        var around = Parent?.WorldScale ?? Vector3.One;
        LocalScale = new Vector3(
            Divide(placement.Scale.X, around.X),
            Divide(placement.Scale.Y, around.Y),
            Divide(placement.Scale.Z, around.Z));
        Position = placement.Position;
    }

    /// <summary>Works out the place; parents first, since everything below follows them.</summary>
    internal void Resolve()
    {
        if (!isStale)
            return;
        var parent = Parent;
        parent?.Resolve();
        isStale = false;
        if (Rect is not null)
        {
            var place = Rect.Resolve(parent?.Rect);
            position = new Vector3(place, position.Z);
        }
        var local = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(rotation);
        local.Translation = position;
        if (parent is null)
        {
            world = local;
            worldRotation = rotation;
            worldScale = scale;
            return;
        }
        world = local * parent.world;
        worldRotation = parent.worldRotation * Mirror(rotation, parent.worldScale);
        worldScale = parent.worldScale * scale;
    }

    /// <summary>The same turn seen in a space whose axes are flipped where the scale is negative.</summary>
    static Quaternion Mirror(Quaternion turn, Vector3 scale)
    {
        var (x, y, z) = (Sign(scale.X), Sign(scale.Y), Sign(scale.Z));
        return new Quaternion(turn.X * y * z, turn.Y * x * z, turn.Z * x * y, turn.W);
    }

    static float Sign(float value) => value < 0 ? -1 : 1;

    static float Divide(float value, float by) => by == 0 ? 0 : value / by;
}
