namespace Engine;

struct Particle
{
    public Vector3 Position;
    public Vector3 Velocity;
    public float Age;
    public float Life;
    public float Size;
    public float Angle;
    public float Spin;

    /// <summary>How much of its life is over, 0 to 1.</summary>
    public readonly float Share => Age / Life;
}
