namespace Game.UI;

/// <summary>Breaks what is on the screen into pieces of glass. They lie where they were until they are let go; then they fly apart and fall.</summary>
public sealed class ShatteredScreenEffect : BaseBehaviour
{
    const string Layer = "PostEffect";
    const int Columns = 4, Rows = 5;

    /// <summary>Over everything else, the interface too.</summary>
    const int CameraOrder = 200;

    /// <summary>The screen is so wide in the pieces' own world; lengths and speeds below are in its units.</summary>
    const float Width = 5;

    const float Power = 4, Gravity = 9.8f, Spin = 240;

    /// <summary>Of game time: how long one sees that it is broken, and how long the pieces fall.</summary>
    const double BrokenSeconds = 0.2, FallSeconds = 3;

    readonly List<Piece> pieces = [];
    Texture? picture;
    bool isFlying;

    /// <summary>The pieces are there, and nobody has seen yet that the screen is broken.</summary>
    public bool IsStandby => pieces.Count > 0 && !isFlying;

    public static ShatteredScreenEffect Create() => new SceneNode(nameof(ShatteredScreenEffect)).AddComponent<ShatteredScreenEffect>();

    /// <summary>All of it, until the pieces have fallen.</summary>
    public static IEnumerator Play()
    {
        var effect = Create();
        yield return Delay.Until(() => effect.IsStandby);
        yield return Delay.Seconds(BrokenSeconds);
        effect.AddPower();
        yield return Delay.Until(() => effect == null);
    }

    /// <summary>Lets the pieces go. When they have fallen, the effect is gone.</summary>
    public void AddPower()
    {
        isFlying = true;
        foreach (var piece in pieces)
            (piece.Speed, piece.Turn) = (
                new Vector3(nsRandom.Range(-Power, Power), nsRandom.Range(0, Power), nsRandom.Range(-Power, Power)),
                new Vector3(nsRandom.Range(-Spin, Spin), nsRandom.Range(-Spin, Spin), nsRandom.Range(-Spin, Spin)));
        Node.Destroy(FallSeconds);
    }

    protected override void Start() => ScreenCapture.Run(this, Break);

    protected override void FrameStep()
    {
        if (!isFlying)
            return;
        var seconds = Live.Clock.Delta;
        foreach (var piece in pieces)
        {
            piece.Speed -= new Vector3(0, Gravity * seconds, 0);
            piece.Place.LocalPosition += piece.Speed * seconds;
            piece.Place.LocalAngles += piece.Turn * seconds;
        }
    }

    protected override void OnDestroyed()
    {
        if (picture != null)
            picture.Destroy();
    }

    void Break(Texture screen)
    {
        picture = screen;
        var camera = Node.AddComponent<Camera>();
        (camera.Order, camera.Clear, camera.Mask, camera.FlatWidth) = (CameraOrder, ClearMode.Depth, LayerMask.Of(Layer), Width);
        var points = CreateShatteredPoints();
        var corners = Triangulator.TriangulatePolygon(points);
        for (var i = 0; i < corners.Count; i += 3)
            pieces.Add(new Piece(CutOut([points[corners[i]], points[corners[i + 1]], points[corners[i + 2]]])));
    }

    /// <summary>Shares of the screen: its corners, points along its edges, and one somewhere in each cell.</summary>
    static List<Vector2> CreateShatteredPoints()
    {
        List<Vector2> points = [];
        for (var row = 0; row <= Rows; row++)
            for (var column = 0; column <= Columns; column++)
                if (row is 0 or Rows || column is 0 or Columns)
                    points.Add(new Vector2((float)column / Columns, (float)row / Rows));
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
                points.Add(new Vector2((column + nsRandom.Range(0.1f, 0.9f)) / Columns, (row + nsRandom.Range(0.1f, 0.9f)) / Rows));
        return points;
    }

    /// <summary>The piece shows its part of the picture, at its place.</summary>
    Transform CutOut(Vector2[] corners)
    {
        var shape = Live.Stage.Screen.Size;
        var size = new Vector2(Width, Width * shape.Y / shape.X);
        var middle = (corners[0] + corners[1] + corners[2]) / 3;
        var node = new SceneNode("ShatteredPart") { Layer = Layers.Number(Layer) };
        node.SetParent(Node, keepWorld: false);
        node.Transform.LocalPosition = new Vector3((middle - new Vector2(0.5f)) * size, 10);
        var glass = node.AddComponent<MeshRenderer>();
        glass.Mesh = new Mesh([.. corners.Select(corner => new Vector3((corner - middle) * size, 0))], corners, [0, 1, 2]);
        glass.Texture = picture;
        return node.Transform;
    }

    sealed class Piece(Transform place)
    {
        public Transform Place => place;

        public Vector3 Speed { get; set; }

        /// <summary>Degrees a second.</summary>
        public Vector3 Turn { get; set; }
    }
}
