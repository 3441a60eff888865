namespace Game.Battle.Scene;

/// <summary>
/// Lets the player see past what stands around a field. What comes between the camera and somebody becomes see-through,
/// what stands right before the camera goes, and what is out of the picture isn't drawn.
/// </summary>
public sealed class Scenery : Component
{
    /// <summary>Nearer than this share of the way to what the camera looks at, a thing only blocks the view.</summary>
    const float TooNear = 0.62f;

    const float SeeThrough = 0.3f, FadesPerSecond = 6, PixelsPerUnit = 100;

    /// <summary>A figure with the room around it, in tile sizes.</summary>
    static readonly Vector4 Figure = new(-0.5f, 0, 0.5f, 1.3f);

    readonly List<Thing> things = [];

    BattleUnits units = null!;

    public static void Attach(SceneNode ground, BattleUnits units) => ground.AddComponent<Scenery>().units = units;

    protected override void OnCreated()
    {
        foreach (var picture in Node.GetAllInTree<SpriteRenderer>())
            if (picture.Node.Parent?.GetComponent<ObjectBillboard>() != null)
                things.Add(new Thing(picture));
    }

    protected override void LateStep()
    {
        if (Live.Find(nameof(MainCamera)) is not { } node || node.GetComponent<MainCamera>() is not { getPivotObject: { } pivot } eye)
            return;
        var view = new View(eye.getCamera);
        var looked = view.DepthOf(pivot.Transform.Position);
        var step = FadesPerSecond * Live.Clock.UnscaledDelta;
        foreach (var thing in things)
        {
            var (rect, depth) = view.Frame(thing.Place.Position, thing.Extent);
            var wanted = depth < looked * TooNear ? 0 : HidesSomebody(view, rect, depth) ? SeeThrough : 1;
            thing.Alpha += Math.Clamp(wanted - thing.Alpha, -step, step);
            thing.Picture.Color = thing.Light.WithAlpha(thing.Alpha);
            thing.Picture.Enabled = thing.Alpha > 0 && depth > 0 && Overlap(rect, new Vector4(0, 0, 1, 1));
        }
    }

    bool HidesSomebody(in View view, Vector4 rect, float depth)
    {
        foreach (var figure in units.All)
        {
            if (!figure.Node.ActiveInHierarchy)
                continue;
            var (seen, distance) = view.Frame(figure.Transform.Position, Figure);
            if (depth < distance && Overlap(rect, seen))
                return true;
        }
        return false;
    }

    static bool Overlap(Vector4 a, Vector4 b) => a.X < b.Z && b.X < a.Z && a.Y < b.W && b.Y < a.W;

    sealed class Thing(SpriteRenderer picture)
    {
        public SpriteRenderer Picture => picture;

        public Transform Place { get; } = picture.Node.Parent!.Transform;

        /// <summary>Left, lower, right and upper edge, seen from its place.</summary>
        public Vector4 Extent { get; } = Measure(picture);

        /// <summary>By day white; at night what doesn't shine is blue.</summary>
        public Color Light { get; } = picture.Color;

        public float Alpha { get; set; } = 1;

        static Vector4 Measure(SpriteRenderer picture)
        {
            var corner = picture.Transform.LocalPosition;
            var size = (picture.Sprite?.Size ?? Vector2.Zero) / PixelsPerUnit * new Vector2(picture.Transform.LocalScale.X, picture.Transform.LocalScale.Y);
            return new(Math.Min(corner.X, corner.X + size.X), corner.Y, Math.Max(corner.X, corner.X + size.X), corner.Y + size.Y);
        }
    }

    /// <summary>The camera of this frame, worked out once.</summary>
    readonly struct View(Camera camera)
    {
        readonly Matrix4x4 view = camera.View;
        readonly Matrix4x4 projection = camera.Projection;

        public float DepthOf(Vector3 point) => Vector3.Transform(point, view).Z;

        /// <summary>Where something appears that is turned to the camera, as shares of the picture, and how far away it is.</summary>
        public (Vector4 Rect, float Depth) Frame(Vector3 place, Vector4 extent)
        {
            var seen = Vector3.Transform(place, view);
            var (x, y) = (projection.M11 / seen.Z / 2, projection.M22 / seen.Z / 2);
            return (new((seen.X + extent.X) * x + 0.5f, (seen.Y + extent.Y) * y + 0.5f, (seen.X + extent.Z) * x + 0.5f, (seen.Y + extent.W) * y + 0.5f), seen.Z);
        }
    }
}
