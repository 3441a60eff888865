/*
 * Plays each stage automatically with seed 1 and checks at every turn that no two bodies share a
 * square and none is off the map. The battle reports turns to a Guard, which gathers faults
 * instead of stopping, so one failure names them all.
 */
using Battles;
using Game.Battle;

namespace Tests.Battles;

public sealed class SquareTests
{
    [Fact]
    public void Nobody_ever_stands_on_somebody_or_in_a_wall()
    {
        using var world = new BattleWorld(BuiltContent.Folder);
        foreach (var stage in StagePower.All())
        {
            var guard = new Guard();
            // The controller needs the guard and the guard needs the controller, so Battle can be
            // set only after both exist.
            guard.Battle = new BattleController(world.Prepare(stage), seed: 1, SilentBattle.Automatic, guard);
            new SilentBattle(guard.Battle).Run();
            // Without the count of turns, a battle that never began would pass.
            Assert.True(guard.Turns > 0 && guard.Faults.Count == 0, $"{stage.Id} {stage.Name}: {string.Join(", ", guard.Faults)}");
        }
    }

    /// <summary>Looks over the field whenever a turn begins.</summary>
    sealed class Guard : IBattleStage
    {
        public BattleController Battle { get; set; } = null!;

        public int Turns { get; private set; }

        public List<string> Faults { get; } = [];

        void IBattleStage.Turn(Character? unit, GimmickBase? gimmick)
        {
            Turns++;
            var map = Battle.GetMapManager();
            // Impassable things count as bodies, so a unit inside a wall makes two on one square.
            // Distinct keeps a thing's character from being counted twice if it is also among the
            // characters.
            var bodies = Battle.GetCharaManager().GetAll().Concat(map.GetManagedGimmick().Where(thing => !thing.IsPassable).Select(thing => thing.GetCharacter())).Distinct();
            foreach (var crowd in bodies.GroupBy(body => body.GetPosIndex()).Where(crowd => crowd.Count() > 1 || crowd.Key < 0 || crowd.Key >= map.Count))
                Faults.Add($"turn {Turns}: {string.Join(" and ", crowd.Select(body => body.Status.name))} on {crowd.Key}");
        }
    }
}
