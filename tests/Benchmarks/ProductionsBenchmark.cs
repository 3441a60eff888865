/*
 * Measures frames of a running SkillProductionBase on a device without drawing. Run loads the
 * camera, registers five figures with the manager and plays Show, whose Action starts the looping
 * effects and the camera's movement. Step then advances the stage and collects every camera found
 * at the start. After the plain frames, MedianOfBursts times frames in which thirty effects begin,
 * and last come frames with a hundred particle systems added.
 */
using System.Collections;
using System.Diagnostics;
using System.Numerics;
using Game.Production;
using static Game.Production.ObjectListID;

namespace Benchmarks;

/// <summary>The height of a great command: a hundred effects, five figures and a moving camera; then a hundred particle systems in their place. Nothing is drawn.</summary>
public sealed class ProductionsBenchmark : Benchmark
{
    const int Effects = 100, Figures = 5, EffectsAtOnce = 30, Bursts = 30;

    public override string Name => "productions";

    public override void Run()
    {
        using var stage = new Engine.Stage(new HeadlessDevice(Path.GetTempPath()), new FolderStore(Path.Combine(ContentFolder, "builtin")));
        GameLayers.Register();
        Live.Instantiate(Live.Resources.Load<SceneNode>("Camera/CameraPivot"));
        var manager = ProductionObjectManager.Create(null);
        for (var i = 0; i < Figures; i++)
            manager.SetObject(ATTACKER + i, MakeFigure(i));
        var production = manager.Create(typeof(Show), "show");
        manager.PlayProduction(production);
        // Taken once, after the pivot is loaded and the production started. A camera that appears
        // later is not collected.
        var cameras = stage.Cameras.All.ToArray();
        void Step()
        {
            stage.Step(1.0 / 60);
            foreach (var camera in cameras)
                stage.Cameras.Collect(camera);
        }

        Print("ms", Median(Step), "ms");
        Print("allocated", Allocated(Step), "bytes");
        Print("longest", MedianOfBursts(production, Step), "ms");
        // Figures and particle names are both five, so the remainders go together and each figure
        // carries twenty systems of one kind.
        for (var i = 0; i < Effects; i++)
            production.CreateParticle(PARTICLE + i, ATTACKER + i % Figures, Show.Particles[i % Show.Particles.Length]);
        Print("particles", Median(Step), "ms");
    }

    /// <summary>The usual length of the frame in which many effects begin.</summary>
    static double MedianOfBursts(SkillProductionBase production, Action step)
    {
        var times = new double[Bursts];
        // Bursts below zero are for warming up: they run in full, but only those from 0 on are
        // stored.
        for (var burst = -Bursts; burst < Bursts; burst++)
        {
            var start = Stopwatch.GetTimestamp();
            // Each burst uses the same thirty ids again, from EFFECT on.
            for (var i = 0; i < EffectsAtOnce; i++)
                production.CreateEffect(EFFECT + i, ATTACKER, Show.Names[i % Show.Names.Length], duration: 0.1f);
            step();
            if (burst >= 0)
                times[burst] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            // Ten frames are about 0.17 seconds, longer than the effects' 0.1, so a burst has run
            // out before the next begins. These frames are not timed.
            for (var i = 0; i < 10; i++)
                step();
        }
        return times.Order().ElementAt(Bursts / 2);
    }

    static SceneNode MakeFigure(int number)
    {
        var node = new SceneNode("figure") { Layer = Layers.Number("CharaLayer") };
        node.Transform.LocalPosition = new Vector3(number, 0, 0);
        var skeleton = node.AddComponent<SkeletonRenderer>();
        skeleton.Plan = Live.Resources.Load<SkeletonPlan>("SkelModel/CharaSD-5001-01-01/CharaSD-5001-01-01");
        // The plan is set before Tracks is used, and the motion must exist in that plan.
        skeleton.Tracks!.Set(0, "base-idling", loops: true);
        return node;
    }

    sealed class Show : SkillProductionBase
    {
        public static readonly string[] Names =
            ["E013_0006", "E011_0004", "E012_0010", "E021_0002", "E002_0001", "E022_0004", "E041_0003", "E014_0008", "E001_0009", "E015_0007"];

        public static readonly string[] Particles =
            ["ch4005/ch4005_2_charge_fire", "ch4006/ch4006_2_fire_ball_dark", "ch6007/ch6007_2_beam_water", "ch3004/ch3004_2_updraft_3", "ch6015/ch6015_2_dust_yellow"];

        protected override IEnumerator Action()
        {
            // The starts are spread over almost four seconds, from 0 to 99 / 25 = 3.96. Ten names
            // over five figures give each figure two kinds of effect, one of them a billboard.
            for (var i = 0; i < Effects; i++)
                CreateEffect(MAX, ATTACKER + i % Figures, Names[i % Names.Length], startTime: i / 25f, loop: true, isBillboard: i % 2 == 0);
            CameraShake(0.1f, 0.1f, float.MaxValue, 1 / 60f, CustomCurveSet.NO_CURVE);
            CameraMoveLockOnTarget(ATTACKER, 1);
            // The routine has no end, so the production does not finish by itself while frames are
            // measured.
            while (true)
                yield return null;
        }
    }
}
