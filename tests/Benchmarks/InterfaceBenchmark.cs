/*
 * Times two kinds of frame over one InterfaceScene. Steady steps the stage and collects the
 * camera's draw data, and Changing first gives some texts new values. The gap between the two
 * medians is what changed texts cost.
 */
namespace Benchmarks;

/// <summary>What a full screen of pictures and texts costs without being drawn.</summary>
public sealed class InterfaceBenchmark : Benchmark
{
    public override string Name => "interface";

    public override void Run()
    {
        using var stage = new Engine.Stage(new HeadlessDevice(Path.GetTempPath()), new FolderStore(Path.Combine(ContentFolder, "builtin")));
        var scene = new InterfaceScene(stage);
        void Steady()
        {
            stage.Step(1.0 / 60);
            stage.Cameras.Collect(scene.Camera);
        }
        void Changing()
        {
            scene.ChangeTexts();
            Steady();
        }

        // One changed frame runs first, so the counts below come from a scene that has been
        // stepped.
        Changing();
        Print("vertices", stage.Cameras.Collect(scene.Camera).Vertices.Length, "");
        Print("calls", stage.Cameras.Collect(scene.Camera).Batches.Length, "");
        Print("steady_ms", Median(Steady), "ms");
        Print("changing_ms", Median(Changing), "ms");
        Print("allocated", Allocated(Changing), "bytes");
    }
}
