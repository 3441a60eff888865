/*
 * Builds a crowded battlefield and measures the time and memory of one frame on a headless device.
 * Run starts a battle from the setup that Prepare enlarges, steps until it asks for a turn,
 * removes the HUD and lets Fill add states, ranges and effects. After a long warm-up the same
 * local Step goes to Median and Allocated, so both figures cover stepping the stage and collecting
 * for each camera.
 */
using System.Numerics;
using Battles;
using Game.App;
using Game.Battle;
using Game.Battle.Scene;

namespace Benchmarks;

/// <summary>A full field: ten units a side in three states each, ranges, and thirty effects at once. The battle's own screen is left out, and nothing is drawn.</summary>
public sealed class BattlefieldBenchmark : Benchmark
{
    const int Side = 10, Effects = 30, Formation = 99, WarmUp = 3000;

    static readonly CommandEffectType[] States = [CommandEffectType.POISON, CommandEffectType.BURN, CommandEffectType.SEAL];

    public override string Name => "battlefield";

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("korvid-battlefield-");
        using var stage = new Engine.Stage(new HeadlessDevice(folder.FullName), new FolderStore(Path.Combine(ContentFolder, "builtin"), Path.Combine(ContentFolder, "builtin.txt")));
        SharedObject.Init();
        MemberAccount.Reset("7");
        MainLocalSaveData.Save();
        BattleWorld.LoadMaster(stage, ContentFolder);
        // Prepare registers its formation in the user's data, so it comes after the master data is
        // loaded and before the scene opens.
        BattleOpening.Store(Prepare());
        Live.Scenes.Change(SceneList.BATTLESCENE);
        // While there is no scene or battle yet, the comparison with null keeps the loop going.
        while (BattleScene.Instance?.Battle?.Asks != Question.Turn)
        {
            stage.Step(1.0 / 60);
            Thread.Sleep(1);
        }
        Live.Find("Hud")!.DestroyNow();
        Fill(BattleScene.Instance);
        // Taken once, so building the array doesn't count in the measured frames.
        var cameras = stage.Cameras.All.ToArray();
        void Step()
        {
            stage.Step(1.0 / 60);
            foreach (var camera in cameras)
                stage.Cameras.Collect(camera);
        }

        // Until every cloud of particles has been as large as it ever gets.
        for (var frame = 0; frame < WarmUp; frame++)
            Step();

        Print("units", BattleScene.Instance.Units.All.Count, "");
        Print("ms", Median(Step), "ms");
        Print("allocated", Allocated(Step), "bytes");
        folder.Delete(recursive: true);
    }

    /// <summary>The party fills the two columns on the right, its enemies those on the left.</summary>
    static BattleSetup Prepare()
    {
        var setup = BattleData.Make().Replace;
        var cards = setup.t_member_cards;
        // Cards repeat if there are fewer than ten, but each copy gets its own id from 1 to 10.
        setup.t_member_cards = [.. Enumerable.Range(0, Side).Select(i => new MemberCard { id = i + 1, m_card_id = cards[i % cards.Count].m_card_id, lv = 1 })];
        // Positions are two digits of column and two of row: i = 0 gives 0601, i = 4 gives 0605
        // and i = 5 gives 0501.
        DataBaseManagerUtility.GetDBUser().Register(new Formation { id = Formation, position = string.Join('#', Enumerable.Range(0, Side).Select(i => $"{6 - i / 5:00}{i % 5 + 1:00}")) });
        setup.t_member_formation = new MemberFormation { m_formation_id = Formation, lv = 1 };
        var wave = setup.battle.waves[0];
        wave.monsters = [.. Enumerable.Range(0, Side).Select(i =>
        {
            // Each place needs its own copy: a shared monster would end up with the coordinates
            // set last. For i = 7 they are (1, 2).
            var monster = RecordJson.Copy(wave.monsters[i % wave.monsters.Count]);
            (monster.px, monster.py) = (i / 5, i % 5);
            return monster;
        })];
        return setup;
    }

    static void Fill(BattleScene scene)
    {
        foreach (var unit in scene.Battle!.GetCharaManager().GetAll())
            foreach (var state in States)
                unit.State.Add(StateFactory.CreateState(state, unit, 100, 1, 0, 99));
        ((IBattleStage)scene).Refresh(Shown.Units | Shown.Ranges);
        var effect = Live.Resources.Load<SceneNode>("Effect/Particles/glitter");
        // Thirty effects make five rows of six, with x from -2.5 to 2.5 and z from -2 to 2.
        for (var i = 0; i < Effects; i++)
            Live.Instantiate(effect)!.Transform.LocalPosition = new Vector3(i % 6 - 2.5f, 0.5f, i / 6 - 2);
    }
}
