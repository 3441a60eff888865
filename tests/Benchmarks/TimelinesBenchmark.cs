/*
 * Plays every concrete CommandProduction that reflection finds 24 times, for six elements against
 * four sizes of crowd. The recorders share one AskedNames, which gathers what the timelines ask
 * for. It is compared with the content folder only after the last play, while a second stage with
 * that content stands.
 */
using Productions;
using Server.Assets;
using Timelines;

namespace Benchmarks;

/// <summary>Every command's timeline, against nobody, one, some and a crowd, for each element: whether it ends, and whether all that it asks for is there.</summary>
public sealed class TimelinesBenchmark : Benchmark
{
    static readonly int[] Crowds = [0, 1, 3, 10];

    public override string Name => "timelines";

    public override void Run()
    {
        var (played, hanging) = (0, 0);
        var asked = new AskedNames();
        foreach (var timeline in typeof(CommandProduction).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(CommandProduction)) && !type.IsAbstract))
            for (var element = 0; element < 6; element++)
                foreach (var targets in Crowds)
                {
                    // Declared inside the loop, so each play has a fresh stage, which is disposed
                    // before the next one begins, even after continue.
                    using var stage = new Engine.Stage(new HeadlessDevice(Path.GetTempPath()));
                    GameLayers.Register();
                    played++;
                    if (new Recorder(element, targets, asked).Play(timeline, stage))
                        continue;
                    hanging++;
                    Console.WriteLine($"{timeline.Name} doesn't end: element {element}, {targets} targets");
                }
        using var content = new Engine.Stage(new HeadlessDevice(Path.GetTempPath()), new FolderStore(Path.Combine(ContentFolder, "builtin"), Path.Combine(ContentFolder, "builtin.txt")));
        var standIns = new StandIns(ContentFolder);
        content.Resources.Substitute = (_, path) => standIns.Find(path);
        // The list makes the search run once, though its result is both printed and counted.
        var unserved = asked.FindUnserved(ContentFolder).ToList();
        unserved.ForEach(Console.WriteLine);
        Print("played", played, "");
        Print("hanging", hanging, "");
        Print("unserved", unserved.Count, "");
    }
}
