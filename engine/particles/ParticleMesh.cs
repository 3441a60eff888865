/*
 * Builds four-cornered strips that face the camera and passes them to the draw list. Draw first
 * stores the camera's axes, which the strip builders read, then adds each particle's trail and
 * picture to one shared list of vertices. HandOver empties that list whenever 16-bit indices might
 * not reach the next particle's corners, and once more at the end.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Turns particles into pictures that face the camera.</summary>
sealed class ParticleMesh
{
    /// <summary>Corners that one particle with its trail takes at most.</summary>
    const int MostCorners = 4 * (ParticleCloud.TrailPoints + 1);

    /// <summary>Two triangles for every four corners.</summary>
    static readonly ushort[] Triangles =
        [.. Enumerable.Range(0, ushort.MaxValue / 4).SelectMany(four => new[] { 0, 1, 2, 0, 2, 3 }, (four, corner) => (ushort)(four * 4 + corner))];

    readonly List<Vertex> vertices = [];
    Vector3 right;
    Vector3 up;
    Vector3 away;

    public void Draw(DrawList list, Camera camera, ParticleSystem system, ParticleCloud cloud)
    {
        var turn = camera.Transform.Rotation;
        (right, up, away) = (Vector3.Transform(Vector3.UnitX, turn), Vector3.Transform(Vector3.UnitY, turn), Vector3.Transform(Vector3.UnitZ, turn));
        var key = system.KeyFor(camera);
        // Free particles are already in the world and were scaled at birth, so they get no matrix
        // and a scale of 1.
        var toWorld = system.IsBound ? system.Transform.LocalToWorld : Matrix4x4.Identity;
        var scale = system.IsBound ? MathF.Abs(system.Transform.WorldScale.Y) : 1;
        for (var i = 0; i < cloud.Count; i++)
        {
            ref readonly var particle = ref cloud.Living[i];
            var share = particle.Share;
            // With 4 frames, a share of 0.5 shows the one at index 2. The limit keeps a share of 1
            // from reading past the end.
            var frame = system.Frames[Math.Min((int)(share * system.Frames.Length), system.Frames.Length - 1)];
            var height = particle.Size * scale * (system.Sizes?.At(share).X ?? 1);
            var color = Vertex.Pack((system.Colors is { } colors ? (Color)colors.At(share) : Color.White) * system.StartColor);
            if (system.Trail > 0)
                AddTrail(cloud, i, toWorld, height, color, frame);
            AddPicture(particle, toWorld, height, color, frame, system);
            // Room for a whole particle must remain: 36 corners on top of at most 65496 make
            // 65532, just what Triangles covers.
            if (vertices.Count > ushort.MaxValue - MostCorners)
                HandOver(list, key, system);
        }
        HandOver(list, key, system);
    }

    void HandOver(DrawList list, SortKey key, ParticleSystem system)
    {
        // Indices start at 0 in every batch, so a front piece of the same table always fits: 8
        // corners take 12 indices. The span shows the list's own memory, which the next batch
        // overwrites.
        list.Add(key, system.SharedMaterial!, system.Frames[0].Texture, CollectionsMarshal.AsSpan(vertices), Triangles.AsSpan(0, vertices.Count / 4 * 6));
        vertices.Clear();
    }

    void AddPicture(in Particle particle, in Matrix4x4 toWorld, float height, uint color, Sprite frame, ParticleSystem system)
    {
        var place = Vector3.Transform(particle.Position, toWorld);
        // Worked out before the stretching, which therefore lengthens the picture without widening
        // it.
        var width = height * frame.Pixels.X / frame.Pixels.Y;
        var (sin, cos) = MathF.SinCos(particle.Angle * MathF.PI / 180);
        var along = up * cos - right * sin;
        if (system.Stretch != 0)
        {
            var way = Vector3.TransformNormal(particle.Velocity, toWorld);
            // Only motion across the view counts. A particle flying straight at the camera keeps
            // the direction from its Angle.
            var seen = new Vector2(Vector3.Dot(way, right), Vector3.Dot(way, up));
            if (seen != Vector2.Zero)
                along = Vector3.Normalize(right * seen.X + up * seen.Y);
            // A height of 1, a seen speed of 4 and a Stretch of 0.5 give 3. A negative LengthScale
            // makes the height negative, which swaps the picture's two ends.
            height = (height + seen.Length() * system.Stretch) * system.LengthScale;
        }
        var across = Vector3.Cross(along, away) * (width / 2);
        AddStrip(place - along * (height / 2), place + along * (height / 2), across, across, color, color, frame);
    }

    /// <summary>A band through the places where the particle was, narrower and fainter towards its end.</summary>
    void AddTrail(ParticleCloud cloud, int index, in Matrix4x4 toWorld, float width, uint color, Sprite frame)
    {
        var last = Vector3.Transform(cloud.Living[index].Position, toWorld);
        var points = cloud.TrailOf(index);
        for (var i = 0; i < points.Length; i++)
        {
            var next = Vector3.Transform(points[i], toWorld);
            var way = last - next;
            var seen = new Vector2(Vector3.Dot(way, right), Vector3.Dot(way, up));
            // Without a seen way there is no direction to normalize. As last stays where it is,
            // the next point is measured from there and the band has no gap.
            if (seen.LengthSquared() < 1e-12f)
                continue;
            var across = Vector3.Normalize(right * seen.Y - up * seen.X) * (width / 2);
            // With 8 points the first strip runs from 1 to 0.875 and the eighth from 0.125 to 0.
            var (near, far) = (1 - (float)i / points.Length, 1 - (i + 1f) / points.Length);
            AddStrip(next, last, across * far, across * near, Fade(color, far), Fade(color, near), frame);
            last = next;
        }
    }

    /// <summary>Four corners between two ends, each as wide as its <c>across</c> to both sides.</summary>
    void AddStrip(Vector3 from, Vector3 to, Vector3 acrossFrom, Vector3 acrossTo, uint colorFrom, uint colorTo, Sprite frame)
    {
        var (low, high) = (frame.UvMin, frame.UvMax);
        // The order, around the edge from the lower left, is the one that Triangles expects.
        vertices.Add(new Vertex(from - acrossFrom, low, colorFrom));
        vertices.Add(new Vertex(to - acrossTo, new Vector2(low.X, high.Y), colorTo));
        vertices.Add(new Vertex(to + acrossTo, high, colorTo));
        vertices.Add(new Vertex(from + acrossFrom, new Vector2(high.X, low.Y), colorFrom));
    }

    /// <summary>All four parts of a premultiplied colour, weaker.</summary>
    static uint Fade(uint color, float share)
    {
        // A share of 1 becomes 256 and leaves the colour as it is; 0.5 becomes 128 and turns 255
        // into 127. Two bytes are multiplied at once, with an empty byte above each to take the
        // product.
        var part = (uint)(share * 256);
        return (color & 0xFF00FF) * part >> 8 & 0xFF00FF | (color >> 8 & 0xFF00FF) * part & 0xFF00FF00;
    }
}
