/*
 * Measures advancing and drawing a hundred skeletons that share one plan. MakeFile writes the
 * skeleton as JSON text, SkeletonPlan.Read turns it into the plan, and MakeFigure sets up each
 * figure's tracks. A step then empties the one draw list, advances every figure by a sixtieth of a
 * second and draws it into that list. The stage itself is never stepped.
 */
using System.Text.Json;

namespace Benchmarks;

/// <summary>A crowd of figures, each with a body motion that is just taking over from another one, and a breeze over it.</summary>
public sealed class SkeletonsBenchmark : Benchmark
{
    /// <summary>
    /// Points belongs to a grid five wide, and the triangles in MakeFile count on its 25 points.
    /// </summary>
    const int Figures = 100, Bones = 30, Pictures = 12, Points = 25;

    public override string Name => "skeletons";

    public override void Run()
    {
        using var stage = new Engine.Stage(new HeadlessDevice(Path.GetTempPath()));
        var plan = SkeletonPlan.Read(new Atlas([new Sprite(new Texture(40, 40)) { Name = "part" }], 0), MakeFile());
        var camera = new SceneNode("camera").AddComponent<Camera>();
        var figures = Enumerable.Range(0, Figures).Select(_ => MakeFigure(plan)).ToArray();
        var list = new DrawList();
        void Step()
        {
            // The list is shared by all steps, and without clearing it would grow with each one.
            list.Clear();
            foreach (var figure in figures)
            {
                figure.Tracks!.Advance(1 / 60f);
                figure.Draw(list, camera);
            }
        }

        Print("ms", Median(Step), "ms");
        Print("allocated", Allocated(Step), "bytes");
    }

    static SkeletonRenderer MakeFigure(SkeletonPlan plan)
    {
        var figure = new SceneNode("figure").AddComponent<SkeletonRenderer>();
        figure.Plan = plan;
        figure.SharedMaterial = new Material();
        figure.Tracks!.Set(0, "walk", loops: true);
        // Set on the track where "walk" already plays. The huge mixing time keeps the change from
        // ending, so both motions stay in use in every frame.
        figure.Tracks.Set(0, "run", loops: true).MixSeconds = 1e9f;
        figure.Tracks.Set(1, "breeze", loops: true);
        return figure;
    }

    /// <summary>A chain of bones, with each picture on a grid that three of them hold.</summary>
    static string MakeFile()
    {
        // The first bone has no parent and each later one hangs on the one before, so a turn near
        // the root moves the whole rest of the chain.
        var bones = Enumerable.Range(0, Bones).Select(i => new { name = $"bone{i}", parent = i == 0 ? null : $"bone{i - 1}", x = 10 });
        var slots = Enumerable.Range(0, Pictures).Select(i => new { name = $"slot{i}", bone = "bone0", picture = "part" });
        var grid = Enumerable.Range(0, Points).Select(i => (X: i % 5 * 10f, Y: i / 5 * 10f)).ToArray();
        // The first Select gives the corner of each of the 16 cells and skips the last column,
        // where a cell would wrap into the next row. Cell 5 starts at point 6 and gives the
        // triangles 6, 11, 12 and 6, 12, 7.
        var triangles = Enumerable.Range(0, 16).Select(i => i % 4 + i / 4 * 5).SelectMany(i => new[] { i, i + 5, i + 6, i, i + 6, i + 1 });
        // Each point is held by three bones in pairs of index and weight, and the weights add up
        // to 1. The highest index is 11 + 2 = 13, well within Bones.
        var pictures = Enumerable.Range(0, Pictures).Select(i => new
        {
            slot = $"slot{i}", name = "part", region = "part",
            points = grid.SelectMany(point => new[] { point.X, point.Y }), triangles,
            holds = grid.Select(_ => new[] { i, 0.5f, i + 1, 0.3f, i + 2, 0.2f }),
        });
        object Motion(string name, bool adds, int count) => new
        {
            name, adds, seconds = 1,
            bones = Enumerable.Range(0, count).ToDictionary(i => $"bone{i}", _ => new { turn = Keys(), x = adds ? null : Keys(), height = adds ? null : Keys() }),
        };
        // The names of these anonymous members become the keys of the file, so renaming a local
        // such as bones or triangles changes what the reader finds.
        return JsonSerializer.Serialize(new
        {
            bones, slots, skins = new[] { new { name = "base", pictures } },
            motions = new[] { Motion("walk", false, Bones), Motion("run", false, Bones), Motion("breeze", true, 10) },
        });
    }

    /// <summary>
    /// Twelve groups of four numbers. The first number runs from 0 to 1, the length of the motion,
    /// and the second goes round 0, 1, 2.
    /// </summary>
    static float[] Keys() => [.. Enumerable.Range(0, 12).SelectMany(i => new[] { i / 11f, i % 3, 0.5f, 0.5f })];
}
