namespace Engine;

/// <summary>
/// The part of a picture that a hand turning around a point has swept over. Angles are quarter turns, clockwise from
/// upright, in the picture stretched to a square.
/// </summary>
static class SweptShape
{
    static readonly Vector2[] Corners = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];

    public static void Add(UiMesh mesh, Image image, Vector2 min, Vector2 max)
    {
        var (texture, uvMin, uvMax) = image.Picture;
        var (hub, start, range) = Hand(image.Fill, (int)image.Origin);
        var way = range * image.Amount;
        Span<Vector2> shape = stackalloc Vector2[7];
        var count = Sweep(hub, image.IsClockwise ? start : start + range - way, way, shape);
        Span<UiVertex> corners = stackalloc UiVertex[count];
        for (var i = 0; i < count; i++)
            corners[i] = new UiVertex(min + (max - min) * shape[i], uvMin + (uvMax - uvMin) * shape[i], image.Color);
        mesh.AddPolygon(texture, corners);
    }

    /// <summary>The point that the hand turns around, where it starts and how far it can go.</summary>
    static (Vector2 Hub, float Start, float Range) Hand(FillMethod method, int side) => method switch
    {
        FillMethod.Quarter => (Corners[side], side, 1),
        FillMethod.Half => ((Corners[side] + Corners[(side + 1) % 4]) / 2, side, 2),
        _ => (new Vector2(0.5f), side + 3, 4),
    };

    /// <summary>Writes the hub, then the square's edge between both hands; returns how many corners that makes.</summary>
    static int Sweep(Vector2 hub, float start, float way, Span<Vector2> shape)
    {
        Span<float> turns = stackalloc float[4];
        Span<Vector2> passed = stackalloc Vector2[4];
        for (var i = 0; i < 4; i++)
        {
            var arm = Corners[i] - hub;
            passed[i] = Corners[i];
            turns[i] = arm == Vector2.Zero ? float.MaxValue : (MathF.Atan2(arm.X, arm.Y) / (MathF.PI / 2) - start + 12) % 4;
        }
        turns.Sort(passed);

        var count = 0;
        shape[count++] = hub;
        shape[count++] = EdgeAt(hub, start);
        for (var i = 0; i < 4; i++)
            if (turns[i] > 0.0001f && turns[i] < way - 0.0001f)
                shape[count++] = passed[i];
        shape[count++] = EdgeAt(hub, start + way);
        return count;
    }

    static Vector2 EdgeAt(Vector2 hub, float turn)
    {
        var (x, y) = MathF.SinCos(turn * MathF.PI / 2);
        var reachX = MathF.Abs(x) < 1e-5f ? float.MaxValue : (x > 0 ? 1 - hub.X : hub.X) / MathF.Abs(x);
        var reachY = MathF.Abs(y) < 1e-5f ? float.MaxValue : (y > 0 ? 1 - hub.Y : hub.Y) / MathF.Abs(y);
        return hub + new Vector2(x, y) * Math.Min(reachX, reachY);
    }
}
