/*
 * Builds a closed wall of 96 upright quads once, then rewrites its triangles in each LateStep so
 * that only quads whose inner side faces the camera are drawn. Feet, mesh points and triangles
 * share one numbering, which must stay in step.
 */
namespace Game.Battle.Scene;

/// <summary>
/// The view around a battlefield, on the inside of a ring that stands on the ground. What of it lies between the camera
/// and the field isn't drawn. Behind the board the ring is nearer than in front, where the camera stands.
/// </summary>
public sealed class Horizon : Component
{
    const int Parts = 96;
    const float Aside = 8.2f, Behind = 4.7f, Before = 10, Height = 11.9f;

    static readonly ushort[] Corners = [0, 1, 3, 0, 3, 2];

    /// <summary>
    /// Starts in front at z = -10 and runs clockwise seen from above. The last foot repeats the
    /// first, so that the picture's right edge has points of its own.
    /// </summary>
    readonly Vector3[] feet = [.. Enumerable.Range(0, Parts + 1).Select(i => Foot(-MathF.PI / 2 - i * MathF.Tau / Parts))];
    Mesh ring = null!;

    [Setting]
    public Texture Picture { get; set; } = Texture.White;

    [Setting]
    public Color Light { get; set; } = Color.White;

    protected override void OnCreated()
    {
        ring = MakeRing();
        var renderer = Node.AddComponent<MeshRenderer>();
        (renderer.Mesh, renderer.Texture, renderer.Color, renderer.SortingOrder) = (ring, Picture, Light, SortingOrderList.MAP_BG + 1);
    }

    protected override void LateStep()
    {
        if (Live.Find(nameof(MainCamera)) is not { } camera)
            return;
        var eye = Transform.ToLocal(camera.Transform.Position);
        for (var part = 0; part < Parts; part++)
        {
            var (from, to) = (feet[part], feet[part + 1]);
            // True when the eye lies on the ring's inner side of this quad. For part 0, from (0,
            // -10) to about (-0.54, -9.98), an eye at (0, 0) gives -5.4 < 0, drawn; one at (0,
            // -12) gives 1.07 < 0, left out as triangles of no area.
            var isInside = (to.X - from.X) * (eye.Z - from.Z) < (to.Z - from.Z) * (eye.X - from.X);
            for (var corner = 0; corner < Corners.Length; corner++)
                ring.Triangles[part * Corners.Length + corner] = (ushort)(isInside ? part * 2 + Corners[corner] : 0);
        }
    }

    static Vector3 Foot(float angle)
    {
        var (z, x) = MathF.SinCos(angle);
        return new Vector3(x * Aside, 0, z * (z > 0 ? Behind : Before));
    }

    Mesh MakeRing()
    {
        var lengths = new float[Parts + 1];
        for (var i = 1; i <= Parts; i++)
            lengths[i] = lengths[i - 1] + Vector3.Distance(feet[i - 1], feet[i]);
        var (points, uvs) = (new Vector3[(Parts + 1) * 2], new Vector2[(Parts + 1) * 2]);
        for (var i = 0; i <= Parts; i++)
        {
            // Measured by length, not by angle, so the picture keeps an even width although the
            // ring's halves differ in depth.
            var along = lengths[i] / lengths[Parts];
            (points[i * 2], points[i * 2 + 1]) = (feet[i], feet[i] + Vector3.UnitY * Height);
            (uvs[i * 2], uvs[i * 2 + 1]) = (new Vector2(along, 0), new Vector2(along, 1));
        }
        return new Mesh(points, uvs, new ushort[Parts * Corners.Length]);
    }
}
