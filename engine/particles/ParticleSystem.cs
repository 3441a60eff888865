namespace Engine;

/// <summary>Where particles come into being, around the node.</summary>
public enum EmitterShape
{
    /// <summary>Anywhere in a box of this half size.</summary>
    Box,
    /// <summary>Anywhere in an ellipsoid of these radii.</summary>
    Ball,
    /// <summary>On the edge of an ellipse of these radii, in the node's plane.</summary>
    Ring,
}

/// <summary>
/// Emits particles and moves them until they have lived out their time. Lengths are units of the node's own space: the
/// same settings serve in the world and, with larger numbers, in a canvas.
/// </summary>
public sealed class ParticleSystem : Renderer
{
    /// <summary>Longer steps are cut up, so that a system advanced by a second looks as one that ran for it.</summary>
    const float LongestStep = 1 / 30f;

    readonly ParticleCloud cloud;
    readonly ParticleMesh mesh = new();
    double time;
    double owed;
    bool isEmitting;
    bool isHeld;

    /// <summary>The frames that a particle shows one after another during its life; all of one texture.</summary>
    public Sprite[] Frames = [];

    /// <summary>Particles a second.</summary>
    public float Rate;

    /// <summary>Particles at once at the beginning of each round.</summary>
    public Spread Burst;

    /// <summary>Seconds before it emits.</summary>
    public float Delay;

    /// <summary>How long it emits.</summary>
    public float Seconds = 1;

    public bool Loops;

    /// <summary>Seconds that a system has already run when it begins.</summary>
    public float Ahead;

    /// <summary>Starts whenever the node is switched on.</summary>
    public bool PlaysByItself = true;

    public EmitterShape Shape;

    public Vector3 Area;

    /// <summary>Degrees by which the direction may lean away from the node's y axis; 180 is every direction.</summary>
    public float Cone;

    /// <summary>Keeps directions in the node's plane.</summary>
    public bool IsFlat;

    public Spread Speed = 1;

    /// <summary>Additional speed away from the node; negative numbers gather the particles.</summary>
    public Spread Outward;

    public Spread Life = 1;

    /// <summary>Height of the picture.</summary>
    public Spread Size = 1;

    public Spread Angle;

    /// <summary>Degrees a second.</summary>
    public Spread Spin;

    /// <summary>Change of the speed in a second, along the world's axes.</summary>
    public Vector3 Gravity;

    /// <summary>How much of its speed a particle loses: 1 leaves about a third after a second.</summary>
    public float Drag;

    /// <summary>Factor on the size over a particle's life, 0 to 1.</summary>
    public KeyedValue? Sizes;

    /// <summary>Colours over a particle's life, 0 to 1.</summary>
    public KeyedValue? Colors;

    /// <summary>Multiplies all colours.</summary>
    public Color StartColor = Color.White;

    /// <summary>Points the picture's upper end along the way and lengthens it by the way of so many seconds.</summary>
    public float Stretch;

    /// <summary>Factor on the stretched length; below 0 it trails the other way.</summary>
    public float LengthScale = 1;

    /// <summary>Seconds of its way that a particle draws behind it.</summary>
    public float Trail;

    /// <summary>Whether living particles move along with the node.</summary>
    public bool IsBound;

    /// <summary>How fast time runs for it.</summary>
    public float TimeScale = 1;

    public bool InRealTime;

    public ParticleSystem() => cloud = new ParticleCloud(this);

    /// <summary>Whether it emits or something of it still lives.</summary>
    public bool IsAlive => isEmitting || cloud.Count > 0;

    public int Count => cloud.Count;

    /// <summary>Emits on; a system that had ended begins anew.</summary>
    public void Play()
    {
        isHeld = false;
        if (!isEmitting)
            (time, owed) = (-Delay, 0);
        isEmitting = true;
    }

    /// <summary>Ends the emission; what lives already lives on.</summary>
    public void Stop() => isEmitting = false;

    public void Clear() => cloud.Clear();

    public void Restart()
    {
        Clear();
        Stop();
        Play();
        Run(Ahead);
    }

    /// <summary>Lets so much time pass at once. From then on time stands still for the system, until it is played.</summary>
    public void Advance(float seconds)
    {
        Run(seconds);
        isHeld = true;
    }

    protected internal override void OnEnabled()
    {
        if (PlaysByItself)
            Restart();
    }

    protected internal override void AnimationStep()
    {
        if (!isHeld)
            Run((InRealTime ? Live.Clock.UnscaledDelta : Live.Clock.Delta) * TimeScale);
    }

    public override void Draw(DrawList list, Camera camera)
    {
        if (cloud.Count > 0 && Frames.Length > 0)
            mesh.Draw(list, camera, this, cloud);
    }

    void Run(float seconds)
    {
        for (; seconds > 0; seconds -= LongestStep)
        {
            var step = Math.Min(seconds, LongestStep);
            cloud.Move(step);
            if (isEmitting)
                Emit(step);
        }
    }

    void Emit(float step)
    {
        if (time <= 0 && time + step > 0)
            owed += MathF.Round(Burst.Draw(Live.Stage.Chance));
        time += step;
        if (time > 0)
            owed += Rate * step;
        for (; owed >= 1; owed--)
            cloud.Add();
        if (time + Clock.Tolerance < Seconds)
            return;
        if (Loops)
            time = 0;
        else
            Stop();
    }
}
