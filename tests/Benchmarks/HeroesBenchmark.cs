/*
 * Plays the hard story stages once per seed for each hero and prints the share of battles won,
 * with average turns and fallen. All heroes meet the same stages and seeds, so their figures can
 * be compared.
 */
using Battles;
using static Game.Battle.BattleData;

namespace Benchmarks;

/// <summary>How far each hero brings the same four others: battles won of the hardest stages of the story.</summary>
public sealed class HeroesBenchmark : Benchmark
{
    const int Battles = 10;
    const int HardFrom = 30;

    public override string Name => "heroes";

    public override void Run()
    {
        using var world = new BattleWorld(ContentFolder);
        var stages = StagePower.All().Where(stage => stage.Type == StageType.Quest && stage.Level >= HardFrom).ToList();
        // The integer division drops the last three digits: a unit 12001 passes only if its phylon
        // is 12.
        foreach (var hero in DatabaseUser.CreateAsMyAccount().GetAll<Unit>().Values.Where(unit => unit.is_monster == 0 && unit.id / 1000 == unit.phylon).OrderBy(unit => unit.id))
        {
            var played = stages.SelectMany(stage => Enumerable.Range(1, Battles).Select(seed => SilentBattle.Play(world.Prepare(stage, hero.id), seed))).ToList();
            Print($"{hero.id} {hero.name} (rarity {hero.rare}, {played.Average(battle => battle.Turns):0} turns, {played.Average(battle => battle.Fallen):0.0} fallen)",
                100.0 * played.Count(battle => battle.IsWon) / played.Count, "% won");
        }
    }
}
