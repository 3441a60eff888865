/*
 * Finds the cost of idle nodes and waiting routines by subtraction. Run takes the median frame of
 * an empty stage, of one with 100,000 nodes, and of one with 10,000 routines added, and prints the
 * differences.
 */
using System.Collections;

namespace Benchmarks;

/// <summary>What idle nodes and waiting routines cost a frame.</summary>
public sealed class NodesBenchmark : Benchmark
{
    public override string Name => "nodes";

    public override void Run()
    {
        using var stage = new Engine.Stage(new HeadlessDevice(Path.GetTempPath()));
        void Step() => stage.Step(1.0 / 60);

        var empty = Median(Step);
        var parents = Enumerable.Range(0, 1000).Select(_ => new SceneNode("parent")).ToArray();
        for (var i = 0; i < 99_000; i++)
        {
            var node = new SceneNode("idle");
            node.SetParent(parents[i % parents.Length], keepWorld: false);
            node.AddComponent<Idle>();
        }
        var idle = Median(Step);
        // The difference of two measured medians can fall below zero, so it is held at 0.
        Print("idle_ms", Math.Max(0, idle - empty), "ms");

        foreach (var parent in parents)
        {
            var owner = parent.AddComponent<Idle>();
            for (var i = 0; i < 10; i++)
                owner.StartRoutine(Rest());
        }
        Print("waiting_ms", Math.Max(0, Median(Step) - idle), "ms");
        Print("allocated", Allocated(Step), "bytes");
    }

    static IEnumerator Rest()
    {
        // A thousand million seconds is some thirty years, so no routine wakes while frames are
        // measured.
        yield return Delay.Seconds(1e9);
    }

    sealed class Idle : Component;
}
