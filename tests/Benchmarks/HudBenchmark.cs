/*
 * Measures a frame of the battle's HUD while damage numbers are shown over twenty units. Run
 * starts a battle, fills free squares with enemies until there are enough units, and then repeats
 * rounds. In each round numbers are shown, the field and other parts are switched off, some frames
 * pass, and the next ones are measured. Afterwards those parts are switched on again for the next
 * round.
 */
using System.Diagnostics;
using Battles;
using Game.App;
using Game.Battle;
using Game.Battle.Scene;
using Game.Battle.UI;

namespace Benchmarks;

/// <summary>What lies over a field of twenty units while forty numbers are in the air, without the field itself.</summary>
public sealed class HudBenchmark : Benchmark
{
    const int Units = 20, Numbers = 40, Rounds = 20, Frames = 10;

    /// <summary>Until gauges have followed the numbers.</summary>
    const int Settling = 26;

    public override string Name => "hud";

    public override void Run()
    {
        using var stage = new Engine.Stage(new HeadlessDevice(Directory.CreateTempSubdirectory("korvid-hud-").FullName), new FolderStore(Path.Combine(ContentFolder, "builtin"), Path.Combine(ContentFolder, "builtin.txt")));
        SharedObject.Init();
        MemberAccount.Reset("7");
        BattleWorld.LoadMaster(stage, ContentFolder);
        Live.Scenes.Change(SceneList.BATTLESCENE);
        while (BattleScene.Instance?.Battle?.Asks != Question.Turn)
        {
            stage.Step(1.0 / 60);
            Thread.Sleep(1);
        }
        var (scene, hud) = (BattleScene.Instance!, Live.Find("Hud")!.GetComponent<BattleHud>()!);
        var battle = scene.Battle!;
        // Squares are tried in order from 0 and occupied ones are passed over; the loop ends as
        // soon as the battle counts twenty units.
        for (var square = 0; battle.GetCharaManager().GetAll().Count < Units; square++)
            if (battle.GetMapManager().IsCanMovePoint(square))
            {
                var model = battle.GetCharaManager().GetAll()[0];
                // Each addition is an enemy copy of the first unit, and its square gives it a
                // number of its own: square 12 makes 1012.
                var unit = battle.SetupChara(1000 + square, CharaSetupInfo.Create(battle, FACTION.ENEMY, model.GetID(), battle.GetMapManager().GetCalcPointFromIndex(square)));
                scene.Units.Add(unit, Game.Chara.SetupInfo.Create(Game.Data.DataBaseManagerUtility.GetData<Game.Data.Model.Unit>(model.GetID())!)).Place(scene.Field.PositionOf(square));
            }
        stage.Step(1.0 / 60);
        var others = ((string[])["BattleNew", "Field", "World", "Things", "Music", "Signs"]).Select(name => Live.Find(name)!).ToArray();
        // Only cameras with "UI" in their node's name are collected, which leaves the field's own
        // out of the figures.
        var cameras = stage.Cameras.All.Where(camera => camera.Node.Name.Contains("UI")).ToArray();
        var all = battle.GetCharaManager().GetAll();
        var (times, allocated) = (new List<double>(), new List<long>());
        Live.Clock.Scale = 1;
        // Rounds -2 and -1 warm up; the other 20 with 10 frames each give 200 measurements.
        for (var round = -2; round < Rounds; round++)
        {
            // Forty numbers over twenty units are two for each, with damage from 120 to 159.
            for (var i = 0; i < Numbers; i++)
                hud.Numbers.Show(new Hit(null, all[i % Units], HitKind.Damage, 120 + i));
            // One frame runs with everything still active, directly after the numbers were shown.
            // With the 26 settling frames that makes 27 before the first measured one.
            Step();
            foreach (var other in others)
                other.Active = false;
            for (var frame = 0; frame < Settling; frame++)
                Step();
            for (var frame = 0; frame < Frames; frame++)
            {
                var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
                Step();
                // Warm-up rounds run the same frames but leave no figures.
                if (round < 0)
                    continue;
                times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                allocated.Add(GC.GetAllocatedBytesForCurrentThread() - before);
            }
            foreach (var other in others)
                other.Active = true;
        }
        Print("ms", times.Order().ElementAt(times.Count / 2), "ms");
        Print("allocated", allocated.Order().ElementAt(allocated.Count / 2), "bytes");

        void Step()
        {
            stage.Step(1.0 / 60);
            foreach (var camera in cameras)
                stage.Cameras.Collect(camera);
        }
    }
}
