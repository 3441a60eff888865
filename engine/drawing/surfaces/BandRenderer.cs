namespace Engine;

/// <summary>A band round the node's upright axis with a strip's picture on it: a ring on the ground, a wall, a funnel or a tunnel.</summary>
public sealed class BandRenderer : StripRenderer
{
    const int StepsPerRound = 48;

    static readonly Vector4 Unstretched = new(0, 0, 1, 1);

    Mesh? mesh;
    (Vector2 Lower, Vector2 Upper, Vector2 Arc, int Repeats) shape;

    /// <summary>Radius and height of the round on which the picture's lower edge lies.</summary>
    [Setting]
    public Vector2 Lower { get; set; } = new(0.5f, 0);

    [Setting]
    public Vector2 Upper { get; set; } = new(1, 0);

    /// <summary>Where the band begins and ends, as shares of a whole round from the node's right by way of its back.</summary>
    [Setting]
    public Vector2 Arc { get; set; } = new(0, 1);

    /// <summary>How often the picture stands side by side along the band.</summary>
    [Setting]
    public int Repeats { get; set; } = 8;

    private protected override Surface Lay(Texture texture, Vector4 cell)
    {
        if (mesh is null || shape.Repeats != Repeats)
            mesh = Make(Repeats);
        if (shape != (Lower, Upper, Arc, Repeats))
        {
            shape = (Lower, Upper, Arc, Repeats);
            Place(mesh);
        }
        return new Surface(mesh, texture, cell, Unstretched);
    }

    /// <summary>Neighbouring pictures share no points, as each begins at its own left edge again.</summary>
    static Mesh Make(int repeats)
    {
        var steps = Math.Max(1, StepsPerRound / repeats);
        var uvs = new Vector2[repeats * (steps + 1) * 2];
        var triangles = new ushort[repeats * steps * 6];
        for (var i = 0; i < uvs.Length; i++)
            uvs[i] = new Vector2(i / 2 % (steps + 1) / (float)steps, i % 2);
        for (var i = 0; i < repeats * steps; i++)
        {
            var first = (i + i / steps) * 2;
            ReadOnlySpan<int> corners = [first, first + 1, first + 3, first, first + 3, first + 2];
            for (var k = 0; k < corners.Length; k++)
                triangles[i * 6 + k] = (ushort)corners[k];
        }
        return new Mesh(new Vector3[uvs.Length], uvs, triangles);
    }

    void Place(Mesh band)
    {
        var perPicture = band.Points.Length / Repeats;
        for (var i = 0; i < band.Points.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(float.Lerp(Arc.X, Arc.Y, (i / perPicture + band.Uvs[i].X) / Repeats) * MathF.Tau);
            var edge = i % 2 == 0 ? Lower : Upper;
            band.Points[i] = new Vector3(cos * edge.X, edge.Y, sin * edge.X);
        }
        band.MarkChanged();
    }
}
