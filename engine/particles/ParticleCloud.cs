/*
 * Holds a system's particles in one array whose first Count entries are alive, and brings them
 * into being, moves them and lets them end. For each step ParticleSystem calls Move and then,
 * while it emits, Add as often as it owes particles. The trails lie in a second array with
 * TrailPoints places for each slot, so both must be shifted together. Places and velocities are in
 * the node's space when the system is bound and in the world otherwise; ParticleMesh reads them by
 * the same flag.
 */
namespace Engine;

/// <summary>The living particles of a system, oldest first, in memory that is kept.</summary>
sealed class ParticleCloud(ParticleSystem system)
{
    /// <summary>Points of a trail, the particle's own place not counted.</summary>
    public const int TrailPoints = 8;

    /// <summary>More than anybody sees; a wrong number in a file must not eat the memory.</summary>
    const int Most = 4000;

    Particle[] particles = new Particle[16];
    Vector3[] trails = [];
    /// <summary>
    /// One clock for all trails, so they all take a new point in the same step.
    /// </summary>
    float sinceTrail;

    public int Count { get; private set; }

    /// <summary>
    /// Add may replace the array when it grows, so a span fetched earlier can then show the old
    /// one.
    /// </summary>
    public ReadOnlySpan<Particle> Living => particles.AsSpan(0, Count);

    /// <summary>Where a particle was, latest first.</summary>
    public ReadOnlySpan<Vector3> TrailOf(int index) => trails.AsSpan(index * TrailPoints, TrailPoints);

    public void Clear() => Count = 0;

    public void Add()
    {
        if (Count == Most)
            return;
        if (Count == particles.Length)
            Array.Resize(ref particles, Count * 2);
        // Taken only after the resize, or it would point into the array left behind.
        ref var particle = ref particles[Count];
        particle = Draw();
        if (system.Trail > 0)
        {
            if (trails.Length < particles.Length * TrailPoints)
                Array.Resize(ref trails, particles.Length * TrailPoints);
            // A slot may hold the trail of an earlier particle. Filled with the birthplace, it has
            // no length yet, and ParticleMesh skips such points.
            trails.AsSpan(Count * TrailPoints, TrailPoints).Fill(particle.Position);
        }
        Count++;
    }

    public void Move(float seconds)
    {
        if (Count == 0)
            return;
        if (system.Trail > 0)
            KeepTrails(seconds);
        // Gravity is given along the world's axes, but bound particles move in the node's space.
        var gravity = system.IsBound ? Vector3.TransformNormal(system.Gravity, system.Transform.WorldToLocal) : system.Gravity;
        // An exponential makes the loss independent of the step: with Drag 1, two steps of half a
        // second leave 0.37 of the speed, as one of a second does.
        var rest = MathF.Exp(-system.Drag * seconds);
        var living = 0;
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            // Survivors close the gaps in their old order: if the second of three ends, the third
            // moves into its slot and Count becomes 2. Whoever stays has an Age below its Life.
            if (particle.Age >= particle.Life)
                continue;
            particle.Velocity = (particle.Velocity + gravity * seconds) * rest;
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
            if (living < i)
                Shift(i, living);
            living++;
        }
        Count = living;
    }

    void Shift(int from, int to)
    {
        particles[to] = particles[from];
        if (system.Trail > 0)
            trails.AsSpan(from * TrailPoints, TrailPoints).CopyTo(trails.AsSpan(to * TrailPoints));
    }

    void KeepTrails(float seconds)
    {
        sinceTrail += seconds;
        // With a Trail of 0.8 seconds and 8 points, a point is due once 0.1 seconds have gathered.
        if (sinceTrail < system.Trail / TrailPoints)
            return;
        sinceTrail = 0;
        for (var i = 0; i < Count; i++)
        {
            var trail = trails.AsSpan(i * TrailPoints, TrailPoints);
            trail[..^1].CopyTo(trail[1..]);
            trail[0] = particles[i].Position;
        }
    }

    Particle Draw()
    {
        var chance = Live.Stage.Chance;
        var place = DrawPlace(chance);
        // The centre has no outward direction, and normalizing zero would give NaN, so one is
        // drawn by chance.
        var outward = place == Vector3.Zero ? DrawDirection(chance, 180) : Vector3.Normalize(place);
        var particle = new Particle
        {
            Position = place,
            Velocity = DrawDirection(chance, system.Cone) * system.Speed.Draw(chance) + outward * system.Outward.Draw(chance),
            Life = Math.Max(system.Life.Draw(chance), 0.001f),
            Size = system.Size.Draw(chance),
            Angle = system.Angle.Draw(chance),
            Spin = system.Spin.Draw(chance),
        };
        // Free particles take the node's place, turn and scale once, at birth, and don't follow it
        // later. For bound ones ParticleMesh applies them at each drawing.
        if (!system.IsBound)
        {
            var toWorld = system.Transform.LocalToWorld;
            particle.Position = Vector3.Transform(particle.Position, toWorld);
            particle.Velocity = Vector3.TransformNormal(particle.Velocity, toWorld);
            particle.Size *= MathF.Abs(system.Transform.WorldScale.Y);
        }
        return particle;
    }

    Vector3 DrawPlace(Random chance)
    {
        if (system.Shape == EmitterShape.Box)
            return new Vector3(Signed(chance), Signed(chance), Signed(chance)) * system.Area;
        if (system.Shape == EmitterShape.Ring)
        {
            var (sin, cos) = MathF.SinCos(chance.NextSingle() * MathF.Tau);
            return new Vector3(cos, sin, 0) * system.Area;
        }
        // The cube root spreads points evenly over the volume.
        return DrawDirection(chance, 180) * MathF.Cbrt(chance.NextSingle()) * system.Area;
    }

    /// <summary>A direction that leans away from the y axis by so many degrees at most, all of them equally likely.</summary>
    Vector3 DrawDirection(Random chance, float cone)
    {
        if (system.IsFlat)
        {
            // Sine goes to x and cosine to y, so an angle of 0 points along the y axis.
            var (x, y) = MathF.SinCos(Signed(chance) * cone * MathF.PI / 180);
            return new Vector3(x, y, 0);
        }
        // Equal steps in height cut equal areas from a sphere, so an even draw between the cone's
        // cosine and 1 favours no direction. A cone of 180 gives heights from 1 down to -1.
        var up = 1 - chance.NextSingle() * (1 - MathF.Cos(cone * MathF.PI / 180));
        var side = MathF.Sqrt(Math.Max(0, 1 - up * up));
        var (sin, cos) = MathF.SinCos(chance.NextSingle() * MathF.Tau);
        return new Vector3(cos * side, up, sin * side);
    }

    static float Signed(Random chance) => chance.NextSingle() * 2 - 1;
}
