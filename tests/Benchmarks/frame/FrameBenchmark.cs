/*
 * Measures the engine and BareLoop on the same scene in one window and prints both medians and
 * their ratio. The host comes first, because it makes the context in which BareLoop works. One
 * engine frame with the interface alone is then copied into BareLoop, and after that the flags and
 * swarms are added to the engine's scene. The two sides take turns of 30 frames.
 */
using System.Diagnostics;
using System.Numerics;

namespace Benchmarks;

/// <summary>
/// A heavy frame of the whole engine beside a bare loop that moves and draws the same. The picture is tiny, so that the
/// program's own work is measured.
/// </summary>
public sealed class FrameBenchmark : Benchmark
{
    public const int Flags = 40, Swarms = 4, ParticlesInSwarm = 500;

    const int Turns = 20, FramesInTurn = 30;

    public override string Name => "frame";

    public override void Run()
    {
        var options = new HostOptions { Title = "Benchmark", DataFolder = Path.GetTempPath(), WindowSize = new Vector2(24, 40), IsHidden = true };
        using var host = new Host(options, new FolderStore(Path.Combine(ContentFolder, "builtin")));
        var scene = new InterfaceScene(host.Stage);
        void Frame()
        {
            scene.ChangeTexts();
            host.RunFrame(1.0 / 60);
        }

        Frame();
        // Must come before AddFlag and AddSwarm. BareLoop makes its own flags and specks, and
        // would otherwise hold those of the draw list as well.
        var bare = new BareLoop(host.Stage.Cameras.Collect(scene.Camera));
        var picture = new Texture(64, 64, [.. Enumerable.Repeat((byte)200, 64 * 64 * 4)]);
        for (var i = 0; i < Flags; i++)
            AddFlag(i, picture);
        for (var i = 0; i < Swarms; i++)
            AddSwarm(picture);

        // Waits for the graphics card as bare.Frame does, so that both times cover the same span.
        void DrawnFrame()
        {
            Frame();
            bare.WaitForCard();
        }
        var (engineTimes, bareTimes) = (new List<double>(), new List<double>());
        // Turns -20 to -1 write into lists that are thrown away; turns 0 to 19 leave 600 times for
        // each side. Alternating spreads a slow spell of the machine over both.
        for (var turn = -Turns; turn < Turns; turn++)
        {
            // The first half only gets the code compiled well.
            Measure(DrawnFrame, turn < 0 ? [] : engineTimes);
            Measure(bare.Frame, turn < 0 ? [] : bareTimes);
        }
        var (engine, loop) = (MedianOf(engineTimes), MedianOf(bareTimes));
        Print("engine_ms", engine, "ms");
        Print("bare_ms", loop, "ms");
        Print("ratio", engine / loop, "");
        Print("allocated", Allocated(Frame), "bytes");
        // DrawCalls keeps counting up, so one frame's calls are the difference around it.
        var calls = host.DrawCalls;
        Frame();
        Print("calls", host.DrawCalls - calls, "");
        Print("bare_calls", bare.Calls, "");
    }

    static void Measure(Action frame, List<double> times)
    {
        for (var i = 0; i < FramesInTurn; i++)
        {
            var start = Stopwatch.GetTimestamp();
            frame();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
    }

    static double MedianOf(List<double> times) => times.Order().ElementAt(times.Count / 2);

    static void AddFlag(int number, Texture picture)
    {
        // Each flag gets a mesh of its own, because Waving overwrites the points in place.
        var flag = new SceneNode("flag").AddComponent<MeshRenderer>();
        (flag.Texture, flag.Mesh) = (picture, new Mesh(new Vector3[Flag.Corners], Flag.Uvs, Flag.Triangles));
        flag.Transform.Position = new Vector3(number * 10 - 200, 0, 1);
        flag.Node.AddComponent<Waving>();
    }

    static void AddSwarm(Texture picture)
    {
        // The node stays inactive until all settings are made, so the swarm doesn't start with
        // half of them.
        var node = new SceneNode("swarm") { Active = false };
        var swarm = node.AddComponent<ParticleSystem>();
        (swarm.Frames, swarm.Rate, swarm.Life, swarm.Loops, swarm.SortingOrder) = ([new Sprite(picture)], ParticlesInSwarm, 1, true, 501);
        (swarm.Cone, swarm.Spin, swarm.Gravity, swarm.Drag, swarm.Ahead) = (90, 90, new Vector3(0, -1, 0), 0.1f, 2);
        node.Active = true;
    }

    sealed class Waving : Component
    {
        protected override void FrameStep()
        {
            var mesh = Node.GetComponent<MeshRenderer>()!.Mesh;
            for (var i = 0; i < mesh.Points.Length; i++)
                mesh.Points[i] = Flag.PointAt(i, (float)Live.Clock.Time);
            // The points are changed inside their array, which the mesh has to be told.
            mesh.MarkChanged();
        }
    }
}
