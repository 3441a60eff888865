using Battles;

namespace Benchmarks;

/// <summary>All stages, both sides led by themselves, with a party that has come so far: how long a battle takes without a picture.</summary>
public sealed class BattleBenchmark : Benchmark
{
    const int Seeds = 5;

    public override string Name => "battle";

    public override void Run()
    {
        using var world = new BattleWorld(ContentFolder);
        var stages = StagePower.All();
        var played = new List<SilentBattle>();

        // The first round only warms up.
        for (var seed = 0; seed <= Seeds; seed++)
            foreach (var stage in stages)
            {
                var battle = SilentBattle.Play(world.Prepare(stage), seed);
                if (seed > 0)
                    played.Add(battle);
                if (seed > 0 && battle.Trouble is { } trouble)
                    Console.WriteLine($"{stage.Id} {stage.Name}, seed {seed}: {trouble}");
            }
        var times = played.Select(battle => battle.Milliseconds).Order().ToList();
        Print("battles", played.Count, "");
        Print("turns", played.Average(battle => battle.Turns), "");
        Print("median_ms", times[times.Count / 2], "ms");
        Print("longest_ms", times[^1], "ms");
        Print("unfinished", played.Count(battle => battle.Trouble != null), "");
    }
}
