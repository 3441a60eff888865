using Battles;

namespace Benchmarks;

/// <summary>How many battles of each stage a party wins that has come so far, led by itself.</summary>
public sealed class BalanceBenchmark : Benchmark
{
    const int Battles = 20;

    public override string Name => "balance";

    public override void Run()
    {
        using var world = new BattleWorld(ContentFolder);
        foreach (var stage in StagePower.All())
        {
            var played = Enumerable.Range(1, Battles).Select(seed => SilentBattle.Play(world.Prepare(stage), seed)).ToList();
            Print($"{stage.Id} {stage.Name} (level {stage.Level}, {played.Average(battle => battle.Turns):0} turns, {played.Average(battle => battle.Fallen):0.0} fallen)", played.Count(battle => battle.IsWon), "won");
        }
    }
}
