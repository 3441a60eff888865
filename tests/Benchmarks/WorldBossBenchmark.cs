/*
 * Writes an attack on the world boss, hands it to WorldBossProductionManager and steps a headless
 * stage until the production calls back. Run first steps through loading, unmeasured, until the
 * total damage canvas has appeared and is no longer displayed. From then on it records time and
 * allocation of each frame until End sets isOver. Master data must be loaded before Write, which
 * picks the party from it.
 */
using System.Diagnostics;
using System.Reflection;
using Battles;
using Game.App;
using Game.UI.Screens.WorldBoss;
using static Game.Data.Model.WorldBossAttackProduction;

namespace Benchmarks;

/// <summary>An attack on the world boss by twenty-five units, to its end. Nothing is drawn.</summary>
public sealed class WorldBossBenchmark : Benchmark
{
    const int Party = 25, Turns = 9, Boss = 9006011;

    public override string Name => "worldboss";

    public override void Run()
    {
        using var stage = new Engine.Stage(new HeadlessDevice(Directory.CreateTempSubdirectory("korvid-worldboss-").FullName), new FolderStore(Path.Combine(ContentFolder, "builtin"), Path.Combine(ContentFolder, "builtin.txt")));
        Assembly.Load("Productions");
        SharedObject.Init();
        MemberAccount.Reset("7");
        BattleWorld.LoadMaster(stage, ContentFolder);
        var isOver = false;
        // End is an iterator: calling it only makes the enumerator. isOver turns true when the
        // enumerator is first advanced, and only that ends the measuring loop.
        WorldBossProductionManager.Play(Write(), () => End());
        // Behind the loading screen all comes that is needed. What every page has shown long before, letters and signs, comes here, too.
        while (Live.Find(nameof(WorldBossTotalDamageCanvas)) is null)
            Load();
        Live.Instantiate(Live.Resources.Load<SceneNode>("UI/WorldBoss/Production/SkipButton"), Live.Find("FrontCanvas"));
        while (Live.Find(nameof(WorldBossTotalDamageCanvas))!.GetComponent<WorldBossTotalDamageCanvas>()!.IsDisp)
            Load();

        // Room for 10,000 frames from the start, because allocated.Add runs within the timed span
        // and a growing list would be measured along with the frame.
        var (times, allocated) = (new List<double>(10_000), new List<long>(10_000));
        while (!isOver)
        {
            var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            Step();
            allocated.Add(GC.GetAllocatedBytesForCurrentThread() - before);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        Print("frames", times.Count, "");
        Print("ms", times.Order().ElementAt(times.Count / 2), "ms");
        // Of 1000 frames this is index 990 in rising order, so only nine come after it.
        Print("late", times.Order().ElementAt(times.Count * 99 / 100), "ms");
        Print("longest", times.Max(), "ms");
        Print("allocated", allocated.Order().ElementAt(times.Count / 2), "bytes");

        void Load()
        {
            Step();
            Thread.Sleep(1);
        }

        void Step()
        {
            stage.Step(1.0 / 60);
            for (var i = 0; i < stage.Cameras.All.Count; i++)
                stage.Cameras.Collect(stage.Cameras.All[i]);
        }

        System.Collections.IEnumerator End()
        {
            isOver = true;
            yield break;
        }
    }

    /// <summary>Everybody strikes, in every other turn one of them does something special, and the boss strikes them all.</summary>
    static WorldBossAttackProduction Write()
    {
        // Sorting by id makes the same master data give the same party. At least nine units must
        // pass the filter, since party[turn] reaches index 8, and all 25 are needed for the damage
        // to add up to turn_damage.
        var party = DatabaseUser.CreateAsMyAccount().GetAll<Unit>().Values
            .Where(unit => unit is { is_monster: 0, id: > 1_000_000 }).OrderBy(unit => unit.id).Take(Party).Select(unit => unit.id).ToArray();
        // In each turn the unit whose place equals the turn acts after the other 24, then comes
        // the boss. In turn 2 that is party[2] with command type 1; in turn 3 it is party[3] with
        // type 0. Each unit does 900, which makes 22,500 a turn.
        return new WorldBossAttackProduction
        {
            turn = Turns,
            turn_damage = [.. Enumerable.Repeat(Party * 900, Turns)],
            turn_commands = [.. Enumerable.Range(0, Turns).Select(turn => new TurnCommandList
            {
                commands =
                [
                    .. party.Where((_, place) => place != turn).Select(id => Act(id, 0)),
                    Act(party[turn], turn % 2 == 0 ? 1 : 0),
                    new() { m_card_id = Boss, command_name = "boss", command_type = turn % 3, executor_type = 2, target_card_ids = party },
                ],
            })],
            boss_card_id = Boss.ToString(),
            deck_card_ids = [.. party.Select(id => id.ToString())],
        };
    }

    static TurnCommand Act(int unit, int command) => new() { m_card_id = unit, command_name = "command", command_type = command, damage = 900 };
}
